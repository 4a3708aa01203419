/*
 * Keeps the foods that a person has at home, and tells how urgent each active one is. Stored rows
 * hold a plain day and a status; `seenToday` adds urgency, label and days left when a row is given
 * out, so nothing stored grows stale overnight. Creating and changing share the table `readers`
 * and answer through `seenToday`, while the dashboard counts over `expiryList`.
 */
import type { FoodExpiryDashboard, FoodExpiryItem, FoodExpiryRoutes } from '@velmora/client';
import { daysBetween } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { day, oneOf, optional, readFields, text, type Unchecked } from '../server/readers';
import { collection, type Stored } from '../server/store';

/** `expire_date` is a plain day. What depends on today is added when somebody asks. */
type StoredFood = Omit<FoodExpiryItem, 'id' | 'urgency' | 'urgency_label' | 'days_until_expire'> & {
  food_name: string;
  expire_date: string;
  status: NonNullable<FoodExpiryItem['status']>;
};

/**
 * `expiryList` doesn't sort by itself, so its order rests on this collection listing items by
 * `expire_date`, earliest first.
 */
export const expiryItems = collection<StoredFood>('expiry_items', {
  day: (item) => item.expire_date,
  missing: '这条保质期记录不存在或已被删除',
});

/** Tomorrow and the day after, as the reminders say. */
const SOON_DAYS = 2;

const STATUSES = ['active', 'consumed', 'discarded'] as const;
export const readStatus = (status: unknown) => oneOf(status, STATUSES);

/** The food that expires first comes first; of what is eaten or thrown out, the latest. */
export function expiryList(context: PersonalContext, status?: StoredFood['status']): FoodExpiryItem[] {
  const items = context.own(expiryItems).list(status && { where: { status } });
  const active = items.filter((item) => item.status === 'active');
  // Reversing the ascending order puts the latest date first. It is the expiry date that counts
  // here, not the day on which the food was handled.
  const handled = items.filter((item) => item.status !== 'active').reverse();
  return [...active, ...handled].map((item) => seenToday(context, item));
}

export const expiryItem = (context: PersonalContext, id: string) =>
  seenToday(context, context.own(expiryItems).need(id));

/**
 * Without `source_type`, a later change can't alter where an item came from.
 */
type Fields = Omit<StoredFood, 'source_type'>;
type Body = FoodExpiryRoutes['POST /api/expiry/items']['body'];

export function addExpiryItem(context: PersonalContext, given: Unchecked<Body>) {
  // The spread takes the fields that were given; name and date are then read once more by
  // themselves, so that leaving one out is refused. `status` stands last, so a new item starts as
  // active whatever was sent.
  const item = context.own(expiryItems).put({
    ...readFields<Fields>(given, readers),
    food_name: readers.food_name(given.food_name),
    expire_date: readers.expire_date(given.expire_date),
    source_type: optional(given.source_type, (source) => text(source, undefined, 40)) ?? 'manual',
    status: 'active',
  });
  return seenToday(context, item);
}

export function changeExpiryItem(
  context: PersonalContext,
  id: string,
  changes: Unchecked<FoodExpiryRoutes['PUT /api/expiry/items/{itemId}']['body']>,
) {
  const item = context.own(expiryItems).need(id);
  // The stored item is spread first and the changes over it, so fields that weren't named keep
  // their values.
  return seenToday(
    context,
    context.own(expiryItems).put({ ...item, ...readFields<Fields>(changes, readers) }),
  );
}

/**
 * Makes a reader for a field that may be left empty: what is absent becomes an empty string, and a
 * longer text than allowed is refused with the given words.
 */
const note = (refusal: string, longest: number) => (value: unknown) =>
  optional(value, (given) => text(given, refusal, longest)) ?? '';

const readers = {
  food_name: (value: unknown) => text(value, '请填写食物名称，最多 100 个字', 100),
  category: note('分类最多 40 个字', 40),
  expire_date: (value: unknown) => day(value, '请输入有效日期，例如 2026-09-05'),
  quantity_note: note('数量说明最多 200 个字', 200),
  storage_type: (value: unknown) => oneOf(value, ['refrigerated', 'room_temp', 'frozen']),
  note: note('备注最多 1000 个字', 1000),
  status: readStatus,
};

export function expiryDashboard(context: PersonalContext): Required<FoodExpiryDashboard> {
  // All counts come from this one list, so they agree with each other. Fresh food appears in
  // `active_count` alone, and the preview takes the first five of the rest, most overdue first.
  const active = expiryList(context, 'active');
  const count = (urgency: FoodExpiryItem['urgency']) =>
    active.filter((item) => item.urgency === urgency).length;
  return {
    today_count: count('today'),
    soon_count: count('soon'),
    expired_count: count('expired'),
    active_count: active.length,
    preview_items: active.filter((item) => item.urgency !== 'fresh').slice(0, 5),
  };
}

/**
 * Food that was eaten or thrown out goes out without urgency fields, since its date no longer
 * matters.
 */
const seenToday = (context: PersonalContext, item: Stored<StoredFood>): FoodExpiryItem =>
  item.status === 'active' ? { ...item, ...urgencyOf(item.expire_date, context.today()) } : item;

function urgencyOf(expireDate: string, today: string) {
  // Negative once the day has passed: from 2026-05-20 to 2026-05-18 it is -2, and the label turns
  // the sign round to say 2 days.
  const days_until_expire = daysBetween(today, expireDate);
  const [urgency, urgency_label] =
    days_until_expire < 0
      ? (['expired', `已过期 ${-days_until_expire} 天`] as const)
      : days_until_expire === 0
        ? (['today', '今天到期'] as const)
        : days_until_expire <= SOON_DAYS
          ? (['soon', days_until_expire === 1 ? '明天到期' : `${days_until_expire} 天后到期`] as const)
          : (['fresh', '保鲜中'] as const);
  return { urgency, urgency_label, days_until_expire };
}
