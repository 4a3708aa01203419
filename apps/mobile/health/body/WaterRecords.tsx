/*
 * Shows the drinks of a day and lets the user remove one or all of them. A drink with an id goes
 * to useBodyDeletion; one without can't be named to the server, so its button offers to empty the
 * whole day instead. The two ways have separate busy states. The list comes in as props and isn't
 * changed here; after emptying, the day is passed to the function from useBodyChange.
 */
import type { WaterLog } from '@velmora/client';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useBodyChange } from '../../shared/body/bodyQueries';
import { useBodyDeletion } from '../../shared/body/useBodyDeletion';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface WaterRecordsProps {
  date: string;
  /** What it is called. */
  day: string;
  drinks: WaterLog[];
  /**
   * In ml. The button for emptying the day appears only above 0.
   */
  total: number;
}

export function WaterRecords({ date, day, drinks, total }: WaterRecordsProps) {
  const palette = usePalette();
  const { deleting, ask } = useBodyDeletion('删除喝水记录失败');
  const emptying = useEmptying(date, total);
  // A missing id, or one of blanks, can't single out a drink. The notice then explains why the
  // question is about the whole day.
  const remove = (drink: WaterLog) =>
    drink.id?.trim()
      ? ask({
          id: drink.id,
          date,
          incomplete: '',
          title: '删除这次喝水',
          message: `确定删除 ${Math.round(drink.amount_ml)}ml 这次记录吗？`,
          remove: apiClient.deleteBodyWaterLog,
        })
      : emptying.ask('这条旧记录没有单次编号，只能清空当天喝水记录。');

  return (
    <Card style={styles.card}>
      <CardTitle title={`${day}记录`}>
        {total > 0 ? (
          <Touchable
            label="清空"
            disabled={emptying.busy}
            aria-busy={emptying.busy}
            onPress={() => emptying.ask()}
            style={styles.empty}
          >
            {emptying.busy ? <ActivityIndicator size="small" color={palette.danger} /> : null}
            <Text size="sm" tone="textSecondary">
              清空
            </Text>
          </Touchable>
        ) : null}
      </CardTitle>
      {drinks.length ? (
        <View style={styles.drinks}>
          {drinks.map((drink, index) => {
            // Without the first check a drink that has no id would equal the undefined deleting,
            // and look busy while nothing is being deleted.
            const busy = deleting !== undefined && deleting === drink.id;
            // The index is the key only where there is no id. With hitSlop the chip of 34 can be
            // touched over a height of 44.
            return (
              <Touchable
                key={drink.id ?? index}
                hitSlop={5}
                disabled={busy}
                aria-busy={busy}
                onPress={() => remove(drink)}
                style={[styles.drink, { borderColor: palette.line }]}
              >
                <Text size="sm" strong style={styles.amount}>{`+${Math.round(drink.amount_ml)}ml`}</Text>
                {busy ? <ActivityIndicator size="small" color={palette.danger} /> : null}
                <Text size="sm" tone="textSecondary">
                  {drink.id ? '删除' : '当天清空'}
                </Text>
              </Touchable>
            );
          })}
        </View>
      ) : (
        <Text tone="textSecondary">这一天还没有喝水记录</Text>
      )}
    </Card>
  );
}

/**
 * Clears a day after a question, for the button in the title as well as for drinks without an id.
 * Both share one busy flag, which is shown at the title's button.
 */
function useEmptying(date: string, total: number) {
  const { confirm } = useAppDialog();
  const changed = useBodyChange();
  const { busy, run } = useSaving('清空喝水记录失败');
  return {
    busy,
    // A notice is set above the question with a blank line between; without one the question
    // stands alone. A total of 0 or less ends here without a dialog.
    async ask(notice?: string) {
      if (total <= 0) return;
      const question = `确定清空 ${date} 的 ${total}ml 喝水记录吗？`;
      const sure = await confirm({
        title: '清空喝水记录',
        message: notice ? `${notice}\n\n${question}` : question,
        kind: 'danger',
        confirmText: '清空',
        cancelText: '取消',
      });
      if (!sure) return;
      // Only the request and the update run inside, so a declined question isn't treated as a
      // failed save.
      await run(async () => {
        await apiClient.resetBodyWaterLogs(date);
        // Reached only when the reset has succeeded; a failed one leaves for run before this line.
        await changed(date);
      });
    },
  };
}

/**
 * The button for emptying is 44 high for the finger, but its margins of -10 let it take only 24 in
 * the title's row.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  empty: {
    height: 44,
    marginVertical: -10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  drinks: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, rowGap: spacing.md },
  drink: {
    height: 34,
    borderRadius: 17,
    borderWidth: 1,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  amount: { fontFamily: figureFont.strong, fontWeight: undefined },
});
