/*
 * Follows one picture after another through the classifier and checks that a verdict is shown just
 * as long as its picture is. The backend's dev calls plan an answer, delay one or make one fail,
 * and each is set before the tap that sends the request.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answer, button, heading } from './locators';
import { chooseFiles, foodPicture } from './pictures';

const verdict = (page: Page) => page.getByRole('status').filter({ hasText: '识别结果' });
const CLASSIFY = 'POST /api/analyze/goose-duck-chicken';

async function choosePicture(page: Page, opener: string, name: string) {
  await button(page, opener).tap();
  await chooseFiles(page, '从相册选择', foodPicture(name));
}

test('judges a leg, and never shows the answer of a picture that is gone', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await signIn();
  await page.goto('/');
  await button(page, /鹅腿、鸭腿，还是鸡腿/).tap();
  await expect(heading(page, '鹅鸭鸡识别')).toBeVisible();
  await button(page, '开始专线识别').tap();
  await answer(page, '请先上传一张图片');

  const plan = (result: object) =>
    backend.dev('POST /dev/analysis/next', { kind: 'goose_duck_chicken', result });
  await choosePicture(page, '上传要识别的图片', 'apple');
  // The planned confidence of 0.86 must appear as 86%.
  await plan({ species: 'duck', confidence: 0.86 });
  await button(page, '开始专线识别').tap();
  await expect(verdict(page)).toContainText('鸭腿置信度 86%');
  await shot('classifier-answer');

  // The second picture is swapped while it is looked at, and its answer comes late.
  await choosePicture(page, '换一张图片', 'banana');
  await expect(verdict(page)).toBeHidden();
  await backend.dev('POST /dev/faults', { operation: CLASSIFY, delay_ms: 1500, times: 1 });
  // Listening starts before the tap, or the response could pass unnoticed.
  const late = page.waitForResponse(/goose-duck-chicken/);
  await button(page, '开始专线识别').tap();
  await expect(button(page, '开始专线识别')).toBeDisabled();
  await choosePicture(page, '换一张图片', 'almond');
  await expect(button(page, '开始专线识别')).toBeEnabled();
  // Waits for the whole late answer. Checking earlier would prove nothing, since no verdict could
  // have appeared yet.
  await (await late).finished();
  await expect(verdict(page)).toBeHidden();

  // A failure leaves picture and clue for the next try.
  await page.getByRole('textbox', { name: '补充线索' }).fill('摊主说是鹅腿');
  await fail(CLASSIFY, { status: 503 });
  await button(page, '开始专线识别').tap();
  await answer(page, '专线识别失败');
  // Nothing is chosen again here, so the retry relies on the kept picture.
  await button(page, '开始专线识别').tap();
  await expect(verdict(page)).toContainText('鹅腿');
  await button(page, '移除图片').tap();
  await expect(verdict(page)).toBeHidden();
});
