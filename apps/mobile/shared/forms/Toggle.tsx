/*
 * Draws an on/off switch that holds no state of its own. A press hands the opposite of `on` to
 * `onChange`, and the thumb moves only once the parent passes the new value back.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Touchable } from '../views/Touchable';

interface ToggleProps {
  label: string;
  hint?: string;
  on: boolean;
  onChange: (on: boolean) => void;
  /**
   * `busy` doesn't set this: it is passed on only as `aria-busy`.
   */
  disabled?: boolean;
  /** It is being saved. */
  busy?: boolean;
}

export function Toggle({ label, hint, on, onChange, disabled, busy }: ToggleProps) {
  const palette = usePalette();
  return (
    <Touchable
      role="switch"
      label={label}
      accessibilityHint={hint}
      spoken={Platform.OS === 'web' ? hint : undefined}
      aria-busy={busy}
      aria-checked={on}
      disabled={disabled}
      onPress={() => onChange(!on)}
      hitSlop={8}
      style={[styles.track, { backgroundColor: on ? palette.brand : palette.handle }, on && styles.on]}
    >
      <View style={styles.thumb} />
    </Touchable>
  );
}

/**
 * The thumb has 20 to travel: 48 of track, less 2 of padding at each end and its own 24. `on`
 * moves it there by alignment alone.
 */
const styles = StyleSheet.create({
  track: { width: 48, height: 28, borderRadius: 14, padding: 2 },
  on: { alignItems: 'flex-end' },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: '#ffffff' },
});
