/*
 * Draws a row of equally wide choices and lights the one whose key is `selected`. It keeps no
 * choice of its own: a tap hands the key to `onSelect`, and the light moves once the parent passes
 * the new key back. Whether `label` is given decides the roles of the track and its segments
 * together, since radios belong in a radio group and tabs in a tab list.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { radius } from './theme';
import { Touchable } from './Touchable';

interface SegmentsProps<Key extends string> {
  options: readonly { key: Key; label: string; spoken?: string; icon?: IconName }[];
  /** Missing until somebody has chosen. */
  selected: Key | undefined;
  /**
   * Also called for a tap on the segment that is already selected.
   */
  onSelect: (key: Key) => void;
  /** Makes it a named choice of a form; without it these are tabs of the page. */
  label?: string;
  /** Fills the selected one with the brand's colour, where the whole page depends on it. */
  brand?: boolean;
  disabled?: boolean;
}

export function Segments<Key extends string>({
  options,
  selected,
  onSelect,
  label: name,
  brand,
  disabled,
}: SegmentsProps<Key>) {
  const palette = usePalette();
  return (
    <View
      role={name ? 'radiogroup' : 'tablist'}
      aria-label={name}
      style={[styles.track, { backgroundColor: palette.track }]}
    >
      {options.map(({ key, label, spoken = label, icon }) => {
        // An undefined `selected` equals no key, so nothing is lit before the first choice.
        const on = key === selected;
        return (
          <Touchable
            key={key}
            label={spoken}
            {...(name ? { role: 'radio', 'aria-checked': on } : { role: 'tab', 'aria-selected': on })}
            disabled={disabled}
            hitSlop={{ top: 7, bottom: 7 }}
            onPress={() => onSelect(key)}
            style={[styles.segment, on && { backgroundColor: brand ? palette.brand : palette.thumb }]}
          >
            {icon ? <Icon name={icon} size={15} color={on ? palette.text : palette.textSecondary} /> : null}
            <Text
              size="sm"
              strong={on}
              tone={on ? 'text' : 'textSecondary'}
              numberOfLines={1}
              style={on && brand && styles.onBrand}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The track's 36 less 3 of padding at both edges leaves segments 30 high, and the `hitSlop` of 7
 * above and below brings them to 44 for the finger. Their radius of 9 is the track's 12 less the
 * same padding, which keeps the corners parallel.
 */
const styles = StyleSheet.create({
  track: { height: 36, padding: 3, borderRadius: radius.md, flexDirection: 'row' },
  segment: {
    flex: 1,
    borderRadius: 9,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  onBrand: { color: '#ffffff' },
});
