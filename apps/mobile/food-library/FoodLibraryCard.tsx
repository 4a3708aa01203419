/*
 * Draws one library food as a card in two layers: a large tap area that opens the food, and a
 * small bar of buttons laid over its lower right corner. Figures are rounded once and serve both
 * the shown and the spoken text. In a narrow window the badge may wrap below the name, and the
 * last line drops the source, which the badge still shows. Opening and recording are left to the
 * callbacks.
 */
import type { ManualFoodItem } from '@velmora/client';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FoodPicture } from '../shared/food/FoodPicture';
import { MacroLine, type MacroTexts } from '../shared/food/MacroLine';
import { AppButton } from '../shared/views/AppButton';
import { Badge } from '../shared/views/Badge';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { portionLabel } from './libraryList';
import {
  caloriesOf,
  carbsOf,
  fatOf,
  manualFoodImageUri,
  manualFoodSourceLabel,
  manualFoodTitle,
  proteinOf,
} from './manualFood';

interface FoodLibraryCardProps {
  item: ManualFoodItem;
  /**
   * Puts the 最新 mark on the picture; the card compares no dates itself.
   */
  latest: boolean;
  onOpen: () => void;
  onRecord: () => void;
}

export function FoodLibraryCard({ item, latest, onOpen, onRecord }: FoodLibraryCardProps) {
  const palette = usePalette();
  // A width of 344 is narrow, 345 is not. The hook renders the card again when the window changes,
  // so turning the device is followed.
  const narrow = useWindowDimensions().width < 345;
  const title = manualFoodTitle(item);
  const source = manualFoodSourceLabel(item);
  const portion = portionLabel(item);
  const calories = Math.round(caloriesOf(item));
  // Whole grams, so 12.5 shows as 13. The same texts go to the macro line and into the spoken
  // label.
  const macros: MacroTexts = [
    `蛋白 ${Math.round(proteinOf(item))}g`,
    `碳水 ${Math.round(carbsOf(item))}g`,
    `脂肪 ${Math.round(fatOf(item))}g`,
  ];
  return (
    <Card>
      <Touchable
        label={`查看${title}`}
        spoken={[`${calories} 千卡`, ...macros, source, portion].join('，')}
        onPress={onOpen}
        style={styles.row}
      >
        <View>
          <FoodPicture uri={manualFoodImageUri(item)} name={title} size={PICTURE} />
          {latest ? (
            <View style={[styles.latest, { backgroundColor: palette.card }]}>
              <Text size="xs" strong tone="brandText">
                最新
              </Text>
            </View>
          ) : null}
        </View>
        <View style={styles.about}>
          <View style={[styles.title, narrow && styles.wrapped]}>
            <Text strong numberOfLines={1} style={styles.name}>
              {title}
            </Text>
            <Badge label={source} />
          </View>
          <Text size="sm" tone="textSecondary" numberOfLines={1}>
            {item.recommend_reason || portion}
          </Text>
          <Figure value={calories} unit="kcal" size={18} />
          <MacroLine texts={macros} />
          <Text size="xs" tone="textSecondary" numberOfLines={1} style={styles.source}>
            {narrow ? portion : `${source} · ${portion}`}
          </Text>
        </View>
      </Touchable>
      <View style={styles.actions}>
        <Touchable label={`${title}详情`} onPress={onOpen} style={styles.open}>
          <Text size="sm" strong tone="textSecondary">
            详情
          </Text>
        </Touchable>
        <AppButton small variant="secondary" label="记录" spoken={`记录${title}`} onPress={onRecord} />
      </View>
    </Card>
  );
}

/**
 * Read when a card renders, so it may stand below the component. ACTIONS has to come before
 * styles, which uses it while the module loads.
 */
const PICTURE = 110;
/** What the two buttons take of the last line. */
const ACTIONS = 114;

/**
 * The source line keeps clear of the buttons: its right margin is ACTIONS less the padding that
 * row already gives, so 102 if spacing.md is 12. Its line height of 34 equals the bar's height,
 * which puts text and buttons on one line. The details button is 44 high in that bar and sticks
 * out by 5 above and below, for a taller touch target.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md, padding: spacing.md },
  latest: {
    position: 'absolute',
    left: 6,
    top: 6,
    height: 22,
    borderRadius: 11,
    paddingHorizontal: 9,
    justifyContent: 'center',
  },
  about: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  // Beside its source a name would be cut.
  wrapped: { flexWrap: 'wrap', rowGap: 2 },
  name: { flexShrink: 1 },
  source: { lineHeight: 34, marginTop: 6, marginRight: ACTIONS - spacing.md },
  // Over the card's tap area, not inside it.
  actions: {
    position: 'absolute',
    right: spacing.md,
    bottom: spacing.md,
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
  },
  open: { height: 44, paddingHorizontal: spacing.md, justifyContent: 'center' },
});
