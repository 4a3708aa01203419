/*
 * Edits, saves and deletes the sleep record of one day. What is shown is the stored night, or
 * defaults, from sleepForm with the typed changes laid over it; the date, time, quality and note
 * controls all feed the same changes. Saving turns the form into an input, sends it, passes the
 * result to putNight and only then forgets the changes. Deleting takes the same path with null as
 * the night. Both run under a lock that the parent holds, as busy comes back in as a prop.
 */
import type { SleepRecord } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useNightChange } from '../../shared/body/nights';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Chip } from '../../shared/views/Chip';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { BedDateChoice } from './BedDateChoice';
import { buildSleepInput, SLEEP_QUALITIES, sleepDurationOf, sleepForm, type SleepForm } from './sleepModel';
import { SleepTimes } from './SleepTimes';

interface NightFormProps {
  /** The day on which the person got up. */
  date: string;
  /**
   * Null when nothing is stored for the day: the form then starts from defaults and offers no
   * deletion.
   */
  night: SleepRecord | null;
  /** The page changes no day meanwhile. */
  busy: boolean;
  /**
   * Called with true before the work and with false after it, whether it succeeded or not.
   */
  onBusy: (busy: boolean) => void;
}

export function NightForm({ date, night, busy, onBusy }: NightFormProps) {
  const { alert, confirm } = useAppDialog();
  const putNight = useNightChange();
  const saving = useSaving('未保存');
  const deletion = useSaving('删除失败');
  // Only what was typed: a night that is loaded again shows below it.
  const [changes, setChanges] = useState<Partial<SleepForm>>({});
  // The order matters, as later keys win. With only a note typed, a reloaded night that moves
  // bedTime from 23:00 to 22:40 shows 22:40 and still the typed note.
  const form = { ...sleepForm(date, night), ...changes };
  // Builds on the state before it, so two changes made ahead of the next render are both kept.
  const change = (next: Partial<SleepForm>) => setChanges((before) => ({ ...before, ...next }));

  async function locked(work: () => Promise<unknown>) {
    onBusy(true);
    // finally unlocks the page after a failure too, and lets the rejection pass on to the run that
    // called.
    await work().finally(() => onBusy(false));
  }

  const save = () =>
    saving.run(() =>
      locked(async () => {
        // Throws on input that can't be. Inside this async function that becomes a rejection,
        // which comes before the request, so nothing is sent.
        const input = buildSleepInput(date, form);
        // The answer may say no more than that it is stored.
        await putNight(date, { ...(await apiClient.saveSleepRecord(date, input)), ...input });
        // Dropped only after the request and putNight have gone through; when either fails, the
        // typing stays in the form for another try.
        setChanges({});
        alert('已保存', '睡眠记录已与小程序共用数据同步。', 'success');
      }),
    );

  async function remove() {
    const sure = await confirm({
      title: '删除这天的睡眠记录？',
      message: '只删除这一日的睡眠记录。',
      kind: 'danger',
      confirmText: '删除',
    });
    // Up to here nothing is locked or sent, so declining leaves the form as it was, typed changes
    // included.
    if (!sure) return;
    await deletion.run(() =>
      locked(async () => {
        await apiClient.deleteSleepRecord(date);
        // Follows the request, so a deletion that failed never takes the night off the screen.
        await putNight(date, null);
        // Without this, typed values would stay on top of the defaults that a day without a record
        // shows.
        setChanges({});
      }),
    );
  }

  // busy locks every control, during a deletion as well, while saving.busy marks the save button
  // for its own work only. The two dates offered are the day before getting up and that day
  // itself: for 2026-01-05, 2026-01-04 and 2026-01-05.
  return (
    <>
      <Card style={styles.card}>
        <CardTitle title="入睡日期" />
        <BedDateChoice
          dates={[addDays(date, -1), date]}
          chosen={form.bedDate}
          disabled={busy}
          onChoose={(bedDate) => change({ bedDate })}
        />
        <Text size="sm" tone="textSecondary" style={styles.hint}>
          夜里零点后睡着，选择起床当天。
        </Text>
        <SleepTimes
          bedTime={form.bedTime}
          wakeTime={form.wakeTime}
          duration={sleepDurationOf(date, form)}
          locked={busy}
          onChange={change}
        />
      </Card>
      <Card style={[styles.card, styles.quality]}>
        <CardTitle title="睡得如何（选填）" />
        <View role="radiogroup" aria-label="睡得如何" style={styles.choices}>
          {SLEEP_QUALITIES.map(({ value, label }) => (
            <Chip
              key={value}
              grow
              radio
              label={label}
              on={form.quality === value}
              disabled={busy}
              onPress={() => change({ quality: value })}
            />
          ))}
        </View>
        <TextField
          multiline
          lines={2}
          maxLength={500}
          placeholder="补充说明（选填）"
          aria-label="睡眠补充说明"
          value={form.note}
          readOnly={busy}
          onChangeText={(note) => change({ note })}
        />
      </Card>
      <AppButton
        tall
        label="保存睡眠记录"
        busy={saving.busy}
        disabled={busy}
        onPress={save}
        style={styles.save}
      />
      {night ? (
        <Touchable label="删除这天的记录" disabled={busy} onPress={remove} style={styles.remove}>
          <Text size="sm" tone="warmText">
            删除这天的记录
          </Text>
        </Touchable>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  hint: { marginTop: spacing.sm },
  quality: { marginTop: spacing.md },
  choices: { flexDirection: 'row', gap: spacing.sm, marginBottom: spacing.md },
  save: { marginTop: spacing.lg },
  remove: { height: 44, marginTop: spacing.xs, alignItems: 'center', justifyContent: 'center' },
});
