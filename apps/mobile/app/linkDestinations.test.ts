/*
 * A table of links and the exact list of destinations each must give. The comparison covers order,
 * so a missing, extra or swapped destination fails. The four helpers build the expected entries;
 * the chat, which has one row with a result, is written out there.
 */
import { linkDestinations } from './linkDestinations';

const page = (route: string) => ({ kind: 'page', route });
const invite = (fi: string) => ({ kind: 'invite', route: 'InviteFriends', params: { fi } });
const record = (recordId: string) => ({ kind: 'record', route: 'RecordDetail', params: { recordId } });
const profile = (userId: string) => ({ kind: 'profile', route: 'ProfileSettings', params: { userId } });

// A link with a health profile and a user id gives two entries, page first. Rows with an empty
// list cover a known word without the value it needs, such as an invite with no code.
test.each([
  ['velmora://about', [page('About')]],
  ['velmora://recipes', [page('Recipes')]],
  ['/pages/expiry', [page('Expiry')]],
  ['velmora://analysis_history', [page('AnalyzeHistory')]],
  ['velmora://invite?fi=AB%2012', [invite('AB 12')]],
  ['/invite?inviteCode=first&fi=second', [invite('first')]],
  ['/invite?fi=', []],
  ['/invite', []],
  ['velmora://profile?pf=U1', [profile('U1')]],
  ['velmora://app/health-profile?user_id=U1', [page('HealthProfileView'), profile('U1')]],
  [
    'velmora://private-chat?uid=U2&name=Ann',
    [{ kind: 'chat', route: 'PrivateChat', params: { userId: 'U2', nickname: 'Ann' } }],
  ],
  ['velmora://private-chat', []],
  ['/food-record/R2?record_id=R1', [record('R1')]],
  ['https://x.example/share/food-record/R%202?api_env=local', [record('R 2')]],
  ['/share/food-record/%E4', [record('%E4')]],
  // Nothing in a link can start an action on the screen that it opens.
  ['/food-record/R1?initialAction=delete&action=delete-account', [record('R1')]],
  ['/', []],
])('%s opens %o', (link, destinations) => {
  expect(linkDestinations(link)).toEqual(destinations);
});
