/*
 * Turns a description or a screenshot of a workout into an exercise log, in two steps.
 * exerciseSubmission checks the request and packs the figures into a payload, and later the task's
 * outcome reads that payload back, estimates the energy and stores the log. The payload is all
 * that links the two, so its shape has to suit both.
 */
import type { AnalysisTaskPayload, ExerciseLogRoutes } from '@velmora/client';
import { pictureContent } from '../analysis/pictureContent';
import type { StoredTask, Submission, TaskKind } from '../analysis/storedTasks';
import { picture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { day, number, oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { estimateExercise, type ExerciseDescription } from './exerciseEstimate';
import { exerciseLogs } from './exerciseLogs';
import { exerciseShownIn } from './exercisePicture';
import { latestWeight } from './weights';

interface ExercisePayload extends AnalysisTaskPayload {
  date: string;
  /**
   * Text and weight are left out because outcome adds them: the text is kept as the task's
   * text_input, and the weight is looked up only then.
   */
  exercise: Omit<ExerciseDescription, 'text' | 'weight'>;
}

type Body = ExerciseLogRoutes['POST /api/exercise-logs']['body'];

const AVERAGE_WEIGHT = 60;

export function exerciseSubmission(context: PersonalContext, body: Unchecked<Body>): Submission {
  const description = optional(body.exercise_desc, (value) => text(value, '运动描述最多 2000 字', 2000));
  const breakdown = optional(body.exercise_breakdown, (value) => text(value, '动作拆分最多 1000 字', 1000));
  const image_url = optional(body.image_url, picture);
  // One of the two is enough, but an empty description counts as none.
  if (!description && !image_url) throw refuse(400, '请输入运动内容或上传运动截图');
  const payload: ExercisePayload = {
    date: optional(body.date, day) ?? context.today(),
    exercise: {
      breakdown,
      minutes: optional(body.total_duration_min, (value) => number(value, { least: 1, most: 480 })),
      intensity: optional(body.intensity, (value) => oneOf(value, ['low', 'moderate', 'high'])),
      heartRate: optional(body.average_heart_rate, (value) => number(value, { least: 30, most: 250 })),
      kilometres: optional(body.distance_km, (value) => number(value, { least: 0.01, most: 1000 })),
    },
  };
  return { task_type: 'exercise', payload, text_input: description, image_url };
}

/** Estimates the energy and writes the log when it is done. */
export const exerciseAnalysis: TaskKind = {
  seconds: () => 4,

  outcome(task, context) {
    const { payload, text_input = '', image_url } = task as StoredTask & { payload: ExercisePayload };
    // Asks for the weight by the day of the exercise, which may be earlier than the day of the
    // analysis.
    const weight = latestWeight(context, payload.date)?.value ?? AVERAGE_WEIGHT;
    const read = (text: string) => estimateExercise({ ...payload.exercise, text, weight });
    // The picture is read only if the words yield no estimate. With neither, the task fails and no
    // log is written.
    const estimate =
      read(text_input) ?? (image_url && read(exerciseShownIn(pictureContent(context, image_url))));
    if (!estimate) {
      const error_message = '没有看懂是什么运动，请写明项目和时长，例如“跑步30分钟”。';
      return { status: 'failed', error_message, trace_id: task.id };
    }
    // The estimate is spread last, so its fields would win over any of the same name above.
    context.own(exerciseLogs).put({
      exercise_desc: text_input,
      image_url,
      recorded_on: payload.date,
      created_at: context.now.toISOString(),
      ...estimate,
    });
    return { status: 'done', result: { description: estimate.ai_reasoning } };
  },
};
