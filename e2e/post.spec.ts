/*
 * Opens posts, meals and exercises from the community pages and checks what can be done with them
 * there. openEntry reaches an entry through its author's page, for which findPerson supplies the
 * id. A second API client plays the friend who answers, while the page belongs to the signed-in
 * user. Expected figures are computed from what the API returns, so the demo data can change
 * without breaking the sums.
 */
import type { Page } from '@playwright/test';
import type { VelmoraApiClient } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { apiPerson } from './apiPerson';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, day, heading, shown, tab } from './locators';

/**
 * Faults are set by the route with its placeholders, not by the address of one post.
 */
const LIKE = 'POST /api/community/feed-targets/{targetType}/{targetId}/like';
const COMMENT = 'POST /api/community/feed-targets/{targetType}/{targetId}/comments';

/** Opens the page of somebody by its link, and of theirs the entry with this title. */
async function openEntry(page: Page, userId: string, title: string) {
  await page.goto(`/profile?pf=${userId}`);
  await shown(page, `查看动态：${title}`).tap();
  await expect(heading(page, '动态详情')).toBeVisible();
}

/**
 * Takes the first hit, so the nickname has to be one that the search puts on top.
 */
async function findPerson(me: VelmoraApiClient, nickname: string) {
  const { list = [] } = await me.communitySearch({ keyword: nickname, tab: 'users' });
  return list[0]!.id;
}

test('words below a post are answered, fail, are sent again, and go with what stands below them', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const friend = apiPerson(backend.address);
  await friend.client.registerWithPassword({
    phone: '13900000018',
    password: 'yinshi2026',
    nickname: '小禾',
  });
  // Forty lines of text push the comments below the screen. That the new comment is later in the
  // viewport shows that the page scrolled to it.
  await me.createCirclePost({ title: '一锅番茄牛腩', body: '炖足两小时。\n'.repeat(40) });
  const { id } = await me.getUserProfile();
  await openEntry(page, id, '一锅番茄牛腩');

  const like = shown(page, /点赞，当前/);
  await fail(LIKE);
  await like.tap();
  await answer(page, '操作失败');
  // The like has to be taken back after the failure, in the count as well as in the name of the
  // button, before the second tap can count.
  await expect(like).toHaveAccessibleName('点赞，当前 0 个赞');
  await like.tap();
  await expect(like).toHaveAccessibleName('取消点赞，当前 1 个赞');

  const field = page.getByRole('textbox', { name: '发表评论' });
  await fail(COMMENT);
  await field.fill('配杂粮饭');
  await shown(page, '发送评论').tap();
  await answer(page, '评论失败');
  // The words survive a failed sending so that they can be sent again; once sent, the field is
  // emptied.
  await expect(field).toHaveValue('配杂粮饭');
  await shown(page, '发送评论').tap();
  await expect(shown(page, '小满评论：配杂粮饭')).toBeInViewport();
  await expect(field).toHaveValue('');

  // Somebody answers, and is answered below the same first words.
  const { list = [] } = await me.communityGetFeed({ params: { author_id: id, content_type: 'circle_post' } });
  const { target_id: targetId = '', comments = [] } = list[0]!;
  // The answer comes from another person and names the first comment as its parent, so it goes
  // when that one is deleted.
  await friend.client.communityAddComment({
    targetId,
    targetType: 'circle_post',
    content: '要焯水吗',
    parentCommentId: comments[0]!.id,
  });
  // The friend's answer was written past the open page, so the post is left and opened again to
  // load it.
  await page.goBack();
  await shown(page, '查看动态：一锅番茄牛腩').tap();
  await shown(page, '小禾评论：要焯水吗').tap();
  await page.getByRole('textbox', { name: '回复 小禾' }).fill('要，冷水下锅');
  await page.keyboard.press('Enter');
  await expect(page.getByText('小满 回复 小禾')).toBeVisible();
  await shot('post-comments');

  // Two comments by 小满 stand here, and the first is the one that started the thread. Deleting it
  // takes the answer and the reply along, hence the count of 0.
  await shown(page, '删除小满的评论').first().tap();
  await answer(page, '删除评论', '删除');
  await expect(shown(page, '还没有评论，发表评论')).toBeVisible();
  await expect(shown(page, '发表评论，当前 0 条评论')).toBeVisible();
});

test("a food of somebody's half-eaten meal is recorded with the energy of the half", async ({
  page,
  backend,
  signIn,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const reader = await findPerson(me, '小鱼还在读研');
  await openEntry(page, reader, '葡式蛋挞、珍珠奶茶');
  const { list = [] } = await me.communityGetPublicFeed({ params: { author_id: reader } });
  const meal = list.find(({ record }) => record.title === '葡式蛋挞、珍珠奶茶')!;
  // The meal is read in full here to learn how much of the tart was eaten, which the form and the
  // expected energy are based on.
  const { item } = await me.communityGetContext(meal.target_id!, 'food_record');
  const [tart] = item!.record.items!;

  await shown(page, /^葡式蛋挞，常用食物/).tap();
  await expect(heading(page, '食物详情')).toBeVisible();
  await page.getByLabel('重量 g').fill(String(tart!.intake));
  await shown(page, '保存饮食记录').tap();
  await answer(page, '已保存', '查看记录');
  await expect(heading(page, '识别记录详情')).toBeVisible();
  const { records = [] } = await me.getFoodRecordList(today);
  const saved = records.find(({ items }) => items?.[0]?.name === '葡式蛋挞');
  // The nutrients stand for the whole tart and the intake for the half that was eaten: a tart of
  // 300 kcal would give 150. With 0 digits the result may be off by less than half a kilocalorie.
  expect(saved?.total_calories).toBeCloseTo(tart!.nutrients!.calories! / 2, 0);
});

test('an exercise moves to yesterday, and the home has both days right', async ({
  page,
  backend,
  signIn,
  expectErrors,
  shot,
}) => {
  expectErrors(/status of 500/);
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const yesterday = addDays(today, -1);
  // Both days are emptied first, so that the totals on the home come from the one exercise created
  // below.
  for (const date of [today, yesterday]) {
    for (const { id } of (await me.getExerciseLogs({ date })).logs!) await me.deleteExerciseLog(id);
  }
  await me.createExerciseLog({ exerciseDesc: '慢跑半小时', date: today });
  await backend.dev('POST /dev/analysis/finish');
  // Read after the analysis has finished, because the calories of the run are its result.
  const burned = String((await me.getExerciseLogs({ date: today })).total_calories);
  // One character may stand before the word, and hidden copies are left out. The locator shows
  // whichever day the home has selected.
  const exercise = page
    .getByRole('button')
    .filter({ hasText: /^.?运动/ })
    .filter({ visible: true });
  await page.goto('/');
  await expect(exercise).toContainText(burned);

  await tab(page, '圈子').tap();
  await shown(page, '管理动态').first().tap();
  await button(page, '编辑').tap();
  const date = page.getByRole('textbox', { name: /^记录日期/ });
  await expect(date).toHaveValue(today);
  await expect(button(page, '保存运动记录修改')).toBeDisabled();
  // This has the right format, but February has no 30th day; a check of the pattern alone would
  // let it pass.
  await date.fill('2026-02-30');
  await date.blur();
  await expect(page.getByText('请输入有效日期，格式为 YYYY-MM-DD')).toBeVisible();
  await date.fill(yesterday);
  await page.getByRole('textbox', { name: /^运动消耗/ }).fill('321');
  await shot('exercise-edit');
  await page.goBack();
  await answer(page, '放弃本次修改？', '继续编辑');
  // The edits have to be still there after the question, since this saves them without typing them
  // again.
  await button(page, '保存运动记录修改').tap();
  await answer(page, '已更新');

  await tab(page, '首页').tap();
  // The run has left today without the home being loaded anew, and yesterday has to show the
  // corrected 321.
  await expect(exercise).not.toContainText(burned);
  await day(page, yesterday).tap();
  await expect(exercise).toContainText('321');
});
