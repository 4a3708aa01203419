import { join } from 'node:path';
import { root } from './install.mjs';
import { bin, run } from './programs.mjs';

export const appFolder = join(root, 'apps/mobile');

/** Runs Expo's command line for the app; it asks nothing and calls nobody. */
export function expo(args, { cwd = appFolder, env } = {}) {
  return run([bin('expo', 'expo', appFolder), ...args], {
    cwd,
    env: {
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_TYPESCRIPT_SETUP: '1',
      // Otherwise it fetches a debugger of 115 MB, which opens in a window.
      EXPO_UNSTABLE_HEADLESS: '1',
      ...env,
    },
  });
}
