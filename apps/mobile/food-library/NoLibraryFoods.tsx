import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/Card';
import { Bone, EmptyList, Loading, LoadFailed } from '../shared/LoadStates';
import { radius, spacing } from '../shared/theme';
import type { LibraryTab } from './libraryList';

interface NoLibraryFoodsProps {
  tab: 'all' | 'custom' | 'results';
  loading: boolean;
  error: Error | null;
  onRetry: () => void;
  onTab: (tab: LibraryTab) => void;
}

const texts = {
  all: '暂无内容，稍后下拉刷新',
  custom: '暂无自定义食物，先新建一个常吃的',
  results: '暂无匹配食物，换个关键词试试',
};

/** Stands where the cards would: they are on their way, couldn't be loaded, or there are none. */
export function NoLibraryFoods({ tab, loading, error, onRetry, onTab }: NoLibraryFoodsProps) {
  if (loading && !error) return <FoodLibrarySkeleton />;
  return (
    <Card>
      {error ? (
        <LoadFailed title="获取食物库失败" error={error} onRetry={onRetry} />
      ) : (
        <EmptyList
          text={texts[tab]}
          action={
            tab === 'results'
              ? { label: '去逛逛', onPress: () => onTab('all') }
              : { label: '去新建', onPress: () => onTab('create') }
          }
        />
      )}
    </Card>
  );
}

const FoodLibrarySkeleton = () => (
  <Loading label="正在读取食物" style={styles.cards}>
    {[0, 1, 2].map((card) => (
      <Card key={card} style={styles.card}>
        <View style={styles.row}>
          <Bone style={styles.picture} />
          <View style={styles.lines}>
            <Bone style={{ width: '70%' }} />
            <Bone style={{ width: '92%' }} />
            <Bone style={{ width: '40%' }} />
          </View>
        </View>
        <View style={styles.footer}>
          <Bone style={{ width: 96 }} />
          <Bone style={{ width: 64 }} />
        </View>
      </Card>
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  cards: { gap: spacing.md },
  card: { padding: spacing.md },
  row: { flexDirection: 'row', gap: spacing.md },
  picture: { width: 110, height: 110, borderRadius: radius.md },
  lines: { flex: 1, gap: spacing.md, paddingTop: 4 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 20 },
});
