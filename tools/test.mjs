// Checks everything there is to check. With --phones also what only a phone build would show.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installBrowser } from './browser.mjs';
import { prepareCompanion } from './companion.mjs';
import { expo } from './expo.mjs';
import { installLibraries } from './install.mjs';
import { faultsOfNativeProjects } from './nativeProjects.mjs';
import { bin, run, stopWithThisProcess } from './programs.mjs';
import { webExport } from './webExport.mjs';

/**
 * Shared by all parts: `step` adds the failures, `unitTests` and `journeys` add what passed or was
 * skipped. The other parts count only when they fail.
 */
const total = { passed: 0, failed: 0, skipped: 0 };
const scratch = mkdtempSync(join(tmpdir(), 'velmora-test-'));
// Exit listeners can't wait for anything, hence the synchronous removal. It also runs after
// `process.exit`.
process.on('exit', () => rmSync(scratch, { recursive: true, force: true }));
/**
 * The programs write into pipes and can't see the terminal, so they have to be told whether
 * colours are wanted.
 */
const colour = process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' };

installLibraries();
stopWithThisProcess();

/**
 * These three start without being awaited, so they run alongside the checks; whichever part needs
 * one awaits it.
 */
const companion = prepareCompanion();
const browser = installBrowser();
const app = step('web export', webExport);
// `step` catches what its part throws, so one failed check doesn't keep the others from finishing
// and reporting.
await Promise.all([
  check('types', [bin('tsc', 'typescript'), '--noEmit']),
  check('lint', [bin('oxlint')]),
  check('format', [bin('oxfmt'), '--check']),
  step('unit tests', unitTests),
  app,
  browser,
]);
await step('journeys', journeys);
if (process.argv.includes('--phones')) {
  await Promise.all([step('Android and iOS bundles', bundles), step('native projects', nativeProjects)]);
}

const { passed, failed, skipped } = total;
console.log(`\n${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
process.exit(failed ? 1 : 0);

/** Runs one part, says how it went, and returns what it returns; a part that throws has failed. */
async function step(name, part) {
  const begun = performance.now();
  const say = (how, text = '') =>
    console.log(
      `${how} ${name.padEnd(24)}${((performance.now() - begun) / 1000).toFixed(1).padStart(6)} s${text}`,
    );
  try {
    const result = await part();
    say('ok    ');
    return result;
  } catch (error) {
    // Errors from `endPart` carry their number of failures; any other error counts as one.
    total.failed += error.failures ?? 1;
    say('FAILED', `\n\n${error.message.trim()}\n`);
    return undefined;
  }
}

function check(name, args) {
  return step(name, async () => {
    // The output is kept back and shown only if the check fails.
    const program = run(args, { env: colour });
    if ((await program.ended) !== 0) throw new Error(program.output);
  });
}

async function unitTests() {
  const file = join(scratch, 'units.json');
  // Else each worker would read the whole book for itself.
  await companion;
  const jest = run([bin('jest'), '--json', `--outputFile=${file}`], { env: colour });
  const code = await jest.ended;
  // Read before the exit code is judged, as failed tests give a code other than 0 but still leave
  // results to count.
  const results = readResults(file, jest.output);
  total.passed += results.numPassedTests;
  total.skipped += results.numPendingTests + results.numTodoTests;
  const messages = results.testResults
    .filter(({ status }) => status === 'failed')
    .map(({ message }) => message);
  // A file that can't be loaded has no failed test.
  endPart(
    code,
    results.numFailedTests + results.numRuntimeErrorTestSuites,
    messages.join('\n') || jest.output,
  );
}

async function journeys() {
  // Resolves to the reason why there is no browser, or to something falsy.
  const obstacle = await browser;
  if (obstacle) throw new Error(obstacle);
  const folder = await app;
  // A failed export was already reported by its own `step`, which then returned undefined.
  if (!folder) throw new Error('They need the web export.');
  const file = join(scratch, 'journeys.json');
  const playwright = run(
    [bin('playwright', '@playwright/test'), 'test', '-c', 'e2e', '--reporter=dot,json'],
    {
      env: { ...colour, WEB_DIR: folder, PLAYWRIGHT_JSON_OUTPUT_FILE: file },
    },
  );
  const code = await playwright.ended;
  const { stats, errors } = readResults(file, playwright.output);
  // Flaky tests count as passed, but the output is printed so that they don't go unnoticed.
  total.passed += stats.expected + stats.flaky;
  total.skipped += stats.skipped;
  if (stats.flaky) console.log(playwright.output);
  // `errors` holds what went wrong outside of a test.
  endPart(code, stats.unexpected + errors.length, playwright.output);
}

function readResults(file, output) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    // A missing file and a half-written one end up here alike; the output is then the only clue.
    throw new Error(`ended without results\n${output}`);
  }
}

function endPart(code, failures, message) {
  // Code 1 without a counted failure still makes one failure; code 0 with three makes three.
  if (failures || code) throw Object.assign(new Error(message), { failures: failures || 1 });
}

async function bundles() {
  const folder = join(scratch, 'phones');
  const program = expo(['export', '--platform', 'android', '--platform', 'ios', '--output-dir', folder], {
    env: { CI: '1' },
  });
  endPart(await program.ended, 0, program.output);
}

async function nativeProjects() {
  const faults = await faultsOfNativeProjects();
  // No program ran, so the code is 0 and the faults alone decide; an empty list passes.
  endPart(0, faults.length, faults.join('\n'));
}
