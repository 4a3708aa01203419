import { defineConfig } from '@playwright/test';
import { launchOptions } from '../tools/browser.mjs';

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  globalSetup: './prepareApp.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // What passes only at the second try is reported as flaky.
  retries: 1,
  // A machine with much else to do may take half a minute over a tap. Only what fails waits so long.
  timeout: 300_000,
  expect: { timeout: 45_000 },
  reporter: process.env.CI ? 'dot' : 'list',
  use: {
    launchOptions: launchOptions(),
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    actionTimeout: 45_000,
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
  },
});
