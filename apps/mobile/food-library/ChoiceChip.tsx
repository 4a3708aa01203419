/*
 * Wraps the shared Chip as a radio option: selected drives both its on state and its tick, while
 * label, disabled and onPress pass straight through.
 */
import { Chip } from '../shared/Chip';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';

interface ChoiceChipProps {
  label: string;
  selected: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One of several; a tick marks the chosen one. */
export function ChoiceChip({ selected, ...props }: ChoiceChipProps) {
  const { brandText } = usePalette();
  return (
    <Chip
      radio
      on={selected}
      icon={selected ? <Icon name="check" size={14} color={brandText} /> : null}
      {...props}
    />
  );
}
