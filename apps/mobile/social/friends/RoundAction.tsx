/*
 * Draws a round icon button, 44 by 44, which swaps its icon for a spinner while busy.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Touchable } from '../../shared/views/Touchable';

interface RoundActionProps {
  icon: IconName;
  label: string;
  danger?: boolean;
  busy: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `busy` changes only the picture and aria-busy. It doesn't stop presses, so the caller has to
 * pass `disabled` as well.
 */
export function RoundAction({ icon, label, danger, busy, disabled, onPress }: RoundActionProps) {
  const palette = usePalette();
  // Fill and ink are chosen as a pair, and the spinner takes the same ink as the icon.
  const [fill, ink] = danger ? [palette.dangerSoft, palette.dangerText] : [palette.brand, '#ffffff'];
  return (
    <Touchable
      label={label}
      aria-busy={busy}
      disabled={disabled}
      onPress={onPress}
      style={[styles.disc, { backgroundColor: fill }]}
    >
      {busy ? <ActivityIndicator size="small" color={ink} /> : <Icon name={icon} size={18} color={ink} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
