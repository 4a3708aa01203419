/*
 * Opens the home while all answers come 0, 300 or 900 ms late and expects the browser to report no
 * layout shift. Each round clears the old delay before setting its own and reads the shifts once
 * the suggestions stand.
 */
import type { Page } from '@playwright/test';
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { DEMO } from './localBackend';

/** What jumped on the page since it was opened, though nobody had touched it. */
const jumps = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string[]>((tell) => {
        type Shift = PerformanceEntry & { value: number; sources: { node: Node | null }[] };
        new PerformanceObserver((list) =>
          tell(
            (list.getEntries() as Shift[])
              .filter(({ value }) => value > 0.001)
              .flatMap(({ sources }) => sources.map(({ node }) => node?.textContent ?? '')),
          ),
        ).observe({ type: 'layout-shift', buffered: true });
        // A promise settles once, so the empty list counts only if no shift was reported within
        // 200 ms. Without it a still page would never answer.
        setTimeout(() => tell([]), 200);
      }),
  );

const newcomer = { phone: '13912345678', password: 'a-day-of-my-own' };
for (const [width, person] of [
  [360, newcomer],
  [430, DEMO],
] as const) {
  test(`nothing jumps while answers come late, ${width} wide`, async ({ page, backend, signIn }) => {
    // The demo person needs no registering; the newcomer does, before signing in.
    if (person === newcomer) await apiPerson(backend.address).client.registerWithPassword(newcomer);
    await signIn(person);
    await page.setViewportSize({ width, height: 800 });
    for (const delay_ms of [0, 300, 900]) {
      await backend.dev('DELETE /dev/faults');
      await backend.dev('POST /dev/faults', { operation: '*', delay_ms });
      const answered = page.waitForResponse(/recommendations\/preview/);
      await page.goto('/');
      await answered;
      await page.getByRole('button', { name: '聊聊这餐' }).waitFor();
      expect(await jumps(page)).toEqual([]);
    }
  });
}
