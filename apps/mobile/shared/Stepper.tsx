/*
 * Puts a minus and a plus button on either side of an amount. It knows neither the value nor its
 * limits: the caller decides what each step does, and when one is no longer possible.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon } from './Icon';
import { Touchable } from './Touchable';

interface Step {
  /** What a screen reader says, such as "增加10克". */
  label: string;
  onPress: () => void;
  /**
   * Set by the caller at the end of a range; it also turns the sign to the hint colour.
   */
  disabled?: boolean;
}

interface StepperProps {
  less: Step;
  more: Step;
  /** The amount between them: a `Figure`, or a field where it can be typed. */
  children: ReactNode;
}

export function Stepper({ less, more, children }: StepperProps) {
  const palette = usePalette();
  // Called as a plain function. As a component defined in here it would be a new type on each
  // render, and React would mount the buttons afresh every time.
  const button = (icon: 'minus-bold' | 'plus-bold', step: Step) => (
    <Touchable {...step} style={styles.button}>
      <Icon name={icon} size={16} color={step.disabled ? palette.hint : palette.brandText} />
    </Touchable>
  );
  return (
    <View style={[styles.pill, { backgroundColor: palette.card, borderColor: palette.line }]}>
      {button('minus-bold', less)}
      <View style={styles.amount}>{children}</View>
      {button('plus-bold', more)}
    </View>
  );
}

/**
 * The amount's minimum width keeps the buttons from moving while short figures change.
 */
const styles = StyleSheet.create({
  pill: {
    height: 48,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 24,
    flexDirection: 'row',
    alignItems: 'center',
  },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  amount: { minWidth: 64, alignItems: 'center' },
});
