/**
 * Where the next page of a list begins whose pages are counted by their items. Where the backend may not say
 * whether there is one, a full page counts as a sign of it.
 */
export const nextOffset = (
  offset: number,
  { list = [], has_more }: { list?: unknown[]; has_more?: boolean },
  pageSize = Infinity,
) => ((has_more ?? list.length >= pageSize) && list.length ? offset + list.length : undefined);
