/*
 * Covers recording meals from the food library: picking and weighing foods, lists that arrive
 * late, foods of one's own, and the question before a meal is dropped. Each journey starts at the
 * manual record page with its list loaded. Figures on the page are compared with the records that
 * a client for the same person reads from the backend. Faults and delays are set just before the
 * request they are meant for, since most of them strike once.
 */
import type { Page } from '@playwright/test';
import { addDays } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, day, dialog, heading, tab } from './locators';

const yesterday = addDays(today, -1);
const CATALOGUE = 'GET /api/manual-food/catalog';
const SEARCH = 'GET /api/manual-food/search';
const SAVE = 'POST /api/food-record/save';

/**
 * The amount field is found by the food's name, so several picked foods can be told apart.
 */
const amountOf = (page: Page, food: string) => page.getByLabel(`${food}份量`);
const category = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

/**
 * Loads the app anew, which drops whatever the page held in memory. It returns once the rice is
 * there, so a fault set afterwards can't hit the first list.
 */
async function openManualRecord(page: Page) {
  await page.goto('/');
  await button(page, '记录一餐').tap();
  await button(page, /食物库输入/).tap();
  await expect(button(page, '添加米饭')).toBeVisible();
}

test('an egg, a glass of milk and some rice become the breakfast of yesterday', async ({
  page,
  signIn,
  fail,
  shot,
}) => {
  const me = await signIn();
  await openManualRecord(page);
  for (const food of ['米饭', '鸡蛋', '牛奶']) await button(page, `添加${food}`).tap();
  // Rice with 174 kcal, an egg with 72 and milk with 162.5 make 408.5, shown as 409.
  await expect(page.getByLabel('当前总热量 409 千卡')).toBeVisible();
  await page.getByRole('radio', { name: '早餐' }).tap();
  await page.getByLabel('记录日期').fill(yesterday);
  await shot('library-manual');

  await button(page, '查看已选 3 项食物').tap();
  const sheet = dialog(page, '已选食物');
  await sheet.getByRole('button', { name: '+0.25个' }).tap();
  await expect(amountOf(page, '鸡蛋')).toHaveValue('1.25');
  await sheet.getByRole('radio', { name: '500ml' }).tap();
  // The rice stays at 174, 1.25 eggs make 90 and 500 ml of milk 325, together 589.
  await expect(sheet).toContainText('3 项 · 589 kcal');
  await shot('library-picked');

  // The amount is still being typed when the meal is saved, and kept when that fails.
  await amountOf(page, '米饭').fill('200');
  await fail(SAVE);
  await sheet.getByRole('button', { name: '保存本餐' }).tap();
  await answer(page, '保存失败');
  await expect(amountOf(page, '米饭')).toHaveValue('200');
  await sheet.getByRole('button', { name: '保存本餐' }).tap();
  await expect(dialog(page, '已保存')).toContainText('已将 3 项食物写入早餐。');
  await answer(page, '已保存', '查看记录');
  // 200 g of rice have 232 kcal instead of 174, so the total rises by 58 from 589 to 647.
  await expect(page.getByLabel('总热量 647 千卡')).toBeVisible();

  const { records = [] } = await me.getFoodRecordList(yesterday);
  const saved = records.find(({ description }) => description === '手动记录：米饭、鸡蛋、牛奶');
  expect(saved).toMatchObject({ meal_type: 'breakfast', total_calories: 647 });
  // The arrays must agree in length and order, so this also shows that the failed attempt left no
  // food twice. The egg weighs 1.25 times 50 g, which is 62.5 g.
  expect(saved?.items).toMatchObject([{ weight: 200 }, { weight: 62.5 }, { weight: 500 }]);

  // The meal is done, so nothing holds the page back.
  await page.goBack();
  await expect(button(page, '添加米饭')).toBeVisible();
  await page.goBack();
  await day(page, yesterday).tap();
  // Read after the meal was saved, so the target and the sum already include it. Both are rounded
  // as on the page.
  const { intakeData } = await me.getHomeDashboard(yesterday);
  const eaten = `${Math.round(intakeData.current)}/${Math.round(intakeData.target)}`;
  await expect(page.getByText(eaten, { exact: true })).toBeVisible();
});

test('no list stands under the name of another, however quickly one changes', async ({
  page,
  backend,
  signIn,
  fail,
}) => {
  await signIn();
  await openManualRecord(page);
  await fail(CATALOGUE);
  await category(page, '蔬菜').tap();
  await expect(page.getByText('食物库暂时无法读取')).toBeVisible();
  // The rice would otherwise stand under the vegetables, although their list never came.
  await expect(button(page, '添加米饭')).toHaveCount(0);
  await button(page, '重新加载').tap();
  await expect(button(page, '添加番茄')).toBeVisible();

  // The next page of the vegetables comes when the fruit is already there.
  await backend.dev('POST /dev/faults', { operation: CATALOGUE, delay_ms: 600, times: 1 });
  // Set up before the tap, and awaited only after the fruit is shown, so that the late answer
  // really arrives last.
  const lateVegetables = page.waitForResponse(/category=vegetable&page=2/);
  await button(page, '继续加载更多').tap();
  await category(page, '水果').tap();
  await expect(button(page, '添加苹果')).toBeVisible();
  await expect(heading(page, '水果')).toBeVisible();
  // Without this wait the check below would pass simply because the vegetables weren't there yet.
  await lateVegetables;
  await expect(button(page, '添加番茄')).toHaveCount(0);

  const search = page.getByLabel('搜索食物');
  await backend.dev('POST /dev/faults', { operation: SEARCH, delay_ms: 600, times: 1 });
  const asked = page.waitForRequest(/search\?q=/);
  // The address carries the search text percent-encoded, so the plain characters wouldn't be found
  // in it.
  const lateApple = page.waitForResponse((response) => response.url().includes(encodeURIComponent('苹果')));
  await search.fill('苹果');
  // The first search must have left before the text changes. Otherwise it might never be sent, and
  // the delay would fall on the second one.
  await asked;
  await search.fill('豆浆');
  await expect(button(page, '添加豆浆')).toBeVisible();
  await lateApple;
  await expect(button(page, '添加苹果')).toHaveCount(0);
  await fail(SEARCH);
  await search.fill('面条');
  await expect(page.getByText('食物库暂时无法读取')).toBeVisible();
  await expect(button(page, '添加豆浆')).toHaveCount(0);
  await search.fill('');
  // An empty search field brings back the fruit, the category chosen before the search.
  await expect(button(page, '添加苹果')).toBeVisible();
});

test('a food copied from its package without a connection is there when it comes back', async ({
  page,
  backend,
  signIn,
  expectErrors,
  shot,
}) => {
  expectErrors(/ERR_/);
  const me = await signIn();
  await openManualRecord(page);
  await page.getByLabel('搜索食物').fill('家里卤牛肉饭');
  await button(page, '新建自定义食物').tap();
  await button(page, '完成自定义').tap();
  await expect(page.getByText('请输入大于 0 的热量').first()).toBeVisible();
  await page.getByLabel('热量', { exact: true }).fill('1000');
  await page.getByLabel('实际重量 g').fill('250');
  await shot('library-label');
  // Every operation is cut off until the faults are cleared, so the food can be kept only on the
  // device.
  await backend.dev('POST /dev/faults', { operation: '*', cut: true });
  await button(page, '完成自定义').tap();
  await answer(page, '已保存到本机');
  // The label's energy is in kilojoules per 100 g: 1000 kJ are about 239 kcal, and 250 g make
  // 597.5, shown as 598.
  await expect(button(page, '添加家里卤牛肉饭')).toContainText('598 kcal / 250g');

  await backend.dev('DELETE /dev/faults');
  // The app is loaded afresh, so the food has to come from storage and not from the page's memory.
  await openManualRecord(page);
  await category(page, '自定义').tap();
  await button(page, '添加家里卤牛肉饭').tap();
  await button(page, '保存本餐').tap();
  await answer(page, '已保存', '查看记录');
  await expect(page.getByLabel('总热量 598 千卡')).toBeVisible();
  const { records = [] } = await me.getFoodRecordList(today);
  expect(records.map(({ insight }) => insight)).toContain('手动记录，包含用户自定义营养数据');
});

test('the library makes a food, records it by itself, and adds to the meal that is open', async ({
  page,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openManualRecord(page);
  await button(page, '添加米饭').tap();
  await button(page, '食物库').tap();
  await tab(page, '新建').tap();
  await page.getByLabel('名称', { exact: true }).fill('自家豆腐');
  await button(page, '完成自定义').tap();
  await answer(page, '请检查食物信息');
  await page.getByLabel('热量 kcal/100g').fill('84');
  // Going back with a half-filled form asks first, and the answer to continue must keep the name
  // and the energy for the save below.
  await page.goBack();
  await answer(page, '放弃这个自定义食物？', '继续编辑');
  await page.getByRole('switch', { name: '贡献到公共临时库' }).tap();
  await button(page, '完成自定义').tap();
  await expect(dialog(page, '已保存')).toContainText('并同步提交到公共库审核');
  await answer(page, '已保存');
  await shot('library-own');

  await button(page, '自家豆腐详情').tap();
  await page.getByLabel('重量 g').fill('125');
  // 84 kcal per 100 g times 1.25 makes 105.
  await expect(page.getByText('125g · 105 kcal')).toBeVisible();
  await shot('library-detail');
  await button(page, '保存饮食记录').tap();
  await answer(page, '已保存', '查看记录');
  await expect(page.getByLabel('总热量 105 千卡')).toBeVisible();
  await page.goBack();
  await page.goBack();

  await page.getByLabel('搜索商家名称或食物').fill('豆浆');
  await button(page, '搜索').tap();
  await button(page, '记录豆浆').tap();
  await button(page, '查看已选 2 项食物').tap();
  // The rice picked before the detour is still there with its 150 g, though another food was made
  // and recorded meanwhile.
  await expect(amountOf(page, '米饭')).toHaveValue('150');
  await expect(amountOf(page, '豆浆')).toHaveValue('300');
  const { records = [] } = await me.getFoodRecordList(today);
  // The food recorded by itself makes one record of its own and doesn't slip into the open meal.
  expect(records.filter(({ description }) => description === '自家豆腐')).toHaveLength(1);
});

test('a meal in the making is asked about, also the one after a saved one', async ({ page, signIn }) => {
  await signIn();
  await openManualRecord(page);
  await button(page, '添加鸡蛋').tap();
  await page.goBack();
  await answer(page, '放弃这次手动记录？', '继续编辑');
  await button(page, '保存本餐').tap();
  await answer(page, '已保存', '查看记录');
  await expect(page.getByLabel('总热量 72 千卡')).toBeVisible();
  // No question is answered here, because a saved meal has nothing left to lose.
  await page.goBack();

  // A new meal begins on the same page, so the guard that the save released has to hold again.
  await button(page, '添加米饭').tap();
  await button(page, '返回').tap();
  await answer(page, '放弃这次手动记录？', '放弃记录');
  await expect(button(page, '记录一餐')).toBeVisible();
});
