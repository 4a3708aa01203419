/*
 * Covers the start as a guest, a screen whose code fails to load, and where the keyboard focus may
 * go between tabs and pages.
 */
import { expect, test } from './fixtures';

test('opens for a guest', async ({ page, shot }) => {
  await page.goto('/');
  await expect(page.getByText('我的')).toBeVisible();
  await shot('guest');
});

test('a screen whose code does not arrive says so and can be tried again', async ({ page, expectErrors }) => {
  expectErrors(/ERR_FAILED/, /AboutScreen/);
  let asked = 0;
  await page.route(/AboutScreen/, (route) => {
    asked += 1;
    return route.abort();
  });
  await page.goto('/about');
  await expect(page.getByText('这个页面没有打开')).toBeVisible();
  // Leaves room for a few automatic attempts, but fails if the page keeps asking in a loop.
  expect(asked).toBeLessThan(5);
  // From here the code can arrive, so the button must really load it again and not repeat the
  // earlier failure.
  await page.unroute(/AboutScreen/);
  await page.getByRole('button', { name: '重试' }).click();
  await expect(page.getByRole('button', { name: /官方邮箱/ })).toBeVisible();
});

test('the keyboard passes over tabs that are not shown', async ({ page }) => {
  await page.goto('/');
  const targets = page.getByLabel('目标设置', { exact: true });
  // Shows that the control takes the focus while its tab is open. Otherwise the refusal further
  // down could have another cause than the hidden tab.
  await targets.focus();
  await expect(targets).toBeFocused();
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(page.getByRole('button', { name: '点击登录' })).toBeVisible();
  await targets.focus();
  await expect(targets).not.toBeFocused();
});

test('whoever uses the keyboard goes on where they were when they come back to a page', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  const row = page.getByRole('button', { name: '关于我们' });
  await row.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: /官方邮箱/ })).toBeVisible();
  await page.goBack();
  await expect(row).toBeFocused();
});
