import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Icon, type IconName } from '../views/Icon';
import { Text } from '../views/Text';
import { radius, spacing } from '../views/theme';
import { Touchable } from '../views/Touchable';

interface ActionSheetButtonProps {
  icon: IconName;
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  /** What comes of it, in a line below. */
  hint?: string;
  danger?: boolean;
  onPress: () => void;
}

/** One of the things that can be done, in a sheet that offers several. */
export function ActionSheetButton({
  icon,
  label,
  spoken = label,
  hint,
  danger,
  onPress,
}: ActionSheetButtonProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={spoken}
      onPress={onPress}
      style={[styles.row, { backgroundColor: danger ? palette.dangerSoft : palette.soft }]}
    >
      <Icon name={icon} size={20} color={danger ? palette.dangerText : palette.brandText} />
      <View style={styles.words}>
        <Text tone={danger ? 'dangerText' : 'text'}>{label}</Text>
        {hint ? (
          <Text size="sm" tone="textSecondary">
            {hint}
          </Text>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    paddingVertical: 8,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  words: { flex: 1 },
});
