/*
 * Compares the check-in board and the food board with what the signed-in client reads from the
 * backend, so that no rank, count or food name has to be written down here.
 */
import { expect, test } from './fixtures';
import { button, heading, tab } from './locators';
import { pull } from './pull';

test('meals that are saved move somebody up the weekly board; the food board tells what has most iron', async ({
  page,
  backend,
  signIn,
  fail,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const { list = [] } = await me.communityGetCheckinLeaderboard();
  const own = list.find(({ is_me }) => is_me)!;
  const [best] = list;
  // Somebody who led already could not be seen to move up.
  expect(own.rank).toBeGreaterThan(1);

  await page.goto('/');
  await tab(page, '圈子').tap();
  await button(page, '打开本周打卡排行榜').tap();
  await expect(page.getByText(`第${own.rank}名 · ${own.checkin_count}次`)).toBeVisible();
  const item = { title: '酸奶', total_calories: 72 };
  // Saves one meal more than the gap. With 3 check-ins against the best's 5, count runs through 3,
  // 4 and 5, and the three meals make 6, which is first alone.
  for (let count = own.checkin_count!; count <= best!.checkin_count!; count += 1) {
    await me.saveManualFoodRecord({ item, mealType: 'afternoon_snack' });
  }
  await pull(page);
  await expect(page.getByText(`第1名 · ${best!.checkin_count! + 1}次`)).toBeVisible();
  await tab(page, '健康饮食榜').tap();
  await expect(page.getByText(/^我的得分：/)).toBeVisible();

  const route = 'GET /api/community/food-nutrient-leaderboard';
  // Set before the board is opened, so that its first load fails and the reload button has
  // something to mend.
  await fail(route);
  await button(page, '食物榜').tap();
  await button(page, '重新加载排行榜').tap();
  await page.getByRole('radio', { name: '查看铁排行榜' }).tap();
  await expect(page.getByText('铁 · 标准食物库 · 每100g')).toBeVisible();
  const { list: [most] = [] } = await me.communityGetFoodNutrientLeaderboard('iron', 1);
  await expect(page.getByText(most!.name, { exact: true })).toBeVisible();
  await button(page, '返回').tap();
  await expect(heading(page, '用户排行榜')).toBeVisible();
});
