/*
 * Tests private messages between the signed-in page and a second person, who is either a browser
 * of their own, an API client or the demo friend moved by the backend's controls. The helpers find
 * messages by their accessible names, which carry the words and the hint about a long press. Most
 * checks concern what must reach an open page without a reload, and what must stay as it is
 * meanwhile: the reading position, the unsent words and the unread counts.
 */
import type { Page } from '@playwright/test';
import { apiPerson } from './apiPerson';
import { clockShift, shiftClock } from './clock';
import { expect, test } from './fixtures';
import { DEMO, type LocalBackend } from './localBackend';
import { button, heading } from './locators';
import { chooseFiles, demoPicture } from './pictures';

const FRIEND = '阿月的便当';

const field = (page: Page) => page.getByRole('textbox', { name: '私信内容' });
/** A message, by its words. */
const said = (page: Page, text: string) => button(page, new RegExp(`：${text}，长按`));

/**
 * Waits for the message and for the emptied field. Without the second wait, a following fill could
 * be wiped by the clearing that belongs to this message.
 */
async function say(page: Page, text: string) {
  await field(page).fill(text);
  await field(page).press('Enter');
  await expect(said(page, text)).toBeVisible();
  await expect(field(page)).toHaveValue('');
}

/**
 * The entry's pattern ends in a comma, so a longer name that merely begins alike doesn't match.
 * The one for 私信 is left open at the end, because an unread count may follow.
 */
async function openConversation(page: Page, name: string) {
  await page.getByRole('tab', { name: '圈子' }).click();
  await button(page, /^私信/).click();
  await button(page, new RegExp(`^${name}，`)).click();
  await expect(heading(page, name)).toBeVisible();
}

/** Somebody new, with whom nothing has been said yet. */
async function newcomer(backend: LocalBackend) {
  const person = apiPerson(backend.address);
  const login = { phone: '13900000007', password: 'yinshi2026' };
  // Registering also signs this client in, so the nickname can be set without a login.
  const { user_id: id } = await person.client.registerWithPassword(login);
  await person.client.updateUserProfile({ nickname: '小满' });
  return { id, ...person };
}

test.beforeEach(({ backend }) => backend.dev('PUT /dev/company', { awake: false }));

test('two people talk, and what one takes back is gone for both', async ({
  page,
  browser,
  backend,
  signIn,
  shot,
}) => {
  await signIn();
  const { id, browserState } = await newcomer(backend);
  await page.goto(`/private-chat?user_id=${id}`);
  await expect(heading(page, '小满')).toBeVisible();
  await expect(page.getByText('开始聊天吧')).toBeVisible();
  await say(page, '在吗');

  // A context of its own keeps the two sign-ins apart, as both would otherwise share one storage.
  const context = await browser.newContext({ storageState: browserState(), baseURL: backend.address });
  // The shifted clock has to be installed before the first page opens, so that both sides agree on
  // the time.
  await context.addInitScript(shiftClock, clockShift);
  const other = await context.newPage();
  await other.goto('/');
  await other.getByRole('tab', { name: '圈子' }).click();
  await button(other, '私信，1 条未读').click();
  await button(other, /，在吗，1条未读$/).click();
  await say(other, '在的');
  await expect(said(page, '在的')).toBeVisible();

  // Holding for half a second makes this a long press, which opens the message's actions.
  await said(page, '在吗').click({ delay: 500 });
  await button(page, '撤回消息').click();
  await button(page, '撤回').click();
  await expect(page.getByText('消息已撤回')).toBeVisible();
  await expect(said(page, '在吗')).toBeHidden();
  await chooseFiles(page, '选择图片', demoPicture('shoe'));

  await button(other, /^图片消息/).click();
  await expect(other.getByRole('img', { name: '私信图片预览' })).toBeVisible();
  // This step back may close only the preview. The chat has to remain, as the next step is the one
  // that leaves it.
  await other.goBack();
  await expect(other.getByRole('dialog')).toHaveCount(0);
  await expect(said(other, '在吗')).toBeHidden();
  await shot('chat-picture');
  // All was read, so nothing is counted any more.
  await other.goBack();
  // The pattern ends right after the picture's placeholder, so an unread count behind it would
  // fail the test.
  await expect(button(other, /，\[图片\]$/)).toBeVisible();
  await other.goBack();
  await expect(button(other, '私信')).toBeVisible();
  await context.close();
});

test('a message is copied and reported, and blocking ends a conversation from either side', async ({
  page,
  context,
  backend,
  signIn,
  shot,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const me = await (await signIn()).getUserProfile();
  const other = await newcomer(backend);
  await page.goto(`/private-chat?user_id=${other.id}`);
  await expect(heading(page, '小满')).toBeVisible();
  // These words are never sent. They are typed to show that the field is empty once the block is
  // lifted.
  await field(page).fill('明天见');
  await button(page, '拉黑小满').click();
  await button(page, '确认拉黑').click();
  await expect(page.getByText('已无法继续发送消息')).toBeVisible();
  await expect(other.client.sendPrivateMessage(me.id!, '在吗')).rejects.toThrow();
  await shot('chat-apart');

  await button(page, '解除拉黑').click();
  await button(page, '确认解除').click();
  await expect(field(page)).toHaveValue('');
  await other.client.sendPrivateMessage(me.id!, '又见面了');
  for (const [action, told] of [
    ['复制文字', '消息已复制'],
    ['举报消息', '举报已提交'],
  ] as const) {
    await said(page, '又见面了').click({ delay: 500 });
    await button(page, action).click();
    if (action === '举报消息') await button(page, '提交举报').click();
    await expect(page.getByText(told)).toBeVisible();
  }
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('又见面了');

  // Now the other side blocks, and the open page has to find out without being reloaded.
  await other.client.blockUser(me.id!);
  await expect(page.getByText('已无法继续发送消息')).toBeVisible();
  await expect(page.getByText('无法发送', { exact: true })).toBeVisible();
});

test('whoever reads back through a long conversation misses nothing and is never moved', async ({
  page,
  backend,
  signIn,
}) => {
  const me = await signIn();
  await page.goto('/');
  await openConversation(page, FRIEND);
  const messages = button(page, /长按查看更多操作$/);
  await expect(messages.last()).toBeInViewport();

  const older = button(page, '加载更早消息');
  const topOf = async (name: string | null) => (await button(page, name!).first().boundingBox())!.y;
  // Each click must bring more messages than there were: over 20 in the first round, and if that
  // made 40, over 40 in the next. The loop ends when the button for older ones has gone.
  for (let count = 20; await older.isVisible(); count = await messages.count()) {
    await older.scrollIntoViewIfNeeded();
    // The third message from the top serves as a mark. It is remembered by name, since its index
    // changes once older ones are put before it, and it may move by less than 2 pixels.
    const name = await messages.nth(2).getAttribute('aria-label');
    const top = await topOf(name);
    await older.click();
    await expect.poll(() => messages.count()).toBeGreaterThan(count);
    expect(Math.abs((await topOf(name)) - top)).toBeLessThan(2);
  }

  const friend = (await me.listConversations()).list!.find(({ nickname }) => nickname === FRIEND)!;
  const { list = [] } = await me.getConversation(friend.user_id, 0, 100);
  expect(list.length).toBeGreaterThan(60);
  const shown = await messages.evaluateAll((found) => found.map((one) => one.ariaLabel));
  expect(shown).toHaveLength(list.length);
  // The backend lists the newest first and the page the oldest, hence the reversal. A message
  // without words is a picture and is named so.
  for (const [index, { content }] of list.reverse().entries())
    expect(shown[index]).toContain(content ?? '图片');

  const first = await messages.first().getAttribute('aria-label');
  const top = await topOf(first);
  // Arrives while the reader is at the top: it is added below, the first message stays exactly
  // where it was, and only a button tells of it.
  await backend.dev('POST /dev/company', { from: FRIEND, does: 'message', to: DEMO.phone, text: '刚出锅' });
  await expect(said(page, '刚出锅')).toBeAttached();
  expect(await topOf(first)).toBe(top);
  await button(page, '有新消息').click();
  await expect(said(page, '刚出锅')).toBeInViewport();
  await expect(button(page, '有新消息')).toBeHidden();

  await messages.first().scrollIntoViewIfNeeded();
  // One's own message, unlike somebody else's, does take the reader down to the end.
  await say(page, '给我留一碗');
  await expect(said(page, '给我留一碗')).toBeInViewport({ ratio: 1 });
});

test('words that could not be sent stay, and belong to one chat only', async ({ page, signIn, fail }) => {
  const me = await signIn();
  const reading = 'GET /api/messages/conversation/{userId}';
  // Set before the chat is opened, so that its first load fails and offers the reload.
  await fail(reading);
  await page.goto('/');
  await openConversation(page, FRIEND);
  await button(page, '重新加载').click();
  await expect(button(page, /长按查看更多操作$/).last()).toBeInViewport();

  const sending = 'POST /api/messages/send';
  const message = '消息服务正在维护';
  await fail(sending, { message });
  await field(page).fill('明早一起买菜');
  await button(page, '发送消息').click();
  await expect(page.getByRole('alert')).toContainText(`发送失败：${message}`);
  await expect(field(page)).toHaveValue('明早一起买菜');

  const { list = [] } = await me.listConversations();
  const runner = list.find(({ nickname }) => nickname === '大川在跑步')!;
  // Opens another chat straight over this one, where neither the unsent words nor the error may
  // show up.
  await page.evaluate((id) => openLink(`velmora://app/private-chat?user_id=${id}`), runner.user_id);
  await expect(heading(page, '大川在跑步')).toBeVisible();
  await expect(field(page)).toHaveValue('');
  await expect(page.getByRole('alert')).toBeHidden();
});
