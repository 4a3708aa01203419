import { expect, test } from './fixtures';
import { button, dialog, heading } from './locators';

test('what the finger touched opens, though the sheet rises on before it leaves', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await button(page, '记录一餐').tap();
  const row = button(page, '食物库输入');
  // Until the sheet and the shield over it are at rest.
  await row.tap({ trial: true });
  const { x, y, width, height } = (await row.boundingBox())!;
  const finger = await page.context().newCDPSession(page);
  const point = { x: x + width / 2, y: y + height / 2 };
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] });
  await dialog(page).evaluate((sheet, rise) => {
    sheet.style.transform = `translateY(${-rise}px)`;
  }, height);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(button(page, '添加米饭')).toBeVisible();
});

test('a tap counts though timers are late, as on a busy phone', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/');
  await expect(button(page, '记录一餐')).toBeVisible();
  await page.evaluate(() => {
    const onTime = window.setTimeout;
    Object.assign(window, { setTimeout: (run: () => void, ms = 0) => onTime(run, ms + 10_000) });
  });
  await button(page, '记录一餐').tap();
  // It rises to where the finger was, which is guarded for a moment against the second half of a double tap.
  const row = button(page, '识别记录');
  await expect(row).toBeVisible();
  await page.waitForTimeout(600);
  const { x, y, width, height } = (await row.boundingBox())!;
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await expect(heading(page, '识别记录')).toBeVisible();
});
