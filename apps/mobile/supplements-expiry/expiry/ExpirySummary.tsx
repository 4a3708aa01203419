/*
 * Draws the counts above the list as a grid of cards, two to a row. Three figures come from the
 * dashboard and the fourth is counted from the foods, both out of the same `lists`. Each card
 * picks its colours by tone and is read out as one image with a single label.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { useExpiryColors } from './expiryColors';
import { expirySections, type ExpiryLists, type ExpiryTone } from './expiryModel';

/** Four counts. What isn't loaded has no figure, rather than a 0. */
export function ExpirySummary({ lists }: { lists?: ExpiryLists }) {
  // The zeros fill in for a field that a loaded dashboard leaves out. Before loading they apply
  // too, but `known` keeps them off the screen.
  const { today_count = 0, soon_count = 0, expired_count = 0 } = lists?.dashboard ?? {};
  // Uses the same split as the list below, so this figure matches the number of rows in the fresh
  // section.
  const fresh = expirySections(lists?.items ?? []).fresh.length;
  const known = lists !== undefined;
  return (
    <View role="group" aria-label="保质期概览" style={styles.grid}>
      <ExpirySummaryCard
        label="今天优先吃"
        value={today_count}
        known={known}
        icon="fork-knife"
        tone="warning"
      />
      <ExpirySummaryCard label="即将过期" value={soon_count} known={known} icon="clock" tone="warning" />
      <ExpirySummaryCard
        label="已过期"
        value={expired_count}
        known={known}
        icon="warning-circle"
        tone="danger"
      />
      <ExpirySummaryCard label="保鲜中" value={fresh} known={known} icon="leaf" tone="success" />
    </View>
  );
}

interface ExpirySummaryCardProps {
  label: string;
  value: number;
  known: boolean;
  icon: IconName;
  tone: ExpiryTone;
}

function ExpirySummaryCard({ label, value, known, icon, tone }: ExpirySummaryCardProps) {
  const { ink, fill } = useExpiryColors()[tone];
  return (
    <View style={styles.place}>
      <Card
        accessible
        role="img"
        aria-label={known ? `${label} ${value} 项` : `${label}，还没有加载出来`}
        style={styles.card}
      >
        <View style={[styles.disc, { backgroundColor: fill }]}>
          <Icon name={icon} size={18} color={ink} />
        </View>
        <Text size="sm" tone="textSecondary" numberOfLines={2} style={styles.label}>
          {label}
        </Text>
        <Figure size={22} value={known ? value : '--'} />
      </Card>
    </View>
  );
}

/**
 * Half of `spacing.sm` around each place adds up to a full one between neighbours. The negative
 * margin takes the outer half back, so the cards line up with the edges of the page.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.sm / 2 },
  place: { width: '50%', padding: spacing.sm / 2 },
  card: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.md,
    gap: spacing.sm,
  },
  label: { flex: 1 },
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
