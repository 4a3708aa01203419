/*
 * Lets a reader report a feed entry with a reason and an optional note. The outer component
 * decides which entry the form belongs to and whether it is visible; the inner one holds the input
 * and sends it. Cancelling, closing and a successful report all go through the same reset before
 * the parent is told.
 */
import type { ReportReason } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Sheet } from '../../shared/overlays/Sheet';
import { SheetButtons } from '../../shared/overlays/SheetButtons';
import { useLast } from '../../shared/useLast';
import { spacing } from '../../shared/views/theme';
import type { FeedEntry } from '../feedEntry';
import { ReportReasons } from '../ReportReasons';

interface FeedReportSheetProps {
  /** Closed without it. */
  entry?: FeedEntry;
  onClose: () => void;
}

export function FeedReportSheet({ entry, onClose }: FeedReportSheetProps) {
  // Visibility follows entry and not this value, so the form can still be drawn from the
  // remembered entry while the sheet is already told to close.
  const shown = useLast(entry);
  // Each opening begins anew, and keeps its form while the sheet goes down.
  return shown ? (
    <Report key={shown.id} entry={shown} visible={entry !== undefined} onClose={onClose} />
  ) : null;
}

interface ReportProps {
  entry: FeedEntry;
  visible: boolean;
  onClose: () => void;
}

function Report({ entry, visible, onClose }: ReportProps) {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('举报失败');
  const [reason, setReason] = useState<ReportReason>('spam');
  const [extraContent, setExtraContent] = useState('');
  // The key above gives a new form only to another entry. Opening the same one again keeps this
  // state, so it is cleared by hand.
  const close = () => {
    setReason('spam');
    setExtraContent('');
    onClose();
  };
  // Closing and thanking come after the awaited request: if that fails, neither happens, and the
  // chosen reason and the note stay in the form.
  const submit = () =>
    run(async () => {
      // The report names the post by its target; the entry's own id serves only as the key of the
      // form.
      const { target_id: targetId, target_type: targetType } = entry;
      await apiClient.communityReport({ targetId, targetType, reason, extraContent });
      close();
      alert('举报已提交', '感谢你的反馈，我们会尽快处理。', 'success');
    });
  return (
    <Sheet
      visible={visible}
      title="举报动态"
      hint="请选择最符合的原因，我们会谨慎处理"
      closeLabel="关闭举报"
      onClose={close}
      footer={
        <SheetButtons
          onCancel={close}
          busy={busy}
          confirm={{ label: '提交举报', variant: 'danger', busy, onPress: submit }}
        />
      }
    >
      <ReportReasons words="short" chosen={reason} onChoose={setReason} />
      <TextField
        multiline
        counted
        maxLength={200}
        aria-label="举报补充说明"
        placeholder="补充说明（选填）"
        value={extraContent}
        onChangeText={setExtraContent}
        style={styles.extra}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({ extra: { marginTop: spacing.md } });
