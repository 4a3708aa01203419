// Measures how the app starts, taps and scrolls in a slowed-down browser, beside a bare app of three
// screens: the floor, which nothing built with the same libraries can be faster than. plan.json says
// which text counts as filled, what to tap, and how many times the floor's figure the app may take.
// Environment: RUNS (5), SLOWDOWN (4, a middling phone's processor), SHOTS (a folder for the last
// screens, to see that the right thing was measured). More apps to compare with: name=address.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import { installBrowser } from '../tools/browser.mjs';
import { installLibraries, root } from '../tools/install.mjs';
import { freePort, run, stopAll, stopWithThisProcess } from '../tools/programs.mjs';
import { exportWeb, webExport } from '../tools/webExport.mjs';

installLibraries();
stopWithThisProcess();
const { measureStart } = await import('./measureStart.mjs');
const { register } = await import('tsx/esm/api');
register();
const { signedIn } = await import('./signedIn.ts');

const { RUNS = '5', SLOWDOWN = '4', SHOTS: shots } = process.env;
const plan = JSON.parse(readFileSync(join(root, 'bench/plan.json'), 'utf8'));
const scratch = mkdtempSync(join(tmpdir(), 'velmora-bench-'));
process.on('exit', () => rmSync(scratch, { recursive: true, force: true }));

const obstacle = await installBrowser();
if (obstacle) throw new Error(obstacle);
console.log('Preparing the app and the floor …');
const [appFolder, floorFolder] = await Promise.all([webExport(), exportWeb(join(root, 'bench/floor'))]);
const apps = [
  { ...plan.floor, name: 'floor', url: await serve('floor', floorFolder) },
  { ...plan.app, name: 'app', url: await serve('app', appFolder) },
];
for (const other of process.argv.slice(2)) {
  const [name, ...address] = other.split('=');
  apps.push({ ...plan[name], name, url: address.join('=') });
}
Object.assign(apps[1], await signedIn(apps[1]));

const results = apps.map(() => []);
for (let turn = 0; turn < Number(RUNS); turn += 1) {
  for (const [index, app] of apps.entries()) {
    results[index].push(await measureStart(app, { slowdown: Number(SLOWDOWN), shots }));
  }
}
await stopAll();
report(results.map(medians));

/** The backend serves the floor too, so that both arrive alike. */
async function serve(name, folder) {
  const port = await freePort(8180);
  const env = { PORT: port, DATA_DIR: join(scratch, name), WEB_DIR: folder };
  const server = run(['--import', 'tsx', 'apps/backend/main.ts'], { env });
  server.ended.then(() => {
    console.error(server.output);
    process.exit(1);
  });
  const url = `http://127.0.0.1:${port}`;
  while (!(await fetch(url).catch(() => undefined))?.ok) await delay(50);
  return url;
}

function medians(runs) {
  const middle = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
  return Object.fromEntries(Object.keys(runs[0]).map((key) => [key, middle(runs.map((run) => run[key]))]));
}

function report(figures) {
  const names = [...new Set(figures.flatMap(Object.keys))];
  const row = (title, cells) =>
    console.log(title.padEnd(26) + cells.map((cell) => String(cell).padStart(11)).join(''));
  const number = (value, parts = 10) => (value === undefined ? '' : Math.round(value * parts) / parts);
  console.log(`\nMedians of ${RUNS} runs, processor slowed ${SLOWDOWN} times\n`);
  row('', [...apps.map(({ name }) => name), 'app/floor', 'at most']);
  for (const name of names) {
    const [floor, app] = figures.map((figure) => figure[name]);
    // No slow frame at all is as good as one.
    const ratio = app === undefined || floor === undefined ? undefined : app / Math.max(floor, 1);
    const most = plan.bounds[name];
    const cells = [...figures.map((figure) => number(figure[name])), number(ratio, 100), most ?? ''];
    row(name, most && ratio > most ? [...cells, '  too much'] : cells);
  }
}
