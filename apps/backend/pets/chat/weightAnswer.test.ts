/*
 * Expects sound paces to be told from hasty ones, and undefined without any.
 */
import { isSoundPace } from './weightAnswer';

test.each([
  ['三个月减十斤', true],
  ['半年瘦20斤行不行', true],
  ['两周掉3公斤', false],
  ['想一个月瘦二十斤', false],
  ['怎么减肥', undefined],
])('whether "%s" is a sound pace: %s', (question, isSound) => {
  expect(isSoundPace(question)).toBe(isSound);
});
