/*
 * Plays through what the home offers to do: recording a meal, setting targets, following an
 * analysis, choosing suggestions and putting hints away. State is prepared through the API client
 * or `backend.dev`, then the page is used by taps and the result is read from the screen or from
 * the backend. Analyses run until the test ends them, and faults last for one request or until
 * they are deleted, so the order of arranging, tapping and releasing carries the meaning of a
 * test.
 */
import type { Page } from '@playwright/test';
import type { VelmoraApiClient } from '@velmora/client';
import { addDays, inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import type { LocalBackend } from './localBackend';
import { answer, button, day, dialog, heading, tab } from './locators';
import { chooseFiles, foodPicture } from './pictures';
import { drag } from './pull';

const yesterday = addDays(today, -1);

/**
 * Asking for a text box with the exact name keeps out the buttons beside it, such as "脂肪目标增加".
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/**
 * Waits for the heading only and not for the figures, because one test opens this page while they
 * cannot be loaded.
 */
async function openTargets(page: Page) {
  await button(page, '目标设置').tap();
  await expect(heading(page, '基础目标设置')).toBeVisible();
}

test('the record sheet opens from every tab, and each entry opens its page', async ({
  page,
  signIn,
  shot,
}) => {
  await signIn();
  // With a listener attached, Playwright intercepts the file chooser, so the entries for pictures
  // open no system dialog that would stop the run.
  page.on('filechooser', () => {});
  await page.goto('/');
  // The variable `tab` hides the imported helper inside the loop, which is why the tab is looked
  // up by its role there.
  for (const [tab, entry, title] of [
    ['首页', '拍照识别', '图片分析'],
    ['分析', '相册上传', '图片分析'],
    ['圈子', '文本输入', '文字记录'],
    [/^我的/, '食物库输入', '手动记录'],
    ['首页', '我的收藏', '收藏食谱'],
    ['首页', '识别记录', '识别记录'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).tap();
    await button(page, '记录一餐').tap();
    await shot('record-sheet');
    await button(page, entry).tap();
    await expect(heading(page, title)).toBeVisible();
    await page.goBack();
    // Wait for the home before asking whether the sheet is gone; during the change of pages it
    // would count as hidden anyway.
    await expect(button(page, '记录一餐')).toBeVisible();
    await expect(dialog(page)).toBeHidden();
  }
});

test('the record sheet closes by its grip, tapped or pulled down', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/');
  const sheet = page.getByRole('dialog', { name: '记录饮食' });
  const grip = button(page, '关闭记录菜单');
  const pullDown = async (far: number) => {
    // It may still be on its way to its place.
    await grip.tap({ trial: true });
    // Measured only once the grip stands still, since a position taken on the way would start the
    // drag beside it. The offsets move the start from the corner of the grip onto its surface.
    const { x, y } = (await grip.boundingBox())!;
    await drag(page, { x: x + 40, y: y + 10 }, far);
  };
  await button(page, '记录一餐').tap();
  // A pull of 50 is too short and the sheet stays; 200 is enough to close it.
  await pullDown(50);
  await expect(sheet).toBeVisible();
  await pullDown(200);
  await expect(sheet).toBeHidden();
  await button(page, '记录一餐').tap();
  await grip.tap();
  await expect(sheet).toBeHidden();
});

test('what is recorded belongs to the day that was looked at', async ({ page, signIn }) => {
  const me = await signIn();
  await page.goto('/');
  // The day is chosen before the sheet opens, and the upload has to carry it along to the task.
  await day(page, yesterday).tap();
  await button(page, '记录一餐').tap();
  await chooseFiles(page, '相册上传', foodPicture('almond'));
  await expect(page.getByText(/^补记 .+ 的饮食$/)).toBeVisible();
  await button(page, '提交食物分析').tap();
  // Once this heading shows, the task has been submitted and can be listed.
  await expect(heading(page, '禾屿正在看这餐')).toBeVisible();
  const [task] = (await me.listAnalyzeTasks({ limit: 1 })).tasks!;
  // Gives a date whose local hours read as Shanghai time whatever zone the machine is in: 04:30
  // UTC becomes 12:30. The kind of meal follows this clock, while the date follows the chosen day.
  const clock = new Date(new Date().toLocaleString('en-US', { timeZone: 'Asia/Shanghai' }));
  const mealType = inferDefaultMealTypeFromLocalTime(clock);
  expect(task!.payload).toMatchObject({ date: yesterday, meal_type: mealType });
});

test('targets out of range are refused with a reason, valid ones hold at once', async ({
  page,
  signIn,
  fail,
  shot,
}) => {
  const me = await signIn();
  await page.goto('/');
  await openTargets(page);
  // 300 lies below the lower limit of 500, so the reason is shown and nothing is saved.
  await field(page, '基础摄入目标').fill('300');
  await button(page, '保存目标').tap();
  await expect(dialog(page)).toContainText('热量目标需在 500-6000 kcal。');
  await shot('target-refused');
  await button(page, '知道了').tap();

  await field(page, '基础摄入目标').fill('1900');
  await button(page, '脂肪目标增加').tap();
  await button(page, '隐藏铁').tap();
  // No number of times is given and the fault is spent on the first save, so the second tap goes
  // through without clearing anything.
  await fail('PUT /api/user/dashboard-targets', { status: 503, message: '目标服务正在维护' });
  await button(page, '保存目标').tap();
  await answer(page, '目标服务正在维护');
  // What was typed is still there.
  await button(page, '保存目标').tap();
  await answer(page, '基础目标已更新');
  await expect(page.getByText(/^\d+\/1900$/)).toBeVisible();
  // Hiding iron concerns the display only; its stored target of 12 stays.
  expect(await me.getDashboardTargets()).toMatchObject({ calorie_target: 1900, iron_mg_target: 12 });

  // The dialog's step in the browser's history is taken back first.
  await expect.poll(() => page.evaluate(() => history.state?.step ?? 0)).toBe(0);
  await page.reload();
  await expect(page.getByText(/^\d+\/1900$/)).toBeVisible();
  await button(page, '营养概览').tap();
  // Iron is the one left out: 20 now, 21 once it is shown again.
  await expect(page.getByText('20项')).toBeVisible();
  await expect(page.getByText('膳食纤维', { exact: true })).toBeVisible();
  await expect(page.getByText('铁', { exact: true })).toBeHidden();
  await shot('micronutrients');

  await button(page, '管理首页微量营养').tap();
  await button(page, '显示铁').tap();
  // Showing a nutrient holds at once, so "取消" doesn't take it back.
  await button(page, '取消').tap();
  await expect(page.getByText('21项')).toBeVisible();
});

test('targets that have not arrived are never saved over; what is typed outlives a link', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  const me = await signIn();
  // From tomorrow on others hold than those of the day on screen.
  const stored = { calorie_target: 2222, protein_target: 111, carbs_target: 222, fat_target: 55 };
  // The targets page has to show these figures and not those of today's dashboard.
  await me.updateDashboardTargets({ ...stored, target_date: addDays(today, 1) });
  await page.goto('/');
  await fail('GET /api/user/dashboard-targets', { status: 503, times: Infinity });
  await openTargets(page);
  await expect(page.getByText('目标没有加载出来')).toBeVisible();
  // Were saving possible now, figures nobody had seen would replace the stored ones.
  await expect(button(page, '保存目标')).toBeDisabled();
  await shot('targets-failed');
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').tap();
  await expect(field(page, '基础摄入目标')).toHaveValue('2222');

  await field(page, '蛋白质目标').fill('99');
  // The function runs inside the page, so `openLink` is a global of the page and not something of
  // this file.
  await page.evaluate(() => openLink('velmora://about'));
  await expect(heading(page, '关于')).toBeVisible();
  await page.goBack();
  await expect(field(page, '蛋白质目标')).toHaveValue('99');
  await button(page, '保存目标').tap();
  await expect(dialog(page)).toContainText('基础目标已更新');
  // Only the protein differs from what was stored, so the fields left alone were sent back
  // unchanged.
  expect(await me.getDashboardTargets()).toMatchObject({ ...stored, protein_target: 99 });
  await button(page, '知道了').tap();

  // Closing forgets what wasn't saved.
  await openTargets(page);
  await field(page, '蛋白质目标').fill('77');
  await page.goBack();
  await openTargets(page);
  await expect(field(page, '蛋白质目标')).toHaveValue('99');
});

/** One that goes on until it is told to finish. */
async function startAnalysis(me: VelmoraApiClient, backend: LocalBackend) {
  // Older analyses are marked as seen first, so the bubble has only the new one to speak of. The
  // settings for the next analysis must be in place before it is submitted.
  await me.markAnalyzeHistorySeen();
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克', seconds: 600 });
  await me.submitTextTask({ text: '米饭200克', mealType: 'dinner', date: yesterday });
}

test('the bubble follows an analysis by itself and leads to where it stands', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  await startAnalysis(await signIn(), backend);
  await page.goto('/');
  const running = button(page, '我还在认真识别，完成后马上告诉你');
  await expect(running).toBeVisible();
  await shot('bubble-running');
  await running.tap();
  await expect(running).toBeHidden();
  // While the analysis goes on, having looked at it doesn't silence the bubble.
  await page.goBack();
  await expect(running).toBeVisible();

  // There is no reload after this: the bubble has to learn of the end by itself.
  await backend.dev('POST /dev/analysis/finish');
  const done = button(page, /份餐食识别好啦，点我查看$/);
  await expect(done).toBeVisible();
  await shot('bubble-done');
  await done.tap();
  await expect(heading(page, '识别记录')).toBeVisible();
  // Who has looked is not told again.
  await page.goBack();
  await expect(button(page, '记录一餐')).toBeVisible();
  await expect(done).toBeHidden();
});

test('an analysis that ended before the tap opens its result, and a lost one says so', async ({
  page,
  backend,
  signIn,
  fail,
}) => {
  await startAnalysis(await signIn(), backend);
  await page.goto('/');
  const running = button(page, '我还在认真识别，完成后马上告诉你');
  await expect(running).toBeVisible();
  // Holds for one request: the first tap can't look up the task, the second can.
  await fail('GET /api/analyze/tasks/{taskId}', { status: 503 });
  await running.tap();
  await answer(page, '暂时无法打开识别结果');
  await backend.dev('POST /dev/analysis/finish');
  // Tapped right after the end, while the bubble still says that it is running. Waiting here would
  // let it change its text and this button would be gone.
  await running.tap();
  await expect(heading(page, '文字记录分析')).toBeVisible();
});

test('suggestions fail, come at the second try, and change with the meal', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  const SUGGESTIONS = 'POST /api/diet/recommendations/preview';
  await signIn();
  await fail(SUGGESTIONS, { times: Infinity });
  await page.goto('/');
  const failure = page.getByText('餐食读取失败，请重试').filter({ visible: true });
  await expect(failure).toBeVisible();
  // The same failure must be told on the home and on the page of suggestions behind it.
  await button(page, '查看餐食建议').tap();
  await expect(failure).toBeVisible();
  await shot('suggestions-failed');
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').tap();
  await expect(button(page, '聊聊这餐')).toHaveCount(3);

  // The answer for breakfast comes after the one for dinner.
  await backend.dev('POST /dev/faults', { operation: SUGGESTIONS, delay_ms: 1500, times: 1 });
  await tab(page, '早餐').tap();
  await tab(page, '晚餐').tap();
  await expect(heading(page, '晚餐吃什么')).toBeVisible();
  await expect(button(page, '聊聊这餐')).toHaveCount(3);
  const pictures = await page.getByRole('img').count();
  // 1700 ms outlast the delay of 1500, so the late answer has arrived by now. If it had replaced
  // dinner, the number of pictures could give it away.
  await page.waitForTimeout(1700);
  expect(await page.getByRole('img').count()).toBe(pictures);
  await shot('suggestions');

  await button(page, '聊聊这餐').first().tap();
  await expect(heading(page, '和禾禾聊聊')).toBeVisible();
  await page.goBack();
  await button(page, '记下这餐实际吃的食物').tap();
  await expect(heading(page, '手动记录')).toBeVisible();
});

test('a new person is guided, asked once, and left in peace', async ({ page, backend, signUp, shot }) => {
  // Set before signing up, so what the page asks doesn't depend on the hour at which the test
  // runs.
  await backend.dev('PUT /dev/clock', { now: `${today}T12:30:00+08:00` });
  await signUp();
  await page.goto('/');

  const question = button(page, /^今天还没开始记录/);
  await expect(question).toBeVisible();
  await shot('newcomer');
  // Looking at another day doesn't take back what has just been asked.
  await day(page, yesterday).tap();
  await expect(page.getByText('可补录这一天的食物、体重、喝水和运动记录')).toBeVisible();
  await day(page, today).tap();
  await expect(question).toBeVisible();
  await question.tap();
  await expect(heading(page, '和禾禾聊聊')).toBeVisible();
  await page.goBack();
  await expect(button(page, '记录一餐')).toBeVisible();
  await expect(question).toBeHidden();
  // What the backend has told meanwhile changes the page between two visits.
  await expect(button(page, '去完善')).toBeVisible();

  // Using this hint once is enough to be rid of it, which the last loop checks.
  await button(page, '打开记录菜单').tap();
  await expect(button(page, '拍照识别')).toBeVisible();
  await page.goBack();
  await button(page, '7天后提醒').tap();
  await expect(button(page, '去完善')).toBeHidden();

  await day(page, yesterday).tap();
  // Putting the hint away takes a confirmation and holds for that day alone: the day before still
  // shows it.
  await button(page, '取消').tap();
  await button(page, '确认取消').tap();
  const hint = button(page, '去补录');
  await expect(hint).toBeHidden();
  await day(page, addDays(today, -2)).tap();
  await expect(hint).toBeVisible();

  // Only what was stored survives a reload, so this tells a lasting dismissal from one kept in
  // memory.
  await page.reload();
  await expect(heading(page, '营养概览')).toBeVisible();
  await day(page, yesterday).tap();
  // Makes sure that yesterday is really selected before four things are expected to be absent.
  await expect(day(page, yesterday)).toHaveAttribute('aria-pressed', 'true');
  for (const gone of [hint, question, button(page, '去完善'), button(page, '打开记录菜单')]) {
    await expect(gone).toBeHidden();
  }
});

test('of a meal with several records one is chosen, then what to do with it', async ({
  page,
  signIn,
  shot,
}) => {
  const me = await signIn();
  // Both records share meal and date, which is what makes the page join them into one entry of
  // two.
  const save = (description: string, calories: number) =>
    me.saveFoodRecord({
      meal_type: 'evening_snack',
      entry_type: 'food_library',
      date: yesterday,
      description,
      items: [{ name: description, weight: 100, ratio: 100, intake: 100, nutrients: { calories } }],
      total_calories: calories,
      total_protein: 1,
      total_carbs: 1,
      total_fat: 1,
      total_weight_grams: 100,
    } as Parameters<typeof me.saveFoodRecord>[0]);
  await save('酸奶', 120);
  await save('烤红薯', 240);
  await page.goto('/');
  await day(page, yesterday).tap();
  await button(page, /烤红薯等2样/).tap();
  await shot('meal-records');
  await button(page, /^烤红薯/).tap();
  await expect(button(page, '分享这餐')).toBeVisible();
  await shot('meal-actions');
  await button(page, '修改记录').tap();
  await expect(heading(page, '编辑记录')).toBeVisible();
  // The description proves that the chosen record was opened and not the other one of the same
  // meal.
  await expect(page.getByLabel('记录描述')).toHaveValue('烤红薯');
});
