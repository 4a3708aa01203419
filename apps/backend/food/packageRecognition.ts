/*
 * Turns pictures of a packet into a product label, in two steps: a submission checks the addresses
 * and becomes a task, and the analysis later builds its result from that task. The label comes
 * from a typed name, from a library food with the same picture, or from a hash of the picture's
 * bytes. Analysis of a whole packet may also add the product to the library, while that of a
 * nutrition table only returns figures.
 */
import { createHash } from 'node:crypto';
import type { ExtractedPackagedProduct, PackagedFoodRoutes } from '@velmora/client';
import { KJ_PER_KCAL } from '@velmora/domain';
import { pictureContent } from '../analysis/pictureContent';
import type { StoredTask, Submission, TaskKind } from '../analysis/storedTasks';
import type { PersonalContext } from '../server/context';
import { list, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { allPackagedFoods, findPackagedFood, packagedFoodItem, packageSearch } from './packagedFoods';
import { sameProduct } from './packagedProducts';
import { nutrientsOn, packagePicture, type PackageLabel } from './packageLabels';
import { addProduct } from './packageSubmissions';
import { unlistedProducts } from './unlistedProducts';

interface PackageSubmission extends Submission {
  image_paths: string[];
  payload: Submission['payload'] & { recognized_name_hint?: string };
}

type Given = PackagedFoodRoutes['POST /api/packaged-food/extract/submit']['body'];

export function packageSubmission(context: PersonalContext, given: Unchecked<Given>): PackageSubmission {
  const image_paths = list(given.image_urls, (address) => packagePicture(context, address), 10);
  // Past this check there is a first picture, which serves as image_url below.
  if (!image_paths.length) throw refuse(400, '请至少填写一张包装图片地址');
  const recognized_name_hint = optional(given.recognized_name_hint, (hint) =>
    text(hint, '商品名称最多 100 个字', 100),
  );
  return {
    task_type: 'packaged_product_extract',
    image_url: image_paths[0],
    image_paths,
    payload: { source_type: 'image', recognized_name_hint },
  };
}

export function labelSubmission(context: PersonalContext, address: unknown): PackageSubmission {
  const image_url = packagePicture(context, address);
  return {
    task_type: 'packaged_nutrition_label',
    image_url,
    image_paths: [image_url],
    payload: { source_type: 'image' },
  };
}

/** Whoever has typed a name knows it. */
function labelIn(context: PersonalContext, pictures: string[], hint?: string): PackageLabel {
  // Only the first picture decides what is seen; the others just go along as sources.
  const seen = seenOn(context, pictures[0] ?? '');
  if (!hint) return seen;
  const rankOf = packageSearch(hint);
  // Brand, name and flavour are matched as one string, so a hint may mix words of all three.
  const known = unlistedProducts.find(
    ({ brand, product_name, flavor_text }) => rankOf(`${brand}${product_name}${flavor_text}`) >= 1,
  );
  // A known product replaces all that was seen. Otherwise the figures stay under the typed name,
  // and display_name is cleared so that the seen product's name doesn't show.
  return known ?? { ...seen, product_name: hint, display_name: undefined };
}

/** Nobody looks at the picture: its bytes choose, so that the same one always shows the same. */
function seenOn(context: PersonalContext, picture: string): PackageLabel {
  const pictured = allPackagedFoods().find((food) => food.picture === picture);
  if (pictured) {
    // A label has no id or review_status, so both are taken off here and don't get into the
    // result.
    const { id, review_status, ...label } = packagedFoodItem({ food: pictured, size: pictured.sizes[0]! });
    return label;
  }
  const content = pictureContent(context, picture);
  // The first byte of the digest, 0 to 255, picks the label: with five labels, byte 137 would give
  // 137 % 5 = 2. Adding or reordering labels changes what a picture shows.
  const [choice = 0] = createHash('sha256').update('package').update(content).digest();
  return unlistedProducts[choice % unlistedProducts.length]!;
}

/**
 * Packets print energy in kJ, so the kcal are converted; a missing figure counts as 0.
 */
const wordsOn = ({ product_name, spec_text, ingredients_text, ...label }: PackageLabel) =>
  [
    [label.brand, product_name, label.flavor_text].filter(Boolean).join(' '),
    `净含量：${spec_text}`,
    `配料：${ingredients_text}`,
    `营养成分表 每100g 能量${Math.round((label.kcal_per_100g ?? 0) * KJ_PER_KCAL)}kJ 蛋白质${label.protein_per_100g}g 脂肪${label.fat_per_100g}g 碳水化合物${label.carbs_per_100g}g 钠${label.sodium_mg_per_100g}mg`,
  ].join('\n');

/** Reads a whole packet and, when nothing is missing, takes the product into the library. */
export const packageAnalysis: TaskKind = {
  outcomes: ['blocked', 'duplicate', 'skipped'],
  seconds: () => 6,
  refusal: '没有识别到包装食品，请换一张清晰的包装正面或营养成分表。',

  outcome(task, context) {
    const { image_paths, payload, planned } = task as StoredTask & PackageSubmission;
    const seen = labelIn(context, image_paths, payload.recognized_name_hint);
    // Set before intakeOf, so a product that is added keeps the submitted pictures and not those
    // of the label it was taken from.
    const label = { ...seen, source_image_urls: image_paths };
    const found: ExtractedPackagedProduct = {
      ...label,
      ocr_raw_text: wordsOn(label),
      unit_nutrition_per_100g: { ...nutrientsOn(label) },
      extract_confidence: 0.93,
      conversion_status: 'converted',
    };
    // intakeOf is spread last and must stay so: its 0.42 has to replace the 0.93, and its
    // undefined fields have to blank out the net weight.
    const packaged_product = { ...found, ...intakeOf(context, label, planned?.outcome) };
    return { status: 'done', result: { packaged_product } };
  },
};

function intakeOf(
  context: PersonalContext,
  label: PackageLabel,
  outcome?: string,
): Partial<ExtractedPackagedProduct> {
  // This outcome and 'skipped' return before addProduct, so the library stays as it was.
  if (outcome === 'blocked') {
    return {
      net_weight_g: undefined,
      spec_text: undefined,
      needs_more_images: ['净含量特写'],
      auto_ingest_result: {
        status: 'blocked',
        upsert_action: 'skipped',
        reason: '没有拍到净含量，请补拍或手动填写后保存。',
        missing_fields: ['净含量', '规格'],
      },
    };
  }
  if (outcome === 'skipped') {
    return {
      extract_confidence: 0.42,
      auto_ingest_result: {
        status: 'skipped',
        upsert_action: 'skipped',
        reason: '包装文字不够清晰，没有自动入库，请核对字段后保存。',
        conflict_reasons: ['品名与营养成分表可能不属于同一商品'],
      },
    };
  }
  // A real match comes first; a planned duplicate without one falls back on a fixed product, which
  // the food table must therefore contain.
  const known =
    sameProduct(context, label) ??
    (outcome === 'duplicate' ? packagedFoodItem(findPackagedFood('potato-crisps')!) : undefined);
  // Adds only when nothing was known, so sending the same packet again gives the id of the first.
  const { id: packaged_food_id } = known ?? addProduct(context, label, undefined, true);
  return {
    packaged_food_id,
    auto_ingest_result: known
      ? {
          status: 'duplicate',
          upsert_action: 'duplicate',
          packaged_food_id,
          reason: '包装食品库里已经有这件商品，可以直接搜索记录。',
        }
      : { status: 'ingested', upsert_action: 'inserted', packaged_food_id },
  };
}

/** Reads only the nutrition table. */
export const labelAnalysis: TaskKind = {
  seconds: () => 4,
  refusal: '没有识别到营养成分表，请换一张清晰的照片。',
  outcome: (task, context) => ({
    status: 'done',
    result: { nutrition: nutritionIn(context, task.image_paths ?? []) },
  }),
};

/**
 * Works without a task as well. No hint is passed, so the name too comes from the picture.
 */
export function nutritionIn(context: PersonalContext, pictures: string[]): ExtractedPackagedProduct {
  const label = labelIn(context, pictures);
  const { product_name, brand, net_weight_g, serving_weight_g } = label;
  // The suffix picks out the nutrient figures; texts such as the ingredients stay behind.
  const figures = Object.entries(label).filter(([field]) => field.endsWith('_per_100g'));
  return { product_name, brand, net_weight_g, serving_weight_g, ...Object.fromEntries(figures) };
}
