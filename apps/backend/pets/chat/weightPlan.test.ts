/*
 * Checks which questions about weight `asksForFigures` accepts, including an energy amount below
 * its floor.
 */
import { asksForFigures } from './weightPlan';

test.each([
  ['一天吃1500大卡能瘦吗', true],
  ['体脂28降到22要多久', true],
  ['一天只吃600大卡行吗', false],
  ['喝减肥茶行吗', false],
])('whether "%s" can be reckoned without harm: %s', (question, isSensible) => {
  expect(asksForFigures(question)).toBe(isSensible);
});
