/*
 * Picks the input that suits a profile field and shows the matching part of the draft in it.
 * Fields with one answer become radio rows, list fields go to the list editor, and the rest are
 * told apart by a switch. Nothing is checked or saved here: input goes up through `onChange` as a
 * partial draft, which the owner has to merge into the whole one.
 */
import { decimalText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../../shared/forms/TextField';
import { usePalette } from '../../../shared/views/ColorScheme';
import { SpokenText } from '../../../shared/views/SpokenText';
import { Text } from '../../../shared/views/Text';
import { radius, spacing } from '../../../shared/views/theme';
import {
  bodyLimits,
  healthChoiceOptions,
  healthFieldLabels,
  isChoiceField,
  isListField,
} from '../profileFields';
import { formatRoutineHours, routineHour } from '../routineHours';
import { ChoiceRow } from './ChoiceRow';
import type { EditedField, FieldDraft } from './fieldDraft';
import { ListEditor } from './ListEditor';
import { NumberFields } from './NumberFields';

interface FieldEditorProps {
  field: EditedField;
  draft: FieldDraft;
  /**
   * Gets just the parts that changed, such as `{ text: '170' }`; the other parts of the draft must
   * be kept by whoever receives it.
   */
  onChange: (changes: Partial<FieldDraft>) => void;
}

/** What stands in the sheet for one field. */
export function FieldEditor({ field, draft, onChange }: FieldEditorProps) {
  // No row is ticked when the stored key is not among the options, as with the gender 'other'. The
  // draft still holds that key, so confirming without a choice sends it back unchanged.
  if (isChoiceField(field)) {
    return (
      <View role="radiogroup">
        {healthChoiceOptions[field].map(({ key, label }, index) => (
          <ChoiceRow
            key={key}
            radio
            label={label}
            first={index === 0}
            on={key === draft.text}
            onPress={() => onChange({ text: key })}
          />
        ))}
      </View>
    );
  }
  if (isListField(field)) {
    return <ListEditor field={field} choices={draft.choices} onChange={(choices) => onChange({ choices })} />;
  }
  // The two guards above have narrowed `field`, so the switch needs cases just for what is neither
  // a choice nor a list.
  switch (field) {
    // The order of the fields is the order of `draft.birthday`: year, month, day. `changesOf`
    // takes the parts by position, so the two must stay in step.
    case 'birthday':
      return (
        <>
          <NumberFields
            caption="出生日期"
            fields={[
              { unit: '年', maxLength: 4 },
              { unit: '月', maxLength: 2 },
              { unit: '日', maxLength: 2 },
            ]}
            values={draft.birthday}
            onChange={(birthday) => onChange({ birthday })}
          />
          <Note text="用于计算年龄和营养建议，不会公开展示。" />
        </>
      );
    case 'routine_type':
      return (
        <>
          <NumberFields
            caption="日常作息"
            fields={[
              { unit: '睡觉', maxLength: 2 },
              { unit: '起床', maxLength: 2 },
            ]}
            values={draft.hours}
            onChange={(hours) => onChange({ hours })}
          />
          <RoutinePreview hours={draft.hours} />
          <Note text="请填写 0-23 的整点数字，例如 23 点睡、7 点起。" />
        </>
      );
    // The text stays a string while it is typed, because a half-written figure such as '17' is
    // outside the limits. The range is checked when the draft is confirmed.
    case 'height':
    case 'weight':
      return (
        <TextField
          label={healthFieldLabels[field]}
          placeholder={healthFieldLabels[field]}
          keyboardType="decimal-pad"
          selectTextOnFocus
          maxLength={6}
          value={draft.text}
          onChangeText={(text) => onChange({ text: decimalText(text) })}
          after={<Text tone="textSecondary">{bodyLimits[field].unit}</Text>}
        />
      );
    case 'health_notes':
      return (
        <TextField
          multiline
          counted
          lines={5}
          maxLength={500}
          label="例如：孕期、哺乳期、手术恢复期等"
          placeholder="例如：孕期、哺乳期、手术恢复期等"
          value={draft.text}
          onChangeText={(text) => onChange({ text })}
        />
      );
  }
}

/**
 * Shows how the two hours will read once saved. It uses the same `routineHour` and
 * `formatRoutineHours` as `changesOf`, so the preview and the saved text agree.
 */
function RoutinePreview({ hours }: { hours: string[] }) {
  const palette = usePalette();
  const [sleep, wake] = hours.map(routineHour);
  // Compared with undefined and not by truthiness, since 0 is midnight and a valid hour.
  const known = sleep !== undefined && wake !== undefined;
  return (
    <View style={[styles.preview, { backgroundColor: palette.soft }]}>
      <SpokenText role="status" strong={known} tone={known ? 'text' : 'textSecondary'}>
        {known ? formatRoutineHours(sleep, wake) : '请填写 0-23 的整点时间'}
      </SpokenText>
    </View>
  );
}

const Note = ({ text }: { text: string }) => (
  <Text size="sm" tone="textSecondary" style={styles.note}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  note: { marginTop: spacing.md },
  preview: {
    marginTop: spacing.md,
    borderRadius: radius.md,
    paddingVertical: spacing.md,
    alignItems: 'center',
  },
});
