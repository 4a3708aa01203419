/*
 * Plans tasks through a small family of its own and checks what they leave in a diary once time
 * has passed. The task writes before it may throw, and can plan a successor, so the entries show
 * what was undone, what was given up and in which order things ran. A request has to arrive before
 * the store is read, because that is when due tasks are caught up on.
 */
import { account } from '../routes/account';
import { TestBackend } from '../testing/testBackend';
import { dueTask } from './dueTasks';
import type { Family } from './family';
import { collection } from './store';

const diary = collection<{ text: string; at: string }>('diary');

const write = dueTask<{ text: string; next?: string }>(
  'write',
  ({ text, next }, context) => {
    // Written before the throw on purpose: a plain "broken" in the diary would mean that a failed
    // run wasn't undone.
    context.own(diary).put({ text, at: context.now.toISOString() });
    if (['broken', 'hopeless'].includes(text)) throw new Error('Broken on purpose');
    if (next) context.later(write, 1000, { text: next });
  },
  ({ text }, context) => {
    if (text === 'hopeless') throw new Error('Broken twice');
    context.own(diary).put({ text: `${text}, given up`, at: context.now.toISOString() });
  },
);

interface Plan {
  text: string;
  next?: string;
  in: number;
}

const family: Family<{ 'POST /api/plan': { body: Plan; answer: void } }> = {
  routes: {
    'POST /api/plan': ({ body }, context) => context.later(write, Number(body.in), body as Plan),
  },
  dueTasks: [write],
};

test('what is due happens in its order and at its time, also when nobody watched', async () => {
  const backend = new TestBackend({ families: [account, family] });
  const me = await backend.person();
  const plan = (body: object) => me.authenticatedRequest('/api/plan', { method: 'POST', body });
  const read = async () => {
    await me.getUserProfile();
    return backend.services.store.documents(diary).list();
  };
  const complaint = jest.spyOn(console, 'error').mockImplementation();

  // Planned out of order, so that the diary shows the order of due times and not that of planning.
  await plan({ text: 'second', in: 5000, next: 'third' });
  await plan({ text: 'first', in: 2000 });
  await plan({ text: 'hopeless', in: 500 });
  await plan({ text: 'broken', in: 1000 });
  await plan({ text: 'tomorrow', in: 86_400_000 });
  expect(await read()).toEqual([]);
  await backend.restart();
  await backend.pass(60);

  const entries = await read();
  expect(entries.map(({ text }) => text)).toEqual(['broken, given up', 'first', 'second', 'third']);
  // Both ran during the same catching up, yet each saw its own due time: 5000 ms and 5000 + 1000
  // ms after planning.
  expect(Date.parse(entries[3]!.at) - Date.parse(entries[2]!.at)).toBe(1000);
  // One for "broken", whose giving up succeeds, and two for "hopeless", which throws in both
  // functions.
  expect(complaint).toHaveBeenCalledTimes(3);
  // Reading again catches up again, and must not repeat what is done.
  expect(await read()).toHaveLength(4);

  // Tomorrow was a mistake of the clock.
  await backend.pass(-3600);
  // The clock now stands about 59 minutes before the planning, which the stored `since` reveals.
  // The task is expected to run then, although its day hasn't come.
  expect((await read()).map(({ text }) => text)).toContain('tomorrow');
  await backend.remove();
});
