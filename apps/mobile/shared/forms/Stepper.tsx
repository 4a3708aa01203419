import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Icon } from '../views/Icon';
import { Touchable } from '../views/Touchable';

interface Step {
  /** What a screen reader says, such as "增加10克". */
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

interface StepperProps {
  less: Step;
  more: Step;
  /** The amount between them: a `Figure`, or a `FigureField` where it can be typed. */
  children: ReactNode;
  /** The amount was refused. */
  wrong?: boolean;
  /** 48 high, where it stands alone in its row. */
  tall?: boolean;
}

/** 40 high to the eye, 48 to the finger. */
export function Stepper({ less, more, children, wrong, tall }: StepperProps) {
  const palette = usePalette();
  const button = (icon: 'minus-bold' | 'plus-bold', step: Step) => (
    <Touchable {...step} style={[styles.button, tall && styles.wide]}>
      <Icon name={icon} size={16} color={step.disabled ? palette.hint : palette.brandText} />
    </Touchable>
  );
  return (
    <View style={styles.stepper}>
      <View
        style={[
          styles.pill,
          { backgroundColor: palette.card, borderColor: wrong ? palette.over : palette.line },
          wrong && styles.wrong,
          tall && styles.tall,
        ]}
      />
      {button('minus-bold', less)}
      <View style={styles.amount}>{children}</View>
      {button('plus-bold', more)}
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { height: 48, flexDirection: 'row', alignItems: 'center' },
  pill: {
    ...StyleSheet.absoluteFill,
    marginVertical: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 20,
  },
  wrong: { borderWidth: 1 },
  tall: { marginVertical: 0, borderRadius: 24 },
  button: { width: 40, height: 48, alignItems: 'center', justifyContent: 'center' },
  wide: { width: 48 },
  amount: { flexGrow: 1, minWidth: 64, alignItems: 'center', justifyContent: 'center' },
});
