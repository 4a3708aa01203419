import { expect, test } from './fixtures';
import { button, dialog } from './locators';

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
