/*
 * Checks the request log and the small parsers next to it. The log is one list shared by the whole
 * module, so it is emptied before each test. The cases cover the limits: missing answers, long
 * messages, odd counts and malformed headers.
 */
import {
  clearRecentRequestTraces,
  getRecentRequestTraces,
  normalizeRequestPath,
  parseRawHeaders,
  parseResponseText,
  recordRequestTrace,
} from './requestTraces';

const exchange = { apiBaseUrl: 'https://api.test/v1', url: 'https://api.test/v1/api/x', method: 'get' };

beforeEach(clearRecentRequestTraces);

test('a trace tells what a report needs', () => {
  const startedAt = Date.now();
  recordRequestTrace({
    ...exchange,
    startedAt,
    status: 200,
    headers: { 'X-Trace-Id': ' NONE ', 'x-request-id': ' r1 ', 'X-Host-Name': '' },
  });
  // Starting a minute in the future imitates a clock that was set back, so the duration has to
  // stop at 0. The empty message makes the trace fall back to the text for a missing answer.
  recordRequestTrace({ ...exchange, startedAt: startedAt + 60_000, failure: new Error('') });
  recordRequestTrace({ ...exchange, startedAt, failure: new Error('断'.repeat(200)) });

  const [answered, unanswered, failed] = getRecentRequestTraces();
  expect(answered).toMatchObject({ method: 'GET', path: '/api/x', statusCode: 200, requestId: 'r1' });
  expect([answered?.traceId, answered?.hostName, answered?.errorMessage]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(unanswered).toMatchObject({ statusCode: 0, durationMs: 0, errorMessage: '未收到 HTTP 响应' });
  expect(failed?.errorMessage).toHaveLength(160);
});

test('the last 50 exchanges are kept', () => {
  // 51 exchanges with the statuses 200 to 250, one more than fits, so the trace with 200 is pushed
  // out.
  for (let status = 200; status < 251; status++) recordRequestTrace({ ...exchange, startedAt: 0, status });
  // A missing count means the full limit, 80 gives no more than exist, 2.9 is rounded down to 2,
  // and a negative count gives none.
  const counts = [undefined, 80, 2.9, 0, -3].map((count) => getRecentRequestTraces(count).length);
  expect(counts).toEqual([50, 50, 2, 0, 0]);
  expect(getRecentRequestTraces(2).map(({ statusCode }) => statusCode)).toEqual([249, 250]);
});

test.each([
  ['https://api.test/v1/api/x?a=1', '/api/x?a=1'],
  ['https://api.test/v1', '/'],
  ['https://other.test/api/x?a=1', '/api/x?a=1'],
  ['https://other.test', '/'],
  ['https://api.test/v1/api/search?telephone=13800000001&page=2', '/api/search?telephone=***&page=2'],
  [' api/x ', '/api/x'],
  ['', '/'],
])('%s is traced as %s', (url, path) => {
  expect(normalizeRequestPath(url, exchange.apiBaseUrl)).toBe(path);
});

test('texts of an answer', () => {
  expect(['', '{"a":1}', 'busy'].map(parseResponseText)).toEqual([null, { a: 1 }, { message: 'busy' }]);
  // The line without a colon and the one without a name are skipped, a value keeps its own colons,
  // and the later X-A replaces the earlier one.
  expect(parseRawHeaders('X-A: 1\r\nbroken\r\n: 2\r\nX-B : a:b \r\nX-A: 3')).toEqual({
    'X-A': '3',
    'X-B': 'a:b',
  });
});
