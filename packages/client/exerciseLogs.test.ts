/*
 * Pins down which exercise input is refused before a request goes out, and which body accepted
 * input turns into. Each test takes a fresh client with the list of requests it made, so a refusal
 * shows as an error plus an empty list.
 */
import type { ExerciseLogInput } from './exerciseLogs';
import { recordedClient } from './testing/recordedClient';

const run: ExerciseLogInput = { exerciseDesc: ' 跑步 ', date: '2026-05-07', totalDurationMin: 30 };

// Each row is laid over `run`, leaving one fault per case. The explicit undefined wipes out the 30
// minutes of `run`, because a spread copies undefined too; 481 and 1001 lie one past their limits,
// and distance 0 fails because that lower bound is exclusive.
test.each<[Partial<ExerciseLogInput>, string]>([
  [{ exerciseDesc: ' ' }, '请输入运动内容或上传运动截图'],
  [{ estimationMode: 'precision', totalDurationMin: 481 }, '1 到 480 分钟'],
  [{ estimationMode: 'precision', totalDurationMin: undefined }, '1 到 480 分钟'],
  [{ estimationMode: 'precision', averageHeartRate: 29 }, '平均心率'],
  [{ estimationMode: 'precision', distanceKm: 0 }, '运动距离'],
  [{ estimationMode: 'precision', exerciseBreakdown: '跑'.repeat(1001) }, '1000 个字符'],
])('%j is refused', async (fields, message) => {
  const { client, requests } = recordedClient();
  await expect(client.createExerciseLog({ ...run, ...fields })).rejects.toThrow(message);
  expect(requests).toEqual([]);
});

test('a standard estimate neither checks nor sends the precise figures', async () => {
  const { client, requests } = recordedClient();
  // 9999 minutes pass because no mode is given, so the range check is not reached.
  await client.createExerciseLog({ ...run, totalDurationMin: 9999 });
  await client.createExerciseLog({ ...run, estimationMode: 'precision', distanceKm: 1000 });
  expect(requests.map(({ body }) => body)).toEqual([
    { exercise_desc: '跑步', date: '2026-05-07', image_url: '', estimation_mode: 'standard' },
    {
      exercise_desc: '跑步',
      image_url: '',
      date: '2026-05-07',
      estimation_mode: 'precision',
      total_duration_min: 30,
      intensity: 'moderate',
      distance_km: 1000,
    },
  ]);
});

test('an edited log may burn 0 to 5000 kcal, or leave that open', async () => {
  const { client, requests } = recordedClient();
  const edit = (caloriesBurned?: number) => client.updateExerciseLog({ ...run, logId: 'l1', caloriesBurned });
  await Promise.all([edit(), edit(0), edit(5000)]);
  expect(requests).toHaveLength(3);
  // NaN belongs here because it fails every comparison; a check written as `< 0 || > 5000` would
  // let it through.
  for (const calories of [-1, 5001, NaN]) await expect(edit(calories)).rejects.toThrow('0 到 5000');
});
