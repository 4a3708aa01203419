/*
 * Fills a fresh test backend with a single recording part at a fixed clock, and reads from its
 * list which days were lived and which random number each day drew. A repeated start must add
 * nothing, and two days later exactly two days. A second backend must draw the same first number,
 * as the seed is made of the part's name and the day.
 */
import { addDays } from '@velmora/domain';
import { TestBackend } from '../testing/testBackend';
import { type DemoPart, fillDemoData } from './demoData';

const login = { phone: '13800000001', password: 'yinshi2026' };

test('the last 60 days are lived once, and later those that have passed since', async () => {
  const backend = new TestBackend();
  const lived: [string, number][] = [];
  const part: DemoPart = {
    name: 'numbers',
    day: (day, { random }) => void lived.push([day, random.between(0, 1)]),
  };
  const start = () => fillDemoData(backend.services, login, [part]);

  await backend.dev('PUT /dev/clock', { now: '2026-03-01T04:00:00Z' });
  start();
  const days = lived.map(([day]) => day);
  expect(days).toEqual(Array.from({ length: 60 }, (_, index) => addDays('2026-03-01', index - 59)));
  expect(new Set(lived.map(([, number]) => number)).size).toBe(60);

  start();
  expect(lived).toHaveLength(60);
  await backend.pass(2 * 86_400);
  start();
  expect(lived.slice(60).map(([day]) => day)).toEqual(['2026-03-02', '2026-03-03']);

  const again = new TestBackend();
  // Emptying the list here makes lived[0] below the first day of the second backend.
  const [first] = lived.splice(0);
  await again.dev('PUT /dev/clock', { now: '2026-03-01T04:00:00Z' });
  fillDemoData(again.services, login, [part]);
  expect(lived[0]).toEqual(first);
  await Promise.all([backend.remove(), again.remove()]);
});
