import type { PrecisionContinueRequest } from '@velmora/client';
import { needsPrecisionUserAction } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import type { Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { correctedFoods } from './corrections';
import { answered } from './precisionQuestions';
import { remeasured } from './referenceScale';
import { analysisTasks, type StoredTask } from './storedTasks';
import { pictureSubmission, type MealSubmission, wordsOf } from './submission';
import { startTask } from './taskStages';
import { toldOtherwise } from './wordsAboutFoods';

/*
 * A strict look at a meal may take several rounds. They are one line of the history, whose key names
 * the session, and the foods go on from round to round.
 */

/** Builds on the last round that came to an end: the same answers may arrive twice through a bad connection. */
export function continueSession(
  context: PersonalContext,
  sessionId: string,
  body: Unchecked<PrecisionContinueRequest>,
) {
  const rounds = context.own(analysisTasks).newest({ where: { history_group_key: sessionId }, limit: 100 });
  const last = rounds.find(({ status, task_type }) => status === 'done' && task_type === 'food');
  if (!last) throw refuse(404, '这次精准分析不存在或已被删除');

  const before = (last as StoredTask & MealSubmission).payload;
  const submission = pictureSubmission(context, {
    ...before,
    image_urls: last.image_paths,
    ...body,
    execution_mode: before.execution_mode,
  });
  const { payload } = submission;
  payload.precision_round = (before.precision_round ?? 1) + 1;
  payload.nothing_open = body.continue_with_uncertainty === true || !asksForPictures(last);

  const seen = last.result?.items ?? [];
  if (seen.length) {
    const { foods, words } = answered(remeasured(seen, before, payload), body.answers);
    // The app sends the first note again, which is in the foods already.
    const note = wordsOf(body);
    const told = [note !== before.additional_context && note, ...words].filter(Boolean).join('；');
    payload.known_foods = toldOtherwise(correctedFoods(body, foods, submission), told, submission);
  }
  return startTask(context, submission, sessionId);
}

const asksForPictures = (task: StoredTask) =>
  needsPrecisionUserAction(task) && task.result?.precision_status === 'needs_retake';
