/*
 * Runs the draft functions against a store in memory, where `memory` gives the tests direct access
 * to the raw texts. They cover the way there and back, the removal of unreadable texts, a failing
 * read and the cutting of what doesn't fit.
 */
import { keyValueStore } from '../../shared/device/keyValueStore';
import { memory } from '../../shared/testing/memoryStore';
import { emptyPost } from './circlePostForm';
import { parseDraft, readPostDraft, savePostDraft } from './postDraft';

// Jest moves this call above the imports, so the factory has to require the store itself rather
// than use an imported name.
jest.mock('../../shared/device/keyValueStore', () => ({
  keyValueStore: require('../../shared/testing/memoryStore').memoryStore,
}));

/**
 * Has to match the key in postDraft.ts, or the texts planted below would never be read.
 */
const KEY = 'circle_post_draft_v2';

beforeEach(() => memory.clear());

test('a draft comes back as it was typed', async () => {
  const form = {
    title: ' 汤',
    body: '两小时 ',
    images: ['/a'],
    nutritionEnabled: true,
    nutrition: { ...emptyPost.nutrition, fiber: '.' },
  };
  // `savedAt` is stored too but doesn't come back, which the exact comparison below relies on.
  await savePostDraft(form);
  expect(await readPostDraft()).toEqual(form);
});

// The first is broken JSON; the others parse, but to a list, null and a string instead of an
// object.
test.each(['{"title":', '[]', 'null', '"汤"'])('%s is no draft and is removed', async (text) => {
  memory.set(KEY, text);
  expect(await readPostDraft()).toEqual(emptyPost);
  expect(memory.has(KEY)).toBe(false);
});

test('a store that fails to read keeps the draft', async () => {
  await savePostDraft({ ...emptyPost, title: '汤' });
  // Fails a single read: the first opening is empty, and the second shows that the draft wasn't
  // deleted.
  jest.spyOn(keyValueStore, 'get').mockRejectedValueOnce(new Error('busy'));
  expect(await readPostDraft()).toEqual(emptyPost);
  expect(await readPostDraft()).toMatchObject({ title: '汤' });
});

test('what doesn’t fit is cut, and what is no text left out', () => {
  // The object gives its `url`, ' /b ' is trimmed, the blank is dropped and '/d' would be the
  // fourth.
  const images = [{ url: '/a' }, ' /b ', '', '/c', '/d'];
  const stored = { title: '长'.repeat(150), body: 3, images, nutrition: { fiber: 2, sugar: '1' } };
  expect(parseDraft(JSON.stringify(stored))).toEqual({
    title: '长'.repeat(120),
    body: '',
    images: ['/a', '/b', '/c'],
    nutritionEnabled: false,
    nutrition: { ...emptyPost.nutrition, sugar: '1' },
  });
});
