/*
 * Frames the weight or water record of a day: it loads the body summary, fills the header and lays
 * out entry, records and month in a page that can be pulled to refresh. The pages pass in
 * functions that receive the summary, so they don't query for it themselves. What depends on the
 * summary is replaced by placeholders or a retry until there is one.
 */
import { useNavigation } from '@react-navigation/native';
import type { BodyMetricsSummary } from '@velmora/client';
import { useLayoutEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBodySummary } from '../../shared/body/bodyQueries';
import type { BodyKind } from '../../shared/body/bodyRecords';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useToday } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { HeaderLink } from '../../shared/views/HeaderLink';
import { Loading, LoadFailed, RowBones } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { dayName } from './bodyDay';
import { MonthOverview } from './MonthOverview';

interface BodyPageProps {
  /**
   * Exercise is ruled out by type, so it can't be framed here by mistake.
   */
  kind: Exclude<BodyKind, 'exercise'>;
  date: string;
  /** What can be entered, also while nothing else is known. */
  entry: (summary?: BodyMetricsSummary) => ReactNode;
  /** What the day holds, and what it is called. */
  children: (summary: BodyMetricsSummary, day: string) => ReactNode;
}

/** The frame in which weight and water of a day are noted. */
export function BodyPage({ kind, date, entry, children }: BodyPageProps) {
  const insets = useSafeAreaInsets();
  const query = useBodySummary();
  const pull = usePull(query.refetch);
  useFailureAlert('获取身体记录失败', query);
  const day = dayName(date, useToday());
  useDayHeader(kind, date, day);
  // The summary is checked before the error: once there is one, a failed refetch leaves it on the
  // screen, and LoadFailed appears only when there is nothing to show.
  const { data: summary, error, refetch } = query;

  // The entry stands outside the condition and keeps its place, so what is typed there outlives
  // the arrival of the summary.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 32 }]}
      refreshControl={<Refresh {...pull} />}
    >
      {entry(summary)}
      {summary ? (
        <>
          {children(summary, day)}
          <MonthOverview summary={summary} />
        </>
      ) : error ? (
        <Card>
          <LoadFailed error={error} onRetry={refetch} />
        </Card>
      ) : (
        <Loading style={styles.loading}>
          <RowBones />
          <RowBones />
        </Loading>
      )}
    </ScrollView>
  );
}

/**
 * Sets the day's name and the trend link in the navigation header. A layout effect does so before
 * the screen is painted, and again when kind, date or day changes, as the link would otherwise
 * open the trend for the earlier ones.
 */
function useDayHeader(kind: BodyKind, date: string, day: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      // The navigator hands over the screen's title as children, so the day is set above it
      // without repeating the title here.
      headerTitle: ({ children }: { children: string }) => (
        <>
          <Text size="xs" tone="textSecondary">
            {day}
          </Text>
          <Text size="lg" role="heading" style={styles.title}>
            {children}
          </Text>
        </>
      ),
      headerRight: () => (
        <HeaderLink label="查看趋势" onPress={() => navigation.navigate('TrendDetail', { kind, date })} />
      ),
    });
  }, [navigation, kind, date, day]);
}

const styles = StyleSheet.create({
  content: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
  loading: { gap: spacing.md },
  title: { lineHeight: 22 },
});
