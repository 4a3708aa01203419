import { useNavigation } from '@react-navigation/native';
import type { BodyMetricsSummary } from '@velmora/client';
import { useLayoutEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BodyKind } from '../../shared/body/bodyRecords';
import { useBodySummary } from '../../shared/body/bodyQueries';
import { Card } from '../../shared/views/Card';
import { AlwaysLight, usePalette } from '../../shared/views/ColorScheme';
import { Loading, LoadFailed, RowBones } from '../../shared/views/LoadStates';
import { PageWash } from '../../shared/views/PageWash';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { spacing } from '../../shared/views/theme';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { usePull } from '../../shared/views/usePull';
import { MonthOverview } from './MonthOverview';
import { dayName } from './bodyDay';

interface BodyPageProps {
  kind: Exclude<BodyKind, 'exercise'>;
  date: string;
  /** What can be entered, also while nothing else is known. */
  entry: (summary?: BodyMetricsSummary) => ReactNode;
  /** What the day holds. */
  children: (summary: BodyMetricsSummary) => ReactNode;
}

/** The frame in which weight and water of a day are noted. */
export function BodyPage({ kind, date, entry, children }: BodyPageProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  const query = useBodySummary();
  const pull = usePull(query.refetch);
  useFailureAlert('获取身体记录失败', query);
  useDayHeader(kind, date);
  const { data: summary, error, refetch } = query;

  return (
    <View style={[styles.page, { backgroundColor: palette.background }]}>
      <PageWash />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 32 }]}
        refreshControl={<Refresh {...pull} />}
      >
        {entry(summary)}
        {summary ? (
          <>
            {children(summary)}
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
    </View>
  );
}

function useDayHeader(kind: BodyKind, date: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: ({ children }: { children: string }) => (
        <AlwaysLight>
          <Text size="xs" tone="textSecondary">
            {dayName(date)}
          </Text>
          <Text size="lg" role="heading" style={styles.title}>
            {children}
          </Text>
        </AlwaysLight>
      ),
      headerRight: () => (
        <AlwaysLight>
          <Touchable
            label="查看趋势"
            onPress={() => navigation.navigate('TrendDetail', { kind, date })}
            style={styles.link}
          >
            <Text size="sm" tone="textSecondary">
              查看趋势
            </Text>
          </Touchable>
        </AlwaysLight>
      ),
    });
  }, [navigation, kind, date]);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: spacing.lg, paddingTop: spacing.sm, gap: spacing.md },
  loading: { gap: spacing.md },
  title: { lineHeight: 22 },
  link: { height: 44, paddingHorizontal: spacing.md, justifyContent: 'center' },
});
