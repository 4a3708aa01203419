/*
 * Draws the switch between the two estimation modes of the exercise form. It keeps no state of its
 * own: the parent passes the chosen mode in, a press hands a mode back through onChange, and the
 * highlight moves once the parent renders again with the new value.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { ExerciseForm } from './exerciseForm';

/**
 * Thanks to `as const` each mode stays a literal such as 'precision'. As plain strings they would
 * not fit the parameter of onChange.
 */
const MODES = [
  { mode: 'standard', label: '标准估算', line: '快速记录', hint: '只根据运动描述或图片估算' },
  { mode: 'precision', label: '精准估算', line: '补充关键数据', hint: '补充时长、强度等信息以减少猜测' },
] as const;

interface ModeSwitchProps {
  mode: ExerciseForm['mode'];
  onChange: (mode: ExerciseForm['mode']) => void;
}

/**
 * The prop is renamed to chosen because the map below has a mode of its own, which would hide it.
 */
export function ModeSwitch({ mode: chosen, onChange }: ModeSwitchProps) {
  const palette = usePalette();
  return (
    <View role="tablist" style={[styles.track, { backgroundColor: palette.track }]}>
      {MODES.map(({ mode, label, line, hint }) => {
        // Colour, weight and aria-selected all follow this one value, so eye and screen reader are
        // told the same.
        const on = mode === chosen;
        return (
          <Touchable
            key={mode}
            role="tab"
            label={label}
            accessibilityHint={hint}
            aria-selected={on}
            onPress={() => onChange(mode)}
            style={[styles.mode, on && { backgroundColor: palette.thumb }]}
          >
            <Text size="sm" strong={on} tone={on ? 'text' : 'textSecondary'} style={styles.label}>
              {label}
            </Text>
            <Text size="xs" tone="textSecondary">
              {line}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 52, padding: 3, borderRadius: radius.md, flexDirection: 'row' },
  mode: { flex: 1, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  label: { lineHeight: 19 },
});
