/*
 * Shows one food, either handed over whole in the route or looked up by its id. A given item wins
 * and is drawn at once. Otherwise the search result decides between placeholder bones, an error
 * with a retry, a note that nothing was found, and the food's page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { apiClient } from '../shared/apiClient';
import type { ScreenProps } from '../shared/navigation/routes';
import { useScreenQuery } from '../shared/queries';
import { Card } from '../shared/views/Card';
import { Bone, EmptyList, Loading, LoadFailed } from '../shared/views/LoadStates';
import { radius, spacing } from '../shared/views/theme';
import { foodWithId } from './foodDetail';
import { FoodPage } from './FoodPage';

export default function FoodLibraryDetailScreen({ route }: ScreenProps<'FoodLibraryDetail'>) {
  const { item, itemId = '' } = route.params;
  // Hooks must run on every render, so this is called even when the route brings the item; its
  // result is then not used.
  const search = useFood(item ? '' : itemId.trim());
  const food = item ?? search.data;
  return food ? (
    <FoodPage food={food} />
  ) : (
    <ScrollView contentContainerStyle={styles.page}>
      {search.isPending ? (
        <FoodBones />
      ) : (
        <Card>
          {search.error ? (
            <LoadFailed title="获取食物详情失败" error={search.error} onRetry={search.refetch} />
          ) : (
            <EmptyList text="没有找到这个食物" hint="返回食物库重新选择，或在手动记录里新建一个常吃食物。" />
          )}
        </Card>
      )}
    </ScrollView>
  );
}

const useFood = (id: string) =>
  useScreenQuery({
    queryKey: ['manual-food', 'item', id],
    // The id serves as the search text, so foodWithId still has to pick the match from the
    // results. No match becomes null because TanStack Query takes undefined for a failure; null
    // leads to the empty note.
    queryFn: async () => foodWithId((await apiClient.searchManualFood(id, 10)).results ?? [], id) ?? null,
  });

const FoodBones = () => (
  <Loading label="正在获取食物详情" style={styles.bones}>
    <Bone style={styles.hero} />
    <View style={styles.tiles}>
      {[0, 1, 2, 3].map((tile) => (
        <Bone key={tile} style={styles.tile} />
      ))}
    </View>
    <Bone style={styles.info} />
  </Loading>
);

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md },
  bones: { gap: spacing.md },
  hero: { height: 350, borderRadius: radius.lg },
  tiles: { flexDirection: 'row', gap: spacing.sm },
  tile: { flex: 1, height: 66, borderRadius: radius.lg },
  info: { height: 220, borderRadius: radius.lg },
});
