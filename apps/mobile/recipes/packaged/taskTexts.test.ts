/*
 * Pins down how a recognition task and its product are put into words, colours, pictures and a
 * verdict. `task` supplies a finished packaged food task, and each case overrides only the fields
 * it is about.
 */
import type { ExtractedPackagedProduct, PackagedProductExtractTask } from '@velmora/client';
import { confidenceText, linkedProduct, picturesOf, stateText, stateTone, verdictOn } from './taskTexts';

const task = (fields: Partial<PackagedProductExtractTask>) =>
  ({ id: '1', task_type: 'packaged_food', status: 'done', ...fields }) as PackagedProductExtractTask;

test.each([
  ['done', '已完成', 'green'],
  ['running', '处理', 'amber'],
  ['cancelled', '已取消', 'red'],
  ['timed_out', '已超时', 'red'],
  ['violated', '未通过', 'red'],
] as const)('a task that is %s reads %s', (status, text, tone) => {
  expect(stateText(status)).toBe(text);
  expect(stateTone(task({ status }))).toBe(tone);
});

// Addresses are trimmed before they are compared, so ' b' and 'b' count as one. A blank address is
// dropped altogether.
test('each picture is shown once', () => {
  const packaged_product = { source_image_urls: ['b', ' c '] };
  expect(picturesOf(task({ image_paths: ['a', ' b'], image_url: 'a', packaged_product }))).toEqual([
    'a',
    'b',
    'c',
  ]);
  expect(picturesOf(task({ image_url: ' ' }))).toEqual([]);
});

// The intake's own reason wins over the task's error, here 'x'. Without a reason the error is
// shown, and without either the standard request to check the fields.
test.each<[ExtractedPackagedProduct['auto_ingest_result'], string | undefined, object]>([
  [{ status: 'ingested' }, undefined, { title: '已入库包装食品库', warns: false }],
  [{ status: 'blocked', reason: '缺少净含量' }, 'x', { text: '缺少净含量', warns: true }],
  [undefined, undefined, { title: '识别结果需要核对', text: '请核对字段后保存。', warns: false }],
  [{ status: 'skipped' }, '照片模糊', { text: '照片模糊', warns: true }],
])('an intake of %j with the error %j', (auto_ingest_result, error, verdict) => {
  expect(verdictOn({ auto_ingest_result }, error)).toMatchObject(verdict);
});

// 0.876 is 87.6 percent and rounds to 88. A share of 0 reads as unknown, not as 0%.
test('a product is linked by itself or by its intake', () => {
  expect(linkedProduct({ packaged_food_id: ' 7 ' })).toBe('7');
  expect(linkedProduct({ auto_ingest_result: { packaged_food_id: '8' } })).toBe('8');
  expect(linkedProduct({})).toBe('');
  expect(confidenceText({ extract_confidence: 0.876 })).toBe('88%');
  expect(confidenceText({ extract_confidence: 0 })).toBe('--');
});
