/*
 * Offers a few dates as a row of radio buttons, exactly the ones passed in and in that order. It
 * holds no choice of its own: a press reports the date, and the mark moves once the parent passes
 * it back as chosen.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface BedDateChoiceProps {
  /**
   * Each date is its button's key and its visible text, so the list must not hold the same one
   * twice.
   */
  dates: string[];
  chosen: string;
  disabled: boolean;
  onChoose: (date: string) => void;
}

export function BedDateChoice({ dates, chosen, disabled, onChoose }: BedDateChoiceProps) {
  const palette = usePalette();
  return (
    <View role="radiogroup" aria-label="入睡日期" style={styles.row}>
      {dates.map((date) => {
        // Plain text comparison: chosen must be written just like the entry in dates, otherwise no
        // button is marked.
        const on = date === chosen;
        // The button is 40 high; the hit slop of 2 above and 2 below makes 44 to touch.
        return (
          <Touchable
            key={date}
            role="radio"
            label={date}
            aria-checked={on}
            disabled={disabled}
            hitSlop={{ top: 2, bottom: 2 }}
            onPress={() => onChoose(date)}
            style={[
              styles.date,
              on
                ? { backgroundColor: palette.selected, borderColor: palette.brand }
                : { backgroundColor: palette.card, borderColor: palette.line },
            ]}
          >
            <Text
              tone={on ? 'brandText' : 'text'}
              style={{ fontFamily: on ? figureFont.strong : figureFont.regular }}
            >
              {date}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * flex 1 on each date shares the row equally, whatever their number.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  date: {
    flex: 1,
    height: 40,
    borderWidth: 1,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
