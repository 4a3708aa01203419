/*
 * Pins down how a report's state is told from its fields, which news follows each way a reading
 * can end, and how an indicator is put into words.
 */
import { indicatorValue, reportNews, reportState, type HandedIn } from './reportModel';

const page = ['https://velmora.example/page.jpg'];

// The last row shows that a failure outweighs conclusions still in the report.
test.each([
  [undefined, 'none'],
  [{}, 'none'],
  [{ _status: 'processing' }, 'running'],
  [{ _image_urls: page, indicators: [] }, 'running'],
  [{ _image_urls: page, medical_notes: '复查' }, 'done'],
  [{ _status: 'failed', conclusions: ['旧的结论'] }, 'failed'],
])('%j is %s', (report, state) => {
  expect(reportState(report)).toBe(state);
});

test.each<[HandedIn['end'], string]>([
  [undefined, '已上传 2 张'],
  ['overdue', '报告识别尚未完成，可稍后下拉刷新查看结果。'],
  [{ status: 'done' }, '报告识别完成，结果已刷新。'],
  [{ status: 'failed', error_message: '看不清文字' }, '看不清文字'],
  [{ status: 'violated', error_message: 'internal server error' }, '报告识别没有成功，可以重新上传或重试。'],
])('a report that ended as %j: %s', (end, news) => {
  expect(reportNews({ taskId: 't', urls: page, since: 0, told: '已上传 2 张', end })).toBe(news);
});

// A value of 0 is a reading and stays; only a missing one becomes '--'.
test('an indicator is told with what is known of it', () => {
  expect(indicatorValue({ value: 436, unit: 'μmol/L', flag: '↑' })).toBe('436 μmol/L ↑');
  expect(indicatorValue({ value: 0, unit: 'g' })).toBe('0 g');
  expect(indicatorValue({ unit: 'g/L' })).toBe('-- g/L');
});
