export function pathSegment(value: string) {
  // An empty value or one of dots would lead to another address.
  if (/^\.{0,2}$/.test(value)) throw new Error('编号无效');
  return encodeURIComponent(value);
}

/** '/api/analyze/tasks/{taskId}' with the encoded id in its place. */
export function fillPath(path: string, params: Record<string, string> = {}) {
  return path.replace(/\{(\w+)\}/g, (_, name: string) => pathSegment(params[name] ?? ''));
}

/** Leaves out what is missing or empty. */
export function queryText(query: object = {}) {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null && value !== '')
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}
