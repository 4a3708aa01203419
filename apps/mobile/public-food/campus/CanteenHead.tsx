/*
 * Stacks what stands above the canteen's dishes, from the banner and the place chips through
 * search and sorting to the recommendations and the list's title. It keeps no state: choice,
 * keyword and sort come in as props, and changes go out through callbacks for the caller to pass
 * down again. While dishes is undefined, placeholders fill the place of the recommendations; an
 * empty array counts as known and draws none.
 */
import type { DiningLocationType, PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '../../shared/forms/SearchField';
import { LineTabs } from '../../shared/views/LineTabs';
import { Segments } from '../../shared/views/Segments';
import { Text } from '../../shared/views/Text';
import { TextLink } from '../../shared/views/TextLink';
import { spacing } from '../../shared/views/theme';
import { CampusRecommendations, RecommendationBones } from './CampusRecommendations';
import { CanteenBanner } from './CanteenBanner';
import { CAMPUS_SORT_OPTIONS, type CampusSort } from './canteenModel';
import type { DiningChoice, DiningLevel } from './diningChoice';
import { PlaceChips } from './PlaceChips';

/**
 * The chosen type gets a ✓ before its label, while spoken keeps the bare word so that the sign
 * isn't read out.
 */
const TYPES: { key: DiningLocationType; label: string }[] = [
  { key: 'university', label: '高校' },
  { key: 'company', label: '公司' },
  { key: 'community', label: '社区' },
];

interface CanteenHeadProps {
  choice: DiningChoice;
  keyword: string;
  sort: CampusSort;
  /** Missing until they are known. */
  dishes?: PublicFoodItem[];
  onAdd: () => void;
  onOpenLevel: (level: DiningLevel) => void;
  onType: (type: DiningLocationType) => void;
  /**
   * Typing reports here and the search itself through onSearch, so the caller decides when a
   * keyword takes effect.
   */
  onKeyword: (text: string) => void;
  onSearch: () => void;
  onSort: (sort: CampusSort) => void;
  /** Missing while nothing is filtered. */
  onClear?: () => void;
  onOpen: (dish: PublicFoodItem) => void;
}

/** All that stands above the dishes: what they are chosen by, and which of them stand out. */
export function CanteenHead({ choice, keyword, sort, dishes, onClear, ...on }: CanteenHeadProps) {
  // The title line names the location and the canteen, not the site between them. A missing
  // canteen is filtered out before joining, so no dot trails behind the location. onClear is taken
  // out of the rest because its presence decides whether the link shows at all.
  const { location, canteen } = choice;
  return (
    <View style={styles.head}>
      <CanteenBanner onAdd={on.onAdd} />
      <PlaceChips choice={choice} onOpen={on.onOpenLevel} />
      <Segments
        label="地点类型"
        options={TYPES.map(({ key, label }) => ({
          key,
          label: key === choice.type ? `✓ ${label}` : label,
          spoken: label,
        }))}
        selected={choice.type}
        onSelect={on.onType}
      />
      <View>
        <SearchField
          withButton
          value={keyword}
          onChange={on.onKeyword}
          onSearch={on.onSearch}
          placeholder="搜索菜名"
        />
        <LineTabs options={CAMPUS_SORT_OPTIONS} selected={sort} onSelect={on.onSort}>
          {onClear ? <TextLink label="清除筛选" onPress={onClear} /> : null}
        </LineTabs>
      </View>
      {dishes ? <CampusRecommendations dishes={dishes} onPress={on.onOpen} /> : <RecommendationBones />}
      <View style={styles.title}>
        <Text size="lg" role="heading">
          全部校园菜品
        </Text>
        <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.where}>
          {[location?.name ?? '全部高校', canteen?.name].filter(Boolean).join(' · ')}
        </Text>
      </View>
    </View>
  );
}

/**
 * where takes the room the title leaves and is cut to one line there, so long names don't push the
 * title aside.
 */
const styles = StyleSheet.create({
  head: { gap: spacing.md },
  title: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.md, marginTop: spacing.md },
  where: { flex: 1, textAlign: 'right' },
});
