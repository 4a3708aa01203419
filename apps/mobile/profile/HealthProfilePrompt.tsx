/*
 * A banner that invites the person to complete the health profile and opens that page when
 * pressed. Whether it is due is left to whoever renders it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

export function HealthProfilePrompt() {
  const palette = usePalette();
  const navigation = useNavigation();
  // Serves as both the visible text and the spoken label, so the two can't drift apart.
  const text = '完善健康档案，获取个性化饮食建议';
  return (
    <Touchable
      label={text}
      onPress={() => navigation.navigate('HealthProfile')}
      style={[styles.banner, { backgroundColor: palette.selected, borderColor: palette.selectedLine }]}
    >
      <Icon name="heartbeat" size={18} color={palette.brandText} />
      <Text size="sm" tone="brandText" style={styles.text}>
        {text}
      </Text>
      <Icon name="caret-right-bold" size={14} color={palette.brandText} />
    </Touchable>
  );
}

/**
 * The text takes the free width and pushes the arrow to the edge; with a least height instead of a
 * fixed one, the banner grows when the text wraps.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 48,
    borderRadius: radius.lg,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  text: { flex: 1 },
});
