/*
 * Puts the metabolic page together from one query for today's date in China. Without a day it
 * shows a placeholder or a full error; with one it shows the cards, or the gate if the profile is
 * incomplete. The gate opens the profile sheet, and saving there refetches the day, which decides
 * anew between the two. The header gets the same completeness and a way to open the sheet of body
 * figures.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useTodayInChina } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { DayCards } from './DayCards';
import { DayShape } from './DayShape';
import { MetabolicPhysiologySheet } from './MetabolicPhysiologySheet';
import { MetabolicProfileSheet } from './MetabolicProfileSheet';
import { useMetabolicDay } from './metabolicQueries';
import { isMetabolicProfileComplete } from './physiology';
import { ProfileGate } from './ProfileGate';
import { useMetabolicHeader } from './useMetabolicHeader';

export default function StatsMetabolicScreen() {
  const dayKey = useTodayInChina();
  const { data: day, error, isFetching, refetch } = useMetabolicDay(dayKey);
  const pull = usePull(refetch);
  // One value for both sheets, so they can't be open together; undefined means neither.
  const [sheet, setSheet] = useState<'profile' | 'physiology'>();
  const close = () => setSheet(undefined);
  // A running fetch outranks an error, so a retry shows as loading and not as failed.
  const state = isFetching ? 'loading' : error ? 'failed' : 'ready';
  const complete = isMetabolicProfileComplete(day?.profile);
  useMetabolicHeader(complete, () => setSheet('physiology'));
  // A failed refresh doesn't take away a day already loaded: the notice stands above it with a
  // retry. The large error is only for a page that has nothing else to show.
  return (
    <>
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
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md, paddingBottom: 48 },
  card: { padding: spacing.xl },
  shape: { gap: spacing.lg },
});
