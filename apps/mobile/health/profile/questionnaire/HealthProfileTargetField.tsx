/*
 * One labelled target with its unit behind the figure; text goes to the parent as typed, unchecked
 * but for five characters at most. At 48% width two of them share a wrapping row.
 */
import { TextField } from '../../../shared/forms/TextField';
import { Text } from '../../../shared/views/Text';

interface HealthProfileTargetFieldProps {
  label: string;
  unit: string;
  value: string;
  onChange: (text: string) => void;
}

export const HealthProfileTargetField = ({ label, unit, value, onChange }: HealthProfileTargetFieldProps) => (
  <TextField
    label={label}
    aria-label={`${label}目标，单位 ${unit}`}
    value={value}
    placeholder="--"
    keyboardType="decimal-pad"
    maxLength={5}
    selectTextOnFocus
    onChangeText={onChange}
    after={
      <Text size="sm" tone="textSecondary">
        {unit}
      </Text>
    }
    style={{ width: '48%' }}
  />
);
