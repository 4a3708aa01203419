import type { ManualFoodItem } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import { manualFoodTitle, positive } from './manualFood';

/** How a food is counted, and with how much of it one begins. */
export interface ServingProfile {
  /** Grams; for drinks and soups millilitres, which count as grams. */
  defaultWeight: number;
  /** 'g', 'ml', 'piece', 'serving' or another unit. */
  displayUnit: string;
  displayUnitLabel: string;
  servingPresets: { label: string; grams: number }[];
}

const EGG = /鸡蛋|水煮蛋|卤蛋|煎蛋|egg/i;
const DRINK = /咖啡|美式|拿铁|奶茶|茶饮|绿茶|红茶|乌龙茶|普洱|茉莉茶|饮料|可乐|果汁|豆浆|coffee|latte|drink/i;
const SOUP = /清汤|汤|羹|soup|broth/i;

const unitLabels = new Map([
  ['piece', '个'],
  ['serving', '份'],
]);

/** Pieces, portions and whatever else the backend may name; grams and millilitres are measured. */
export const isCounted = (unit: string) => unit !== 'g' && unit !== 'ml';

export function servingProfile(food: ManualFoodItem): ServingProfile {
  const ownWeight = positive(food.default_weight_grams);
  const title = manualFoodTitle(food);

  if (food.display_unit) {
    const servingPresets = (food.serving_presets ?? []).flatMap(({ label, grams }) =>
      positive(grams) ? [{ label: label ?? '', grams: toTenth(Number(grams)) }] : [],
    );
    return {
      defaultWeight: ownWeight ?? (servingPresets[0]?.grams || 100),
      displayUnit: food.display_unit,
      displayUnitLabel: food.display_unit_label || (unitLabels.get(food.display_unit) ?? food.display_unit),
      servingPresets,
    };
  }
  if (food.source === 'public_library') return counted('serving', ownWeight ?? 1, [0.5, 1, 1.5, 2]);
  if (EGG.test(title)) return counted('piece', 55, [0.5, 1, 2]);

  const drink = DRINK.test(title);
  if (drink || SOUP.test(title)) {
    return {
      // Figures for 100 ml tell nothing of how much one drinks.
      defaultWeight: ownWeight && ownWeight !== 100 ? ownWeight : drink ? 350 : 250,
      displayUnit: 'ml',
      displayUnitLabel: 'ml',
      servingPresets: (drink ? [350, 450, 590] : [250, 350, 500]).map((grams) => ({
        label: `${grams}ml`,
        grams,
      })),
    };
  }
  const weight = ownWeight ?? 100;
  return {
    defaultWeight: food.source === 'nutrition_library' ? Math.max(1, Math.round(weight)) : weight,
    displayUnit: 'g',
    displayUnitLabel: 'g',
    servingPresets: [],
  };
}

function counted(displayUnit: string, defaultWeight: number, counts: number[]): ServingProfile {
  const displayUnitLabel = unitLabels.get(displayUnit)!;
  return {
    defaultWeight,
    displayUnit,
    displayUnitLabel,
    servingPresets: counts.map((count) => ({
      label: `${count}${displayUnitLabel}`,
      grams: toTenth(defaultWeight * count),
    })),
  };
}

/** '1个（约55g）', '350ml' */
export function portionText({ defaultWeight, displayUnit, displayUnitLabel }: ServingProfile) {
  const grams = toTenth(defaultWeight);
  if (!isCounted(displayUnit)) return `${grams}${displayUnitLabel}`;
  return `1${displayUnitLabel}${defaultWeight > 1 ? `（约${grams}g）` : ''}`;
}
