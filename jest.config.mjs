import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

// The app's days are calendar days in China; the tests see the same ones on every machine.
process.env.TZ ??= 'Asia/Shanghai';

const require = createRequire(import.meta.url);
const rootDir = fileURLToPath(new URL('.', import.meta.url));
// Without this, Jest would read all of node_modules before the first test.
const roots = ['<rootDir>/apps', '<rootDir>/packages'];
const modulePathIgnorePatterns = ['<rootDir>/apps/mobile/(dist|android|ios)/'];

export default {
  // The longest take ten seconds alone, and a minute while a busy machine checks everything else.
  testTimeout: 180_000,
  // A worker that has started many backends holds over a gigabyte. Freeing it at the end takes so long that Jest
  // would report a leak.
  workerIdleMemoryLimit: '400MB',
  projects: [
    {
      displayName: 'rules',
      rootDir,
      roots,
      modulePathIgnorePatterns,
      testEnvironment: 'node',
      testMatch: ['**/*.test.ts'],
      moduleFileExtensions: ['ts', 'tsx', 'js', 'mjs', 'cjs', 'json', 'node'],
      transform: { '\\.[cm]?[jt]sx?$': require.resolve('./tools/jestTransform.mjs') },
    },
    {
      displayName: 'views',
      preset: 'jest-expo',
      rootDir,
      roots,
      modulePathIgnorePatterns,
      testMatch: ['**/*.test.tsx'],
    },
  ],
};
