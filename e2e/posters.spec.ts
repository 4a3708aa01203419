/*
 * Shares a food record in three ways, as text, as a poster and as a link, and checks what the
 * receiver gets. The tests register a person of their own through newcomer and save one lunch of
 * rice through the API client, so the expected texts follow from that one item. The browser then
 * does the sharing: copied text is read from the clipboard, and a downloaded poster goes back into
 * the page, where its QR code is read. The API client also works beside the browser, to change
 * what others may see while somebody else is signed in there.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Download, Page } from '@playwright/test';
import type { FoodRecordItemPayload, VelmoraApiClient } from '@velmora/client';
import { apiPerson } from './apiPerson';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, heading, shownText } from './locators';
import { signInByHand } from './signingIn';

/**
 * Only the path is found here; lookAt hands it to the browser, where the library runs. An ES
 * module has no require of its own, so one is made from the address of this module.
 */
const qrReader = createRequire(import.meta.url).resolve('jsqr');

/**
 * These numbers come back in the expected texts: 232 kcal, 5g, 51g and 1g, and the weight of 200g.
 * Whoever changes them has to change the card text and the 232 on the day poster too.
 */
const rice: FoodRecordItemPayload = {
  name: '米饭',
  weight: 200,
  ratio: 100,
  intake: 200,
  nutrients: { calories: 232, protein: 5, carbs: 51, fat: 1 },
};

/**
 * Saves the rice as a lunch of today. The totals are sent as 0 while the tests expect 232 kcal, so
 * a page that merely repeated the sent totals would fail. Without image_path the record is sent
 * without a photo.
 */
const eat = (me: VelmoraApiClient, image_path?: string) =>
  me.saveFoodRecord({
    meal_type: 'lunch',
    items: [rice],
    image_path,
    date: today,
    entry_type: 'food_library',
    description: '',
    total_calories: 0,
    total_protein: 0,
    total_carbs: 0,
    total_fat: 0,
    total_weight_grams: 0,
  });

/**
 * Returns the login for the browser and a client that stays registered as the same person. That
 * client keeps acting as the owner after the browser has changed to another account.
 */
async function newcomer(backend: { address: string }) {
  const login = { phone: '13912345678', password: 'a-new-diary' };
  const { client } = apiPerson(backend.address);
  await client.registerWithPassword(login);
  return { login, client };
}

/**
 * The texts and the code on the poster are compared with this address letter by letter, the
 * api_env part included.
 */
const linkTo = (backend: { address: string }, id: string) =>
  `${backend.address}/share/food-record/${id}?api_env=local`;

/**
 * Runs inside the page, because the clipboard belongs to the browser; reading it needs the
 * clipboard-read permission granted below.
 */
const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

/** What a camera reads from the lower right of a poster, and the colour in the middle of its upper part. */
async function lookAt(page: Page, download: Download) {
  // Arguments of evaluate have to be serialisable, so the picture travels as base64 text and
  // becomes a data address on the other side.
  const file = readFileSync(await download.path()).toString('base64');
  // Has to come before evaluate, which finds jsQR on globalThis. A navigation drops the script
  // again, so it is added on every call.
  await page.addScriptTag({ path: qrReader });
  return page.evaluate(async (base64) => {
    const picture = new Image();
    picture.src = `data:image/png;base64,${base64}`;
    // Width and height are 0 until the picture is decoded, and the canvas takes its size from
    // them.
    await picture.decode();
    const { width, height } = picture;
    const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
    canvas.drawImage(picture, 0, 0);
    // The crop is a square of a third of the width. A picture of 900 by 1600 gives a side of 300,
    // cut from (600, 1300).
    const side = Math.round(width / 3);
    const corner = canvas.getImageData(width - side, height - side, side, side);
    const { jsQR } = globalThis as unknown as { jsQR: typeof import('jsqr').default };
    // Both coordinates come from the width: at a width of 900 the pixel is (450, 300), whatever
    // the height. The fourth value, alpha, is dropped.
    const [red = 0, green = 0, blue = 0] = canvas.getImageData(width / 2, width / 3, 1, 1).data;
    // jsQR gives null when it finds no code; code is then undefined, and the comparison in the
    // test fails instead of this function throwing.
    return { code: jsQR(corner.data, side, side)?.data, photo: [red, green, blue] };
  }, file);
}

async function downloaded(page: Page, name: string) {
  // The wait starts before the tap, or a quick download could be missed. It is not awaited here,
  // since nothing would ever tap the button then.
  const download = page.waitForEvent('download');
  await button(page, name).tap();
  return download;
}

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('a meal is shared from the home: as a card, when that fails as a text, and as a poster', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const { login } = await newcomer(backend);
  const me = await signIn(login);
  // The picture matters at the end of this test, where the poster has to show it instead of the
  // plain panel.
  const { id } = await eat(me, '/pictures/rice.webp');
  const link = linkTo(backend, id);
  await page.goto('/');
  await button(page, /午餐/).tap();
  await button(page, '分享这餐').tap();
  await shot('share-sheet');

  await button(page, '微信好友').tap();
  await answer(page, '浏览器里没有微信');
  expect(await copied(page)).toBe(`午餐饮食记录 · 232 kcal ${link}`);

  await button(page, '生成这餐的分享卡片').tap();
  // What stands in for WeChat needs the clipboard.
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('Not now'));
  });
  await button(page, '朋友圈').tap();
  await expect(page.getByText('微信分享不可用')).toBeVisible();
  // The replacement was set on the clipboard object itself and hid the method of its prototype.
  // Deleting it uncovers the real one, which the next way of sharing needs to copy its text.
  await page.evaluate(() => delete (navigator.clipboard as Partial<Clipboard>).writeText);
  await answer(page, '微信分享不可用', '用更多方式');
  await answer(page, '内容已复制');
  expect(await copied(page)).toBe(
    `午餐 · 232 kcal\n蛋白质 5g · 碳水 51g · 脂肪 1g\n食物明细:\n- 米饭 200g\n${link}\n来自 Velmora`,
  );

  await button(page, '生成这餐的分享卡片').tap();
  await button(page, '二维码海报').tap();
  await shot('record-poster');
  const poster = await downloaded(page, '分享海报');
  // The name keeps only letters, digits, underscores and hyphens of the id, 48 at the most: an id
  // like "a:b-1" would give "ab-1".
  expect(poster.suggestedFilename()).toBe(`velmora-record-${id.replace(/[^\w-]/g, '').slice(0, 48)}.png`);
  await answer(page, '已保存');
  const { code, photo } = await lookAt(page, poster);
  expect(code).toBe(link);
  // The panel that stands in for a missing photo.
  expect(photo).not.toEqual([0xe8, 0xec, 0xe7]);
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a copied link opens the record, the post, a plain sentence or the way in', async ({
  page,
  backend,
  signIn,
  expectErrors,
}) => {
  // Once the records are closed to others, the visit below is answered with 404, which the browser
  // reports in its console.
  expectErrors(/status of 404/);
  const { login, client: owner } = await newcomer(backend);
  const { id } = await eat(owner);
  await signIn(login);
  await page.goto(`/share/food-record/${id}`);
  await button(page, '生成这餐的分享卡片').tap();
  await button(page, '复制链接').tap();
  await answer(page, '链接已复制');
  const link = await copied(page);

  // The owner gets the page of the record, where it can be shared again; somebody else gets it as
  // a post.
  await page.goto(link);
  await expect(heading(page, '识别记录详情')).toBeVisible();
  await expect(button(page, '生成这餐的分享卡片')).toBeVisible();

  await signIn();
  await page.goto(link);
  await expect(heading(page, '动态详情')).toBeVisible();
  await expect(shownText(page, '米饭').first()).toBeVisible();

  // The browser is signed in as another person by now, so the owner's own client makes the change.
  await owner.updateUserProfile({ public_records: false });
  await page.goto(link);
  await expect(page.getByText('这条饮食记录不存在或已被删除')).toBeVisible();
  await expect(page.getByText('暂无记录详情')).toBeVisible();
  await signIn(login);
  await page.goto(link);
  await button(page, '生成这餐的分享卡片').tap();
  await expect(page.getByText('你的饮食记录没有公开，别人打不开链接和海报上的二维码。')).toBeVisible();

  await owner.updateUserProfile({ public_records: true });
  // Forgets the sign-in, so the link first leads to the sign-in page. After that the post has to
  // open by itself, without a second visit to the link.
  await page.evaluate(() => localStorage.clear());
  await page.goto(link);
  await signInByHand(page);
  await expect(heading(page, '动态详情')).toBeVisible();
});

test('the poster of a day tells what the list tells, also after a food was changed', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const { login } = await newcomer(backend);
  const me = await signIn(login);
  const { id } = await eat(me);
  const profile = await me.getUserProfile();
  // The poster of a day carries an invitation instead of the link to a record, so the expected
  // code is fetched for the same person.
  const { invite_code } = await me.getInviteProfile(profile.id!);
  await page.goto('/');
  await button(page, '查看全部').tap();
  const poster = page.getByRole('dialog').filter({ hasText: '分享饮食记录' });
  await button(page, '分享今日饮食').tap();
  // The daily goal after the slash is left open, because only the eaten part follows from the
  // rice.
  await expect(poster.getByText(/^232 \/ \d+ kcal$/)).toBeVisible();
  await shot('day-poster');
  const { code } = await lookAt(page, await downloaded(page, '分享今日饮食图片'));
  expect(code).toBe(`velmora://invite?fi=${invite_code}`);
  await answer(page, '已保存');
  await button(page, '关闭分享饮食记录').tap();
  await expect(poster).toBeHidden();

  await button(page, /^午餐，.*查看记录详情$/).tap();
  await button(page, '修改这条饮食记录').tap();
  await page.getByRole('dialog').getByLabel('热量 kcal').fill('400');
  await button(page, '保存记录修改').tap();
  await answer(page, '已保存');
  await page.goBack();
  await button(page, '分享今日饮食').tap();
  await expect(poster.getByText(/^400 \/ \d+ kcal$/)).toBeVisible();
  expect((await downloaded(page, '保存今日饮食图片')).suggestedFilename()).toBe(`velmora-daily-${today}.png`);
  // Only the energy of the one food was edited; the stored total has to follow it from 232 to 400.
  expect((await me.getFoodRecordById(id)).record.total_calories).toBe(400);
});
