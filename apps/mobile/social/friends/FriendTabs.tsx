/*
 * Draws a horizontally scrolling strip of pill-shaped tabs, one for each entry of friendTabs and
 * in that order. The parent owns the selection: `selected` comes in, a press goes out through
 * onSelect, and no state is kept here. The badge numbers are worked out from the lists on every
 * render, so they follow the lists without being passed separately.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useChosenInView } from '../../shared/forms/useChosenInView';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { countOf, type FriendLists, type FriendTab, friendTabs } from './friendsModel';

interface FriendTabsProps {
  lists?: FriendLists;
  selected: FriendTab;
  onSelect: (tab: FriendTab) => void;
}

export function FriendTabs({ lists, selected, onSelect }: FriendTabsProps) {
  // The two halves work together: `row` goes on the ScrollView and `place(key)` on the wrapper of
  // each tab, with the same keys that `selected` takes.
  const { row, place } = useChosenInView(selected);
  return (
    <ScrollView
      {...row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {friendTabs.map(({ key, label }) => (
        <View key={key} {...place(key)}>
          <TabButton
            label={label}
            count={lists ? countOf(key, lists) : 0}
            on={key === selected}
            onPress={() => onSelect(key)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

interface TabButtonProps {
  label: string;
  count: number;
  on: boolean;
  onPress: () => void;
}

/**
 * A count of 0 hides the badge and leaves the number out of the label, so lists that are still
 * loading look like empty ones. With 120 the badge reads "99+", while the label keeps the full
 * 120.
 */
function TabButton({ label, count, on, onPress }: TabButtonProps) {
  const palette = usePalette();
  return (
    <Touchable
      role="tab"
      aria-selected={on}
      label={count ? `${label}，${count}项` : label}
      hitSlop={4}
      onPress={onPress}
      style={[
        styles.tab,
        on
          ? { backgroundColor: palette.selected, borderColor: palette.brand }
          : { backgroundColor: palette.card, borderColor: palette.line },
      ]}
    >
      <Text size="sm" strong={on} tone={on ? 'brandText' : 'text'}>
        {label}
      </Text>
      {count ? (
        <View style={[styles.count, { backgroundColor: on ? palette.brandText : palette.track }]}>
          <Text style={[styles.digits, { color: on ? palette.card : palette.textSecondary }]}>
            {count > 99 ? '99+' : count}
          </Text>
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * The row's negative margin and the content's padding are both spacing.lg and cancel out: the
 * first tab lines up with the page, yet the strip scrolls out to the edge. A tab is 36 high and
 * its hitSlop adds 4 above and below, 44 in all, which the vertical padding of 4 has to hold.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -spacing.lg },
  // The room above and below is the tabs' touch area.
  content: { gap: spacing.sm, paddingHorizontal: spacing.lg, paddingVertical: 4 },
  tab: {
    height: 36,
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderRadius: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  count: {
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digits: { fontFamily: figureFont.strong, fontSize: 11, lineHeight: 14 },
});
