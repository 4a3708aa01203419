/*
 * Explains how the health score is made up and, when the viewer has points, how far they got in
 * each part. The rule goes through scoringRule, which fills in what is missing, and the parts
 * built from it feed both the bars and the line of own points, so the two keep the same order and
 * maxima.
 */
import type { HealthScoringRule } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { colors, spacing } from '../../shared/views/theme';
import { type LeaderboardRow, scoringRule } from './leaderboardModel';

interface ScoringCardProps {
  rule?: HealthScoringRule;
  /** The viewer's own place, if they have one. */
  me?: LeaderboardRow;
}

export function ScoringCard({ rule, me }: ScoringCardProps) {
  const { total, dietQuality, continuity, stability, description } = scoringRule(rule);
  // Each maximum serves as the bar's flex and as the divisor of its progress. With 75, 15 and 10
  // the bars share the width in that ratio, and 60 own points of 75 fill the first to 80 percent.
  // scoringRule replaces a zero maximum, so the division has no zero below it.
  const parts = [
    { name: '饮食质量', most: dietQuality, own: me?.dietQualityPoints, color: colors.brand },
    { name: '连续性', most: continuity, own: me?.continuityPoints, color: colors.brandDark },
    { name: '稳定性', most: stability, own: me?.stabilityPoints, color: '#8fceb1' },
  ];
  // All parts or none: a zero counts as a score, while one undefined figure leaves the bars full
  // and drops the viewer's line.
  const isScored = parts.every(({ own }) => own !== undefined);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text strong>计分说明</Text>
        <Text size="sm" tone="textSecondary">{`满分${total}分`}</Text>
      </View>
      <View style={styles.bar}>
        {parts.map(({ name, most, own = 0, color }) => (
          <Bar
            key={name}
            thick
            color={color}
            progress={isScored ? (own / most) * 100 : 100}
            style={{ flex: most }}
          />
        ))}
      </View>
      <Text size="sm">
        {`饮食质量${dietQuality}分 + 记录连续性${continuity}分 + 日间稳定性${stability}分`}
      </Text>
      <Text size="sm" tone="textSecondary">
        {description}
      </Text>
      {isScored ? (
        // One text would break within a word.
        <View accessible style={styles.own}>
          {['我的得分：', ...parts.map(({ name, most, own }) => `${name} ${own}/${most}`)].map(
            (part, index) => (
              <Text key={part} size="sm" tone="brandText">
                {index && index < parts.length ? `${part} · ` : part}
              </Text>
            ),
          )}
        </View>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.lg, marginBottom: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bar: { flexDirection: 'row', gap: 3, marginTop: spacing.md, marginBottom: 10 },
  own: { marginTop: 4, flexDirection: 'row', flexWrap: 'wrap' },
});
