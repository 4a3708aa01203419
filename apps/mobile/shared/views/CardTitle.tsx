/*
 * Draws the heading row of a card: an optional icon, the title with its hint, then whatever the
 * caller passes as children. The words take all the width that is left, which pushes the children
 * to the right end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { spacing } from './theme';
import { TitleAndHint } from './TitleAndHint';

interface CardTitleProps {
  title: string;
  hint?: string;
  icon?: IconName;
  /** At the right end: a count, a badge, a switch. */
  children?: ReactNode;
}

/** The first line of a card. */
export function CardTitle({ title, hint, icon, children }: CardTitleProps) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      {icon ? <Icon name={icon} size={20} color={palette.textSecondary} /> : null}
      <View style={styles.words}>
        <TitleAndHint title={title} hint={hint} />
      </View>
      {children}
    </View>
  );
}

/**
 * The margin below belongs to the title, so what follows in the card adds none.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginBottom: spacing.md },
  words: { flex: 1 },
});
