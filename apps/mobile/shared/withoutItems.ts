type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** The same data without the items that are gone, in whatever lists they stand. What holds none stays itself. */
export function withoutItems(data: unknown, isGone: (item: Fields) => boolean) {
  let gone = 0;
  const left = (value: unknown): unknown => {
    if (Array.isArray(value)) {
      const items = value.filter((item) => !(isRecord(item) && isGone(item))).map(left);
      return items.length === value.length && items.every((item, index) => item === value[index])
        ? value
        : items;
    }
    if (!isRecord(value)) return value;
    const fields = Object.fromEntries(Object.entries(value).map(([name, field]) => [name, left(field)]));
    const { items, next } = value;
    if (Array.isArray(items) && typeof next === 'number') {
      // On a page of a list: what follows has moved up by as many.
      gone += items.length - (fields.items as unknown[]).length;
      fields.next = next - gone;
    }
    return Object.keys(value).every((name) => fields[name] === value[name]) ? value : fields;
  };
  return left(data);
}
