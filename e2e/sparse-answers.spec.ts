/*
 * Walks through the app while the backend leaves out values, sends nulls and changes types, and
 * looks for text such as NaN or undefined on the pages. Tabs, entries and deep links are visited
 * in turn, with the inner read doing the check for them all. The records and friends needed for
 * the links are fetched before the answers are distorted, so their ids arrive whole.
 */
import { addDays } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import { back, shown, shownText, tab } from './locators';

/** What people must never read, and what stands where a page or a card is down. */
const BROKEN = /undefined|NaN|\bnull\b|\[object|Invalid Date|没有打开/;

test('whatever the service leaves out or writes in its own way, every page can be read', async ({
  page,
  signIn,
  backend,
  shot,
}) => {
  // Triples the time limit, as many pages are opened in one test.
  test.slow();
  const me = await signIn();
  const { records = [] } = await me.getFoodRecordList(addDays(today, -1));
  const { list: friends = [] } = await me.listFriends();
  await backend.dev('PUT /dev/answers', {
    missing: 0.3,
    nulls: 0.1,
    numbers_as_texts: true,
    ids_as_numbers: true,
    times_as_numbers: true,
    unknown_words: 0.3,
  });
  /** Reads the page with these words, once nothing on it is loading any more. */
  const read = async (words: string | RegExp) => {
    await expect(shownText(page, words).first()).toBeVisible();
    await expect(page.locator('[aria-busy=true]').filter({ visible: true })).toHaveCount(0);
    await shot(`sparse-${words}`);
    // A soft expectation notes the failure and goes on, so one run can name several broken pages.
    expect.soft(await page.locator('body').innerText(), String(words)).not.toMatch(BROKEN);
  };

  await page.goto('/');
  for (const [name, words] of [
    ['首页', '营养概览'],
    ['分析', '更多分析'],
    ['圈子', '公开动态'],
    ['我的', '好友管理'],
  ] as const) {
    await tab(page, new RegExp(`^${name}`)).tap();
    await read(words);
  }
  for (const [name, words] of [
    ['我的宠物', '外观换装'],
    ['公共食物库', '点亮美食'],
    ['校园食堂', '禾屿校园食堂计划'],
    ['好友管理', '好友列表'],
  ] as const) {
    await shown(page, new RegExp(`^${name}`))
      .first()
      .tap();
    await read(words);
    await back(page);
  }
  // The links need a friend and a record of yesterday; with an empty list, reading the id would
  // throw here.
  for (const [link, words] of [
    ['favorite-recipes', '我的收藏'],
    ['analyze-history', /^图片记录|^暂时没有记录/],
    ['health-profile-view', '基础信息'],
    ['expiry', '保质期提醒'],
    [`profile?pf=${friends[0]!.id}`, '最新动态'],
    [`private-chat?user_id=${friends[0]!.id}`, '私信对话'],
    [`food-record/${records[0]!.id}`, '食物明细'],
  ] as const) {
    // The function runs inside the page and cannot see variables of the test, so the link is
    // handed over as an argument.
    await page.evaluate((target) => openLink(target), `velmora://${link}`);
    await read(words);
    await back(page);
  }
});
