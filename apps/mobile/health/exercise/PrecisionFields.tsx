/*
 * Renders the extra questions of a precise estimate: duration, intensity, heart rate, distance and
 * a free breakdown. The form belongs to the parent, and each edit goes up as a partial change to
 * be merged there. The three number fields share one set of props built by field(), which ties a
 * name to its value, its fault and its input. A fault is worked out on each render but shown just
 * for names in touched, which the parent extends when onLeave reports a blur.
 */
import { decimalText, digitsText } from '@velmora/domain';
import type { RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { Chip } from '../../shared/views/Chip';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { INTENSITIES, precisionErrors, type ExerciseForm, type PrecisionField } from './exerciseForm';

interface PrecisionFieldsProps {
  form: ExerciseForm;
  /** The fields whose faults may be shown. */
  touched: PrecisionField[];
  /**
   * Lets the owner reach a number field by its name, for example to focus it. The ref callbacks
   * are new on each render and React hands null to an old one, so look an entry up when it is
   * needed instead of keeping it.
   */
  inputs: RefObject<Partial<Record<PrecisionField, TextInput | null>>>;
  onChange: (changes: Partial<ExerciseForm>) => void;
  /**
   * Nothing here changes touched, so a fault stays hidden until the owner has added the name it
   * gets from this call.
   */
  onLeave: (field: PrecisionField) => void;
}

export function PrecisionFields({ form, touched, inputs, onChange, onLeave }: PrecisionFieldsProps) {
  // Taken from the current form, so a message goes away as soon as the typed value is within
  // range, without another blur.
  const errors = precisionErrors(form);
  // `read` turns the typed text into what the form stores. Duration and heart rate pass
  // digitsText, distance passes decimalText because it may be a fraction such as 5.2.
  const field = (name: PrecisionField, read: (text: string) => string) => ({
    ref: (input: TextInput | null) => {
      inputs.current[name] = input;
    },
    value: form[name],
    error: touched.includes(name) ? errors[name] : undefined,
    // The computed key sends one field alone, such as { duration: '50' }. An owner that replaced
    // its form with this instead of merging it would lose the other answers.
    onChangeText: (text: string) => onChange({ [name]: read(text) }),
    onBlur: () => onLeave(name),
  });
  return (
    <View style={styles.fields}>
      <View>
        <Text strong>补充信息，减少猜测</Text>
        <Text size="sm" tone="textSecondary">
          总时长只用于整次训练，不会复制给每个动作。
        </Text>
      </View>
      <NumberField
        {...field('duration', digitsText)}
        label="总时长 *"
        aria-label="总时长，必填，单位分钟"
        accessibilityHint="请输入 1 到 480"
        placeholder="例如 50"
        unit="分钟"
        keyboardType="number-pad"
      />
      <View role="radiogroup" aria-label="运动强度" style={styles.intensity}>
        <Text size="sm" tone="textSecondary">
          运动强度
        </Text>
        <View style={styles.choices}>
          {INTENSITIES.map(({ key, label }) => (
            <Chip
              key={key}
              grow
              radio
              label={label}
              spoken={`运动强度，${label}`}
              on={form.intensity === key}
              onPress={() => onChange({ intensity: key })}
            />
          ))}
        </View>
      </View>
      <FieldGrid>
        <NumberField
          {...field('heartRate', digitsText)}
          label="平均心率 选填"
          aria-label="平均心率，选填，单位次每分钟"
          accessibilityHint="请输入 30 到 250"
          placeholder="例如 148"
          unit="次/分"
          keyboardType="number-pad"
        />
        <NumberField
          {...field('distance', decimalText)}
          label="运动距离 选填"
          aria-label="运动距离，选填，单位公里"
          accessibilityHint="请输入大于 0 且不超过 1000 的数值"
          placeholder="例如 5.2"
          unit="公里"
        />
      </FieldGrid>
      <TextField
        multiline
        counted
        lines={2}
        maxLength={1000}
        label="动作拆分 选填"
        aria-label="动作拆分，选填"
        placeholder={'例如：跑步 30 分钟\n力量训练 20 分钟'}
        value={form.breakdown}
        onChangeText={(breakdown) => onChange({ breakdown })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: spacing.lg },
  intensity: { gap: spacing.sm },
  choices: { flexDirection: 'row', gap: spacing.sm },
});
