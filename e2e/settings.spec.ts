/*
 * Works through the settings pages of a signed-in person and checks what a switch or a saved time
 * leads to. The way there is openSetting, which loads the root page anew, so a page opened a
 * second time shows what was stored. Switches are found by their exact accessible name. Two of the
 * tests also ask the backend through an API client, because a page that merely looks right would
 * pass otherwise.
 */
import type { Page } from '@playwright/test';
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { answer, button } from './locators';

async function openSetting(page: Page, title: string) {
  await page.goto('/');
  await page.getByRole('tab', { name: /^我的/ }).tap();
  await button(page, title).tap();
}

const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });

test('a diary that is hidden stays so, and its meals leave the feed of others', async ({
  page,
  backend,
  signIn,
  fail,
}) => {
  const me = await signIn();
  const { id } = await me.getUserProfile();
  const { client: neighbour } = apiPerson(backend.address);
  await neighbour.registerWithPassword({ phone: '13912345678', password: 'correct horse' });
  // A function, so that the feed is asked anew at each call. A missing list gives undefined, which
  // fails both expectations and cannot pass for zero.
  const mealsOfMine = async () =>
    (await neighbour.communityGetPublicFeed({ limit: 20, params: { author_id: id } })).list?.length;
  // Without meals to begin with, the zero after hiding would prove nothing.
  expect(await mealsOfMine()).toBeGreaterThan(0);

  await openSetting(page, '隐私设置');
  const diary = toggle(page, '公开我的饮食记录');
  await fail('PUT /api/user/profile', { message: '服务正在维护' });
  await diary.tap();
  await answer(page, '服务正在维护');
  // The refused save must leave the switch as it was, or the next tap would ask for the opposite.
  await expect(diary).toBeChecked();

  await diary.tap();
  await expect(page.getByText('设置已更新')).toBeVisible();
  expect(await mealsOfMine()).toBe(0);
  await openSetting(page, '隐私设置');
  await expect(diary).not.toBeChecked();
});

test('automatic recording is switched on, and the next analysis begins with it', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await openSetting(page, '记录设置');
  await toggle(page, '识别完成后自动记录').tap();
  await expect(toggle(page, '识别完成后自动记录')).toBeChecked();
  await page.goBack();
  await backend.dev('POST /dev/analysis/next', { seconds: 30 });
  await button(page, '记录一餐').tap();
  await button(page, '文本输入').tap();
  await page.getByRole('textbox', { name: '食物描述' }).fill('米饭200克');
  await button(page, '开始分析').tap();
  await expect(page.getByRole('switch', { name: /^完成后自动记入/ })).toBeChecked();
});

test('a reminder in the quiet hours is refused with the reason, and saved once it is corrected', async ({
  page,
  signIn,
  expectErrors,
  shot,
}) => {
  expectErrors(/status of 400/);
  const me = await signIn();
  await openSetting(page, '消息提醒');
  const dinner = page.getByRole('textbox', { name: '晚餐时间' });
  await dinner.fill('23:10');
  await shot('reminders');
  await button(page, '保存消息提醒').tap();
  // The quiet hours run over midnight, so their start is later than their end: 23:10 lies inside
  // 22:30–07:00, while 19:10 lies outside.
  await answer(page, '晚餐提醒时间 23:10 在免打扰时段（22:30–07:00）内');
  await dinner.fill('19:10');
  await toggle(page, '开启消息提醒').tap();
  await button(page, '保存消息提醒').tap();
  await answer(page, '浏览器里不能接收提醒');
  await expect(dinner).toHaveValue('19:10');
  await toggle(page, '开启消息提醒').tap();
  await button(page, '保存消息提醒').tap();
  await answer(page, '业务提醒已关闭。');
  expect((await me.getReminderSettings()).preferences).toMatchObject({
    enabled: false,
    dinner_time: '19:10',
  });
});
