import { shareText, type SharedText } from './device/shareText';
import { useTellFailure } from './forms/useTellFailure';
import { useAppDialog } from './overlays/DialogProvider';

/** Hands a text to the system's share sheet. The answer is false when nothing was shared. */
export function useTextShare(failed = '分享失败') {
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  return async (text: SharedText) => {
    try {
      const outcome = await shareText(text);
      if (outcome === 'copied') alert('内容已复制', '可以粘贴到微信聊天或其他 App。', 'success');
      return outcome !== 'dismissed';
    } catch (failure) {
      tellFailure(failed, failure);
      return false;
    }
  };
}
