/*
 * Checks that an analysis takes the plan left for it through the developer route and that the plan
 * is used up by it. One test goes through stored tasks, the other through a small route built on
 * recogniseAtOnce. Each test gets its own backend, because plans live in its services and one left
 * over would reach the next test.
 */
import { account } from '../routes/account';
import { analysisTasks } from '../routes/analysisTasks';
import { exerciseLogs } from '../routes/exerciseLogs';
import type { Family } from '../server/family';
import { TestBackend } from '../testing/testBackend';
import { recogniseAtOnce } from './plannedOutcome';

const labels: Family<{ 'POST /api/label': { body: object; answer: object } }> = {
  routes: {
    'POST /api/label': (_, context) =>
      recogniseAtOnce(context, 'supplement_label', () => ({ name: '钙片', brand: '' })),
  },
};

let backend: TestBackend;

beforeEach(() => {
  backend = new TestBackend({ families: [account, analysisTasks, exerciseLogs, labels] });
});
afterEach(() => backend.remove());

const plan = (body: object) => backend.dev('POST /dev/analysis/next', body);

test('a plan waits for the kind it is for', async () => {
  const me = await backend.person();
  await plan({ kind: 'exercise', result: { description: '照计划' } });
  // Without a kind the plan waits under 'any'. The meal finds none of its own and takes this one,
  // although the exercise plan came earlier.
  await plan({ outcome: 'failed' });
  const meal = await me.submitTextTask({ text: '一碗米饭' });
  const exercise = await me.createExerciseLog({ exerciseDesc: '说不清的运动', date: '2026-05-20' });
  await backend.dev('POST /dev/analysis/finish');
  expect(await me.getAnalyzeTask(meal.task_id)).toMatchObject({ status: 'failed' });
  expect(await me.getAnalyzeTask(exercise.task_id!)).toMatchObject({
    status: 'done',
    result: { description: '照计划' },
  });
});

test('what is recognised while somebody waits follows the same plans, each once', async () => {
  const me = await backend.person();
  const recognise = () => me.authenticatedRequest('/api/label', { method: 'POST', body: {} });
  await plan({ kind: 'supplement_label', outcome: 'refused', message: '看不清标签' });
  await expect(recognise()).rejects.toThrow('看不清标签');
  await plan({ kind: 'supplement_label', result: { brand: '自家' } });
  expect(await recognise()).toEqual({ name: '钙片', brand: '自家' });
  // The plan is gone after one use, so the route's own answer comes back whole.
  expect(await recognise()).toEqual({ name: '钙片', brand: '' });
});
