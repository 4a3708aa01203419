/*
 * Draws one target as a number field between a minus and a plus button. Each press or keystroke
 * becomes a text that goes to the owner through `onType`, and the new value comes back in `form`;
 * nothing is held here. The field whose name equals `refused` is marked as wrong.
 */
import { decimalText } from '@velmora/domain';
import { FigureField } from '../../shared/forms/FigureField';
import { Stepper } from '../../shared/forms/Stepper';
import { Text } from '../../shared/views/Text';
import { stepped, type TargetField, type TargetForm } from './targetsModel';

/** What all fields of the editor share. */
export interface TargetFieldsProps {
  form: TargetForm;
  /** The one that couldn't be saved. */
  refused?: TargetField;
  onType: (changes: Partial<TargetForm>) => void;
}

interface TargetStepperProps {
  target: { field: TargetField; label: string; unit: string; step: number };
  fields: TargetFieldsProps;
  /** With its name above. */
  titled?: boolean;
}

export function TargetStepper({ target, fields, titled }: TargetStepperProps) {
  const { field, label, unit, step } = target;
  const { form, refused, onType } = fields;
  // A field without a text shows as empty, and a step from there counts from 0: plus 100 gives
  // 100.
  const value = form[field] ?? '';
  // Hands over only this field, so the owner has to merge it into the form it holds.
  const change = (text: string) => onType({ [field]: text });
  return (
    <>
      {titled ? (
        <Text size="sm" tone="textSecondary">
          {label}
        </Text>
      ) : null}
      <Stepper
        less={{ label: `${label}减少`, onPress: () => change(stepped(value, -step)) }}
        more={{ label: `${label}增加`, onPress: () => change(stepped(value, step)) }}
        wrong={refused === field}
      >
        <FigureField
          label={label}
          value={value}
          unit={unit}
          keyboardType="decimal-pad"
          selectTextOnFocus
          onChangeText={(text) => change(decimalText(text))}
        />
      </Stepper>
    </>
  );
}
