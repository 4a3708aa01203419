import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { FigureField } from '../../shared/FigureField';
import { Stepper } from '../../shared/Stepper';
import { Text } from '../../shared/Text';
import { stepped, typedAmount, type TargetField, type TargetForm } from './targetsModel';

export type TargetFields = Partial<Record<TargetField, TextInput | null>>;

/** What all fields of the editor share. */
export interface TargetFieldsProps {
  form: TargetForm;
  refused?: TargetField;
  inputs: RefObject<TargetFields>;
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
  const { form, refused, inputs, onType } = fields;
  const value = form[field] ?? '';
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
          ref={(input) => {
            inputs.current[field] = input;
          }}
          label={label}
          value={value}
          unit={unit}
          keyboardType="decimal-pad"
          selectTextOnFocus
          onChangeText={(text) => change(typedAmount(text))}
        />
      </Stepper>
    </>
  );
}
