/*
 * Checks when a repeated save carries its first key again and when a repeated deletion counts as
 * done. Each test sends through `send`, which notes the key that `follow` hands over and lets the
 * exchange answer or fail. Time is faked, so the age of a lost answer can be set exactly.
 */
import type { ApiResponse } from './adapters';
import { LostAnswers } from './lostAnswers';

const drink = { method: 'POST', path: '/api/water', body: { amount_ml: 250 } };
/**
 * The path is the same and the body differs, which is enough to make it another save.
 */
const otherDrink = { ...drink, body: { amount_ml: 500 } };
const deletion = { method: 'DELETE', path: '/api/water/7' };
const undoing = { method: 'POST', path: '/api/water/reset', takesBack: true };
const answer = (status: number, data: unknown = null): ApiResponse => ({ status, data, headers: {} });
/**
 * The status is 200, yet the content is a network's login page, so the status alone doesn't show
 * that the backend answered.
 */
const wifiLogin = answer(200, { message: '<html>登录无线网络</html>' });

let keys: (string | undefined)[];
let lostAnswers: LostAnswers;
beforeEach(() => {
  jest.useFakeTimers();
  keys = [];
  let last = 0;
  // Keys are numbered as they are made: a repeated number means reuse, a higher one a new key.
  lostAnswers = new LostAnswers(() => `key ${(last += 1)}`);
});
afterEach(() => jest.useRealTimers());

/** Without an answer the connection has broken. */
const send = (request: Parameters<LostAnswers['follow']>[0], response?: ApiResponse) =>
  lostAnswers
    .follow(request, async (headers) => {
      keys.push(headers['Idempotency-Key']);
      // The rejection ends as text in the last step of `send`, so a test can await a lost request
      // without catching it.
      if (!response) throw new Error('offline');
      return response;
    })
    .then(({ status }) => status, String);

// Most cases end in 'key 1' for a reuse or 'key 2' for a new key. Undoing is itself a POST and
// uses up 'key 2', so the save after it gets 'key 3'; a deletion takes no key. Exactly 120 000 ms
// is already too old, since the age must be below the limit.
test.each([
  ['no answer came', () => send(drink), 'key 1'],
  ['the answer was of something on the way', () => send(drink, answer(502)), 'key 1'],
  ['the network wanted a login', () => send(drink, wifiLogin), 'key 1'],
  ['it was answered', () => send(drink, answer(200)), 'key 2'],
  ['it was refused', () => send(drink, answer(400)), 'key 2'],
  ['something else was meant', () => send(otherDrink), 'key 2'],
  ['something was deleted since', () => send(drink).then(() => send(deletion, answer(200))), 'key 2'],
  ['something was undone since', () => send(drink).then(() => send(undoing, answer(200))), 'key 3'],
  ['two minutes have passed', () => send(drink).then(() => jest.advanceTimersByTime(120_000)), 'key 2'],
  [
    'the first is still under way',
    async () => void lostAnswers.follow(drink, () => new Promise(() => {})),
    'key 2',
  ],
])('if %s, a save is sent again as %s', async (_, before, key) => {
  await before();
  await send(drink, answer(200));
  expect(keys.at(-1)).toBe(key);
});

test.each([
  ['a lost answer', deletion, undefined, 200],
  ['an answer', deletion, answer(200), 404],
  ['a lost answer', { ...deletion, mustBeFound: true }, undefined, 404],
])('after %s, %j finds nothing', async (_, request, first, status) => {
  await send(request, first);
  expect(await send(request, answer(404))).toBe(status);
  // The second deletion was answered and its note of the loss used up, so the third reports 404 in
  // any case.
  expect(await send(request, answer(404))).toBe(404);
});
