/*
 * Shows the day's completed and planned supplement counts above a progress bar with its
 * percentage. The counts are taken from `day` directly, while the percentage comes from
 * `planProgress`. During loading a placeholder stands in for the counts only; the bar is drawn in
 * either case.
 */
import type { SupplementDashboard } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { planProgress } from './cabinetModel';
import { CapsuleProgress } from './CapsuleProgress';

/** How far the day's plan has come. Without a day there is no figure, rather than a 0. */
export function PlanCard({ day, loading }: { day?: SupplementDashboard; loading: boolean }) {
  // Stays `undefined` without a day, which gives an empty bar and no percentage. A day at 0
  // percent is different: it still shows "0%". In the same way a missing day reads "--", while a
  // day that lacks a count reads 0.
  const percent = day && planProgress(day);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text tone="textSecondary" style={styles.title}>
          今日计划
        </Text>
        {loading ? (
          <Loading>
            <Bone style={styles.bone} />
          </Loading>
        ) : (
          <>
            <Figure size={32} value={day ? (day.completed_count ?? 0) : '--'} />
            <Text tone="textSecondary" style={styles.planned}>
              {day ? ` / ${day.planned_count ?? 0}` : ''}
            </Text>
          </>
        )}
      </View>
      <View style={styles.progress}>
        <CapsuleProgress percent={percent ?? 0} />
        {percent === undefined ? null : <Figure size={18} tone="brandText" value={`${percent}%`} />}
      </View>
    </Card>
  );
}

/**
 * `head` has a fixed height, so the card does not jump when the 28 high placeholder gives way to
 * the larger figure.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.xl, paddingTop: spacing.md, paddingBottom: spacing.lg },
  head: { height: 44, flexDirection: 'row', alignItems: 'baseline' },
  title: { flex: 1 },
  planned: { fontSize: 18, lineHeight: 38, fontFamily: figureFont.regular },
  bone: { width: 64, height: 28, borderRadius: 8 },
  progress: { height: 24, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
});
