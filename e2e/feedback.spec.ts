/*
 * Sends one feedback with two pictures and reads back what the backend received. The request is
 * held on its way while more text is typed, so that the test can tell sent text from unsent. The
 * stored report is then searched for the access token and the password.
 */
import { expect, test } from './fixtures';
import { DEMO } from './localBackend';
import { answer, button } from './locators';
import { chooseFiles, foodPicture } from './pictures';
import { signInByHand } from './signingIn';

test('feedback arrives with its pictures and diagnostics, which give nobody away', async ({
  page,
  backend,
  shot,
}) => {
  // Signed in by hand, so that the diagnostics could tell of it.
  await page.goto('/');
  await page.getByRole('tab', { name: /^我的/ }).tap();
  await button(page, '点击登录').tap();
  await signInByHand(page);

  await button(page, '意见反馈').tap();
  const content = page.getByRole('textbox', { name: '反馈内容' });
  // Five characters with the spaces, but three without them, and the button stays disabled.
  await content.fill(' 转圈圈 ');
  await expect(button(page, '提交反馈')).toBeDisabled();
  await content.fill('识别后一直转圈');
  await page.getByRole('radio', { name: '使用体验' }).tap();
  await chooseFiles(page, '添加图片', [foodPicture('almond'), foodPicture('avocado')]);
  await expect(page.getByText('2/4')).toBeVisible();
  await shot('feedback');

  // The wait starts before the tap, or a quick request could be missed.
  const sent = page.waitForRequest('**/api/feedback');
  let deliver = () => {};
  // The promise runs its function at once, so deliver already releases the request by the time it
  // is called.
  const typed = new Promise<void>((resolve) => (deliver = resolve));
  await page.route('**/api/feedback', (route) => typed.then(() => route.continue()));
  await button(page, '提交反馈').tap();
  await sent;
  await content.fill('识别后一直转圈，还有卡顿');
  deliver();
  await answer(page, '已提交');
  // Only the part that was sent is taken away; what was typed meanwhile remains.
  await expect(content).toHaveValue('，还有卡顿');
  await expect(page.getByText('0/4')).toBeVisible();

  const [report] = await backend.dev('GET /dev/feedback');
  expect(report).toMatchObject({ category: 'experience', content: '识别后一直转圈' });
  expect(report.image_urls).toHaveLength(2);
  // Without recorded requests the search for secrets below would prove little.
  expect(report.recent_requests.length).toBeGreaterThan(5);
  const token = await page.evaluate(() => localStorage.getItem('velmora_mobile_access_token')!);
  const everything = JSON.stringify(report);
  for (const secret of [token, DEMO.password]) expect(everything).not.toContain(secret);
});
