/*
 * Lists foods ranked by one nutrient. Selecting a chip changes the nutrient, which the query takes
 * as its argument, and the list follows the result. Title and chips live in the list's header, so
 * they scroll with the rows and stay usable while BoardFallback fills in for missing rows.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChipRow } from '../../shared/forms/ChipRow';
import { PageTitle } from '../../shared/views/PageTitle';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { BoardFallback } from './BoardFallback';
import { FoodRankRow } from './FoodRankRow';
import { FOOD_LEADERBOARD_NUTRIENTS } from './leaderboardModel';
import { useFoodBoard } from './leaderboardQueries';

/**
 * Built once at module level, since the nutrients are constant.
 */
const chips = FOOD_LEADERBOARD_NUTRIENTS.map(({ key, label }) => ({
  key,
  label,
  spoken: `查看${label}排行榜`,
}));

export function FoodBoard({ initialNutrient }: { initialNutrient?: string }) {
  const insets = useSafeAreaInsets();
  // The prop counts only on the first render; afterwards the chips decide. An empty string also
  // falls back to 'protein'.
  const [nutrient, setNutrient] = useState(initialNutrient || 'protein');
  const { data: board, error, isFetching, refetch } = useFoodBoard(nutrient);
  const pull = usePull(refetch);
  // An error empties the list even if older foods are still held, because the fallback that shows
  // the error appears only without rows. The fallback checks loading first, so a retry shows
  // placeholder rows instead of the error. A refetch with foods present leaves them on screen.
  const foods = error ? [] : (board?.foods ?? []);
  const { label } = chips.find(({ key }) => key === nutrient) ?? chips[0]!;
  // Each row gets the first food's value as the full length of its bar, so the bars rely on the
  // foods arriving with the largest value first.
  return (
    <FlatList
      data={foods}
      keyExtractor={({ food_id }) => food_id}
      initialNumToRender={12}
      showsVerticalScrollIndicator={false}
      refreshControl={<Refresh {...pull} />}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
      ListHeaderComponent={
        <>
          <PageTitle title="食物排行榜" />
          <ChipRow label="营养素" options={chips} selected={nutrient} onSelect={setNutrient} />
          <Text size="sm" tone="textSecondary" style={styles.period}>
            {`${label} · 标准食物库 · 每100g`}
          </Text>
        </>
      }
      ListEmptyComponent={
        <BoardFallback
          loading={isFetching}
          error={error}
          onRetry={refetch}
          text="暂无食物数据"
          hint="可以切换其他营养素看看"
        />
      }
      renderItem={({ item, index }) => (
        <FoodRankRow
          food={item}
          unit={`${board?.unit}/100g`}
          most={foods[0]?.value}
          first={index === 0}
          last={index === foods.length - 1}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, width: '100%', maxWidth: 680, alignSelf: 'center' },
  period: { marginVertical: spacing.sm },
});
