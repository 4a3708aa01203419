/*
 * Sends the same saving requests repeatedly under one idempotency key and counts what is stored
 * afterwards. The tests share one backend and steer it through the `key` variable, which the
 * wrapped `send` puts on each request; they set it before they act and reset it at the end. New
 * people for each test keep the counts apart.
 */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../testing/testBackend';

const TODAY = '2026-05-20';
const RICE = { calories: 232, protein: 5, carbs: 52, fat: 1, fiber: 1, sugar: 0 };
const backend = new TestBackend();
let key = '';

beforeAll(() => {
  // Bound first, since the property is replaced on the next line and the wrapper still needs the
  // former function. The key is read when a request goes out, so changing the variable is enough.
  const send = backend.send.bind(backend);
  backend.send = (request) => send({ ...request, headers: { ...request.headers, 'idempotency-key': key } });
});
afterAll(() => backend.remove());

let last = 13800000000;
const somebody = () => backend.person(String((last += 1)));

/**
 * What is saved, where it is counted, and the request that saves it. The second is a collection in
 * the store, except for 'files', which are counted on disk.
 */
const saves: [string, kind: string, (who: VelmoraApiClient) => Promise<unknown>][] = [
  ['a drink', 'drinks', (who) => who.addBodyWaterLog(250, TODAY)],
  [
    'an exercise to be estimated',
    'analysis_tasks',
    (who) => who.createExerciseLog({ exerciseDesc: '跑步30分钟', date: TODAY }),
  ],
  ['a post', 'circle_posts', (who) => who.createCirclePost({ title: '便当日记', body: '三十天了' })],
  [
    'a report',
    'feedback_reports',
    (who) => who.submitFeedback({ category: 'bug', content: '识别后一直转圈' }),
  ],
  ['a picture', 'files', (who) => who.uploadCampusFoodImageFile({ fileUri: 'dish.png' })],
  [
    'a meal',
    'food_records',
    (who) =>
      who.saveFoodRecord({
        meal_type: 'lunch',
        date: TODAY,
        entry_type: 'food_library',
        items: [{ name: '米饭', weight: 200, ratio: 100, intake: 200, nutrients: RICE }],
        total_calories: 500,
        total_protein: 20,
        total_carbs: 60,
        total_fat: 15,
        total_weight_grams: 400,
      }),
  ],
];

test.each(saves)('%s that is sent again, as its answer was lost, stands once', async (_, kind, save) => {
  const [me, other] = [await somebody(), await somebody()];
  const count = async (who: VelmoraApiClient) => {
    const { store, media } = backend.services;
    const { id } = await who.getUserProfile();
    const folder = join(media.path, id);
    // The folder of an owner is made with the first file, so none means zero.
    if (kind === 'files') return existsSync(folder) ? readdirSync(folder).length : 0;
    return store.everythingOf(id).filter(({ collection }) => collection === kind).length;
  };
  key = 'one tap';
  // Two at the same moment and one more afterwards: all three must get the same answer and leave
  // one entry.
  const [first, second] = await Promise.all([save(me), save(me)]);
  expect([second, await save(me)]).toEqual([first, first]);
  expect(await count(me)).toBe(1);
  // The same key from somebody else is a different request, as the id of a kept answer begins with
  // the person's own.
  await save(other);
  expect(await count(other)).toBe(1);
  key = 'another tap';
  await save(me);
  expect(await count(me)).toBe(2);
  key = '';
});

test('what lets somebody sign in is never kept', async () => {
  const me = await somebody();
  key = 'one tap';
  await me.addBodyWaterLog(250, TODAY);
  await me.setAccountPassword({ password: 'another horse', currentPassword: 'correct horse' });
  key = '';
  const rows = backend.services.store.prepare('select data from documents').all() as { data: string }[];
  // Proves that an answer was kept under this key at all; otherwise the search for tokens below
  // could pass on a store that keeps nothing.
  expect(rows.some(({ data }) => data.includes('one tap'))).toBe(true);
  expect(rows.filter(({ data }) => data.includes('access_token'))).toEqual([]);
});
