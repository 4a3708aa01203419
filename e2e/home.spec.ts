/*
 * Compares the home with what the backend holds for the same person and day, then changes the day,
 * the mode, the connection and the width to see whether the figures stay right. Expected values
 * are mostly read through the API client and formatted as the page does it, so they follow the
 * stored data. Faults are set just before the requests they should hit, and a check that something
 * is absent comes after a wait for something present.
 */
import type { Locator, Page } from '@playwright/test';
import type { VelmoraApiClient } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { apiPerson } from './apiPerson';
import { today } from './clock';
import { expect, test } from './fixtures';
import { button, day, shownText, tab } from './locators';

const DASHBOARD = 'GET /api/home/dashboard';

/**
 * Both figures are rounded to whole numbers, so 1234.6 of 2000 is looked up as "1235/2000".
 */
const pair = (page: Page, { current, target }: { current: number; target: number }) =>
  shownText(page, `${Math.round(current)}/${Math.round(target)}`);
/**
 * Asks the backend anew at each call, so it has to be called after a record is saved to include
 * it.
 */
const intakeOf = async (me: VelmoraApiClient, date: string) => (await me.getHomeDashboard(date)).intakeData;

/** Something fat: a tenth of its energy in grams. */
const eat = (me: VelmoraApiClient, name: string, calories: number) =>
  me.saveFoodRecord({
    meal_type: 'evening_snack',
    entry_type: 'food_library',
    date: today,
    description: name,
    items: [
      {
        name,
        weight: 100,
        ratio: 100,
        intake: 100,
        nutrients: { calories, protein: 1, carbs: 1, fat: calories / 10 },
      },
    ],
    total_calories: calories,
    total_protein: 1,
    total_carbs: 1,
    total_fat: calories / 10,
    total_weight_grams: 100,
  });

test("the home tells what is stored, and turns red when it's too much", async ({ page, signIn, shot }) => {
  const me = await signIn();
  const { intakeData, meals } = await me.getHomeDashboard(today);
  const body = await me.getBodyMetricsSummary('month');
  await page.goto('/');

  await expect(pair(page, intakeData)).toBeVisible();
  // One decimal at most and no trailing zero: 63.27 becomes 63.3, while 63 stays 63. The weight
  // below always keeps its decimal, so 60 reads 60.0.
  const grams = Math.round(intakeData.macros.protein.current * 10) / 10;
  await expect(shownText(page, `${grams} / ${intakeData.macros.protein.target}g`)).toBeVisible();
  for (const { name } of meals) await expect(shownText(page, name!)).toBeVisible();
  await expect(button(page, /^体重/)).toContainText(`${body.latest_weight!.value.toFixed(1)}\u2009kg`);
  await expect(button(page, /^喝水/)).toContainText(`${body.today_water!.total}\u2009ml`);
  await shot('home');

  // Saved on another device while this one looks at another tab.
  await tab(page, '分析').click();
  await eat(me, '冰淇淋', 3000);
  await tab(page, '首页').click();
  // Read after the meal was saved; the page has to reach the same figures by the change of tabs
  // alone, without a reload.
  const after = await intakeOf(me, today);
  await expect(shownText(page, '已超出')).toBeVisible();
  await expect(pair(page, after)).toBeVisible();
  const excess = page.getByText(`${Math.round(after.current - after.target)}\u2009kcal`).first();
  await expect(excess).toHaveCSS('color', 'rgb(229, 115, 115)');
  await expect(day(page, today)).toHaveAccessibleDescription('超出目标');
  // What is too much stands above its name, and the other names stay in line with it.
  const names = ['蛋白质', '碳水', '脂肪'].map((name) => shownText(page, name).boundingBox());
  // Three equal heights leave one value in the set; a name pushed down would add a second.
  expect(new Set((await Promise.all(names)).map((box) => box!.y)).size).toBe(1);
  await shot('home-over');
});

test('days change quickly and never show the figures of another', async ({ page, backend, signIn }) => {
  const me = await signIn();
  await page.goto('/');
  await expect(pair(page, await intakeOf(me, today))).toBeVisible();

  // Tomorrow was never loaded: until its answer comes there is nothing to show.
  await backend.dev('POST /dev/faults', { operation: DASHBOARD, delay_ms: 1500 });
  // The delay is already in place, so there is time to see the loading state before any figures.
  await day(page, addDays(today, 1)).tap();
  await expect(page.getByRole('status', { name: '正在加载' }).first()).toBeVisible();
  await expect(page.getByText(/^\d+\/\d+$/)).toBeHidden();

  // Two taps in a row while answers are slow: the page must keep to the last day, whichever answer
  // comes when.
  await day(page, addDays(today, -2)).tap();
  await day(page, addDays(today, -1)).tap();
  const yesterday = await intakeOf(me, addDays(today, -1));
  await expect(pair(page, yesterday)).toBeVisible();
  // Also once the answers for the days before have come.
  await page.waitForTimeout(1800);
  await expect(pair(page, yesterday)).toBeVisible();
  // Counts hidden elements too, so no figures of another day may be left anywhere in the page.
  await expect(page.getByText(/^\d+\/\d+$/)).toHaveCount(1);

  await backend.dev('DELETE /dev/faults');
  await button(page, '展开月历').first().tap();
  await button(page, '上个月').tap();
  await expect(shownText(page, '2026年11月')).toBeVisible();
  await expect(button(page, '2026-11-30，不可选择')).toBeDisabled();
  await button(page, '下个月').tap();
  // Two days back could be opened above, three days back can't: the edge lies between them.
  await expect(button(page, `${addDays(today, -3)}，不可选择`)).toBeDisabled();
  await button(page, today).tap();
  await expect(pair(page, await intakeOf(me, today))).toBeVisible();

  // Who has only looked at another month still reads above the days which one they are of.
  await button(page, '上个月').tap();
  await button(page, '收起月历').tap();
  await expect(shownText(page, '2026年12月')).toBeVisible();
  await expect(day(page, today)).toHaveAttribute('aria-pressed', 'true');
});

test('the wellness mode colours card and tab bar, and is kept', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/');
  // Found by its colour, which the bar has only in the wellness mode: none before the switch, one
  // after it.
  const bar = page.locator('svg path[fill="#15382a"]');
  await expect(page.getByRole('button', { name: '当前均衡模式，点击切换' })).toBeVisible();
  await expect(bar).toHaveCount(0);
  await page.getByRole('button', { name: '当前均衡模式，点击切换' }).tap();
  await expect(page.getByRole('status').getByText('已切换至养生模式')).toBeVisible();
  await expect(shownText(page, '已摄入')).toBeVisible();
  await expect(bar).toHaveCount(1);

  await page.reload();
  await expect(shownText(page, '已摄入')).toBeVisible();
  await expect(bar).toHaveCount(1);
});

test('without the backend the stored day stands, for nobody but its owner', async ({
  page,
  backend,
  signIn,
  expectErrors,
  shot,
}) => {
  // Cut connections make the browser log errors, so they are announced before the first one
  // happens.
  expectErrors(/ERR_/, /Failed to load resource/);
  const problem = page.getByRole('alert').filter({ hasText: '获取首页失败' });
  const weight = button(page, /^体重/);
  const me = await signIn();
  const intake = await intakeOf(me, today);
  await page.goto('/');
  // The day has to be shown once with the backend there, or nothing would be stored to fall back
  // on.
  await expect(pair(page, intake)).toBeVisible();

  await backend.dev('POST /dev/faults', { operation: '*', cut: true });
  await page.reload();
  await expect(pair(page, intake)).toBeVisible();
  await expect(problem).toBeHidden();
  // The body isn't stored: its figures are missing, which is not the same as never recorded.
  await expect(weight).toContainText('未加载，点击重试');
  await expect(page.getByText(/^0.ml$/)).toBeHidden();
  await shot('home-offline');

  // The faults hit every operation, so they are lifted for the registration and set again
  // afterwards.
  await backend.dev('DELETE /dev/faults');
  const newcomer = apiPerson(backend.address);
  await newcomer.client.registerWithPassword({ phone: '13912345678', password: 'a-day-of-my-own' });
  await backend.dev('POST /dev/faults', { operation: '*', cut: true });
  // Puts the newcomer's sign-in into the browser without clearing the rest. What was stored for
  // the first person is therefore still there and must not be shown to this one.
  await page.evaluate((entries) => {
    for (const { name, value } of entries) localStorage.setItem(name, value);
  }, newcomer.browserState().origins[0]!.localStorage);
  await page.reload();
  await expect(problem).toBeVisible();
  await expect(page.getByText('餐食没有加载出来')).toBeVisible();
  await expect(page.getByText(/^\d+\/\d+$/)).toBeHidden();
  await shot('home-nothing-loaded');

  await backend.dev('DELETE /dev/faults');
  await problem.getByRole('button', { name: '重试' }).tap();
  await expect(problem).toBeHidden();
  await expect(pair(page, { current: 0, target: 2000 })).toBeVisible();
  // Now the answer has come and holds no weight, so the text invites to record one instead of to
  // load again.
  await expect(weight).toContainText('点击记录');
});

test('a guest reads an empty day and is led to sign in by what needs an account', async ({ page }) => {
  await page.goto('/');
  await expect(pair(page, { current: 0, target: 2000 })).toBeVisible();
  // Going back after each entry must lead to the home again, where the next one is looked for.
  for (const name of ['去登录同步饮食记录和健康数据', '和成长伙伴聊聊', '目标设置', /^体重/, '查看全部']) {
    await page.getByRole('button', { name }).tap();
    await expect(page.getByPlaceholder('手机号').first()).toBeVisible();
    await page.goBack();
  }
});

/**
 * Returns the texts wider than their box, so a failure names them. One pixel is allowed for
 * rounding: 101 in a box of 100 passes, 102 doesn't.
 */
const cut = (texts: Locator) =>
  texts.evaluateAll((elements) =>
    elements
      .filter((element) => element.scrollWidth > element.clientWidth + 1)
      .map((element) => element.textContent),
  );

for (const width of [360, 430]) {
  test(`long names and large numbers fit ${width} wide`, async ({ page, signIn, shot }) => {
    const me = await signIn();
    const name = '黑椒牛柳意大利面配蒜香法棍与时令蔬菜沙拉大份加量不加价再送汤';
    // Makes large numbers in two places: 12345 kcal and, at a tenth of that, 1234.5 g of fat.
    await eat(me, name, 12345);
    await page.setViewportSize({ width, height: 800 });
    await page.goto('/');
    await expect(shownText(page, '已超出')).toBeVisible();
    await expect(page.getByText(name)).toBeVisible();
    await shot(`home-long-${width}`);
    // Only names may end in an ellipsis.
    expect(await cut(page.getByText(/^[\d./ ]+(\u2009?(kcal|ml|kg|g))?$/))).toEqual([]);
    // Anything sticking out at the side would make the document wider than the screen.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(width);
  });
}
