/*
 * Follows a meal from chosen photos through upload and waiting to its result. `choosePhotos`
 * brings a test to the filled form, and `submitButton` starts the analysis. How the backend's
 * analysis ends and how long it takes is set through its `/dev` operations, which must be called
 * before submitting. A long duration holds the task open until `/dev/analysis/finish`, so that a
 * test can look at the waiting page without a race. What the page can't show, such as the number
 * of tasks, is read through the client that `signIn` returns.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page, Response } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, heading, tab } from './locators';
import { chooseFiles } from './pictures';

/**
 * The backend's own food pictures serve as photos. The test of ten photos needs at least ten files
 * here, as it also uses `pictures[9]`.
 */
const folder = join(import.meta.dirname, '../apps/backend/food/pictures');
const pictures = readdirSync(folder)
  .slice(0, 10)
  .map((name) => join(folder, name));

const UPLOAD = 'POST /api/upload-analyze-image-file';
/**
 * Found by its accessible name, which stays the same while the visible text changes with the
 * number of photos, as in 分析 3 张.
 */
const submitButton = (page: Page) => page.getByRole('button', { name: '提交食物分析' });
const photos = (page: Page) => page.getByRole('img', { name: /^待识别食物图片/ });

/** From the home to the photos of a meal. The library opens together with the page. */
async function choosePhotos(page: Page, files: Parameters<typeof chooseFiles>[2] = pictures[0]!) {
  await page.goto('/');
  await button(page, '记录一餐').press('Enter');
  await chooseFiles(page, '相册上传', files);
}

test('three photos are analysed as chosen, by keyboard alone', async ({ page, backend, signIn, shot }) => {
  const me = await signIn();
  // The count before submitting is the base for the check at the end that one task was added.
  const { count } = await me.getAnalyzeTaskCount();
  await choosePhotos(page, pictures.slice(0, 3));
  await expect(photos(page)).toHaveCount(3);
  await expect(submitButton(page)).toHaveText('分析 3 张');
  await page.getByRole('radio', { name: '快速' }).press('Space');
  await page.getByRole('radio', { name: /^标准库校准/ }).press('Space');
  await page.getByRole('switch', { name: '多视角辅助' }).press('Space');
  await page.getByRole('radio', { name: '早加餐' }).press('Enter');
  const note = page.getByRole('textbox', { name: '文字补充' });
  await note.tap();
  // A keyboard takes half of the page, which scrolls by itself to where one types.
  await page.setViewportSize({ width: 390, height: 500 });
  await page.keyboard.type('rice big', { delay: 100 });
  await page.setViewportSize({ width: 390, height: 844 });
  await shot('capture');

  // Ten minutes is far longer than the test waits, so the task stays open until it is finished by
  // hand below.
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克，两个鸡蛋', seconds: 600 });
  // Both come before the page can show that it is busy.
  await submitButton(page).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(heading(page, '禾屿正在看这餐')).toBeVisible();
  await expect(page.getByText('任务处理')).toBeVisible();
  await shot('waiting');
  await backend.dev('POST /dev/analysis/finish');
  await expect(heading(page, '识别结果')).toBeVisible();
  await expect(page.getByText('米饭', { exact: true }).filter({ visible: true })).toBeVisible();

  // Two clicks came in one go, yet the count may rise by one. This is what shows that the second
  // click was ignored.
  expect((await me.getAnalyzeTaskCount()).count).toBe(count + 1);
  const [task] = (await me.listAnalyzeTasks({ limit: 1 })).tasks!;
  expect(task!.image_paths).toHaveLength(3);
  // Each choice made by key above must arrive in the task: 快速 as `fast`, 标准库校准 as
  // `ai_then_db_exact`, the switch as `is_multi_view`, 早加餐 as `morning_snack`, and the note
  // unchanged.
  expect(task!.payload).toMatchObject({
    execution_mode: 'fast',
    analysis_engine: 'ai_then_db_exact',
    is_multi_view: true,
    meal_type: 'morning_snack',
    additional_context: 'rice big',
  });
  // The waiting page is gone, and so is the one before it.
  await page.goBack();
  await expect(tab(page, '首页')).toBeVisible();
});

test('the next meal starts with the last choices, also while the health profile loads', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await choosePhotos(page);
  // Locators search anew at each use, so these two also serve for the second visit to the form.
  const engine = page.getByRole('radio', { name: /^标准库校准/ });
  const suggestsShare = page.getByRole('switch', { name: 'AI摄入比例' });
  await engine.tap();
  await expect(engine).toBeChecked();
  // This switch starts on, so one tap turns it off, and off is what the next meal must show.
  await suggestsShare.tap();
  await page.goBack();
  // The profile's answer is held back for a minute, so the choices checked below can't come from
  // it.
  await backend.dev('POST /dev/faults', { operation: 'GET /api/user/health-profile', delay_ms: 60_000 });
  await button(page, '记录一餐').tap();
  await page.getByRole('button', { name: '相册上传' }).tap();
  await expect(engine).toBeChecked();
  await expect(suggestsShare).not.toBeChecked();
});

test('a lost connection costs no photo and no choice; one tap sends the rest', async ({
  page,
  backend,
  signIn,
  expectErrors,
}) => {
  expectErrors(/ERR_FAILED/);
  await signIn();
  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  const uploads: string[] = [];
  await page.route('**/api/upload-analyze-image-file', (route) => {
    uploads.push(route.request().method());
    // Only the second request is cut off; the first and the later ones reach the backend.
    return uploads.length === 2 ? route.abort() : route.continue();
  });
  await choosePhotos(page, pictures.slice(0, 3));
  await page.getByRole('radio', { name: '晚加餐' }).tap();
  await submitButton(page).tap();
  await expect(page.getByText('文件上传失败，请检查网络后重试')).toBeVisible();
  await page.getByRole('button', { name: '知道了' }).tap();
  // After the failure the form must stand as it was, with the photos and the meal still chosen.
  await expect(photos(page)).toHaveCount(3);
  await expect(page.getByRole('radio', { name: '晚加餐' })).toBeChecked();

  await submitButton(page).tap();
  await expect(heading(page, '识别结果')).toBeVisible();
  // The one that had arrived wasn't sent again.
  expect(uploads).toHaveLength(4);
});

test('who leaves during the upload has nothing analysed', async ({ page, backend, signIn }) => {
  const me = await signIn();
  const { count } = await me.getAnalyzeTaskCount();
  await choosePhotos(page);
  // The delay keeps the upload under way long enough to leave the page during it.
  await backend.dev('POST /dev/faults', { operation: UPLOAD, delay_ms: 1000 });
  // Listening starts before the tap, so the answer can't slip by. It is awaited after leaving,
  // because the analysis would follow the upload.
  const uploaded = page.waitForResponse('**/api/upload-analyze-image-file');
  await submitButton(page).tap();
  await expect(submitButton(page)).toBeDisabled();
  await page.goBack();
  await uploaded;
  await tab(page, /^我的/).tap();
  // Another page has loaded by now, which gives a wrongly started analysis time to show up in the
  // count.
  await expect(page.getByRole('button', { name: '退出登录' })).toBeVisible();
  expect((await me.getAnalyzeTaskCount()).count).toBe(count);
});

test('of ten photos five are kept; what is no photo is refused', async ({ page, signIn }) => {
  await signIn();
  const note = { name: '菜单.txt', mimeType: 'text/plain', buffer: Buffer.from('米饭') };
  await choosePhotos(page, [note]);
  await expect(page.getByText('“菜单.txt”不是可以识别的图片')).toBeVisible();
  await page.getByRole('button', { name: '知道了' }).press('Enter');
  // The refused file must not count as a photo, so there is nothing to submit.
  await expect(submitButton(page)).toBeDisabled();

  await chooseFiles(page, '相册', pictures.slice(0, 10));
  await expect(photos(page)).toHaveCount(5);
  // At five photos the button for adding is hidden. Removing one brings it back, which the next
  // choice relies on.
  await expect(page.getByRole('button', { name: '添加食物图片' })).toBeHidden();
  await page.getByRole('button', { name: '移除第 5 张图片' }).tap();
  await chooseFiles(page, '添加食物图片', pictures[9]!);
  await expect(photos(page)).toHaveCount(5);
});

// Makes one test for each outcome, with the title and advice that belong to it. The outcome also
// names the screenshot, so the three don't overwrite each other.
for (const [outcome, title, advice] of [
  ['failed', '分析没有成功', '识别服务繁忙，请稍后重试。'],
  ['refused', '内容审核未通过', '照片里没有找到食物。请拍下整份餐食后重新提交。'],
  ['timed_out', '分析用时过长', '这次识别用时过长，请重新识别。'],
] as const) {
  test(`an analysis that ends as ${outcome} says so and leads on`, async ({
    page,
    backend,
    signIn,
    shot,
  }) => {
    await signIn();
    await backend.dev('POST /dev/analysis/next', { outcome, seconds: 1 });
    await choosePhotos(page);
    await submitButton(page).tap();
    await expect(heading(page, title)).toBeVisible();
    await expect(page.getByText(advice)).toBeVisible();
    await shot(`outcome-${outcome}`);
    await page.getByRole('button', { name: '回到首页' }).press('Enter');
    await expect(tab(page, '首页')).toBeVisible();
  });
}

test('the wait goes on when the network is back', async ({ page, backend, signIn, expectErrors, shot }) => {
  expectErrors(/ERR_/);
  await signIn();
  // Four seconds leave time to cut the connection while the task is still running.
  await backend.dev('POST /dev/analysis/next', { seconds: 4 });
  await choosePhotos(page);
  await submitButton(page).tap();
  await expect(page.getByText('任务处理')).toBeVisible();
  await page.context().setOffline(true);
  await expect(page.getByText('任务网络波动')).toBeVisible();
  await expect(heading(page, '暂时连不上任务')).toBeVisible();
  await shot('unreachable');
  // Nothing is tapped after this: the page has to resume asking and reach the result by itself.
  await page.context().setOffline(false);
  await expect(heading(page, '识别结果')).toBeVisible();
});

test('auto-record outlasts leaving, and the meal is in the diary once', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  // The task must still be open while the test leaves, returns and leaves again, so it ends when
  // told to.
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克，两个鸡蛋', seconds: 600 });
  await choosePhotos(page);
  await page.getByRole('radio', { name: '晚加餐' }).tap();
  await submitButton(page).tap();
  // The switch names the meal it will record, so finding it also shows that the choice of 晚加餐 was
  // carried over.
  const autoRecord = page.getByRole('switch', { name: '完成后自动记入夜间加餐' });
  await autoRecord.press('Space');
  await expect(page.getByText('本次已开启，离开页面也会继续')).toBeVisible();
  await shot('auto-record');
  await page.getByRole('button', { name: '先离开，稍后查看' }).press('Enter');

  // Back to the same task: its switch stands as it was left.
  await button(page, /我还在认真识别/).tap();
  await expect(autoRecord).toBeChecked();
  await button(page, '识别记录').tap();
  await expect(heading(page, '识别记录')).toBeVisible();
  // The analysis finishes while the page shows the records, so the recording can't depend on the
  // waiting page being in view.
  await backend.dev('POST /dev/analysis/finish');
  const [task] = (await me.listAnalyzeTasks({ limit: 1 })).tasks!;
  expect(task).toMatchObject({ status: 'done', is_recorded: true });
  // The diary is read for the date stored in the task, and its entries are matched by `record_id`.
  // Other meals of that day don't disturb the check, while a double entry under that id or a
  // missing one fails it.
  const { records = [] } = await me.getFoodRecordList(task!.payload!.date!);
  expect(records.filter(({ id }) => id === task!.record_id)).toHaveLength(1);
});

test('under another page the wait ends in its own place', async ({ page, backend, signIn }) => {
  await signIn();
  await backend.dev('POST /dev/analysis/next', { seconds: 600 });
  await choosePhotos(page);
  await submitButton(page).tap();
  await button(page, '识别记录').tap();
  await expect(heading(page, '识别记录')).toBeVisible();

  await backend.dev('POST /dev/analysis/finish');
  // Matches the address of a single task, which ends in an id of 30 or more characters such as a
  // 36-character UUID; the address of a list doesn't fit. The body must also say that the task is
  // done.
  const isDone = async (answer: Response) =>
    /tasks\/[\w-]{30,}$/.test(answer.url()) && (await answer.text()).includes('"status":"done"');
  await page.waitForResponse(isDone);
  // The result is known by now, but the page on top must stay where it is.
  await expect(heading(page, '识别记录')).toBeVisible();
  await page.goBack();
  // The result has taken the place of the waiting page beneath, so the next step back leads
  // straight home.
  await expect(heading(page, '识别结果')).toBeVisible();
  await page.goBack();
  await expect(tab(page, '首页')).toBeVisible();
});
