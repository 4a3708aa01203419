/*
 * Shows a titled group of options as radio buttons, one of which can be chosen. The parent owns
 * the choice: a tap only reports the tapped value through onChange, and the mark moves once the
 * parent passes that value back in.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { SectionTitle } from '../../shared/views/SectionTitle';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface ChoiceSectionProps<Value extends string> {
  title: string;
  /**
   * Values serve as React keys, so they have to differ from one another.
   */
  options: { value: Value; label: string }[];
  /**
   * If it matches none of the options, none is marked.
   */
  value: Value;
  onChange: (value: Value) => void;
}

export function ChoiceSection<Value extends string>({
  title,
  options,
  value: chosen,
  onChange,
}: ChoiceSectionProps<Value>) {
  const palette = usePalette();
  return (
    <>
      <SectionTitle text={title} />
      <View role="radiogroup" aria-label={title} style={styles.options}>
        {options.map(({ value, label }) => {
          const on = value === chosen;
          // The border is 1 wide whether chosen or not and only its colours change, so choosing
          // moves nothing. Tapping the chosen option reports its value again.
          return (
            <Touchable
              key={value}
              role="radio"
              aria-checked={on}
              label={`${title}：${label}`}
              onPress={() => onChange(value)}
              style={[
                styles.option,
                on
                  ? { backgroundColor: palette.selected, borderColor: palette.brand }
                  : { backgroundColor: palette.card, borderColor: palette.line },
              ]}
            >
              <View
                style={[
                  styles.marker,
                  on ? { borderWidth: 6, borderColor: palette.brand } : { borderColor: palette.handle },
                ]}
              />
              <Text strong={on} tone={on ? 'brandText' : 'text'}>
                {label}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </>
  );
}

/**
 * With a basis of 40% two options fit in a row and a third would not; flexGrow then fills the row,
 * so a lone last option takes all of it. The marker is 20 wide, so its border of 6 leaves a hole
 * of 8 when chosen.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  option: {
    flexGrow: 1,
    flexBasis: '40%',
    height: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  marker: { width: 20, height: 20, borderRadius: 10, borderWidth: 1 },
});
