/*
 * Checks that a phone has one owner at a time.
 */
import { TestBackend } from '../testing/testBackend';

test('a phone gets the reminders of whoever signed in on it last', async () => {
  const backend = new TestBackend();
  const phone = { token: 'token', project_id: 'project', platform: 'android' };
  for (const telephone of ['13800000001', '13800000002']) {
    await (await backend.person(telephone)).registerPushDevice('phone', phone);
  }
  const { id } = backend.contextOf('13800000002').user;
  // The list holds exactly one entry, so the first person's binding is gone, not just joined by a
  // second.
  expect(await backend.dev('GET /dev/push-devices')).toEqual([expect.objectContaining({ user_id: id })]);
  await backend.remove();
});
