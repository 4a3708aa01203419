import type { HealthProfile, HealthProfileChanges } from '@velmora/client';
import { ageFromBirthday, birthdayFromAge } from '../birthday';
import { choicesOf, healthListForSubmit, type Choices } from '../choices';
import { activityOf, bodyFigure, healthMultiOptions } from '../profileFields';
import { routineHour, routineOf, storedRoutine } from '../routineHours';

/** Each as it stands in its field; missing until somebody has answered. */
export interface Answers {
  gender?: string;
  age?: string;
  height?: string;
  weight?: string;
  goal?: string;
  activity?: string;
  sleep?: string;
  wake?: string;
  medical?: Choices;
  diet?: Choices;
  allergies?: Choices;
  notes?: string;
}

/** Proposed where nothing is known; going on from their step accepts them. */
const proposals: Answers = { age: '25', height: '170', weight: '60', sleep: '23', wake: '7' };

/** What the profile says already. */
function answersIn(profile: HealthProfile): Answers {
  const { medical_history, diet_preference, allergies, health_notes } = profile.health_condition ?? {};
  const { sleep, wake } = routineOf(profile);
  const text = (value?: string | number | null) => (value == null ? undefined : String(value));
  const list = (stored: string[] | null | undefined, field: keyof typeof healthMultiOptions) =>
    stored ? choicesOf(stored, healthMultiOptions[field]) : undefined;
  return {
    gender: text(profile.gender),
    age: ageFromBirthday(profile.birthday),
    height: text(profile.height),
    weight: text(profile.weight),
    goal: text(profile.diet_goal),
    activity: text(activityOf(profile)),
    sleep: text(sleep),
    wake: text(wake),
    medical: list(medical_history, 'medical_history'),
    diet: list(diet_preference, 'diet_preference'),
    allergies: list(allergies, 'allergies'),
    notes: text(health_notes),
  };
}

const known = (answers: Answers): Answers =>
  Object.fromEntries(Object.entries(answers).filter(([, answer]) => answer !== undefined));

/** What is settled by now: what the profile says, and what was given since. */
export const settledAnswers = (given: Answers, profile: HealthProfile): Answers => ({
  ...known(answersIn(profile)),
  ...given,
});

/** What the steps show. */
export const shownAnswers = (given: Answers, profile: HealthProfile): Answers => ({
  ...proposals,
  ...settledAnswers(given, profile),
});

function asFields(answers: Answers): HealthProfileChanges {
  const list = (choices?: Choices) => choices && healthListForSubmit(choices);
  const [sleep, wake] = [answers.sleep, answers.wake].map((hour) =>
    hour === undefined ? undefined : routineHour(hour),
  );
  return {
    gender: answers.gender as HealthProfileChanges['gender'],
    birthday: birthdayFromAge(answers.age),
    height: bodyFigure('height', answers.height),
    weight: bodyFigure('weight', answers.weight),
    activity_level: answers.activity as HealthProfileChanges['activity_level'],
    daily_life_activity_level: answers.activity as HealthProfileChanges['activity_level'],
    diet_goal: answers.goal as HealthProfileChanges['diet_goal'],
    medical_history: list(answers.medical),
    diet_preference: list(answers.diet),
    allergies: list(answers.allergies),
    ...(sleep !== undefined &&
      wake !== undefined && {
        routine_type: storedRoutine(sleep, wake),
        routine_sleep_hour: sleep,
        routine_wake_hour: wake,
      }),
    health_notes: answers.notes?.trim(),
  };
}

/**
 * Only what was answered otherwise than the profile says. Both sides are compared as the steps show them,
 * so that an exact birthday outlives a look at the age.
 */
export function changesOf(given: Answers, profile: HealthProfile): HealthProfileChanges {
  const before = answersIn(profile);
  const stored = asFields(before);
  const fields = Object.entries(asFields({ ...before, ...given })) as [keyof HealthProfileChanges, unknown][];
  return Object.fromEntries(
    fields.filter(
      ([field, value]) => value !== undefined && JSON.stringify(value) !== JSON.stringify(stored[field]),
    ),
  );
}

/** What completes the profile: all that is settled, exactly as it is stored unless it was changed. */
export function wholeProfile(given: Answers, profile: HealthProfile): HealthProfileChanges {
  const stored: Record<string, unknown> = { ...profile.health_condition, ...profile };
  const settled = Object.entries(asFields(settledAnswers(given, profile)));
  return {
    ...Object.fromEntries(settled.map(([field, value]) => [field, stored[field] ?? value])),
    ...changesOf(given, profile),
    execution_mode: profile.execution_mode || 'standard',
  };
}
