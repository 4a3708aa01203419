/*
 * Takes the precise mode through its three kinds of input: two angles, a retake from a finished
 * result, and a short video. The page is worked by hand while calls to the dev routes of the
 * backend decide beforehand what the next analysis finds, so each of those calls has to come
 * before the tap that submits. Answers, notes and earlier results have to outlive refusals, a lost
 * connection and retakes. At the end of the first and the last test the API client checks what was
 * stored.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { writeFilm } from '../apps/backend/testing/writeFilm';
import { expect, test } from './fixtures';
import { answer, button, heading } from './locators';
import { chooseFiles, foodPicture } from './pictures';

/**
 * Two different pictures, because the page refuses the same file for both angles.
 */
const above = foodPicture('rice');
const aside = foodPicture('egg');

/**
 * The button is found by its accessible name, which stays the same while the visible text tells
 * what is missing or how much will be analysed.
 */
const submit = (page: Page) => page.getByRole('button', { name: '提交食物分析' });

/**
 * Fills both angles in order. The button text is checked in between, so a single photo is shown to
 * be not enough yet.
 */
async function chooseAngles(page: Page, first: string, second: string) {
  await chooseFiles(page, '相册：完整俯拍', first);
  await expect(page.getByRole('img', { name: '完整俯拍照片' })).toBeVisible();
  await expect(submit(page)).toHaveText('请补齐两个拍摄角度');
  await chooseFiles(page, '相册：约 45° 斜拍', second);
  await expect(submit(page)).toHaveText('分析 2 张');
}

async function openPrecisionMode(page: Page) {
  await page.goto('/');
  await button(page, '记录一餐').press('Enter');
  // The library opens together with the page.
  await chooseFiles(page, '相册上传', []);
  const mode = page.getByRole('radio', { name: '精准' });
  // The box is measured against the viewport, so this notices a shift whether it comes from the
  // layout or from scrolling. Rounding forgives fractions of a pixel.
  const place = async () => Math.round((await mode.boundingBox())!.y);
  const before = await place();
  await mode.tap();
  // More stands above it now, and it is still under the finger.
  await expect(page.getByText('双角度照片').first()).toBeAttached();
  expect(await place()).toBe(before);
}

test('two angles, a retake, two questions and a note lead to one result with the same foods', async ({
  page,
  backend,
  signIn,
  expectErrors,
  shot,
}) => {
  // The connection is cut on purpose further down, and requests that fail that way are reported by
  // the browser with an ERR_ code.
  expectErrors(/ERR_/);
  const me = await signIn();
  await openPrecisionMode(page);
  await chooseFiles(page, '相册：完整俯拍', above);
  // It is drawn anew first, which a busy machine takes its time for.
  await expect(button(page, '移除俯拍照片')).toBeVisible();
  await chooseFiles(page, '相册：约 45° 斜拍', above);
  await answer(page, '请选择不同角度');
  // Under another name it passes, until somebody looks at it.
  const copy = { name: 'copy.webp', mimeType: 'image/webp', buffer: readFileSync(above) };
  // The bytes are the same as above and only the name differs, so this choice gets past the page
  // and the analysis itself has to object.
  await chooseFiles(page, '相册：约 45° 斜拍', copy);
  await page.getByRole('radio', { name: '没有参考物' }).tap();
  await page.getByRole('textbox', { name: '文字补充' }).fill('在公司吃的');
  await page.getByRole('radio', { name: '晚加餐' }).tap();
  // Set before the tap that starts the analysis. The foods are named only here; the later calls
  // give just the time, and rice and pork still have to be in the result.
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克，红烧肉150克', seconds: 1 });
  await submit(page).tap();

  // Both photos were the same one.
  await expect(heading(page, '这组照片需要重拍')).toBeVisible();
  await shot('retake');
  await button(page, '按要求重拍').tap();
  await expect(page.getByRole('img', { name: '完整俯拍照片' })).toBeVisible();
  // Only one of the two angles is asked for again; the other photo stays as it was, and so do the
  // answers checked next.
  await expect(page.getByText('需补拍')).toHaveCount(1);
  await expect(page.getByRole('radio', { name: '没有参考物' })).toBeChecked();
  await expect(page.getByRole('textbox', { name: '文字补充' })).toHaveValue('在公司吃的');
  await shot('retake-capture');
  // The mode can't be changed in the middle of a retake: the page explains that the current
  // estimate goes on.
  await page.getByRole('radio', { name: '快速' }).tap();
  await expect(page.getByText('重拍会继续当前精准估计')).toBeVisible();
  await button(page, '知道了').tap();
  await chooseFiles(page, '相册：约 45° 斜拍', aside);
  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  await submit(page).tap();

  await expect(heading(page, '确认几个关键信息')).toBeVisible();
  await shot('questions');
  const goOn = button(page, '提交确认并继续');
  // Goes down to the last field first, which takes the open question out of sight. The check after
  // the tap then shows that the page leads back to it.
  await page.getByRole('textbox', { name: '其他补充（可选）' }).scrollIntoViewIfNeeded();
  await goOn.tap();
  await expect(page.getByText('请回答这个问题')).toBeInViewport();
  await page.getByRole('radio', { name: '浅碗 4cm' }).tap();
  await page.getByRole('textbox', { name: /^补充答案：红烧肉/ }).fill('大约 180 克');
  // The answers have to survive a failed submission: after the connection is back, the same button
  // is tapped without filling in anything again.
  await page.context().setOffline(true);
  await goOn.tap();
  await expect(page.getByText('提交精准确认失败')).toBeVisible();
  await page.context().setOffline(false);
  await button(page, '知道了').tap();
  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  await goOn.tap();

  await expect(heading(page, '识别结果')).toBeVisible();
  const weights = page.getByRole('textbox', { name: /^估算重量/ });
  // The analysis was given 200 g of rice and 150 g of pork. After the shallow bowl and the typed
  // 大约 180 克 the fields hold 150 and 180.
  await expect(weights.first()).toHaveValue('150');
  await expect(weights.last()).toHaveValue('180');
  // The note renames one food only; the rice has to stay beside the beef.
  await page.getByRole('textbox', { name: '精准估计补充说明' }).fill('不是红烧肉，是牛肉');
  await button(page, '一元硬币').tap();
  await shot('precision-card');
  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  await button(page, '提交补充信息').tap();
  await expect(button(page, '编辑牛肉')).toBeVisible();
  await expect(button(page, '编辑米饭')).toBeVisible();

  const [task, earlier] = (await me.listAnalyzeTasks({ limit: 2 })).tasks!;
  expect(task).toMatchObject({ payload: { meal_type: 'evening_snack', execution_mode: 'strict' } });
  // Retake, answers and note belong to one history group and take up one entry in the list. The
  // next entry therefore has to carry another key; the same key would mean that one meal is listed
  // twice.
  expect(earlier!.history_group_key).not.toBe(task!.history_group_key);
});

test('photos taken again lie above the result, which stays; the meal keeps its foods', async ({
  page,
  backend,
  signIn,
}) => {
  const me = await signIn();
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克，红烧肉150克' });
  const address = (name: string) => `${backend.address}/pictures/${name}.webp`;
  await me.submitAnalyzeTask({
    image_urls: [address('rice'), address('egg')],
    meal_type: 'lunch',
    execution_mode: 'strict',
  });
  // Ends the analysis that was just submitted through the client, so the history already has a
  // result to open.
  await backend.dev('POST /dev/analysis/finish');
  await page.goto('/analysis_history');
  await page.getByRole('button').filter({ hasText: '米饭' }).first().tap();
  // Marks this result: 200 plus 10 gives 210, a weight that the second analysis does not produce.
  // The checks below tell the two results apart by it.
  await button(page, '增加米饭重量10克').tap();

  // So does the camera.
  await chooseFiles(page, '重新拍照继续', []);
  await chooseAngles(page, above, aside);
  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  await submit(page).tap();
  await expect(heading(page, '识别结果')).toBeVisible();
  // The first result stays in the page underneath the new one, with buttons and fields of the same
  // names. Without the filter both would be counted.
  const foods = button(page, /^编辑/).filter({ visible: true });
  await expect(foods).toHaveText([/^米饭/, /^红烧肉/]);
  const weight = page.getByRole('textbox', { name: /^估算重量/ }).filter({ visible: true });
  await expect(weight.first()).not.toHaveValue('210');
  // Going back uncovers the first result, and the edited 210 has to be there still.
  await page.goBack();
  await expect(weight.first()).toHaveValue('210');
});

test('a short video is analysed by its own frames; others are refused in plain words', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const films = mkdtempSync(join(tmpdir(), 'velmora-films-'));
  // Writes a film of the given length and returns its path; the length is also the file name, so 5
  // gives 5.mp4.
  const film = (seconds: number) => {
    const file = join(films, `${seconds}.mp4`);
    writeFilm(file, seconds);
    return file;
  };
  // A text with the ending of a film: the ending alone must not get it accepted.
  const text = join(films, '菜单.mp4');
  writeFileSync(text, '米饭');

  const me = await signIn();
  await openPrecisionMode(page);
  await page.getByRole('radio', { name: '短视频' }).tap();
  await chooseFiles(page, '从相册选择', text);
  await expect(page.getByText('“菜单.mp4”不是可以播放的视频')).toBeVisible();
  await button(page, '知道了').tap();
  await chooseFiles(page, '从相册选择', film(5));
  await expect(page.getByText('已提取 3 个关键帧')).toBeVisible();
  await shot('video');

  // The one that is there stays.
  await chooseFiles(page, '替换视频', film(1));
  await expect(page.getByText('视频太短')).toBeVisible();
  await button(page, '知道了').tap();
  // The film of one second was refused, so the three frames of the five-second film are still the
  // ones to be sent.
  await expect(submit(page)).toHaveText('分析 3 个关键帧');
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克', outcome: 'done', seconds: 1 });
  await submit(page).tap();
  await expect(heading(page, '识别结果')).toBeVisible();
  const [task] = (await me.listAnalyzeTasks({ limit: 1 })).tasks!;
  expect(task).toMatchObject({ payload: { capture_protocol: 'video_keyframes_v1' } });
  // The frames taken in the page arrive as ordinary pictures of the task, one path for each.
  expect(task!.image_paths).toHaveLength(3);
  rmSync(films, { recursive: true });
});
