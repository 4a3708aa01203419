/*
 * Turns the loaded foods into what the screen shows: sections, a preview, and the texts and tones
 * of a card. The functions are pure and build on each other, with `expirySections` behind the
 * preview and `dayText` behind both hint and badge.
 */
import type { FoodExpiryDashboard, FoodExpiryItem } from '@velmora/client';
import { EXPIRY_STORAGE_OPTIONS } from './expiryTables';

export interface ExpiryLists {
  dashboard: FoodExpiryDashboard;
  items: FoodExpiryItem[];
}

/** In the order in which they came. */
export function expirySections(items: FoodExpiryItem[]) {
  const active = items.filter((item) => item.status === 'active');
  return {
    // Unknown urgency counts as urgent: an early reminder harms nobody.
    urgent: active.filter((item) => item.urgency !== 'fresh'),
    fresh: active.filter((item) => item.urgency === 'fresh'),
    handled: items.filter((item) => item.status !== 'active'),
  };
}

const PREVIEWED = 3;

export function mostUrgent({ dashboard, items }: ExpiryLists) {
  const { preview_items: previewed = [] } = dashboard;
  // A preview from the backend is taken whole; the limit applies just to the fallback, which also
  // covers an empty preview.
  return previewed.length ? previewed : expirySections(items).urgent.slice(0, PREVIEWED);
}

export const nameText = ({ food_name }: FoodExpiryItem) => food_name || '未命名食物';

export const storageText = ({ storage_type }: FoodExpiryItem) =>
  EXPIRY_STORAGE_OPTIONS.find(({ value }) => value === storage_type)?.label ?? '储存方式待确认';

export const dateText = ({ expire_date }: FoodExpiryItem) =>
  `到期日 ${expire_date ? expire_date.slice(0, 10) : '待确认'}`;

function dayText({ days_until_expire: days }: FoodExpiryItem) {
  // The loose comparison catches null and undefined but lets 0 through, which means today.
  if (days == null) return '保质期待确认';
  // The count is negative after the date, so -2 reads as 2 days past.
  if (days < 0) return `已过期 ${-days} 天`;
  if (days === 0) return '今天到期';
  return days === 1 ? '明天到期' : `${days} 天后到期`;
}

export function hintText(item: FoodExpiryItem) {
  if (item.status === 'active') return dayText(item);
  return item.status === 'consumed' ? '已标记吃完' : '已标记丢弃';
}

export type ExpiryTone = 'danger' | 'warning' | 'grey' | 'success';

export function expiryBadge(item: FoodExpiryItem): { text: string; tone: ExpiryTone } {
  const { status, urgency } = item;
  if (status === 'consumed') return { text: '已吃完', tone: 'success' };
  if (status === 'discarded') return { text: '已丢弃', tone: 'grey' };
  const tones = { expired: 'danger', today: 'warning', soon: 'warning', fresh: 'success' } as const;
  // An empty label also gives way to the day text, hence `||`.
  return { text: item.urgency_label || dayText(item), tone: (urgency && tones[urgency]) ?? 'success' };
}
