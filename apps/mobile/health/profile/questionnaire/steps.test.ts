/*
 * Checks where a questionnaire is resumed, which answers let a step be passed, and when a profile
 * counts as complete. Nothing is mocked, so the rows run through the real step list, the proposals
 * and the parsers behind them.
 */
import { shownAnswers } from './answers';
import { isComplete, resumedStep, steps, type Step } from './steps';

// Step 7 of the draft is index 6, 'routine'; 13 would be index 12 and is held at 11, the last one.
test.each([
  [{ onboarding_status: 'pending', onboarding_draft_step: 7 }, 'routine'],
  [{ onboarding_status: 'pending', onboarding_draft_step: 0 }, 'gender'],
  [{ onboarding_status: 'pending', onboarding_draft_step: 13 }, 'report'],
  [{ onboarding_status: 'pending' }, 'gender'],
  [{ onboarding_status: 'completed', onboarding_draft_step: 7 }, 'gender'],
] as const)('%o resumes at %s', (profile, key) => {
  expect(steps[resumedStep(profile)]!.key).toBe(key);
});

// An empty weight fails because the given '' replaces the proposed '60'.
test.each([
  ['height', { height: '99' }, false],
  ['height', { height: '100' }, true],
  ['height', { height: '250' }, true],
  ['height', { height: '251' }, false],
  ['weight', { weight: '' }, false],
  ['age', { age: '101' }, false],
  ['routine', { sleep: '' }, true],
  ['routine', { wake: '24' }, false],
])('%s with %o can be passed: %s', (key, given, can) => {
  const step: Step = steps.find((step) => step.key === key)!;
  expect(step.isAnswered!(shownAnswers(given, {}))).toBe(can);
});

test('the profile is complete without bedtime, but not without a goal', () => {
  const body = { gender: 'other', age: '30', height: '170', weight: '60' };
  expect(isComplete({ ...body, goal: 'maintain', activity: 'light', sleep: '99' })).toBe(true);
  expect(isComplete({ ...body, activity: 'light' })).toBe(false);
});
