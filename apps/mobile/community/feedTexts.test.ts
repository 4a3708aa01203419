/*
 * Checks the times and titles that cards show, against a fixed present so that the ages stay the
 * same on every run.
 */
import { feedItem } from '../shared/testing/examples';
import { toFeedEntry } from './feedEntry';
import { feedTitle, formatFeedTime } from './feedTexts';

const noon = Date.parse('2024-05-10T12:00:00+08:00');

// A time 59 seconds ahead still reads as just now, while 13:30, ninety minutes ahead, gets no age.
// 17:00 UTC on 31 December is already 1 January in China, hence the new year's short form.
test.each([
  ['2024-05-10 11:58', '2分钟前 · 11:58'],
  ['2024-05-10T11:59:30.250', '刚刚 · 11:59'],
  ['2024-05-10T12:00:59', '刚刚 · 12:00'],
  ['2024-05-10T03:00:00Z', '1小时前 · 11:00'],
  ['2024-05-09 09:00', '5月9日 09:00'],
  ['2023-12-31 23:00', '2023-12-31 23:00'],
  ['2023-12-31T17:00:00Z', '1月1日 01:00'],
  ['2024-05-10 13:30', '今天 13:30'],
  ['昨天', '昨天'],
  ['', ''],
])('%j reads as %s', (text, shown) => {
  expect(formatFeedTime(text, noon)).toBe(shown);
});

test.each([
  ['exercise_log', {}, '运动打卡'],
  ['exercise_log', { description: '慢跑', exercise_type: '跑步' }, '慢跑'],
  ['food_record', { items: [{ name: '米饭' }] }, '米饭'],
  ['food_record', {}, '分享了一条饮食动态'],
  ['circle_post', { title: ' ', body: '番茄' }, ''],
] as const)('a %s with %o is titled "%s"', (target_type, record, title) => {
  expect(feedTitle(toFeedEntry(feedItem({ target_type, record: record as object })))).toBe(title);
});
