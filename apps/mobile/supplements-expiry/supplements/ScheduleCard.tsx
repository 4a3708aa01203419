/*
 * Turns the daily plan of a supplement on or off and, while it is on, asks for the time. Both
 * values belong to the form state and are changed through `change`; the card keeps nothing itself.
 */
import { timeText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Toggle } from '../../shared/forms/Toggle';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { Touchable } from '../../shared/views/Touchable';
import type { SupplementFormState } from './useSupplementForm';

export function ScheduleCard({ state: { form, change } }: { state: SupplementFormState }) {
  // Switching off sends only `scheduled`, so the time field disappears without `time` being
  // cleared from here. Each keystroke in that field passes through `timeText` before it is stored,
  // so what appears is its result and not the raw input. The limit of 5 characters fits a time
  // such as 08:00.
  const { scheduled, time } = form;
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        {/* The switch beside it says the same to a screen reader. */}
        <Touchable
          accessible={false}
          role="none"
          tabIndex={-1}
          onPress={() => change({ scheduled: !scheduled })}
          style={styles.words}
        >
          <TitleAndHint
            title="每日计划"
            hint={scheduled ? '已开启，保存后出现在首页“今日补剂”' : '未开启，可按需在补剂柜记录'}
          />
        </Touchable>
        <Toggle label="每日计划" on={scheduled} onChange={(on) => change({ scheduled: on })} />
      </View>
      {scheduled ? (
        <View style={styles.row}>
          <Text tone="textSecondary" style={styles.words}>
            计划时间
          </Text>
          <TextField
            aria-label="计划时间"
            placeholder="08:00"
            maxLength={5}
            keyboardType="numbers-and-punctuation"
            value={time}
            onChangeText={(text) => change({ time: timeText(text) })}
            style={styles.time}
          />
        </View>
      ) : null}
    </Card>
  );
}

/**
 * `words` takes the free width in both rows, which pushes the switch and the time field to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
  time: { width: 100 },
});
