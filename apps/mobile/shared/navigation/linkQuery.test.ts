/*
 * Pins invite links as a round trip: the trimmed code goes in percent-encoded and comes back the
 * same.
 */
import { buildInviteLink, inviteCodeIn } from './linkQuery';

// A bare "+" would be read back as a space, so it has to travel as %2B.
test.each([
  [' HY7K2M ', 'velmora://invite?fi=HY7K2M'],
  ['a b+c', 'velmora://invite?fi=a%20b%2Bc'],
  ['禾', 'velmora://invite?fi=%E7%A6%BE'],
])('the link of "%s" leads back to it', (code, link) => {
  expect(buildInviteLink(code)).toBe(link);
  expect(inviteCodeIn(link.split('?')[1]!)).toBe(code.trim());
});

test('no code makes no link', () => {
  expect(buildInviteLink(' ')).toBe('');
});
