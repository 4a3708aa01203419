/*
 * Draws the heading row of a section: the text takes the free width and is cut after one line,
 * followed by the children and then the optional link.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface SectionTitleProps {
  text: string;
  /** A quiet link at the right end, such as "查看全部". */
  link?: { label: string; onPress: () => void };
  children?: ReactNode;
}

export function SectionTitle({ text, link, children }: SectionTitleProps) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <Text size="lg" role="heading" numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {children}
      {link ? (
        <Touchable label={link.label} onPress={link.onPress} style={styles.link}>
          <Text size="sm" tone="textSecondary">
            {link.label}
          </Text>
          <Icon name="caret-right-bold" size={12} color={palette.hint} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The link is 44 high in a row of 24, so it reaches 10 beyond the row above and below, into the
 * margins, without pushing anything apart. A larger row height or a smaller bottom margin changes
 * how close it comes to what follows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 24, marginTop: 32, marginBottom: 12 },
  text: { flex: 1 },
  // The sign itself ends where the cards end, not the room around it.
  link: { height: 44, marginRight: -3, flexDirection: 'row', alignItems: 'center', gap: 3 },
});
