import { join } from 'node:path';
import { expect, type FileChooser, type Page } from '@playwright/test';
import { button } from './locators';

const picturesOf = (folder: string) => (name: string) =>
  join(import.meta.dirname, `../apps/backend/${folder}/pictures/${name}.webp`);

/** A photo to pick, by the name of the food on it. */
export const foodPicture = picturesOf('food');
/** Others: packets, people, places. */
export const demoPicture = picturesOf('demo');

/** Presses what opens the browser's file dialog, at once or with the next page, and chooses in it. */
export async function chooseFiles(
  page: Page,
  opener: string | RegExp,
  files: Parameters<Page['setInputFiles']>[1],
) {
  let opened: FileChooser | undefined;
  page.once('filechooser', (chooser) => (opened = chooser));
  await button(page, opener).press('Enter');
  // Browsers open it only within seconds of a touch, and a busy machine may need longer to show the page
  // that asks for it. Each look at the page counts as a touch.
  const isOpen = () => page.evaluate(() => true).then(() => opened !== undefined);
  await expect.poll(isOpen, { timeout: 0 }).toBe(true);
  await opened!.setFiles(files);
}
