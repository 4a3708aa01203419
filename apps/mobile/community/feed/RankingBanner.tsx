import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { defaultFrames } from '../../shared/pet/petFrames';
import { radius, spacing } from '../../shared/views/theme';
import { RankPreviewCell } from './RankPreviewCell';
import { useRanking } from './tabQueries';

interface RankingBannerProps {
  onPress: () => void;
  /** The first three, which only members see. */
  children?: ReactNode;
}

export function RankingBanner({ onPress, children }: RankingBannerProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  return (
    <Touchable
      label="打开本周打卡排行榜"
      onPress={onPress}
      style={[styles.banner, { backgroundColor: isDark ? '#16291f' : '#dff3e9' }]}
    >
      <View style={styles.head}>
        <View style={styles.words}>
          <Text size="lg" role="heading">
            本周打卡排行榜
          </Text>
          <Text size="sm" tone="textSecondary">
            看看谁是本周最活跃
          </Text>
        </View>
        <Image
          source={defaultFrames.jump}
          contentFit="contain"
          accessibilityLabel=""
          style={styles.companion}
        />
        <Icon name="caret-right-bold" size={14} color={palette.textSecondary} />
      </View>
      {children}
    </Touchable>
  );
}

export function RankPreview() {
  const { data: best, isError } = useRanking();
  if (!best?.length) {
    return (
      <View style={[styles.row, styles.none]}>
        <Text size="sm" tone="textSecondary">
          {best || isError ? '暂无预览，下拉刷新试试' : ''}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {best.map((item, index) => (
        <RankPreviewCell key={item.user_id} item={item} rank={item.rank ?? index + 1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { borderRadius: 18, padding: 10 },
  head: { height: 56, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  // Its feet stand on the last of the cells.
  companion: { width: 56, height: 56, marginRight: spacing.md, alignSelf: 'flex-end' },
  row: { height: 84, flexDirection: 'row', gap: spacing.sm },
  none: { borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
});
