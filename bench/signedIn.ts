import { chromium, type BrowserContextOptions } from '@playwright/test';
import { apiPerson } from '../e2e/apiPerson';
import { DEMO } from '../e2e/localBackend';
import { launchOptions } from '../tools/browser.mjs';
import { device, patience, quiet } from './measureStart.mjs';
import { pageWatch } from './pageWatch.mjs';

const DAY = 86_400_000;

interface App {
  url: string;
  ready: string;
  steps: object[];
}

/**
 * Prepares the app for somebody who uses it daily: signed in with the demo account, among people who
 * share a lot, on a device that keeps what one visit has shown. `{today date}` or `{yesterday energy}` in the plan become that
 * day's date or the figures in its calorie card.
 */
export async function signedIn(app: App) {
  const { client, browserState } = apiPerson(app.url);
  await client.loginWithPassword(DEMO);
  await fetch(`${app.url}/dev/feed`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ entries: 1000 }),
  });
  const dayOf = async (time: number) => {
    const date = new Date(time).toLocaleDateString('sv', { timeZone: device.timezoneId });
    const { current, target } = (await client.getHomeDashboard(date)).intakeData;
    return { date, energy: `${Math.round(current)}/${Math.round(target)}` };
  };
  const days: Record<string, Record<string, string>> = {
    today: await dayOf(Date.now()),
    yesterday: await dayOf(Date.now() - DAY),
  };
  const plan = JSON.stringify({ ready: app.ready, steps: app.steps });
  const { ready, steps }: App = JSON.parse(
    plan.replace(/\{(today|yesterday) (date|energy)\}/g, (_, day, field) => days[day]![field]!),
  );
  return { ready, steps, state: await visit(app.url, ready, browserState()) };
}

async function visit(url: string, ready: string, storageState: BrowserContextOptions['storageState']) {
  const browser = await chromium.launch(launchOptions());
  try {
    const context = await browser.newContext({ ...device, storageState });
    const page = await context.newPage();
    await page.addInitScript(pageWatch, { ready, patience });
    await page.goto(url);
    await page.evaluate('__measure.ready');
    await quiet(page);
    return await context.storageState();
  } finally {
    await browser.close();
  }
}
