/*
 * Shows the AI reading of a period's diet together with the button that has one written. The text
 * comes out of the summary, while progress, errors and the writing itself come from the reading
 * object the caller passes in. Nothing is generated on showing the panel; only a press starts it.
 * A finished reading reaches the panel through a changed summary, not through the reading object.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Notice } from '../../shared/views/Notice';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { hasAnyDietData, type Summary } from '../statsModel';
import { normalizeInsightText } from './insightMarkdown';
import { InsightMarkdownView } from './InsightMarkdownView';
import type { useReading } from './useReading';

interface AiPanelProps {
  summary: Summary;
  reading: ReturnType<typeof useReading>;
}

export function AiPanel({ summary, reading }: AiPanelProps) {
  const palette = usePalette();
  // Blank text becomes empty here, so it counts as no reading both for the body of the card and
  // for the button's label.
  const text = normalizeInsightText(summary?.analysis_summary ?? '');
  const meta = readingsLeft(summary);
  // Without diet data the hint to record a meal comes first, even before a running request or an
  // older text, and the button is disabled.
  const possible = hasAnyDietData(summary);
  // Exactly one of four bodies is shown: hint, placeholder, text or invitation. While busy the
  // placeholder replaces an older text, yet the button still speaks of updating, since the text is
  // still in the summary. The notices above appear independently of these.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Icon name="brain" size={24} color={palette.protein} />
        <View style={styles.title}>
          <TitleAndHint title="AI 风险解读" hint="按当前周期生成深度洞察" />
        </View>
        {meta ? <Badge label={meta} /> : null}
      </View>
      {summary?.analysis_summary_needs_refresh ? (
        <Notice warns icon="info" text="最近新增了饮食记录，可按需手动更新。" />
      ) : null}
      {reading.error ? <Notice warns text={reading.error} /> : null}
      {!possible ? (
        <View>
          <Text strong>先记录饮食后再生成 AI 风险解读</Text>
          <Text size="sm" tone="textSecondary">
            当前统计周期还没有饮食记录。记录至少一餐后，这里会基于真实数据生成解读。
          </Text>
        </View>
      ) : reading.busy ? (
        <TextToCome />
      ) : text ? (
        <InsightMarkdownView text={text} />
      ) : (
        <Text tone="textSecondary">这里不会在每次打开页面时自动重新分析。你可以在需要时手动生成一次。</Text>
      )}
      <AppButton
        label={text ? '更新本周期解读' : '生成本周期解读'}
        spoken={text ? '更新本周期 AI 风险解读' : '生成本周期 AI 风险解读'}
        busy={reading.busy}
        disabled={!possible}
        onPress={reading.write}
      />
    </Card>
  );
}

/** '1/3 次', or else the day of the reading. */
function readingsLeft(summary: Summary) {
  // The types are checked rather than the truth of the values, so that 0 used of 3 still gives
  // '0/3 次'. A limit of 0 or a missing count falls back to the date, and without a date the badge
  // is left out.
  const { analysis_summary_used_today: used, analysis_summary_daily_limit: limit } = summary ?? {};
  if (typeof used === 'number' && typeof limit === 'number' && limit > 0) return `${used}/${limit} 次`;
  return summary?.analysis_summary_generated_date;
}

/**
 * Each width is also the key of its line, so no two may be equal.
 */
const TextToCome = () => (
  <Loading label="正在生成 AI 风险解读" style={styles.lines}>
    {(['92%', '100%', '86%', '96%', '70%'] as const).map((width) => (
      <Bone key={width} style={{ width }} />
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  lines: { gap: spacing.md },
});
