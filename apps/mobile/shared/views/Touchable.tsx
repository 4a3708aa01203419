import {
  Platform,
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  /** What a screen reader says. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Anything that takes a tap: it dims while pressed, and more while it can't be pressed. */
export function Touchable({ label, style, disabled, role = 'button', ...props }: TouchableProps) {
  return (
    <Pressable
      {...props}
      {...(switches.includes(role) && !disabled ? spaceBar(props.onPress) : null)}
      role={role}
      aria-label={label}
      disabled={disabled}
      aria-disabled={disabled ?? undefined}
      style={({ pressed }) => [styles.idle, style, disabled ? styles.disabled : pressed && styles.pressed]}
    />
  );
}

const switches = ['switch', 'checkbox', 'radio', 'tab'];

/** In a browser the space bar presses only buttons by itself. */
function spaceBar(onPress: PressableProps['onPress']) {
  if (Platform.OS !== 'web' || !onPress) return null;
  return {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== ' ') return;
      // Otherwise the page scrolls too.
      event.preventDefault();
      (onPress as () => void)();
    },
  };
}

const styles = StyleSheet.create({
  // A browser would mark the words of a button that is held or tapped twice.
  idle: { opacity: 1, userSelect: 'none' },
  pressed: { opacity: 0.86 },
  disabled: { opacity: 0.7 },
});
