/*
 * Picks dishes out of the list it is given and shows them in two strips that scroll sideways and
 * two narrow panels side by side. One call to recommendations yields all four groups, and a group
 * without dishes draws nothing, not even its title. A press on a dish hands it back through
 * onPress. RecommendationBones holds the space while the dishes are not yet known.
 */
import type { PublicFoodItem } from '@velmora/client';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { FoodPhoto } from '../FoodPhoto';
import { publicFoodTotals } from '../publicFoodModel';
import { campusPriceText, proteinPerYuan, recommendations } from './canteenModel';

/**
 * Gives the visible name and the spoken label the same fallback, for an empty name as well as a
 * missing one.
 */
const nameOf = (dish: PublicFoodItem) => dish.food_name || '校园菜品';

interface CampusRecommendationsProps {
  dishes: PublicFoodItem[];
  onPress: (dish: PublicFoodItem) => void;
}

export function CampusRecommendations({ dishes, onPress }: CampusRecommendationsProps) {
  // The groups come from the dishes handed in, without a request of their own, so they can hold
  // nothing the caller hasn't loaded.
  const { popular, highProtein, lowCalorie, goodValue } = recommendations(dishes);
  return (
    <>
      <CampusRecommendationSection
        title="热门菜品"
        subtitle="按收藏、点赞和发布时间排序"
        items={popular}
        onPress={onPress}
      />
      <CampusRecommendationSection
        title="高蛋白推荐"
        subtitle="适合训练后或想吃扎实一点"
        items={highProtein}
        onPress={onPress}
      />
      <View style={styles.panels}>
        <CampusRecommendationPanel
          title="低热量推荐"
          items={lowCalorie}
          figure={(dish) => `${Math.round(publicFoodTotals(dish).calories)} kcal`}
          onPress={onPress}
        />
        <CampusRecommendationPanel
          title="性价比推荐"
          items={goodValue}
          figure={(dish) => `${proteinPerYuan(dish).toFixed(1)}g/元`}
          onPress={onPress}
        />
      </View>
    </>
  );
}

/** As high as what comes, so that it doesn't push the dishes down. */
export const RecommendationBones = () => (
  <Loading label="正在加载推荐菜品" style={styles.bones}>
    {[0, 1].map((section) => (
      <View key={section}>
        <Bone style={styles.titleBone} />
        <View style={styles.boneCards}>
          {[0, 1, 2].map((card) => (
            <Bone key={card} style={styles.cardBone} />
          ))}
        </View>
      </View>
    ))}
    <View style={styles.panels}>
      <Bone style={styles.panelBone} />
      <Bone style={styles.panelBone} />
    </View>
  </Loading>
);

interface SectionProps {
  title: string;
  subtitle: string;
  items: PublicFoodItem[];
  onPress: (dish: PublicFoodItem) => void;
}

/**
 * A strip draws all the dishes it gets, and a ScrollView mounts them all at once, so its length
 * rests on what recommendations returns. The panels below cut their own lists instead.
 */
function CampusRecommendationSection({ title, subtitle, items, onPress }: SectionProps) {
  // Without this the title and subtitle would stand over an empty strip.
  if (!items.length) return null;
  return (
    <View>
      <Text size="lg" role="heading">
        {title}
      </Text>
      <Text size="sm" tone="textSecondary" numberOfLines={1}>
        {subtitle}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.cards}
      >
        {items.map((dish) => {
          // Serves both the card and its spoken label. The protein is rounded to whole grams, so
          // 23.6 reads 蛋白 24g.
          const line = `${campusPriceText(dish)} · 蛋白 ${Math.round(publicFoodTotals(dish).protein)}g`;
          return (
            <Touchable key={dish.id} label={`${nameOf(dish)}，${line}`} onPress={() => onPress(dish)}>
              <Card style={styles.card}>
                <FoodPhoto food={dish} width={120} height={96} />
                <Text strong numberOfLines={1} style={styles.name}>
                  {nameOf(dish)}
                </Text>
                <Text size="xs" tone="textSecondary" numberOfLines={1}>
                  {line}
                </Text>
              </Card>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * Unlike a strip, a panel doesn't fix what it says about a dish: the caller supplies it as figure,
 * such as 318 kcal from 318.4 calories, or 2.5g/元 from a value of 2.46.
 */
interface PanelProps {
  title: string;
  items: PublicFoodItem[];
  /** What the dishes are chosen by; a long name leaves it its room. */
  figure: (dish: PublicFoodItem) => string;
  onPress: (dish: PublicFoodItem) => void;
}

/**
 * The most dishes a panel shows. Three lines of 44 with the panel's padding of 14 and 6 make 152,
 * which leaves 22 of the 174 in panelBone for the title. With another number here, panelBone has
 * to change by 44 a line, or the dishes below jump when the panels arrive.
 */
const LINES = 3;

/**
 * Each line shows a name and its figure. The name may shrink and the figure may not, so a long
 * name is cut short while the number stays whole. The rule is drawn above each line but the first,
 * which has the title over it.
 */
function CampusRecommendationPanel({ title, items, figure, onPress }: PanelProps) {
  const palette = usePalette();
  // When one panel is left out, the other takes the full width of the row, since both have flex 1.
  if (!items.length) return null;
  return (
    <Card style={styles.panel}>
      <Text strong role="heading">
        {title}
      </Text>
      {items.slice(0, LINES).map((dish, index) => (
        <Touchable
          key={dish.id}
          label={`${nameOf(dish)} · ${figure(dish)}`}
          onPress={() => onPress(dish)}
          style={[styles.line, index > 0 && styles.ruled, { borderColor: palette.divider }]}
        >
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.dish}>
            {nameOf(dish)}
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.figure}>
            {`· ${figure(dish)}`}
          </Text>
        </Touchable>
      ))}
    </Card>
  );
}

/**
 * The strip's negative margin carries it past its parent by spacing.lg on both sides, and the same
 * padding inside brings the first card back in line with the headings. Cards thus scroll through
 * the page's margin instead of being cut off at it. card and cardBone share the width of 138 and
 * should change together.
 */
const styles = StyleSheet.create({
  strip: { marginTop: spacing.sm, marginHorizontal: -spacing.lg },
  // Below the cards is room for their shadow.
  cards: { gap: spacing.md, paddingHorizontal: spacing.lg, paddingBottom: spacing.sm },
  card: { width: 138, padding: spacing.sm },
  name: { marginTop: 6 },
  bones: { gap: spacing.md },
  titleBone: { width: 120, height: 20, marginTop: 2, marginBottom: 22 },
  boneCards: {
    flexDirection: 'row',
    gap: spacing.md,
    marginTop: spacing.sm,
    paddingBottom: spacing.sm,
    overflow: 'hidden',
  },
  cardBone: { width: 138, height: 156, borderRadius: radius.lg },
  panelBone: { flex: 1, height: 174, borderRadius: radius.lg },
  panels: { flexDirection: 'row', gap: spacing.md },
  panel: { flex: 1, paddingHorizontal: 14, paddingTop: 14, paddingBottom: 6 },
  line: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  dish: { flexShrink: 1 },
  figure: { flexShrink: 0 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
});
