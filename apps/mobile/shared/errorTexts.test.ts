/*
 * Checks which failures keep their own words and which give way to the fallback. Technical
 * phrases, blank text and plain objects fall back; a message inside JSON is unwrapped first.
 */
import { userFacingErrorMessage } from './errorTexts';

test.each([
  [new Error('请输入手机号'), '请输入手机号'],
  [new Error('Network request failed'), '获取首页失败'],
  [new TypeError('Failed to fetch'), '获取首页失败'],
  [new Error('{"message":"今天的次数用完了"}'), '今天的次数用完了'],
  [new Error('{"error":{"message":"稍后再来"}}'), '稍后再来'],
  [new Error('缺少食谱 ID'), '获取首页失败'],
  [new Error('缺少食谱'), '缺少食谱'],
  ['验证码不正确', '验证码不正确'],
  [{ message: '不是错误' }, '获取首页失败'],
  [new Error('  '), '获取首页失败'],
])('%p is shown as %s', (error, text) => {
  expect(userFacingErrorMessage(error, '获取首页失败')).toBe(text);
});
