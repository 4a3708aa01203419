/*
 * Shows how far the questionnaire has come, as a row of dots and a figure such as "3 / 11". The
 * row is a single element to a screen reader, which hears one sentence and not each dot.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Text } from '../../../shared/views/Text';
import { figureFont } from '../../../shared/views/theme';

interface StepProgressProps {
  /** Counted from 1. */
  step: number;
  total: number;
}

/**
 * `step` counts from 1 and the dots from 0. At step 3, dots 0 and 1 are done and faded, dot 2 is
 * the wide one in full colour, and the rest stay grey.
 */
export function StepProgress({ step, total }: StepProgressProps) {
  const palette = usePalette();
  return (
    <View accessible role="img" aria-label={`第 ${step} 步，共 ${total} 步`} style={styles.row}>
      {Array.from({ length: total }, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            { backgroundColor: index < step ? palette.brand : palette.handle },
            index < step - 1 && styles.done,
            index === step - 1 && styles.current,
          ]}
        />
      ))}
      <Text size="sm" tone="textSecondary" style={styles.count}>
        <Text size="sm" style={styles.number}>
          {step}
        </Text>
        {` / ${total}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  done: { opacity: 0.6 },
  current: { width: 20 },
  count: { flex: 1, textAlign: 'right', fontFamily: figureFont.regular },
  number: { fontFamily: figureFont.strong },
});
