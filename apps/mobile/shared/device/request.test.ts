/*
 * Checks which answers `request` passes on and which it takes for a broken connection, with
 * `fetch` mocked to give a prepared response.
 */
import { request } from './request';

jest.mock('../config', () => ({ API_BASE_URL: 'https://api.test' }));

const JSON_TYPE = { 'content-type': 'application/json; charset=utf-8' };
const BROKEN = 'Network request failed';

test.each<[string, Response, unknown]>([
  ['whole', new Response('{"meals":[]}', { headers: JSON_TYPE }), { meals: [] }],
  ['half', new Response('{"meals":[{"id"', { headers: JSON_TYPE }), BROKEN],
  ['that never came', new Response('', { headers: JSON_TYPE }), BROKEN],
  ['meant to be empty', new Response('', { headers: { ...JSON_TYPE, 'content-length': '0' } }), null],
  ['of nothing, not even a length', new Response(''), null],
  ['without a body', new Response(null, { status: 204 }), null],
  ['of plain words', new Response('ok'), { message: 'ok' }],
  ['half a refusal', new Response('{"det', { status: 500, headers: JSON_TYPE }), { message: '{"det' }],
])('an answer %s', async (_, response, outcome) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(response);
  // Data and error message land in one value, so a row can expect either. Half a refusal still
  // resolves, as only successful answers are tested for having broken off.
  const read = request('https://api.test/api/day', {}).then(
    ({ data }) => data,
    ({ message }) => message,
  );
  expect(await read).toEqual(outcome);
});

test('what stands there when the time is up is no answer', async () => {
  // This `text` ignores the abort signal and resolves after 30 ms, past the 5 ms limit, so it
  // takes the check after reading to reject it.
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    ok: true,
    headers: new Headers(JSON_TYPE),
    text: () => new Promise((resolve) => setTimeout(resolve, 30, '{}')),
  } as Response);
  await expect(request('https://api.test/api/day', { timeoutMs: 5 })).rejects.toThrow(BROKEN);
});
