/*
 * Uploads a stored picture of a meal through the app and expects the dishes that its file name
 * lists as the result of the recognition.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from './fixtures';
import { button, heading } from './locators';
import { chooseFiles } from './pictures';

const folder = join(import.meta.dirname, '../apps/backend/food/meals');
const table = 'cooked-rice_kung-pao-chicken_garlic-broccoli.webp';

test('who saves the picture of a meal and has it recognised gets its dishes', async ({
  page,
  backend,
  signIn,
}) => {
  // A picture that was renamed or removed fails here, with the names in the folder, and not later
  // in the file dialog.
  expect(readdirSync(folder)).toContain(table);
  await signIn();
  await page.goto('/');
  await button(page, '记录一餐').press('Enter');
  await chooseFiles(page, '相册上传', join(folder, table));
  await page.getByRole('button', { name: '提交食物分析' }).tap();
  await expect(heading(page, '禾屿正在看这餐')).toBeVisible();
  // The page shows the waiting state first; the result comes when the backend is told to finish.
  await backend.dev('POST /dev/analysis/finish');
  await expect(heading(page, '识别结果')).toBeVisible();
  for (const dish of ['米饭', '宫保鸡丁', '蒜蓉西兰花'])
    await expect(page.getByText(dish, { exact: true }).filter({ visible: true }).first()).toBeVisible();
});
