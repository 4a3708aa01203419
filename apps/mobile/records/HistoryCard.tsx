/*
 * Draws one analysis task of the history: picture, title, calories, description, time and state.
 * What is shown is worked out from the task by the functions of `historyModel`, and the card
 * itself keeps no state. A press on the body hands the task to `onOpen`, and the dots hand it to
 * `onMore`; `busy` blocks both and turns the badge into a spinner. Much of it is gathered into the
 * body's spoken texts as well, so a change to what is seen usually needs one there too.
 */
import type { AnalyzeHistoryTask } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { isText } from '../shared/food/analysisPages';
import { FoodPicture } from '../shared/food/FoodPicture';
import { photosOf } from '../shared/photos/photosOf';
import { useNow } from '../shared/useClock';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { IconButton } from '../shared/views/IconButton';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { HistoryBadge } from './HistoryBadge';
import {
  aboutLine,
  badgeOf,
  caloriesOf,
  canRetry,
  isPrecise,
  refusalOf,
  signOf,
  timeText,
  titleOf,
} from './historyModel';

interface HistoryCardProps {
  task: AnalyzeHistoryTask;
  /** Something is being done to it. */
  busy: boolean;
  /** Given the task, they can be the same for all rows, and rows that haven't changed aren't drawn again. */
  onOpen: (task: AnalyzeHistoryTask) => void;
  /**
   * Has to be as stable as `onOpen`, since a new function for each render would undo the saving
   * just as well.
   */
  onMore: (task: AnalyzeHistoryTask) => void;
}

export function HistoryCard({ task, busy, onOpen, onMore }: HistoryCardProps) {
  const palette = usePalette();
  const title = titleOf(task);
  // Rounded before it is compared with zero, so that '0 kcal' never appears: 0.4 becomes 0 and is
  // shown as '--' and spoken as '暂无热量', while 0.5 becomes 1 and is shown.
  const calories = Math.round(caloriesOf(task));
  const badge = badgeOf(task);
  // When there is one, it tints the whole card and adds a line of its own below the description.
  const refusal = refusalOf(task);
  const about = aboutLine(task);
  // The wording depends on the present moment as well as on the task. `useNow` is a hook, so this
  // call must not move into a condition.
  const time = timeText(task, useNow());
  // The dots are a sibling of the touchable body, not a part of it, so a press on them doesn't
  // open the task and a screen reader finds them separately. They lie over the top right corner,
  // which the title's right margin of 32 keeps free.
  return (
    <Card style={refusal && { backgroundColor: palette.overSurface, borderColor: palette.over }}>
      <Touchable
        label={`${title}，${calories > 0 ? `${calories} 千卡` : '暂无热量'}，${badge.label}`}
        spoken={[about, refusal, time, isPrecise(task) && '精准'].filter(Boolean).join('，')}
        accessibilityHint={canRetry(task) ? '打开重新识别确认' : '打开识别记录详情'}
        aria-busy={busy}
        disabled={busy}
        onPress={() => onOpen(task)}
        style={styles.body}
      >
        <Thumbnail task={task} />
        <View style={styles.about}>
          <Text strong numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {calories > 0 ? (
            <Figure value={calories} unit="kcal" size={18} />
          ) : (
            <Figure value="--" size={18} tone="hint" />
          )}
          <Text size="sm" tone="textSecondary" numberOfLines={2}>
            {about}
          </Text>
          {refusal ? (
            <Text size="sm" tone="textSecondary">
              {refusal}
            </Text>
          ) : null}
          <View style={styles.foot}>
            <Text size="xs" tone="textSecondary" numberOfLines={1} style={styles.time}>
              {time}
            </Text>
            <HistoryBadge {...badge} busy={busy} />
          </View>
          {isPrecise(task) ? (
            <View style={[styles.precise, { backgroundColor: palette.soft }]}>
              <Text size="xs" tone="textSecondary">
                精准
              </Text>
            </View>
          ) : null}
        </View>
      </Touchable>
      <IconButton
        icon="dots-three-vertical-bold"
        size={20}
        label={`更多操作，${title}`}
        disabled={busy}
        onPress={() => onMore(task)}
        style={styles.more}
      />
    </Card>
  );
}

/**
 * Stands at the left of the card at 76 by 76, whatever the task has to show. The first photo is
 * preferred; without one a tile carries the task's sign, in warm colours and with two strokes like
 * lines of writing when the task was told in words.
 */
function Thumbnail({ task }: { task: AnalyzeHistoryTask }) {
  const palette = usePalette();
  // Further photos aren't shown here; an empty list gives undefined and leads to the tile.
  const picture = photosOf(task)[0];
  const sign = signOf(task);
  if (picture) return <FoodPicture uri={picture} name={sign} size={76} />;
  const words = isText(task);
  return (
    <View style={[styles.tile, { backgroundColor: words ? palette.warm : palette.soft }]}>
      <Text strong tone={words ? 'warmText' : 'brandText'}>
        {sign}
      </Text>
      {words ? (
        <>
          <View style={[styles.writing, { backgroundColor: palette.warmText }]} />
          <View style={[styles.writing, styles.lastLine, { backgroundColor: palette.warmText }]} />
        </>
      ) : null}
    </View>
  );
}

/**
 * The two strokes of writing begin at the same left edge: the first is 44 wide and centred in the
 * 76 of the tile, which leaves (76 - 44) / 2 = 16 on its left, and that is the second one's
 * margin. A change to the tile's size or the first width has to change this 16 too.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', padding: spacing.md, gap: spacing.md },
  tile: {
    width: 76,
    height: 76,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Stands for what somebody told in words.
  writing: { width: 44, height: 2, borderRadius: 1, marginTop: 6, opacity: 0.3 },
  lastLine: { width: 30, alignSelf: 'flex-start', marginLeft: 16 },
  about: { flex: 1 },
  title: { marginRight: 32, lineHeight: 20 },
  foot: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  time: { flex: 1 },
  precise: {
    height: 20,
    marginTop: 4,
    alignSelf: 'flex-start',
    borderRadius: 10,
    paddingHorizontal: 8,
    justifyContent: 'center',
  },
  more: { position: 'absolute', top: 0, right: 0 },
});
