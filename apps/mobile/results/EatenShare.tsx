/*
 * Lets the user set how much of a food was eaten, with a slider or by taking over a suggested
 * share. It keeps no state: both ways report through onChange, and the grams and the percentage
 * change only when the caller passes an updated item.
 */
import { eatenGrams } from '@velmora/domain/eatenFood';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { suggestedShare, type ResultItem } from './resultModel';
import { Slider } from './Slider';

interface EatenShareProps {
  item: ResultItem;
  /**
   * Gets the slider's value as it is, but a suggestion rounded to the nearest 5: 33% is applied as
   * 35, 72% as 70, while the text goes on showing the exact figure.
   */
  onChange: (percent: number) => void;
}

/** How much of the portion was eaten. */
export function EatenShare({ item, onChange }: EatenShareProps) {
  const palette = usePalette();
  // Without a suggestion the box is left out; one without a reason shows only its percentage.
  const suggested = suggestedShare(item);
  return (
    <>
      <View style={styles.head}>
        <View>
          <Text>实际摄入</Text>
          <Text size="sm" tone="textSecondary">{`约 ${Math.round(eatenGrams(item))}g`}</Text>
        </View>
        <Figure value={item.ratio} unit="%" size={18} />
      </View>
      <Slider label={`${item.name}实际摄入比例`} value={item.ratio} onChange={onChange} />
      {suggested ? (
        <Touchable
          label={`应用AI建议比例${suggested.percent}%`}
          onPress={() => onChange(Math.round(suggested.percent / 5) * 5)}
          style={[styles.suggestion, { backgroundColor: palette.selected }]}
        >
          <View style={styles.words}>
            <Text size="sm">{`AI识别比例 ${suggested.percent}%`}</Text>
            {suggested.reason ? (
              <Text size="xs" tone="textSecondary">
                {suggested.reason}
              </Text>
            ) : null}
          </View>
          <Text size="sm" strong tone="brandText">
            一键应用
          </Text>
        </Touchable>
      ) : null}
    </>
  );
}

/**
 * The suggestion has a minimum height, not a fixed one, so a long reason can make it grow. The
 * words take the width that is left and wrap beside the text to press.
 */
const styles = StyleSheet.create({
  head: {
    marginTop: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  suggestion: {
    minHeight: 48,
    marginTop: 4,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: 8,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  words: { flex: 1 },
});
