import { StyleSheet } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';

interface MiniButtonProps {
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  /** What it stands for is open, or waits to be done. */
  active?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function MiniButton({ label, spoken = label, active, disabled, onPress }: MiniButtonProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={spoken}
      disabled={disabled}
      onPress={onPress}
      hitSlop={6}
      style={[styles.button, { backgroundColor: palette.card, borderColor: palette.line }]}
    >
      <Text size="sm" numberOfLines={1} tone={active ? 'brandText' : 'text'}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
