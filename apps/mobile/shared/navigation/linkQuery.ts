/** The pairs of a link's query. A fragment counts as more pairs; what follows a second "=" is dropped. */
export const queryPairs = (query: string) =>
  query.split(/[&#]/).map((piece) => {
    const [key = '', value = ''] = piece.split('=');
    return { key: decode(key), value: decode(value.replace(/\+/g, ' '), value) };
  });

/** Two parts of a link, at the first mark; the second is missing without one. */
export function splitOnce(text: string, mark: string): [string, string?] {
  const at = text.indexOf(mark);
  return at < 0 ? [text] : [text.slice(0, at), text.slice(at + 1)];
}

/** The first of the three known keys decides, even when its value is empty. */
export const inviteCodeIn = (query: string) =>
  queryPairs(query).find(({ key }) => ['fi', 'invite_code', 'inviteCode'].includes(key))?.value ?? '';

/** Other phones open it on the invite page, with the code filled in. */
export const buildInviteLink = (code: string) =>
  code.trim() && `velmora://invite?fi=${encodeURIComponent(code.trim())}`;

/** What isn't valid percent-encoding is taken as it stands. */
export function decode(text: string, otherwise = text) {
  try {
    return decodeURIComponent(text).trim();
  } catch {
    return otherwise.trim();
  }
}
