/*
 * Draws the card that introduces a public food: title, energy, subtitle, insight, nutrients and
 * origin. The campus flag decides the lower half: a canteen dish gets its summary above the
 * nutrients and its micronutrients below them, while other foods end with a row for the author and
 * the time. The card keeps no state of its own, so it follows the food it is given on each render.
 * The photo contribution is only handed on to the campus summary.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import type { PhotoContribution } from '../campus/usePhotoContribution';
import {
  authorName,
  hasNutrition,
  publicFoodSubtitle,
  publicFoodTitle,
  publicFoodTotals,
} from '../publicFoodModel';
import { CampusSummary } from './CampusSummary';
import { dateText } from './dateText';
import { Micronutrients } from './Micronutrients';
import { FoodNutrients } from './PublicFoodNutrientCell';

interface FoodInfoCardProps {
  food: PublicFoodItem;
  /**
   * When set, the subtitle also needs a description on the food before it is shown.
   */
  isCampus: boolean;
  contribution: PhotoContribution;
}

/** What a food is: its name, its figures, and where it comes from. */
export function FoodInfoCard({ food, isCampus, contribution }: FoodInfoCardProps) {
  const palette = usePalette();
  const subtitle = publicFoodSubtitle(food);
  // The pill rounds the energy to whole kcal, so 412.6 reads "413 kcal". Without nutrition it says
  // that the figures are pending, as a 0 would look like a real value.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text size="xl" role="heading" style={styles.title}>
          {publicFoodTitle(food)}
        </Text>
        <View style={[styles.energy, { backgroundColor: palette.selected }]}>
          <Text size="sm" tone="brandText" style={styles.figure}>
            {hasNutrition(food) ? `${Math.round(publicFoodTotals(food).calories)} kcal` : '营养待更新'}
          </Text>
        </View>
      </View>
      {/* The place of a canteen dish has its ticket below. */}
      {subtitle && !(isCampus && !food.description) ? (
        <Text size="sm" tone="textSecondary" style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
      {food.insight ? (
        <View style={styles.insight}>
          <Icon name="leaf" size={18} color={palette.brandText} />
          <Text style={styles.title}>{food.insight}</Text>
        </View>
      ) : null}
      {isCampus ? <CampusSummary food={food} contribution={contribution} /> : null}
      <FoodNutrients food={food} />
      {isCampus ? <Micronutrients food={food} /> : <AuthorRow food={food} />}
    </Card>
  );
}

function AuthorRow({ food }: { food: PublicFoodItem }) {
  const name = authorName(food);
  // The first time that isn't null or undefined wins: publication, then creation, then the last
  // update.
  const time = food.published_at ?? food.created_at ?? food.updated_at;
  // The time is asked for along with the day here. Text that can't be read as a date comes back
  // from dateText unchanged.
  return (
    <View style={styles.author}>
      <Avatar picture={food.author?.avatar} name={name} size={36} />
      <View style={styles.title}>
        <Text numberOfLines={1}>{name}</Text>
        <Text size="xs" tone="textSecondary">
          {time ? dateText(time, true) : '发布时间待补充'}
        </Text>
      </View>
    </View>
  );
}

/**
 * The title style is shared by the heading, the insight text and the author's text column, so a
 * change to it moves all three. The subtitle's negative margin eats into the card's gap and leaves
 * spacing.lg minus spacing.md between it and the heading.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md },
  title: { flex: 1 },
  energy: { height: 28, borderRadius: 14, paddingHorizontal: 10, justifyContent: 'center', marginTop: 1 },
  figure: { fontFamily: figureFont.strong },
  subtitle: { marginTop: -spacing.md },
  insight: { flexDirection: 'row', gap: spacing.sm, marginTop: -spacing.xs },
  author: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
});
