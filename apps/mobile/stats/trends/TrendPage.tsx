/*
 * Wraps a trend in a scrolling page that can be pulled to refresh, and decides what a query's
 * state looks like. Data that is there stays on screen, with a notice above it if the latest fetch
 * failed. Without data the page shows either the failure with a retry or a skeleton while it
 * waits.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BodyKind } from '../../shared/body/bodyRecords';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { Card } from '../../shared/views/Card';
import { Bone, Loading, LoadFailed } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { trendTitles } from './trendTexts';

interface TrendPageProps<Data> {
  kind: BodyKind;
  /**
   * Just the four fields that are read here, so a caller may also pass an object it has put
   * together itself.
   */
  query: Pick<UseQueryResult<Data>, 'data' | 'error' | 'isFetching' | 'refetch'>;
  /**
   * Called as a plain function during render, and only once there is data. Hooks therefore belong
   * in the trend around it, not inside it.
   */
  children: (data: Data) => ReactNode;
}

export function TrendPage<Data>({ kind, query, children }: TrendPageProps<Data>) {
  const { data, error, isFetching, refetch } = query;
  const insets = useSafeAreaInsets();
  // The pull gesture and the retry in the notice share this handler; the retry on the failure card
  // calls refetch directly.
  const pull = usePull(refetch);
  const title = trendTitles[kind];
  const failure = error && userFacingErrorMessage(error, `获取${title}失败，请稍后重试`);
  // The checks compare with undefined, so a result of null or 0 still counts as data. While a
  // retry runs without data, isFetching brings back the skeleton in place of the failure card.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 32 }]}
      refreshControl={<Refresh {...pull} />}
    >
      {failure && data !== undefined ? (
        <RefreshFailed text={failure} spoken={`重新获取${title}`} onRetry={pull.onRefresh} />
      ) : null}
      {data !== undefined ? (
        children(data)
      ) : failure && !isFetching ? (
        <Card>
          <LoadFailed
            title="暂时无法获取趋势"
            error={error}
            hint={failure}
            retry={{ label: '重新加载', spoken: `重新获取${title}` }}
            onRetry={refetch}
          />
        </Card>
      ) : (
        <Loading label={`正在获取${title}`} style={styles.loading}>
          <Card style={styles.head}>
            <Bone style={styles.title} />
            <Bone style={styles.figure} />
          </Card>
          <Card style={styles.chart}>
            <Bone style={styles.title} />
          </Card>
        </Loading>
      )}
    </ScrollView>
  );
}

/**
 * The skeleton's cards have fixed heights because their bones alone don't fill them.
 */
const styles = StyleSheet.create({
  content: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
  loading: { gap: spacing.md },
  head: { height: 118, padding: spacing.xl, flexDirection: 'row', justifyContent: 'space-between' },
  title: { width: 96, height: 20 },
  figure: { width: 120, height: 44 },
  chart: { height: 280, padding: spacing.xl },
});
