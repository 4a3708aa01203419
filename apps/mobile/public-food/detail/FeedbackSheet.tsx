/*
 * A sheet that sends a written correction for a food. The parent decides when it is visible; the
 * text is kept here, so closing the sheet without sending doesn't lose it.
 */
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';

interface FeedbackSheetProps {
  foodId: string;
  visible: boolean;
  onClose: () => void;
}

/** What is wrong with a food that only its sharer can change. */
export function FeedbackSheet({ foodId, visible, onClose }: FeedbackSheetProps) {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('提交失败');
  // Lives outside the sheet and is cleared only after a successful send.
  const [text, setText] = useState('');
  const send = () =>
    run(async () => {
      // A failure here skips the rest: the sheet stays open with its text, ready to be sent again.
      await apiClient.submitPublicFoodFeedback(foodId, text.trim());
      setText('');
      onClose();
      // Comes after onClose, so the thanks don't appear while the sheet is still asked to be open.
      alert('修正已提交', '感谢反馈，我们会尽快核对。', 'success');
    });
  return (
    <Sheet
      visible={visible}
      title="修正食物信息"
      hint="请说明食物名称、热量或其他有误的地方"
      closeLabel="关闭修正弹层"
      busy={busy}
      onClose={onClose}
      footer={<AppButton tall label="提交修正" busy={busy} disabled={!text.trim()} onPress={send} />}
    >
      <TextField
        autoFocus
        multiline
        maxLength={500}
        lines={4}
        aria-label="修正说明"
        placeholder="请输入修正说明..."
        editable={!busy}
        value={text}
        onChangeText={setText}
      />
    </Sheet>
  );
}
