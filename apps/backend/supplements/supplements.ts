/*
 * Keeps the supplements in a person's cabinet and turns what a client sends into their stored
 * form. Adding and changing both go through readSupplement, so the same rules hold for both, and a
 * refusal comes before anything is stored. cabinetOf gives the list from which supplementDay
 * builds plan and dashboard.
 */
import type { Supplement, SupplementComponent, SupplementInput } from '@velmora/client';
import { componentCode, isClockTime } from '@velmora/domain';
import { ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { flag, list, number, oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

export type StoredSupplement = Omit<Supplement, 'id'> & {
  name: string;
  /**
   * cabinetOf selects by it; whatever readSupplement returns is "active".
   */
  status: string;
  /** The day on which it came into the cabinet: none before had it in its plan. */
  added_on?: string;
};

export const supplements = collection<StoredSupplement>('supplements', { missing: '补剂不存在或已被删除' });

/** What was put into the cabinet last stands in front. */
export const cabinetOf = (context: PersonalContext, status = 'active') =>
  context.own(supplements).list({ where: { status } }).reverse();

/**
 * readSupplement returns no added_on, so the day set here stays.
 */
export const addSupplement = (context: PersonalContext, given: Unchecked<SupplementInput>) =>
  context.own(supplements).put({ added_on: context.today(), ...readSupplement(context, given) });

export function changeSupplement(context: PersonalContext, id: string, given: Unchecked<SupplementInput>) {
  const known = context.own(supplements).need(id);
  // Spreading the known record first keeps its id and added_on. The fields read come after it and
  // all of them are present, so one that the client leaves out is reset and doesn't keep its old
  // value.
  return context.own(supplements).put({ ...known, ...readSupplement(context, given) });
}

/** Days aren't chosen yet, and what was confirmed is kept as its time. */
type ReadFields = Exclude<keyof SupplementInput, 'schedule_days' | 'label_confirmed'>;

/**
 * The Record in the return type makes the compiler demand every field of the input except the two
 * left out above, so a new one can't be forgotten here.
 */
function readSupplement(
  context: PersonalContext,
  given: Unchecked<SupplementInput>,
): StoredSupplement & Record<ReadFields, unknown> {
  // Only true itself counts, not 1 or "true".
  if (given.label_confirmed !== true) throw refuse(400, '请先核对标签成分');
  const first = optional(given.image_url, (address) => ownPicture(context, address));
  const all = optional(given.image_urls, (urls) => list(urls, (address) => ownPicture(context, address), 3));
  // The list wins over the single address, which is used only if the list is missing or empty: a
  // with [b, c] stores [b, c], and image_url becomes b. Both are read through ownPicture either
  // way.
  const image_urls = all?.length ? all : first ? [first] : [];
  const components = list(given.components, readComponent, 60);
  if (!components.length) throw refuse(400, '请至少填写一项有效成分');
  return {
    name: text(given.name, '请填写补剂名称', 100),
    brand: optional(given.brand, (brand) => text(brand, '品牌最多 100 个字', 100)) ?? '',
    image_url: image_urls[0],
    image_urls,
    default_servings: servings(given.default_servings),
    serving_label: optional(given.serving_label, (label) => text(label, '标签每份最多 40 个字', 40)) ?? '1份',
    schedule_enabled: flag(given.schedule_enabled),
    schedule_time: optional(given.schedule_time, scheduleTime),
    components,
    label_confirmed_at: context.now.toISOString(),
    status: 'active',
  };
}

/**
 * Zero needs a check of its own, with the same message: 0.5 and 100 pass, 0 doesn't.
 */
function servings(value: unknown) {
  const read = number(value, { most: 100, refusal: '每次服用份数应大于 0 且不超过 100。' });
  if (read <= 0) throw refuse(400, '每次服用份数应大于 0 且不超过 100。');
  return read;
}

/**
 * Runs only if a time was given; a schedule may be enabled without one.
 */
function scheduleTime(value: unknown) {
  const read = text(value);
  if (!isClockTime(read)) throw refuse(400, '请使用 24 小时格式，例如 08:00。');
  return read;
}

function readComponent(value: unknown): SupplementComponent {
  // Object() makes an empty object of null or undefined, so such an entry is refused for its
  // missing name and doesn't fail on reading a property.
  const given = Object(value) as Unchecked<SupplementComponent>;
  // Read first, since the refusals for amount and unit quote it, and the code is made from it if
  // none was given.
  const name = text(given.name, '请填写成分名称', 100);
  return {
    code: componentCode(optional(given.code, (code) => text(code, undefined, 100)) ?? name),
    name,
    category: oneOf(given.category, ['nutrient', 'functional', 'blend']),
    amount: number(given.amount, { least: 0, most: 1e9, refusal: `请填写“${name}”的含量` }),
    unit: text(given.unit, `请填写“${name}”的单位`, 20),
    nutrient_key: optional(given.nutrient_key, (key) => text(key, undefined, 40)),
  };
}
