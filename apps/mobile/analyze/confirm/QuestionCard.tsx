/*
 * Draws one question of a round, with options to pick from, a text field, or both, as the question
 * allows. Choices and text are held by the parent and come back in as props. When an answer is
 * missing, the complaint appears at the field, or on a line of its own where there is no field.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Card } from '../../shared/views/Card';
import { Chip } from '../../shared/views/Chip';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { PrecisionQuestion } from './roundModel';

interface QuestionCardProps {
  number: number;
  question: PrecisionQuestion;
  /**
   * The value of the chosen option, not its label; the chip with the same value is on.
   */
  chosen?: string;
  typed?: string;
  onChoose: (value: string) => void;
  onType: (text: string) => void;
  /** Somebody wanted to go on without an answer. */
  missing: boolean;
  /**
   * Handed to the outer card, so that the parent learns where the question lies and can scroll to
   * it.
   */
  onLayout: ViewProps['onLayout'];
}

export function QuestionCard({
  number,
  question,
  chosen,
  typed = '',
  onChoose,
  onType,
  missing,
  onLayout,
}: QuestionCardProps) {
  // Options may be empty, in which case the radio group is left out altogether.
  const { prompt, options, allowFreeText } = question;
  // Undefined as long as nothing is missing, so neither the field nor the spoken line shows an
  // error.
  const complaint = missing ? '请回答这个问题，或选择按当前信息继续估算。' : undefined;
  return (
    <Card onLayout={onLayout} style={styles.card}>
      <Text size="sm" strong tone="brandText">{`问题 ${number}`}</Text>
      <Text size="lg" role="heading">
        {prompt}
      </Text>
      {options.length ? (
        <View role="radiogroup" aria-label={prompt} style={styles.options}>
          {options.map(({ value, label }) => (
            <Chip
              key={value}
              radio
              ticked
              label={label}
              on={value === chosen}
              onPress={() => onChoose(value)}
            />
          ))}
        </View>
      ) : null}
      {allowFreeText ? (
        <TextField
          label="补充答案（可选）"
          aria-label={`补充答案：${prompt}`}
          placeholder="也可以直接输入更准确的信息"
          maxLength={120}
          value={typed}
          onChangeText={onType}
          error={complaint}
          style={styles.field}
        />
      ) : complaint ? (
        <SpokenText size="xs" tone="over" style={styles.field}>
          {complaint}
        </SpokenText>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.md },
  field: { marginTop: spacing.lg },
});
