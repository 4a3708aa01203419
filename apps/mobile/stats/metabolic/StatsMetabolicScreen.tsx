import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { AlwaysLight } from '../../shared/views/ColorScheme';
import { LoadFailed, Loading } from '../../shared/views/LoadStates';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { PageTint } from '../../shared/views/PageTint';
import { Refresh } from '../../shared/views/Refresh';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { palettes, spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { chinaWallDateKey } from './chinaClock';
import { DayCards } from './DayCards';
import { DayShape } from './DayShape';
import { MetabolicHead } from './MetabolicHead';
import { MetabolicPhysiologySheet } from './MetabolicPhysiologySheet';
import { MetabolicProfileSheet } from './MetabolicProfileSheet';
import { useMetabolicDay } from './metabolicQueries';
import { isMetabolicProfileComplete } from './physiology';
import { ProfileGate } from './ProfileGate';

/** It keeps its light colours in the dark. */
export default function StatsMetabolicScreen() {
  return (
    <AlwaysLight>
      <StatusBar style="dark" />
      <MetabolicPage />
    </AlwaysLight>
  );
}

function MetabolicPage() {
  const [dayKey] = useState(() => chinaWallDateKey());
  const { data: day, error, isFetching, refetch } = useMetabolicDay(dayKey);
  const pull = usePull(refetch);
  const [sheet, setSheet] = useState<'profile' | 'physiology'>();
  const close = () => setSheet(undefined);
  const state = isFetching ? 'loading' : error ? 'failed' : 'ready';
  const complete = isMetabolicProfileComplete(day?.profile);
  return (
    <View style={styles.page}>
      <PageTint />
      <MetabolicHead onOpenPhysiology={complete ? () => setSheet('physiology') : undefined} />
      <ScrollView
        refreshControl={<Refresh {...pull} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {day && state === 'failed' ? (
          <RefreshFailed text={userFacingErrorMessage(error)} onRetry={refetch} />
        ) : null}
        {day && complete ? <DayCards dayKey={dayKey} simulation={day.simulation} state={state} /> : null}
        {day && !complete ? <ProfileGate onOpen={() => setSheet('profile')} /> : null}
        {day ? null : (
          <Card style={styles.card}>
            {state === 'failed' ? (
              <LoadFailed title="获取代谢分析失败" error={error} onRetry={refetch} />
            ) : (
              <Loading label="正在获取代谢分析" style={styles.shape}>
                <DayShape />
              </Loading>
            )}
          </Card>
        )}
      </ScrollView>
      {day ? (
        <>
          <MetabolicProfileSheet
            visible={sheet === 'profile'}
            profile={day.profile}
            onClose={close}
            onSaved={refetch}
          />
          <MetabolicPhysiologySheet visible={sheet === 'physiology'} profile={day.profile} onClose={close} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palettes.light.background },
  content: { padding: spacing.lg, paddingTop: spacing.sm, gap: spacing.md, paddingBottom: 48 },
  card: { padding: spacing.xl },
  shape: { gap: spacing.lg },
});
