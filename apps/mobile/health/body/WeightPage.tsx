/*
 * Notes a weight for a day, typed or set on the ruler, and lists the records below. The field's
 * text is the one source: the ruler writes its choice into it and takes its place from what the
 * text is read as. Only that reading is saved, so the weight at which an untouched ruler rests is
 * not stored.
 */
import type { BodyMetricsSummary } from '@velmora/client';
import { decimalText } from '@velmora/domain';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useBodyChange } from '../../shared/body/bodyQueries';
import { FigureField } from '../../shared/forms/FigureField';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Ruler } from '../Ruler';
import { lastWeightText, weightIn } from './bodyDay';
import { BodyPage } from './BodyPage';
import { WeightRecords } from './WeightRecords';

export function WeightPage({ date }: { date: string }) {
  return (
    <BodyPage
      kind="weight"
      date={date}
      entry={(summary) => <WeightEntryCard date={date} summary={summary} />}
    >
      {(summary, day) => <WeightRecords date={date} day={day} summary={summary} />}
    </BodyPage>
  );
}

/**
 * Shown as the placeholder, and the ruler's place when there is no earlier weight.
 */
const EXAMPLE = 69.9;

function WeightEntryCard({ date, summary }: { date: string; summary?: BodyMetricsSummary }) {
  const { alert } = useAppDialog();
  const changed = useBodyChange();
  const { busy, run } = useSaving('保存失败');
  const [text, setText] = useState('');
  // The attempt that has not been confirmed yet. A ref is enough, as nothing drawn depends on it.
  const tried = useRef<{ weight: string; id: string }>(undefined);
  const value = weightIn(text);
  // While something impossible is typed the ruler rests where it was.
  const typed = useLast(value);
  // With text in the field its last valid weight counts, then the latest record, then the example.
  // Clearing the field skips the typed weight, so the ruler returns to the latest record.
  const shown = (text && typed) || summary?.latest_weight?.value || EXAMPLE;

  function save() {
    if (value === undefined) return alert('体重范围不正确', '请输入 20-300kg 的体重', 'warning');
    return run(async () => {
      // A save whose answer was lost is sent again as the same one.
      const weight = `weight-${date}-${value}`;
      // Day and value decide whether it is the same save: 70 sent again after a failure keeps its
      // id, while 71 gets a new one from the clock.
      if (tried.current?.weight !== weight) tried.current = { weight, id: `weight-${date}-${Date.now()}` };
      await apiClient.saveBodyWeightRecord(value, date, tried.current.id);
      // Forgotten once the save is confirmed, so the same weight noted later gets a new id. This
      // comes before the update, as a failure there would otherwise leave a finished id to be used
      // again.
      tried.current = undefined;
      await changed(date);
      alert('已保存', '记录已更新', 'success');
    });
  }

  return (
    <Card style={styles.card}>
      <Text size="sm" tone="textSecondary">{`${date} 的体重`}</Text>
      <View style={styles.figure}>
        <FigureField
          large
          label={`${date} 的体重`}
          value={text}
          unit="kg"
          placeholder={String(EXAMPLE)}
          keyboardType="decimal-pad"
          maxLength={6}
          selectTextOnFocus
          onChangeText={(typedText) => setText(decimalText(typedText))}
          onSubmitEditing={save}
        />
      </View>
      <Ruler
        value={shown}
        step={0.1}
        least={20}
        most={300}
        resting={!text}
        onChange={(weight) => setText(String(weight))}
      />
      <AppButton tall label="保存体重" busy={busy} onPress={save} style={styles.save} />
      <Text size="sm" tone="textSecondary">
        {summary ? lastWeightText(summary) : ' '}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, alignItems: 'center', gap: spacing.md },
  figure: { height: 72, alignSelf: 'stretch' },
  save: { alignSelf: 'stretch' },
});
