import { indicatorValue, reportNews, reportState } from './reportModel';

const page = ['https://velmora.example/page.jpg'];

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

test.each([
  [{ _status: 'processing' }, false, '已上传 2 张'],
  [{ _status: 'processing' }, true, '报告识别尚未完成，可稍后下拉刷新查看结果。'],
  [{ conclusions: ['尿酸偏高'] }, false, '报告识别完成，结果已刷新。'],
  [{ _status: 'failed', _error: '看不清文字' }, false, '看不清文字'],
  [{ _status: 'failed', _error: 'internal server error' }, false, '报告识别没有成功，可以重新上传或重试。'],
])('%j, overdue %s: %s', (report, overdue, news) => {
  expect(reportNews(report, '已上传 2 张', overdue)).toBe(news);
});

test('an indicator is told with what is known of it', () => {
  expect(indicatorValue({ value: 436, unit: 'μmol/L', flag: '↑' })).toBe('436 μmol/L ↑');
  expect(indicatorValue({ value: 0, unit: 'g' })).toBe('0 g');
  expect(indicatorValue({ unit: 'g/L' })).toBe('-- g/L');
});
