/*
 * Exercises the /dev/ controls against a fresh backend for each test: who may reach them, how the
 * clock is set, and how planned faults show up in ordinary requests. Tests that need a connection
 * to break listen on a real port and use fetch; the others go through the test backend's own
 * helpers.
 */
import { TestBackend } from '../testing/testBackend';

let backend: TestBackend;

beforeEach(() => {
  backend = new TestBackend();
});
afterEach(() => backend.remove());

// What a case leaves out is filled in by inject, which by default stands for a local program. The
// port of an origin doesn't matter, so the app's page on 8081 may call 8080.
test.each([
  ['a program here', {}, 200],
  ['a page of the app here', { headers: { host: 'localhost:8080', origin: 'http://localhost:8081' } }, 200],
  ['another machine', { remoteAddress: '192.168.1.20' }, 403],
  ['a name that was pointed at this machine', { headers: { host: 'evil.example' } }, 403],
  ['a page from elsewhere', { headers: { host: 'localhost', origin: 'https://evil.example' } }, 403],
])('the controls are for this machine: %s', async (_, request, status) => {
  const answer = await backend.app.inject({ url: '/dev/clock', ...request });
  expect(answer.statusCode).toBe(status);
  // Without this header a browser keeps the answer from a page of another origin.
  expect(answer.headers['access-control-allow-origin']).toBeUndefined();
});

test('the clock goes on from where it was set, also after a restart', async () => {
  const { now } = (await backend.dev('PUT /dev/clock', { now: '2026-05-01T08:00:00Z' })) as { now: string };
  expect(now).toMatch(/^2026-05-01T08:00:0/);
  // One hour on from 08:00 must give 09:00 after the restart, so both the set time and the way the
  // clock runs on have to survive it.
  await backend.pass(3600);
  await backend.restart();
  expect(await backend.dev('GET /dev/clock')).toEqual({ now: expect.stringMatching(/^2026-05-01T09:00:/) });
});

test('an operation fails as often as planned, the others go on', async () => {
  const me = await backend.person();
  const operation = 'GET /api/user/profile';
  await backend.dev('POST /dev/faults', {
    operation,
    status: 503,
    message: '稍后再来',
    times: 2,
    delay_ms: 50,
  });
  const begin = Date.now();
  await expect(me.getUserProfile()).rejects.toMatchObject({ status: 503, message: '稍后再来' });
  // The fault waits 50 ms; one less is accepted here because a timer may seem to fire slightly
  // early by the wall clock.
  expect(Date.now() - begin).toBeGreaterThanOrEqual(49);
  await me.getUserRecordDays();
  await expect(me.getUserProfile()).rejects.toMatchObject({ status: 503 });
  // Both planned failures are used up by now, so the third request gets through.
  await me.getUserProfile();
});

test('a request that the backend doesn’t live to answer leaves no complaint', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  await backend.dev('POST /dev/faults', { operation: '*', delay_ms: 100 });
  const address = await backend.app.listen({ port: 0 });
  const late = fetch(`${address}/api/user/profile`).catch((error: Error) => error.message);
  // Half of the planned 100 ms: the request has arrived but is still waiting when the backend goes
  // down.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await backend.restart();
  expect(await late).toBe('fetch failed');
  // Outlasts the rest of the delay, so that whatever the waiting request still does would have
  // been logged by now.
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(complaint).not.toHaveBeenCalled();
  complaint.mockRestore();
});

test('the connection of every operation can be cut, until that is cleared', async () => {
  const address = await backend.app.listen({ port: 0 });
  await backend.dev('POST /dev/faults', { operation: '*', cut: true });
  await expect(fetch(`${address}/api/user/profile`)).rejects.toThrow('fetch failed');
  await backend.dev('DELETE /dev/faults');
  // A 401 is an answer, which shows that the connection holds again; the request carries no
  // sign-in.
  expect((await fetch(`${address}/api/user/profile`)).status).toBe(401);
});

test('only the answer can be lost, after all was done', async () => {
  const address = await backend.app.listen({ port: 0 });
  const operation = 'POST /api/app/sms/send-code';
  await backend.dev('POST /dev/faults', { operation, lost: true });
  const request = { method: 'POST', body: '{"phone":"13800000001"}' };
  const headers = { 'content-type': 'application/json' };
  await expect(fetch(`${address}/api/app/sms/send-code`, { ...request, headers })).rejects.toThrow('fetch');
  // The code can be found although the sender saw a failure, so the work was done before the
  // connection broke.
  expect(await backend.dev('GET /dev/sms/13800000001')).toMatchObject({ id: '13800000001' });
});
