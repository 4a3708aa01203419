/*
 * Checks how a question is split between whoever asks and others, how notes are split between
 * mother and child, and which periods since an operation are told.
 */
import { sinceOperation } from './sinceOperation';
import { eatersIn, ofChild } from './whoEats';

test.each([
  ['我妈透析，给她买了几个杨桃', '', '我妈透析，给她买了几个杨桃'],
  ['我妈吃华法林，我自己想喝青汁', '我自己想喝青汁', '我妈吃华法林'],
  ['闺蜜给的维生素，我每天一粒', '闺蜜给的维生素，我每天一粒', ''],
  ['冬阴功汤底涮菜，虾给老公吃', '冬阴功汤底涮菜', '虾给老公吃'],
  ['婆婆丁正嫩，顿顿一盆', '婆婆丁正嫩，顿顿一盆', ''],
  ['同事喝酒我喝椰汁', '我喝椰汁', '同事喝酒'],
])('who eats: %s', (text, mine, theirs) => {
  expect(eatersIn(text)).toEqual({ mine, theirs });
});

test('notes go on about a child until they speak of the mother again', () => {
  expect(ofChild('甲减，宝宝4个月，牛奶过敏，母乳喂养')).toEqual(['甲减，母乳喂养', '宝宝4个月，牛奶过敏']);
});

// Periods nest: the fifth day is past three days but still within two weeks and a month.
test.each([
  ['昨天拔了智齿', '三天内 两周内 一个月内'],
  ['胆囊切除术后第5天', '两周内 一个月内'],
  ['胆摘了半拉月了', '一个月内'],
  ['阑尾炎术后2年', ''],
  ['下周三做手术 全麻', '手术前'],
  ['高血压三天', ''],
])('%s', (told, since) => {
  expect(sinceOperation(told)).toBe(since);
});
