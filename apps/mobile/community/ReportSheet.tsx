/*
 * Lets a user report a feed entry from a sheet. The outer component holds on to the last entry, so
 * the form still has something to show after the parent has taken the entry away. The inner one
 * keeps the reason and the extra words, sends them through useSaving and closes once the backend
 * has accepted them. `place` chooses between two variants of the same form, one for the feed and
 * one for a person's page.
 */
import type { ReportReason } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '../shared/apiClient';
import { TextField } from '../shared/forms/TextField';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { Sheet } from '../shared/overlays/Sheet';
import { SheetButtons } from '../shared/overlays/SheetButtons';
import { useLast } from '../shared/useLast';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import type { FeedEntry } from './feedEntry';
import { communityDetailTitle } from './post/postModel';
import { ReportReasons } from './ReportReasons';

interface ReportSheetProps {
  /** Closed without it. */
  entry?: FeedEntry;
  /** A person's page names the entry, suggests no reason, and asks for words only where none fits. */
  place: 'feed' | 'person';
  onClose: (entry: FeedEntry) => void;
}

/**
 * The key mounts a new form for another entry. Opening the same entry twice in a row keeps the old
 * one mounted, which is why `close` has to clear it by hand.
 */
export function ReportSheet({ entry, ...rest }: ReportSheetProps) {
  const shown = useLast(entry);
  // Each opening begins anew, and keeps its form while the sheet goes down.
  return shown ? <Report key={shown.id} entry={shown} visible={entry !== undefined} {...rest} /> : null;
}

interface ReportProps extends ReportSheetProps {
  /**
   * No longer optional, as the form is mounted only when there is an entry to show.
   */
  entry: FeedEntry;
  visible: boolean;
}

function Report({ entry, visible, place, onClose }: ReportProps) {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('举报失败');
  const inFeed = place === 'feed';
  // In the feed a reason is set from the start, so the report can be sent at once. On a person's
  // page the confirm button stays disabled until one is chosen.
  const suggested = inFeed ? 'spam' : undefined;
  const [reason, setReason] = useState<ReportReason | undefined>(suggested);
  const [extraContent, setExtraContent] = useState('');
  // Puts the form back to its beginning before the parent hears of it. Cancelling, closing and a
  // successful report all come through here.
  const close = () => {
    setReason(suggested);
    setExtraContent('');
    onClose(entry);
  };
  // Without a reason nothing is sent. If the request fails, the lines after it are skipped: the
  // sheet stays open with what was typed, and no success is announced.
  const submit = () =>
    reason &&
    run(async () => {
      const { target_id: targetId, target_type: targetType } = entry;
      await apiClient.communityReport({ targetId, targetType, reason, extraContent });
      close();
      alert('举报已提交', '感谢你的反馈，我们会尽快处理。', 'success');
    });
  // The feed allows 200 characters. A person's page allows 120 and names that limit in the
  // placeholder.
  const words = inFeed
    ? { maxLength: 200, counted: true, 'aria-label': '举报补充说明', placeholder: '补充说明（选填）' }
    : { maxLength: 120, 'aria-label': '补充举报说明', placeholder: '补充说明（选填，最多 120 字）' };
  return (
    <Sheet
      visible={visible}
      title="举报动态"
      hint={inFeed ? '请选择最符合的原因，我们会谨慎处理' : undefined}
      closeLabel="关闭举报"
      busy={busy && !inFeed}
      onClose={close}
      footer={
        <SheetButtons
          cancelSpoken={inFeed ? undefined : '取消举报'}
          onCancel={close}
          confirm={{ label: '提交举报', variant: 'danger', busy, disabled: !reason, onPress: submit }}
        />
      }
    >
      {inFeed ? null : (
        <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.title}>
          {communityDetailTitle(entry)}
        </Text>
      )}
      <ReportReasons words={inFeed ? 'short' : 'full'} chosen={reason} onChoose={setReason} disabled={busy} />
      {inFeed || reason === 'other' ? (
        <TextField
          multiline
          {...words}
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
