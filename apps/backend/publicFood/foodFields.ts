/*
 * Reads and limits what people send about a food, field by field. The small factories at the top
 * take a limit and return a reader, the tables map field names to such readers, and readFoodFields
 * runs the whole table and then settles the pictures. The price and place tables are exported
 * apart so that they can be used without the rest.
 */
import type { PublicFoodPayload } from '@velmora/client';
import { readItem } from '../records/recordItems';
import { picture } from '../server/addresses';
import { flag, list, number, oneOf, optional, readFields, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';

/** What people may say of a food; an empty text or null takes a value away. */

const words = (longest: number, refusal: string) => (value: unknown) =>
  optional(value, (given) => text(given, refusal, longest));

const amount = (value: unknown) =>
  number(value, { least: 0, most: 1_000_000, refusal: '营养数值有误，请检查后重试' });
/**
 * A price of 0 passes the range but ends as undefined, so it means that no price is known.
 */
const money = (value: unknown) =>
  optional(value, (given) => number(given, { least: 0, most: 100_000, refusal: '请填写正确价格' })) ||
  undefined;
/**
 * The range is symmetric: degrees(90) takes -90 to 90. Unlike a price, 0 stays 0 here.
 */
const degrees = (most: number) => (value: unknown) =>
  optional(value, (given) => number(given, { least: -most, most, refusal: '位置有误，请重新选择' }));

export const PRICE_TYPES = ['fixed', 'weight', 'range', 'combo', 'unknown'] as const;

export const foodName = (value: unknown) => text(value, '请输入食物名称，最多 100 字', 100);
export const pictures = (most: number) => (value: unknown) => {
  const given = list(value, picture);
  // Exactly the allowed number still passes. An empty list isn't refused here, so callers that
  // need a picture check for it.
  if (given.length > most) throw refuse(400, `最多上传 ${most} 张图片`);
  return given;
};

export const priceReaders = {
  price: money,
  price_type: (value: unknown) => oneOf(value, PRICE_TYPES),
  price_min: money,
  price_max: money,
  price_unit: words(20, '价格单位最多 20 字'),
  price_collected_at(value: unknown) {
    const date = words(40, '采集日期有误')(value);
    // Date.parse only tests the text; what is returned is the text, not a parsed date.
    if (date && Number.isNaN(Date.parse(date))) throw refuse(400, '采集日期有误，请按 YYYY-MM-DD 填写');
    return date;
  },
  portion_description: words(100, '份量说明最多 100 字'),
};

export const placeReaders = {
  floor: words(50, '楼层最多 50 字'),
  window_name: words(100, '窗口名称最多 100 字'),
};

export const description = words(2000, '说明最多 2000 字');

/** What kind of food it is, and what only one kind of it has. */
type ReadElsewhere =
  | 'image_path'
  | 'image_paths'
  | 'type'
  | 'is_campus_food'
  | 'campus_location_text'
  | 'source_record_id';

const readers = {
  food_name: foodName,
  description,
  total_calories: amount,
  total_protein: amount,
  total_carbs: amount,
  total_fat: amount,
  items: (value: unknown) => list(value, readItem, 100),
  merchant_name: words(100, '商家名称最多 100 字'),
  merchant_address: words(200, '地址最多 200 字'),
  // 0 is accepted and becomes undefined, so it stands for no rating.
  taste_rating: (value: unknown) =>
    number(value, { least: 0, most: 5, refusal: '口味评分需为 1-5' }) || undefined,
  suitable_for_fat_loss: flag,
  // The Set drops repeated tags once they are read, keeping the first of each in its place.
  user_tags: (value: unknown) => [...new Set(list(value, (tag) => text(tag, '每个标签最多 30 字', 30), 20))],
  user_notes: words(2000, '补充说明最多 2000 字'),
  latitude: degrees(90),
  longitude: degrees(180),
  province: words(50, '省份最多 50 字'),
  city: words(50, '城市最多 50 字'),
  district: words(50, '区县最多 50 字'),
  detail_address: words(200, '地址最多 200 字'),
  school_name: words(100, '学校名称最多 100 字'),
  campus_name: words(100, '校区名称最多 100 字'),
  canteen_name: words(100, '食堂名称最多 100 字'),
  ...placeReaders,
  ...priceReaders,
};

export function readFoodFields(given: Unchecked<PublicFoodPayload>, mostPictures: number) {
  const fields = readFields<Omit<PublicFoodPayload, ReadElsewhere>>(given, readers);
  // A list wins over a single image_path, which becomes a list of one.
  const sent = given.image_paths ?? optional(given.image_path, (only) => [only]);
  const image_paths = sent === undefined ? undefined : pictures(mostPictures)(sent);
  // If no picture field was sent, both keys are missing, and spreading the result over a stored
  // food keeps its pictures. An empty list sets image_path to undefined.
  return { ...fields, ...(image_paths && { image_paths, image_path: image_paths[0] }) };
}
