/*
 * Offers what can be done with a post: editing or deleting for one's own circle_post, reporting
 * for the others. A choice first closes this sheet and then runs its action, which opens another
 * screen, a confirmation or PostReportSheet. Deletion goes through the server, then the local
 * entries, then back to the previous screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { ActionSheetButton } from '../../shared/overlays/ActionSheetButton';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { useEntryRemoval } from '../entryQueries';
import type { FeedEntry } from '../feedEntry';
import { PostReportSheet } from './PostReportSheet';

interface PostActionSheetProps {
  post: FeedEntry;
  visible: boolean;
  onClose: () => void;
}

export function PostActionSheet({ post, visible, onClose }: PostActionSheetProps) {
  const navigation = useNavigation();
  // Kept apart from visible, so the report sheet can open while this one closes. The caller has to
  // keep the component mounted after onClose for that.
  const [reporting, setReporting] = useState(false);
  const remove = usePostDeletion(post);
  // A second tap finds the sheet on its way out.
  const then = (action: () => void) => () => {
    if (!visible) return;
    // Closing comes first, so the dialog or screen that follows doesn't have to share the display
    // with an open sheet.
    onClose();
    action();
  };
  return (
    <>
      <Sheet
        visible={visible}
        title="动态操作"
        onClose={onClose}
        footer={<AppButton tall variant="plain" label="取消" onPress={onClose} />}
      >
        {post.target_type === 'circle_post' && post.is_mine ? (
          <>
            <ActionSheetButton
              icon="pencil"
              label="编辑动态"
              onPress={then(() => navigation.navigate('CirclePostEdit', { postId: post.target_id }))}
            />
            <ActionSheetButton danger icon="trash" label="删除动态" onPress={then(remove)} />
          </>
        ) : (
          <ActionSheetButton danger icon="flag" label="举报动态" onPress={then(() => setReporting(true))} />
        )}
      </Sheet>
      <PostReportSheet post={post} visible={reporting} onClose={() => setReporting(false)} />
    </>
  );
}

/**
 * Returns a function that asks first and does nothing unless the user agrees.
 */
function usePostDeletion(post: FeedEntry) {
  const navigation = useNavigation();
  const { alert, confirm } = useAppDialog();
  const takeOut = useEntryRemoval();
  const { run } = useSaving('删除失败');
  return async () => {
    const sure = await confirm({
      title: '删除动态',
      message: '删除后这条动态和相关互动将不再显示。',
      kind: 'danger',
      confirmText: '删除',
    });
    if (!sure) return;
    await run(async () => {
      // The server comes first: if it refuses, the steps below are skipped, and both the entry and
      // the screen stay as they are.
      await apiClient.deleteCirclePost(post.target_id);
      // The local entry goes by post.id, while the server call above takes target_id.
      await takeOut(post.id);
      navigation.goBack();
      alert('已删除', '动态已删除', 'success');
    });
  };
}
