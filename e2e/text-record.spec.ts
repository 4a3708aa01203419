/*
 * Drives the written way of recording a meal in a browser page, with a backend whose next analysis
 * and faults are set through its /dev operations. Both tests reach the form through
 * openTextRecord. The first follows one meal from sentence to analysis, correction, saving and the
 * day's total, and compares the page with what the client reads back. The second looks at what
 * going back or losing the connection does to the words in the form. What the backend is to do
 * must be set before the tap that submits.
 */
import type { Page } from '@playwright/test';
import { addDays } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, day, dialog, heading, tab } from './locators';

const yesterday = addDays(today, -1);
const description = (page: Page) => page.getByRole('textbox', { name: '食物描述' });
const total = (page: Page, kcal: number) => page.getByRole('status', { name: `总热量${kcal}千卡` });

async function openTextRecord(page: Page) {
  await button(page, '记录一餐').tap();
  await button(page, '文本输入').tap();
  await expect(heading(page, '文字记录')).toBeVisible();
}

test("tells yesterday's lunch in a sentence, corrects it, and sees yesterday follow", async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  // Taken before anything is saved: the end of the test compares the difference, so meals already
  // in that day don't matter.
  const { intakeData: before } = await me.getHomeDashboard(yesterday);
  await page.goto('/');
  await day(page, yesterday).tap();
  await openTextRecord(page);
  await expect(page.getByText('分析结果会保存到所选日期。')).toBeVisible();
  await description(page).fill('米饭200克');
  await button(page, '添加鸡蛋').tap();
  await expect(description(page)).toHaveValue('米饭200克、鸡蛋');
  await page.getByRole('radio', { name: '午餐', exact: true }).tap();
  await shot('text-record');
  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  await button(page, '开始分析').tap();

  await expect(heading(page, '文字记录分析')).toBeVisible();
  await expect(total(page, 304)).toBeVisible();
  await shot('text-result');
  await button(page, /^修改米饭蛋白质/).tap();
  // Not a number to the form, so the edit stays open with an alert and the same field can be
  // filled again.
  await page.getByRole('textbox', { name: '营养数值' }).fill('一');
  await button(page, '保存编辑').tap();
  await expect(page.getByRole('alert')).toHaveText('请输入不小于 0 的数字');
  await page.getByRole('textbox', { name: '营养数值' }).fill('15.2');
  await button(page, '保存编辑').tap();
  // Read from the page rather than worked out here; it serves below both as a name to find and as
  // a number.
  const corrected = await page.getByRole('status', { name: /^总热量/ }).getAttribute('aria-label');
  expect(corrected).not.toBe('总热量304千卡');
  // There and back again.
  await button(page, '减少米饭重量10克').dblclick();
  // A double click is two steps, so 20 grams go and 20 come back; the total must not drift on the
  // way.
  await button(page, '增加米饭重量10克').dblclick();
  await expect(page.getByRole('status', { name: corrected! })).toBeVisible();

  await button(page, '确认记录').tap();
  await expect(page.getByRole('radio', { name: '午餐', exact: true })).toBeChecked();
  // Listening starts before the tap, or a quick response could pass unnoticed.
  const feedback = page.waitForResponse(/analyze\/feedback$/);
  await button(page, '确认保存到午餐').tap();
  await expect(dialog(page)).toContainText('已记录到当天饮食。');
  expect((await feedback).ok()).toBe(true);
  await button(page, '回到首页').tap();
  const { intakeData: after } = await me.getHomeDashboard(yesterday);
  // The first run of digits in the label is the meal's total: 总热量310千卡 would give 310.
  expect(Math.round(after.current - before.current)).toBe(Number(corrected!.match(/\d+/)![0]));
  await expect(page.getByText(`${Math.round(after.current)}/${after.target}`, { exact: true })).toBeVisible();
  const { records = [] } = await me.getFoodRecordList(yesterday);
  // Found by its first two foods, as the day may hold other records. The empty object still
  // demands a second item, and toMatchObject allows no third.
  expect(records.find(({ items }) => items?.[0]?.name === '米饭' && items[1]?.name === '鸡蛋')).toMatchObject(
    {
      meal_type: 'lunch',
      entry_type: 'food_text',
      items: [{ nutrients: { protein: 15.2, fiber: expect.any(Number) } }, {}],
    },
  );
});

test('half-written words are asked about; without a network they stay to be sent again', async ({
  page,
  backend,
  signIn,
  expectErrors,
}) => {
  expectErrors(/ERR_/);
  await signIn();
  await page.goto('/');
  await openTextRecord(page);
  // An untouched form closes without a question; the one filled in below asks first.
  await page.goBack();
  await expect(button(page, '记录一餐')).toBeVisible();

  await openTextRecord(page);
  await description(page).fill('半碗粥');
  await page.goBack();
  await expect(dialog(page)).toContainText('放弃这次文字记录？');
  await button(page, '继续填写').tap();

  await backend.dev('POST /dev/faults', { operation: 'POST /api/analyze-text/submit', cut: true });
  await button(page, '开始分析').tap();
  await answer(page, '提交失败');
  // Lifted before the second attempt, which would otherwise be cut as well.
  await backend.dev('DELETE /dev/faults');
  await expect(description(page)).toHaveValue('半碗粥');
  // Long enough that the waiting page is still there when the test goes back from it.
  await backend.dev('POST /dev/analysis/next', { seconds: 600 });
  await button(page, '开始分析').tap();
  await expect(heading(page, '禾屿正在理解记录')).toBeVisible();

  // What was sent is safe; what is written after that isn't.
  await page.goBack();
  await description(page).fill('半碗粥和咸菜');
  await page.goBack();
  await expect(dialog(page)).toContainText('放弃这次文字记录？');
  await button(page, '放弃记录').tap();
  await expect(tab(page, '首页')).toBeVisible();
});
