/*
 * Pins down how scores are derived, where the bands begin and which sentence goes with them.
 */
import type { HealthIndex, HealthRiskCard } from '@velmora/client';
import { bandOf, overallScore, overviewCopy, projectedScore } from './scores';

/**
 * score is unknown so that rows can hold values a backend shouldn't send, such as text or null.
 */
const cards = (...scores: [score: unknown, delta?: number][]) =>
  scores.map(([score, delta], index) => ({ key: `${index}`, score, delta }) as HealthRiskCard);

// In the first row the scores average 80.33 and the gains, with the missing one as 0, average
// 3.33, which makes 83.67 rounded apart but 80 + 3.33 = 83 here. A computed projection stops at
// 100, while a given one of 104 is kept.
test.each<[HealthIndex | undefined, number, number]>([
  [{ risk_cards: cards([70, 4], [80, 6], [91]) }, 80, 83],
  [{ overall_score: 97.6, risk_cards: cards([50, 5]) }, 98, 100],
  [{ overall_score: 60, projected_score: 104 }, 60, 104],
  [{ risk_cards: cards(['72'], ['很好'], [null]) }, 72, 72],
  [undefined, 0, 0],
])('%j scores %s, and %s once it is done', (health, overall, projected) => {
  expect([overallScore(health), projectedScore(health)]).toEqual([overall, projected]);
});

// 77.6 and 41.6 lie just under a limit and must not be rounded up into the better band.
test.each([
  [78, '偏保护'],
  [77.6, '基本中性'],
  [60, '基本中性'],
  [42, '需要关注'],
  [41.6, '重点关注'],
])('%s is called %s', (score, label) => {
  expect(bandOf(score).label).toBe(label);
});

// A custom card on display overrules the backend's sentence, but not the lack of any scored
// direction.
test('the sentence is the backend’s own unless it speaks for directions that it leaves out', () => {
  const health = { overall_score: 80, overview_copy: '钠最值得留意。', risk_cards: cards([80]) };
  const own = [{ key: 'custom:1', is_custom: true }];
  expect(overviewCopy(health, [])).toBe('钠最值得留意。');
  expect(overviewCopy(health, own)).toMatch('自定义方向也会跟随卡片');
  expect(overviewCopy({ ...health, overview_copy: '' }, [])).toMatch('保持稳定记录即可');
  expect(overviewCopy({ risk_cards: [] }, [])).toMatch('继续记录后');
  expect(overviewCopy({ risk_cards: [] }, own)).toMatch('继续记录后');
});
