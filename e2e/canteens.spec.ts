/*
 * Checks the canteen pages reached from the profile tab: narrowing and searching dishes, recording
 * one as a meal, publishing a batch as a collector, and choosing a school within the health
 * questionnaire. Tests sign in first and then mostly go through openCanteens. What the screen
 * can't show is set up or read back through the account's client, while the backend's dev calls
 * grant rights, finish analyses and lift faults. Where a choice depends on an earlier one, the
 * steps follow that order.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { DEMO } from './localBackend';
import { answer, button, choose, dialog, tab } from './locators';
import { chooseFiles, foodPicture } from './pictures';
import { pull } from './pull';

/**
 * Needs a signed-in page. It waits for a button ending in 千卡, so callers start with dishes loaded
 * and not with an empty list.
 */
async function openCanteens(page: Page) {
  await page.goto('/');
  await tab(page, /^我的/).tap();
  await button(page, '校园食堂').tap();
  await expect(button(page, /千卡$/).first()).toBeVisible();
}

test('the canteens are narrowed to one window, whose dish goes into the lunch of today', async ({
  page,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openCanteens(page);
  await shot('canteens');
  // A window can't be chosen before its canteen, so this tap must lead to a hint. The same button
  // works once the levels above it are set.
  await button(page, '选择窗口').tap();
  await answer(page, '请先选择食堂');
  await button(page, '选择高校').tap();
  await choose(page, '云溪大学');
  await button(page, '选择校区/园区').tap();
  await shot('canteens-sheet');
  await page.getByRole('dialog').getByRole('radio').first().tap();
  await button(page, '选择食堂').tap();
  await page.getByRole('dialog').getByRole('radio').first().tap();
  await button(page, '选择楼层').tap();
  await page.getByRole('dialog').getByRole('radio').first().tap();
  await button(page, '选择窗口').tap();
  await page.getByRole('dialog').getByRole('radio').first().tap();
  await shot('canteens-window');

  // The first radio was taken in each sheet without looking at its name. This line expects that
  // the canteen chosen so was 第一食堂.
  await expect(page.getByText('云溪大学 · 第一食堂', { exact: true })).toBeVisible();
  const record = button(page, /^一键记录，/).first();
  // Cuts the fixed start off the label, so 一键记录，回锅肉 would give 回锅肉. The test thereby works with
  // whichever dish stands first.
  const dish = (await record.getAttribute('aria-label'))!.slice('一键记录，'.length);
  await record.tap();
  await choose(page, '午餐');
  await button(page, '保存本餐').tap();
  await expect(dialog(page, '已保存')).toBeVisible();
  // The meal is looked up by the dish in its description. If none is found, undefined fails the
  // match.
  const { records = [] } = await me.getFoodRecordList();
  expect(records.find(({ description }) => description?.includes(dish))).toMatchObject({
    meal_type: 'lunch',
  });
});

test('the buttons over the dishes leave while somebody reads on', async ({ page, signIn }) => {
  await signIn();
  await openCanteens(page);
  const add = button(page, '补充校园菜品');
  await expect(add).toBeVisible();
  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 900);
  await expect(add).toBeHidden();
  // Takes back 300 of the 900 pixels: the button must return on the way up, not just at the top.
  await page.mouse.wheel(0, -300);
  await expect(add).toBeVisible();
});

test('canteens that could not be loaded say so where one looks', async ({ page, backend, signIn, fail }) => {
  await signIn();
  await page.goto('/');
  await tab(page, /^我的/).tap();
  // Set after the profile tab is open and kept for repeated requests, so the canteen page meets
  // the failure however often it asks.
  await fail('GET /api/public-food-library', { status: 503, times: Infinity });
  await button(page, '校园食堂').tap();
  // Being in the document is not enough here. The message must lie on the visible part of the page
  // without scrolling.
  await expect(page.getByText('获取校园食堂失败')).toBeInViewport();
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').tap();
  await expect(page.getByText('热门菜品')).toBeVisible();
});

test('filters are cleared at once, and a dish is found by its name', async ({ page, signIn }) => {
  await signIn();
  await openCanteens(page);
  await choose(page, '公司');
  await button(page, '选择公司').tap();
  await page.getByRole('dialog').getByRole('radio').first().tap();
  await page.getByPlaceholder('搜索菜名').fill('并没有这道菜');
  await button(page, '搜索').tap();
  await expect(page.getByText('暂无校园食堂数据')).toBeVisible();
  // One tap has to undo both the company and the search text, which the next two checks look at
  // separately.
  await button(page, '清除筛选').tap();
  await expect(page.getByPlaceholder('搜索菜名')).toHaveValue('');
  await expect(button(page, '选择公司')).toBeVisible();
  await page.getByPlaceholder('搜索菜名').fill('照烧鸡腿饭');
  await button(page, '搜索').tap();
  await expect(button(page, /^照烧鸡腿饭，¥/).first()).toBeVisible();
  // A match alone would also pass with an unfiltered list, so a dish with another name must be
  // absent.
  await expect(button(page, /^白米粥，/)).toHaveCount(0);
});

test('a collector is granted the right and publishes three dishes, which are analysed', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openCanteens(page);
  await button(page, '打开校园代理批量采集').tap();
  await button(page, '学校 *，请选择').tap();
  await choose(page, '云溪大学');
  await shot('collector-application');
  await button(page, '提交申请').tap();
  await answer(page, '申请已提交');
  await expect(page.getByText('申请审核中')).toBeVisible();
  // The application stays pending until this call grants the right to the demo phone number. The
  // open page learns of it by being pulled down.
  await backend.dev('POST /dev/campus-collectors', { phone: DEMO.phone });
  await pull(page);

  await expect(page.getByText('已授权批量通道')).toBeVisible();
  await button(page, '校区 *，请选择').tap();
  await page.getByRole('dialog').getByRole('radio').first().tap();
  await button(page, '食堂 *，请选择').tap();
  await page.getByRole('dialog').getByRole('radio').first().tap();
  // No floor is picked in this test, so choosing the canteen has to fill it in.
  await expect(page.getByLabel('楼层', { exact: true })).not.toHaveValue('');

  await chooseFiles(page, '从相册多选菜品照片', ['almond', 'apple', 'avocado'].map(foodPicture));
  await page.getByPlaceholder('第 1 道菜名称 *').fill('回锅肉');
  await page.getByPlaceholder('第 2 道菜名称 *').fill('蒜蓉西兰花');
  // Just the first dish gets a price. The batch is later published like this, so a price is not
  // required, whereas the missing third name stops it.
  await page.getByLabel('第 1 道菜价格').fill('13');
  await button(page, '批量立即发布').tap();
  await answer(page, '请补全第 3 道菜的名称');
  await page.getByPlaceholder('第 3 道菜名称 *').fill('麻婆豆腐');
  await shot('collector-batch');
  await button(page, '批量立即发布').tap();
  await answer(page, '公共信息只提交一次', '立即发布');
  await answer(page, '已发布 3 道菜');
  // The form is empty again after publishing, so the same batch is not left standing for a second
  // submission.
  await expect(page.getByText('菜品照片 · 0/30')).toBeVisible();

  await backend.dev('POST /dev/analysis/finish', {});
  const { list = [] } = await me.listMyPublicFoods();
  // Looks at the first three entries of the list. Their order among themselves doesn't matter, and
  // the calories are above zero once the analysis has finished.
  expect(list.slice(0, 3).map((dish) => [dish.food_name, (dish.total_calories ?? 0) > 0])).toEqual(
    expect.arrayContaining([
      ['回锅肉', true],
      ['蒜蓉西兰花', true],
      ['麻婆豆腐', true],
    ]),
  );
});

test('a school is chosen on the way through the questionnaire, whose answers wait meanwhile', async ({
  page,
  signIn,
  shot,
}) => {
  const me = await signIn();
  // Puts the account back into the unfinished questionnaire, at the step that holds the notes
  // field. This must happen before the page loads the profile.
  await me.updateHealthProfile({ onboarding_status: 'pending', onboarding_draft_step: 11 });
  await page.goto('/');
  await tab(page, /^我的/).tap();
  await button(page, '健康档案').tap();
  const notes = page.getByPlaceholder('例如：孕期、哺乳期、手术恢复期等');
  await notes.fill('膝盖手术恢复期');

  await button(page, '设置学生身份与校园就餐偏好').tap();
  await choose(page, '是学生');
  // One character is too short for a search and two are enough, as the next attempt shows.
  await page.getByLabel('学校名称').fill('云');
  await button(page, '搜索学校').tap();
  await expect(page.getByText('请输入至少两个字的学校名称')).toBeVisible();
  await page.getByLabel('学校名称').fill('云溪');
  await button(page, '搜索学校').tap();
  await choose(page, '云溪大学');
  await choose(page, '北校区');
  await shot('dining-settings');
  await button(page, '保存就餐偏好').tap();
  await answer(page, '已保存');
  // The notes were typed but not saved, so they must outlast the visit to the other page and the
  // way back through the browser's history.
  await page.goBack();
  await expect(notes).toHaveValue('膝盖手术恢复期');

  await button(page, '设置学生身份与校园就餐偏好').tap();
  await expect(page.getByText('当前：云溪大学 · 北校区')).toBeVisible();
});
