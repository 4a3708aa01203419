/*
 * Logs exercise by way of an analysis task: posting a log starts one and returns its id. Reading,
 * changing and deleting work on the stored logs.
 */
import type { ExerciseLogRoutes } from '@velmora/client';
import { startTask } from '../analysis/taskStages';
import { exerciseSubmission } from '../body/exerciseAnalysis';
import { changeExercise, exerciseBetween, exerciseLogs as stored } from '../body/exerciseLogs';
import type { Family } from '../server/family';
import { day, optional } from '../server/readers';
import { forgetTarget } from '../social/forgetTarget';

export const exerciseLogs: Family<ExerciseLogRoutes> = {
  routes: {
    'POST /api/exercise-logs': ({ body }, context) => ({
      task_id: startTask(context, exerciseSubmission(context, body)).id,
    }),

    'GET /api/exercise-logs'({ query }, context) {
      // A single `date` sets both ends and overrides the range. With only `start_date` the range
      // runs to today, and with no dates it is today alone.
      const date = optional(query.date, day);
      const from = date ?? optional(query.start_date, day) ?? context.today();
      const to = date ?? optional(query.end_date, day) ?? context.today();
      return exerciseBetween(context, from, to);
    },

    'PUT /api/exercise-logs/{logId}': ({ params, body }, context) =>
      changeExercise(context, params.logId, body),

    'DELETE /api/exercise-logs/{logId}'({ params }, context) {
      // The log is removed before what hangs on it, so a failed `take` leaves both in place.
      forgetTarget(context, context.own(stored).take(params.logId).id);
    },
  },
};
