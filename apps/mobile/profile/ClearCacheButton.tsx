/*
 * Asks for confirmation, then clears the stored user cache, request traces and console logs, and
 * marks loaded queries as stale.
 */
import { useQueryClient } from '@tanstack/react-query';
import { clearRecentRequestTraces } from '@velmora/client';
import { clearRecentConsoleLogs } from '../shared/consoleCapture';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { CardButton } from './CardButton';
import { clearMobileUserCache } from './clearMobileUserCache';

export function ClearCacheButton() {
  const client = useQueryClient();
  const { alert, confirm } = useAppDialog();
  const { busy, run } = useSaving('清除失败');
  // The stored cache goes first: if that fails, the steps after it are skipped and no success is
  // shown.
  const clear = async () => {
    await clearMobileUserCache();
    clearRecentRequestTraces();
    clearRecentConsoleLogs();
    // What has been loaded in this run counts as old, too: the pages ask anew when they are next opened.
    await client.invalidateQueries({ refetchType: 'none' });
    alert('已清除', '本地缓存和诊断记录已清理，登录状态已保留。', 'success');
  };
  const ask = async () => {
    const sure = await confirm({
      title: '清除缓存',
      message: '首页、识别记录和圈子会在下次进入时重新加载，登录状态会保留。',
      confirmText: '清除',
      cancelText: '取消',
      kind: 'warning',
    });
    // Only the clearing runs under useSaving, so the button isn't busy while the question is open.
    if (sure) run(clear);
  };
  return <CardButton label="清除缓存" busy={busy} onPress={ask} />;
}
