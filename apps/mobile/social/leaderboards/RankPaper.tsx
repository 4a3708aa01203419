/*
 * Frames a single list row so that consecutive rows look like one continuous card. Each piece has
 * the side borders, and only the ends add a horizontal edge with rounded corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { radius } from '../../shared/views/theme';

/**
 * A list of one row sets both first and last and so gets a complete card. highlighted changes only
 * the background, not the borders.
 */
interface RankPaperProps {
  first: boolean;
  last: boolean;
  highlighted?: boolean;
  children: ReactNode;
}

/** One row's piece of a card that is too long to be drawn at once. */
export function RankPaper({ first, last, highlighted, children }: RankPaperProps) {
  const palette = usePalette();
  return (
    <View
      style={[
        styles.paper,
        { backgroundColor: highlighted ? palette.selected : palette.card, borderColor: palette.line },
        first && styles.first,
        last && styles.last,
      ]}
    >
      {children}
    </View>
  );
}

/**
 * Inner rows have no top or bottom border, otherwise a line would show at each joint; dividers are
 * left to the children.
 */
const styles = StyleSheet.create({
  paper: { borderLeftWidth: StyleSheet.hairlineWidth, borderRightWidth: StyleSheet.hairlineWidth },
  first: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
  },
  last: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomLeftRadius: radius.lg,
    borderBottomRightRadius: radius.lg,
  },
});
