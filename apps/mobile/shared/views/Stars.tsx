/*
 * Shows a rating as five stars and lets somebody choose one. Both views light each star whose
 * number is not above the value; the first is a single image to a screen reader, the second a
 * group of radios whose value the parent holds.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon } from './Icon';
import { Touchable } from './Touchable';

const FIVE = [1, 2, 3, 4, 5];

/** A rating that somebody gave. */
export function Stars({ value, size = 13 }: { value: number; size?: number }) {
  const palette = usePalette();
  return (
    <View role="img" aria-label={`评分 ${value} 星`} style={styles.given}>
      {FIVE.map((star) => (
        <Icon
          key={star}
          name="star-fill"
          size={size}
          color={star <= value ? palette.carbs : palette.handle}
        />
      ))}
    </View>
  );
}

interface StarPickerProps {
  /** 0 while there is none. */
  value: number;
  /**
   * Gets 1 to 5, or 0 when the rating is taken back.
   */
  onChange: (value: number) => void;
  label: string;
}

/** A second tap on the chosen star takes the rating back. */
export function StarPicker({ value, onChange, label }: StarPickerProps) {
  const palette = usePalette();
  return (
    <View role="radiogroup" aria-label={label} style={styles.picker}>
      {FIVE.map((star) => {
        // With a value of 3 the stars 1 to 3 are filled, but only the third counts as checked, as
        // a radio group has one answer.
        const full = star <= value;
        return (
          <Touchable
            key={star}
            role="radio"
            aria-checked={star === value}
            label={`${star} 星`}
            onPress={() => onChange(star === value ? 0 : star)}
            style={styles.star}
          >
            <Icon
              name={full ? 'star-fill' : 'star'}
              size={27}
              color={full ? palette.carbs : palette.handle}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * A star of 27 in a width of 41 has 7 free on either side; the picker's negative margin lets the
 * last drawing end at the edge.
 */
const styles = StyleSheet.create({
  given: { flexDirection: 'row', gap: 1 },
  picker: { flexDirection: 'row', marginRight: -7 },
  star: { width: 41, height: 44, alignItems: 'center', justifyContent: 'center' },
});
