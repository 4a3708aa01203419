/*
 * Follows a recognised meal from its result page into the diary, with corrections, package sizes,
 * failed saves and a second analysis on the way. Most tests begin with openResult, which has the
 * backend recognise chosen foods and leaves the page on the result. They then change foods and
 * compare the announced total with one worked out by hand, rice counting 116 kcal per 100 g. Where
 * something is saved, the test often reads the records or favourites through the client before and
 * after, because the signed-in account already has data of its own.
 */
import type { Page } from '@playwright/test';
import type { VelmoraApiClient } from '@velmora/client';
import { today } from './clock';
import { expect, test } from './fixtures';
import type { LocalBackend } from './localBackend';
import { answer, button, dialog, tab } from './locators';

/**
 * Handed on unchanged to the dev route. Foods come with their amounts in the text, while a
 * packaged food arrives without a settled size and adds nothing to the total until it gets one.
 */
interface Meal {
  foods?: string;
  packaged?: string;
}

/** Has a meal recognised and follows the companion's word to its result. */
async function openResult(page: Page, me: VelmoraApiClient, backend: LocalBackend, meal: Meal) {
  // Ten minutes keep the analysis running until it is finished by hand below, so the companion is
  // still at work when the page opens. It has to be set before the task is submitted.
  await backend.dev('POST /dev/analysis/next', { ...meal, seconds: 600 });
  const pictures = ['rice', 'egg'].map((name) => `${backend.address}/pictures/${name}.webp`);
  const { task_id } = await me.submitAnalyzeTask({
    image_urls: pictures,
    meal_type: 'lunch',
    date: today,
    suggest_ratio_enabled: true,
    activity_timing: 'post_workout',
  });
  await page.goto('/');
  await button(page, /认真识别/).click();
  // Finishes this very task by its id, which then takes the page to the result.
  await backend.dev('POST /dev/analysis/finish', { task_id });
  await expect(page.getByRole('heading', { name: '识别结果' })).toBeVisible();
  return task_id;
}

/**
 * The name has text on both sides of the number, so a total of 54 isn't mistaken for 254.
 */
const total = (page: Page, kcal: number) => page.getByRole('status', { name: `总热量${kcal}千卡` });
const share = (page: Page, food: string) => page.getByRole('slider', { name: `${food}实际摄入比例` });

/**
 * Without a meal the sheet keeps its own preselection. The exact match prevents a choice whose
 * name merely contains the given one from being taken as well.
 */
async function save(page: Page, meal?: string) {
  await button(page, '记录').tap();
  if (meal) await page.getByRole('radio', { name: meal, exact: true }).tap();
  await button(page, '保存记录').tap();
}

test('corrects a meal, sees the totals follow each tap, saves it and finds it at home', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  // Read before the meal exists, so that the difference at the end is this meal alone.
  const { intakeData: before } = await me.getHomeDashboard(today);
  const taskId = await openResult(page, me, backend, { foods: '米饭200克，两个鸡蛋' });
  // 232 for the rice and 144 for the two eggs.
  await expect(total(page, 376)).toBeVisible();
  await shot('result');

  // Two quick steps must both count: 180 g of rice is 208.8, and with the eggs 352.8, shown as
  // 353.
  await button(page, '减少米饭重量10克').dblclick();
  await expect(total(page, 353)).toBeVisible();
  // A tap lands in the middle of the slider and so sets 50 percent. The rice falls to 104.4, and
  // the total to 248.
  await share(page, '米饭').tap();
  await expect(share(page, '米饭')).toHaveAttribute('aria-valuenow', '50');
  await expect(total(page, 248)).toBeVisible();

  await button(page, '编辑鸡蛋').tap();
  await page.getByRole('textbox', { name: '食物名称' }).fill('茶叶蛋');
  await page.getByRole('textbox', { name: '估算重量' }).fill('50');
  // Typing a weight in this form isn't enough; this button rescales the nutrients to it. The eggs
  // halve from 144 to 72, which gives 176.4 in all.
  await button(page, '按新重量换算').tap();
  await button(page, '保存修改').tap();
  await expect(total(page, 176)).toBeVisible();
  await page.getByRole('radio', { name: '此刻心情：开心' }).tap();

  await save(page, '晚加餐');
  await expect(dialog(page)).toContainText('已记录到当天饮食。');
  await button(page, '回到首页').tap();

  const { intakeData: after, meals } = await me.getHomeDashboard(today);
  expect(after.current - before.current).toBe(176);
  // Run before and after a reload, so both the page that was already open and a freshly loaded one
  // must show the meal.
  const seeIt = async () => {
    const day = `${Math.round(after.current)}/${after.target}`;
    await expect(page.getByText(day, { exact: true })).toBeVisible();
    await expect(page.getByRole('button').filter({ hasText: meals.at(-1)!.name })).toBeVisible();
  };
  await seeIt();
  await page.reload();
  await seeIt();
  const { record_id } = await me.getAnalyzeTask(taskId);
  const { record } = await me.getFoodRecordById(record_id!);
  // The intake is half of 180 g. The activity timing was given when the task was submitted and
  // must travel through the analysis into the record.
  expect(record).toMatchObject({
    meal_type: 'evening_snack',
    eating_mood: 'happy',
    activity_timing: 'post_workout',
    items: [{ name: '米饭', intake: 90 }, { name: '茶叶蛋' }],
  });
});

test('a double tap asks for the meal and saves nothing; a typed weight counts at once', async ({
  page,
  backend,
  signIn,
}) => {
  const me = await signIn();
  await openResult(page, me, backend, { foods: '米饭200克', packaged: '纯牛奶' });
  const weight = page.getByRole('textbox', { name: /^估算重量/ });
  await weight.first().fill('350');
  await expect(total(page, 406)).toBeVisible();
  // An emptied field falls back to the recognised 200 g instead of counting as zero.
  await weight.first().fill('');
  await expect(total(page, 232)).toBeVisible();
  // A weight that somebody gives settles which size the package has, by step or typed.
  await button(page, /^增加.*纯牛奶重量10克$/).tap();
  // The step takes the milk from 250 to 260 g, which at 66 kcal per 100 g adds 171.6 to the rice.
  await expect(total(page, 404)).toBeVisible();
  await weight.last().fill('100');
  await expect(total(page, 298)).toBeVisible();

  // The sheet puts its own button where the finger comes down again.
  const { x, y } = (await button(page, '记录').boundingBox())!;
  await page.touchscreen.tap(x + 40, y + 20);
  await page.touchscreen.tap(x + 40, y + 20);
  // The second tap may only have landed on the open sheet; still being asked for the meal shows
  // that nothing was saved.
  await expect(dialog(page)).toContainText('选择餐次');
  await button(page, '保存记录').tap();
  await expect(dialog(page)).toContainText('保存成功');
});

test('a package counts once its size is chosen; the meal is kept as a recipe, once', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openResult(page, me, backend, { foods: '米饭200克', packaged: '纯牛奶' });
  await expect(total(page, 232)).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('1 个包装食品规格待确认');
  // Recording and keeping as a recipe are both refused while a size is open, as either would store
  // a wrong total.
  for (const action of ['记录', '收藏餐食']) {
    await button(page, action).tap();
    await answer(page, '请先确认包装规格');
  }
  await button(page, /^选择.*家庭装/).tap();
  await answer(page, '该包装规格缺少净含量');
  await shot('package-sizes');
  await button(page, /^选择.*1L$/).tap();
  // One litre counts as 1000 g and adds 660 to the 232 of the rice.
  await expect(total(page, 892)).toBeVisible();
  await expect(page.getByText('请选择包装规格')).toBeHidden();

  const { count } = await me.getFavoriteCount();
  const keep = button(page, '收藏餐食');
  // Both come before the page can show that it is busy.
  await keep.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await answer(page, '收藏成功');
  await button(page, '已收藏').tap();
  await expect(dialog(page)).toContainText('该餐食已收藏');
  // Two clicks in a row and a later tap on the kept meal must add one favourite between them.
  expect((await me.getFavoriteCount()).count).toBe(count + 1);
  const [recipe] = (await me.listRecipes()).recipes!;
  expect(recipe).toMatchObject({ total_calories: 892, total_weight_grams: 1200, tags: ['识别记录'] });
});

test('a failed save keeps everything, and a meal saved twice is one record', async ({
  page,
  backend,
  signIn,
  expectErrors,
}) => {
  expectErrors(/status of 500/, /ERR_/);
  const me = await signIn();
  await openResult(page, me, backend, { foods: '米饭200克' });
  await button(page, '增加米饭重量10克').tap();
  await page.getByRole('radio', { name: '此刻心情：疲惫' }).tap();
  const { records: before = [] } = await me.getFoodRecordList(today);

  const operation = 'POST /api/food-record/save';
  // One round is answered with an error and the other has its connection cut. After each, the
  // total must still be 244, the 243.6 of 210 g rounded.
  for (const fault of [{ status: 500 }, { cut: true }]) {
    await backend.dev('POST /dev/faults', { operation, ...fault });
    await save(page);
    await answer(page, '保存失败');
    await expect(total(page, 244)).toBeVisible();
  }
  // Clears the remaining fault before the save that has to succeed.
  await backend.dev('DELETE /dev/faults');

  await save(page);
  await expect(dialog(page)).toContainText('保存成功');
  // Closes the answer but stays on the result, so the meal can be changed to 220 g and saved once
  // more.
  await page.keyboard.press('Escape');
  await button(page, '增加米饭重量10克').tap();
  await save(page);
  // What was changed since then isn't in the record, which is where it can be changed.
  await expect(dialog(page)).toContainText('之后在这里做的修改不在记录里');
  await button(page, '查看记录').tap();
  await expect(page.getByRole('heading', { name: '识别记录详情' })).toBeVisible();

  const { records: after = [] } = await me.getFoodRecordList(today);
  expect(after).toHaveLength(before.length + 1);
  // The new record is the one whose id wasn't known before. It must hold 210 g, the weight at the
  // first successful save, not the later 220 g.
  const saved = after.find(({ id }) => !before.some((known) => known.id === id));
  expect(saved).toMatchObject({ total_weight_grams: 210, eating_mood: 'tired' });

  await page.goBack();
  await button(page, '增加米饭重量10克').tap();
  await page.goBack();
  await expect(dialog(page)).toContainText('这餐已经记录');
});

test('an empty result is filled by keyboard, and left only after a question', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openResult(page, me, backend, { foods: '米饭200克' });
  await button(page, '删除米饭').press('Enter');
  await dialog(page).getByRole('button', { name: '删除' }).press('Enter');
  await expect(page.getByText('没有识别到食物')).toBeVisible();
  await expect(button(page, '记录')).toBeDisabled();
  await shot('no-foods');

  await button(page, '手动添加食物').press('Enter');
  // Selecting everything first makes the text replace what the field holds. insertText enters it
  // in one go without key presses, which also works for Chinese characters.
  const type = async (field: string, text: string) => {
    await page.getByRole('textbox', { name: field, exact: true }).focus();
    await page.keyboard.press('Control+A');
    await page.keyboard.insertText(text);
  };
  await type('食物名称', '豆浆');
  await button(page, '保存修改').press('Enter');
  // No energy or nutrients have been given yet, so the new food would count zero and is refused.
  await expect(page.getByRole('alert')).toHaveText('新增食物的整份热量必须大于 0');
  await type('蛋白质', '10');
  await type('碳水', '20');
  await type('脂肪', '5');
  await button(page, '保存修改').press('Enter');
  // Energy follows from the nutrients: 10 g of protein and 20 g of carbohydrate at 4 kcal each,
  // and 5 g of fat at 9, make 165.
  await expect(total(page, 165)).toBeVisible();

  await share(page, '豆浆').press('ArrowLeft');
  await share(page, '豆浆').press('ArrowLeft');
  // Each arrow press takes off 5 percent, and 90 percent of 165 is 148.5, shown as 149.
  await expect(total(page, 149)).toBeVisible();
  await button(page, '快捷设置多人分摊比例').press('Enter');
  await button(page, /^3人聚餐/).press('Enter');
  await expect(share(page, '豆浆')).toHaveAttribute('aria-valuenow', '33');

  await page.goBack();
  await expect(dialog(page)).toContainText('放弃修改？');
  await page.keyboard.press('Escape');
  // Escape means staying, with the share of a third intact: 33 percent of 165 is 54.
  await expect(total(page, 54)).toBeVisible();
  await button(page, '返回').press('Enter');
  await button(page, '离开').press('Enter');
  await expect(tab(page, '首页')).toBeVisible();
});

test('it was beef, not pork: the meal is looked at again and stays one record', async ({
  page,
  backend,
  signIn,
  expectErrors,
  shot,
}) => {
  expectErrors(/ERR_/);
  const me = await signIn();
  const taskId = await openResult(page, me, backend, { foods: '米饭200克，红烧肉150克' });
  await save(page);
  await button(page, '查看记录').tap();
  await expect(page.getByRole('heading', { name: '识别记录详情' })).toBeVisible();
  // Read after the first save, so this meal is already among them and the count must not grow
  // later.
  const { records: before = [] } = await me.getFoodRecordList(today);
  await page.goBack();

  // A correction made by hand, which the second analysis must keep: the rice is expected at 190 g
  // again.
  await button(page, '减少米饭重量10克').tap();
  await button(page, '打开识别纠错').tap();
  const words = page.getByRole('textbox', { name: '文字纠错说明' });
  await expect(words).toBeFocused();
  await words.fill('第二项不是红烧肉，是牛肉');
  await shot('correction');
  const analyse = button(page, '重新智能分析');
  // Takes the network from the browser, so the first attempt fails and shows whether the typed
  // words survive it.
  await page.context().setOffline(true);
  await analyse.tap();
  await expect(dialog(page)).toContainText('重新分析失败');
  await page.context().setOffline(false);
  await button(page, '知道了').tap();
  await expect(words).toHaveValue('第二项不是红烧肉，是牛肉');

  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  await analyse.tap();
  await expect(button(page, '编辑牛肉')).toBeVisible();
  await expect(button(page, '编辑米饭')).toBeVisible();
  await expect(page.getByRole('textbox', { name: /^估算重量/ }).first()).toHaveValue('190');
  await save(page);
  await expect(dialog(page)).toContainText('已记录到当天饮食。');

  const { records: after = [] } = await me.getFoodRecordList(today);
  expect(after).toHaveLength(before.length);
  const { record_id } = await me.getAnalyzeTask(taskId);
  // The task's record now holds the beef in place of the pork, so saving again has updated it
  // instead of adding another.
  expect(after.find(({ id }) => id === record_id)).toMatchObject({
    items: [
      { name: '米饭', weight: 190 },
      { name: '牛肉', weight: 150 },
    ],
  });
});

test('feedback is sent alone, with its words, and the result stays', async ({ page, backend, signIn }) => {
  const me = await signIn();
  await openResult(page, me, backend, { foods: '米饭200克' });
  await button(page, '识别有误？点击纠错').tap();
  await page.getByRole('textbox', { name: '文字纠错说明' }).fill('热量好像太高了');
  // The wait starts before the tap, or a quick request could be gone before anyone listens. It is
  // awaited only once the button has been pressed.
  const sent = page.waitForRequest('**/api/analyze/feedback');
  await button(page, '仅提交反馈，不重新分析').tap();
  expect((await sent).postDataJSON().payload_snapshot.user_feedback).toBe('热量好像太高了');
  await answer(page, '感谢反馈');
  await expect(total(page, 232)).toBeVisible();
});

test('whoever has no health profile yet hears once what it would add', async ({ page, backend, signUp }) => {
  // A newly signed-up person has no health profile, which the question below depends on.
  const me = await signUp();
  const task = {
    image_url: `${backend.address}/pictures/rice.webp`,
    meal_type: 'lunch',
    date: today,
  } as const;
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克' });
  await me.submitAnalyzeTask(task);
  await backend.dev('POST /dev/analysis/finish');
  await page.goto('/analysis_history');
  const meal = page.getByRole('button').filter({ hasText: '米饭' }).first();
  await meal.tap();
  await expect(dialog(page)).toContainText('让分析建议更贴合你');
  await button(page, '暂不填写').tap();
  await expect(total(page, 232)).toBeVisible();
  await page.goBack();
  await meal.tap();
  // The result must be up before the next check, as a missing question proves nothing while the
  // page is still loading.
  await expect(total(page, 232)).toBeVisible();
  await expect(page.getByText('让分析建议更贴合你')).toBeHidden();
});
