/*
 * Chooses what to show in place of an empty history. The cases are tried in a fixed order:
 * loading, then a problem with a retry button, then a search without matches, and last a history
 * that has nothing yet.
 */
import { StyleSheet } from 'react-native';
import { Card } from '../shared/views/Card';
import { EmptyList, Loading, LoadFailed, RowBones } from '../shared/views/LoadStates';
import { spacing } from '../shared/views/theme';

interface NoHistoryProps {
  loading: boolean;
  /** Why the history couldn't be loaded. */
  problem: string | null;
  /**
   * Matters only when nothing is loading and there is no problem.
   */
  searched: boolean;
  onRetry: () => void;
}

/** Stands where the list would be while there is nothing in it. */
export function NoHistory({ loading, problem, searched, onRetry }: NoHistoryProps) {
  // Comes first, so a problem that is still set from before isn't shown while a new attempt is
  // loading.
  if (loading) {
    return (
      <Loading label="正在加载识别记录" style={styles.bones}>
        {[0, 1, 2, 3, 4].map((row) => (
          <RowBones key={row} />
        ))}
      </Loading>
    );
  }
  return (
    <Card>
      {problem ? (
        <LoadFailed
          title="记录加载失败"
          hint={problem}
          retry={{ label: '重新加载', spoken: '重新加载识别记录' }}
          onRetry={onRetry}
        />
      ) : searched ? (
        <EmptyList text="没有找到匹配的记录" hint="换个食物名称试试，或清除关键词查看全部。" />
      ) : (
        <EmptyList text="暂时没有记录，快去拍一张吧~" hint="拍照、相册上传和文字记录完成后都会出现在这里。" />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ bones: { gap: spacing.md } });
