/*
 * Plays strict picture analyses over several rounds through the client. begin plans the foods and
 * ends the first round, goOn sends a continuation for the session named in the last result and
 * ends the next one. A round has to be finished before another builds on it, since continueSession
 * looks for the newest one that is done. The names given as pictures decide their content, so the
 * same name twice means the same photo.
 */
import type { AnalysisTask, AnalyzeSubmitRequest, PrecisionContinueRequest } from '@velmora/client';
import { needsPrecisionUserAction } from '@velmora/domain';
import { backend, me } from '../testing/eachTest';

const card = {
  presence: 'present',
  shape: 'rectangle',
  dimensions_mm: { length: 85.6, width: 53.98 },
} as const;

async function finished(id: string) {
  await backend.dev('POST /dev/analysis/finish');
  return me.getAnalyzeTask(id);
}

const uploaded = async (...pictures: string[]) => {
  const uploads = pictures.map((fileUri) => me.uploadAnalyzeImageFile({ fileUri }));
  return (await Promise.all(uploads)).map(({ imageUrl }) => imageUrl);
};

async function begin(
  pictures: string[],
  options: Partial<AnalyzeSubmitRequest> = {},
  foods = '米饭200克，红烧肉150克',
) {
  // The plan must be there before the task that is to take it.
  await backend.dev('POST /dev/analysis/next', { foods });
  const { task_id } = await me.submitAnalyzeTask({
    image_urls: await uploaded(...pictures),
    meal_type: 'dinner',
    date: '2026-05-19',
    execution_mode: 'strict',
    capture_protocol: 'dual_angle_v1',
    precision_options: { interactive: true, separate: false, web_search: false },
    reference_object: card,
    ...options,
  });
  return finished(task_id);
}

const sessionOf = ({ result }: AnalysisTask) => result!.precision_session_id!;

async function goOn(task: AnalysisTask, request: Partial<PrecisionContinueRequest>) {
  const { task_id } = await me.continuePrecisionSession(sessionOf(task), {
    source_type: 'image',
    ...request,
  });
  return finished(task_id);
}

const foodsOf = ({ result }: AnalysisTask) =>
  result!.items!.map(({ name, estimatedWeightGrams }) => [name, estimatedWeightGrams]);

test('answers change weights, and the next round inherits everything else', async () => {
  const first = await begin(['above', 'aside']);
  expect(needsPrecisionUserAction(first)).toBe(true);
  const questions = first.result!.questions!;
  const about = (food: string) => questions.find(({ prompt }) => prompt!.includes(food))!.id!;
  const second = await goOn(first, {
    reference_object: card,
    answers: [
      { question_id: about('米饭'), value: '浅碗 4cm' },
      { question_id: about('红烧肉'), value: '大约 180 克' },
    ],
  });
  // 200 g times 0.75 for the shallow bowl; the other answer is no listed choice, so its 180 g are
  // taken as they stand.
  expect(foodsOf(second)).toEqual([
    ['米饭', 150],
    ['红烧肉', 180],
  ]);
  // The questions of one round are not asked again in the next, whatever the answers said.
  expect(needsPrecisionUserAction(second)).toBe(false);
  expect(second.image_paths).toEqual(first.image_paths);
  expect(second.payload).toMatchObject({ meal_type: 'dinner', date: '2026-05-19', execution_mode: 'strict' });
  expect(second.result).toMatchObject({ precision_round_index: 2, precision_session_id: sessionOf(first) });
  // The answered one waits no longer.
  expect((await me.listAnalyzeTasks()).tasks!.map(({ id }) => id)).toEqual([second.id]);

  const third = await goOn(second, {
    additionalContext: '不是红烧肉，是牛肉',
    reference_objects: [
      { reference_type: 'preset', reference_name: '一元硬币', dimensions_mm: { length: 25 } },
    ],
  });
  expect(foodsOf(third).map(([name]) => name)).toEqual(['米饭', '牛肉']);
  // The coin replaces the card as the measure, so the rice is weighed anew and leaves the 150 g
  // behind.
  expect(foodsOf(third)[0]![1]).not.toBe(150);
  expect(needsPrecisionUserAction(third)).toBe(false);
});

test('the same answers, sent again after a lost connection, count once', async () => {
  const first = await begin(['above', 'aside'], {}, '米饭200克');
  const answers = [{ question_id: first.result!.questions![0]!.id!, value: '深碗 8cm' }];
  const request = { source_type: 'image', reference_object: card, answers } as const;
  // Not finished before the second request, so both build on the first round.
  await me.continuePrecisionSession(sessionOf(first), request);
  const { task_id } = await me.continuePrecisionSession(sessionOf(first), request);
  // 200 g times 1.3 once; had the second built on the first, it would be 338.
  expect(foodsOf(await finished(task_id))).toEqual([['米饭', 260]]);
  expect((await me.listAnalyzeTasks()).tasks).toHaveLength(1);
});

test('one angle twice is to be taken again; the new photo shows the same foods, and questions come then', async () => {
  const first = await begin(['above', 'above']);
  expect(first.result).toMatchObject({
    precision_status: 'needs_retake',
    retake_requirements: [{ role: 'oblique_45' }],
  });
  // Only the slanted photo is new; the first is sent again by its stored path.
  const image_urls = [first.image_paths![0]!, ...(await uploaded('aside'))];
  const second = await goOn(first, { image_urls });
  expect(foodsOf(second)).toEqual(foodsOf(first));
  // A round that asked for pictures leaves the questions open, so they come now.
  expect(second.result!.precision_status).toBe('needs_user_input');

  const third = await goOn(second, { continue_with_uncertainty: true });
  expect(foodsOf(third)).toEqual(foodsOf(first));
  expect(third.result!.precision_status).toBe('completed');
});

test('a note that comes again with the new photo counts once', async () => {
  // The app's own picture of rice is recognised by what it shows, so no plan is needed; sent
  // twice, it also counts as one angle.
  const rice = (await me.searchManualFood('米饭', 1)).results![0]!.image_path!;
  const note = { additionalContext: '米饭只吃了一半' };
  const { task_id } = await me.submitAnalyzeTask({
    image_urls: [rice, rice],
    meal_type: 'dinner',
    execution_mode: 'strict',
    capture_protocol: 'dual_angle_v1',
    precision_options: { interactive: true, separate: false, web_search: false },
    ...note,
  });
  const first = await finished(task_id);
  expect(first.result!.precision_status).toBe('needs_retake');
  expect(foodsOf(first)).toEqual([['米饭', 75]]);
  // The note equals the one already in the payload and is left out, or the rice would be halved
  // again.
  expect(foodsOf(await goOn(first, { image_urls: [rice, ...(await uploaded('aside'))], ...note }))).toEqual([
    ['米饭', 75],
  ]);
});

test('nobody is asked who does not want to be', async () => {
  const task = await begin(['above', 'aside'], { precision_options: { interactive: false } });
  expect(needsPrecisionUserAction(task)).toBe(false);
  await expect(me.continuePrecisionSession('someone', { source_type: 'image' })).rejects.toThrow('不存在');
});
