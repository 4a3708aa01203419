import { decimalText, normalizeNumber, toTenth } from '@velmora/domain';
import { energyOf } from '@velmora/domain/energy';
import { amountText } from '../shared/amountTexts';
import { weighedByHand } from './packageSizes';
import { nutrientsOf, toPlainGrams, type ResultItem } from './resultModel';

/** What the food editor holds: texts as typed. Nutrients are those of the whole portion. */
export interface FoodDraft {
  /** The food that is corrected; a new one has none yet. */
  id?: string;
  name: string;
  weight: string;
  calories: string;
  protein: string;
  carbs: string;
  fat: string;
  waterMl: string;
}
export type DraftField = Exclude<keyof FoodDraft, 'id'>;

export const newFood: FoodDraft = {
  name: '',
  weight: '100',
  calories: '0',
  protein: '0',
  carbs: '0',
  fat: '0',
  waterMl: '0',
};

export function draftOf(item: ResultItem): FoodDraft {
  return {
    id: item.id,
    name: item.name,
    weight: item.weight > 0 ? String(item.weight) : '',
    ...portionTexts(item, item.weight),
  };
}

function portionTexts(item: ResultItem, grams: number) {
  const { calories = 0, protein = 0, carbs = 0, fat = 0, ...others } = nutrientsOf(item, grams);
  return {
    calories: amountText(calories),
    protein: amountText(protein),
    carbs: amountText(carbs),
    fat: amountText(fat),
    waterMl: amountText(others.waterMl ?? others.water_ml ?? 0),
  };
}

export function typed(draft: FoodDraft, field: DraftField, text: string): FoodDraft {
  if (field === 'name') return { ...draft, name: text };
  const next = { ...draft, [field]: decimalText(text) };
  if (!['protein', 'carbs', 'fat'].includes(field)) return next;
  const energy = macroEnergyOf(next);
  return energy >= 0 ? { ...next, calories: amountText(energy) } : next;
}

/** More would be tonnes. */
export const MOST_DIGITS = 6;

const macroEnergyOf = ({ protein, carbs, fat }: FoodDraft) =>
  energyOf(Number(protein), Number(carbs), Number(fat));

/** The same food at the typed weight, for somebody who corrected only that; nothing when there is nothing to offer. */
export function rescaled(draft: FoodDraft, item: ResultItem | undefined): FoodDraft | undefined {
  const grams = Number(draft.weight);
  if (!item || !(grams > 0) || !(item.baseWeight > 0)) return undefined;
  const before = portionTexts(item, item.weight);
  const after = portionTexts(item, grams);
  const fields = Object.keys(before) as (keyof typeof before)[];
  const untouched = fields.every((field) => draft[field] === before[field]);
  const changes = fields.some((field) => after[field] !== before[field]);
  return untouched && changes ? { ...draft, ...after } : undefined;
}

/** Why a draft can't be kept, in the order in which its fields stand. */
export function complaintAbout(draft: FoodDraft) {
  if (!draft.name.trim()) return '食物名称不能为空';
  if (!(Number(draft.weight) > 0)) return '估算重量必须大于 0';
  const { protein, carbs, fat, waterMl } = draft;
  if (![protein, carbs, fat, waterMl].every((text) => Number(text) >= 0)) return '营养数值不能小于 0';
  if (!draft.id && !(caloriesOf(draft) > 0)) return '新增食物的整份热量必须大于 0';
  return undefined;
}

const caloriesOf = (draft: FoodDraft) =>
  Number(draft.calories) >= 0 ? Number(draft.calories) : macroEnergyOf(draft);

/** The foods with the draft's one corrected or added. */
export function withDraft(items: ResultItem[], draft: FoodDraft): ResultItem[] {
  const name = draft.name.trim();
  const baseWeight = Number(draft.weight);
  const water = toTenth(Math.min(Number(draft.waterMl), baseWeight));
  const portion = {
    name,
    weight: toPlainGrams(baseWeight),
    baseWeight,
  };
  const typedNutrients = {
    calories: toTenth(caloriesOf(draft)),
    protein: toTenth(Number(draft.protein)),
    carbs: toTenth(Number(draft.carbs)),
    fat: toTenth(Number(draft.fat)),
    waterMl: water,
    water_ml: water,
  };
  if (!draft.id) {
    const added: ResultItem = {
      id: `manual-${Date.now()}`,
      ...portion,
      ratio: 100,
      baseNutrients: { ...typedNutrients, fiber: 0, sugar: 0 },
      provenance: {},
    };
    return [...items, added];
  }
  return items.map((item) => {
    if (item.id !== draft.id) return item;
    // The nutrients that the editor doesn't show follow the weight, unrounded: saving often must not wear them down.
    const factor = item.baseWeight > 0 ? baseWeight / item.baseWeight : 1;
    const others = Object.entries(item.baseNutrients).map(([key, amount]) => [
      key,
      normalizeNumber(amount) * factor,
    ]);
    const corrected = {
      ...item,
      ...portion,
      baseNutrients: { ...Object.fromEntries(others), ...typedNutrients },
    };
    return portion.weight === item.weight ? corrected : weighedByHand(corrected);
  });
}
