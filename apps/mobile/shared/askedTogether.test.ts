/*
 * Checks that calls under way share one answer per user id, with answers that the test settles by
 * hand.
 */
import { askedTogether } from './askedTogether';
import { getStoredUserId } from './device/tokenStorage';

jest.mock('./device/tokenStorage', () => ({ getStoredUserId: jest.fn() }));

test('an answer under way is shared by one person, and never with the next', async () => {
  const answers: ((count: number) => void)[] = [];
  const count = askedTogether(() => new Promise<number>((resolve) => answers.push(resolve)));
  const askAs = (userId: string) => {
    jest.mocked(getStoredUserId).mockResolvedValueOnce(userId);
    return count();
  };
  const asked = ['ann', 'ann', 'ben'].map(askAs);
  // Lets the mocked user ids resolve first; the questions are counted after that.
  await new Promise(setImmediate);
  expect(answers).toHaveLength(2);
  // Ben is answered before Ann, so a mix-up would show.
  answers[1]!(0);
  answers[0]!(4);
  expect(await Promise.all(asked)).toEqual([4, 4, 0]);
});
