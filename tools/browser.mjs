import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';

// Debian's shell without windows comes first: journeys take half the time in it.
const COMMANDS = [
  'chromium-headless-shell',
  'google-chrome',
  'google-chrome-stable',
  'chromium',
  'chromium-browser',
];
const PROGRAMS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Google\\Chrome\\Application\\chrome.exe',
];
const CHINESE_FONT = '/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc';

function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const installed = COMMANDS.flatMap((command) => folders.map((folder) => join(folder, command)));
  return process.env.CHROMIUM ?? [...installed, ...PROGRAMS].find((file) => existsSync(file));
}

/**
 * How journeys and measurements start it. Where none is found Playwright starts its own, or says how to get
 * it. The browser's sandbox doesn't work for root.
 */
export function launchOptions() {
  return { executablePath: findBrowser(), chromiumSandbox: process.getuid?.() !== 0 };
}

async function hasBrowser() {
  if (findBrowser()) return true;
  const { chromium } = await import('@playwright/test');
  const started = await chromium.launch(launchOptions()).catch(() => undefined);
  await started?.close();
  return started !== undefined;
}

/** Returns what keeps the journeys from running, as a sentence, if anything does. */
export async function installBrowser() {
  const missing = [
    !(await hasBrowser()) && 'chromium-headless-shell',
    !existsSync(CHINESE_FONT) && 'fonts-noto-cjk',
  ].filter(Boolean);
  const canInstall = existsSync('/etc/debian_version') && process.getuid() === 0;
  if (missing.length && canInstall) {
    console.log(`Installing ${missing.join(' and ')} …`);
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const apt = (...args) => promisify(execFile)('apt-get', ['-qq', ...args], { env });
    try {
      await apt('update');
      await apt('install', '--no-install-recommends', '-y', ...missing);
    } catch (error) {
      return `${missing.join(' and ')} could not be installed: ${error.message}`;
    }
  }
  if (!(await hasBrowser())) {
    return 'The journeys need a browser: install Google Chrome, or run `npx playwright install chromium`.';
  }
  return undefined;
}
