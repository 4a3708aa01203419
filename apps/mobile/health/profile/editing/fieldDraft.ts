/*
 * Turns a stored profile into text an editor can hold, and that text back into changes for the
 * backend. `draftOf` fills the parts of the draft, with defaults where the profile has nothing;
 * `changesOf` reads the part that belongs to the field and gives either the changes or a refusal
 * with a message. Both are plain functions without state, and bad input is returned as a refusal
 * instead of being thrown.
 */
import type { HealthProfile, HealthProfileChanges } from '@velmora/client';
import { validDateFromParts } from '../birthday';
import { choicesOf, healthListForSubmit, type Choices } from '../choices';
import {
  activityOf,
  bodyFigure,
  bodyLimits,
  healthFieldLabels,
  healthMultiOptions,
  isListField,
  normalizeExecutionMode,
  type ProfileField,
} from '../profileFields';
import { formatRoutineHours, routineHour, routineOf } from '../routineHours';

export type EditedField = Exclude<ProfileField, 'report_extract'>;

/** What an editor holds; each field uses its part of it. */
export interface FieldDraft {
  /** A number, notes, or the key that was chosen. */
  text: string;
  choices: Choices;
  /** Year, month, day. */
  birthday: string[];
  /** Asleep from, awake from. */
  hours: string[];
}

export function draftOf(field: EditedField, profile: HealthProfile): FieldDraft {
  // Takes the date from the front of the string and ignores a time behind it:
  // '1990-06-05T00:00:00Z' gives 1990, 06, 05. Without a match the defaults apply, so the editor
  // starts at 2000, 1, 1.
  const [year = '2000', month = '1', day = '1'] =
    /^(\d{4})-(\d{1,2})-(\d{1,2})/.exec(profile.birthday ?? '')?.slice(1) ?? [];
  // The defaults replace undefined alone, so a sleep hour of 0 stays midnight.
  const { sleep = 23, wake = 7 } = routineOf(profile);
  return {
    text: textOf(field, profile),
    choices: isListField(field)
      ? choicesOf(profile.health_condition?.[field] ?? ['none'], healthMultiOptions[field])
      : { ticked: [], own: [] },
    birthday: [year, String(Number(month)), String(Number(day))],
    hours: [String(sleep), String(wake)],
  };
}

/**
 * Fields that keep their value in another part of the draft get an empty text.
 */
function textOf(field: EditedField, profile: HealthProfile) {
  switch (field) {
    case 'daily_life_activity_level': {
      const activity = activityOf(profile) ?? '';
      // The highest level can't be chosen any more.
      return activity === 'very_active' ? 'active' : activity;
    }
    case 'execution_mode':
      return normalizeExecutionMode(profile.execution_mode);
    case 'health_notes':
      return profile.health_condition?.health_notes ?? '';
    case 'gender':
    case 'diet_goal':
    case 'height':
    case 'weight':
      return String(profile[field] ?? '');
    default:
      return '';
  }
}

interface Refusal {
  title: string;
  message: string;
}

/** What is to be sent, or why it can't be. */
export function changesOf(
  field: EditedField,
  draft: FieldDraft,
  today?: string,
): { changes: HealthProfileChanges } | { refusal: Refusal } {
  const { text, choices, birthday, hours } = draft;
  switch (field) {
    case 'birthday': {
      const [year = '', month = '', day = ''] = birthday;
      // `FieldSheet` passes no `today`; the parameter lets a caller fix the day.
      const date = validDateFromParts(year, month, day, today);
      if (date) return { changes: { birthday: date } };
      return { refusal: { title: '日期不正确', message: '请输入有效且不晚于今天的出生日期。' } };
    }
    case 'height':
    case 'weight': {
      // For height, '170.5' gives 170.5, while '99.9' and an empty text give undefined and lead to
      // the refusal.
      const value = bodyFigure(field, text);
      if (value !== undefined) return { changes: { [field]: value } };
      const { least, most } = bodyLimits[field];
      const title = `${healthFieldLabels[field]}不正确`;
      return { refusal: { title, message: `请输入 ${least}-${most} 之间的数值。` } };
    }
    case 'routine_type': {
      const [sleep, wake] = hours.map(routineHour);
      // Tests for undefined because 0 is a valid hour. A single missing hour refuses both.
      if (sleep === undefined || wake === undefined) {
        const message = '睡觉和起床时间都需要填写 0-23 的整点数字。';
        return { refusal: { title: '作息时间不正确', message } };
      }
      // The text and the two hours are sent together, so that they can't drift apart: 0 and 7 go
      // with '00:00 睡，07:00 起'.
      return {
        changes: {
          routine_type: formatRoutineHours(sleep, wake),
          routine_sleep_hour: sleep,
          routine_wake_hour: wake,
        },
      };
    }
    case 'medical_history':
    case 'diet_preference':
    case 'allergies':
      // Counts a name that is still being written, and sends ['none'] when nothing is ticked.
      return { changes: { [field]: healthListForSubmit(choices) } };
    case 'daily_life_activity_level':
      // Written under both names, since `activityOf` falls back from one to the other when
      // reading.
      return { changes: { daily_life_activity_level: text, activity_level: text } as HealthProfileChanges };
    default:
      return { changes: { [field]: text.trim() } };
  }
}
