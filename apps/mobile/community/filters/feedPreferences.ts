/*
 * Keeps on the device how one person reads the feed: the filters and the specially followed
 * authors, each as JSON under its own key per user. Reading first settles the user key, then loads
 * both parts side by side and hands the key back, so that later writes land in the same place.
 */
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { readJson, writeJson } from '../../shared/jsonStore';
import { EVERYBODY, type FeedFilterPreferences, toFeedFilters } from './feedFilters';

const GUEST = 'guest';
const feedFiltersStorageKey = (userKey: string) =>
  `mobile_community_filters_v1:${encodeURIComponent(userKey)}`;
const priorityAuthorsStorageKey = (userKey: string) =>
  `mobile_community_priority_authors_v1:${encodeURIComponent(userKey)}`;

export interface FeedPreferences {
  /** Under which the device keeps what one person does here. */
  userKey: string;
  filters: FeedFilterPreferences;
  /** The ids of specially followed people. */
  priorityIds: string[];
}

export async function readFeedPreferences(isAuthenticated: boolean): Promise<FeedPreferences> {
  const userId = isAuthenticated ? await getStoredUserId().catch(() => null) : null;
  // A failed lookup, a missing id or one of blanks ends up as the guest key, so the read goes on
  // without an account.
  const userKey = userId?.trim() || GUEST;
  const [filters, priorityIds] = await Promise.all([readFilters(userKey), readPriorityAuthorIds(userKey)]);
  return { userKey, filters, priorityIds };
}

/**
 * Stored filters count as one's own for a known user. Otherwise the guest's are taken, with the
 * fields of EVERYBODY spread last so that they win.
 */
async function readFilters(userKey: string) {
  const own = await readJson(feedFiltersStorageKey(userKey));
  if (own && userKey !== GUEST) return toFeedFilters(own);
  // Whoever looked round as a guest goes on with the same kind of entries.
  return { ...toFeedFilters(await readJson(feedFiltersStorageKey(GUEST))), ...EVERYBODY };
}

async function readPriorityAuthorIds(userKey: string) {
  const stored = await readJson(priorityAuthorsStorageKey(userKey));
  if (!Array.isArray(stored)) return [];
  // Ids become trimmed, unique strings: [7, ' 7 ', null] gives ['7'].
  return [...new Set(stored.map((id) => String(id ?? '').trim()).filter(Boolean))];
}

/**
 * A failed write is swallowed here, whereas the one for priority authors rejects so that its
 * caller can undo the change.
 */
export const writeFilters = (userKey: string, filters: FeedFilterPreferences) =>
  writeJson(feedFiltersStorageKey(userKey), filters).catch(() => {});

export const writePriorityAuthorIds = (userKey: string, ids: string[]) =>
  writeJson(priorityAuthorsStorageKey(userKey), ids);
