/*
 * Gives a function that copies a user id and tells how it went; failures are reported here, so
 * callers need not catch them.
 */
import { copyText } from '../../shared/device/clipboard';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { useAppDialog } from '../../shared/overlays/DialogProvider';

export function useCopyUserId() {
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  return async (id: string) => {
    // The own page may carry an empty id, which is answered with a warning before the clipboard is
    // touched.
    if (!id) return void alert('暂无用户 ID', undefined, 'warning');
    try {
      await copyText(id);
      alert('已复制', '用户 ID 已复制到剪贴板', 'success');
    } catch (failure) {
      tellFailure('复制失败', failure);
    }
  };
}
