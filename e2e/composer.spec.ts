/*
 * Takes one community post through its whole life: draft, reload, publishing, editing and
 * deletion. The same title and energy fields serve the draft and the later edit, so their locators
 * are used throughout. The client changes the account's visibility along the way and confirms at
 * the end that the post is gone from the backend.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answer, back, button, dialog, shownText, tab } from './locators';
import { chooseFiles, foodPicture } from './pictures';

const pictures = ['rice', 'tomato-eggs'].map(foodPicture);
const UPLOAD = 'POST /api/community/posts/upload-image';

async function openComposer(page: Page) {
  await tab(page, '圈子').tap();
  await button(page, '发布').tap();
}

async function addPictures(page: Page, files: string[]) {
  await button(page, '添加动态图片').tap();
  await chooseFiles(page, '从相册选择', files);
}

test('a draft with two pictures outlives a reload, becomes a post, is edited and deleted', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  await page.goto('/');
  await openComposer(page);
  const title = page.getByRole('textbox', { name: '动态标题，可选' });
  await expect(button(page, '发布动态')).toBeDisabled();

  // Hits one of the two uploads. The other picture is kept, so adding a single one afterwards
  // makes two.
  await fail(UPLOAD);
  await addPictures(page, pictures);
  await expect(dialog(page, '部分图片上传失败')).toContainText('1 张已上传，1 张失败，可继续补充。');
  await answer(page, '部分图片上传失败');
  await addPictures(page, pictures.slice(0, 1));
  await expect(page.getByLabel('已添加 2 张图片，最多 3 张')).toBeVisible();
  await title.fill('周四的番茄炒蛋');
  await button(page, '保存动态草稿').tap();
  await answer(page, '草稿仅保存在本设备');
  await answer(page, '草稿已保存');
  // Everything is saved at this point, so leaving raises no question. After the title is changed
  // further down, the same step asks first.
  await back(page);
  await expect(title).toHaveCount(0);

  await page.reload();
  await openComposer(page);
  await expect(title).toHaveValue('周四的番茄炒蛋');
  await expect(button(page, '预览第 2 张动态图片')).toBeVisible();
  await title.fill('周四的番茄炒蛋，加了糖');
  await back(page);
  await answer(page, '退出动态编辑？', '继续编辑');
  await page.getByRole('switch', { name: '展示营养信息' }).tap();
  const energy = page.getByRole('textbox', { name: '热量，单位kcal' });
  // One above the limit of 20000. The message is awaited after the field loses focus, and
  // publishing stays barred until the value is corrected.
  await energy.fill('20001');
  await energy.blur();
  await expect(page.getByText('热量不能超过 20000kcal')).toBeVisible();
  await expect(button(page, '发布动态')).toBeDisabled();
  await energy.fill('210');
  await shot('composer-filled');
  // Set before publishing, as the notice that follows tells that nobody else can see the post.
  await me.updateUserProfile({ public_records: false });
  await button(page, '发布动态').tap();
  await answer(page, '目前只有自己能看到');

  await shownText(page, '周四的番茄炒蛋，加了糖').tap();
  await button(page, '更多动态操作').tap();
  await button(page, '编辑动态').tap();
  await expect(energy).toHaveValue('210');
  await button(page, '移除第 2 张动态图片').tap();
  await title.fill('周四的番茄炒蛋，少糖');
  await button(page, '保存动态修改').tap();
  await answer(page, '已保存');
  await expect(button(page, '预览动态图片 1，共 1 张')).toBeVisible();
  await expect(page.getByText('周四的番茄炒蛋，少糖').filter({ visible: true })).toBeVisible();

  await button(page, '更多动态操作').tap();
  await button(page, '删除动态').tap();
  await answer(page, '删除动态', '删除');
  await answer(page, '已删除');
  await expect(page.getByText('周四的番茄炒蛋，少糖')).toHaveCount(0);
  // Narrows the feed to this person's own posts, so that the title is looked for where it would
  // stand.
  const { id } = await me.getUserProfile();
  const { list } = await me.communityGetFeed({ params: { author_id: id, content_type: 'circle_post' } });
  expect(list?.map(({ record }) => record.title)).not.toContain('周四的番茄炒蛋，少糖');

  // The draft went with the post that was made of it.
  await button(page, '发布').tap();
  await expect(title).toHaveValue('');
});
