import type { SupplementDashboard } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { CapsuleProgress } from './CapsuleProgress';
import { planProgress } from './cabinetModel';

/** How far the day's plan has come. Without a day there is no figure, rather than a 0. */
export function PlanCard({ day, loading }: { day?: SupplementDashboard; loading: boolean }) {
  const percent = day && planProgress(day);
  return (
    <Card style={styles.card}>
      <Text size="sm" tone="textSecondary">
        今日计划
      </Text>
      <View style={styles.figures}>
        {loading ? (
          <Loading style={styles.bone}>
            <Bone style={styles.bone} />
          </Loading>
        ) : (
          <>
            <Figure size={32} value={day ? (day.completed_count ?? 0) : '--'} />
            <Text tone="textSecondary" style={styles.planned}>
              {day ? ` / ${day.planned_count ?? 0}` : ''}
            </Text>
            <Figure size={22} tone="brandText" value={percent === undefined ? '' : `${percent}%`} />
          </>
        )}
      </View>
      <CapsuleProgress percent={percent ?? 0} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  figures: { height: 38, marginBottom: spacing.md, flexDirection: 'row', alignItems: 'baseline' },
  planned: { flex: 1, fontSize: 22, lineHeight: 38, fontFamily: figureFont.regular },
  bone: { width: 80, height: 32, borderRadius: 8 },
});
