/*
 * Lets somebody report a feed entry by choosing a reason and, for "other", adding a few words. The
 * parent opens the sheet by passing an entry and closes it by taking the entry away when asked to.
 * Reason and text live here until the sheet is closed or the report has gone through.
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
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { FeedEntry } from '../feedEntry';
import { communityDetailTitle } from '../post/postModel';
import { ReportReasons } from '../ReportReasons';

interface PersonReportSheetProps {
  /** Closed without it. */
  entry?: FeedEntry;
  onClose: () => void;
}

export function PersonReportSheet({ entry, onClose }: PersonReportSheetProps) {
  // Visibility follows the entry itself, while title and report target follow this value, so the
  // content does not hang on the entry still being passed.
  const shown = useLast(entry);
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('举报失败');
  // Undefined until a reason is chosen, which keeps the submit button disabled.
  const [reason, setReason] = useState<ReportReason>();
  const [extraContent, setExtraContent] = useState('');
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!shown) return null;

  // The fields belong to this component and not to the sheet, so they are emptied by hand;
  // otherwise the next entry would open with the last one's reason.
  const close = () => {
    setReason(undefined);
    setExtraContent('');
    onClose();
  };
  // Does nothing without a reason. If the request fails, the steps after it are skipped, so the
  // sheet stays open with the reason and text still there for another try.
  const submit = () =>
    reason &&
    run(async () => {
      const { target_id: targetId, target_type: targetType } = shown;
      await apiClient.communityReport({ targetId, targetType, reason, extraContent });
      close();
      alert('举报已提交', '感谢你的反馈，我们会尽快处理。', 'success');
    });
  return (
    <Sheet
      visible={entry !== undefined}
      title="举报动态"
      closeLabel="关闭举报"
      busy={busy}
      onClose={close}
      footer={
        <SheetButtons
          cancelSpoken="取消举报"
          onCancel={close}
          confirm={{
            label: '提交举报',
            variant: 'danger',
            busy,
            disabled: !reason,
            onPress: submit,
          }}
        />
      }
    >
      <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.title}>
        {communityDetailTitle(shown)}
      </Text>
      <ReportReasons words="full" chosen={reason} onChoose={setReason} disabled={busy} />
      {reason === 'other' ? (
        <TextField
          multiline
          maxLength={120}
          aria-label="补充举报说明"
          placeholder="补充说明（选填，最多 120 字）"
          editable={!busy}
          value={extraContent}
          onChangeText={setExtraContent}
          style={styles.extra}
        />
      ) : null}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: spacing.sm },
  extra: { marginTop: spacing.md },
});
