/*
 * Checks the statistics tab: scores, periods, health directions of one's own, AI readings and the
 * metabolic day. Meals are mostly prepared by eat, which saves them through an API client outside
 * the browser; an open page takes them up after pull. Figures on the page are compared with what
 * the same person gets from the backend. Faults and a cut connection are lifted within the test
 * before the page is asked to try again.
 */
import type { Page } from '@playwright/test';
import type { VelmoraApiClient } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { apiPerson } from './apiPerson';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, dialog, heading, tab } from './locators';
import { pull } from './pull';
import { signInByHand } from './signingIn';

const newcomer = { phone: '13912345678', password: 'a-day-of-my-own' };

async function openStats(page: Page) {
  await page.goto('/');
  await tab(page, '分析').tap();
}

async function chooseRange(page: Page, range: RegExp) {
  await button(page, /^统计周期/).tap();
  await page.getByRole('radio', { name: range }).tap();
}

/**
 * Saves a breakfast of one food, eaten whole: 300 grams at a ratio of 100 make an intake of 300.
 * The totals are sent as zero, so the nutrients stand on the item alone, and the tests rely on
 * their being counted from there.
 */
function eat(me: VelmoraApiClient, date: string, name: string, nutrients: Record<string, number>) {
  const item = { name, weight: 300, ratio: 100, intake: 300, nutrients };
  const totals = { total_calories: 0, total_protein: 0, total_carbs: 0, total_fat: 0, total_weight_grams: 0 };
  const meal = { date, items: [item], entry_type: 'food_library', ...totals };
  return me.saveFoodRecord({ meal_type: 'breakfast', ...meal });
}

test('a guest signs in on the way to the tab, and sees scores from the second recorded day on', async ({
  page,
  backend,
  shot,
}) => {
  const { client } = apiPerson(backend.address);
  await client.registerWithPassword(newcomer);
  await eat(client, addDays(today, -1), '米饭', { calories: 350, sodiumMg: 5 });
  await openStats(page);
  await shot('stats-guest');
  await button(page, '去登录查看饮食分析').tap();
  await signInByHand(page, newcomer);

  await expect(page.getByText('当前已记录 1 天')).toBeVisible();
  // The second recorded day. One day alone brings the notice of a single day, two bring the
  // scores.
  await eat(client, today, '米饭', { calories: 350, sodiumMg: 5 });
  await pull(page);
  await expect(heading(page, '关注综合分')).toBeVisible();
  await expect(button(page, /^血压稳定，/)).toBeVisible();
});

test('a card names figures of the diary and changes with it; a lost connection leaves the right period', async ({
  page,
  context,
  signIn,
  expectErrors,
  shot,
}) => {
  const me = await signIn();
  await openStats(page);
  await button(page, /^血压稳定，/).tap();
  // The first entry of a match is the whole text, which is skipped. From 最多的是3月5日，2400 come 3, 5
  // and 2400 as numbers; text without such a sentence makes the test throw.
  const [, month, day, sodium] =
    /最多的是(\d+)月(\d+)日，(\d+)/.exec(await dialog(page).innerText())!.map(Number) ?? [];
  // Padding to two digits turns 3 and 5 into 03 and 05 and leaves the four digits of the year
  // alone, giving the form of date the client takes.
  const date = [today.slice(0, 4), month, day].map((part) => String(part).padStart(2, '0')).join('-');
  const { micros = {} } = (await me.getHomeDashboard(date)).intakeData;
  // The card shows a whole number, so the figure of the backend is rounded before the two are
  // compared.
  expect(Math.round((micros.sodiumMg as { current: number }).current)).toBe(sodium);
  await button(page, '关闭健康指标详情').tap();

  // So much sodium in one meal that it has to become the highest source, which makes the card name
  // this food.
  await eat(me, addDays(today, -1), '咸鱼', { calories: 200, sodiumMg: 20_000 });
  await pull(page);
  await button(page, /^血压稳定，/).tap();
  await expect(dialog(page)).toContainText('最多来自「咸鱼」');
  await button(page, '关闭健康指标详情').tap();

  await chooseRange(page, /^近一个月/);
  await expect(page.getByText('当前周期 · 最近 30 天')).toBeVisible();
  await tab(page, '热量分布').tap();
  // The period is 30 days, yet this chart covers 14, and its spoken name must say the same number
  // as the visible text.
  await expect(page.getByText('最近 14 天摄入变化和超标情况')).toBeVisible();
  await expect(page.getByRole('group', { name: '热量趋势，共 14 天' })).toBeVisible();

  expectErrors(/ERR_INTERNET_DISCONNECTED/);
  await context.setOffline(true);
  await chooseRange(page, /^近一周/);
  const retry = button(page, '重新加载饮食统计');
  await expect(retry).toBeVisible();
  // The week could not be loaded, so the label must stay with the 30 days whose figures are still
  // shown. It changes to 7 days after the retry has succeeded.
  await expect(page.getByText('当前周期 · 最近 30 天')).toBeVisible();
  await shot('stats-offline');
  await context.setOffline(false);
  await retry.tap();
  await expect(page.getByText('当前周期 · 最近 7 天')).toBeVisible();
  await expect(retry).toBeHidden();
});

test('a direction of one’s own gets its card, is hidden, shown and removed', async ({
  page,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openStats(page);
  await button(page, '编辑我的健康关注').tap();
  await page.getByLabel('自定义健康关注方向').fill('控尿酸');
  await button(page, '添加自定义关注').tap();
  await expect(page.getByText('AI 关注已添加。')).toBeVisible();
  // Three can be generated a day, and the one just added leaves two.
  await expect(page.getByText('今日还可生成 2 / 3 次')).toBeVisible();
  const chip = button(page, /^控尿酸，AI 自定义关注/);
  const tile = button(page, /^控尿酸，\d+分/);
  // Waits for the dialog to go, as the tiles checked or tapped next lie on the page behind it.
  const close = async () => {
    await button(page, '完成健康关注选择').tap();
    await expect(dialog(page)).toBeHidden();
  };

  // A tap on the chip switches its tile: the new direction starts out shown, so the first tap
  // hides it and the second brings it back.
  await chip.tap();
  await close();
  await expect(tile).toBeHidden();
  await button(page, '编辑我的健康关注').tap();
  await chip.tap();
  await close();
  await tile.tap();
  await expect(dialog(page)).toContainText('高嘌呤食物');
  await button(page, '关闭健康指标详情').tap();

  // The choice outlives the page.
  await page.reload();
  await tab(page, '分析').tap();
  await expect(tile).toBeVisible();
  await button(page, '编辑我的健康关注').tap();
  // A trial run waits until the chip could be tapped and scrolls it into view, but does not tap.
  // The position measured next is then the one where the mouse will press.
  await chip.tap({ trial: true });
  const { x, y } = (await chip.boundingBox())!;
  await page.mouse.move(x + 20, y + 20);
  // Held down until the question appears, since a short tap would only switch the tile. The point
  // is 20 pixels inside the corner of the chip.
  await page.mouse.down();
  await expect(dialog(page)).toContainText('确定移除「控尿酸」吗？');
  await page.mouse.up();
  await shot('stats-remove-focus');
  await button(page, '移除').tap();
  await expect(page.getByText('自定义关注已移除。')).toBeVisible();
  await expect(chip).toBeHidden();
  await close();
  await expect(tile).toBeHidden();
  expect((await me.getStatsSummary('week')).health_index!.custom_risk_cards).toEqual([]);
});

test('three readings a day, and the last one stays', async ({ page, signIn, expectErrors, shot }) => {
  const me = await signIn();
  // Two readings for the month leave one for the day. The page then makes the third for the week
  // and shows 3/3, so the periods share one allowance, and the fourth is refused with 429.
  await me.generateStatsInsight('month');
  await me.generateStatsInsight('month');
  await openStats(page);
  await tab(page, 'AI分析').tap();
  await button(page, '生成本周期 AI 风险解读').tap();
  await answer(page, 'AI 风险解读已生成');
  await expect(page.getByText('3/3 次')).toBeVisible();
  await expect(heading(page, '这一周吃得怎么样')).toBeVisible();

  expectErrors(/status of 429/);
  await button(page, '更新本周期 AI 风险解读').tap();
  await answer(page, '今天的 AI 解读次数已用完');
  await shot('stats-readings-used-up');
  // A refused update must not take away the reading that is already there.
  await expect(heading(page, '这一周吃得怎么样')).toBeVisible();
});

test('the metabolic day asks only whoever has no profile for one, then draws the meals', async ({
  page,
  backend,
  signUp,
  fail,
  shot,
}) => {
  const PROFILE = 'GET /api/user/health-profile';
  const me = await signUp();
  await eat(me, today, '牛肉面', { calories: 600, carbs: 80, protein: 30, fat: 18 });
  await openStats(page);
  // Fails without end, so repeated requests of the page cannot get past it; it is lifted before
  // the retry button is tapped.
  await fail(PROFILE, { status: 503, times: Infinity });
  await button(page, '代谢分析').tap();
  await expect(button(page, '重试')).toBeVisible();
  // A profile that could not be loaded is not a missing one, so nobody may be asked to fill it in
  // here.
  await expect(page.getByText('档案未完善')).toBeHidden();
  await shot('metabolic-failed');
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').tap();

  await button(page, '点击填写').tap();
  await page.getByRole('radio', { name: '女' }).tap();
  await page.getByLabel('身高（cm）').fill('165');
  // Saved with the weight still empty, to see the range named instead of a profile stored without
  // it.
  await button(page, '保存').tap();
  await answer(page, '体重需要在 20-300 kg 之间。');
  await page.getByLabel('体重（kg）').fill('58.5');
  // The estimate follows the form before anything is saved. It has one decimal here, 1305.3, and
  // is a whole 1305 in the dialog at the end.
  await expect(page.getByText('估算 BMR 约 1305.3 kcal/天')).toBeVisible();
  await button(page, '保存').tap();

  await expect(page.getByLabel(/^吸收功率峰值 [\d.]+ kcal\/分$/)).toBeVisible();
  await shot('metabolic-day');
  await button(page, '用户基础数据').tap();
  await expect(dialog(page)).toContainText('58.5 kg');
  await expect(dialog(page)).toContainText('1305 kcal/日');
});
