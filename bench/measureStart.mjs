/*
 * Measures one cold start of an app and the steps that follow it. `measureStart` puts `pageWatch`
 * into the page before the app loads, reads the start figures once the page has come to rest, and
 * then lets `take` carry out the steps in order. Times are taken inside the page, so the way to
 * and from Playwright doesn't count. `patience` and `device` are exported because the signed-in
 * visit has to run under the same conditions.
 */
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { launchOptions } from '../tools/browser.mjs';
import { pageWatch } from './pageWatch.mjs';

export const patience = 30_000;

/**
 * signedIn.ts also works out the plan's dates in this time zone, so its "today" is the page's
 * today.
 */
export const device = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
  locale: 'zh-CN',
  timezoneId: 'Asia/Shanghai',
};

/** Opens an app once, in a new browser on a slowed-down processor, and returns its figures by name. */
export async function measureStart(app, { slowdown, shots }) {
  const errors = [];
  const browser = await chromium.launch({
    ...launchOptions(),
    args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1'],
  });
  try {
    const context = await browser.newContext({ ...device, storageState: app.state });
    const page = await context.newPage();
    page.setDefaultTimeout(patience);
    page.on('pageerror', (error) => errors.push(error.message));
    const scripts = [];
    page.on('requestfinished', (request) => {
      if (request.resourceType() === 'script') scripts.push(request);
    });
    const cdp = await context.newCDPSession(page);
    await cdp.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    // Must come before `goto`, or the app could draw text before anyone watches. The function is
    // sent as source, so it can use nothing from outside but its argument.
    await page.addInitScript(pageWatch, { ready: app.ready, patience });
    // Returns as soon as the answer starts to arrive; the waiting for text is done in the page.
    await page.goto(app.url, { waitUntil: 'commit' });

    const [origin, first, ready] = await page.evaluate(async () => {
      const { first, ready } = globalThis.__measure;
      return [performance.timeOrigin, await first, await ready];
    });
    await quiet(page);

    // `first` and `ready` count from the page's time origin. Adding the origin makes clock time,
    // which `sizeOf` compares with the requests.
    const figures = { 'first text ms': first, 'filled ms': ready };
    figures['JS kB gzip'] = await sizeOf(scripts, origin + ready);
    // A task blocks by what it takes beyond 50 ms: one of 120 ms adds 70.
    figures['blocked ms'] = await page.evaluate(() =>
      globalThis.__measure.longTasks.reduce((sum, [, length]) => sum + length - 50, 0),
    );
    // Garbage is collected first, so that the heap figure holds what is still in use. The steps
    // come later because they change both heap and elements.
    await cdp.send('HeapProfiler.enable');
    await cdp.send('HeapProfiler.collectGarbage');
    figures['heap MB'] = (await cdp.send('Runtime.getHeapUsage')).usedSize / 1e6;
    figures['DOM elements'] = await page.evaluate(() => document.getElementsByTagName('*').length);
    for (const step of app.steps ?? []) Object.assign(figures, await take(step, page));
    if (shots) await page.screenshot({ path: join(shots, `${app.name}.png`) });
    return figures;
  } catch (error) {
    throw new Error([`${app.name}: ${error.message}`, ...errors].join('\n'));
  } finally {
    await browser.close();
  }
}

/** What the scripts weigh that had arrived by then. */
async function sizeOf(scripts, time) {
  let size = 0;
  for (const script of scripts) {
    const { startTime, responseEnd } = script.timing();
    // `responseEnd` counts from the request's own `startTime`, so the sum is the clock time of
    // arrival.
    if (startTime + responseEnd <= time)
      size += gzipSync(await (await script.response()).body()).length / 1000;
  }
  return size;
}

/** A tap is timed from the pointer going down to the frame that first shows the text and takes the next tap. */
async function take(step, page) {
  if (step.scroll) {
    const scrolled = await page.evaluate((px) => globalThis.__measure.scroll(px), step.scroll);
    return {
      [`${step.as} px`]: scrolled.moved,
      [`${step.as} frames >50 ms`]: scrolled.slow,
      [`${step.as} worst frame ms`]: scrolled.worst,
      [`${step.as} blank frames`]: scrolled.blank,
    };
  }
  const target = page.locator(step.tap).filter({ visible: true }).first();
  await target.waitFor();
  // Text that is there already would end the timing at once and give a meaningless figure.
  if (await page.evaluate((text) => globalThis.__measure.shows(text), step.until)) {
    throw new Error(`"${step.until}" is on screen before the tap on ${step.tap}`);
  }
  // The watch starts before the tap and is awaited together with it, so a quick change isn't
  // missed.
  const shown = page.evaluate(({ until, takes }) => globalThis.__measure.until(until, takes), step);
  const [at] = await Promise.all([shown, target.tap({ force: true })]);
  const down = await page.evaluate(() => globalThis.__measure.down);
  await quiet(page);
  // Both times are on the page's clock. A step without `as` is still carried out, but adds no
  // figure.
  return step.as ? { [`${step.as} ms`]: at - down } : {};
}

/** Waits until one second has passed without a long task. */
export async function quiet(page) {
  await page.evaluate(async (patience) => {
    const end = performance.now() + patience;
    let busy = true;
    while (busy && performance.now() < end) {
      await new Promise((done) => setTimeout(done, 200));
      // A task that ended 400 ms ago still counts as busy. When patience runs out, the wait ends
      // without an error.
      busy = globalThis.__measure.longTasks.some(
        ([start, length]) => start + length > performance.now() - 1000,
      );
    }
  }, patience);
}
