/**
 * The service spells some answers {ID, SenderID, ImageURL}. The app reads either spelling as the
 * type that it declares, which is why the type stays.
 */
export function inPascalCase<Value>(value: Value): Value;
export function inPascalCase(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(inPascalCase);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [pascal(key), inPascalCase(entry)]));
}

const pascal = (key: string) =>
  key
    .split('_')
    .map((word) =>
      ['id', 'url'].includes(word) ? word.toUpperCase() : word.charAt(0).toUpperCase() + word.slice(1),
    )
    .join('');
