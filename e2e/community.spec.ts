/*
 * Exercises the community tab as a guest and as a signed-in person: endless reading, filters,
 * likes, comments, search, friends and blocking. Tests enter through openCommunity, which loads
 * the app afresh, so calling it again also shows what outlives a reload. Several checks concern
 * the moment before the backend answers, which is why faults with a delay are used. Scrolling and
 * lists that are still settling are retried as a block until they hold.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answer, button, tab } from './locators';
import { signInByHand } from './signingIn';

/**
 * Also serves as a reload in the middle of a test: page state is lost, and what the app has stored
 * remains. It returns once the feed's heading is visible.
 */
async function openCommunity(page: Page) {
  await page.goto('/');
  await tab(page, '圈子').click();
  await expect(page.getByText('公开动态')).toBeVisible();
}

/** Choices count at once; "完成" only closes the sheet. */
async function filterBy(page: Page, ...choices: string[]) {
  // The button is called 更多筛选 while nothing is chosen and 筛选： with the choices afterwards. Both
  // forms are accepted, so filters can be changed as well as set.
  await button(page, /^更多筛选$|^筛选：/).click();
  for (const name of choices) await page.getByRole('radio', { name, exact: true }).click();
  await button(page, '完成筛选').first().click();
}

/** Beside its sign. */
const countOf = async (likes: Locator) => Number((await likes.innerText()).replace(/\D/g, ''));

test.beforeEach(({ backend }) => backend.dev('PUT /dev/company', { awake: false }));

test('a guest reads to the end, and a like leads through the sign-in back to the tab', async ({ page }) => {
  await openCommunity(page);
  await filterBy(page, '自定义');
  await page.mouse.move(200, 500);
  // More entries may load whenever the end comes near, so one scroll is not enough. The short
  // timeout inside makes each round scroll again quickly.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(page.getByText('已经到底啦')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
  // A screen reader goes through them as they stand on the screen.
  const tops = () =>
    page.getByRole('article').evaluateAll((all) => all.map((one) => one.getBoundingClientRect().y));
  // Compares the positions in document order with the same positions sorted as numbers. Without
  // the comparer, sort would go by text and put 1000 before 200. The positions are measured twice,
  // so a layout still moving fails one round and is tried again.
  await expect(async () => expect(await tops()).toEqual((await tops()).sort((a, b) => a - b))).toPass();

  await button(page, '点赞').last().click();
  await signInByHand(page);
  await expect(button(page, /^好友管理/)).toBeVisible();
  await expect(tab(page, '圈子')).toHaveAttribute('aria-selected', 'true');
});

test('a chosen kind and friend are still chosen after a reload', async ({ page, signIn }) => {
  await signIn();
  await openCommunity(page);
  await button(page, '更多筛选').click();
  await page.getByRole('radio', { name: '运动', exact: true }).click();
  // An exercise belongs to no meal, so choosing this kind has to take the choice of meals away.
  await expect(page.getByRole('heading', { name: '餐次' })).toBeHidden();
  await page.getByPlaceholder('输入好友昵称').fill('大川');
  await button(page, '搜索好友作者').click();
  await button(page, '选择大川在跑步').click();
  await button(page, '完成筛选').first().click();

  const authors = button(page, /^查看.+的主页$/);
  // The same checks run twice with a fresh load between them. The load after the second round has
  // no check of its own.
  for (const visit of ['at once', 'after a reload']) {
    await test.step(visit, async () => {
      await expect(button(page, '筛选：运动 · 大川在跑步')).toBeVisible();
      await expect(authors.first()).toBeVisible();
      await expect(async () => {
        // The author may have several entries, so the names are reduced to a set. It must hold
        // this one name, which an empty list or leftovers of the unfiltered feed would not
        // satisfy.
        const names = await authors.evaluateAll((found) => found.map((one) => one.ariaLabel));
        expect(new Set(names)).toEqual(new Set(['查看大川在跑步的主页']));
      }).toPass();
    });
    await openCommunity(page);
  }
});

test('likes, comments and answers show at once, and a refusal takes back only itself', async ({
  page,
  signIn,
  fail,
  shot,
}) => {
  await signIn();
  await openCommunity(page);
  await filterBy(page, '运动');
  const entry = page.getByRole('article').first();
  await expect(entry).toBeVisible();

  const liking = 'POST /api/community/feed-targets/{targetType}/{targetId}/like';
  // The delay leaves 300 ms in which the like must already show. With an immediate refusal that
  // state could pass unseen.
  await fail(liking, { delay_ms: 300 });
  // Matches 点赞 and 取消点赞 alike, so the locator still finds the button after it has changed its
  // name.
  const likes = entry.getByRole('button', { name: /点赞$/ });
  const before = await countOf(likes);
  await likes.click();
  await expect(likes).toHaveAccessibleName('取消点赞');
  await expect(page.getByRole('dialog')).toContainText('操作失败');
  await button(page, '知道了').click();
  await expect(likes).toHaveAccessibleName('点赞');
  // The count must return to its old value along with the label.
  expect(await countOf(likes)).toBe(before);
  // The fault is used up, so this like stays. The last line of the test checks that the refused
  // comment didn't take it back.
  await likes.click();
  await expect(likes).toHaveAccessibleName('取消点赞');

  const write = entry.getByRole('button', { name: /^评论，/ });
  const field = page.getByRole('textbox', { name: /^(评论|回复) / });
  await write.click();
  await field.fill('跑得真');
  // Closing the field sends nothing. The unfinished words must be there again after a complete
  // load of the app.
  await button(page, '关闭评论输入').click();
  await openCommunity(page);
  await write.click();
  await expect(field).toHaveValue('跑得真');
  await shot('community-comment');

  const commenting = 'POST /api/community/feed-targets/{targetType}/{targetId}/comments';
  await fail(commenting, { message: '评论服务正在维护' });
  await field.fill('跑得真快');
  await field.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('发送失败：评论服务正在维护');
  // The refused text stays in the field, so the next tap sends it without typing.
  await expect(field).toHaveValue('跑得真快');
  await button(page, '发送评论').click();
  await expect(field).toBeHidden();
  await expect(likes).toHaveAccessibleName('取消点赞');
});

test('a search finds people and entries, and remembers what was looked for', async ({
  page,
  signIn,
  shot,
}) => {
  await signIn();
  await openCommunity(page);
  await button(page, '搜索动态内容或用户').click();
  const field = page.getByPlaceholder('搜索动态内容或用户...');
  await field.fill(' 阿月的便当 ');
  await field.press('Enter');
  // Nobody wrote about her, so the people are shown.
  await expect(button(page, '查看阿月的便当的主页')).toBeVisible();

  await field.fill('番茄');
  await button(page, '搜索').click();
  await tab(page, /^动态内容/).click();
  const likes = button(page, /点赞$/).first();
  // Read before the tap, because the number of likes depends on the data. A count of 4 has to
  // become 5.
  const before = await countOf(likes);
  await likes.click();
  await expect(likes).toHaveAccessibleName('取消点赞');
  expect(await countOf(likes)).toBe(before + 1);
  await shot('community-search');

  await openCommunity(page);
  await button(page, '搜索动态内容或用户').click();
  // Removes one remembered search. The other has to remain and still work when tapped.
  await button(page, '删除记录番茄').click();
  await button(page, '搜索阿月的便当').click();
  await expect(button(page, '查看阿月的便当的主页')).toBeVisible();
  await expect(button(page, '搜索番茄')).toBeHidden();
});

test('a blocked author is gone from the feed, and a friend is asked', async ({ page, signIn, shot }) => {
  const client = await signIn();
  await openCommunity(page);
  await button(page, '添加好友').click();
  await page.getByPlaceholder('输入昵称').fill('大一');
  await page.keyboard.press('Enter');
  await button(page, '添加好友大一新生阿哲').click();
  await expect(page.getByText('已发送')).toBeVisible();
  await shot('community-add-friend');
  await button(page, '关闭添加好友').first().click();
  // The sign on the screen could be shown without anything being sent, so the request is also
  // looked up through the client.
  expect((await client.getFriendRequestsOverview()).sent).toContainEqual(
    expect.objectContaining({ counterpart_nickname: '大一新生阿哲' }),
  );

  await filterBy(page, '运动');
  const entry = page
    .getByRole('article')
    .filter({ has: button(page, '更多操作') })
    .first();
  // Remembers the label with the author's name before blocking. The final check then covers all
  // entries of this author in the feed, not just the one that was used.
  const author = await entry
    .getByRole('button', { name: /的主页$/ })
    .first()
    .getAttribute('aria-label');
  await entry.getByRole('button', { name: '更多操作' }).click();
  await button(page, '拉黑用户').click();
  await button(page, '拉黑').click();
  await answer(page, '已加入黑名单');
  await expect(button(page, author!)).toHaveCount(0);
});

test('whoever is blocked in a chat is gone from all lists at once, also further down in the feed', async ({
  page,
  signIn,
  backend,
}) => {
  const client = await signIn();
  // Skips the first ten entries, so the author has one further down, which the feed reaches by
  // scrolling.
  const { list = [] } = await client.communityGetFeed({ offset: 10, limit: 10 });
  const { id = '', nickname } = list.find((entry) => !entry.is_mine)!.author!;
  // Creates a chat with this person, so that there is something to vanish from the list of
  // messages.
  await client.sendPrivateMessage(id, '看到你的动态了');
  await openCommunity(page);
  const theirChat = button(page, new RegExp(`^${nickname}，`));
  await button(page, /^私信/).click();
  await expect(theirChat).toBeVisible();
  await page.goBack();

  const theirEntries = button(page, `查看${nickname}的主页`);
  await page.mouse.move(200, 500);
  await expect(async () => {
    // Small steps, so that the wanted entry is not jumped over between two looks.
    await page.mouse.wheel(0, 300);
    await expect(page.getByRole('article').filter({ has: theirEntries }).last()).toBeInViewport({
      timeout: 100,
    });
  }).toPass({ intervals: [50] });
  // The function runs inside the page and can't see the test's variables, so the id is passed as
  // an argument. A link keeps the feed loaded and scrolled underneath.
  await page.evaluate((user) => openLink(`velmora://app/private-chat?user_id=${user}`), id);
  await button(page, `拉黑${nickname}`).click();
  await answer(page, '拉黑用户', '确认拉黑');
  await expect(page.getByText('已无法继续发送消息')).toBeVisible();

  // No answer of the backend helps.
  await backend.dev('POST /dev/faults', { operation: '*', delay_ms: 20_000 });
  await page.goBack();
  // An article has to be visible first, otherwise an empty page would satisfy the count of zero
  // below. The system messages play the same part for the chats.
  await expect(page.getByRole('article').first()).toBeVisible();
  await expect(theirEntries).toHaveCount(0);
  await page.mouse.wheel(0, -20_000);
  await button(page, /^私信/).click();
  await expect(button(page, /^系统消息，/)).toBeVisible();
  await expect(theirChat).toHaveCount(0);
});
