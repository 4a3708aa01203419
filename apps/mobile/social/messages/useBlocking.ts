/*
 * Offers the blocking status of a person together with the actions that change it. Both actions
 * ask first, then call the server, then bring the cached status up to date, and only then report
 * success and reload the chat. The status comes from the query cache, so a change written there
 * reaches the screen without a further request.
 */
import { apiClient } from '../../shared/apiClient';
import { useOneAtATime } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useBlock } from '../../shared/people/useBlock';
import { useBlockChange, useBlockStatus } from './useBlockStatus';
import type { ChatNews } from './useChatNews';

/** Ends and takes up again what two people have to do with each other. */
export function useBlocking(userId: string, name: string, news: ChatNews, reload: () => unknown) {
  const { confirm } = useAppDialog();
  const { data: status, refetch } = useBlockStatus(userId);
  const change = useBlockChange(userId);
  const block = useBlock();
  const { busy, run } = useOneAtATime(() => {});

  return {
    status,
    busy,
    // The question is asked before run, so nothing is under way while the dialog is open, and a
    // refusal leaves everything as it was.
    async block() {
      const sure = await confirm({
        title: '拉黑用户',
        message: `拉黑后，你和「${name}」将无法继续互发私信，也不能重新添加好友。`,
        kind: 'danger',
        confirmText: '确认拉黑',
      });
      if (!sure) return;
      await run(() =>
        news.attempt('拉黑失败', async () => {
          await block(userId);
          // This comes after the server call: if that throws, neither the status nor the success
          // message is touched.
          change(() => ({ is_blocked_by_me: true, has_blocked_me: false, blocked_either: true }));
          news.succeed('已加入黑名单');
          reload();
        }),
      );
    },
    // The new status is asked from the server, not assumed. If that fails, the cache gets an empty
    // status, which keeps the old block from being shown although it has been lifted.
    async unblock() {
      const sure = await confirm({
        title: '解除拉黑',
        message: '解除后，你们可以重新搜索、申请好友或发送私信。',
        confirmText: '确认解除',
      });
      if (!sure) return;
      await run(() =>
        news.attempt('解除失败', async () => {
          await apiClient.unblockUser(userId);
          // The other one may have blocked, too.
          if ((await refetch()).isError) change(() => ({}));
          news.succeed('已解除拉黑');
          reload();
        }),
      );
    },
  };
}

export type Blocking = ReturnType<typeof useBlocking>;
