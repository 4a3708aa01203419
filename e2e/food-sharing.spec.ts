import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button } from './locators';
import { foodPicture } from './pictures';

const answer = (page: Page, title: string, choice: string) =>
  page
    .getByRole('dialog')
    .filter({ hasText: title })
    .getByRole('button', { name: choice, exact: true })
    .tap();
const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).tap();

async function openForm(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: /我的/ }).tap();
  await button(page, '公共食物库').tap();
  await button(page, '分享公共食物').tap();
}

async function addPhotos(page: Page, what: string, ...foods: string[]) {
  await button(page, what).tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从相册选择').tap();
  await (await chooser).setFiles(foods.map(foodPicture));
}

test('a dish from a restaurant is shared with photos and a place that was searched for', async ({
  page,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openForm(page);
  await addPhotos(page, '添加食物图片', 'almond', 'apple');
  await page.getByLabel('食物名称').fill('鸡胸能量碗');
  await page.getByLabel('热量 kcal').last().fill('486');
  await choose(page, '4 星');
  await button(page, '发布到公共库').tap();
  await answer(page, '请补充外食位置', '知道了');

  await button(page, '搜索地址').tap();
  await page.getByPlaceholder('输入商家名 / 地名搜索').fill('绿野轻食');
  await button(page, '搜索').tap();
  await page
    .getByRole('radio', { name: /^绿野轻食/ })
    .first()
    .tap();
  await shot('location-search');
  await button(page, '使用该位置').tap();

  // The same form, with all that was typed.
  await expect(page.getByLabel('食物名称')).toHaveValue('鸡胸能量碗');
  await expect(page.getByLabel('商家名称（可选）')).toHaveValue(/绿野轻食/);
  await expect(page.getByText('已定位')).toBeVisible();
  await shot('share-food');
  await button(page, '发布到公共库').tap();
  await answer(page, '确认提交', '确定提交');
  await expect(page.getByText('商家信息')).toBeVisible();

  const [shared] = (await me.listMyPublicFoods()).list ?? [];
  expect(shared).toMatchObject({ food_name: '鸡胸能量碗', total_calories: 486, taste_rating: 4 });
  expect(shared?.image_paths).toHaveLength(2);
  expect(shared?.latitude).toBeGreaterThan(0);

  // Nothing is left that could be published twice.
  await page.goBack();
  await expect(button(page, '分享公共食物')).toBeVisible();
});
