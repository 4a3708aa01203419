/*
 * Lays out a page heading with words on the left and an optional tilted picture on the right. The
 * words take the free width, so a long title wraps instead of pushing the picture out.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';

interface PackageHeadProps {
  /** What the page belongs to, above its title. */
  kicker: string;
  title: string;
  /**
   * Shown as the hint under the title.
   */
  text: string;
  /** Lies at the right end, a little turned. */
  picture?: number;
  /**
   * Placed below the hint within the column of words, so it shares their width and not the
   * picture's.
   */
  children?: ReactNode;
}

/**
 * Without a picture no image is rendered, and the words get the full width.
 */
export const PackageHead = ({ kicker, title, text, picture, children }: PackageHeadProps) => (
  <View style={styles.head}>
    <View style={styles.words}>
      <Text size="xs" strong tone="brandText">
        {kicker}
      </Text>
      <TitleAndHint size="xl" title={title} hint={text} />
      {children}
    </View>
    {picture ? <Image source={picture} accessibilityLabel="" style={styles.picture} /> : null}
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, paddingVertical: spacing.xs },
  words: { flex: 1, gap: 2 },
  picture: {
    width: 76,
    height: 76,
    borderRadius: radius.lg,
    marginRight: spacing.xs,
    transform: [{ rotate: '6deg' }],
  },
});
