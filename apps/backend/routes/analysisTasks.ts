/*
 * Takes in pictures and texts to analyse and lets people follow, retry, correct and delete the
 * resulting tasks. A submission is built from the body, `startTask` stores it as a task, and the
 * answer carries just the task's id, with which the client asks for the outcome later. The work
 * itself is done by `stages`, handed to the server as due tasks. The dev routes steer the same
 * tasks by planning an outcome or ending them early.
 */
import type { AnalysisTaskRoutes } from '@velmora/client';
import { accounts } from '../accounts/accounts';
import { setAutoRecord } from '../analysis/autoRecord';
import { correctMeal } from '../analysis/corrections';
import { keepFeedback } from '../analysis/feedback';
import { countOfTasks, deleteTask, markSeen, oneTask, pageOfTasks, statusCount } from '../analysis/history';
import { planOutcome } from '../analysis/planning';
import { analysisTasks as stored } from '../analysis/storedTasks';
import { pictureSubmission, textSubmission } from '../analysis/submission';
import { finishTask, retryTask, stages, startTask } from '../analysis/taskStages';
import { readMealType } from '../records/foodRecords';
import type { Family } from '../server/family';
import { flag, optional, text } from '../server/readers';

/**
 * Shared by the submit and retry routes so that they answer alike. It picks out the id, so nothing
 * else of the stored task reaches the client.
 */
export const accepted = ({ id }: { id: string }) => ({ task_id: id, message: '任务已提交' });

/**
 * A picture submission that names `correction_source_task_id` goes to `correctMeal` instead of
 * starting from a picture; both ways must return something with an `id` for `accepted`.
 */
export const analysisTasks: Family<AnalysisTaskRoutes> = {
  routes: {
    'POST /api/analyze/submit': ({ body }, context) =>
      accepted(
        body.correction_source_task_id
          ? correctMeal(context, body)
          : startTask(context, pictureSubmission(context, body)),
      ),

    'POST /api/analyze-text/submit': ({ body }, context) =>
      accepted(startTask(context, textSubmission(context, body))),

    'GET /api/analyze/tasks/status-count': (_, context) => statusCount(context),

    'GET /api/analyze/tasks/count': (_, context) => ({ count: countOfTasks(context) }),

    'GET /api/analyze/tasks/{taskId}': ({ params }, context) => oneTask(context, params.taskId),

    'GET /api/analyze/tasks': ({ query }, context) => pageOfTasks(context, query),

    'POST /api/analyze/tasks/retry': ({ body }, context) => accepted(retryTask(context, text(body.task_id))),

    'DELETE /api/analyze/tasks/{taskId}'({ params }, context) {
      deleteTask(context, params.taskId);
    },

    'PUT /api/analyze/tasks/{taskId}/auto-record': ({ params, body }, context) =>
      setAutoRecord(context, params.taskId, {
        enabled: flag(body.enabled),
        mealType: optional(body.meal_type, readMealType),
      }),

    'POST /api/user/last-seen-analyze-history': (_, context) => markSeen(context),

    'POST /api/analyze/feedback': ({ body }, context) => keepFeedback(context, body),
  },

  dueTasks: stages,

  dev: {
    /** { kind?, outcome?, message?, seconds?, result?, foods?, packaged? } for the next one that anybody starts. */
    'POST /dev/analysis/next': ({ body }, context) => planOutcome(context, body),

    /** Ends the analysis named by `task_id`, or all that are running. */
    'POST /dev/analysis/finish'({ body }, context) {
      const id = optional(body.task_id, (value) => text(value));
      // An unknown id fails in `need`, while a missing one selects the whole list.
      const ended = id ? [context.all(stored).need(id)] : context.all(stored).list();
      // Each task is finished in the context of its owner, not of whoever calls the dev route, as
      // the tasks may belong to different people.
      for (const task of ended) finishTask(context.as(context.all(accounts).need(task.user_id)), task);
      return {};
    },
  },
};
