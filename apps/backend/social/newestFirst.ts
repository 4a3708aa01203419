/** One list of several that each begin with the latest; reads on only as far as somebody wants it. */
export function* newestFirst<T extends { created_at: string }>(lists: Iterator<T, void>[]) {
  const heads = lists.map((list) => list.next().value);
  for (;;) {
    const times = heads.map((head) => head?.created_at ?? '');
    const latest = times.indexOf(times.reduce((a, b) => (a > b ? a : b), ''));
    const head = heads[latest];
    if (!head) return;
    heads[latest] = lists[latest]!.next().value;
    yield head;
  }
}
