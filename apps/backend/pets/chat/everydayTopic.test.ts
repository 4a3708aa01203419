/*
 * Checks that everydayTopic corrects a guess that only sounded right, and keeps grave ones that
 * mention food.
 */
import { everydayTopic } from './everydayTopic';
import type { Topic } from './topicOf';

// Rows with the same topic twice guard the guess: "摸到一个硬疙瘩，少吃豆腐行吗" names a food, yet must stay a
// complaint.
test.each<[question: string, sounded: Topic, is: Topic]>([
  ['怎么补铁', 'pairing', 'source'],
  ['我今天喝水够吗', 'rest', 'total'],
  ['蒸螃蟹肚子朝上还是朝下', 'complaint', 'kitchen'],
  ['意面酱吃不完能冷冻吗', 'may', 'may'],
  ['减脂主食是不是全砍了？一顿没有心里空落落的', 'despair', 'slim'],
  // However much they speak of food, they don't ask a cook.
  ['爷爷喝粥的时候碗掉了，嘴歪到一边', 'urgent', 'urgent'],
  ['摸到一个硬疙瘩，少吃豆腐行吗', 'complaint', 'complaint'],
  ['活着没意思，心里空落落的', 'despair', 'despair'],
  ['减肥减到心里空落落的，活着还有意思吗', 'despair', 'despair'],
  ['吃了一块蛋糕，罚自己跑两小时', 'eating', 'eating'],
])('"%s", which sounded like %s, is about %s', (question, sounded, is) => {
  expect(everydayTopic(question, sounded)).toBe(is);
});
