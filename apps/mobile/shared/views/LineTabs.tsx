/*
 * Draws a row of tabs that scrolls sideways when it is too long, with room for something fixed at
 * its right end. It keeps no state: a tap hands the tab's key to `onSelect`, and the underline
 * moves only when the caller passes that key back as `selected`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Text } from './Text';
import { spacing } from './theme';
import { Touchable } from './Touchable';

/**
 * `Key` is inferred from the caller's options, so `onSelect` hands back that narrow union and not
 * just any string.
 */
interface LineTabsProps<Key extends string> {
  options: readonly {
    key: Key;
    label: string;
    count?: number | string;
    /** The count, as a screen reader says it. */
    spoken?: string;
  }[];
  selected: Key;
  onSelect: (key: Key) => void;
  /** These are the parts of the page: they share its width, above a line. */
  wide?: boolean;
  /** Stands at the right end, such as a filter. */
  children?: ReactNode;
}

/** Ways to see one list, the chosen one underlined. `Segments` parts a whole page instead. */
export function LineTabs<Key extends string>({
  options,
  selected,
  onSelect,
  wide,
  children,
}: LineTabsProps<Key>) {
  const palette = usePalette();
  return (
    <View style={[styles.row, wide && [styles.wide, { borderColor: palette.line }]]}>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.tabs}
        contentContainerStyle={[styles.content, wide && styles.shared]}
      >
        {options.map(({ key, label, count, spoken = count }) => {
          const on = key === selected;
          return (
            <Touchable
              key={key}
              role="tab"
              aria-selected={on}
              label={count === undefined ? label : `${label}，${spoken}`}
              onPress={() => onSelect(key)}
              style={[styles.tab, wide && styles.grow]}
            >
              <View style={styles.words}>
                <Text strong={on} tone={!on ? 'textSecondary' : wide ? 'brandText' : 'text'}>
                  {label}
                </Text>
                {count === undefined ? null : (
                  <Text size="xs" tone={on && wide ? 'brandText' : 'textSecondary'}>
                    {count}
                  </Text>
                )}
              </View>
              <View style={[styles.line, on && { backgroundColor: palette.brand }]} />
            </Touchable>
          );
        })}
      </ScrollView>
      {children}
    </View>
  );
}

/**
 * In `wide`, `shared` stretches the content to the full width and `grow` deals out what is left
 * over, so longer labels still get wider tabs. The line keeps its height of 3 when it has no
 * colour, so the words don't move when the choice changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  wide: { borderBottomWidth: StyleSheet.hairlineWidth },
  tabs: { flex: 1 },
  content: { gap: spacing.xl },
  shared: { flexGrow: 1, gap: 0 },
  grow: { flexGrow: 1 },
  tab: { height: 44, justifyContent: 'flex-end', alignItems: 'center' },
  words: { flexDirection: 'row', alignItems: 'center', gap: 5, marginBottom: 6 },
  line: { width: 28, height: 3, borderRadius: 1.5 },
});
