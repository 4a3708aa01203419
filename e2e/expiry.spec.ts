/*
 * Drives the shelf-life reminders from the empty page through photo recognition, saving, eating,
 * restoring and editing. The tests set up backend answers or faults before the tap that meets
 * them, then compare the page with what the API client reports. Both look at the moment after a
 * failure: what was stored must not be stored twice, and what is shown must not run ahead of the
 * backend.
 */
import type { Page } from '@playwright/test';
import { addDays } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, dialog } from './locators';
import { chooseFiles, foodPicture } from './pictures';

/**
 * The exact name matters, because otherwise "食物 1" would match "食物 10" as well.
 */
const card = (page: Page, number: number) => page.getByRole('group', { name: `食物 ${number}`, exact: true });

test('three foods at once, two of them from a photo, each stored once though the network fails', async ({
  page,
  backend,
  signUp,
  expectErrors,
  shot,
}) => {
  // The request aborted below makes the browser log a network error, which would fail the test if
  // it weren't expected.
  expectErrors(/ERR_/);
  const me = await signUp();
  await page.goto('/');
  await button(page, '查看食物保质期').tap();
  await expect(page.getByText('还没有记录食物保质期')).toBeVisible();
  await shot('expiry-empty');
  await button(page, '添加第一项保质期提醒').tap();
  await button(page, '使用牛奶模板').tap();
  await shot('expiry-form');

  await button(page, '拍照或上传食物').tap();
  await chooseFiles(page, '从手机相册选择食物图片', foodPicture('almond'));
  await expect(button(page, '预览第 1 张食物图片')).toBeVisible();
  const kiwi = { food_name: '猕猴桃', category: '水果', expire_date: addDays(today, 1), confidence: 0.92 };
  // Zero suggested days is a real value and has to show as "约 0 天". The missing quantity keeps the
  // card marked until it is filled in.
  const guess = { expire_date_is_estimated: true, suggested_days: 0, missing_fields: ['quantity_note'] };
  // The result has to be queued before the recognition is started, as that request is the one to
  // receive it.
  await backend.dev('POST /dev/analysis/next', {
    kind: 'food_expiry',
    result: { items: [kiwi, { food_name: '卤味', category: '卤味', ...guess }] },
  });
  await button(page, '识别并预填保质期').tap();
  await expect(page.getByText('刚刚已预填 2 项，下面缺的信息继续补就行。')).toBeVisible();
  await expect(card(page, 2).getByText('AI 92%')).toBeVisible();
  await expect(card(page, 3).getByPlaceholder('输入自定义分类')).toHaveValue('卤味');
  await expect(card(page, 3).getByText('到期日为 AI 建议值（约 0 天）')).toBeVisible();
  await shot('expiry-recognised');
  await card(page, 3).getByLabel('数量说明').fill('半份');
  await expect(card(page, 3).getByText('还需确认')).toBeHidden();

  // The first food gets through; the second is stored too, but nobody hears of it.
  let sent = 0;
  await page.route(/\/api\/expiry\/items$/, async (route) => {
    // Only a POST gets as far as the counter, so loading the list doesn't shift it. The second
    // POST is the one cut off; a third or later one passes untouched.
    if (route.request().method() !== 'POST' || ++sent !== 2) return route.continue();
    // The backend handles the request here, and the abort after it hides the answer from the page.
    await route.fetch();
    return route.abort();
  });
  await button(page, '保存 3 项保质期提醒').tap();
  await expect(dialog(page, '保存保质期失败')).toContainText('已保存 1 项，其余 2 项还在这里。');
  await answer(page, '保存保质期失败');
  // The saved milk has left the form, so the kiwi moves up from card 2 to card 1.
  await expect(card(page, 1).getByLabel('食物名称')).toHaveValue('猕猴桃');
  await button(page, '保存 2 项保质期提醒').tap();
  await answer(page, '已保存');

  for (const food of ['牛奶', '猕猴桃', '卤味']) await expect(button(page, `编辑${food}`)).toHaveCount(1);
  // The kiwi was sent twice. Had the backend taken the second sending for a new food, there would
  // be 4 items.
  expect((await me.listFoodExpiryItems()).items).toHaveLength(3);
  await page.goBack();
  const preview = page.getByRole('button').filter({ hasText: '猕猴桃' });
  await expect(preview).toContainText('明天到期');
  await expect(preview).toContainText('卤味');
});

test('what is eaten moves once the backend knows it, and can be brought back', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  const me = await signIn();
  // The count is read from the backend, so the test doesn't depend on how many demo foods are due.
  const { today_count } = await me.getFoodExpiryDashboard();
  const urgentToday = page.getByRole('img', { name: /^今天优先吃/ });
  await page.goto('/');
  await button(page, '查看食物保质期').tap();
  await expect(urgentToday).toHaveAccessibleName(`今天优先吃 ${today_count} 项`);
  await shot('expiry');

  const operation = 'POST /api/expiry/items/{itemId}/status';
  await fail(operation);
  await button(page, '将鲜牛奶标记为已吃完').tap();
  await answer(page, '确认将“鲜牛奶”标记为已吃完吗？', '确认');
  await answer(page, '更新失败');
  // The count must not drop before the backend has agreed.
  await expect(urgentToday).toHaveAccessibleName(`今天优先吃 ${today_count} 项`);

  await button(page, '将鲜牛奶标记为已吃完').tap();
  await answer(page, '确认将“鲜牛奶”标记为已吃完吗？', '确认');
  await expect(urgentToday).toHaveAccessibleName(`今天优先吃 ${today_count! - 1} 项`);
  await expect(button(page, '编辑鲜牛奶')).toBeHidden();
  await button(page, /^已处理，共 \d+ 项$/).tap();
  await button(page, '恢复鲜牛奶的保质期提醒').tap();
  await answer(page, '确认将“鲜牛奶”恢复提醒吗？', '确认');
  await expect(urgentToday).toHaveAccessibleName(`今天优先吃 ${today_count} 项`);

  await button(page, '编辑鲜牛奶').tap();
  // February has no 30th day, so the text has the form of a date without being one.
  await page.getByLabel('到期日期').fill('2026-02-30');
  await button(page, '保存保质期修改').tap();
  await answer(page, '请检查填写内容');
  await page.getByLabel('到期日期').fill(addDays(today, 9));
  await button(page, '保存保质期修改').tap();
  await answer(page, '已保存');
  await expect(button(page, /^鲜牛奶，保鲜中，/)).toBeVisible();

  // What was there stays when it can't be loaded anew.
  await fail('GET /api/expiry/items', { times: Infinity });
  await button(page, '编辑鲜牛奶').tap();
  await page.goBack();
  await expect(page.getByText('刷新失败，已保留当前内容')).toBeVisible();
  await expect(button(page, '编辑鲜牛奶')).toBeVisible();
  // This fault has no end of its own, so the reload below would fail too if it weren't cleared.
  await backend.dev('DELETE /dev/faults');
  await button(page, '重新刷新保质期').tap();
  await expect(page.getByText('刷新失败，已保留当前内容')).toBeHidden();
});
