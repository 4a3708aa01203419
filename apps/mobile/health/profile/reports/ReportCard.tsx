/*
 * Shows the report part of the health profile: a banner with the latest news, then either a large
 * upload button or a row that opens the results. Which of the two appears follows from the state
 * of the report, while the banner depends on the news alone, so both can be seen together. Picked
 * photos go straight to the hook's add function, and everything the card and its result sheet show
 * comes from that one hook call.
 */
import type { HealthProfile } from '@velmora/client';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Icon } from '../../../shared/views/Icon';
import { SpokenText } from '../../../shared/views/SpokenText';
import { Text } from '../../../shared/views/Text';
import { radius, spacing } from '../../../shared/views/theme';
import { Touchable } from '../../../shared/views/Touchable';
import { healthFieldLabels } from '../profileFields';
import { EditableRow, InfoBlock } from '../view/InfoBlock';
import { reportState, reportTexts } from './reportModel';
import { ReportSheet } from './ReportSheet';
import { ReportSourceSheet } from './ReportSourceSheet';
import { useReport } from './useReport';

export function ReportCard({ profile }: { profile: HealthProfile }) {
  const palette = usePalette();
  const reading = useReport(profile);
  // Set by the result row, which is there in every state but 'none'.
  const [open, setOpen] = useState(false);
  // Set from two places: the upload button while there is no report, and the result sheet when
  // another one is wanted. The latter leaves the result sheet open underneath.
  const [choosing, setChoosing] = useState(false);
  const { news } = reading;
  // Also the key into the row's texts. These have no entry for 'none', which is why that case must
  // be branched off before the lookup.
  const state = reportState(reading.report);
  return (
    <InfoBlock title={healthFieldLabels.report_extract}>
      {news ? (
        <View style={[styles.news, { backgroundColor: news.bad ? palette.dangerSoft : palette.selected }]}>
          {reading.running ? <ActivityIndicator size="small" color={palette.brand} /> : null}
          <SpokenText role="status" size="sm" tone={news.bad ? 'dangerText' : undefined} style={styles.words}>
            {news.text}
          </SpokenText>
        </View>
      ) : null}
      {state === 'none' ? (
        <Touchable
          label="上传体检报告，支持 JPG 或 PNG，最多 9 张"
          disabled={reading.busy}
          aria-busy={reading.busy}
          onPress={() => setChoosing(true)}
          style={[styles.trigger, { backgroundColor: palette.soft }]}
        >
          {reading.busy ? (
            <ActivityIndicator size="small" color={palette.brand} />
          ) : (
            <Icon name="upload" size={24} color={palette.brandText} />
          )}
          <Text strong>点击上传体检报告</Text>
          <Text size="sm" tone="textSecondary">
            支持 JPG / PNG 格式，最多 9 张
          </Text>
        </Touchable>
      ) : (
        <EditableRow
          first
          label="报告结果"
          value={reportTexts[state]}
          highlighted={state === 'done'}
          onPress={() => setOpen(true)}
        />
      )}
      <ReportSheet
        visible={open}
        reading={reading}
        onClose={() => setOpen(false)}
        onAdd={() => setChoosing(true)}
      />
      <ReportSourceSheet visible={choosing} onClose={() => setChoosing(false)} onPick={reading.add} />
    </InfoBlock>
  );
}

const styles = StyleSheet.create({
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    borderRadius: radius.md,
    padding: spacing.md,
    marginVertical: spacing.xs,
  },
  words: { flex: 1 },
  trigger: {
    marginTop: spacing.sm,
    marginBottom: spacing.md,
    padding: spacing.xl,
    borderRadius: radius.md,
    alignItems: 'center',
    gap: spacing.xs,
  },
});
