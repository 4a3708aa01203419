/*
 * Fixes how the light markup is read, first as blocks and then as spans within a line, including
 * text that merely resembles markup and must stay as it is.
 */
import { parseInsightInline, parseInsightMarkdown } from './insightMarkdown';

const paragraph = (text: string) => ({ type: 'paragraph', text });
const heading = (text: string) => ({ type: 'heading', text });
const list = (...items: string[]) => ({ type: 'list', items });

// A blank line ends a list, so two items around one make two lists. A table needs at least two
// dashes in each separator cell, which is why the last case stays a paragraph.
test.each([
  [' \n\n ', []],
  ['a\r\n\r\n\r\n\r\nb', [paragraph('a'), paragraph('b')]],
  ['a\nb', [paragraph('a\nb')]],
  ['- 一\n2) 二\n三', [list('一', '二'), paragraph('三')]],
  ['说明\n- 一\n\n- 二', [paragraph('说明'), list('一'), list('二')]],
  ['# - 总结\n## 小结 ##\n- 1. 多喝水', [heading('总结'), heading('小结 ##'), list('多喝水')]],
  ['#总结\n1.5 公斤\n**重点**\n---', [paragraph('#总结\n1.5 公斤\n**重点**\n---')]],
  [
    '| 项目 | 数值 |\n|---|:--:|\n| 热量 | 500 |\n\n总结',
    [{ type: 'table', headers: ['项目', '数值'], rows: [['热量', '500']] }, paragraph('总结')],
  ],
  ['# 项目 | 数值\n--|--', [{ type: 'table', headers: ['# 项目', '数值'], rows: [] }]],
  ['a | b\n| - | - |', [paragraph('a | b\n| - | - |')]],
])('%j is read as blocks', (text, blocks) => {
  expect(parseInsightMarkdown(text)).toEqual(blocks);
});

// In the last case the four stars enclose nothing; that empty span is dropped and the later pair
// of stars finds no partner.
test.each([
  [
    '<u>早餐</u>很**重要**',
    [{ text: '早餐', underline: true }, { text: '很' }, { text: '重要', strong: true }],
  ],
  ['**a __b__**', [{ text: 'a __b__', strong: true }]],
  ['a****b**c', [{ text: 'a' }, { text: 'b**c' }]],
])('%j is read as spans', (text, spans) => {
  expect(parseInsightInline(text)).toEqual(spans);
});
