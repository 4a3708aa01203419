/*
 * Runs a whole backend and checks how its answers look once the rules for sparse answers are set
 * through its dev routes. One person and one meal are created up front and shared by all tests.
 * Each test sets its rules, reads the meal back and compares the raw answer.
 */
import { TestBackend } from '../testing/testBackend';

const backend = new TestBackend();
afterAll(() => backend.remove());

const MEAL = {
  meal_type: 'lunch',
  date: '2026-05-20',
  entry_type: 'food_library',
  description: '食堂',
  items: [{ name: '米饭', weight: 200, ratio: 100, intake: 200, nutrients: { calories: 232 } }],
  total_calories: 232,
  total_protein: 5,
  total_carbs: 52,
  total_fat: 1,
  total_weight_grams: 200,
};

/** Asks as the app does, but shows the answer before the client has tidied it. */
let ask: (method: 'GET' | 'POST' | 'DELETE', path: string, payload?: object) => Promise<any>;
let id: string;

beforeAll(async () => {
  const person = { phone: '13800000001', password: 'correct horse' };
  const { access_token } = await backend.guest().registerWithPassword(person);
  // Any status but 200 throws with the whole answer, so a failed request shows up where it was
  // made.
  ask = async (method, path, payload) => {
    const headers = { authorization: `Bearer ${access_token}` };
    const answer = await backend.send({ method, url: `/api/food-record/${path}`, headers, payload });
    if (answer.status !== 200) throw new Error(JSON.stringify(answer));
    return answer.data;
  };
  // Saved before any rule is set, so this is the record's real id.
  id = (await ask('POST', 'save', MEAL)).id;
});

// Each row names the rules and the fields that they change; the first, without rules, shows the
// plain answer.
test.each([
  [{}, { description: '食堂', total_calories: 232 }],
  [{ nulls: true }, { description: null, total_calories: null, items: null }],
  [{ missing: true }, { description: 'missing' }],
  [{ numbers_as_texts: true }, { total_calories: '232', items: [{ nutrients: { calories: '232' } }] }],
  [{ times_as_numbers: true }, { record_time: expect.any(Number) }],
  [{ unknown_words: true }, { meal_type: 'unheard_of', description: '食堂' }],
])('with %j a meal still has what makes it one', async (rules, changed) => {
  // The rows share one backend, so the old rules are deleted before new ones are put.
  await backend.dev('DELETE /dev/answers');
  await backend.dev('PUT /dev/answers', rules);
  const { record } = await ask('GET', id);
  const kept = { id, meal_type: 'lunch', record_time: expect.stringMatching(/^2026-05-20T/) };
  // A field left out shows as 'missing', while null overrides that default, so the two can be told
  // apart. What `changed` names takes precedence over `kept`.
  expect({ description: 'missing', ...record }).toMatchObject({ ...kept, ...changed });
});

// Deletes the shared meal, so it has to come after the rows above.
test('a record is found by the number that stood for its id', async () => {
  await backend.dev('DELETE /dev/answers');
  await backend.dev('PUT /dev/answers', { ids_as_numbers: true });
  const { records } = await ask('GET', 'list?date=2026-05-20');
  expect(records[0].id).toEqual(expect.any(Number));
  // The number goes back in the path and must lead to the same record; the empty list at the end
  // shows that deleting by it works too.
  expect((await ask('GET', records[0].id)).record.description).toBe('食堂');
  await ask('DELETE', records[0].id);
  expect((await ask('GET', 'list?date=2026-05-20')).records).toEqual([]);
});
