/*
 * Maps a step's key to the control that answers it: cards for one choice, cards for several, a
 * number with a ruler, or two hours. Values are read from `answers`, and each edit goes up through
 * `onAnswer`, so no step keeps a state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../shared/views/Card';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';
import { bodyLimits } from '../profileFields';
import type { Answers } from './answers';
import { activities, AnyOf, AnyOfAndOwn, genders, goals, OneOf } from './ChoiceSteps';
import { HealthProfileNumberCard } from './HealthProfileNumberCard';
import { HealthProfileRoutineField } from './HealthProfileRoutineField';
import type { StepKey } from './steps';

interface StepContentProps {
  /**
   * Notes and report are drawn by the questionnaire itself. The switch below has no default, so a
   * new step key needs its own case or nothing would be drawn for it.
   */
  step: Exclude<StepKey, 'notes' | 'report'>;
  answers: Answers;
  /**
   * Called with just the field that changed; the receiver merges it with the rest.
   */
  onAnswer: (answers: Answers) => void;
}

const Hint = ({ text }: { text: string }) => (
  <Text size="sm" tone="textSecondary" style={styles.hint}>
    {text}
  </Text>
);

/** Where one step is answered. */
export function StepContent({ step, answers, onAnswer }: StepContentProps) {
  switch (step) {
    case 'gender':
      return (
        <OneOf big cards={genders} chosen={answers.gender} onChoose={(gender) => onAnswer({ gender })} />
      );
    case 'age':
      // Age is handled as text like the other figures, and a missing one becomes '', which leaves
      // the field on its placeholder.
      return (
        <>
          <HealthProfileNumberCard
            value={answers.age ?? ''}
            unit="岁"
            min={1}
            max={100}
            onChange={(age) => onAnswer({ age })}
          />
          <Hint text="保存时会按年龄换算为生日，用于能量与营养建议。" />
        </>
      );
    case 'height':
    case 'weight': {
      // Both steps share this case because `step` is at once the key of the limits and of the
      // answer. The ruler moves by 0.1 for weight and by 1 for height, yet typing allows a tenth
      // in both, so "170.5" can be entered by hand.
      const { least, most, unit } = bodyLimits[step];
      return (
        <>
          <HealthProfileNumberCard
            decimal
            value={answers[step] ?? ''}
            step={step === 'weight' ? 0.1 : 1}
            unit={unit}
            min={least}
            max={most}
            onChange={(text) => onAnswer({ [step]: text })}
          />
          <Hint text={`建议填写 ${least}-${most} ${unit} 之间的${step === 'height' ? '身高' : '体重'}。`} />
        </>
      );
    }
    case 'goal':
      return <OneOf cards={goals} chosen={answers.goal} onChoose={(goal) => onAnswer({ goal })} />;
    case 'activity':
      return (
        <OneOf cards={activities} chosen={answers.activity} onChoose={(activity) => onAnswer({ activity })} />
      );
    // One step with two answers: each field reports its own hour, so changing the waking hour
    // leaves the sleeping hour alone.
    case 'routine':
      return (
        <>
          <View style={styles.hours}>
            <HealthProfileRoutineField
              label="入睡"
              value={answers.sleep ?? ''}
              onChange={(sleep) => onAnswer({ sleep })}
            />
            <HealthProfileRoutineField
              label="起床"
              value={answers.wake ?? ''}
              onChange={(wake) => onAnswer({ wake })}
            />
          </View>
          <Card style={styles.example}>
            <Text size="sm" tone="textSecondary">
              常见示例：23 点睡，7 点起。只填 0-23 的小时数字。
            </Text>
          </Card>
        </>
      );
    // Medical history and allergies also take entries in the user's own words; diet below offers
    // only the given choices. The `field` name differs from the answer's key here,
    // `medical_history` against `medical`, so they can't be used for one another.
    case 'medical':
      return (
        <AnyOfAndOwn
          field="medical_history"
          choices={answers.medical}
          onChange={(medical) => onAnswer({ medical })}
        />
      );
    case 'diet':
      return <AnyOf field="diet_preference" choices={answers.diet} onChange={(diet) => onAnswer({ diet })} />;
    case 'allergy':
      return (
        <AnyOfAndOwn
          field="allergies"
          choices={answers.allergies}
          onChange={(allergies) => onAnswer({ allergies })}
        />
      );
  }
}

/**
 * The two hour cards have `flex: 1`, so this row splits its width evenly between them.
 */
const styles = StyleSheet.create({
  hint: { textAlign: 'center' },
  hours: { flexDirection: 'row', gap: spacing.md },
  example: { padding: spacing.lg },
});
