// Asks the companion what people ask it, has read what they write about food and exercise, and says what was
// misunderstood. Names of kinds, such as urgent or meal, look at these alone. --keep writes the shares into
// shares.txt, with which later ones are compared.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { TestBackend } from '../testing/testBackend';
import { companion } from './companion';
import { sentences } from './sentences';

/** By the folder whose lines they read. Each file there is a kind. */
const readers = { questions: companion, sentences };

const { values: options, positionals: wanted } = parseArgs({
  options: { keep: { type: 'boolean' } },
  allowPositionals: true,
});
const sharesFile = join(import.meta.dirname, 'shares.txt');
const shares = new Map(linesOf(sharesFile).map((line) => line.split(': ') as [string, string]));

for (const [folder, reader] of Object.entries(readers)) {
  for (const file of readdirSync(join(import.meta.dirname, folder))) {
    const kind = file.replace('.jsonl', '');
    if (wanted.length && !wanted.includes(kind)) continue;
    const share = await shareOf(kind, join(import.meta.dirname, folder, file), reader);
    const before = shares.get(kind) ?? share;
    console.log(`${kind}: ${share}${before === share ? '' : `, before ${before}`}\n`);
    shares.set(kind, share);
  }
}
if (options.keep) {
  writeFileSync(sharesFile, [...shares].map((share) => `${share.join(': ')}\n`).join(''));
}

/** How many lines of a file are understood; tells the others. */
async function shareOf(kind: string, file: string, reader: typeof companion) {
  const backend = new TestBackend();
  const read = await reader(backend, kind);
  const lines = linesOf(file);
  let understood = 0;
  for (const line of lines) {
    const { about, said, faults } = await read(line);
    if (faults.length) console.log(`- ${about}\n  ${faults.join('; ')}: ${said}`);
    else understood += 1;
  }
  await backend.remove();
  return `${understood} of ${lines.length}`;
}

function linesOf(file: string) {
  return readFileSync(file, 'utf8').trim().split('\n');
}
