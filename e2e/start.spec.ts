import { expect, test } from './fixtures';

test('opens for a guest', async ({ page, shot }) => {
  await page.goto('/');
  await expect(page.getByText('我的')).toBeVisible();
  await shot('guest');
});
