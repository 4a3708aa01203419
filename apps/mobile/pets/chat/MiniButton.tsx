import { StyleSheet } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';

interface MiniButtonProps {
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  icon?: IconName;
  /** What it stands for is open, or waits to be done. */
  active?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function MiniButton({ label, spoken = label, icon, active, disabled, onPress }: MiniButtonProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={spoken}
      disabled={disabled}
      onPress={onPress}
      hitSlop={6}
      style={[styles.button, { backgroundColor: palette.card, borderColor: palette.line }]}
    >
      {icon ? <Icon name={icon} size={14} color={palette.textSecondary} /> : null}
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
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
