/*
 * Sends packaged-food products, corrections and label images to the API, and reads extraction
 * tasks back. Creating and correcting share `completePayload`, which refuses input without a
 * product name or an image address and has `packagedFoodPayload` map the camelCase input to the
 * snake_case body. Extraction takes two steps: a submit call answers with a `task_id`, and
 * `getPackagedProductExtractTask` later reads a task by its ID and lifts the product out of its
 * result.
 */
import { camelCase, normalizeNumber } from '@velmora/domain';
import type { AnalysisTask } from '@velmora/domain/records/analysisTask';
import type {
  ExtractedPackagedProduct,
  PackagedFoodInput,
  PackagedFoodItem,
  PackagedFoodNumbers,
  PackagedFoodPayload,
  PackagedProductExtractTask,
} from '@velmora/domain/records/packagedFood';
import { withKnownState } from './analysisTasks';
import type { ApiCore } from './core';
import { filledTexts, optionalText, requiredText } from './values';

export type PackagedFoodCorrectionReason =
  | 'nutrition_wrong'
  | 'name_wrong'
  | 'spec_wrong'
  | 'barcode_wrong'
  | 'duplicate'
  | 'other';

export type PackagedFoodCorrectionInput = PackagedFoodInput & {
  packagedFoodId: string;
  reasonType: PackagedFoodCorrectionReason;
  comment?: string;
};

interface LabelTask {
  task_id: string;
  message?: string;
}

export interface PackagedFoodRoutes {
  'POST /api/packaged-food': {
    body: PackagedFoodPayload;
    /** Somebody else's product isn't replaced by the same one: it is answered as it stands. */
    answer: { item: PackagedFoodItem; already_saved?: boolean };
  };
  'GET /api/packaged-food/{packagedFoodId}': { answer: { item: PackagedFoodItem } };
  'POST /api/packaged-food/corrections': {
    body: PackagedFoodPayload & {
      packaged_food_id: string;
      reason_type: PackagedFoodCorrectionReason;
      comment?: string;
    };
    answer: { message?: string };
  };
  'POST /api/packaged-food/nutrition-label/recognize': {
    body: { image_url: string };
    answer: { nutrition?: ExtractedPackagedProduct };
  };
  'POST /api/packaged-food/nutrition-label/submit': { body: { image_url: string }; answer: LabelTask };
  'POST /api/packaged-food/extract/submit': {
    body: { image_urls: string[]; source_task_id?: string; recognized_name_hint?: string };
    answer: LabelTask;
  };
}

const ID_MISSING = '缺少包装食品 ID';
const IMAGE_MISSING = '请填写图片地址';
const IMAGES_MISSING = '请至少填写一张包装图片地址';

export const packagedFoodOperations = (core: ApiCore) => ({
  async createPackagedFood(input: PackagedFoodInput) {
    const body = completePayload(input);
    return core.send('POST /api/packaged-food', { body, timeoutMs: 15_000 });
  },

  async getPackagedFoodItem(packagedFoodId: string) {
    const params = { packagedFoodId: requiredText(packagedFoodId, ID_MISSING) };
    const { item } = await core.send('GET /api/packaged-food/{packagedFoodId}', { params });
    // An answer without an item is handed on as it is; an item without an `id` gets the one that
    // was asked for, so the caller can go on using it.
    return item && { ...item, id: item.id || params.packagedFoodId };
  },

  async submitPackagedFoodCorrection(input: PackagedFoodCorrectionInput) {
    // Checked before the payload, so when the product is incomplete as well, the missing ID is
    // what the caller hears of.
    const packaged_food_id = requiredText(input.packagedFoodId, ID_MISSING);
    // A correction carries the whole product and not just what changed: numbers left out of the
    // input go out as 0.
    return core.send('POST /api/packaged-food/corrections', {
      body: {
        ...completePayload(input),
        packaged_food_id,
        reason_type: input.reasonType,
        comment: optionalText(input.comment),
      },
      timeoutMs: 15_000,
    });
  },

  async recognizePackagedNutritionLabel(imageUrl: string) {
    // The nutrition comes back in this very answer, with no task to ask for later, and the call
    // may take 30 seconds against 15 for the submit calls.
    return core.send('POST /api/packaged-food/nutrition-label/recognize', {
      body: { image_url: requiredText(imageUrl, IMAGE_MISSING) },
      timeoutMs: 30_000,
    });
  },

  async submitPackagedNutritionLabelTask(imageUrl: string) {
    return core.send('POST /api/packaged-food/nutrition-label/submit', {
      body: { image_url: requiredText(imageUrl, IMAGE_MISSING) },
      timeoutMs: 15_000,
    });
  },

  async submitPackagedProductExtractTask(input: {
    imageUrls: string[];
    sourceTaskId?: string;
    recognizedNameHint?: string;
  }) {
    // Blank addresses are dropped before the count, so `['']` is refused as no image at all.
    const image_urls = filledTexts(input.imageUrls);
    if (!image_urls.length) throw new Error(IMAGES_MISSING);
    return core.send('POST /api/packaged-food/extract/submit', {
      body: {
        image_urls,
        source_task_id: optionalText(input.sourceTaskId),
        recognized_name_hint: optionalText(input.recognizedNameHint),
      },
      timeoutMs: 15_000,
    });
  },

  async getPackagedProductExtractTask(taskId: string): Promise<PackagedProductExtractTask> {
    // The task comes from the general analysis route, so its product has to be lifted out of the
    // result; it stays undefined while the result holds none.
    const task = withKnownState(await core.send('GET /api/analyze/tasks/{taskId}', { params: { taskId } }));
    return { ...task, packaged_product: extractPackagedProductFromTask(task) };
  },
});

function completePayload(input: PackagedFoodInput) {
  // Called for its refusal alone, as `packagedFoodPayload` trims the name itself. It has to come
  // first, because that function calls `trim` on the name without a check.
  requiredText(input.productName, '请输入商品名称');
  const payload = packagedFoodPayload(input);
  // Counted on the payload, where blank addresses are already gone.
  if (!payload.source_image_urls.length) throw new Error(IMAGES_MISSING);
  return payload;
}

/**
 * Fields sent as trimmed text, under their names in the body. `packagedFoodPayload` derives the
 * input's name from each, so `spec_text` is read from `specText`; a name added here needs an input
 * field in that spelling.
 */
const TEXTS = [
  'brand',
  'barcode',
  'spec_text',
  'flavor_text',
  'package_category',
  'ingredients_text',
  'ocr_raw_text',
  'energy_unit_raw',
  'conversion_status',
] as const;

/**
 * Fields that go out as numbers, with 0 where the input has none or one that can't be read. Their
 * input names are derived in the same way: `vitamin_a_rae_mcg_per_100g` is read from
 * `vitaminARaeMcgPer100g`.
 */
const NUMBERS: (keyof PackagedFoodNumbers)[] = [
  'extract_confidence',
  'net_weight_g',
  'serving_weight_g',
  'kcal_per_100g',
  'protein_per_100g',
  'carbs_per_100g',
  'fat_per_100g',
  'fiber_per_100g',
  'sugar_per_100g',
  'saturated_fat_per_100g',
  'cholesterol_mg_per_100g',
  'sodium_mg_per_100g',
  'potassium_mg_per_100g',
  'calcium_mg_per_100g',
  'iron_mg_per_100g',
  'magnesium_mg_per_100g',
  'zinc_mg_per_100g',
  'vitamin_a_rae_mcg_per_100g',
  'vitamin_c_mg_per_100g',
  'vitamin_d_mcg_per_100g',
  'vitamin_e_mg_per_100g',
  'vitamin_k_mcg_per_100g',
  'thiamin_mg_per_100g',
  'riboflavin_mg_per_100g',
  'niacin_mg_per_100g',
  'vitamin_b6_mg_per_100g',
  'folate_mcg_per_100g',
  'vitamin_b12_mcg_per_100g',
];

/**
 * Builds the body from the two name lists and then adds the fields that need a default or a
 * treatment of their own. It doesn't insist on images; `completePayload` does that.
 */
export function packagedFoodPayload(input: PackagedFoodInput): PackagedFoodPayload {
  // The cast permits lookup by a computed name, but it also keeps the compiler from noticing a
  // list entry that matches no input field.
  const fields = input as Record<string, unknown>;
  // A missing text stays undefined, while a blank one is trimmed to ''.
  const texts = TEXTS.map((name) => [name, (fields[camelCase(name)] as string | undefined)?.trim()]);
  const numbers = NUMBERS.map((name) => [name, normalizeNumber(fields[camelCase(name)])]);
  const product_name = input.productName.trim();
  return {
    ...(Object.fromEntries([...texts, ...numbers]) as PackagedFoodNumbers),
    product_name,
    display_name: optionalText(input.displayName) ?? product_name,
    source_image_urls: filledTexts(input.sourceImageUrls),
    field_confidence: input.fieldConfidence,
    raw_label_payload: input.rawLabelPayload,
    nutrition_basis_unit: optionalText(input.nutritionBasisUnit) ?? 'per_100g',
    ingest_method: optionalText(input.ingestMethod) ?? 'app_manual',
    review_status: optionalText(input.reviewStatus) ?? 'pending',
  };
}

/** Label tasks keep what they read in one of two places. */
export function extractPackagedProductFromTask({ result }: AnalysisTask) {
  // The product is preferred to the bare nutrition. `typeof` calls null and arrays objects too, so
  // both are ruled out by hand; with neither place filled the answer is undefined.
  return [result?.packaged_product, result?.nutrition].find(
    (found) => typeof found === 'object' && found !== null && !Array.isArray(found),
  );
}
