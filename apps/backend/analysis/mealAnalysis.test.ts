/*
 * Follows pictures and texts from submission through analysis to the diary, all by way of the API
 * client. A test either finishes the analysis at once by the dev route or lets the clock run with
 * pass. Where the outcome matters, it is planned beforehand with the dev route for the next
 * analysis. The last group checks when a meal enters the diary by itself and when it must not.
 */
import type { AnalyzeSubmitRequest } from '@velmora/client';
import { buildSaveFoodRecordRequestFromTask, needsPrecisionUserAction } from '@velmora/domain';
import { backend, me } from '../testing/eachTest';

/**
 * Returns as soon as the task is submitted, so tests can act while it still runs. The options are
 * spread last and may replace even the uploaded picture's address, which the refused cases rely
 * on.
 */
async function submit(picture: string, options: Partial<AnalyzeSubmitRequest> = {}) {
  const { imageUrl } = await me.uploadAnalyzeImageFile({ fileUri: picture });
  const usual = { image_url: imageUrl, image_urls: [imageUrl], meal_type: 'lunch' as const };
  return (await me.submitAnalyzeTask({ ...usual, ...options })).task_id;
}

async function analysed(picture: string, options?: Partial<AnalyzeSubmitRequest>) {
  const id = await submit(picture, options);
  await backend.dev('POST /dev/analysis/finish');
  return me.getAnalyzeTask(id);
}

/**
 * Gives undefined for a task without a result instead of throwing.
 */
const foodsOf = ({ result }: Awaited<ReturnType<typeof analysed>>) => result?.items?.map(({ name }) => name);

test.each<[string, Partial<AnalyzeSubmitRequest>, string]>([
  ['no picture', { image_urls: [], image_url: '' }, '请先选择要识别的图片'],
  ['a picture from elsewhere', { image_urls: ['https://example.com/a.jpg'] }, '图片地址无效，请重新上传'],
  ['too many pictures', { image_urls: Array(6).fill('/pictures/rice.webp') }, '一次最多识别 5 张图片'],
  ['a day that never was', { date: '2026-02-30' }, '日期有误，请重新选择'],
])('%s is refused', async (_, options, refusal) => {
  await expect(submit('lunch', options)).rejects.toThrow(refusal);
});

test('a note that isn’t text is no note', async () => {
  // Turning this object into a string would throw, because its toString is a number. The analysis
  // has to end well nevertheless.
  const task = await analysed('lunch', { additionalContext: { toString: 1 } as never });
  expect(task.status).toBe('done');
});

test('a task moves on while the backend is down and nobody watches', async () => {
  const id = await submit('lunch');
  const stages = [(await me.getAnalyzeTask(id)).status];
  await backend.pass(2);
  stages.push((await me.getAnalyzeTask(id)).status);
  // The restart falls into the middle of the analysis, so the task must continue from what was
  // stored, not from a timer in memory.
  await backend.restart();
  await backend.pass(3600);
  const task = await me.getAnalyzeTask(id);
  expect([...stages, task.status]).toEqual(['pending', 'processing', 'done']);
  // Though read an hour later, the task bears the time at which it was due to end, 6000 ms after
  // its creation.
  expect(Date.parse(task.updated_at!) - Date.parse(task.created_at!)).toBe(6000);
});

test('the same picture gives the same meal, however it is looked at', async () => {
  const first = await analysed('noodles');
  const again = await analysed('noodles', { execution_mode: 'fast', analysis_engine: 'db_candidates_ai' });
  // Without this, two empty lists would pass as the same meal.
  expect(foodsOf(first)!.length).toBeGreaterThan(0);
  expect(foodsOf(again)).toEqual(foodsOf(first));
  expect(again.result!.items![0]).toMatchObject({ nutrition_source: '标准食物库' });
});

test('what somebody writes about a photo counts more than what it shows', async () => {
  // The note gives a weight, adds a food and rules one out.
  const task = await analysed('dinner', { additionalContext: '米饭120克，加了一个煎蛋，不要香菜' });
  const told = task.result!.items!.map((item) => [item.name, item.estimatedWeightGrams]);
  expect(told).toContainEqual(['米饭', 120]);
  expect(foodsOf(task)).toContain('煎蛋');
  // The herb is named in the note, but behind a "no", so finding the word alone mustn't add it.
  expect(foodsOf(task)).not.toContain('香菜');
});

test('a meal in words becomes its foods with their amounts', async () => {
  const { task_id } = await me.submitTextTask({ text: '200克米饭和两个鸡蛋', mealType: 'dinner' });
  // Lets the analysis end by the clock, without the dev route.
  await backend.pass(10);
  const task = await me.getAnalyzeTask(task_id);
  // The total of 300 g leaves 100 g for the two eggs, thus 50 g each. The 232 kcal of the rice
  // come from 116 per 100 g.
  expect(task.result).toMatchObject({
    items: [
      { name: '米饭', estimatedWeightGrams: 200, nutrients: { calories: 232 } },
      { name: '鸡蛋', edible_portion_ratio: 88, edible_portion_reason: '去壳' },
    ],
    total_weight_grams: 300,
  });
  expect(task.payload).toMatchObject({ meal_type: 'dinner', source_type: 'text' });
});

test('advice knows the moment and the person', async () => {
  await me.updateHealthProfile({ allergies: ['seafood'], diet_goal: 'muscle_gain' });
  // The planned foods decide the result, whatever the picture is called.
  await backend.dev('POST /dev/analysis/next', { foods: '一碗米饭，白灼虾' });
  const { result } = await analysed('shrimps', { activity_timing: 'before_sleep' });
  expect(result!.insight).toMatch(/海鲜过敏.*白灼虾/);
  // Its name has a fish, its pan none.
  await backend.dev('POST /dev/analysis/next', { foods: '鱼香肉丝' });
  expect((await analysed('pork')).result!.insight).not.toContain('海鲜');
  // Looks at the shrimps again: the advice on the moment precedes that on the goal.
  expect(result!.context_advice).toMatch(/睡前.*增肌期/);
});

test('now and then a photo is of no use, and the person reads what to do', async () => {
  // Each picture needs a name of its own, since the same picture gives the same meal.
  await Promise.all(Array.from({ length: 150 }, (_, index) => submit(`photo ${index}`)));
  await backend.dev('POST /dev/analysis/finish');
  // The limit must be above 150, or part of the tasks would stay on a later page.
  const { tasks = [] } = await me.listAnalyzeTasks({ limit: 200 });
  const refused = tasks.filter(({ status }) => status === 'violated');
  const empty = tasks.filter(({ status, result }) => status === 'done' && !result!.items!.length);
  expect(refused.length).toBeGreaterThan(0);
  expect(empty.length).toBeGreaterThan(0);
  // Both kinds together must stay below a tenth of the 150 photos.
  expect(refused.length + empty.length).toBeLessThan(15);
  expect(refused[0]!.error_message).toContain('重新拍摄');
  expect(empty[0]!.result!.description).toContain('手动添加');
  // A result without foods waits for no record, so the field is left out rather than false.
  expect(empty[0]!.is_recorded).toBeUndefined();
});

test('a package waits for its size, unless it was looked up', async () => {
  const packaged = '纯牛奶';
  await backend.dev('POST /dev/analysis/next', { packaged });
  const [open] = (await analysed('milk')).result!.items!;
  expect(open).toMatchObject({ package_match_status: 'multiple_candidates', package_weight_applied: false });
  // The last candidate has no size, for whoever finds theirs missing among the others.
  const sizes = open!.packaged_candidates!.map((size) => [size.net_content_value, size.net_content_unit]);
  expect(sizes).toEqual([
    [250, 'ml'],
    [1, 'l'],
    [undefined, undefined],
  ]);

  // A plan holds for one analysis, so it has to be made anew.
  await backend.dev('POST /dev/analysis/next', { packaged });
  const [settled] = (await analysed('milk', { execution_mode: 'standard_web_search' })).result!.items!;
  // The lookup picks one package, and its 250 ml become the weight in grams.
  expect(settled).toMatchObject({ package_match_status: 'matched', estimatedWeightGrams: 250 });
});

test.each([
  ['failed', 'failed', false],
  ['refused', 'violated', false],
  ['timed_out', 'timed_out', false],
  ['needs_answers', 'done', true],
  ['needs_retake', 'done', true],
])('a planned outcome "%s" is what the next analysis comes to', async (outcome, status, asks) => {
  await backend.dev('POST /dev/analysis/next', { outcome, message: '说明' });
  const task = await analysed('lunch');
  expect(task.status).toBe(status);
  expect(needsPrecisionUserAction(task)).toBe(asks);
  // Where the message ends up depends on the outcome, so the whole task is searched for it.
  expect(JSON.stringify(task)).toContain('说明');
  // The plan is used up by now, and the same picture is analysed as usual.
  expect((await analysed('lunch')).status).toBe('done');
});

describe('the diary', () => {
  const records = async () => (await me.getFoodRecordList()).records!;

  test('gets a meal by itself exactly once, also while the app is closed', async () => {
    await backend.dev('POST /dev/analysis/next', { foods: '米饭200克，两个鸡蛋' });
    const id = await submit('lunch');
    // Asked for while the analysis still runs, so the wish has to wait with the task. The meal
    // type given here replaces the lunch it was submitted with.
    await expect(me.setAnalyzeTaskAutoRecord(id, true, 'dinner')).resolves.toMatchObject({
      status: 'waiting',
    });
    // Nobody reads the task between here and the look into the diary, so the record can't be owed
    // to a request for it.
    await backend.restart();
    await backend.pass(30);

    const [record, ...others] = await records();
    expect(others).toEqual([]);
    expect(record).toMatchObject({ meal_type: 'dinner', total_weight_grams: 300 });
    const task = await me.getAnalyzeTask(id);
    expect(task).toMatchObject({ is_recorded: true, record_id: record!.id });
    // Asking again returns the record that exists instead of making a second one.
    await expect(me.setAnalyzeTaskAutoRecord(id, true)).resolves.toMatchObject({ record_id: record!.id });
    // Saving by hand must recognise the meal too, even under another meal type.
    await expect(
      me.saveFoodRecord(buildSaveFoodRecordRequestFromTask(task, { mealType: 'lunch' })),
    ).resolves.toMatchObject({ already_saved: true });
    expect(await records()).toHaveLength(1);

    // Deleting the record releases the task, which then waits to be recorded again.
    await me.deleteFoodRecord(record!.id);
    expect(await me.getAnalyzeTask(id)).toMatchObject({ is_recorded: false });
    await expect(me.getAnalyzeTaskStatusCount()).resolves.toMatchObject({ waiting_record: 1 });
  });

  test('refuses what nobody can eat, which ends the analysis too', async () => {
    // Keeps the expected error out of the test output and counts it at the same time.
    const complaint = jest.spyOn(console, 'error').mockImplementation();
    const { task_id } = await me.submitTextTask({ text: '10公斤盐' });
    await me.setAnalyzeTaskAutoRecord(task_id, true);
    await backend.pass(30);
    expect(await me.getAnalyzeTask(task_id)).toMatchObject({ status: 'failed' });
    expect(await records()).toEqual([]);
    // More than one call would mean that the failed task was tried again.
    expect(complaint).toHaveBeenCalledTimes(1);
    complaint.mockRestore();
  });

  test.each([
    ['without foods', undefined],
    ['with a package of unknown size', { foods: '一个苹果', packaged: '纯牛奶' }],
    ['with an open question', { foods: '一个苹果', outcome: 'needs_answers' }],
  ])('gets no meal %s by itself', async (_, plan) => {
    // The first case has no plan and relies on a text that names no food.
    if (plan) await backend.dev('POST /dev/analysis/next', plan);
    const { task_id } = await me.submitTextTask({ text: '随便吃了点' });
    await me.setAnalyzeTaskAutoRecord(task_id, true);
    await backend.pass(30);
    // The analysis itself succeeds in each case; just the recording is held back.
    expect((await me.getAnalyzeTask(task_id)).status).toBe('done');
    expect(await records()).toEqual([]);
  });
});
