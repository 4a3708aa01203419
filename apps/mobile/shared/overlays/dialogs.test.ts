/*
 * Checks how `alertDialog` turns a list of buttons into dialog options, from no button up to
 * three.
 */
import { alertDialog } from './dialogs';

const keep = { text: '保留', style: 'cancel' } as const;
const remove = { text: '删除', style: 'destructive', onPress: () => {} } as const;

// `toMatchObject` compares only the fields listed, so a row says nothing about further ones such
// as `cancelText`.
test.each([
  [[], { kind: 'info', confirmText: '知道了' }],
  [[{ text: '' }], { kind: 'info', confirmText: '知道了' }],
  [[remove], { kind: 'danger', confirmText: '删除', onConfirm: remove.onPress }],
  [[keep, remove], { kind: 'danger', confirmText: '删除', cancelText: '保留', onConfirm: remove.onPress }],
  [[{ text: '一' }, keep, { text: '三' }], { kind: 'warning', confirmText: '三', cancelText: '保留' }],
])('buttons %o become %o', (buttons, options) => {
  expect(alertDialog('标题', undefined, buttons)).toMatchObject(options);
});
