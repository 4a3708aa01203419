/*
 * Tells a failed load from an empty answer, both with a retry.
 */
import { EmptyList, LoadFailed } from '../../shared/views/LoadStates';

export function NoSuggestions({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  // Checked first, since a failure also arrives as an empty list.
  if (error) return <LoadFailed title="餐食读取失败，请重试" error={error} onRetry={onRetry} />;
  return (
    <EmptyList
      text="暂时没找到合适的餐食。"
      hint="可以先记录几餐，或完善校园档案。"
      action={{ label: '重试', onPress: onRetry }}
    />
  );
}
