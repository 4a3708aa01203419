/*
 * Checks how pages of messages are joined into one history without gaps. The ids are numbers and
 * the times follow them, so a range such as 41 to 60 stands for a full page of twenty.
 * withNewestPage is tried with pages that overlap, leave a gap or lack a message, withOlderPage
 * with lists that changed while the page was on its way.
 */
import type { PrivateMessagePage } from '@velmora/client';
import { type ChatHistory, withNewestPage, withOlderPage } from './chatHistory';

/** The messages from one number to another, a minute apart. */
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    id: String(from + index),
    created_at: new Date(Date.UTC(2026, 4, 7, 0, from + index)).toISOString(),
  }));
/**
 * A page comes with the newest message first, hence the reverse. Without has_more its length
 * decides: twenty messages mean that there may be older ones, nineteen that there are none.
 */
const page = (from: number, to: number, has_more?: boolean): PrivateMessagePage => ({
  list: range(from, to).reverse(),
  has_more,
});
const history = (from: number, to: number, hasOlder = true): ChatHistory => ({
  messages: range(from, to),
  hasOlder,
});

// When 43 to 62 meets 1 to 60, message 43 is found at index 42, so 1 to 42 are kept and the page
// follows. When 61 to 80 comes, 61 isn't found and only the page remains.
test.each<[string, ChatHistory | undefined, PrivateMessagePage, ChatHistory]>([
  ['the first one begins it', undefined, page(41, 60), history(41, 60)],
  ['a short one holds all', undefined, page(1, 19), history(1, 19, false)],
  ['a full one may say that it is all', undefined, page(1, 20, false), history(1, 20, false)],
  ['nothing is left before one that holds all', history(1, 9, false), page(2, 9), history(2, 9, false)],
  ['new messages join', history(1, 60, false), page(43, 62), history(1, 62, false)],
  ['after a gap it begins anew', history(1, 60, false), page(61, 80), history(61, 80)],
  [
    'a gap is one, too, when the last message of both is the same',
    { messages: [...range(1, 20), ...range(60, 60)], hasOlder: false },
    page(41, 60),
    history(41, 60),
  ],
])('the newest page: %s', (_, before, newest, after) => {
  expect(withNewestPage(before, newest)).toEqual(after);
});

// The page has twenty messages, 40 to 60 without 50. It replaces everything from 40 on, so the old
// copy of 50 goes with it.
test('what the other one has recalled is missing from the newest page, and goes', () => {
  const newest = { list: page(40, 60).list!.filter(({ id }) => id !== '50') };
  const { messages } = withNewestPage(history(1, 60), newest);
  expect(messages.map(({ id }) => id)).toEqual(
    range(1, 60)
      .map(({ id }) => id)
      .filter((id) => id !== '50'),
  );
});

// Two new messages, 61 and 62, pushed 41 and 42 into the older page. They have the same keys as
// those already there and appear once.
test('an older page joins in front, without what has moved into it', () => {
  expect(withOlderPage(history(41, 62), history(41, 60), page(23, 42))).toEqual(history(23, 62));
});

// In the first case none of the messages asked from is left, in the second only 60 is missing. One
// is enough to drop the page.
test('an older page is dropped when the list has begun anew or lost a message since it was asked for', () => {
  const asked = history(41, 60);
  expect(withOlderPage(history(81, 100), asked, page(21, 40))).toEqual(history(81, 100));
  expect(withOlderPage(history(41, 59), asked, page(21, 40))).toEqual(history(41, 59));
});
