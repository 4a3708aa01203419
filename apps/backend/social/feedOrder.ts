import type { CommunityFeedFilters } from '@velmora/client';
import type { Context } from '../server/context';
import { comments } from './comments';
import type { FeedEntry } from './feedKinds';
import { likes } from './likes';

type Sort = NonNullable<CommunityFeedFilters['sort_by']>;

export const SORTS: readonly Sort[] = ['latest', 'recommended', 'hot', 'balanced'];

/** Older entries are not ranked: the best of last year would stand first for ever. */
export const RANKED = 500;

/** Takes entries from the latest to the oldest. */
export function inOrder(context: Context, sort: Sort, entries: Iterable<FeedEntry>): Iterable<FeedEntry> {
  if (sort === 'latest') return entries;
  const rank = ranks[sort];
  const ranked: { entry: FeedEntry; rank: number }[] = [];
  for (const entry of entries) {
    ranked.push({ entry, rank: rank(entry, context) });
    if (ranked.length === RANKED) break;
  }
  // Those of the same rank keep their order, the latest first.
  return ranked.sort((a, b) => b.rank - a.rank).map(({ entry }) => entry);
}

const ranks: Record<Exclude<Sort, 'latest'>, (entry: FeedEntry, context: Context) => number> = {
  hot: ({ target: { target_id } }, context) => context.all(likes).count({ where: { target_id } }),

  /** What people like and talk about, as long as it is new. */
  recommended({ target: { target_id }, created_at }, context) {
    const hours = Math.max(0, context.now.getTime() - Date.parse(created_at)) / 3_600_000;
    const liked = context.all(likes).count({ where: { target_id } });
    const said = context.all(comments).count({ where: { target_id } });
    return (1 + liked + 2 * said) / (hours + 3) ** 1.2;
  },

  balanced: ({ record }) => balance(record),
};

/** Where a balanced meal's energy comes from. */
const SHARES = { total_protein: 0.2, total_carbs: 0.5, total_fat: 0.3 } as const;
const KCAL_PER_GRAM = { total_protein: 4, total_carbs: 4, total_fat: 9 } as const;

/** 1 for the ideal meal; what tells no nutrition comes after all meals. */
function balance(record: FeedEntry['record']) {
  const parts = ['total_protein', 'total_carbs', 'total_fat'] as const;
  const energies = parts.map((part) => (record[part] ?? 0) * KCAL_PER_GRAM[part]);
  const total = energies.reduce((sum, energy) => sum + energy, 0);
  if (total <= 0) return -1;
  return (
    1 - parts.reduce((off, part, index) => off + Math.abs(energies[index]! / total - SHARES[part]), 0) / 2
  );
}
