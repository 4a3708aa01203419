import { join } from 'node:path';
import { expect, test as base } from '@playwright/test';
import type { VelmoraApiClient } from '@velmora/client';
import type { Fault } from '../apps/backend/server/faults';
import { apiPerson } from './apiPerson';
import { clockShift, shiftClock } from './clock';
import { DEMO, LocalBackend } from './localBackend';

// The backend runs in this process.
shiftClock(clockShift);

const NEWCOMER = { phone: '13912345678', password: 'a-new-diary' };

interface Fixtures {
  /** This test's own backend, filled with the demo data. `page.goto('/')` opens the app from it. */
  backend: LocalBackend;
  /** Signs the browser in before it opens the app. Returns a client for the same person. */
  signIn: (login?: { phone: string; password: string }) => Promise<VelmoraApiClient>;
  /** The same as somebody new, of whom nothing is stored yet. */
  signUp: () => Promise<VelmoraApiClient>;
  /** Errors in the page fail the test, except those that match one of these. */
  expectErrors: (...expected: RegExp[]) => void;
  /** Lets an operation fail, once unless it is told otherwise; what the page says of that is expected. */
  fail: (operation: string, fault?: Fault) => Promise<void>;
  /** Keeps a picture of the page in the folder that SHOTS names, for people to look at. */
  shot: (name: string) => Promise<void>;
  pageErrors: { found: string[]; expected: RegExp[] };
}

export const test = base.extend<Fixtures, { demoData: string }>({
  demoData: [
    async ({}, use) => {
      const seed = new LocalBackend();
      await seed.start();
      await seed.stop();
      await use(seed.dataFolder);
      await seed.remove();
    },
    { scope: 'worker' },
  ],

  backend: async ({ demoData }, use) => {
    const backend = new LocalBackend(demoData);
    await backend.start();
    await use(backend);
    await backend.remove();
  },

  baseURL: async ({ backend }, use) => use(backend.address),

  signIn: async ({ backend, context }, use) => {
    await use(async ({ phone, password } = DEMO) => {
      const { client, browserState } = apiPerson(backend.address);
      await client.loginWithPassword({ phone, password });
      await context.setStorageState(browserState());
      return client;
    });
  },

  signUp: async ({ backend, signIn }, use) => {
    await use(async () => {
      await apiPerson(backend.address).client.registerWithPassword(NEWCOMER);
      return signIn(NEWCOMER);
    });
  },

  context: async ({ context }, use) => {
    await context.addInitScript(shiftClock, clockShift);
    await use(context);
  },

  page: async ({ page }, use) => {
    // Quicker than any person, a journey goes on while the app still steps back in the browser's history.
    const [reload, goto] = [page.reload.bind(page), page.goto.bind(page)];
    page.reload = (options) => reload(options).catch(() => reload(options));
    page.goto = (url, options) => goto(url, options).catch(() => goto(url, options));
    await use(page);
  },

  pageErrors: [
    async ({ context }, use) => {
      const errors = { found: [] as string[], expected: [] as RegExp[] };
      context.on('weberror', (error) => errors.found.push(String(error.error().stack)));
      context.on('console', (message) => {
        if (message.type() === 'error') errors.found.push(`${message.text()} (${message.location().url})`);
      });
      await use(errors);
      const unexpected = errors.found.filter((text) => !errors.expected.some((known) => known.test(text)));
      expect(unexpected, 'errors in the page').toEqual([]);
    },
    { auto: true },
  ],

  expectErrors: async ({ pageErrors }, use) =>
    use((...expected) => void pageErrors.expected.push(...expected)),

  fail: async ({ backend, expectErrors }, use) =>
    use(async (operation, { status = 500, times = 1, ...fault } = {}) => {
      expectErrors(new RegExp(`status of ${status}`));
      // Sent as JSON, an infinite number is none, and the fault stays until it is cleared.
      await backend.dev('POST /dev/faults', { operation, status, times, ...fault });
    }),

  shot: async ({ page }, use) =>
    use(async (name) => {
      if (process.env.SHOTS) await page.screenshot({ path: join(process.env.SHOTS, `${name}.png`) });
    }),
});

export { expect };
