/*
 * Offers the storage places as a row of radio buttons, one per entry of `EXPIRY_STORAGE_OPTIONS`.
 * It keeps no state: the parent passes the selected value in and gets the pressed one back through
 * `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { EXPIRY_STORAGE_OPTIONS } from './expiryTables';

/**
 * Needs an entry for each option's value, because the row calls `signs[value]` without a check.
 * They are functions so that the colour can follow the selection, and so that `Thermometer`, a
 * const further down, is first read when rendering.
 */
const signs = {
  refrigerated: (color: string) => <Thermometer color={color} />,
  room_temp: (color: string) => <Icon name="house" size={18} color={color} />,
  frozen: (color: string) => <Icon name="snowflake" size={18} color={color} />,
};

interface StorageTypeSegmentProps {
  /**
   * A plain string, as a draft may carry a place that isn't among the options.
   */
  value: string;
  onChange: (value: string) => void;
}

export function StorageTypeSegment({ value: selected, onChange }: StorageTypeSegmentProps) {
  const palette = usePalette();
  return (
    <View>
      <Text size="sm" tone="textSecondary" style={styles.label}>
        储存方式
      </Text>
      <View role="radiogroup" aria-label="储存方式" style={styles.row}>
        {EXPIRY_STORAGE_OPTIONS.map(({ value, label }) => {
          // For an unlisted value no button is on, and that value stays until one is pressed.
          const on = value === selected;
          return (
            <Touchable
              key={value}
              role="radio"
              aria-checked={on}
              label={label}
              onPress={() => onChange(value)}
              style={[
                styles.option,
                on
                  ? { backgroundColor: palette.selected, borderColor: palette.brand }
                  : { backgroundColor: palette.card, borderColor: palette.line },
              ]}
            >
              {signs[value](on ? palette.brandText : palette.text)}
              <Text strong={on} tone={on ? 'brandText' : 'text'}>
                {label}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Hidden from screen readers, since the button around it already has a label.
 */
const Thermometer = ({ color }: { color: string }) => (
  <Svg width={18} height={18} viewBox="0 0 18 18" fill="none" stroke={color} strokeWidth={1.3} aria-hidden>
    <Path d="M5 10.6V4a2 2 0 0 1 4 0v6.6a3.4 3.4 0 1 1-4 0Z" strokeLinejoin="round" />
    <Path d="M7 7v5M12 4h3.6M12 7h2.4" strokeLinecap="round" />
    <Circle cx={7} cy={13.3} r={0.9} fill={color} />
  </Svg>
);

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  row: { flexDirection: 'row', gap: spacing.sm },
  option: {
    flex: 1,
    height: 44,
    borderWidth: 1,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
