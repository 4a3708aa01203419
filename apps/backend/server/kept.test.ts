import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { kept } from './kept';

test('what was made is kept until one of its files changes', () => {
  const file = join(mkdtempSync(join(tmpdir(), 'velmora-')), 'source');
  const make = jest.fn(() => Float32Array.of(make.mock.calls.length));
  const read = () => [...kept('test', [file], make)];
  writeFileSync(file, 'one');
  const first = read();
  expect(read()).toEqual(first);
  expect(make).toHaveBeenCalledTimes(1);
  writeFileSync(file, 'two');
  expect(read()).not.toEqual(first);
});
