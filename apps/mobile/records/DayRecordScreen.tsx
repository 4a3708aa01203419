/*
 * Shows what was eaten on one day: a summary against the energy target, then a card for each
 * record. Records and dashboard are two queries for the same date, and one load function refetches
 * both for pulling, retrying and deletions. The records alone decide what the body shows: a
 * failure, a loading state, the cards or an invitation to record. Deletions and the photo preview
 * are held here, so the cards only report what was tapped.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { useFailureAlert } from '../shared/forms/useFailureAlert';
import type { ScreenProps } from '../shared/navigation/routes';
import { PhotoPreview } from '../shared/photos/PhotoPreview';
import { photosOf } from '../shared/photos/photosOf';
import { useNow, useToday } from '../shared/useClock';
import { useLast } from '../shared/useLast';
import { Card } from '../shared/views/Card';
import { Icon } from '../shared/views/Icon';
import { EmptyList, Loading, LoadFailed, RowBones } from '../shared/views/LoadStates';
import { Refresh } from '../shared/views/Refresh';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { dayLine, energyOf, inOrder } from './dayModel';
import { DayRecordCard } from './DayRecordCard';
import { DayShare } from './DayShare';
import { DaySummary } from './DaySummary';
import { useDayDashboard, useDayRecords } from './recordQueries';
import { useDayDeletions } from './useDayDeletions';

/** Until the day's own one is known. */
const USUAL_TARGET = 2000;

export default function DayRecordScreen({ navigation, route }: ScreenProps<'DayRecord'>) {
  const picked = route.params?.date;
  const today = useToday();
  // Opened without a date, the page follows today's date; an empty date counts as none.
  const date = picked || today;
  const insets = useSafeAreaInsets();
  const day = useDayRecords(date);
  const dashboard = useDayDashboard(date);
  // A missing target gives NaN, which like 0 becomes undefined, so neither is taken for a real
  // target. The summary then gets no target while the dashboard is pending, and USUAL_TARGET after
  // that.
  const knownTarget = useLast(Number(dashboard.data?.intakeData?.target) || undefined);
  // Both are needed, as the target comes from the dashboard and the rest from the records.
  const load = () => Promise.all([day.refetch(), dashboard.refetch()]);
  const pull = usePull(load);
  // A running deletion names its record and, for a single food, the food's index. Only a missing
  // index is turned into 'all' below, so the first food, with index 0, still gets its own busy
  // mark. While one deletion runs, the buttons of all cards are locked.
  const deletions = useDayDeletions(date, load);
  // Holds the photos of the tapped record and is undefined when the preview is closed. An array is
  // truthy, so the preview then starts at 0, the first photo.
  const [previewed, setPreviewed] = useState<string[]>();
  const photos = useLast(previewed) ?? [];
  useFailureAlert('获取记录失败', day);

  // Undefined means not loaded yet, while an empty array is a day without records; the two lead to
  // different states below.
  const records = day.data;
  // During a retry the error is put aside, so the failure card gives way to the loading state or
  // to records loaded before. Once a fetch has failed, the failure card is shown even if older
  // records are there.
  const failure = day.isFetching ? null : day.error;
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
        refreshControl={<Refresh {...pull} />}
      >
        <View style={styles.head}>
          <Text size="lg" role="heading" style={styles.date}>
            {dayLine(date, useNow())}
          </Text>
          {records?.length && !failure ? <DayShare date={date} records={records} /> : null}
        </View>
        <DaySummary
          loading={day.isFetching}
          energy={records && energyOf(records)}
          target={knownTarget ?? (dashboard.isPending ? undefined : USUAL_TARGET)}
          count={records?.length}
        />
        {failure ? (
          <Card style={styles.records}>
            <LoadFailed
              title={userFacingErrorMessage(failure)}
              hint="已记录的内容都在"
              retry={{ label: '重新加载', spoken: '重新加载当天饮食记录' }}
              onRetry={load}
            />
          </Card>
        ) : !records ? (
          <Loading style={styles.records}>
            <RowBones />
            <RowBones />
          </Loading>
        ) : records.length ? (
          <View style={styles.records}>
            {inOrder(records).map((record) => (
              <DayRecordCard
                key={record.id}
                record={record}
                deleting={
                  deletions.running?.record.id === record.id ? (deletions.running.food ?? 'all') : undefined
                }
                locked={deletions.running !== undefined}
                onOpen={() => navigation.navigate('RecordDetail', { recordId: record.id })}
                onPreview={() => setPreviewed(photosOf(record))}
                onDelete={() => deletions.deleteRecord(record)}
                onDeleteFood={(index) => deletions.deleteFood(record, index)}
              />
            ))}
          </View>
        ) : (
          <Card style={styles.records}>
            <EmptyList
              text="这一天还没有饮食记录"
              hint="通过首页记录弹窗拍照或文字录入后，这里就会展示当天明细。"
              action={{
                label: '去记录',
                spoken: '去记录一餐',
                // The colour comes from whoever draws the button, so the icon can match its label.
                icon: (color) => <Icon name="plus-bold" size={14} color={color} />,
                // Passes the date the page was opened with, not the resolved one: without it the
                // form gets undefined rather than today's date.
                onPress: () => navigation.navigate('ManualRecord', { date: picked }),
              }}
            />
          </Card>
        )}
      </ScrollView>
      <PhotoPreview
        photos={photos}
        start={previewed && 0}
        onClose={() => setPreviewed(undefined)}
        label={(number) => `第 ${number} 张餐食照片，全屏预览`}
        withEnds
      />
    </View>
  );
}

/**
 * The date takes the free width, which keeps the share button at the end of the line.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  head: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  date: { flex: 1 },
  records: { marginTop: spacing.md, gap: spacing.md },
});
