/*
 * Talks with the companion and checks answers that are streamed, stopped, cut off or refused, and
 * the dishes they suggest. ask sends a question, answered waits until the answer has ended, and
 * energyLeft reads the remaining calories out of it. The dev routes set the next outcome before a
 * question is sent. Stored messages, the health profile and the clock link the chat to the rest of
 * the app, so some checks go through the API client.
 */
import type { Page } from '@playwright/test';
import { today } from './clock';
import { expect, test } from './fixtures';
import { button } from './locators';

const field = (page: Page) => page.getByLabel('想问伙伴的问题');
const dialog = (page: Page, title: string) => page.getByRole('dialog').filter({ hasText: title });

/**
 * Expects the greeting, so it suits a chat without earlier questions. Where a conversation is to
 * be found again, the tests press the button themselves.
 */
async function openChat(page: Page) {
  await page.goto('/');
  await button(page, /^和.+聊聊$/).tap();
  await expect(page.getByText('我是禾禾')).toBeVisible();
}

async function ask(page: Page, question: string) {
  await field(page).fill(question);
  await button(page, '发送消息').tap();
}

/**
 * Reads 820 out of "今天还能吃 820 kcal". A locator must match one element here, so two such answers in
 * one conversation would make it fail; the tests start a new conversation before they ask again.
 */
const energyLeft = async (page: Page) =>
  Number(/今天还能吃 (\d+) kcal/.exec(await page.getByText(/^今天还能吃/).innerText())![1]);

/**
 * The stop button stands there as long as an answer is being written. The limit of 20 seconds is
 * shorter than the 45 that the config allows other checks.
 */
const answered = (page: Page) => expect(button(page, '停止生成')).toBeHidden({ timeout: 20_000 });

test('an answer grows, is stopped and marked; the next one stands there after a reload', async ({
  page,
  signIn,
  shot,
}) => {
  await signIn();
  await openChat(page);
  await button(page, '帮我找最该优化的一点').tap();
  // Picked, but not sent.
  await expect(field(page)).toHaveValue('帮我找最该优化的一点');
  await expect(page.getByText('我是禾禾')).toBeVisible();
  // A long answer, so that there is time to stop it.
  await page.getByRole('switch', { name: '深度思考开关' }).tap();
  await ask(page, '能不能只看微量元素');
  // The first words have to be there before the stop, or there would be nothing to keep and mark.
  await expect(page.getByText(/^记录里有 \d+ 种微量元素/)).toBeVisible();
  await button(page, '停止生成').tap();
  // [^] also matches line breaks, so the pattern spans an answer of several lines up to the mark
  // at its end.
  await expect(page.getByText(/^记录里有[^]+（已停止生成）$/)).toBeVisible();
  await shot('pet-chat-stopped');

  await button(page, '新对话').tap();
  await ask(page, '碳水是不是偏低');
  await answered(page);
  await expect(page.getByText(/^最近 7 天有 \d+ 天饮食记录，日均约 \d+ kcal$/)).toBeVisible();
  await expect(page.getByText('先增加半碗饭或一份土豆')).toBeVisible();
  // Either verdict is right, depending on the records. The first line is kept so that the very
  // same answer can be looked for after the reload.
  const [answer] = (await page.getByText(/^(是偏低|不低)/).innerText()).split('\n');

  await page.reload();
  await button(page, /^和.+聊聊$/).tap();
  await expect(page.getByText(answer!)).toBeVisible();
  await expect(page.getByText('先增加半碗饭或一份土豆')).toBeVisible();
  await button(page, '最近').tap();
  await button(page, /^能不能只看微量元素/).tap();
  await expect(page.getByText(answer!)).toBeHidden();
  // The stop cut the answer on the page, but the conversation opened again holds it up to its last
  // words.
  await expect(page.getByText(/^记录里有[^]+再细看/)).toBeVisible();
  await shot('pet-chat-reopened');
});

test('a stream that is cut or missing still gives one whole answer; a refusal is told', async ({
  page,
  backend,
  signIn,
  expectErrors,
}) => {
  expectErrors(/ERR_INCOMPLETE_CHUNKED_ENCODING|status of (404|500)/);
  const me = await signIn();
  await openChat(page);
  await backend.dev('POST /dev/analysis/next', { kind: 'pet_chat', outcome: 'cut' });
  await ask(page, '帮我找最该优化的一点');
  await answered(page);
  const { messages = [] } = await me.getLatestPetChatSession();
  // One question and one answer: making up for the cut stream must not store the question a second
  // time.
  expect(messages).toHaveLength(2);
  await expect(page.getByText(messages[1]!.content!)).toBeVisible();

  // The fault strikes once and hits the stream alone, so the answer has to arrive by another way.
  // Four messages afterwards mean that this exchange, too, was stored once.
  const stream = { operation: 'POST /api/pet/chat/stream', times: 1 };
  await backend.dev('POST /dev/faults', { ...stream, status: 404 });
  await ask(page, '今天晚餐吃什么');
  await expect(page.getByText('查看菜品详情 ›').first()).toBeVisible();
  expect((await me.getLatestPetChatSession()).messages).toHaveLength(4);

  await backend.dev('POST /dev/analysis/next', { kind: 'pet_chat', outcome: 'failed', message: '小禾累了' });
  await ask(page, '碳水是不是偏低');
  await expect(dialog(page, '禾禾分析失败')).toContainText('小禾累了');
  await button(page, '知道了').tap();
  await expect(page.getByText(/^禾禾这次没能顺利读完记录/)).toBeVisible();
});

test('a suggested dish is opened and recorded, which changes what fits; its school becomes the usual one', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  // Room for two dishes.
  await me.updateDashboardTargets({ calorie_target: 3500, target_date: today });
  await openChat(page);
  // The school is named in the question because none is set as the usual one yet. Later the same
  // question is asked without it.
  await ask(page, '云溪大学今天晚餐吃什么');
  await answered(page);
  const left = await energyLeft(page);
  await button(page, '将云溪大学设为常用学校').tap();
  await dialog(page, '设为常用学校').getByRole('button', { name: '确认保存' }).tap();
  await button(page, '知道了').tap();
  await expect(button(page, '云溪大学已设为常用学校')).toBeDisabled();
  const { health_condition } = await me.getHealthProfile();
  expect(health_condition?.campus_dining_preference).toMatchObject({ school_id: 'yunxi' });
  await shot('pet-chat-dishes');

  const dish = button(page, /^查看.+详情$/).first();
  // The label reads 查看…详情; cutting two characters from each end leaves the title of the dish.
  const title = (await dish.getAttribute('aria-label'))!.slice(2, -2);
  const energy = Number((await dish.innerText()).match(/≈(\d+) kcal/)![1]);
  await dish.tap();
  await button(page, '一键记录到今天').tap();
  await page.getByRole('radio', { name: '午加餐', exact: true }).tap();
  await button(page, '保存本餐').tap();
  await expect(dialog(page, '已保存')).toBeVisible();

  // The school is known now, and what was eaten is neither left nor offered again.
  await page.goto('/');
  await button(page, /^和.+聊聊$/).tap();
  await button(page, '新对话').tap();
  await ask(page, '今天晚餐吃什么');
  await answered(page);
  // With 1200 kcal left and a dish of 450, about 750 must remain. One more or less is allowed
  // because the figures shown are rounded.
  expect(Math.abs(left - energy - (await energyLeft(page)))).toBeLessThanOrEqual(1);
  await expect(button(page, '云溪大学已设为常用学校')).toBeVisible();
  await expect(button(page, `查看${title}详情`)).toBeHidden();

  await backend.dev('PUT /dev/clock', { shift_ms: 24 * 3_600_000 });
  await button(page, '新对话').tap();
  await ask(page, '今天吃什么');
  await answered(page);
  // On the next day nothing has been eaten yet, so there is more room than before the dish was
  // recorded.
  expect(await energyLeft(page)).toBeGreaterThan(left);
});
