/*
 * Follows made-up tasks through pollExerciseTask on a fake clock and checks both the final result
 * and the statuses reported on the way. A list of answers stands for the backend, where an Error
 * in the list plays a lost connection.
 */
import type { AnalysisTask } from '@velmora/client';
import { pollExerciseTask } from './exerciseTask';

type Answer = Pick<AnalysisTask, 'status' | 'error_message'>;

// The fake clock moves Date.now along with setTimeout, so the pauses and the time limit both pass
// without real waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, (Answer | Error)[], object, string[]]>([
  [
    'an end',
    [{ status: 'pending' }, { status: 'processing' }, { status: 'done' }],
    { status: 'done' },
    ['pending', 'processing'],
  ],
  [
    'a refusal',
    [{ status: 'violated', error_message: '{"message":"图片里没有运动"}' }],
    { status: 'failed', errorMessage: '图片里没有运动', isOver: true },
    [],
  ],
  [
    'a silent failure',
    [{ status: 'timed_out' }],
    { status: 'failed', errorMessage: '运动分析失败', isOver: true },
    [],
  ],
  [
    'a lost connection',
    [{ status: 'running' }, new Error('Network request failed')],
    { status: 'failed', errorMessage: '刷新结果失败' },
    ['running'],
  ],
])('a task is followed to %s', async (_name, answers, end, seen) => {
  const statuses: string[] = [];
  const look = async () => {
    const answer = answers.shift()!;
    if (answer instanceof Error) throw answer;
    return answer;
  };
  // Not awaited yet: the first pause ends only when the clock is moved on, so waiting here would
  // hang.
  const following = pollExerciseTask(look, (status) => statuses.push(status));
  // Room for four looks, at 2.2, 4.4, 6.6 and 8.8 seconds; the longest case needs three.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await following).toEqual(end);
  expect(statuses).toEqual(seen);
});

test('after a minute and a half nobody waits any longer', async () => {
  const look = jest.fn(async () => ({ status: 'running' as const }));
  const following = pollExerciseTask(look, () => {});
  await jest.advanceTimersByTimeAsync(95_000);
  expect(await following).toEqual({ status: 'failed', errorMessage: '分析时间较长，请稍后手动刷新。' });
  // The 40th look comes at 88 seconds, still within the 90, so one more pause begins and the 41st
  // look follows at 90.2 seconds.
  expect(look).toHaveBeenCalledTimes(41);
});
