/*
 * Tries the store on a real database in a temporary folder. Two people's views of one collection,
 * `mine` and `theirs`, share it, so the tests can show what each sees of the other. All notes are
 * removed before each test, whoever owns them.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { collection, Store } from './store';

interface Note {
  date: string;
  text: string;
  done?: boolean;
}

const notes = collection<Note>('notes', { day: (note) => note.date });
const folder = mkdtempSync(join(tmpdir(), 'velmora-'));
const store = new Store(folder);
const mine = store.documents(notes, 'me');
const theirs = store.documents(notes, 'them');
const texts = (found: Note[]) => found.map((note) => note.text);

beforeEach(() => {
  // Without an owner the view covers everybody's notes.
  for (const { id } of store.documents(notes).list()) store.documents(notes).remove(id);
});
afterAll(() => {
  // The database is closed before its folder is deleted.
  store.close();
  rmSync(folder, { recursive: true });
});

test('another person’s document is as good as missing', () => {
  const { id } = theirs.put({ date: '2026-03-01', text: 'theirs' });
  expect(mine.get(id)).toBeUndefined();
  expect(mine.find({ text: 'theirs' })).toBeUndefined();
  expect(mine.list()).toEqual([]);
  expect(mine.remove(id)).toBe(false);
  expect(() => mine.need(id)).toThrow('内容不存在或已被删除');
  // The id is taken by another owner, so the upsert changes no row, and that is what makes `put`
  // throw.
  expect(() => mine.put({ id, date: '2026-03-01', text: 'mine now' })).toThrow('内容不存在或已被删除');
  expect(theirs.get(id)).toEqual({ id, user_id: 'them', date: '2026-03-01', text: 'theirs' });
});

test('documents are found by day and by field', () => {
  mine.put({ date: '2026-03-03', text: 'third', done: true });
  const second = mine.put({ date: '2026-03-02', text: 'second', done: false });
  mine.put({ date: '2026-02-28', text: 'first', done: true });
  theirs.put({ date: '2026-03-02', text: 'theirs', done: true });
  expect(texts(mine.list())).toEqual(['first', 'second', 'third']);
  expect(texts(mine.list({ day: '2026-03-02' }))).toEqual(['second']);
  // 'first' is done but too early, and 'second' is in time but not done.
  expect(texts(mine.list({ from: '2026-03-01', where: { done: true } }))).toEqual(['third']);
  expect(texts(mine.list({ to: '2026-03-02' }))).toEqual(['first', 'second']);
  // `second` carries its id, so this moves the note to another day instead of adding one. The 2nd
  // then vanishes from `days`, although the other person still has a note on it.
  mine.put({ ...second, date: '2026-03-04' });
  expect(mine.days()).toEqual(['2026-02-28', '2026-03-03', '2026-03-04']);
});

// Accented letters and signs become wildcards: 'CRÈME' searches for 'CR%ME', and a lone backslash
// matches every note. Hence '100%' also finds '果汁 100 毫升'.
test.each([
  ['é和"É"', ['Crème, É和"é"\\']],
  ['CRÈME', ['Crème, É和"é"\\']],
  ['\\', ['Crème, É和"é"\\']],
  ['100%', ['100% 果汁', '果汁 100 毫升']],
  ['牛奶', []],
])('words are found however they are written: %s', (mentioning, found) => {
  for (const text of ['Crème, É和"é"\\', '100% 果汁', '果汁 100 毫升'])
    mine.put({ date: '2026-03-01', text });
  // Signs may find too much, never too little.
  expect(texts(mine.list({ mentioning }))).toEqual(expect.arrayContaining(found));
});

test('an unknown value finds nothing', () => {
  mine.put({ date: '2026-03-01', text: 'mine' });
  // Undefined is passed on as null, and in SQL nothing equals null, not even a field that is
  // absent.
  expect([mine.find({ id: undefined }), mine.find({ done: undefined })]).toEqual([undefined, undefined]);
});

test('a transaction that throws leaves nothing behind', () => {
  const failing = () =>
    store.transaction(() => {
      mine.put({ date: '2026-03-01', text: 'half' });
      throw new Error('cut');
    });
  // The error itself must reach the caller, besides undoing the note already put.
  expect(failing).toThrow('cut');
  expect(mine.list()).toEqual([]);
});

test('a request that outlives the store fails alone', () => {
  // A second store on the same folder, so that closing it leaves the shared one usable.
  const closed = new Store(folder);
  closed.close();
  expect(() => closed.transaction(() => 1)).toThrow('not open');
});
