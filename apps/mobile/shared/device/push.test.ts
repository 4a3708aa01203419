/*
 * Feeds tokens straight to the listener that `push` registers and counts the calls after each one.
 */
import { addPushTokenListener } from 'expo-notifications';
import { push } from './push';

jest.mock('expo-constants', () => ({ ExecutionEnvironment: { StoreClient: 'storeClient' }, default: {} }));
jest.mock('expo-notifications', () => ({ addPushTokenListener: jest.fn(() => ({ remove() {} })) }));

test('a token that is merely told again is no other one', () => {
  const changed = jest.fn();
  push.onTokenChanged(changed);
  const tell = jest.mocked(addPushTokenListener).mock.calls[0]![0];
  // The first token only becomes the known one; of the rest, just the change to `second` calls the
  // listener.
  const told = ['first', 'first', 'second', 'second'].map((data) => {
    tell({ type: 'android', data });
    return changed.mock.calls.length;
  });
  expect(told).toEqual([0, 0, 1, 1]);
});
