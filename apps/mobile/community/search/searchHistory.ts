/** One for the device, whoever is signed in. */
export const SEARCH_HISTORY = 'mobile_community_search_history';
/**
 * Applies both when reading and when adding.
 */
const MOST = 30;

/**
 * Anything but an array gives an empty history. Repeats are dropped after trimming, so ' 番茄 ' and
 * '番茄' count as one and keep the earlier place.
 */
export function parseHistory(stored: unknown) {
  if (!Array.isArray(stored)) return [];
  const words = stored.map((word) => String(word ?? '').trim());
  return [...new Set(words.filter(Boolean))].slice(0, MOST);
}

export const searchedNow = (history: string[], keyword: string) =>
  [keyword, ...history.filter((word) => word !== keyword)].slice(0, MOST);
