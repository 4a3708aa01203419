/*
 * Keeps the list of foods with their expiry dates: overview, single items, changes of status, and
 * recognition of foods from pictures. Creating and updating share `expiryFields`, which trims and
 * renames the input and keeps apart a field left out and a field emptied. Creating then adds the
 * defaults that an update must not send. Checks run before `core.send`, inside async methods, so
 * their errors arrive as rejections.
 */
import type {
  ExpiryRecognitionItem,
  FoodExpiryDashboard,
  FoodExpiryItem,
  FoodExpiryStatus,
  FoodStorage,
} from '@velmora/domain/records/foodExpiry';
import type { ApiCore } from './core';
import { filledTexts, optionalText, requiredText } from './values';

export interface FoodExpiryItemInput {
  foodName: string;
  /** YYYY-MM-DD */
  expireDate: string;
  category?: string;
  quantityNote?: string;
  /** 'refrigerated' unless told otherwise. */
  storageType?: FoodStorage;
  note?: string;
  /** 'manual' unless told otherwise; it stays as it was first saved. */
  sourceType?: string;
}

/** A field left out stays as it is; an empty text empties it. */
export type FoodExpiryItemChanges = Partial<Omit<FoodExpiryItemInput, 'sourceType'>> & {
  status?: FoodExpiryStatus;
};

interface FoodExpiryBody {
  food_name?: string;
  category?: string;
  expire_date?: string;
  quantity_note?: string;
  storage_type?: string;
  note?: string;
  status?: FoodExpiryStatus;
}

export interface FoodExpiryRoutes {
  'GET /api/expiry/dashboard': { answer: FoodExpiryDashboard };
  'GET /api/expiry/items': { query: { status?: string }; answer: { items?: FoodExpiryItem[] } };
  'GET /api/expiry/items/{itemId}': { answer: { item: FoodExpiryItem } };
  'POST /api/expiry/items': {
    body: FoodExpiryBody & { source_type: string };
    answer: { item: FoodExpiryItem };
  };
  'PUT /api/expiry/items/{itemId}': { body: FoodExpiryBody; answer: { item: FoodExpiryItem } };
  'POST /api/expiry/items/{itemId}/status': { body: { status: FoodExpiryStatus }; answer: unknown };
  'POST /api/expiry/recognize': {
    body: { image_urls: string[]; additional_context?: string };
    answer: { items?: ExpiryRecognitionItem[] };
  };
}

const ID_MISSING = '缺少保质期条目 ID';

export const foodExpiryOperations = (core: ApiCore) => ({
  getFoodExpiryDashboard: () => core.send('GET /api/expiry/dashboard'),

  // A blank status is turned into undefined, so the default asks for items without a status
  // filter.
  listFoodExpiryItems: (status = '') =>
    core.send('GET /api/expiry/items', { query: { status: optionalText(status) } }),

  async getFoodExpiryItem(itemId: string) {
    const params = { itemId: requiredText(itemId, ID_MISSING) };
    return core.send('GET /api/expiry/items/{itemId}', { params });
  },

  // `sourceType` is taken out here because `expiryFields` does not carry it; that keeps it out of
  // updates too.
  async createFoodExpiryItem({ sourceType, ...item }: FoodExpiryItemInput) {
    const source_type = optionalText(sourceType) ?? 'manual';
    const fields = expiryFields({ ...item, storageType: item.storageType ?? 'refrigerated' });
    // `status` has to follow the spread: `expiryFields` returns a `status` key holding undefined,
    // which would otherwise overwrite 'active'.
    const body = { ...fields, source_type, status: 'active' as const };
    return core.send('POST /api/expiry/items', { body });
  },

  async updateFoodExpiryItem(itemId: string, changes: FoodExpiryItemChanges) {
    const params = { itemId: requiredText(itemId, ID_MISSING) };
    return core.send('PUT /api/expiry/items/{itemId}', { params, body: expiryFields(changes) });
  },

  // `takesBack` is not part of what is sent. `ApiCore.request` separates it from the options and
  // hands it to `LostAnswers` together with the request.
  updateFoodExpiryStatus: (itemId: string, status: FoodExpiryStatus) =>
    core.send('POST /api/expiry/items/{itemId}/status', {
      params: { itemId },
      body: { status },
      takesBack: true,
    }),

  async recognizeFoodExpiryItems(imageUrls: string[], additionalContext = '') {
    const image_urls = filledTexts(imageUrls);
    // Judged after the blanks are dropped, so `[' ']` is refused just like an empty list.
    // Recognition then gets 90 seconds instead of the 10 that `send` allows by default.
    if (!image_urls.length) throw new Error('请先选择食物图片');
    return core.send('POST /api/expiry/recognize', {
      body: { image_urls, additional_context: optionalText(additionalContext) },
      timeoutMs: 90_000,
    });
  },
});

/**
 * Undefined stays undefined, meaning no change, while a blank category, quantity or note becomes
 * '', which empties it. Name and date cannot be emptied: given but blank, they throw. A blank
 * storage type falls back to 'refrigerated'. The `satisfies` clause makes the compiler demand each
 * key of `FoodExpiryBody`, so a field added there cannot be forgotten here.
 */
function expiryFields(changes: FoodExpiryItemChanges): FoodExpiryBody {
  const { foodName, expireDate, storageType } = changes;
  return {
    food_name: foodName === undefined ? undefined : requiredText(foodName, '请输入食物名称'),
    category: changes.category?.trim(),
    expire_date: expireDate === undefined ? undefined : requiredText(expireDate, '请输入到期日期'),
    quantity_note: changes.quantityNote?.trim(),
    storage_type: storageType === undefined ? undefined : (optionalText(storageType) ?? 'refrigerated'),
    note: changes.note?.trim(),
    status: changes.status,
  } satisfies Record<keyof FoodExpiryBody, unknown>;
}
