/*
 * Draws one food of the ranking: rank badge, picture, name, value and a bar comparing it with the
 * leading food. The parent supplies the data and the row's position, and RankPaper turns that
 * position into the card's edges, so that adjoining rows look like one card.
 */
import type { FoodNutrientLeaderboardRow } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { Bar } from '../../shared/views/Bar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { foodValueText } from './leaderboardModel';
import { medals } from './medals';
import { RankPaper } from './RankPaper';

/**
 * first and last describe the place in the list and shape borders and divider; the badge goes by
 * food.rank instead, so the two needn't agree.
 */
interface FoodRankRowProps {
  food: FoodNutrientLeaderboardRow;
  unit: string;
  /** The first food's value, which fills the bar. */
  most?: number;
  first: boolean;
  last: boolean;
}

/**
 * The bar is a percentage of most: a value of 12 against 48 fills 25. A missing or zero most gives
 * 0, which avoids dividing by zero.
 */
export function FoodRankRow({ food, unit, most, first, last }: FoodRankRowProps) {
  const palette = usePalette();
  // Ranks count from 1 and medals from 0. Past the last medal this is undefined, so the badge has
  // no background and its digits keep the secondary tone.
  const medal = medals[food.rank - 1];
  return (
    <RankPaper first={first} last={last}>
      <View style={styles.row}>
        <View style={[styles.rank, { backgroundColor: medal }]}>
          <Text tone="textSecondary" style={[styles.digits, medal ? styles.onMedal : null]}>
            {food.rank}
          </Text>
        </View>
        <FoodPicture uri={food.image_url} name={food.name} size={52} />
        <View style={[styles.line, !first && styles.next, { borderColor: palette.divider }]}>
          <View style={styles.words}>
            <Text numberOfLines={2} style={styles.name}>
              {food.name}
            </Text>
            <Figure size={18} value={foodValueText(food.value)} unit={unit} />
          </View>
          <Bar progress={most ? (normalizeNumber(food.value) / most) * 100 : 0} />
        </View>
      </View>
    </RankPaper>
  );
}

/**
 * The divider is the top border of line, not of the whole row, so it begins to the right of the
 * picture; the first row goes without. minWidth 0 lets that column shrink beside the picture, and
 * minHeight keeps rows with short names from collapsing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingLeft: spacing.md },
  rank: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  digits: { fontFamily: figureFont.strong, fontSize: 13, lineHeight: 18 },
  onMedal: { color: '#ffffff' },
  line: {
    flex: 1,
    minWidth: 0,
    minHeight: 71,
    paddingRight: spacing.lg,
    paddingVertical: spacing.sm,
    justifyContent: 'center',
    gap: 6,
  },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  words: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flex: 1 },
});
