import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface DiscoverySheetProps {
  /** Nothing is lit yet. */
  empty: boolean;
  onFocusFirst: () => void;
  onLight: () => void;
}

/** Lies on the map until somebody chooses a place. */
export function DiscoverySheet({ empty, onFocusFirst, onLight }: DiscoverySheetProps) {
  const palette = usePalette();
  return (
    <>
      <View style={styles.row}>
        <Icon name="sparkle" size={24} color={palette.brandText} />
        <View style={styles.words}>
          <Text strong>{empty ? '附近还没有被点亮的美食' : '点一个标记，看看这里有什么好吃的'}</Text>
          <Text size="sm" tone="textSecondary">
            {empty ? '拍下你吃过的一餐，让这张地图从这里亮起来' : '可以看看已点亮地点，或成为第一个分享的人'}
          </Text>
        </View>
      </View>
      {empty ? (
        <AppButton label="点亮一家" spoken="点亮一家美食" onPress={onLight} />
      ) : (
        <AppButton label="看已点亮" spoken="查看已点亮地点" onPress={onFocusFirst} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginBottom: spacing.md },
  words: { flex: 1 },
});
