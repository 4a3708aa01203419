/*
 * The bar at the foot of the detail page: record, like, collect, comment and more, with a link for
 * corrections below. It keeps no state; the parent passes the food, the count and the running
 * mark, and gets each press back through a callback. The analysis of the food decides how the
 * record button reads and whether it can be pressed.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar } from '../../shared/views/BottomBar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Text } from '../../shared/views/Text';
import { TextLink } from '../../shared/views/TextLink';
import { Touchable } from '../../shared/views/Touchable';
import type { Mark } from '../libraryChanges';
import { MarkButton } from '../MarkButton';
import { publicFoodAnalysis } from '../publicFoodModel';

interface DetailBarProps {
  food: PublicFoodItem;
  /**
   * The number of comments; 0 hides the figure beside the icon but is still spoken.
   */
  comments: number;
  /**
   * The mark being saved. Its button shows progress, and both are disabled until it is done, so
   * two changes can't overlap.
   */
  busyWith?: Mark;
  /** Only canteen dishes are recorded from here. */
  onRecord?: () => void;
  onMark: (mark: Mark) => void;
  onComment: () => void;
  onMore: () => void;
  onCorrect: () => void;
}

/**
 * Needs an entry for each state of the analysis, as the button spreads the matching one into its
 * props. The spoken text gives the reason, for which the short label has no room.
 */
const recording = {
  ready: { label: '一键记录', spoken: '一键记录到今天' },
  running: { label: '分析中', spoken: '营养分析中，暂不能记录' },
  failed: { label: '暂不可记', spoken: '营养分析失败，暂不能记录' },
  unknown: { label: '暂不可记', spoken: '营养信息待更新，暂不能记录' },
};

/**
 * The remaining callbacks are gathered in on; onRecord is taken out because its presence decides
 * whether there is a record button.
 */
export function DetailBar({ food, comments, busyWith, onRecord, ...on }: DetailBarProps) {
  const palette = usePalette();
  const analysis = publicFoodAnalysis(food);
  return (
    <BottomBar>
      <View style={styles.bar}>
        <View style={styles.row}>
          {onRecord ? (
            <AppButton
              tall
              {...recording[analysis]}
              disabled={analysis !== 'ready'}
              onPress={onRecord}
              style={styles.record}
            />
          ) : null}
          {(['liked', 'collected'] as const).map((mark) => (
            <MarkButton
              key={mark}
              large
              food={food}
              mark={mark}
              busy={busyWith === mark}
              disabled={busyWith !== undefined}
              onPress={() => on.onMark(mark)}
            />
          ))}
          <Touchable label={`发表评论，当前 ${comments} 条评论`} onPress={on.onComment} style={styles.sign}>
            <Icon name="chat" size={24} color={palette.text} />
            {comments ? (
              <Text size="sm" tone="textSecondary" numberOfLines={1}>
                {comments}
              </Text>
            ) : null}
          </Touchable>
          <IconButton
            icon="dots-three-bold"
            label="更多食物操作"
            size={24}
            color={palette.text}
            onPress={on.onMore}
            style={styles.sign}
          />
        </View>
        <View style={styles.wrong}>
          <Text size="sm" tone="textSecondary">
            信息有误？
          </Text>
          <TextLink label="点击修正" spoken="修正食物信息" onPress={on.onCorrect} style={styles.link} />
        </View>
      </View>
    </BottomBar>
  );
}

/**
 * The record button starts from 96 and takes two shares of free space where each sign takes one.
 * When space is short it shrinks, while the signs keep a width of at least 40 for the finger.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, marginTop: -4, marginBottom: -8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  // High counts take their room from it.
  record: { flexGrow: 2, flexShrink: 1, flexBasis: 96, marginRight: 4 },
  sign: {
    flexGrow: 1,
    width: 'auto',
    minWidth: 40,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  wrong: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  link: { height: 36, paddingHorizontal: 2 },
});
