/*
 * Shows one food record in full and starts what can be done with it: edit, share, open its
 * community page or delete. The record comes from `useRecord`; `edited` and `shared` hold the
 * record given to each sheet, and undefined closes it. The route may name an `initialAction`,
 * which is carried out once after the record has been loaded. A record that turns out to be
 * somebody else's sends the user on to the community page instead.
 */
import type { FoodRecord } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFailureAlert } from '../shared/forms/useFailureAlert';
import type { ScreenProps } from '../shared/navigation/routes';
import { useOwnPlace } from '../shared/navigation/useOwnPlace';
import { AppButton } from '../shared/views/AppButton';
import { Card } from '../shared/views/Card';
import { Bone, Loading, LoadFailed } from '../shared/views/LoadStates';
import { Refresh } from '../shared/views/Refresh';
import { SectionTitle } from '../shared/views/SectionTitle';
import { radius, spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { RecordEditSheet } from './RecordEditSheet';
import { RecordFoods } from './RecordFoods';
import { RecordHead } from './RecordHead';
import { RecordNotes } from './RecordNotes';
import { MealOfAnother, useRecord } from './recordQueries';
import { RecordTotals } from './RecordTotals';
import { RecordShare } from './share/RecordShare';
import { useRecordDeletion } from './useRecordDeletion';

export default function RecordDetailScreen({ navigation, route }: ScreenProps<'RecordDetail'>) {
  const { recordId, initialAction } = route.params;
  const insets = useSafeAreaInsets();
  const query = useRecord(recordId);
  const pull = usePull(query.refetch);
  const deletion = useRecordDeletion();
  // A snapshot from the moment of pressing, kept apart from `query.data`. The refetch that `edit`
  // starts may change the page's record, but the sheet goes on with this object, because a new one
  // would throw away what has been typed.
  const [edited, setEdited] = useState<FoodRecord>();
  // Closing the share sheet only clears this, without the refetch that follows an edit.
  const [shared, setShared] = useState<FoodRecord>();
  const { replace } = useOwnPlace();
  // Also keeps the placeholder up below, so that no failure card appears while the other page is
  // taking over.
  const ofAnother = query.error instanceof MealOfAnother;
  useFailureAlert('获取详情失败', query);
  useEffect(() => {
    // A shared link leads everybody here.
    if (ofAnother) replace('CommunityFeedDetail', { targetId: recordId, targetType: 'food_record' });
  }, [ofAnother, recordId, replace]);
  // Serves both ends of an edit: with a record it opens the sheet, without one it closes it. Both
  // refetch, so the page catches up after closing even when the answer to the save held no record.
  const edit = (next?: FoodRecord) => {
    setEdited(next);
    // Another device may have changed it since this page was opened.
    query.refetch();
  };

  const record = query.data;
  // Holds the last action carried out together with its record, such as 'r1:edit', so that another
  // run of the effect doesn't repeat it. It is a ref because a change to it needs no new render.
  const begun = useRef('');
  useEffect(() => {
    const action = `${recordId}:${initialAction}`;
    // A record may already be at hand while a newer one is being fetched; waiting for the end of
    // that gives the action the newer one.
    if (!record || query.isFetching || !initialAction || begun.current === action) return;
    // Once the record stands there to be seen.
    const timer = setTimeout(() => {
      // Marked when the timer fires and not when it is set: if the effect is cleaned up before
      // that, nothing counts as done and the next run sets a new timer.
      begun.current = action;
      // Takes the action off the route, after which the effect stops at `!initialAction`.
      navigation.setParams({ initialAction: undefined });
      if (initialAction === 'edit') setEdited(record);
      if (initialAction === 'share') setShared(record);
      if (initialAction === 'delete') deletion.ask(record);
    });
    // Any change in the dependencies drops the waiting timer, so no two of them can carry out the
    // same action or use an outdated record.
    return () => clearTimeout(timer);
  }, [recordId, initialAction, record, query.isFetching, navigation, deletion]);

  // A record at hand comes before everything else, so a refetch, even a failed one, leaves the
  // page standing. The failure card needs three things: no record, no fetch under way and no
  // record of another user. `RecordFoods` has the record's id as its key, so its state starts
  // afresh with another record.
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
        refreshControl={<Refresh {...pull} />}
      >
        {record ? (
          <>
            <RecordHead record={record} />
            <RecordNotes record={record} />
            <Card style={styles.actions}>
              <AppButton
                label="修改记录"
                spoken="修改这条饮食记录"
                variant="secondary"
                onPress={() => edit(record)}
                style={styles.half}
              />
              <AppButton
                label="生成分享卡片"
                spoken="生成这餐的分享卡片"
                onPress={() => setShared(record)}
                style={styles.half}
              />
              <AppButton
                label="圈子详情"
                spoken="查看这条记录的圈子动态"
                variant="plain"
                onPress={() =>
                  navigation.navigate('CommunityFeedDetail', {
                    targetId: record.id,
                    targetType: 'food_record',
                  })
                }
                style={styles.half}
              />
              <AppButton
                label="删除记录"
                spoken="删除这条饮食记录"
                variant="plainDanger"
                busy={deletion.deleting}
                onPress={() => deletion.ask(record)}
                style={styles.half}
              />
            </Card>
            <SectionTitle text="食物明细" />
            <RecordFoods key={record.id} items={record.items ?? []} />
            <SectionTitle text="营养汇总" />
            <RecordTotals record={record} />
          </>
        ) : query.isFetching || ofAnother ? (
          <RecordBones />
        ) : (
          <Card>
            <LoadFailed icon="fork-knife" title="暂无记录详情" error={query.error} onRetry={query.refetch} />
          </Card>
        )}
      </ScrollView>
      <RecordEditSheet record={edited} onClose={() => edit()} />
      <RecordShare record={shared} onClose={() => setShared(undefined)} />
    </View>
  );
}

/**
 * Stands in for the head and photo of a record while there is none to show, with a round badge,
 * two lines and a figure like blocks of the page to come.
 */
function RecordBones() {
  return (
    <Loading label="正在获取记录详情">
      <Card>
        <View style={styles.head}>
          <Bone style={styles.badge} />
          <View style={styles.lines}>
            <Bone style={{ width: 64 }} />
            <Bone style={{ width: 104 }} />
          </View>
          <Bone style={{ width: 88, height: 24 }} />
        </View>
        <Bone style={styles.photo} />
      </Card>
    </Loading>
  );
}

/**
 * The buttons are 45% wide: two take 90% of a row and a third would need 135%, so the four of them
 * wrap into two rows, and `flexGrow` spreads them over what the gap leaves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: spacing.md,
    gap: spacing.sm,
    marginTop: spacing.md,
  },
  half: { width: '45%', flexGrow: 1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.lg,
  },
  badge: { width: 44, height: 44, borderRadius: 22 },
  lines: { flex: 1, gap: spacing.sm },
  photo: { height: 210, margin: 4, marginTop: 0, borderRadius: radius.md },
});
