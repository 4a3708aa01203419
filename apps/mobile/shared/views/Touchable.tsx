import { useId } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Text } from './Text';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  /** What a screen reader says. */
  label?: string;
  /** What it says after the label, for one that holds more than a label tells: the label replaces all that is inside. */
  spoken?: string;
  style?: StyleProp<ViewStyle>;
}

/** Anything that takes a tap: it dims while pressed, and more while it can't be pressed. */
export function Touchable({
  label,
  spoken,
  style,
  disabled,
  role = 'button',
  children,
  ...props
}: TouchableProps) {
  const spokenId = useId();
  const inBrowser = Platform.OS === 'web';
  const button = (
    <Pressable
      {...props}
      {...(switches.includes(role) && !disabled ? spaceBar(props.onPress) : null)}
      {...(inBrowser && role === 'button' ? chosenButton(props['aria-selected']) : null)}
      {...(spoken ? (inBrowser ? { 'aria-describedby': spokenId } : { 'aria-valuetext': spoken }) : null)}
      role={role}
      aria-label={label}
      disabled={disabled}
      aria-disabled={disabled ?? undefined}
      style={({ pressed }) => [styles.idle, style, disabled ? styles.disabled : pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
  if (!inBrowser) return button;
  return (
    <>
      {button}
      {spoken ? (
        <Text id={spokenId} style={styles.spoken}>
          {spoken}
        </Text>
      ) : null}
    </>
  );
}

/** Browsers tell whether a tab is selected, and whether a button is pressed. */
const chosenButton = (selected?: boolean) =>
  selected === undefined ? null : { 'aria-selected': undefined, 'aria-pressed': selected };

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
  spoken: { display: 'none' },
});
