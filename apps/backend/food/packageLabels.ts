import type { PackagedFoodItem, PackagedFoodNumbers, PackagedFoodPayload } from '@velmora/client';
import { normalizeNumber, snakeCase } from '@velmora/domain';
import { isPicture, ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list, number, optional, readFields, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { NUTRIENT_KEYS, nutrientsBy, type FoodNutrients, type NutrientKey } from './nutrients';

/** What is printed on a packet, with pictures of it. */
export type PackageLabel = Omit<PackagedFoodItem, 'id' | 'review_status'>;

const PRINTED = NUTRIENT_KEYS.filter((key) => key !== 'waterMl');

/** 'sodiumMg' gives 'sodium_mg_per_100g'. */
const fieldOf = (key: NutrientKey) =>
  `${key === 'calories' ? 'kcal' : snakeCase(key)}_per_100g` as keyof PackagedFoodNumbers;

export const figuresOf = (per100g: FoodNutrients) =>
  Object.fromEntries(PRINTED.map((key) => [fieldOf(key), per100g[key]])) as Partial<PackagedFoodNumbers>;

/** No label tells how much water there is. */
export const nutrientsOn = (label: PackageLabel, waterMl = 0) =>
  nutrientsBy((key) => (key === 'waterMl' ? waterMl : normalizeNumber(label[fieldOf(key)])));

const MOST_PICTURES = 5;

const words = (most: number) => (value: unknown) =>
  optional(value, (filled) => text(filled, `内容过长，最多 ${most} 个字`, most)) ?? '';
const amount = (value: unknown) =>
  number(value, { least: 0, most: 1_000_000, refusal: '数值有误，请对照包装检查后重试' });

const figures = Object.fromEntries(PRINTED.map((key) => [fieldOf(key), amount])) as Record<
  Exclude<keyof PackagedFoodNumbers, 'extract_confidence'>,
  typeof amount
>;
const readers = {
  ...figures,
  net_weight_g: amount,
  serving_weight_g: amount,
  brand: words(100),
  barcode: words(50),
  spec_text: words(100),
  flavor_text: words(100),
  package_category: words(100),
  ingredients_text: words(2000),
  energy_unit_raw: words(20),
  nutrition_basis_unit: words(20),
};

/** What somebody has copied from a packet. The pictures in `known` belong to the product already. */
export function readLabel(
  context: PersonalContext,
  given: Unchecked<PackagedFoodPayload>,
  known: string[] = [],
) {
  const product_name = text(given.product_name, '请输入商品名称，最多 100 个字', 100);
  const pictures = list(given.source_image_urls, (address) => packagePicture(context, address, known));
  if (!pictures.length) throw refuse(400, '请至少填写一张包装图片地址');
  return {
    ...readFields<Pick<PackagedFoodPayload, keyof typeof readers>>(given, readers),
    product_name,
    display_name: words(100)(given.display_name) || product_name,
    source_image_urls: pictures.slice(0, MOST_PICTURES),
  };
}

/** Pictures from elsewhere are taken, but nobody fetches them: others could make this machine ask anything of its own network. */
export function packagePicture(context: PersonalContext, value: unknown, known: string[] = []) {
  const address = text(value, '图片地址无效，请重新上传', 2000);
  if (known.includes(address)) return address;
  if (isPicture(address) || !/^https?:\/\/[^/\s]+/i.test(address)) return ownPicture(context, address);
  return address;
}

/** What speaks against a label: nothing when its figures can be those of 100 g of anything. */
export function faultOf({ kcal_per_100g, protein_per_100g, carbs_per_100g, fat_per_100g }: PackageLabel) {
  const parts = [protein_per_100g, carbs_per_100g, fat_per_100g].map(normalizeNumber);
  const weight = parts.reduce((sum, part) => sum + part, 0);
  return normalizeNumber(kcal_per_100g) > 900 || weight > 101
    ? '每 100g 的营养数值超出合理范围，请核对后重新提交。'
    : undefined;
}
