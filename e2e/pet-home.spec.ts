/*
 * Chooses, renames and hides the companion and lets it grow, and checks that the other pages show
 * the same one. openPetHome leads to its page, and face reads the address of the picture on the
 * visible page, which is how two places are compared. Uploads, storage and loading are made to
 * fail in turn, and each time the page must not pretend that it worked.
 */
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { answer, button, heading } from './locators';

const portrait = join(import.meta.dirname, '../apps/backend/demo/pictures/rabbit.webp');

/**
 * Starts from a page with the tab bar and ends when the look section is visible, for a newcomer as
 * well as for an old user.
 */
async function openPetHome(page: Page) {
  await page.getByRole('tab', { name: /我的/ }).tap();
  await button(page, '我的宠物').tap();
  await expect(heading(page, '外观换装')).toBeVisible();
}

/** The address of the companion's picture on the page that is shown. */
const face = (page: Page, name = '禾禾') =>
  page
    .getByRole('img', { name: new RegExp(`^${name}，`) })
    .filter({ visible: true })
    .first()
    .locator('img')
    .first()
    .getAttribute('src');

test('a newcomer chooses one of three looks, and a recorded meal lets the companion grow, once', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const login = { phone: '13912345678', password: 'a-new-friend' };
  await apiPerson(backend.address).client.registerWithPassword(login);
  const me = await signIn(login);
  await page.goto('/');
  await openPetHome(page);
  await expect(page.getByText('记录一餐，就能领取今天的经验')).toBeVisible();
  await shot('pet-newcomer');
  // The three looks are taken from the API, so the test need not know which ones are offered. The
  // second is chosen, so a page that simply takes the first would be caught.
  const offered = (await me.getPetSummary()).pet!.selection_candidates!;
  await button(page, `选择伙伴${offered[1]!.name}`).tap();
  await answer(page, '宠物已选择');
  await expect(heading(page, '三选一伙伴')).toBeHidden();
  expect(await face(page)).toBe(offered[1]!.pixel_avatar_url);

  // The meal is stored past the page, which does not learn of it. Leaving and entering again makes
  // it load the growth anew.
  await me.saveManualFoodRecord({ item: { title: '米饭', calories: 116 }, mealType: 'lunch' });
  await page.goBack();
  await button(page, '我的宠物').tap();
  await button(page, '领取 +20 经验').tap();
  await answer(page, '领取成功');
  await expect(page.getByText('今天的经验已领取，明天见')).toBeVisible();
  // The 20 points just claimed, out of the 50 shown as the goal.
  await expect(page.getByText('20 / 50')).toBeVisible();
  await page.reload();
  // face reads the address once, and the picture may still be on its way after a reload, so it is
  // asked for repeatedly.
  await expect.poll(() => face(page)).toBe(offered[1]!.pixel_avatar_url);
  await openPetHome(page);
  await expect(page.getByText('今天的经验已领取，明天见')).toBeVisible();
});

test('a new look, a pixel picture under a new name and a built-in look are met on the home tab and in the chat', async ({
  page,
  signIn,
  fail,
  shot,
}) => {
  await signIn();
  await page.goto('/');
  await openPetHome(page);
  await button(page, '随机换外观').tap();
  await answer(page, '随机换外观', '立即更换');
  await answer(page, '外观已更新');
  await expect.poll(() => face(page)).toContain('/companions/');
  await shot('pet-rerolled');

  // With a name it types it; without one it expects the name of the attempt before to be still
  // there. The call without a name therefore has to come second.
  const portray = async (name?: string) => {
    await button(page, '生成专属像素分身').tap();
    if (name) await page.getByPlaceholder('请输入宠物名字').fill(name);
    else await expect(page.getByPlaceholder('请输入宠物名字')).toHaveValue('小像素');
    await shot('pet-name');
    await answer(page, '给像素伙伴取名', '下一步');
    // The wait for the file dialog is set up before the press that opens it and is awaited after,
    // or the event could slip by.
    const chooser = page.waitForEvent('filechooser');
    await answer(page, '生成像素分身', '继续选择');
    await (await chooser).setFiles(portrait);
  };
  await fail('POST /api/pet/pixel-avatar', { status: 503 });
  await portray('小像素');
  await answer(page, '生成像素分身失败');
  await portray();
  await expect(heading(page, '专属像素分身已生成')).toBeVisible();
  await shot('pet-pixels');
  const made = await face(page, '小像素');
  // A picture of one's own lies under /uploads/, unlike the built-in looks under /companions/.
  expect(made).toContain('/uploads/');
  await button(page, '回首页看看').tap();
  await expect.poll(() => face(page, '小像素')).toBe(made);

  await openPetHome(page);
  await button(page, '选择伙伴火火').tap();
  await answer(page, '宠物已选择');
  await expect(button(page, '当前伙伴火火')).toBeVisible();
  await button(page, '和小像素聊天').tap();
  await expect(heading(page, '和小像素聊聊')).toBeVisible();
  // The look is now the built-in one while the given name stays, so the picture is still sought
  // under 小像素.
  expect(await face(page, '小像素')).toContain('mipo-01');
  await page.goBack();
  await page.goBack();
  await page.getByRole('tab', { name: /首页/ }).tap();
  await expect.poll(() => face(page, '小像素')).toContain('mipo-01');
});

test('the companion leaves the home tab only when that could be stored', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/');
  await openPetHome(page);
  const shown = page.getByRole('switch', { name: '首页成长伙伴' });
  // Breaks the next write to storage and no later one: the replacement puts the original back
  // before it throws. It is installed right before the tap so that this tap's write is the one
  // that fails.
  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = () => {
      Storage.prototype.setItem = setItem;
      throw new Error('full');
    };
  });
  await shown.tap();
  await answer(page, '首页展示没有保存');
  // The switch must return to what is stored, or the page would show a choice that a reload
  // undoes.
  await expect(shown).toBeChecked();
  await shown.tap();
  await answer(page, '首页宠物已隐藏');
  await page.goBack();
  await page.getByRole('tab', { name: /首页/ }).tap();
  await expect(button(page, '和禾禾聊聊')).toBeHidden();
});

test('growth that could not be loaded is not shown as none', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await signIn();
  await page.goto('/');
  await page.getByRole('tab', { name: /我的/ }).tap();
  // The fault lasts until it is deleted below, so repeated loading cannot get past it before the
  // message is checked.
  await fail('GET /api/pet/summary', { times: Infinity });
  await button(page, '我的宠物').tap();
  await expect(page.getByText('获取成长伙伴失败')).toBeVisible();
  // Level 1 is what a companion without growth would show; the real level, 5, appears after the
  // retry.
  await expect(page.getByText('Lv.1')).toBeHidden();
  await shot('pet-failed');
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').tap();
  await expect(page.getByText('Lv.5')).toBeVisible();
});
