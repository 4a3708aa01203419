/*
 * Wraps one operation family in a mock to observe how a client uses it.
 */
import { supplementOperations } from './supplements';
import { recordedClient } from './testing/recordedClient';

// Jest hoists this above the imports, so the client module already receives the mock. It still
// runs the real function, and calls can be counted.
jest.mock('./supplements', () => {
  const actual = jest.requireActual<typeof import('./supplements')>('./supplements');
  return { supplementOperations: jest.fn(actual.supplementOperations) };
});

test('operations are made when they are first used, and once', () => {
  const { client } = recordedClient();
  expect(client.getHomeDashboard).toBe(client.getHomeDashboard);
  expect(supplementOperations).not.toHaveBeenCalled();
  expect(client.recordSupplementIntake).toBe(client.recordSupplementIntake);
  expect(supplementOperations).toHaveBeenCalledTimes(1);
});
