/*
 * Draws one way to share as a round, coloured disc with a label under it. While its own share is
 * running, a spinner takes the icon's place in the disc.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface FoodShareSheetActionProps {
  label: string;
  icon: IconName;
  color: string;
  /**
   * Independent of busy: an option that is merely blocked by another one's share keeps its icon.
   */
  disabled: boolean;
  busy: boolean;
  onPress: () => void;
}

/**
 * What is left in press is disabled and onPress, which go to the Touchable unchanged.
 */
export const FoodShareSheetAction = ({ label, icon, color, busy, ...press }: FoodShareSheetActionProps) => (
  <Touchable {...press} label={label} aria-busy={busy} style={styles.action}>
    <View style={[styles.disc, { backgroundColor: color }]}>
      {busy ? (
        <ActivityIndicator size="small" color="#ffffff" />
      ) : (
        <Icon name={icon} size={26} color="#ffffff" />
      )}
    </View>
    <Text size="sm" numberOfLines={1}>
      {label}
    </Text>
  </Touchable>
);

/**
 * A quarter of the width each, so four options fill a row.
 */
const styles = StyleSheet.create({
  action: { width: '25%', alignItems: 'center', gap: spacing.sm },
  disc: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
});
