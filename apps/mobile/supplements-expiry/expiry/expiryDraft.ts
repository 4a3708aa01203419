import type { ExpiryRecognitionItem, FoodExpiryItem, FoodExpiryItemInput } from '@velmora/client';
import { addDays, isCalendarDay, todayKey } from '@velmora/domain';
import { EXPIRY_CATEGORIES, type ExpiryTemplate } from './expiryTables';

/** What one card of the form holds. */
export interface ExpiryDraft {
  clientId: string;
  foodName: string;
  /** The chosen one, or the person's own; `CUSTOM` while that is still empty. */
  category: string;
  customCategory: string;
  /** As typed. */
  expireDate: string;
  quantityNote: string;
  storageType: string;
  note: string;
  sourceType: string;
  /** What a recognition adds: how sure it is, and what it couldn't tell. */
  confidence?: number;
  estimated?: boolean;
  suggestedDays?: number;
  recognitionBasis?: string;
  missingFields?: string[];
}

export const CUSTOM = '自定义';

const USUAL_DAYS = 3;

export function createEmptyExpiryDraft(): ExpiryDraft {
  return {
    clientId: `expiry-${Date.now()}-${Math.random().toString(36).slice(2, 8)}`,
    foodName: '',
    category: EXPIRY_CATEGORIES[0]!,
    customCategory: '',
    expireDate: addDays(todayKey(), USUAL_DAYS),
    quantityNote: '',
    storageType: 'refrigerated',
    note: '',
    sourceType: 'manual',
  };
}

const isListed = (category: string) => EXPIRY_CATEGORIES.includes(category);
export const hasOwnCategory = ({ category }: ExpiryDraft) => !isListed(category);

function categoryFields(given = '') {
  const category = given.trim() || '其他';
  return { category, customCategory: isListed(category) ? '' : category };
}

export const expiryDraftFromItem = (item: FoodExpiryItem): ExpiryDraft => ({
  clientId: item.id,
  foodName: item.food_name ?? '',
  ...categoryFields(item.category),
  expireDate: item.expire_date?.slice(0, 10) || todayKey(),
  quantityNote: item.quantity_note ?? '',
  storageType: item.storage_type || 'refrigerated',
  note: item.note ?? '',
  sourceType: item.source_type || 'manual',
});

export const expiryDraftFromRecognition = (found: ExpiryRecognitionItem): ExpiryDraft => ({
  ...createEmptyExpiryDraft(),
  foodName: found.food_name ?? '',
  ...categoryFields(found.category),
  expireDate: found.expire_date?.slice(0, 10) || addDays(todayKey(), found.suggested_days ?? USUAL_DAYS),
  quantityNote: found.quantity_note ?? '',
  storageType: found.storage_type || 'refrigerated',
  note: found.note ?? '',
  sourceType: found.source_type || 'ai',
  confidence: found.confidence,
  estimated: found.expire_date_is_estimated,
  suggestedDays: found.suggested_days,
  recognitionBasis: found.recognition_basis,
  missingFields: found.missing_fields ?? [],
});

export const fromExpiryTemplate = ({ name, category, days, storageType }: ExpiryTemplate) => ({
  foodName: name,
  category,
  customCategory: '',
  expireDate: addDays(todayKey(), days),
  storageType,
});

/** Only such cards are saved. Chips and the date alone fill none. */
export const expiryDraftHasInput = (draft: ExpiryDraft) =>
  draft.sourceType === 'ai' ||
  [draft.foodName, draft.quantityNote, draft.note, draft.customCategory].some((text) => text.trim());

type ExpiryDraftErrors = Partial<Record<'foodName' | 'category' | 'expireDate', string>>;

/** An untouched card shows none before the first try to save. */
export function expiryDraftErrors(draft: ExpiryDraft, attempted: boolean): ExpiryDraftErrors {
  if (!attempted && !expiryDraftHasInput(draft)) return {};
  return {
    ...(!draft.foodName.trim() && { foodName: '请填写食物名称' }),
    ...(hasOwnCategory(draft) && !draft.customCategory.trim() && { category: '请填写自定义分类' }),
    ...(!isCalendarDay(draft.expireDate) && { expireDate: '请输入有效日期，例如 2026-09-05' }),
  };
}

export const canBeSaved = (draft: ExpiryDraft) => !Object.keys(expiryDraftErrors(draft, true)).length;

/** Recognised foods join the cards as these stand now; only a lone card without input makes way. */
export function withRecognisedFoods(now: ExpiryDraft[], found: ExpiryDraft[]) {
  const untouched = now.length === 1 && !now.some(expiryDraftHasInput);
  return untouched ? found : [...now, ...found];
}

/** A field that was changed needs no confirmation any more. */
export const withoutMissing = (missing: string[] | undefined, field: string) =>
  missing?.filter((key) => key.trim().toLowerCase() !== field);

export const expiryItemInput = (draft: ExpiryDraft) => ({
  foodName: draft.foodName,
  category: draft.customCategory.trim() || draft.category,
  expireDate: draft.expireDate,
  quantityNote: draft.quantityNote,
  // A place that this app doesn't know is kept as it came.
  storageType: draft.storageType as FoodExpiryItemInput['storageType'],
  note: draft.note,
});
