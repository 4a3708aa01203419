/*
 * Checks that an answer allowing a dish turns into a refusal for whoever has the allergy it names,
 * unless the question is about allergy itself.
 */
import { conditionsFor } from '../../body/conditions';
import { allergyIn } from './allergyIn';

const SOUP = '能喝，一次一小碗，主要捞虾和蘑菇吃，对虾过敏别点。';

test.each([
  ['seafood', '冬阴功汤来一碗可以吧', '先别碰'],
  ['peanut', '冬阴功汤来一碗可以吧', undefined],
  ['seafood', '海鲜过敏能喝冬阴功汤吗', undefined],
])('who is allergic to %s and asks "%s"', (allergy, question, answer) => {
  const conditions = conditionsFor({ health_condition: { allergies: [allergy] } }, { today: '2026-05-20' });
  const no = allergyIn(SOUP, question, conditions);
  expect(no?.slice(0, 3)).toBe(answer);
});
