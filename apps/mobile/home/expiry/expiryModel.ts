/*
 * Picks the few expiry items to show and words what is said of them.
 */
import type { FoodExpiryDashboard, FoodExpiryItem } from '@velmora/client';

const SHOWN = 3;

export const expiryPreview = (summary?: FoodExpiryDashboard) => summary?.preview_items?.slice(0, SHOWN) ?? [];

export const noExpiryTitle = (summary?: FoodExpiryDashboard) =>
  summary?.active_count ? '暂无紧急提醒' : '暂无待吃完记录';

/**
 * A label that came along wins; otherwise -2 days reads "已过期 2 天".
 */
export function expiryLabel({ urgency_label, days_until_expire: days }: FoodExpiryItem) {
  if (urgency_label) return urgency_label;
  if (days == null) return '查看';
  if (days < 0) return `已过期 ${-days} 天`;
  return days === 0 ? '今日到期' : `${days} 天后`;
}
