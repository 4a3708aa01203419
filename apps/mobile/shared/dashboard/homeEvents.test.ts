/*
 * Checks that a listener's error is caught and logged once, while the listener added after it
 * still hears the change.
 */
import { emitHomeIntakeDataChangedEvent, onHomeChange } from './homeEvents';

test('a failing listener neither stops the others nor reaches whoever saved', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const heard: string[] = [];
  const unsubscribe = [
    onHomeChange(() => {
      throw new Error('broken card');
    }),
    onHomeChange((change) => heard.push(change?.date ?? '')),
  ];

  emitHomeIntakeDataChangedEvent({ date: '2026-05-21' });
  unsubscribe.forEach((end) => end());
  // Both have left by now, so neither a second day nor a second error may turn up.
  emitHomeIntakeDataChangedEvent({ date: '2026-05-22' });

  expect(heard).toEqual(['2026-05-21']);
  expect(logged).toHaveBeenCalledTimes(1);
  logged.mockRestore();
});
