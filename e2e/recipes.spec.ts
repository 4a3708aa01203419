/*
 * Uses the favourite recipes: recording one as a meal, scaling its nutrition, renaming and
 * deleting it, reading somebody else's, and loading the list when the backend fails. Numbers are
 * read through the API client before and after the work in the browser, so the tests compare
 * changes and not fixed amounts. They rely on three favourites at the start, one of them 减脂虾仁饭.
 * Refused requests are arranged with fail just before the step that should meet them.
 */
import type { Page } from '@playwright/test';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, dialog, tab } from './locators';
import { pull } from './pull';

/**
 * The routes are written as fail takes them, with the name of the parameter and not with a real
 * id.
 */
const CHANGE = 'PUT /api/recipes/{recipeId}';
const LIST = 'GET /api/recipes';

const card = (page: Page, name: string) => button(page, new RegExp(`^${name}，.*查看详情$`));

/**
 * Ends only when 减脂虾仁饭 is on the page, so it can't be used where the list fails to load or after
 * that recipe was renamed.
 */
async function openRecipes(page: Page) {
  await page.goto('/');
  await button(page, '记录一餐').tap();
  await button(page, /我的收藏/).tap();
  await expect(card(page, '减脂虾仁饭')).toBeVisible();
}

test('a favourite becomes a meal of today, and the home counts it', async ({ page, signIn, shot }) => {
  const me = await signIn();
  // Asks the backend anew on each call; the test compares three readings of the day's energy.
  const eaten = async () => (await me.getHomeDashboard(today)).intakeData.current;
  const recipe = (await me.listRecipes()).recipes!.find((kept) => kept.recipe_name === '减脂虾仁饭')!;
  const before = await eaten();
  await openRecipes(page);
  await shot('recipes');
  await button(page, '记录减脂虾仁饭').tap();
  await expect(page.getByRole('radio', { name: '午餐', exact: true })).toBeChecked();
  await page.getByRole('radio', { name: '午加餐' }).tap();
  await shot('recipes-meal');
  // Two quick taps must leave one meal. A second one would make the difference below twice the
  // energy of the recipe.
  await button(page, '确认记录').dblclick();
  await answer(page, '已记录', '回到首页');
  const after = await eaten();
  // With 0 digits the two may differ by less than 0.5, which leaves room for rounding.
  expect(after - before).toBeCloseTo(recipe.total_calories!, 0);
  await expect(page.getByText(new RegExp(`^${Math.round(after)}/`))).toBeVisible();

  // The page of a recipe asks nothing.
  await openRecipes(page);
  // The count of uses was read before the first meal, so it stands one higher here and two higher
  // after the next.
  await expect(page.getByLabel(`用过${recipe.use_count! + 1}次`)).toBeVisible();
  await card(page, '减脂虾仁饭').tap();
  await button(page, '一键记录减脂虾仁饭').tap();
  await answer(page, '已记录', '完成');
  await expect(page.getByText(`用过 ${recipe.use_count! + 2} 次`)).toBeVisible();
  await shot('recipe');
  expect(await eaten()).toBeCloseTo(before + 2 * recipe.total_calories!, 0);
});

test('a new energy, typed digit by digit, scales every food of the recipe', async ({
  page,
  signIn,
  fail,
  shot,
}) => {
  const me = await signIn();
  const find = async () =>
    (await me.listRecipes()).recipes!.find((kept) => kept.recipe_name === '减脂虾仁饭')!;
  const before = await find();
  await openRecipes(page);
  await button(page, '编辑营养').nth(1).tap();
  const field = (label: string) => page.getByLabel(`${label}，单位`);
  // Read before the energy is touched, as the base for the factor of 2 checked at the end.
  const protein = Number(await field('蛋白质').inputValue());
  await field('热量').fill('');
  await expect(button(page, '保存营养修改')).toBeDisabled();
  // Passing through 0 must not lose the proportions. If each input scaled the values left by the
  // one before, every macro would stay at 0 from here on.
  await field('热量').pressSequentially('0');
  await field('热量').fill('');
  // An energy of 420 would be typed as 8, 84 and 840. The result may depend on the last value
  // only, not on those in between.
  await field('热量').pressSequentially(String(before.total_calories! * 2));
  await shot('recipe-nutrition');

  await fail(CHANGE);
  await button(page, '保存营养修改').tap();
  await answer(page, '保存失败');
  // Saved again without typing anything, so the form has to keep its values after the refusal.
  await button(page, '保存营养修改').tap();
  await expect(dialog(page, '减脂虾仁饭')).toHaveCount(0);
  const after = await find();
  expect(after.total_calories).toBeCloseTo(before.total_calories! * 2);
  // The macros answer for the typed energy, whose own sum differs a little from the stored one.
  expect(after.total_protein! / protein).toBeCloseTo(2, 0);
  // The new energy has to reach the single foods too, each doubled, and with it nutrients that
  // have no field in this test, such as fiber.
  for (const [index, { nutrients }] of before.items!.entries()) {
    expect(after.items![index]!.nutrients!.calories).toBeCloseTo(nutrients!.calories! * 2, 1);
    expect(after.items![index]!.nutrients!.fiber).toBeCloseTo(nutrients!.fiber! * 2, 1);
  }

  await page.reload();
  await openRecipes(page);
  await card(page, '减脂虾仁饭').tap();
  await expect(page.getByRole('group', { name: `热量${after.total_calories}kcal` })).toBeVisible();
});

test('a renamed recipe is not left by accident, goes back by itself, and is deleted', async ({
  page,
  signIn,
  fail,
  shot,
}) => {
  const me = await signIn();
  await openRecipes(page);
  await card(page, '减脂虾仁饭').tap();
  await button(page, '编辑食谱').tap();
  const name = page.getByLabel('食谱名称，必填');
  await expect(button(page, '食谱没有修改')).toBeDisabled();
  // A blank alone counts as no name, and the message is looked for once the field has been left.
  await name.fill(' ');
  await name.blur();
  await expect(page.getByText('请输入食谱名称')).toBeVisible();
  // The blank at the end stays while editing, as the check after going back shows, but is gone
  // from the saved name that the question about deleting quotes.
  await name.fill('加班虾仁饭 ');
  await page.goBack();
  await answer(page, '放弃未保存的修改？', '继续编辑');
  await expect(name).toHaveValue('加班虾仁饭 ');
  await shot('recipe-edit');

  await fail(CHANGE);
  await button(page, '保存食谱修改').tap();
  await button(page, '关闭错误提示').tap();
  await button(page, '保存食谱修改').tap();
  await expect(page.getByText('已保存，正在返回')).toBeVisible();
  // While the page is on its way back the name is locked, so nothing can be typed that would not
  // be saved.
  await expect(name).not.toBeEditable();
  await expect(button(page, '一键记录加班虾仁饭')).toBeVisible();

  await button(page, '编辑食谱').tap();
  await button(page, '删除食谱').tap();
  await answer(page, '“加班虾仁饭”删除后无法恢复。', '确认删除');
  await expect(card(page, '周一能量早餐')).toBeVisible();
  await expect(card(page, '加班虾仁饭')).toHaveCount(0);
  expect((await me.listRecipes()).recipes).toHaveLength(2);
});

test('the favourite of somebody else can be read, and nothing more', async ({ page, signIn, shot }) => {
  const me = await signIn();
  const { list: [friend] = [] } = await me.communitySearch({ keyword: '阿月的便当', tab: 'users' });
  await page.goto('/');
  // openLink is called inside the page, so the app has to be up first.
  await expect(button(page, '记录一餐')).toBeVisible();
  await page.evaluate((id) => openLink(`velmora://app/profile?user_id=${id}`), friend!.id);
  await tab(page, /收藏/).tap();
  await button(page, '查看收藏食谱：先生的三文鱼便当').tap();
  await expect(page.getByText('晚上腌好，早上煎十分钟就能装盒')).toBeVisible();
  await shot('recipe-of-a-friend');
  // A count of 0 is also true of a page that is still loading. The text of the recipe is awaited
  // above for that reason.
  for (const action of ['编辑食谱', '删除食谱', /^一键记录/])
    await expect(button(page, action)).toHaveCount(0);
});

test('favourites that could not be loaded never look empty', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await signIn();
  await openRecipes(page);
  // The list has loaded once by now, so the failing refresh has something to keep: the message
  // appears and the cards stay.
  await fail(LIST, { times: Infinity });
  await pull(page);
  await expect(page.getByText(/^刷新失败：/)).toBeVisible();
  await expect(card(page, '减脂虾仁饭')).toBeVisible();
  // A fresh start has no earlier list to show. The steps are written out because openRecipes would
  // wait for a card that can't come.
  await page.goto('/');
  await button(page, '记录一餐').tap();
  await button(page, /我的收藏/).tap();
  await expect(page.getByText('收藏食谱加载失败')).toBeVisible();
  await shot('recipes-failed');
  await backend.dev('DELETE /dev/faults');
  await button(page, '重新加载收藏食谱').tap();

  for (const left of [2, 1, 0]) {
    await button(page, '删除食谱').first().tap();
    await answer(page, '确认删除', '删除');
    // Waiting for the new count keeps the next round from tapping the button of the recipe that is
    // just going away.
    await expect(button(page, '删除食谱')).toHaveCount(left);
  }
  await expect(page.getByText('还没有收藏餐食')).toBeVisible();
  await shot('recipes-empty');
});
