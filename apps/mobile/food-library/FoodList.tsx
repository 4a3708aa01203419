/*
 * Renders a card of foods from the state that `useVisibleFoods` hands over, and reports taps to
 * its parent without keeping state itself. Rows come first, then one of failure notice, skeleton
 * or empty message where it applies, then a button for loading more. The rows and the failure
 * notice are independent, so foods already at hand stay visible above an error. Which food counts
 * as picked is decided by the parent, through the key that `manualFoodKey` gives.
 */
import type { ManualFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { AppButton } from '../shared/views/AppButton';
import { Card } from '../shared/views/Card';
import { Icon } from '../shared/views/Icon';
import { Bone, EmptyList, Loading, LoadFailed } from '../shared/views/LoadStates';
import { radius, spacing } from '../shared/views/theme';
import { FoodChoiceRow } from './FoodChoiceRow';
import { manualFoodKey } from './manualFood';
import type { VisibleFoods } from './useVisibleFoods';

interface FoodListProps {
  /**
   * `foods` left undefined means nothing has arrived yet and brings the skeleton, while an empty
   * array means the answer held no foods. The two must not be merged.
   */
  list: VisibleFoods;
  isPicked: (key: string) => boolean;
  onPick: (food: ManualFoodItem) => void;
  /** Describes a food that the search doesn't know. */
  onDescribe: () => void;
}

/**
 * The cases below the rows are tried in order: failure, foods still undefined, foods present, then
 * an empty result. For an empty array a non-empty `searched` offers to create a food by that name,
 * otherwise a plain hint appears.
 */
export function FoodList({ list, isPicked, onPick, onDescribe }: FoodListProps) {
  const { foods, failure, searched, more } = list;
  return (
    <Card>
      {foods?.map((food, index) => {
        // The same key identifies the row for React and is what `isPicked` is asked about, so a
        // row's highlight and its identity can't drift apart.
        const key = manualFoodKey(food);
        return (
          <FoodChoiceRow
            key={key}
            item={food}
            first={index === 0}
            selected={isPicked(key)}
            onPress={() => onPick(food)}
          />
        );
      })}
      {failure ? (
        <LoadFailed
          title="食物库暂时无法读取"
          hint={userFacingErrorMessage(failure.error, failure.fallback)}
          retry={{ label: '重新加载' }}
          onRetry={failure.retry}
        />
      ) : !foods ? (
        <FoodListSkeleton />
      ) : foods.length ? null : searched ? (
        <EmptyList
          text="没有找到匹配食物"
          hint="可以按这个名称直接新建，之后还能重复使用。"
          action={{
            label: `新建“${searched}”`,
            icon: (color) => <Icon name="plus-bold" size={14} color={color} />,
            onPress: onDescribe,
          }}
        />
      ) : (
        <EmptyList text="暂无可用食物" hint="换一个分类，或下拉刷新再试。" />
      )}
      {more ? (
        <AppButton
          label={more.failed ? '加载失败，点此重试' : '继续加载更多'}
          variant="ghost"
          busy={more.loading}
          icon={(color) => <Icon name="caret-down-bold" size={14} color={color} />}
          onPress={more.load}
          style={styles.more}
        />
      ) : null}
    </Card>
  );
}

/**
 * Uses the same picture, line and row sizes for four placeholder rows of 80 points each.
 */
const FoodListSkeleton = () => (
  <Loading label="正在读取食物">
    {[0, 1, 2, 3].map((row) => (
      <View key={row} style={styles.row}>
        <Bone style={styles.picture} />
        <View style={styles.lines}>
          <Bone style={{ width: '62%' }} />
          <Bone style={{ width: '88%' }} />
        </View>
      </View>
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  more: { minHeight: 48 },
  row: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.md,
  },
  picture: { width: 56, height: 56, borderRadius: radius.md },
  lines: { flex: 1, gap: spacing.sm },
});
