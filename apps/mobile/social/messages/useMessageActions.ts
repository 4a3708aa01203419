/*
 * Builds the handlers for recalling, reporting and copying one message. Each first turns down a
 * message it can't handle with a failure text in the chat's news, and the two that reach the
 * backend then ask for confirmation. The work itself runs inside `news.attempt`, which clears the
 * old failure and shows a thrown error behind the given title.
 */
import type { PrivateMessage } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { copyText } from '../../shared/device/clipboard';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { canBeRecalled } from './messageTexts';
import { messageContent, messageImageUrl, messageType } from './privateMessages';
import type { ChatNews } from './useChatNews';

/** What can be done about a single message. */
export function useMessageActions(news: ChatNews, onRecalled: (id: string) => void) {
  const { confirm } = useAppDialog();
  return {
    async onRecall(message: PrivateMessage) {
      const { id } = message;
      if (!id) return news.fail('这条消息缺少可撤回的 ID，请刷新后重试。');
      if (!canBeRecalled(message)) return news.fail('消息已超过 15 分钟，无法撤回。');
      const sure = await confirm({
        title: '撤回这条消息？',
        message: '撤回后，对方将无法再看到这条消息。',
        kind: 'danger',
        confirmText: '撤回',
      });
      // Declining leaves the news untouched, so a failure shown earlier stays.
      if (!sure) return;
      await news.attempt('撤回失败', async () => {
        await apiClient.deletePrivateMessage(id);
        // Reached only once the deletion has resolved. If it is rejected, the caller isn't told to
        // drop the message and no success appears.
        onRecalled(id);
        news.succeed('消息已撤回');
      });
    },

    async onReport({ id }: PrivateMessage) {
      if (!id) return news.fail('这条消息缺少可举报的 ID，请刷新后重试。');
      const sure = await confirm({
        title: '举报这条消息？',
        message: '举报内容会提交给管理员审核。',
        kind: 'danger',
        confirmText: '提交举报',
      });
      if (!sure) return;
      await news.attempt('举报失败', async () => {
        const extraContent = '来自 APP 私信长按举报';
        await apiClient.reportPrivateMessage(id, { reason: 'other', extraContent });
        news.succeed('举报已提交');
      });
    },

    async onCopy(message: PrivateMessage) {
      const isPicture = messageType(message) === 'image';
      // For a picture its link is copied. Blank text is refused before the clipboard is touched,
      // so what was copied earlier is kept.
      const text = isPicture ? messageImageUrl(message) : messageContent(message);
      if (!text.trim()) return news.fail('这条消息没有可复制的内容。');
      await news.attempt('复制失败', async () => {
        await copyText(text);
        news.succeed(isPicture ? '图片链接已复制' : '消息已复制');
      });
    },
  };
}
