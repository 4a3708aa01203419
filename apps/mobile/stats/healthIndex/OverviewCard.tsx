/*
 * Shows the overall score of the period with its band, a dial, the score expected after the
 * suggested changes, a sentence of advice and four figures on the period. The scores and the
 * sentence are worked out in scores.ts from the summary's health index, and the cards passed in
 * only influence the sentence. A disclaimer stands below the card.
 */
import type { HealthRiskCard, StatsSummary } from '@velmora/client';
import { normalizeNumber, toWhole } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { recordedDays } from '../statsModel';
import { BandBadge } from './BandBadge';
import { ScoreDial } from './ScoreDial';
import { bandOf, overallScore, overviewCopy, projectedScore } from './scores';

interface OverviewCardProps {
  summary: StatsSummary;
  period: string;
  /**
   * The cards on display; overviewCopy looks among them for directions that people added.
   */
  cards: HealthRiskCard[];
}

/**
 * overallScore gives 0 when there is nothing to score, so a zero is shown as dashes: 72 stays 72,
 * 0 becomes '--'.
 */
const told = (score: number) => score || '--';

export function OverviewCard({ summary, period, cards }: OverviewCardProps) {
  const health = summary.health_index;
  // Already rounded, and the badge, the dial and the figure all use this one value. A mean of 77.6
  // therefore appears as 78 and gets the band of 78, not that of 77.6.
  const overall = overallScore(health);
  const projected = projectedScore(health);
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.head}>
          <View style={styles.title}>
            <TitleAndHint title="关注综合分" hint={`当前周期 · ${period}`} />
          </View>
          <BandBadge score={overall} tone={bandOf(overall).band} />
        </View>
        <ScoreDial score={overall} projected={projected}>
          <Figure size={60} value={told(overall)} unit="/ 100" />
        </ScoreDial>
        <Text size="sm" tone="textSecondary" style={styles.projection}>
          如果完成修改，关注综合分约为{' '}
          <Text size="sm" style={styles.change}>
            {`${told(overall)} → ${told(projected)}`}
          </Text>
        </Text>
        <Text>{overviewCopy(health, cards)}</Text>
        <PeriodFigures summary={summary} />
      </Card>
      <Disclaimer />
    </>
  );
}

function PeriodFigures({ summary }: { summary: StatsSummary }) {
  const palette = usePalette();
  // Surpluses get an explicit plus, as in +320, while a deficit such as -150 brings its own minus.
  // Negative zero passes the >= 0 test, and Math.abs turns it into a plain +0.
  const balance = toWhole(summary.cal_surplus_deficit);
  const figures = [
    { label: '记录天数', value: recordedDays(summary), unit: '天' },
    { label: '日均摄入', value: toWhole(summary.avg_calories_per_day), unit: 'kcal' },
    // A zero may be a negative one.
    { label: '摄入差额', value: balance >= 0 ? `+${Math.abs(balance)}` : balance, unit: 'kcal' },
    { label: '连续记录', value: normalizeNumber(summary.streak_days), unit: '天' },
  ];
  // Each figure is one element for screen readers, read as label, value and unit together. The
  // dividing line is on the left of all but the first.
  return (
    <View style={[styles.figures, { borderColor: palette.divider }]}>
      {figures.map(({ label, value, unit }, index) => (
        <View
          key={label}
          accessible
          aria-label={`${label} ${value} ${unit}`}
          style={[styles.figure, index > 0 && [styles.next, { borderColor: palette.divider }]]}
        >
          <Text size="xs" tone="textSecondary" numberOfLines={1}>
            {label}
          </Text>
          <Figure size={15} value={value} unit={unit} />
        </View>
      ))}
    </View>
  );
}

/**
 * Plain text without a handler: the words on the right look like an answer but can't be pressed.
 */
function Disclaimer() {
  const palette = usePalette();
  return (
    <View style={styles.disclaimer}>
      <View style={[styles.dot, { backgroundColor: palette.hint }]} />
      <Text size="sm" tone="textSecondary" style={styles.words}>
        结果仅供参考，不代替医学判断
      </Text>
      <Text size="sm" tone="hint">
        已知悉
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing.sm },
  title: { flex: 1 },
  projection: { textAlign: 'center', marginTop: 10, marginBottom: spacing.lg },
  change: { fontFamily: figureFont.strong },
  figures: {
    flexDirection: 'row',
    marginTop: spacing.lg,
    paddingTop: spacing.lg,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  figure: { flexGrow: 1, flexShrink: 1 },
  next: { paddingLeft: 10, borderLeftWidth: StyleSheet.hairlineWidth },
  disclaimer: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.xs },
  dot: { width: 4, height: 4, borderRadius: 2 },
  words: { flex: 1 },
});
