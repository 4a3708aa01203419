/*
 * Adds a drink to a day, by a tap on a fixed amount or by typing one. Both ways go through save,
 * which checks the amount, sends it, passes the day to the function from useBodyChange and then
 * confirms. A single useSaving covers all buttons, so they are disabled together, and busyWith
 * tells which of them shows the work.
 */
import { digitsText } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useBodyChange } from '../../shared/body/bodyQueries';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { colors, figureFont, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { amountIn } from './bodyDay';
import { WATER_TILE } from './WaterGlass';

/** Larger glasses hold more. */
const PRESETS = [
  { amount: 150, size: 20 },
  { amount: 250, size: 23 },
  { amount: 350, size: 26 },
  { amount: 500, size: 29 },
];

export function WaterEntry({ date }: { date: string }) {
  const { alert } = useAppDialog();
  const changed = useBodyChange();
  // A tile is known by its amount and the field by 'typed', so a typed 250 marks the add button
  // and not the tile of 250ml.
  const { busy, busyWith, run } = useSaving<number | 'typed'>('保存失败');
  // Kept as text so that the field can be empty while someone types; amountIn reads the number on
  // saving.
  const [text, setText] = useState('250');

  // Takes a number from a tile or a string from the field, and that type later tells the two
  // apart. An amount that amountIn answers with undefined ends in a warning, without a request.
  // The text stays after a save, so the same amount can be added again.
  function save(given: number | string) {
    const amount = amountIn(given);
    if (amount === undefined) return alert('水量范围不正确', '请输入 1-5000ml', 'warning');
    return run(
      async () => {
        // Each step waits for the one before. If the request or the update fails, the error leaves
        // through run and the success message isn't shown.
        await apiClient.addBodyWaterLog(amount, date);
        await changed(date);
        alert('已保存', '记录已更新', 'success');
      },
      typeof given === 'number' ? given : 'typed',
    );
  }

  return (
    <Card style={styles.card}>
      <CardTitle title="快捷加水" />
      <View style={styles.row}>
        {PRESETS.map(({ amount, size }) => (
          <Touchable
            key={amount}
            disabled={busy}
            aria-busy={busyWith === amount}
            onPress={() => save(amount)}
            style={styles.tile}
          >
            <View style={styles.glass}>
              <Icon name="glass" size={size} color={colors.blue} />
            </View>
            <Text size="sm" strong numberOfLines={1} style={styles.amount}>{`+${amount}ml`}</Text>
          </Touchable>
        ))}
      </View>
      <View style={[styles.row, styles.typed]}>
        <TextField
          value={text}
          placeholder="自定义 ml"
          keyboardType="number-pad"
          maxLength={5}
          selectTextOnFocus
          onChangeText={(typed) => setText(digitsText(typed))}
          onSubmitEditing={() => save(text)}
          style={styles.field}
        />
        <AppButton
          tall
          variant="secondary"
          label="添加"
          disabled={busy}
          busy={busyWith === 'typed'}
          onPress={() => save(text)}
          style={styles.add}
        />
      </View>
    </Card>
  );
}

/**
 * The glass box is 34 high and aligns its icon to the bottom, so glasses from 20 to 29 in size
 * stand on one line above their amounts.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  row: { flexDirection: 'row', gap: spacing.sm },
  typed: { marginTop: spacing.md },
  tile: {
    flex: 1,
    height: 84,
    borderRadius: radius.md,
    backgroundColor: WATER_TILE,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 10,
  },
  glass: { height: 34, justifyContent: 'flex-end' },
  amount: { marginTop: 4, fontFamily: figureFont.strong, fontWeight: undefined, fontSize: 12.5 },
  field: { flex: 1 },
  add: { width: 88 },
});
