import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { createServer } from 'node:net';
import { setTimeout as delay } from 'node:timers/promises';
import { root } from './install.mjs';

const STOP_WITH_PARENT = new URL('stopWithParent.mjs', import.meta.url).href;

const running = new Set();
let stopping = false;
const inGroups = process.platform !== 'win32';

/**
 * Starts a Node program in a process group of its own, so that everything it starts can be ended
 * with it. `ended` resolves to its exit code, `output` grows with what it prints.
 */
export function run(args, { env, ...options } = {}) {
  const child = spawn(process.execPath, ['--import', STOP_WITH_PARENT, ...args], {
    cwd: root,
    detached: inGroups,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...env },
    ...options,
  });
  running.add(child);
  const program = { child, output: '' };
  const keep = (text) => (program.output += text);
  child.stdout?.setEncoding('utf8').on('data', keep);
  child.stderr?.setEncoding('utf8').on('data', keep);
  program.ended = new Promise((resolve) => {
    child.once('error', (error) => {
      keep(error.message);
      resolve(1);
    });
    // What a program leaves behind has nobody who would end it.
    child.once('exit', () => signalGroup(child, 'SIGKILL'));
    child.once('close', (code, signal) => {
      running.delete(child);
      // Ended on purpose: that is no result.
      if (stopping) return;
      if (signal) keep(`\nended by ${signal}\n`);
      resolve(code ?? 1);
    });
  });
  return program;
}

function signalGroup(child, signal) {
  if (!child.pid) return;
  try {
    if (inGroups) process.kill(-child.pid, signal);
    else child.kill(signal);
  } catch {
    // It has gone already.
  }
}

export async function stopAll() {
  stopping = true;
  for (const child of running) signalGroup(child, 'SIGTERM');
  for (let waited = 0; running.size && waited < 700; waited += 20) await delay(20);
  for (const child of running) signalGroup(child, 'SIGKILL');
}

/** Ends everything that `run` started when this process is asked to end. Returns the way back. */
export function stopWithThisProcess() {
  // Asked to end, npm ends only the shell between itself and this process.
  if (process.env.npm_lifecycle_event) import(STOP_WITH_PARENT);
  const listeners = Object.entries({ SIGINT: 130, SIGTERM: 143, SIGHUP: 129 }).map(([signal, code]) => [
    signal,
    () => stopAll().then(() => process.exit(code)),
  ]);
  listeners.push(['exit', () => running.forEach((child) => signalGroup(child, 'SIGKILL'))]);
  for (const [event, listener] of listeners) process.on(event, listener);
  return () => {
    for (const [event, listener] of listeners) process.off(event, listener);
  };
}

/** The file that `npx name` would run: npx itself would only stand in the way of signals. */
export function bin(name, packageName = name, from = root) {
  const require = createRequire(`${from}/package.json`);
  const file = require.resolve(`${packageName}/package.json`);
  const { bin: bins } = require(file);
  return file.replace(/package\.json$/, typeof bins === 'string' ? bins : bins[name]);
}

/** Whoever names a port in PORT gets that one or none; otherwise the first free one from the usual one on will do. */
export async function ownPort(usual) {
  const named = process.env.PORT;
  if (!named) return freePort(usual);
  const port = Number(named);
  const refuse = (reason) => {
    console.error(reason);
    process.exit(1);
  };
  if (!Number.isInteger(port) || port < 1 || port > 65_535)
    refuse(`PORT must be from 1 to 65535, not ${named}.`);
  const free = await freePort(port);
  if (free !== port) refuse(`Port ${port} is taken; ${free} is free.`);
  return port;
}

/** The first free port from the wanted one on. */
export async function freePort(wanted) {
  for (let port = wanted; port <= 65_535; port += 1) {
    if ((await isFree(port, '::')) && (await isFree(port, '127.0.0.1'))) return port;
  }
  return freePort(1024);
}

function isFree(port, host) {
  return new Promise((resolve) => {
    const server = createServer();
    // A machine without IPv6 has nobody listening there either.
    server.once('error', ({ code }) => resolve(code === 'EAFNOSUPPORT' || code === 'EADDRNOTAVAIL'));
    server.listen(port, host, () => server.close(() => resolve(true)));
  });
}
