/*
 * Follows people search, following and invitations down to the requests they cause, or to the
 * absence of one.
 */
import { recordedClient } from './testing/recordedClient';

test('people are looked for by name or number, never by nothing', async () => {
  const { client, requests } = recordedClient();
  // Blank fields give an empty list at once; the URLs compared below hold no trace of this call.
  expect(await client.searchFriends({ nickname: ' ', telephone: '' })).toEqual({ list: [] });
  await client.searchFriends(' 小满 ');
  await client.searchFriends({ telephone: '138' });
  expect(requests.map(({ url }) => url)).toEqual([
    `/api/friend/search?nickname=${encodeURIComponent('小满')}`,
    '/api/friend/search?telephone=138',
  ]);
});

// The flag tells how things stand now, not what is wanted: false follows, true unfollows.
test('following somebody already followed ends it', async () => {
  const { client, requests } = recordedClient();
  await client.followUser('u2', false);
  await client.followUser('u2', true);
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'DELETE']);
});

test('an invitation opens for guests, but only members learn how they stand to the inviter', async () => {
  // Without a token the profile lookup still goes out, whereas resolving the invitation fails
  // before sending.
  const { client, requests } = recordedClient({ token: null });
  await client.getInviteProfileByCode(' A7 K2 ');
  expect(requests[0]?.url).toBe('/api/friend/invite/profile-by-code?code=A7%20K2');
  await expect(client.resolveInvite('A7K2')).rejects.toThrow('请先登录');
});
