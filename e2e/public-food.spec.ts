/*
 * Goes through the shared library of foods: finding a dish on the map or in the list, collecting
 * it, judging it, recording it as a meal and taking back one's own. Expected counts and names are
 * mostly read through the API client first and then compared with the page, so the tests lean on
 * the shops and dishes that the backend starts with. Cards are found by the beginning of their
 * label, a title followed by its energy.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answer, button, choose, dialog, tab } from './locators';
import { signInByHand } from './signingIn';

/**
 * The title goes into the pattern as it stands, so it must not hold characters that mean something
 * in a regular expression.
 */
const card = (page: Page, title: string) => button(page, new RegExp(`^${title}，\\d+ 千卡`));

/**
 * Leads as far as the tap on the library. A guest ends up at the sign-in page there, which the
 * last test relies on.
 */
async function openLibrary(page: Page) {
  await page.goto('/');
  await tab(page, /^我的/).tap();
  await button(page, '公共食物库').tap();
}

async function searchFor(page: Page, text: string) {
  await page.getByPlaceholder('搜索商家名称或食物').fill(text);
  await button(page, '搜索').tap();
}

test('a lit place leads to its best dish, which is collected and found again', async ({
  page,
  signIn,
  fail,
  shot,
}) => {
  await signIn();
  await openLibrary(page);
  await button(page, /^阿禾砂锅档，3道美食$/).tap();
  await shot('public-food-map');
  const sheet = button(page, /^查看.+详情$/);
  // Cuts 查看 from the front and 详情 from the end, two characters each: 查看砂锅牛肉详情 becomes 砂锅牛肉.
  const title = (await sheet.getAttribute('aria-label'))!.slice(2, -2);
  await sheet.tap();
  await expect(page.getByText('商家信息')).toBeVisible();

  // A refused tap leaves no trace.
  await fail('POST /api/public-food-library/{foodId}/collect');
  const collect = button(page, /^收藏，当前 \d+ 个收藏$/);
  // Keeps the exact label with its number. After the refused tap the same label has to be back, so
  // a count that was raised early has to be lowered again.
  const before = await collect.getAttribute('aria-label');
  await collect.tap();
  await answer(page, '收藏失败');
  await expect(button(page, before!)).toBeVisible();
  // The fault hit one request only; the same button works on the second tap.
  await button(page, before!).tap();
  await expect(button(page, /^取消收藏/)).toBeVisible();

  await page.goBack();
  await choose(page, '收藏夹');
  await expect(card(page, title)).toBeVisible();
  await button(page, /^取消收藏/)
    .first()
    .tap();
  // The title has to leave the favourites as soon as it is no longer collected, without a reload.
  await expect(card(page, title)).toBeHidden();
});

test('foods are searched, sorted and filtered', async ({ page, signIn }) => {
  const me = await signIn();
  const { list: sold = [] } = await me.listPublicFoods({ merchantName: '绿野轻食' });
  const light = sold.filter((food) => food.suitable_for_fat_loss);
  // Guards the test itself: if every dish of the shop suited the filter, the smaller count below
  // would prove nothing.
  expect(light.length).toBeLessThan(sold.length);
  await openLibrary(page);
  await choose(page, '列表');
  await searchFor(page, '绿野轻食');
  await expect(button(page, /千卡/)).toHaveCount(sold.length);
  await button(page, '筛选食物类型').tap();
  await choose(page, '适合减脂');
  await expect(button(page, /千卡/)).toHaveCount(light.length);
  // The filter is still on during this search, so clearing has to remove both before the sorting
  // by stars is looked at.
  await searchFor(page, '并没有这家');
  await expect(page.getByText('没有找到匹配的公共食物')).toBeVisible();
  await button(page, '清除全部筛选条件').tap();
  await tab(page, '评分').tap();
  await expect(page.getByLabel('平均评分 5 星').first()).toBeVisible();
});

test('a dish is judged with stars, an answer is given and taken back', async ({ page, signIn, shot }) => {
  const me = await signIn();
  const { list = [] } = await me.listPublicFoods({ sortBy: 'hot', merchantName: '老巷小馆' });
  // Needs a dish that already has a comment, because there has to be one by somebody else to reply
  // to.
  const food = list.find(({ comment_count = 0 }) => comment_count > 0)!;
  await openLibrary(page);
  await choose(page, '列表');
  await searchFor(page, `老巷小馆 ${food.food_name}`);
  await card(page, food.food_name!).tap();
  // Exact, because 2 条 would otherwise be found inside 12 条 as well.
  const count = (number: number) => page.getByText(`${number} 条`, { exact: true });
  await expect(count(food.comment_count!)).toBeVisible();

  await button(page, '发表评论').tap();
  await choose(page, '4 星');
  await page.getByLabel('评论内容').fill('下次还来');
  await shot('public-food-comment');
  // Looks inside the dialog, since the button that opened it has the same name.
  await dialog(page, '评分（可选）').getByRole('button', { name: '发表评论', exact: true }).tap();
  await expect(count(food.comment_count! + 1)).toBeVisible();
  await expect(page.getByText('下次还来')).toBeVisible();

  // The lookahead leaves out replies to 小满, whose comment was just written in this test, so the
  // answer goes to somebody else.
  await button(page, /^回复 (?!小满)/)
    .last()
    .tap();
  await page
    .getByLabel(/^回复 /)
    .last()
    .fill('完全同意');
  await button(page, '发布回复').tap();
  // A reply counts like a comment: a dish that starts with 3 shows 4 after the comment, 5 after
  // the reply and 4 once the reply is deleted.
  await expect(count(food.comment_count! + 2)).toBeVisible();
  // The person now has two comments on the page; the last one is the reply, and the check for 完全同意
  // confirms that it was the one to go.
  await button(page, '删除小满的评论').last().tap();
  await answer(page, '删除评论', '删除');
  await expect(count(food.comment_count! + 1)).toBeVisible();
  await expect(page.getByText('完全同意')).toBeHidden();
});

test('a canteen dish goes into the lunch of today', async ({ page, signIn }) => {
  const me = await signIn();
  await openLibrary(page);
  await choose(page, '列表');
  await searchFor(page, '12号窗口 照烧鸡腿饭');
  await card(page, '照烧鸡腿饭').tap();
  await button(page, '一键记录到今天').tap();
  await choose(page, '午餐');
  await button(page, '保存本餐').tap();
  await expect(dialog(page, '已保存')).toBeVisible();
  const { records = [] } = await me.getFoodRecordList();
  const meal = records.find(({ description }) => description?.includes('照烧鸡腿饭'));
  expect(meal).toMatchObject({ meal_type: 'lunch', entry_type: 'public_food_library' });
  // More than the energy has to come along from the library: calcium stands for the finer
  // nutrients.
  expect(meal!.items![0]!.nutrients!.calciumMg).toBeGreaterThan(0);
});

test('what one has shared is taken back', async ({ page, signIn }) => {
  const me = await signIn();
  // Read before anything is deleted; its first entry is the dish to take back, and its length
  // gives the count expected afterwards.
  const { list = [] } = await me.listMyPublicFoods();
  const { food_name: title = '', id } = list[0]!;
  await openLibrary(page);
  await choose(page, '我上传的');
  await card(page, title).tap();
  await button(page, '更多食物操作').tap();
  await button(page, '删除食物').tap();
  await answer(page, '删除上传', '删除');
  await answer(page, '公共食物已删除', '确定');
  await expect(card(page, title)).toBeHidden();
  await expect(button(page, /千卡/)).toHaveCount(list.length - 1);
  // The page could merely hide the card, so the backend is asked as well and has to refuse the
  // dish.
  await expect(me.getPublicFood(id)).rejects.toThrow('不存在或已下架');
});

test('a guest is asked to sign in, and then finds the way to the library open', async ({ page }) => {
  await openLibrary(page);
  await signInByHand(page);
  // Signing in does not lead on to the library by itself; it takes a second tap, which now opens
  // the map.
  await button(page, '公共食物库').tap();
  await expect(page.getByText(/已点亮 \d+ 个地点/)).toBeVisible();
});
