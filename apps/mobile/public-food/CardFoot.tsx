/*
 * Draws the bottom row of a food card: the author, the like and collect buttons, the comments, the
 * rating and, for the owner, a delete button. It runs nothing itself but reports taps to the
 * parent, which tells it through busy and disabled what is under way.
 */
import type { PublicFoodItem } from '@velmora/client';
import { normalizeNumber, toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { IconButton } from '../shared/views/IconButton';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { FoodAuthor } from './FoodAuthor';
import type { Mark } from './libraryChanges';
import { MarkButton } from './MarkButton';

export interface CardFootProps {
  food: PublicFoodItem;
  isOwner: boolean;
  /** What runs on this food. */
  busy?: Mark | 'delete';
  /** Something runs, on this food or another. */
  disabled: boolean;
  /**
   * Called by the comment button, which stays usable while a mark or a deletion runs.
   */
  onPress: () => void;
  /**
   * One handler serves both buttons and is told which mark was tapped.
   */
  onMark: (mark: Mark) => void;
  onDelete: () => void;
}

/** Who shared a food, and what people do with it. */
export function CardFoot({ food, isOwner, busy, disabled, onPress, ...actions }: CardFootProps) {
  const palette = usePalette();
  // A rating that comes out as 0 hides the star altogether, so an unrated food doesn't look badly
  // rated.
  const rating = toTenth(normalizeNumber(food.avg_rating));
  // A missing count is spoken as 0 but not drawn; only the icon is left then.
  const comments = food.comment_count ?? 0;
  // Tells apart why the buttons are disabled. If this food is being liked, busy is 'liked' and the
  // row stays at full opacity with one spinner; if another food is, busy is undefined and the
  // buttons fade to 0.45.
  const faded = disabled && !busy;
  return (
    <View style={[styles.foot, { borderColor: palette.divider }]}>
      <FoodAuthor food={food} />
      {(['liked', 'collected'] as const).map((mark) => (
        <MarkButton
          key={mark}
          food={food}
          mark={mark}
          busy={busy === mark}
          disabled={disabled}
          faded={faded}
          onPress={() => actions.onMark(mark)}
        />
      ))}
      <Touchable label={`查看评论，当前 ${comments} 条`} onPress={onPress} style={styles.count}>
        <Icon name="chat" size={19} color={palette.textSecondary} />
        {comments ? (
          <Text size="sm" tone="textSecondary">
            {comments}
          </Text>
        ) : null}
      </Touchable>
      {rating > 0 ? (
        <View role="img" aria-label={`平均评分 ${rating} 星`} style={styles.count}>
          <Icon name="star-fill" size={17} color={palette.carbs} />
          <Text size="sm" tone="textSecondary">
            {rating}
          </Text>
        </View>
      ) : null}
      {isOwner ? (
        <IconButton
          icon="trash"
          label="删除这条公共食物"
          color={palette.danger}
          busy={busy === 'delete'}
          disabled={disabled}
          onPress={actions.onDelete}
          style={[styles.delete, disabled && { opacity: faded ? 0.45 : 1 }]}
        />
      ) : null}
    </View>
  );
}

/**
 * The minimum width keeps the comment button wide enough to tap when it has no number.
 */
const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    marginTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  count: {
    height: 44,
    minWidth: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  delete: { width: 36, marginRight: -8 },
});
