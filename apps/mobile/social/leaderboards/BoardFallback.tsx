import type { ReactNode } from 'react';
import { Card } from '../../shared/views/Card';
import { EmptyList, Loading, LoadFailed, RowBones } from '../../shared/views/LoadStates';

interface BoardFallbackProps {
  loading: boolean;
  error: unknown;
  onRetry: () => unknown;
  text: string;
  hint: string;
  /** Stands above the rows while they load. */
  top?: ReactNode;
}

/** What stands below a board's head while there are no places to show. */
export function BoardFallback({ loading, error, onRetry, text, hint, top }: BoardFallbackProps) {
  if (loading) {
    return (
      <Loading label="正在加载排行榜" style={{ gap: 10 }}>
        {top}
        {[0, 1, 2, 3, 4, 5].map((row) => (
          <RowBones key={row} />
        ))}
      </Loading>
    );
  }
  if (!error) return <EmptyList text={text} hint={hint} />;
  return (
    <Card>
      <LoadFailed
        title="排行榜没有加载出来"
        hint="加载失败，请稍后重试"
        error={error}
        retry={{ label: '重试', spoken: '重新加载排行榜' }}
        onRetry={onRetry}
      />
    </Card>
  );
}
