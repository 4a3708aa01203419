/*
 * Puts the form for a standard food above the list of the user's earlier proposals, in one
 * scrolling page that can be pulled to refresh.
 */
import { StyleSheet } from 'react-native';
import { FormScroll } from '../../shared/forms/FormScroll';
import { Notice } from '../../shared/views/Notice';
import { Refresh } from '../../shared/views/Refresh';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { MyContributions } from './MyContributions';
import { StandardFoodCard } from './StandardFoodCard';
import { useContributions } from './useStandardFood';

export default function StandardFoodContributionScreen() {
  // Read here once, so that the pull gesture and the list share one query result. The form needs
  // no link to it, because a sent proposal is written into the same cache entry.
  const contributions = useContributions();
  const pull = usePull(contributions.refetch);
  return (
    <FormScroll refreshControl={<Refresh {...pull} />} contentContainerStyle={styles.page}>
      <Notice
        icon="book-open"
        title="填写每 100g 营养"
        text="适合米饭、鸡蛋、蔬菜等通用食物。包装商品请使用“包装食品”上传。"
      />
      <StandardFoodCard />
      <MyContributions list={contributions} />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: spacing.xl, gap: spacing.md },
});
