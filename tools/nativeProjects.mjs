import { cpSync, existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { appFolder, expo } from './expo.mjs';
import { root } from './install.mjs';

const MANIFEST = 'src/main/AndroidManifest.xml';

/** What people are asked for, or what the app can't do without. */
const NEEDED = [
  'ACCESS_NETWORK_STATE',
  'CAMERA',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_EXTERNAL_STORAGE',
  'RECEIVE_BOOT_COMPLETED',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
].map((name) => `android.permission.${name}`);

const REASONS = ['Camera', 'FaceID', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd'].map(
  (what) => `NS${what}UsageDescription`,
);

/**
 * Has the native projects made from the configuration, in a copy of the app that nobody keeps, and names
 * what the stores would refuse or ask about.
 */
export async function faultsOfNativeProjects() {
  // Inside the app, where its libraries are found, in a folder that git ignores.
  const copy = join(appFolder, 'dist', `native-${process.pid}`);
  try {
    for (const name of readdirSync(appFolder)) {
      if (!/^(?:node_modules|dist|android|ios|\.expo)$/.test(name))
        cpSync(join(appFolder, name), join(copy, name), { recursive: true });
    }
    const program = expo(['prebuild', '--no-install'], { cwd: copy, env: { CI: '1' } });
    if ((await program.ended) !== 0) throw new Error(program.output);
    return [...androidFaults(join(copy, 'android/app')), ...iosFaults(join(copy, 'ios'))];
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

function androidFaults(project) {
  const { dependencies } = JSON.parse(readFileSync(join(appFolder, 'package.json'), 'utf8'));
  // A build joins the permissions of all libraries to the app's own.
  const libraries = Object.keys(dependencies).map((name) => join(root, 'node_modules', name, 'android'));
  const asked = [project, ...libraries]
    .map((folder) => join(folder, MANIFEST))
    .filter((file) => existsSync(file))
    .flatMap((file) => readFileSync(file, 'utf8').match(/<uses-permission\b[^>]*>/g) ?? [])
    .map((tag) => ({ name: /android:name="([^"]+)"/.exec(tag)[1], blocked: tag.includes('"remove"') }));
  const fine = new Set([...NEEDED, ...asked.filter(({ blocked }) => blocked).map(({ name }) => name)]);
  const others = new Set(asked.map(({ name }) => name).filter((name) => !fine.has(name)));
  return [...others].map((name) => `Nothing needs ${name}: block it in app.config.ts`);
}

function iosFaults(project) {
  const info = readdirSync(project, { recursive: true }).find((name) => name.endsWith('Info.plist'));
  const entries = readFileSync(join(project, info), 'utf8').matchAll(
    /<key>(\w+)<\/key>\s*<(?:string>([^<]*)|(true|false))/g,
  );
  const values = new Map([...entries].map(([, key, text, flag]) => [key, text ?? flag]));
  const reasons = new Set([
    ...REASONS,
    ...[...values.keys()].filter((key) => key.endsWith('UsageDescription')),
  ]);
  // An app that asks without a reason is ended on the spot.
  const faults = [...reasons]
    .filter((key) => !/\p{Script=Han}/u.test(values.get(key)))
    .map((key) => `${key} has no reason in Chinese: ${values.get(key) ?? 'nothing'}`);
  const saysEncryption = values.get('ITSAppUsesNonExemptEncryption') === 'false';
  return saysEncryption ? faults : [...faults, 'Each upload would ask which encryption the app uses'];
}
