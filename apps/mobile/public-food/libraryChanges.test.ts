/*
 * Checks that a flag and its count move together and that a repeated mark changes nothing.
 */
import { marked } from './libraryChanges';

// A missing flag counts as off and a missing count as 0; no count falls below 0.
test.each([
  [{ liked: false, like_count: 3 }, true, { liked: true, like_count: 4 }],
  [{}, true, { liked: true, like_count: 1 }],
  [{ liked: true, like_count: 0 }, false, { liked: false, like_count: 0 }],
  // Loaded after the tap: the like is counted already.
  [{ liked: true, like_count: 4 }, true, { liked: true, like_count: 4 }],
])('%j, liked %s, becomes %j', (food, on, expected) => {
  expect(marked({ id: 'f1', ...food }, 'liked', on)).toEqual({ id: 'f1', ...expected });
});
