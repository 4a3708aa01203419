/*
 * Lays out a health profile as two cards of rows with the energy figures between them. Stored
 * values are turned into display text here or by the label helpers, and nothing is changed on the
 * spot. A press hands the field's name to onEdit, except on the campus dining row, which opens a
 * screen of its own.
 */
import { useNavigation } from '@react-navigation/native';
import type { HealthProfile } from '@velmora/client';
import type { EditedField } from '../editing/fieldDraft';
import {
  activityOf,
  choiceLabel,
  healthFieldLabels,
  listLabel,
  normalizeExecutionMode,
  studentLabel,
} from '../profileFields';
import { formatRoutineHours, parseRoutineHours } from '../routineHours';
import { EnergyBlock } from './EnergyBlock';
import { EditableRow, InfoBlock } from './InfoBlock';

interface ProfileBlocksProps {
  profile: HealthProfile;
  onEdit: (field: EditedField) => void;
}

export function ProfileBlocks({ profile, onEdit }: ProfileBlocksProps) {
  const navigation = useNavigation();
  // A profile without health_condition still gets its rows; each value is then undefined and falls
  // to its helper or fallback text.
  const condition = profile.health_condition ?? {};
  // Takes label and press handler from the same field name, so a row can't be named after one
  // field and open another.
  const row = (field: EditedField) => ({ label: healthFieldLabels[field], onPress: () => onEdit(field) });
  // Compares with null rather than testing for truth: 0 is shown with its unit, and only null and
  // undefined become '--'.
  const measure = (value: number | null | undefined, unit: string) =>
    value == null ? '--' : `${value} ${unit}`;
  return (
    <>
      <InfoBlock title="基础信息">
        <EditableRow first {...row('gender')} value={choiceLabel('gender', profile.gender)} />
        <EditableRow {...row('birthday')} value={birthdayText(profile.birthday)} />
        <EditableRow {...row('height')} value={measure(profile.height, 'cm')} />
        <EditableRow {...row('weight')} value={measure(profile.weight, 'kg')} />
        <EditableRow {...row('diet_goal')} highlighted value={choiceLabel('diet_goal', profile.diet_goal)} />
        <EditableRow
          {...row('daily_life_activity_level')}
          value={choiceLabel('daily_life_activity_level', activityOf(profile))}
        />
        <EditableRow {...row('routine_type')} value={routineText(condition.routine_type)} />
        <EditableRow
          {...row('execution_mode')}
          value={choiceLabel('execution_mode', normalizeExecutionMode(profile.execution_mode))}
        />
      </InfoBlock>
      <EnergyBlock {...profile} />
      <InfoBlock title="病史与饮食">
        <EditableRow
          first
          {...row('medical_history')}
          value={listLabel('medical_history', condition.medical_history)}
        />
        <EditableRow
          {...row('diet_preference')}
          value={listLabel('diet_preference', condition.diet_preference)}
        />
        <EditableRow {...row('allergies')} value={listLabel('allergies', condition.allergies)} />
        <EditableRow
          stacked
          label="学生身份 / 校园就餐"
          value={studentLabel(condition)}
          onPress={() => navigation.navigate('CampusDiningSettings')}
        />
        <EditableRow stacked {...row('health_notes')} value={condition.health_notes || '无'} />
      </InfoBlock>
    </>
  );
}

/**
 * Cuts a timestamp down to its day, '1990-05-04T00:00:00Z' to '1990-05-04'. Text of another form,
 * such as '1990/5/4', is shown trimmed, and blank text becomes '--'.
 */
const birthdayText = (birthday?: string | null) =>
  /^\d{4}-\d{2}-\d{2}/.exec(birthday ?? '')?.[0] ?? (birthday?.trim() || '--');

/**
 * Brings differently written routines into one form, keeping whole hours only: '22:30-06:45' gives
 * 22 and 6, shown as '22:00 睡，06:00 起'.
 */
function routineText(routine?: string | null) {
  if (!routine) return '--';
  // The defaults step in only for an hour that wasn't found, so midnight, parsed as 0, stays 0.
  const [sleep = 23, wake = 7] = parseRoutineHours(routine);
  return formatRoutineHours(sleep, wake);
}
