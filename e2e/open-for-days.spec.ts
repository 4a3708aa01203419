/*
 * Plays a page that is left open across midnight and taken up again later, and checks which day
 * and meal it then works with. leaveOpenUntil carries the backend and the page to the same moment
 * and tells the page that it is looked at again. What the page shows is checked on screen; what it
 * records is read back through the API client. A day or meal that nobody picked has to follow the
 * clock, while a picked day has to stay.
 */
import type { Page } from '@playwright/test';
import { addDays } from '@velmora/domain';
import { shiftClock, today } from './clock';
import { expect, test } from './fixtures';
import type { LocalBackend } from './localBackend';
import { answer, button, day, heading } from './locators';
import { chooseFiles, foodPicture } from './pictures';

const yesterday = addDays(today, -1);
const tomorrow = addDays(today, 1);

/** The phone lies there until then; whoever takes it up sees the page that was left open. */
async function leaveOpenUntil(page: Page, backend: LocalBackend, day: string, time: string) {
  // The offset agrees with the Asia/Shanghai time zone that the browser is given in the config, so
  // page and backend read the same day and hour from it.
  const now = `${day}T${time}:00+08:00`;
  await backend.dev('PUT /dev/clock', { now });
  // The shift is measured from what the page's clock shows now, not from the real time. From 19:10
  // to 07:30 the next morning it comes to about 12 h 20 min, or 44,400,000 ms.
  await page.evaluate(shiftClock, Date.parse(now) - (await page.evaluate(() => Date.now())));
  // Moving the clock raises no event in the page, so the one a browser sends on return is sent by
  // hand. It comes last, when both clocks are already right for whatever the page loads in answer.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
}

const entry = async (page: Page, name: string) => {
  await button(page, '记录一餐').tap();
  await button(page, name).tap();
};
const chosen = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

test('the home greets and proposes by the hour, and shows the new day in the morning', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  await signIn();
  await page.goto('/');
  await expect(heading(page, '下午好')).toBeVisible();
  await expect(heading(page, '午餐吃什么')).toBeVisible();

  await leaveOpenUntil(page, backend, today, '19:10');
  await expect(heading(page, '晚上好')).toBeVisible();
  await expect(heading(page, '晚餐吃什么')).toBeVisible();
  await expect(day(page, today)).toHaveAttribute('aria-pressed', 'true');

  // Yesterday's vitamins are to be taken again.
  await button(page, '打开补剂柜').tap();
  await expect(button(page, /今日已记$/).first()).toBeVisible();
  await leaveOpenUntil(page, backend, tomorrow, '07:30');
  // The check before the night proved that there was such a mark. Without it, a count of zero
  // would also pass on a cabinet that never had one.
  await expect(button(page, /今日已记$/)).toHaveCount(0);
  await page.goBack();
  await expect(heading(page, '早上好')).toBeVisible();
  await expect(day(page, tomorrow)).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByText(/^0\/\d+$/)).toBeVisible();
  await shot('home-next-morning');
});

test('pages that were opened in the evening record for the new morning', async ({
  page,
  backend,
  signIn,
}) => {
  const me = await signIn();
  await page.goto('/');
  const dayAfter = addDays(tomorrow, 1);

  await leaveOpenUntil(page, backend, today, '22:40');
  await entry(page, '文本输入');
  await expect(chosen(page, '晚加餐')).toBeChecked();
  await leaveOpenUntil(page, backend, tomorrow, '07:30');
  // Nobody touched the choice of meal, so it moves from the evening snack to breakfast while the
  // form stays open.
  await expect(chosen(page, '早餐')).toBeChecked();
  await page.getByRole('textbox', { name: '食物描述' }).fill('米饭200克');
  await button(page, '开始分析').tap();
  await expect(heading(page, '文字记录分析')).toBeVisible();
  const [told] = (await me.listAnalyzeTasks({ limit: 1 })).tasks!;
  expect(told!.payload).toMatchObject({ date: tomorrow, meal_type: 'breakfast' });

  await page.goto('/');
  await leaveOpenUntil(page, backend, tomorrow, '22:40');
  await entry(page, '食物库输入');
  await button(page, '添加鸡蛋').tap();
  await leaveOpenUntil(page, backend, dayAfter, '07:30');
  await button(page, '保存本餐').tap();
  await answer(page, '已将 1 项食物写入早餐。', '回到首页');
  // toMatchObject compares the length of an array too, so the morning has exactly this one record.
  expect((await me.getFoodRecordList(dayAfter)).records).toMatchObject([{ meal_type: 'breakfast' }]);

  await leaveOpenUntil(page, backend, dayAfter, '22:40');
  await page.getByRole('button').filter({ hasText: '喝水' }).tap();
  await expect(button(page, '+250ml')).toBeVisible();
  // The third night of this test, so the water belongs to the day three days after today.
  const last = addDays(dayAfter, 1);
  await leaveOpenUntil(page, backend, last, '07:30');
  await button(page, '+250ml').tap();
  await answer(page, '已保存');
  // A total of 250 means that one glass was counted for the new day and nothing was carried over
  // from the evening.
  expect((await me.getBodyMetricsSummary()).water_daily).toContainEqual(
    expect.objectContaining({ date: last, total: 250 }),
  );
});

test('a day that was picked stays, however long the page is open', async ({ page, backend, signIn }) => {
  const me = await signIn();
  await page.goto('/');
  // This tap makes the difference from the tests above: the day is now a choice, and the night
  // that follows must not move it to today or tomorrow.
  await day(page, yesterday).tap();
  await button(page, '记录一餐').tap();
  await chooseFiles(page, '相册上传', foodPicture('almond'));
  await leaveOpenUntil(page, backend, tomorrow, '07:30');
  await expect(page.getByText(/^补记 .+ 的饮食$/)).toBeVisible();
  await button(page, '提交食物分析').tap();
  await expect(heading(page, '禾屿正在看这餐')).toBeVisible();
  const [task] = (await me.listAnalyzeTasks({ limit: 1 })).tasks!;
  expect(task!.payload).toMatchObject({ date: yesterday });
});
