/*
 * The entry of the statistics tab, which shows guests a sign-in card and signed-in users their
 * figures. Stats holds the chosen period, passes it to useStatsSummary and picks between page,
 * failure card and placeholder from what comes back. The heading and the period sheet stay in
 * place through all three.
 */
import type { StatsRange } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { useAuth } from '../shared/session/AuthProvider';
import { Card } from '../shared/views/Card';
import { LoadFailed } from '../shared/views/LoadStates';
import { PageTint } from '../shared/views/PageTint';
import { spacing } from '../shared/views/theme';
import { GuestStats } from './GuestStats';
import { RangeControl } from './RangeControl';
import { RangeSheet } from './RangeSheet';
import { StatsLoading } from './StatsLoading';
import { StatsPage } from './StatsPage';
import { useStatsSummary } from './statsQueries';

export default function StatsScreen() {
  const { isAuthenticated } = useAuth();
  return (
    <View style={styles.screen}>
      <PageTint />
      {isAuthenticated ? <Stats /> : <GuestStats />}
    </View>
  );
}

/**
 * Mounted only for signed-in users, so the summary hook doesn't run for guests. Signing out
 * unmounts it, and the chosen period starts at 'week' again next time.
 */
function Stats() {
  const [range, setRange] = useState<StatsRange>('week');
  const [choosing, setChoosing] = useState(false);
  // range is what was chosen, shown is the period the summary at hand belongs to. An undefined
  // summary means there is nothing to draw yet, whereas null goes on to the page. With a summary
  // present, a failure appears inside the page instead of replacing it.
  const { summary, shown, loading, error, reload } = useStatsSummary(range);
  // What failed before is forgotten as soon as it is tried again.
  const failure =
    error && !loading ? userFacingErrorMessage(error, '饮食统计加载失败，请稍后重试。') : undefined;
  return (
    <>
      <RangeControl range={range} disabled={loading} onPress={() => setChoosing(true)} />
      {summary !== undefined ? (
        <StatsPage summary={summary} range={shown} loading={loading} failure={failure} onReload={reload} />
      ) : failure ? (
        <Card style={styles.failure}>
          <LoadFailed
            error={error}
            hint={failure}
            retry={{ label: '重试', spoken: '重新加载饮食统计' }}
            onRetry={reload}
          />
        </Card>
      ) : (
        <StatsLoading />
      )}
      <RangeSheet
        visible={choosing}
        current={range}
        onClose={() => setChoosing(false)}
        onSelect={(next) => {
          // The new range reaches useStatsSummary on the next render, and the sheet closes without
          // waiting for the load.
          setRange(next);
          setChoosing(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  failure: { marginHorizontal: spacing.lg, marginTop: spacing.sm },
});
