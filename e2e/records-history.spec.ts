/*
 * Drives the history of recognised meals at /analyze-history in a real browser, from scrolling and
 * searching to retrying, recording and deleting. A test signs in or signs up, prepares tasks
 * through the client it gets back, and opens the list. From there it finds each line by its
 * accessible name, which starts with the title and ends in the state. The backend's dev routes
 * decide how the next analysis ends or which requests fail, so they have to be called before the
 * tap or input that sends the request. What was stored is then read from the page or asked from
 * the client.
 */
import type { Locator, Page } from '@playwright/test';
import { buildSaveFoodRecordRequestFromTask } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, dialog, tab } from './locators';

const TASKS = 'GET /api/analyze/tasks';

/** The lines of the history, each with title, energy and state. */
const lines = (
  page: Page,
  name: string | RegExp = /，(已经记录|等待记录|正在识别|点我重试|未通过|已取消|已完成)$/,
) => button(page, name);

/**
 * Waits for a first line, so that a test doesn't act on a list that is still loading. An account
 * without a single line would time out here.
 */
async function openHistory(page: Page) {
  await page.goto('/analyze-history');
  await expect(lines(page).first()).toBeVisible();
}

/**
 * Where several lines share a title, the first one in the page is taken. The entry is looked up
 * inside the sheet, so a button of the same name on the page beneath can't be hit.
 */
async function more(page: Page, title: string, entry: string | RegExp) {
  await button(page, `更多操作，${title}`).first().tap();
  await dialog(page, '识别记录操作').getByRole('button', { name: entry }).tap();
}

test('all analyses can be scrolled to, and found by their foods', async ({ page, signIn, shot }) => {
  const me = await signIn();
  const { tasks = [] } = await me.listAnalyzeTasks({ limit: 200 });
  expect(tasks.length).toBeGreaterThan(40);
  await openHistory(page);
  await shot('records-history');

  // Texts are gathered over all rounds, so a line still counts after it has left the page. Equal
  // texts count once, which can make the size too small but never too large.
  const seen = new Set<string>();
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    for (const name of await lines(page).evaluateAll((found) =>
      found.map((line) => line.parentElement!.textContent),
    )) {
      seen.add(name!);
    }
    expect(seen.size).toBeGreaterThan(40);
  }).toPass({ timeout: 20_000 });

  const search = page.getByLabel('搜索识别记录');
  await search.fill('酸奶');
  // Waiting for these lines to go shows that the search has taken effect; a yoghurt line could be
  // visible in the unfiltered list too.
  await expect(lines(page, /^咖喱/)).toHaveCount(0);
  await expect(lines(page, /酸奶/).first()).toBeVisible();
  await search.fill('没有人吃过的菜');
  await expect(page.getByText('没有找到匹配的记录')).toBeVisible();
  await button(page, '清除搜索关键词').tap();
  await expect(lines(page).nth(5)).toBeVisible();
});

test('a failed analysis is tried again and comes to its result', async ({ page, backend, signIn }) => {
  await signIn();
  await openHistory(page);
  // The outcome is set before the tap because it applies to the next analysis. As the line must
  // end in 点我重试, the second call also proves that a failed retry can be tried again.
  const tryAgain = async (next: object) => {
    await backend.dev('POST /dev/analysis/next', { ...next, seconds: 1 });
    await lines(page, /^半碗草莓.*点我重试$/).tap();
    await answer(page, '将使用这条记录的原文字内容重新识别。', '重新识别');
  };
  await tryAgain({ outcome: 'failed' });
  await button(page, '去识别记录').tap();
  await tryAgain({ outcome: 'done', foods: '草莓100克' });
  await expect(page.getByRole('heading', { name: '文字记录分析' })).toBeVisible();
  await button(page, '返回').last().tap();
  await expect(lines(page, /^半碗草莓.*等待记录$/)).toBeVisible();
  // The failure led back to the list, not to a second one.
  await page.goBack();
  await expect(tab(page, '首页')).toBeVisible();
});

test('a meal is recorded from its line, and never twice', async ({ page, backend, signIn }) => {
  const me = await signIn();
  for (const text of ['一碗番茄汤', '两个苹果']) await me.submitTextTask({ text });
  await backend.dev('POST /dev/analysis/finish');
  // Counted before either meal is recorded; the check near the end expects exactly two more, so a
  // meal saved twice would show.
  const { records = [] } = await me.getFoodRecordList(today);
  await openHistory(page);
  await more(page, '一碗番茄汤', /^快速记录到/);
  await page.getByRole('radio', { name: '晚餐' }).tap();
  await button(page, '确认记录到所选餐次').tap();
  await answer(page, '已快速记录到晚餐。');
  await expect(lines(page, /^一碗番茄汤.*已经记录$/)).toBeVisible();

  // This one has been recorded on another device since the list was loaded.
  const [apple] = (await me.listAnalyzeTasks({ search: '两个苹果', limit: 1 })).tasks!;
  // Saving through the client leaves the page unaware, so its line still offers to record the
  // meal. The last check expects lunch, which shows that the page's late attempt didn't replace
  // this record.
  const request = buildSaveFoodRecordRequestFromTask(apple!, { mealType: 'lunch', date: today });
  const { id } = await me.saveFoodRecord(request);
  await more(page, '两个苹果', /^快速记录到/);
  await button(page, '确认记录到所选餐次').tap();
  await answer(page, '这条记录之前已经保存。');
  await expect(lines(page, /^两个苹果.*已经记录$/)).toBeVisible();

  await button(page, '返回').tap();
  await button(page, '查看全部').tap();
  await expect(page.getByLabel(/^总摄入/)).toHaveAccessibleName(new RegExp(`记录 ${records.length + 2} 条$`));
  const [soup] = (await me.listAnalyzeTasks({ search: '一碗番茄汤', limit: 1 })).tasks!;
  expect((await me.getFoodRecordById(soup!.record_id!)).record.meal_type).toBe('dinner');
  expect((await me.getFoodRecordById(id)).record.meal_type).toBe('lunch');
});

test("what isn't a meal yet leads to where it is completed", async ({ page, backend, signIn }) => {
  const me = await signIn();
  await backend.dev('POST /dev/analysis/next', { outcome: 'needs_answers', foods: '米饭200克' });
  await me.submitAnalyzeTask({ image_url: `${backend.address}/pictures/apple.webp`, meal_type: 'lunch' });
  await backend.dev('POST /dev/analysis/finish');
  await openHistory(page);
  // Both entries of the sheet meet the same question. Putting it off leaves the line waiting, and
  // accepting it leads to the form.
  await more(page, '米饭', '收藏到我的餐食');
  await answer(page, '这次识别还在等你补充信息', '以后再说');
  await expect(lines(page, /^米饭.*等待记录$/).first()).toBeVisible();
  await more(page, '米饭', /^快速记录到/);
  await answer(page, '这次识别还在等你补充信息', '去补充');
  await expect(button(page, '提交确认并继续')).toBeVisible();
});

test('of the unrecorded ones, those that could be deleted go', async ({ page, signIn, fail }) => {
  await signIn();
  await openHistory(page);
  // The pattern leaves the number open, so this locator finds the button before and after its
  // count changes, and the final check covers any count.
  const link = button(page, /^一键删除 \d+ 条未记录任务$/);
  // The number comes from the label because it depends on the account's data. With 7 tasks and one
  // failing deletion, 6 are reported as gone and 1 remains for the second round.
  const count = Number(/\d+/.exec((await link.getAttribute('aria-label'))!)![0]);
  await fail('DELETE /api/analyze/tasks/{taskId}');
  await link.tap();
  await answer(page, `确定丢弃 ${count} 条未记录的任务吗？`, '丢弃');
  await answer(page, `已丢弃 ${count - 1} 条，另有 1 条未能丢弃`);
  await button(page, '一键删除 1 条未记录任务').tap();
  await answer(page, '确定丢弃 1 条未记录的任务吗？', '丢弃');
  await expect(link).toBeHidden();
});

test('pages that hold nothing to show are passed over', async ({ page, signUp }) => {
  const me = await signUp();
  await me.submitTextTask({ text: '一碗米饭' });
  // The meal was entered first and the 41 walks follow one by one, so the single line expected
  // below belongs to the oldest entry.
  for (let walk = 0; walk < 41; walk += 1)
    await me.createExerciseLog({ exerciseDesc: '散步十分钟', date: today });
  await openHistory(page);
  await expect(lines(page)).toHaveCount(1);
  await expect(lines(page, /^一碗米饭/)).toBeVisible();
});

test('without a network the list stays, and says so', async ({ page, backend, signIn, expectErrors }) => {
  expectErrors(/ERR_/);
  await signIn();
  await openHistory(page);
  // Set after the list has loaded, since openHistory would otherwise wait for lines that can't
  // come. The search typed next sends the request that is cut.
  await backend.dev('POST /dev/faults', { operation: TASKS, cut: true });
  await page.getByLabel('搜索识别记录').fill('面');
  const problem = page.getByRole('alert').filter({ hasText: '网络或服务暂时不可用' });
  await expect(problem).toBeVisible();
  await expect(lines(page).first()).toBeVisible();
  // The fault has to go before the retry, or that would be cut as well.
  await backend.dev('DELETE /dev/faults');
  await problem.getByRole('button').tap();
  await expect(problem).toBeHidden();
  // The retry must run the search that was typed, not just bring back the old list.
  await expect(lines(page, /^咖喱/)).toHaveCount(0);
});

test('a double tap does one thing: it opens, goes back, or deletes, and leaves the answer to be read', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openHistory(page);
  const twice = async (target: Locator) => {
    await target.scrollIntoViewIfNeeded();
    // Measured once for both taps, so the second lands on the same spot whatever lies there by
    // then.
    const { x, y, width, height } = (await target.boundingBox())!;
    const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    // Sent one after the other, a busy machine would make two single taps of them.
    await Promise.all([tap(), tap()]);
  };
  await twice(lines(page, /^苹果.*等待记录$/).first());
  await expect(page.getByRole('heading', { name: '识别结果' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // A shield lies over the page while it is new.
  await button(page, '返回').last().click({ trial: true });
  await twice(button(page, '返回').last());
  await expect(page.getByLabel('搜索识别记录')).toBeVisible();

  // A sheet may have gone between the two halves.
  await button(page, '更多操作，苹果').first().tap();
  const cancel = button(page, '取消识别记录操作');
  // A trial click waits until the button can be hit but doesn't press it, so the box is measured
  // once the sheet has come to rest.
  await cancel.click({ trial: true });
  const { x, y, height } = (await cancel.boundingBox())!;
  // Started before the tap and awaited after it; a watcher set up later could miss the sheet's
  // removal.
  const left = buttonsLeftBy(page, x + 20, y + height / 2);
  await cancel.tap();
  expect(await left).toBe(0);

  await more(page, '苹果', '删除识别记录');
  const sure = dialog(page, '删除后不可恢复').getByRole('button', { name: '删除', exact: true });
  await sure.click({ trial: true });
  await twice(sure);
  await answer(page, '识别记录已删除');
});

/** How many buttons lie around a point in the moment in which the last layer has gone. */
const buttonsLeftBy = (page: Page, x: number, y: number) =>
  page.evaluate(
    ([x, y]) =>
      new Promise<number>((resolve) => {
        // The observer is called right after the change to the document, before another tap can be
        // handled. If no dialog is ever removed, the promise stays open until the test times out.
        const watcher = new MutationObserver(() => {
          if (document.querySelector('[role=dialog]')) return;
          watcher.disconnect();
          // Seven points from 30 pixels above to 30 below allow for a finger that lands a little
          // off. A point outside the window yields null, hence the optional call below.
          const around = [-30, -20, -10, 0, 10, 20, 30].map((by) => document.elementFromPoint(x, y + by));
          resolve(around.filter((place) => place?.closest('[role=button], button')).length);
        });
        watcher.observe(document.body, { childList: true, subtree: true });
      }),
    [x, y] as const,
  );
