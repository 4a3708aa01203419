/*
 * Takes one standard food from a meal still waiting to be recorded through the form, a partly
 * failed picture upload and submission to a refusal. The journey is one chain: the backend can
 * refuse the proposal only after it was submitted, and the reason shows after the records are
 * refreshed.
 */
import { expect, test } from './fixtures';
import { answer, button, dialog, heading } from './locators';
import { chooseFiles, demoPicture } from './pictures';

const UPLOAD = 'POST /api/upload-analyze-image-file';

test('a standard food is proposed with photos, waits on top, and tells why it was refused', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await signIn();
  await page.goto('/analyze-history');
  await button(page, /^番茄牛腩饭.*等待记录$/).tap();
  await button(page, '上传公共食物库').tap();
  const types = dialog(page, '选择公共餐食类型');
  await expect(types.getByRole('button', { name: /^校园餐食，/ })).toBeVisible();
  await page.goBack();
  await expect(types).toHaveCount(0);
  await button(page, /^标准食物，/).tap();

  await button(page, '提交标准食物审核').tap();
  await expect(page.getByText('请填写食物名称')).toBeVisible();
  await expect(page.getByLabel('食物名称，必填')).toBeFocused();
  await page.getByLabel('食物名称，必填').fill('蒸山药');
  await page.getByLabel('热量/100g，必填').fill('57');
  await page.getByLabel('蛋白质/100g，必填').fill('1.9');
  await page.getByLabel('碳水/100g，必填').fill('12.4');
  await page.getByLabel('脂肪/100g，必填').fill('0');
  // A fat value of 0 counts as filled in, so the complaint that follows is about the missing
  // source or picture.
  await button(page, '提交标准食物审核').tap();
  await expect(page.getByText('来源说明和证据图片至少填写一项')).toBeVisible();

  // The fault strikes once, so of the two pictures chosen one is lost and the other stays, which
  // gives 1/5 below.
  await fail(UPLOAD);
  await button(page, '添加证据图片').tap();
  await chooseFiles(page, '从相册选择证据图片', ['shoe', 'mountain'].map(demoPicture));
  await expect(dialog(page, '部分图片上传失败')).toContainText('有 1 张图片未上传成功');
  await answer(page, '部分图片上传失败');
  await expect(page.getByText('证据图片（1/5）')).toBeVisible();
  await shot('contributions-filled');
  await button(page, '提交标准食物审核').tap();
  await answer(page, '已提交审核');
  // The emptied form shows that the proposal can't be sent again by accident.
  await expect(page.getByText('证据图片（0/5）')).toBeVisible();
  await expect(page.getByLabel(/^蒸山药，待审核/)).toBeVisible();

  await backend.dev('POST /dev/reviews', { approve: false, note: '请补充检测报告', kind: 'standard_food' });
  await button(page, '刷新贡献记录').tap();
  await expect(page.getByLabel(/^蒸山药，已驳回/)).toContainText('请补充检测报告');
  await shot('contributions-refused');
  // Coming back doesn't open again what the way here has opened.
  await page.goBack();
  await expect(heading(page, '选择要补充的食物类型')).toBeVisible();
  await expect(types).toHaveCount(0);
});
