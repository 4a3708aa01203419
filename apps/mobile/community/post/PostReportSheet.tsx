/*
 * Lets the user describe what is wrong with a post and sends that to the server. While it is being
 * sent, busy is handed to the sheet and its button, and the field can't be edited.
 */
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import type { FeedEntry } from '../feedEntry';

interface PostReportSheetProps {
  post: FeedEntry;
  visible: boolean;
  onClose: () => void;
}

/** In one's own words; the text stays for the next opening until it is sent. */
export function PostReportSheet({ post, visible, onClose }: PostReportSheetProps) {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('举报失败');
  // Lives in this component and not in the sheet's visibility, so closing without sending keeps
  // the draft.
  const [text, setText] = useState('');
  const report = () =>
    run(async () => {
      // The server knows the post by its target's id and type together, not by the entry's own id.
      const { target_id: targetId, target_type: targetType } = post;
      // The reason is fixed to other, and the user's words travel in extraContent. If the call
      // fails, the lines below don't run: the sheet stays open with its text.
      await apiClient.communityReport({ targetId, targetType, reason: 'other', extraContent: text });
      setText('');
      onClose();
      alert('已举报', '举报已提交给管理员。', 'success');
    });
  return (
    <Sheet
      visible={visible}
      title="举报动态"
      hint="请补充违规、广告或不适内容说明。"
      busy={busy}
      onClose={onClose}
      footer={<AppButton tall variant="danger" label="提交举报" busy={busy} onPress={report} />}
    >
      <TextField
        multiline
        counted
        maxLength={300}
        aria-label="举报原因说明"
        placeholder="说明原因"
        editable={!busy}
        value={text}
        onChangeText={setText}
      />
    </Sheet>
  );
}
