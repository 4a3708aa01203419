import type { Page } from '@playwright/test';

/**
 * Of the next request to this address: what it asks for is done, but the app hears of a failure. Were the
 * connection cut by the backend (`lost`), the browser would ask again by itself.
 */
export const loseAnswer = (page: Page, url: string | RegExp) =>
  page.route(
    url,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
