/*
 * Turns a record into a draft of texts, applies edits to copies of it, and turns it back into an
 * update.
 */
import type { FoodRecord, FoodRecordChanges, StoredMealType } from '@velmora/client';
import { totalsOf } from '@velmora/domain/eatenFood';
import { editedFood, foodPayload, type EditedField, type EditedFood } from './foodItemModel';

/** What the edit sheet holds while somebody types. */
export interface RecordDraft {
  mealType: StoredMealType;
  description: string;
  foods: EditedFood[];
}

/**
 * The defaults cover only undefined fields.
 */
export const draftOf = ({ meal_type, description = '', items = [] }: FoodRecord): RecordDraft => ({
  mealType: meal_type,
  description,
  foods: items.map(editedFood),
});

/**
 * Untouched foods remain the same objects, and an index outside the list changes nothing.
 */
export const withText = (draft: RecordDraft, index: number, field: EditedField, text: string) => ({
  ...draft,
  foods: draft.foods.map((food, at) => (at === index ? { ...food, [field]: text } : food)),
});

export const withoutFood = (draft: RecordDraft, index: number) => ({
  ...draft,
  foods: draft.foods.filter((_, at) => at !== index),
});

/** The energy and nutrients of the meal as it stands in the sheet. */
export const draftTotals = ({ foods }: RecordDraft) => totalsOf(foods.map(foodPayload));

/**
 * Totals are recounted from the draft, not taken from the record. Photos come from the record; an
 * empty image_path is left undefined.
 */
export function changesOf(record: FoodRecord, draft: RecordDraft): FoodRecordChanges {
  return {
    meal_type: draft.mealType,
    description: draft.description.trim(),
    items: draft.foods.map(foodPayload),
    ...draftTotals(draft),
    image_path: record.image_path || undefined,
    image_paths: record.image_paths ?? undefined,
  };
}
