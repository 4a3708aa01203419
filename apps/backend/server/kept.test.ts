/*
 * Checks that a kept value is made anew only when its source file changes.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { kept } from './kept';

test('what was made is kept until one of its files changes', () => {
  const file = join(mkdtempSync(join(tmpdir(), 'velmora-')), 'source');
  let times = 0;
  // The counter becomes the value, so a result tells how many times it was made.
  const make = () => Float32Array.of(++times);
  const read = () => kept('test', [file], make)[0];
  writeFileSync(file, 'one');
  expect([read(), read()]).toEqual([1, 1]);
  writeFileSync(file, 'two');
  expect(read()).toBe(2);
});
