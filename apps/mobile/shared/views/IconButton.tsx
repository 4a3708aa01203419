/*
 * Puts an icon into a touch target of fixed size and shows a spinner in its place while `busy` is
 * set. Both take the same ink.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { Touchable, type TouchableProps } from './Touchable';

interface IconButtonProps extends TouchableProps {
  icon: IconName;
  label: string;
  size?: number;
  color?: string;
  busy?: boolean;
}

/** A quiet sign to tap, 44 wide and high to the finger. */
export function IconButton({ icon, size = 18, color, busy, style, ...props }: IconButtonProps) {
  const { hint } = usePalette();
  // `hint` is a colour of the palette here, not a spoken hint; a colour from the caller wins over
  // it.
  const ink = color ?? hint;
  return (
    <Touchable {...props} aria-busy={busy} style={[styles.target, style]}>
      {busy ? <ActivityIndicator size="small" color={ink} /> : <Icon name={icon} size={size} color={ink} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
