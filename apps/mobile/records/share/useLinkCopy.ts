/*
 * Copies a link and then says so; if copying fails, the caller gets the rejection instead.
 */
import { copyText } from '../../shared/device/clipboard';
import { useAppDialog } from '../../shared/overlays/DialogProvider';

export function useLinkCopy() {
  const { alert } = useAppDialog();
  return async (link: string) => {
    await copyText(link);
    alert('链接已复制', '可以粘贴到微信聊天或其他 App。', 'success');
  };
}
