/*
 * Tells an invited guest that the invite is kept until after signing in. It takes no props and
 * checks nothing, so the parent decides when it is shown.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';

/**
 * The box is a single accessible element, so a screen reader speaks its label in place of the two
 * texts.
 */
export function InviteBanner() {
  const { selected } = usePalette();
  return (
    <View
      accessible
      aria-label="好友邀请已保留，登录后将自动承接"
      style={[styles.banner, { backgroundColor: selected }]}
    >
      <Text strong>好友邀请已保留</Text>
      <Text size="sm" tone="textSecondary">
        登录或注册后会自动处理邀请，并带你回到邀请页。
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    borderRadius: radius.lg,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    marginBottom: spacing.lg,
  },
});
