/**
 * Some answers arrive as {ID, SenderID, ImageURL}, others as {id, sender_id, image_url}. Gives all
 * of them the second spelling, with ids as trimmed text and without what is empty. The first
 * spelling counts where both are filled.
 */
export function inSnakeCase<Value>(value: Value): Value;
export function inSnakeCase(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(inSnakeCase);
  if (typeof value !== 'object' || value === null) return value;
  const snake: Record<string, unknown> = {};
  const other: Record<string, unknown> = {};
  for (const [key, entry] of Object.entries(value)) {
    if (entry === '' || entry === null) continue;
    const name = key.replace(/([a-z\d])([A-Z])/g, '$1_$2').toLowerCase();
    const isId = /(^|_)id$/.test(name);
    (name === key ? snake : other)[name] = isId ? String(entry).trim() : inSnakeCase(entry);
  }
  return { ...snake, ...other };
}
