/*
 * Checks which text the capture keeps of a console message, how it is cut and what is masked in
 * it. The spy goes in before the install, so the wrapper passes each message on to a silent mock
 * that can count what is still written. The buffer is emptied before each test, while the wrapper
 * stays in place throughout.
 */
import { clearRecentConsoleLogs, getRecentConsoleLogs, installConsoleLogCapture } from './consoleCapture';

const write = jest.spyOn(console, 'info').mockImplementation(() => {});
installConsoleLogCapture();
// Must change nothing: wrapped twice, one message would take two of the 80 places.
installConsoleLogCapture();
beforeEach(clearRecentConsoleLogs);

const captured = (...values: unknown[]) => {
  console.info(...values);
  return getRecentConsoleLogs().at(-1)?.message;
};

const circular: { self?: object } = {};
circular.self = circular;

test.each([
  [['失败', new Error('boom')], '失败 boom'],
  [[42, { a: 1 }], '42 {"a":1}'],
  [['空', undefined], '空 '],
  [[circular], '[object Object]'],
  [['长'.repeat(600)], '长'.repeat(500)],
  [['{"code":1001,"message":"没有权限"}'], '{"code":1001,"message":"没有权限"}'],
  [[{ access_token: 'abc.def', refreshToken: 'ghi' }], '{"access_token":"***","refreshToken":"***"}'],
  [['Authorization: Bearer abc.def-1'], 'Authorization: ***'],
  [[{ phone: '13800000001', code: '482913' }], '{"phone":"13800000001","code":"***"}'],
  [['password=hunter2&x=1'], 'password=***&x=1'],
  [['password incorrect, error 1001'], 'password incorrect, error 1001'],
  [['验证码 482913 已发送'], '验证码 *** 已发送'],
  [['验证码：482913'], '验证码：***'],
  [['data:image/png;base64,iVBORw0KGgo='], 'data:…'],
])('%p is kept as %s', (values, message) => {
  expect(captured(...values)).toBe(message);
});

test('the last eighty messages are kept once each, and still written', () => {
  write.mockClear();
  // One more than fits, so 1 drops out and 2 to 81 stay.
  for (let i = 1; i <= 81; i += 1) console.info(i);
  expect(write).toHaveBeenCalledTimes(81);
  expect(getRecentConsoleLogs(200).map(({ message }) => message)).toEqual(
    Array.from({ length: 80 }, (_, i) => String(i + 2)),
  );
  expect(getRecentConsoleLogs(2.7)).toHaveLength(2);
  expect(getRecentConsoleLogs(0)).toEqual([]);
});
