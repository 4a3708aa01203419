/*
 * A `TextField` for amounts that passes typed text through `decimalText` before the caller gets
 * it, and shows the unit behind it.
 */
import { decimalText } from '@velmora/domain';
import type { ComponentProps } from 'react';
import { Text } from '../views/Text';
import { figureFont } from '../views/theme';
import { TextField } from './TextField';

interface NumberFieldProps extends Omit<ComponentProps<typeof TextField>, 'after' | 'multiline'> {
  unit?: string;
}

/** For an amount: nothing but a number can be typed. */
export function NumberField({ unit, onChangeText, ...props }: NumberFieldProps) {
  // Keyboard and length stand before the spread, so a caller can replace them; the filter and unit
  // come after it and can't be.
  return (
    <TextField
      keyboardType="decimal-pad"
      maxLength={9}
      {...props}
      onChangeText={(text) => onChangeText?.(decimalText(text))}
      after={
        unit ? (
          <Text size="sm" tone="textSecondary" style={{ fontFamily: figureFont.regular }}>
            {unit}
          </Text>
        ) : null
      }
    />
  );
}
