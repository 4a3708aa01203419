/*
 * Shows the supplement cabinet on one tab and today's intakes on the other, under a summary of the
 * day's plan. Both lists come from the one dashboard query in useCabinet, so recording from a card
 * or deleting an intake changes the same data that marks cards as recorded. Either action calls
 * the backend first and then passes a change of the intake list to follow, which updates the cache
 * and reloads the day. Adding a supplement or opening a card goes to the edit screen.
 */
import type { Supplement, SupplementIntake } from '@velmora/client';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiClient } from '../../shared/apiClient';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useSaving } from '../../shared/forms/useSaving';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { recordSupplement } from '../../shared/supplements/recordSupplement';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { Icon } from '../../shared/views/Icon';
import { Loading, LoadFailed, RowBones } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { CabinetTabs, type CabinetTab } from './CabinetTabs';
import { EmptyState } from './EmptyState';
import { IntakeCard } from './IntakeCard';
import { PlanCard } from './PlanCard';
import { SupplementCard } from './SupplementCard';
import { SupplementPage } from './SupplementPage';
import { useCabinet } from './supplementQueries';

export default function SupplementsScreen({ navigation }: ScreenProps<'Supplements'>) {
  const insets = useSafeAreaInsets();
  const { confirm } = useAppDialog();
  const [tab, setTab] = useState<CabinetTab>('cabinet');
  const { day, follow } = useCabinet();
  const pull = usePull(day.refetch);
  // Recording and deleting have separate savers, so one doesn't lock the buttons of the other. A
  // run is given the id it works on: the row with that id shows as busy while its whole list is
  // locked.
  const recording = useSaving<string>('记录失败');
  const deleting = useSaving<string>('删除失败');
  useFailureAlert('加载补剂柜失败', day);

  // Empty before the first load as well as when there is nothing, so the empty states below also
  // check day.data; without that they would call the cabinet empty while it is still loading.
  const supplements = day.data?.supplements ?? [];
  const intakes = day.data?.intakes ?? [];
  const add = () => navigation.navigate('SupplementEdit');
  const record = (supplement: Supplement) =>
    recording.run(async () => {
      const intake = await recordSupplement(supplement, 'quick_log');
      // The new intake goes in front, so the list shows it first. When recordSupplement returns
      // nothing, the known list is kept as it is, but follow still reloads the day.
      await follow((known) => (intake ? [intake, ...known] : known));
    }, supplement.id);
  const remove = async ({ id }: SupplementIntake) => {
    const sure = await confirm({
      title: '删除记录',
      message: '删除后，今日营养统计会同步扣除。',
      kind: 'danger',
      confirmText: '删除',
    });
    // Turning the dialog down ends here, before anything is sent or a row is marked as busy.
    if (!sure) return;
    deleting.run(async () => {
      // The backend comes first: if the delete throws, follow isn't reached and the cached list
      // keeps the intake.
      await apiClient.deleteSupplementIntake(id);
      // Works on whatever list is in the cache by then, so intakes added in the meantime are kept.
      // Once the last intake of a supplement is gone, its card no longer counts as recorded.
      await follow((known) => known.filter((intake) => intake.id !== id));
    }, id);
  };

  // Loaded data goes before the state of the query: the lists stay up during a reload and after a
  // failed one. Without data, a running fetch shows placeholder rows, and otherwise a card offers
  // a retry.
  return (
    <SupplementPage>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
        refreshControl={<Refresh {...pull} />}
      >
        <View style={styles.head}>
          <Text tone="brandText" style={styles.line}>
            记录优先 · 结果回到营养面板
          </Text>
          <AppButton
            label="添加"
            spoken="添加补剂"
            icon={(color) => <Icon name="plus-bold" size={14} color={color} />}
            onPress={add}
            style={styles.add}
          />
        </View>
        <PlanCard day={day.data} loading={day.isPending} />
        <View style={styles.tabs}>
          <CabinetTabs selected={tab} onSelect={setTab} />
        </View>
        {day.data ? (
          tab === 'cabinet' ? (
            supplements.map((supplement) => (
              <SupplementCard
                key={supplement.id}
                supplement={supplement}
                recorded={intakes.some(({ supplement_id }) => supplement_id === supplement.id)}
                busy={recording.busyWith === supplement.id}
                locked={recording.busy}
                onOpen={() => navigation.navigate('SupplementEdit', { itemId: supplement.id })}
                onRecord={() => record(supplement)}
              />
            ))
          ) : (
            intakes.map((intake) => (
              <IntakeCard
                key={intake.id}
                intake={intake}
                busy={deleting.busyWith === intake.id}
                locked={deleting.busy}
                onDelete={() => remove(intake)}
              />
            ))
          )
        ) : day.isFetching ? (
          <Loading style={styles.bones}>
            <RowBones />
            <RowBones />
          </Loading>
        ) : (
          <Card>
            <LoadFailed title="补剂柜没有加载出来" error={day.error} onRetry={day.refetch} />
          </Card>
        )}
        {day.data && tab === 'cabinet' && !supplements.length ? (
          <EmptyState
            title="补剂柜还是空的"
            description="从公共补剂库选择，或拍摄瓶身标签添加，确认后即可快速记录。"
            action={{ label: '添加第一件补剂', onPress: add }}
          />
        ) : null}
        {day.data && tab === 'today' && !intakes.length ? (
          <EmptyState title="今天还没有记录" description="回到补剂柜点击“记录一次”。" />
        ) : null}
        <Text size="xs" tone="textSecondary" style={styles.note}>
          仅用于记录标签信息与摄入数据，不替代医生或药师建议。
        </Text>
      </ScrollView>
    </SupplementPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  line: { flex: 1 },
  add: { borderRadius: 22, minHeight: 44, paddingHorizontal: 16 },
  tabs: { marginTop: spacing.xs },
  bones: { gap: spacing.md },
  note: { textAlign: 'center' },
});
