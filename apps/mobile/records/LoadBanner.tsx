import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import { radius, spacing } from '../shared/theme';

interface LoadBannerProps {
  text: string;
  onRetry: () => void;
}

/** The list couldn't be loaded again; what it had is still there below. */
export function LoadBanner({ text, onRetry }: LoadBannerProps) {
  const palette = usePalette();
  return (
    <View role="alert" style={[styles.banner, { backgroundColor: palette.warm }]}>
      <Icon name="warning-circle" size={18} color={palette.warmText} />
      <Text size="sm" tone="warmText" numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      <Touchable label="重新加载识别记录" onPress={onRetry} style={styles.retry}>
        <Text size="sm" strong tone="warmText">
          重试
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    marginHorizontal: spacing.lg,
    marginTop: spacing.md,
    paddingLeft: spacing.lg,
    borderRadius: radius.lg,
  },
  text: { flex: 1, paddingVertical: spacing.md },
  retry: { minWidth: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
});
