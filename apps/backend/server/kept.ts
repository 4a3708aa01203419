import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';

const FOLDER = join(import.meta.dirname, '../../../node_modules/.cache/backend');

/** What takes seconds to make, kept until one of the files that it is made of changes. */
export function kept<Value>(name: string, files: string[], make: () => Value): Value {
  const hash = createHash('sha1');
  for (const file of files) hash.update(readFileSync(file));
  const sources = hash.digest('hex');
  const file = join(FOLDER, name);
  try {
    const before = deserialize(readFileSync(file)) as { sources: string; value: Value };
    if (before.sources === sources) return before.value;
  } catch {
    // Nothing was kept yet, or it can't be read: it is made anew.
  }
  const value = make();
  try {
    mkdirSync(FOLDER, { recursive: true });
    // Whoever reads it meanwhile gets the old one whole.
    writeFileSync(`${file}.${process.pid}`, serialize({ sources, value }));
    renameSync(`${file}.${process.pid}`, file);
  } catch {
    // Without room for it the next start takes its seconds again.
  }
  return value;
}
