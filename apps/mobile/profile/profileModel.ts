import type { FoodExpiryDashboard } from '@velmora/client';

/** Room for four signs: 999, then 1k, 1.2k. */
export function countText(count: number) {
  if (count < 1000) return String(Math.max(0, count));
  return `${Math.floor(count / 100) / 10}k`;
}

export function shortUserId(id: string) {
  const whole = id.trim();
  return whole.length <= 8 ? whole : `${whole.slice(0, 4)}...${whole.slice(-4)}`;
}

/** Foods that want attention, today or within days. */
export function dueFoods({
  expired_count = 0,
  today_count = 0,
  soon_count = 0,
}: Partial<FoodExpiryDashboard>) {
  return expired_count + today_count + soon_count;
}
