/*
 * Sends pictures with and without words through the whole path from upload to log, and checks
 * which of the two decides the exercise.
 */
import { backend, me } from '../testing/eachTest';

const TODAY = '2026-05-20';

test('a picture alone becomes an exercise, the same one each time', async () => {
  const send = async (fileUri: string, exerciseDesc = '') => {
    const { imageUrl } = await me.uploadAnalyzeImageFile({ fileUri });
    await me.createExerciseLog({ exerciseDesc, imageUrl, date: TODAY });
    // Longer than the 4 seconds that an analysis takes, so the log exists by then.
    await backend.pass(10);
    const { logs = [] } = await me.getExerciseLogs({ date: TODAY });
    const { exercise_type, duration_min, calories_burned } = logs.at(-1)!;
    return { exercise_type, duration_min, calories_burned };
  };
  const workout = await send('workout.png');
  expect(workout.duration_min).toBeGreaterThanOrEqual(15);
  expect(workout.calories_burned).toBeGreaterThan(0);
  expect(await send('workout.png')).toEqual(workout);
  // Words that name no exercise leave the decision to the picture.
  expect(await send('workout.png', '今天状态不错')).toEqual(workout);
  expect(await send('workout.png', '瑜伽40分钟')).toMatchObject({ exercise_type: '瑜伽', duration_min: 40 });
});
