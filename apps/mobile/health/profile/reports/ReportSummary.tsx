/*
 * Renders a report according to its state: a waiting box, a failure box, a hint when there is
 * none, or the content itself. Only the finished state gets past the switch, and there each block
 * appears only if it has something to say. A report being read or failed therefore hides any older
 * conclusions it still carries.
 */
import type { HealthReportExtract, HealthReportIndicator } from '@velmora/client';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Text } from '../../../shared/views/Text';
import { radius, spacing } from '../../../shared/views/theme';
import { indicatorName, indicatorValue, reportState } from './reportModel';

/**
 * Indicators beyond the twelfth are left out of the list.
 */
const MOST_INDICATORS = 12;

/** What was read from a report. */
export function ReportSummary({ report }: { report?: HealthReportExtract }) {
  const palette = usePalette();
  // There is no case for 'done'; it falls through to the content below.
  switch (reportState(report)) {
    case 'running':
      return (
        <View style={[styles.box, { backgroundColor: palette.selected }]}>
          <ActivityIndicator size="small" color={palette.brand} />
          <View style={styles.words}>
            <Text strong>新报告识别中</Text>
            <Text size="sm" tone="textSecondary">
              系统已收到报告，识别完成后会自动刷新当前结果。
            </Text>
          </View>
        </View>
      );
    // An empty error text counts as none, so the general sentence takes its place.
    case 'failed':
      return (
        <View style={[styles.box, { backgroundColor: palette.dangerSoft }]}>
          <View style={styles.words}>
            <Text strong tone="dangerText">
              识别失败
            </Text>
            <Text size="sm" tone="dangerText">
              {report?._error || '这次报告识别没有成功，可以重新上传后再试。'}
            </Text>
          </View>
        </View>
      );
    case 'none':
      return <Text tone="textSecondary">上传体检报告后，AI 会提取指标、结论和建议。</Text>;
  }
  // The report can't be missing here, because a missing one has the state 'none' and has already
  // returned.
  const { indicators, conclusions, suggestions, medical_notes } = report!;
  return (
    <>
      <ReportBlock title="诊断结论" lines={conclusions} />
      {indicators?.length ? (
        <View style={styles.block}>
          <Text strong role="heading">
            提取指标
          </Text>
          {indicators.slice(0, MOST_INDICATORS).map((indicator, index) => (
            <Indicator key={index} indicator={indicator} index={index} />
          ))}
        </View>
      ) : null}
      <ReportBlock title="医学建议" lines={suggestions} />
      <ReportBlock title="其他记录" lines={medical_notes ? [medical_notes] : []} />
    </>
  );
}

function ReportBlock({ title, lines }: { title: string; lines?: string[] | null }) {
  // Keeps a heading from standing alone when the list is missing, null or empty. The single
  // medical note is wrapped in a list by the caller for the same treatment.
  if (!lines?.length) return null;
  return (
    <View style={styles.block}>
      <Text strong role="heading">
        {title}
      </Text>
      {lines.map((line) => (
        <View key={line} style={styles.line}>
          <Text aria-hidden>•</Text>
          <Text style={styles.words}>{line}</Text>
        </View>
      ))}
    </View>
  );
}

function Indicator({ indicator, index }: { indicator: HealthReportIndicator; index: number }) {
  const palette = usePalette();
  // Any flag that isn't empty makes the value bold and red, whichever way it points: 436 with '↑'
  // stands out, a value without a flag stays grey.
  const striking = Boolean(indicator.flag);
  // The line is drawn above a row, so the first one goes without and none is left hanging after
  // the last.
  return (
    <View style={[styles.indicator, index > 0 && [styles.divided, { borderTopColor: palette.divider }]]}>
      <Text style={styles.words}>{indicatorName(indicator, index)}</Text>
      <Text strong={striking} tone={striking ? 'dangerText' : 'textSecondary'}>
        {indicatorValue(indicator)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: spacing.md, borderRadius: radius.md, padding: spacing.lg },
  words: { flex: 1 },
  block: { marginBottom: spacing.lg },
  line: { flexDirection: 'row', gap: 6, paddingLeft: 2 },
  indicator: {
    minHeight: 40,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth },
});
