/*
 * Tables of answers for two functions: unwrapResponseData, which finds the payload in a body or a
 * failure hidden behind a good status, and assertOk, which refuses bad statuses.
 */
import { assertOk, unwrapResponseData } from './answers';

/**
 * Hands back the thrown error so that its name, status and data can be compared; undefined, when
 * nothing was thrown, fails the match.
 */
const refusal = (act: () => unknown) => {
  try {
    act();
  } catch (error) {
    return error;
  }
  return undefined;
};

test.each([
  [{ code: 0, data: null }, null],
  [{ code: '0', data: { id: 1 } }, { id: 1 }],
  [
    { code: 0, message: 'ok' },
    { code: 0, message: 'ok' },
  ],
  [
    { code: 200, message: 'success' },
    { code: 200, message: 'success' },
  ],
  [
    { code: 'A7K2', message: '邀请码' },
    { code: 'A7K2', message: '邀请码' },
  ],
  [{ data: 1 }, { data: 1 }],
  [{ message: '<3 已提交' }, { message: '<3 已提交' }],
  [
    { id: 'm1', message: '<html> 怎么写？' },
    { id: 'm1', message: '<html> 怎么写？' },
  ],
  [
    [1, 2],
    [1, 2],
  ],
  [null, null],
])('the payload of %j is %j', (body, payload) => {
  expect(unwrapResponseData(body)).toEqual(payload);
});

// An empty message gives way to 请求失败, and a web page in its place is told as a network that wants
// a login.
test.each([
  [{ code: 5, data: null, message: '' }, '请求失败'],
  [{ code: 200, data: {}, message: '' }, '请求失败'],
  [{ code: 1001, message: '验证码错误' }, '验证码错误'],
  [{ code: 1001, data: {}, message: '验证码错误', detail: 'x' }, '验证码错误'],
  [{ message: '\n<!DOCTYPE html><html>登录无线网络</html>' }, '当前网络可能需要登录认证，请检查网络后重试'],
])('a successful status with %j is a failure', (body, message) => {
  expect(refusal(() => unwrapResponseData(body))).toMatchObject({
    name: 'VelmoraApiError',
    message,
    status: 200,
    data: body,
  });
});

// The detail wins over the message unless empty. With no body, or with HTML as the message, the
// caller's own text is used.
test.each([
  [404, { detail: '记录不存在', message: 'x' }, '记录不存在'],
  [500, { detail: '', message: '服务繁忙' }, '服务繁忙'],
  [500, null, '上传图片失败'],
  [502, { message: '<html>Bad Gateway</html>' }, '上传图片失败'],
  [422, { detail: 42 }, '42'],
])('status %i with %j is refused', (status, data, message) => {
  expect(refusal(() => assertOk({ status, data, headers: {} }, '上传图片失败'))).toMatchObject({
    name: 'VelmoraApiError',
    message,
    status,
    data,
  });
});
