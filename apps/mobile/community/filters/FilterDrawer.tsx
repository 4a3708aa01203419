/*
 * Shows the filters of the feed in a sheet, as groups of chips of which one can be on, with the
 * search for a friend below them. It keeps no state of its own: chips are lit from `filters`, and
 * each press reports just the fields it changes through `onChange`. Closing therefore has nothing
 * to save or discard.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { Chip } from '../../shared/views/Chip';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { AuthorFilter } from './AuthorFilter';
import {
  FEED_AUTHOR_SCOPE_OPTIONS,
  FEED_CONTENT_TYPE_OPTIONS,
  FEED_DIET_GOAL_OPTIONS,
  FEED_MEAL_OPTIONS,
  FEED_SORT_OPTIONS,
  type FeedFilterPreferences,
  hasMeals,
} from './feedFilters';

interface FilterDrawerProps {
  visible: boolean;
  filters: FeedFilterPreferences;
  /**
   * Gets only the changed fields, so the caller has to merge them into the rest; taking them as
   * the whole set would lose the other choices.
   */
  onChange: (changes: Partial<FeedFilterPreferences>) => void;
  needsUser: (action: () => void) => void;
  onClose: () => void;
}

/** Every choice counts at once. */
export function FilterDrawer({ visible, filters, onChange, needsUser, onClose }: FilterDrawerProps) {
  // `authorId` is read beside `authorScope` because the two exclude each other on screen: with a
  // friend chosen, `selected` is undefined and no source is lit.
  const { sortBy, contentType, mealType, dietGoal, authorScope, authorId } = filters;
  return (
    <Sheet visible={visible} title="更多筛选" closeText="完成" closeLabel="完成筛选" onClose={onClose}>
      <View style={styles.groups}>
        <FilterGroup
          title="排序"
          options={FEED_SORT_OPTIONS}
          selected={sortBy}
          onSelect={(value) => onChange({ sortBy: value })}
        />
        <FilterGroup
          title="内容"
          options={FEED_CONTENT_TYPE_OPTIONS}
          selected={contentType}
          onSelect={(value) => onChange({ contentType: value })}
        />
        <FilterGroup
          title="来源"
          options={FEED_AUTHOR_SCOPE_OPTIONS}
          // A chosen friend takes the place of a source.
          selected={authorId ? undefined : authorScope}
          onSelect={(value) => {
            // Picking a source also drops the chosen friend. If `authorId` stayed, the query would
            // go on asking for that friend and the new source would have no effect.
            const choose = () => onChange({ authorScope: value, authorId: '', authorName: '' });
            // Everybody's public entries can be picked directly. Friends and special follows
            // depend on who is asking, so they pass through `needsUser`, and nothing changes until
            // it runs the function.
            if (value === 'public') choose();
            else needsUser(choose);
          }}
        />
        {hasMeals(filters) ? (
          <>
            <FilterGroup
              title="餐次"
              options={FEED_MEAL_OPTIONS}
              selected={mealType}
              onSelect={(value) => onChange({ mealType: value })}
            />
            <FilterGroup
              title="目标"
              options={FEED_DIET_GOAL_OPTIONS}
              selected={dietGoal}
              onSelect={(value) => onChange({ dietGoal: value })}
            />
          </>
        ) : null}
        <Group title="指定好友作者">
          <AuthorFilter filters={filters} onChange={onChange} needsUser={needsUser} />
        </Group>
      </View>
    </Sheet>
  );
}

/**
 * `Value` ties the options to the handler: the group for sorting can hand `onSelect` only one of
 * the sort values, so `onChange` needs no cast.
 */
interface FilterGroupProps<Value extends string> {
  title: string;
  options: readonly { value: Value; label: string }[];
  selected?: Value;
  /**
   * Called on a press of any chip, including the one that is already on.
   */
  onSelect: (value: Value) => void;
}

const FilterGroup = <Value extends string>({
  title,
  options,
  selected,
  onSelect,
}: FilterGroupProps<Value>) => (
  <Group title={title}>
    <View role="radiogroup" aria-label={title} style={styles.chips}>
      {options.map(({ value, label }) => (
        <Chip key={value} radio label={label} on={value === selected} onPress={() => onSelect(value)} />
      ))}
    </View>
  </Group>
);

/**
 * Gives the chips and the friend search the same heading and spacing; it has no radio role, as the
 * search is not a set of options.
 */
const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text strong role="heading">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  groups: { paddingTop: spacing.sm, gap: spacing.xl },
  group: { gap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
