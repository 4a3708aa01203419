/*
 * Chooses between placeholder cards, a load error with retry, and an empty message whose button
 * leads to another tab.
 */
import { FoodCardBones } from '../shared/food/FoodCardBones';
import { Card } from '../shared/views/Card';
import { EmptyList, LoadFailed } from '../shared/views/LoadStates';
import type { LibraryTab } from './libraryList';

interface NoLibraryFoodsProps {
  tab: 'all' | 'custom' | 'results';
  loading: boolean;
  error: Error | null;
  onRetry: () => void;
  onTab: (tab: LibraryTab) => void;
}

/**
 * Keyed by the same three names as the `tab` prop, so a new tab there needs a text here.
 */
const texts = {
  all: '暂无内容，稍后下拉刷新',
  custom: '暂无自定义食物，先新建一个常吃的',
  results: '暂无匹配食物，换个关键词试试',
};

/** Stands where the cards would: they are on their way, couldn't be loaded, or there are none. */
export function NoLibraryFoods({ tab, loading, error, onRetry, onTab }: NoLibraryFoodsProps) {
  // An error outranks loading: during a retry that still carries the old error, the failure card
  // stays instead of giving way to placeholders.
  if (loading && !error) {
    return <FoodCardBones label="正在读取食物" picture={110} ends={[96, 64]} above={0} below={0} />;
  }
  // Empty search results lead to "all"; the other two tabs lead to "create".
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
