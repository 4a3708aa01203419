import type { PublicFoodItem } from '@velmora/client';

/** What one tap turns on or off, with the count that follows. */
const counts = { liked: 'like_count', collected: 'collection_count' } as const;

export type Mark = keyof typeof counts;

/** A food that stands so already stays as it is, so that a fresh answer is never counted twice. */
export function marked(food: PublicFoodItem, mark: Mark, on: boolean): PublicFoodItem {
  if (Boolean(food[mark]) === on) return food;
  const count = counts[mark];
  return { ...food, [mark]: on, [count]: Math.max(0, Number(food[count] ?? 0) + (on ? 1 : -1)) };
}
