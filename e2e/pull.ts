import { expect, type Page } from '@playwright/test';

const AT = { x: 40, y: 300 };

/** Goes to the top of the page and pulls it down with a finger, far enough to load it again. */
export async function pull(page: Page) {
  // A sheet on its way out would take the touch.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // So would the shield over a page that is new.
  await page.waitForFunction(({ x, y }) => {
    let scrolls = false;
    for (let at = document.elementFromPoint(x, y); at; at = at.parentElement) {
      scrolls ||= /auto|scroll/.test(getComputedStyle(at).overflowY);
      at.scrollTop = 0;
    }
    return scrolls;
  }, AT);
  await drag(page, AT, 220);
}

/** A finger comes down, draws as far downwards, and lets go. */
export async function drag(page: Page, from: typeof AT, far: number) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: (typeof AT)[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  for (const part of [0.2, 0.45, 0.7, 1]) await touch('touchMove', { x: from.x, y: from.y + part * far });
  await touch('touchEnd');
  await finger.detach();
}
