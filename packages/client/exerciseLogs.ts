/*
 * Creates, edits, lists and deletes exercise logs through `core.send`, turning camelCase input
 * into the snake_case bodies of the route table. Text is trimmed and figures are checked before
 * anything is sent, and as the checking methods are async, a refused value reaches the caller as a
 * rejected promise. Creating is answered with a task id for the energy estimate, while an edit can
 * carry the calories itself. Precision mode alone goes through `precisionFields`.
 */
import type { ExerciseLogList } from '@velmora/domain/records/exerciseLog';
import type { TwoSpellings } from '@velmora/domain/records/twoSpellings';
import type { ApiCore } from './core';
import { optionalText, requiredText } from './values';

export interface ExerciseLogInput {
  exerciseDesc: string;
  imageUrl?: string;
  date: string;
  /** The five fields below count in precision mode only. */
  estimationMode?: 'standard' | 'precision';
  /**
   * Required in precision mode, from 1 to 480; leaving it out is refused there.
   */
  totalDurationMin?: number;
  intensity?: string;
  averageHeartRate?: number;
  /**
   * Kilometres, above 0 and up to 1000; may be left out.
   */
  distanceKm?: number;
  exerciseBreakdown?: string;
}

export interface ExerciseLogChanges {
  logId: string;
  exerciseDesc: string;
  imageUrl?: string;
  date: string;
  /**
   * 0 to 5000 kcal; undefined skips the check.
   */
  caloriesBurned?: number;
}

interface ExerciseLogBody {
  exercise_desc: string;
  date: string;
  image_url: string;
  estimation_mode: 'standard' | 'precision';
  total_duration_min?: number;
  intensity?: string;
  average_heart_rate?: number;
  distance_km?: number;
  exercise_breakdown?: string;
}

export interface ExerciseLogQuery {
  date?: string;
  start_date?: string;
  end_date?: string;
}

export interface ExerciseLogRoutes {
  /** Answers with the task that estimates the energy. */
  'POST /api/exercise-logs': { body: ExerciseLogBody; answer: TwoSpellings<{ task_id: string }> };
  'PUT /api/exercise-logs/{logId}': {
    body: { exercise_desc: string; date: string; image_url: string; calories_burned?: number };
    answer: unknown;
  };
  'GET /api/exercise-logs': { query: ExerciseLogQuery & { _t: number }; answer: ExerciseLogList };
  'DELETE /api/exercise-logs/{logId}': { answer: unknown };
}

const ID_MISSING = '缺少运动记录 ID';

export const exerciseLogOperations = (core: ApiCore) => ({
  async createExerciseLog(input: ExerciseLogInput) {
    const exercise_desc = input.exerciseDesc.trim();
    const image_url = input.imageUrl?.trim() ?? '';
    // Either a description or a picture is enough; blank text counts as missing because both were
    // trimmed first.
    if (!exercise_desc && !image_url) throw new Error('请输入运动内容或上传运动截图');
    // Outside precision mode the spread operand is `false`, which adds no keys, so stray figures
    // in the input are neither checked nor sent. In precision mode a bad figure throws while the
    // body is being built, before `send` is called.
    return core.send('POST /api/exercise-logs', {
      body: {
        exercise_desc,
        date: input.date,
        image_url,
        estimation_mode: input.estimationMode ?? 'standard',
        ...(input.estimationMode === 'precision' && precisionFields(input)),
      },
      timeoutMs: 20_000,
    });
  },

  async updateExerciseLog({ logId, caloriesBurned, ...input }: ExerciseLogChanges) {
    const params = { logId: requiredText(logId, ID_MISSING) };
    const exercise_desc = input.exerciseDesc.trim();
    // A missing picture goes out as '', not as a gap, unlike missing calories.
    const image_url = input.imageUrl?.trim() ?? '';
    if (!exercise_desc && !image_url) throw new Error('运动描述和图片不能同时为空');
    // Negating the accepted range also refuses NaN, which `caloriesBurned < 0 || caloriesBurned >
    // 5000` would let pass.
    if (caloriesBurned !== undefined && !(caloriesBurned >= 0 && caloriesBurned <= 5000)) {
      throw new Error('运动消耗应在 0 到 5000 千卡之间');
    }
    return core.send('PUT /api/exercise-logs/{logId}', {
      params,
      body: { exercise_desc, date: input.date, image_url, calories_burned: caloriesBurned },
    });
  },

  // `_t` changes with the clock, so a cache keyed by URL does not answer a later call with an
  // older list.
  getExerciseLogs: ({ date, start_date, end_date }: ExerciseLogQuery = {}) =>
    core.send('GET /api/exercise-logs', { query: { date, start_date, end_date, _t: Date.now() } }),

  async deleteExerciseLog(logId: string) {
    const params = { logId: requiredText(logId, ID_MISSING) };
    return core.send('DELETE /api/exercise-logs/{logId}', { params });
  },
});

function precisionFields(input: ExerciseLogInput) {
  // The NaN default makes a missing duration fail the range check below, so it needs no test of
  // its own.
  const { totalDurationMin = NaN, averageHeartRate, distanceKm } = input;
  if (!(totalDurationMin >= 1 && totalDurationMin <= 480)) {
    throw new Error('精准估算请填写 1 到 480 分钟的总时长');
  }
  if (averageHeartRate !== undefined && !(averageHeartRate >= 30 && averageHeartRate <= 250)) {
    throw new Error('平均心率应在 30 到 250 次/分钟之间');
  }
  if (distanceKm !== undefined && !(distanceKm > 0 && distanceKm <= 1000)) {
    throw new Error('运动距离应大于 0 且不超过 1000 公里');
  }
  const exercise_breakdown = optionalText(input.exerciseBreakdown);
  // Spreading counts code points rather than UTF-16 units: an emoji stored as a surrogate pair
  // counts as one character, where `.length` would say two.
  if ([...(exercise_breakdown ?? '')].length > 1000) {
    throw new Error('动作分配说明不能超过 1000 个字符');
  }
  return {
    total_duration_min: totalDurationMin,
    intensity: input.intensity ?? 'moderate',
    average_heart_rate: averageHeartRate,
    distance_km: distanceKm,
    exercise_breakdown,
  };
}
