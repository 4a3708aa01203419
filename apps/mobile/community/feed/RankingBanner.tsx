/*
 * Draws the banner that opens the weekly check-in ranking, and provides the preview of its rows
 * along with the sentence that tells them. The banner itself knows nothing of the ranking: its
 * parent passes the preview as children and the sentence as spoken. Both number their rows through
 * rankOf, so they cannot differ in rank.
 */
import type { CheckinLeaderboardRow } from '@velmora/client';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { defaultFrames } from '../../shared/pet/petFrames';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { RankPreviewCell, spokenRank } from './RankPreviewCell';
import type { TabNews } from './tabQueries';

interface RankingBannerProps {
  onPress: () => void;
  /** What `children` tell, for a screen reader. */
  spoken?: string;
  /** The first three, which only members see. */
  children?: ReactNode;
}

export function RankingBanner({ onPress, spoken, children }: RankingBannerProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  // The line beside the heading has a single row to fit in, so it takes smaller type on narrow
  // windows; a width of exactly 375 still gets the larger one.
  const narrow = useWindowDimensions().width < 375;
  return (
    <Touchable
      label="打开本周打卡排行榜"
      spoken={spoken}
      onPress={onPress}
      style={[styles.banner, { backgroundColor: isDark ? '#16291f' : '#dff3e9' }]}
    >
      <View style={styles.head}>
        <Text size="lg" role="heading">
          本周打卡排行榜
        </Text>
        <Text size={narrow ? 'xs' : 'sm'} tone="textSecondary" numberOfLines={1} style={styles.line}>
          看看谁是本周最活跃
        </Text>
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

/**
 * A rank that comes with the row wins, so ties such as 1, 1, 3 stay as sent. Without one the
 * position counts, index 0 becoming 1.
 */
const rankOf = (row: CheckinLeaderboardRow, index: number) => row.rank ?? index + 1;

/**
 * The default covers a ranking that has not arrived yet; the result is then an empty string.
 */
export const spokenRanking = (best: CheckinLeaderboardRow[] = []) =>
  best.map((row, index) => spokenRank(row, rankOf(row, index))).join('；');

export function RankPreview({ ranking: { data: best, isError } }: Pick<TabNews, 'ranking'>) {
  // Rows that are already there are shown even if a later request failed. With none, the hint
  // appears after an empty answer or an error; during the first load the row stays blank but keeps
  // its height of 64, so nothing below it jumps.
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
        <RankPreviewCell key={item.user_id} item={item} rank={rankOf(item, index)} />
      ))}
    </View>
  );
}

/**
 * The companion is 46 high in a head of 36 and aligned to its lower edge, so it rises 10 above it,
 * just as much as the banner's padding.
 */
const styles = StyleSheet.create({
  banner: { borderRadius: 18, padding: 10 },
  head: { height: 36, paddingHorizontal: 6, flexDirection: 'row', alignItems: 'center', gap: 7 },
  line: { flex: 1 },
  // Its feet stand on the last of the cells.
  companion: { width: 46, height: 46, marginHorizontal: -5, alignSelf: 'flex-end' },
  row: { height: 64, flexDirection: 'row', gap: spacing.sm },
  none: { borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
});
