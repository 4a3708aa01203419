/*
 * Provides following, blocking and unblocking for somebody else's page. Following shows at once in
 * the cached page and is taken back on failure, while blocking waits for the server's answer.
 * Blocking and unblocking ask for confirmation and share one busy state.
 */
import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useBlock } from '../../shared/people/useBlock';
import { type PersonPage, withFollow } from './personModel';
import { usePersonPageChange } from './personQueries';

/** What one can do about somebody else on their page. */
export function usePersonActions(userId: string, { profile }: PersonPage, reload: () => Promise<unknown>) {
  const { alert, confirm } = useAppDialog();
  const tellFailure = useTellFailure();
  const change = usePersonPageChange(userId);
  const blockUser = useBlock();
  const { busy, run } = useSaving('无法操作');

  const follow = useMutation({
    // The mutation's value is the state wanted, but the request is given its opposite, the state
    // before the press.
    mutationFn: (following: boolean) => apiClient.followUser(userId, !following),
    onMutate: (following) => void change((page) => withFollow(page, following)),
    // A reload in the meantime may have brought the old state back.
    onSuccess: (_answer, following) => void change((page) => withFollow(page, following)),
    // Undoes the early change by the same helper: 5 followers became 6 and return to 5. If a
    // reload has already brought the old state, the helper leaves the page alone.
    onError: (error, following) => {
      change((page) => withFollow(page, !following));
      tellFailure('关注失败', error);
    },
  });

  return {
    busy,
    following: follow.isPending,
    // A press during a running request is dropped, so two opposite requests never overlap from
    // here.
    toggleFollow: () => follow.isPending || follow.mutate(!profile.is_following),

    async block() {
      const sure = await confirm({
        title: '拉黑用户',
        message: `拉黑后，你和「${profile.nickname || '用户'}」将无法互发私信，也不能重新添加好友。`,
        kind: 'danger',
        confirmText: '拉黑',
      });
      if (!sure) return;
      await run(async () => {
        await blockUser(userId);
        const block = { is_blocked_by_me: true, has_blocked_me: false, blocked_either: true };
        // Only the block is replaced; the loaded profile stays until the next load.
        change((page) => ({ ...page, block }));
        alert('已加入黑名单', undefined, 'success');
      });
    },

    async unblock() {
      const sure = await confirm({
        title: '解除拉黑',
        message: '解除后，你们可以重新搜索、申请好友或发送私信。',
        confirmText: '解除',
      });
      if (!sure) return;
      await run(async () => {
        await apiClient.unblockUser(userId);
        // Needs a real reload, unlike blocking, because a page loaded while blocked holds only a
        // placeholder name and no profile to go back to.
        await reload();
        alert('已解除拉黑', undefined, 'success');
      });
    },
  };
}
