/*
 * Walks a signed-in account through the home's cards for water, weight, exercise and sleep, from
 * entry over trend to deletion. The client that signIn returns clears the records that would
 * disturb the counts before the page opens, so the app loads a known state. Later the same client
 * supplies expected numbers or shows what was stored. Analyses end when the test tells the backend
 * to finish them, so that call comes after the submission was accepted. The last two tests break
 * requests on purpose and check that a second try recovers.
 */
import type { Page } from '@playwright/test';
import { addDays } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, back, button, day, heading, shownText, tab } from './locators';
import { loseAnswer } from './loseAnswer';
import { chooseFiles, foodPicture } from './pictures';

const picture = foodPicture('rice');
/**
 * Taken from the shifted today, so it follows NOW: with the default moment it is 2026-12-29.
 */
const yesterday = addDays(today, -1);
/**
 * Turns an ISO date into the label of the charts. Number drops the leading zeros: 2026-12-30
 * becomes 12/30 and 2026-01-05 becomes 1/5.
 */
const short = (date: string) => `${Number(date.slice(5, 7))}/${Number(date.slice(8))}`;

/** One of the home's three cards. */
const card = (page: Page, name: string) =>
  page
    .getByRole('button')
    .filter({ hasText: new RegExp(`^.?${name}`) })
    .filter({ visible: true });

test('a glass of water takes two taps, and goes again from the trends', async ({ page, signIn, shot }) => {
  const me = await signIn();
  // Without an empty day the sums below would not hold: 250 + 500 = 750, less 500 = 250, then 0.
  await me.resetBodyWaterLogs(today);
  await page.goto('/');
  // The 0 has to follow the name directly, so a card showing 250 doesn't match. One character may
  // stand before the name.
  await expect(card(page, '喝水')).toContainText(/^.?喝水0/);
  await card(page, '喝水').tap();
  await button(page, '+250ml').tap();
  await answer(page, '已保存');
  await expect(button(page, '+250ml 删除')).toBeVisible();
  await button(page, '+500ml').tap();
  await answer(page, '已保存');
  // This amount is refused, and the 750 expected in the trends also shows that it was not added.
  await page.getByRole('textbox', { name: '自定义 ml' }).fill('5001');
  await button(page, '添加').tap();
  await answer(page, '水量范围不正确');
  await shot('water');

  await button(page, '查看趋势').tap();
  // Another day first: the map is what one looks at.
  const [before] = (await me.getBodyMetricsSummary()).water_daily!.filter(({ date }) => date === yesterday);
  // Only today was reset, so yesterday's total is whatever the account holds and is read from the
  // summary. The test needs an entry for that day there.
  await button(page, `${short(yesterday)}，喝水${before!.total}毫升`).tap();
  await expect(shownText(page, `${short(yesterday)} 明细`)).toBeVisible();
  await button(page, `${short(today)}，喝水750毫升`).tap();
  await button(page, '删除 500毫升喝水记录').tap();
  await answer(page, '删除这次喝水', '删除');
  await answer(page, '已删除');
  await expect(button(page, `${short(today)}，喝水250毫升`)).toBeVisible();
  await back(page);
  // The entry was deleted on the trends page, and the page beneath has to drop it as well without
  // being reloaded.
  await expect(button(page, '+500ml 删除')).toHaveCount(0);
  await button(page, '清空').tap();
  await answer(page, '清空喝水记录', '清空');
  await expect(shownText(page, '这一天还没有喝水记录')).toBeVisible();
  await back(page);
  await expect(card(page, '喝水')).toContainText(/^.?喝水0/);
});

test('a weight for yesterday is a dot of its own, until it is deleted', async ({ page, signIn, shot }) => {
  const me = await signIn();
  const { weight_entries = [] } = await me.getBodyMetricsSummary();
  // ISO dates sort as text, so this removes yesterday's weights and later ones. A weight left for
  // today would move the chart's end past yesterday, which its name is checked for below.
  for (const { id, date } of weight_entries) if (date >= yesterday) await me.deleteBodyWeightRecord(id!);
  await page.goto('/');
  await day(page, yesterday).tap();
  await card(page, '体重').tap();
  await page.getByRole('textbox', { name: `${yesterday} 的体重` }).fill('19.9');
  await button(page, '保存体重').tap();
  await answer(page, '体重范围不正确');
  const weight = page.getByRole('textbox', { name: `${yesterday} 的体重` });
  await weight.fill('57.4');
  // The arrow at the ruler's left end.
  await page.getByTestId('ruler').tap({ position: { x: 14, y: 36 } });
  // One tap on the arrow takes off 0.1, from 57.4 to 57.3. The typed value and the ruler thus
  // share one state, and 57.3 is what gets saved.
  await expect(weight).toHaveValue('57.3');
  await button(page, '保存体重').tap();
  await answer(page, '已保存');

  await button(page, '查看趋势').tap();
  const chart = page.getByRole('img', { name: /^体重折线图/ });
  await expect(chart).toHaveAccessibleName(new RegExp(`到 ${short(yesterday)}，`));
  const { weight_trend_daily = [] } = await me.getBodyMetricsSummary();
  // The summary is read after saving, so the new weight is among its points, and the chart must
  // draw one circle for each.
  await expect(chart.locator('circle')).toHaveCount(weight_trend_daily.length);
  await shot('weight-trend');
  await back(page);
  await button(page, '删除 57.3kg').tap();
  await answer(page, '删除体重记录', '删除');
  await expect(shownText(page, '这一天还没有体重记录')).toBeVisible();
  await back(page);
  await expect(card(page, '体重')).not.toContainText('57.3');
});

test('words become a log that the home counts, and so does a screenshot', async ({
  page,
  backend,
  signIn,
  expectErrors,
  fail,
  shot,
}) => {
  // Belongs to the upload that is made to fail further down.
  expectErrors(/upload-analyze-image-file/);
  const me = await signIn();
  // The count of two records near the end includes everything logged today, so earlier logs have
  // to go.
  for (const { id } of (await me.getExerciseLogs({ date: today })).logs!) await me.deleteExerciseLog(id);
  await page.goto('/');
  await card(page, '运动').tap();
  const description = page.getByRole('textbox', { name: '运动描述' });
  await description.fill('慢跑半小时');

  // The precise estimate asks for a total duration. Submitting without one must put the focus into
  // that field, and the description has to survive the change of tab, as it is submitted right
  // after.
  await tab(page, '精准估算').tap();
  await button(page, '提交运动记录').tap();
  await expect(shownText(page, '请填写整次训练的总时长')).toBeVisible();
  await expect(page.getByRole('textbox', { name: /^总时长/ })).toBeFocused();
  await tab(page, '标准估算').tap();
  await button(page, '提交运动记录').tap();
  await answer(page, '已提交');
  await backend.dev('POST /dev/analysis/finish');
  await expect(shownText(page, '分析已完成，页面已刷新当天运动记录。')).toBeVisible();
  await expect(button(page, '删除 慢跑半小时')).toBeVisible();

  await description.fill('打了会儿球');
  await button(page, '提交运动记录').tap();
  await answer(page, '已提交');
  // The field is emptied once the submission is accepted. When the analysis can't make sense of
  // the words, they come back to be corrected.
  await expect(description).toHaveValue('');
  await backend.dev('POST /dev/analysis/finish');
  await expect(shownText(page, /^没有看懂是什么运动/)).toBeVisible();
  await expect(description).toHaveValue('打了会儿球');
  // Leaves the picture as the only content of the next submission.
  await description.fill('');

  // The fault is not lifted before the retry, which passes because the fault is spent by then.
  await fail('POST /api/upload-analyze-image-file');
  await chooseFiles(page, '添加运动图片', picture);
  await answer(page, '上传运动截图失败');
  // What is shown wouldn't be what is sent.
  await expect(button(page, '提交运动记录')).toBeDisabled();
  await button(page, '重试').tap();
  await button(page, '提交运动记录').tap();
  await answer(page, '已提交');
  await backend.dev('POST /dev/analysis/finish');
  // The run and the screenshot make two. The words that were not understood leave no record.
  await expect(shownText(page, '2 次记录')).toBeVisible();
  await shot('exercise');

  const { total_calories } = await me.getExerciseLogs({ date: today });
  await back(page);
  await expect(card(page, '运动')).toContainText(String(total_calories));
});

test('last night is noted from the home, corrected and deleted', async ({ page, signIn }) => {
  const me = await signIn();
  await me.deleteSleepRecord(today);
  await page.goto('/');
  const night = button(page, '查看或记录睡眠');
  await expect(night).toContainText('未记录 · 点击记下睡眠');
  await night.tap();
  await expect(shownText(page, /^入睡到起床约 8小时/)).toBeVisible();
  // Four digits without a colon are taken as 06:40.
  await page.getByRole('textbox', { name: '起床时间' }).fill('0640');
  await button(page, '保存睡眠记录').tap();
  await answer(page, '已保存');
  await back(page);
  // 7 hours 40 minutes before 06:40 is 23:00 of the evening before, the bedtime that was left as
  // proposed.
  await expect(night).toContainText('7小时40分 · 点击修改');

  await night.tap();
  // Moves the bedtime to today's date. 23:00 would then lie after the waking at 06:40, so saving
  // is refused until the time becomes 00:30.
  await page.getByRole('radio', { name: today }).tap();
  await button(page, '保存睡眠记录').tap();
  await answer(page, '未保存');
  await page.getByRole('textbox', { name: '大约几点睡着' }).fill('00:30');
  await button(page, '保存睡眠记录').tap();
  await answer(page, '已保存');
  // The night is filed under the day of waking, and both times carry China's offset.
  expect(await me.getSleepRecord(today)).toMatchObject({
    bedtime: `${today}T00:30:00+08:00`,
    wake_time: `${today}T06:40:00+08:00`,
  });
  await button(page, '删除这天的记录').tap();
  await answer(page, '删除这天的睡眠记录？', '删除');
  await expect(button(page, '删除这天的记录')).toHaveCount(0);
  await back(page);
  await expect(night).toContainText('未记录');
});

test('pages that fail to load say so and can be tried again', async ({ page, backend, signIn, fail }) => {
  await signIn();
  await page.goto('/');
  // Waits until the home has its summary, so that the fault set next hits the weight page and not
  // the home.
  await expect(card(page, '体重')).toContainText('kg');
  // Infinity keeps the fault in place through repeated requests until the faults are deleted
  // below.
  await fail('GET /api/body-metrics/summary', { times: Infinity });
  await card(page, '体重').tap();
  await expect(button(page, '重试')).toBeVisible();
  await button(page, '查看趋势').tap();
  await expect(shownText(page, '暂时无法获取趋势')).toBeVisible();
  await backend.dev('DELETE /dev/faults');
  await button(page, '重新获取体重趋势').tap();
  await expect(heading(page, '历史记录')).toBeVisible();
  // The retry was tapped in the trends alone, yet the page beneath must have recovered too.
  await back(page);
  await expect(heading(page, '本月概览')).toBeVisible();
});

test('a drink and a weight stand once though their answers were lost, and a deletion comes to its end', async ({
  page,
  signIn,
  expectErrors,
}) => {
  // Covers the requests whose answers are dropped, and the 404 for deleting an entry that is
  // already gone.
  expectErrors(/ERR_FAILED|404/);
  const me = await signIn();
  await me.resetBodyWaterLogs(today);
  const before = (await me.getBodyMetricsSummary()).weight_entries!.length;
  await page.goto('/');
  await card(page, '喝水').tap();
  await loseAnswer(page, '**/api/body-metrics/water');
  await button(page, '+250ml').tap();
  await answer(page, '保存失败');
  // The first tap was stored although the app reported a failure. Repeating it must not add a
  // second drink, hence the count of one.
  await button(page, '+250ml').tap();
  await answer(page, '已保存');
  await expect(button(page, '+250ml 删除')).toHaveCount(1);
  await loseAnswer(page, '**/api/body-metrics/water/*');
  const remove = async () => {
    await button(page, '+250ml 删除').tap();
    await answer(page, '删除这次喝水', '删除');
  };
  // The first call deletes the entry but loses the answer. The second finds nothing left to delete
  // and must still end with an empty day.
  await remove();
  await answer(page, '删除喝水记录失败');
  await remove();
  await expect(shownText(page, '这一天还没有喝水记录')).toBeVisible();
  await back(page);

  await card(page, '体重').tap();
  await page.getByRole('textbox', { name: `${today} 的体重` }).fill('57.3');
  await loseAnswer(page, '**/api/body-metrics/weight');
  await button(page, '保存体重').tap();
  await answer(page, '保存失败');
  await button(page, '保存体重').tap();
  await answer(page, '已保存');
  // Saved twice, stored once: the list grows by one from the length read at the start.
  expect((await me.getBodyMetricsSummary()).weight_entries).toHaveLength(before + 1);
});
