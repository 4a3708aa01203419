/*
 * Draws the food categories as one sideways scrolling row of radio chips. It holds no state: a
 * press hands the chip's key to onSelect, and the tick moves only when the parent passes that key
 * back as selected.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { spacing } from '../shared/theme';
import { ChoiceChip } from './ChoiceChip';
import type { ManualCategory } from './catalogue';

interface CategoryTabsProps {
  tabs: ManualCategory[];
  selected: string;
  onSelect: (key: string) => void;
}

export const CategoryTabs = ({ tabs, selected, onSelect }: CategoryTabsProps) => (
  <ScrollView
    horizontal
    role="radiogroup"
    aria-label="食物分类"
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.tabs}
  >
    {tabs.map(({ key, label }) => (
      <ChoiceChip key={key} label={label} selected={key === selected} onPress={() => onSelect(key)} />
    ))}
  </ScrollView>
);

/**
 * The row's negative side margin and the content's equal padding cancel out, so the first chip
 * still lines up with the page.
 */
const styles = StyleSheet.create({
  // Tabs run out at the page's edge.
  row: { flexGrow: 0, marginHorizontal: -spacing.lg },
  tabs: { gap: spacing.sm, paddingHorizontal: spacing.lg, paddingTop: spacing.xl },
});
