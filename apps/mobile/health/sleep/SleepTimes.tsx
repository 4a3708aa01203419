/*
 * Draws the two clock times of a night as editable rows, joined by a thread from moon to sun, with
 * a note on the resulting length below. The times and the duration come from the parent. Typed
 * text passes through timeText and goes up through onChange as a change of one field, so a new
 * duration arrives with the next render.
 */
import { timeText } from '@velmora/domain';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSpoken } from '../../shared/device/useSpoken';
import { TextField } from '../../shared/forms/TextField';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import type { SleepForm } from './sleepModel';

const light = {
  moon: { fill: '#efecf9', ink: '#8b7bd0' },
  sun: { fill: '#fdf2dc', ink: '#b7791f' },
  note: { fill: '#f4f1fb', ink: '#54478c' },
};
/**
 * Typed after light, so a colour added there has to be given here as well.
 */
const dark: typeof light = {
  moon: { fill: '#2a2640', ink: '#a99be6' },
  sun: { fill: '#352c14', ink: '#e3c36a' },
  note: { fill: '#242136', ink: '#c9bff2' },
};

interface SleepTimesProps extends Pick<SleepForm, 'bedTime' | 'wakeTime'> {
  /** Missing when the times don't make a night. */
  duration?: string;
  /**
   * Makes both fields read-only; the times and the note stay visible.
   */
  locked: boolean;
  onChange: (changes: Partial<SleepForm>) => void;
}

export function SleepTimes({ bedTime, wakeTime, duration, locked, onChange }: SleepTimesProps) {
  const { isDark } = useColorScheme();
  const { moon, sun, note } = isDark ? dark : light;
  // Gets the same message as the note below, minus its last clause. Both turn on duration, so a
  // change of wording belongs in both places.
  useSpoken(duration ? `入睡到起床约 ${duration}` : '请核对入睡日期与时间。');
  // as const keeps the field names as literal keys instead of plain strings; each becomes the key
  // of the change sent up. The moon row has to stay first, since the thread's gradient runs from
  // the moon's colour to the sun's.
  const rows = [
    { icon: 'moon', look: moon, label: '大约几点睡着', value: bedTime, field: 'bedTime' },
    { icon: 'sun-horizon', look: sun, label: '起床时间', value: wakeTime, field: 'wakeTime' },
  ] as const;
  // The thread comes before the rows so that the discs are painted over it. maxLength 5 is just
  // enough for a time like 23:00.
  return (
    <>
      <View style={styles.rows}>
        <LinearGradient colors={[moon.ink, sun.ink]} style={styles.thread} />
        {rows.map(({ icon, look, label, value, field }) => (
          <View key={field} style={styles.row}>
            <View style={[styles.disc, { backgroundColor: look.fill }]}>
              <Icon name={icon} size={20} color={look.ink} />
            </View>
            <Text style={styles.label}>{label}</Text>
            <TextField
              figure
              aria-label={label}
              value={value}
              maxLength={5}
              readOnly={locked}
              keyboardType="number-pad"
              selectTextOnFocus
              onChangeText={(text) => onChange({ [field]: timeText(text) })}
              style={styles.time}
            />
          </View>
        ))}
      </View>
      <View role="status" style={[styles.note, { backgroundColor: note.fill }]}>
        <Text size="sm" style={{ color: note.ink }}>
          {duration ? (
            <>
              {'入睡到起床约 '}
              <Text size="sm" strong style={{ color: note.ink }}>
                {duration}
              </Text>
              ，包含夜间醒来的时间。
            </>
          ) : (
            '请核对入睡日期与时间。'
          )}
        </Text>
      </View>
    </>
  );
}

/**
 * The thread is centred on the discs: left 17 plus half its width of 2 is 18, half of a disc's 36.
 * Resizing the discs means moving the thread.
 */
const styles = StyleSheet.create({
  rows: { marginTop: spacing.lg, gap: spacing.md },
  // From the moon down to the sun.
  thread: { position: 'absolute', left: 17, top: 24, bottom: 24, width: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
  time: { width: 104 },
  note: {
    marginTop: spacing.lg,
    borderRadius: radius.md,
    paddingHorizontal: spacing.md,
    paddingVertical: 10,
  },
});
