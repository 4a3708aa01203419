/*
 * Lets somebody ask for the right to collect dishes in batches, and shows a notice instead of the
 * form while a request is pending. The chosen place and the note live here, but isPending comes
 * from the parent's profile. After sending, the parent's data is loaded again, and that turns the
 * form into the notice. Pulling the page down calls the same reload, which is how a right granted
 * meanwhile comes to light.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { FormScroll } from '../../shared/forms/FormScroll';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { Notice } from '../../shared/views/Notice';
import { Refresh } from '../../shared/views/Refresh';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { usePull } from '../../shared/views/usePull';
import { CollectorPlace } from './CollectorPlace';
import type { DiningChoice } from './diningChoice';

interface CollectorApplicationProps {
  isPending: boolean;
  onReload: () => Promise<unknown>;
}

export function CollectorApplication({ isPending, onReload }: CollectorApplicationProps) {
  const { alert } = useAppDialog();
  const pull = usePull(onReload);
  // Starts without a location, and the submit button stays disabled until there is one.
  const [choice, setChoice] = useState<DiningChoice>({ type: 'university' });
  const [note, setNote] = useState('');
  const { busy, run } = useSaving('提交申请失败');
  const { location, site, canteen } = choice;

  const submitApplication = () =>
    run(async () => {
      // The disabled button already prevents this case; the check also lets TypeScript accept
      // location.id below.
      if (!location) return;
      // A site or canteen that wasn't chosen goes out as undefined, which stands for the wider
      // range the fields name, such as 全校. A note of nothing but blanks is trimmed to an empty
      // text and left out likewise.
      await apiClient.applyCampusCollector({
        school_id: location.id,
        campus_id: site?.id,
        canteen_id: canteen?.id,
        applicant_note: note.trim() || undefined,
      });
      await alert('申请已提交', '管理员授权后，本页会自动开放批量采集。', 'success');
      // Comes after the alert has been awaited, so the form isn't swapped for the notice before
      // then. If the request throws, neither the alert nor the reload is reached.
      await onReload();
    });
  return (
    <FormScroll refreshControl={<Refresh {...pull} />} contentContainerStyle={styles.page}>
      <Card style={styles.card}>
        <TitleAndHint
          title={isPending ? '申请审核中' : '申请批量采集通道'}
          hint="普通用户已经可以单菜上传；批量通道需按学校授权，不能访问后台其他数据。"
        />
        {isPending ? (
          <Notice warns icon="hourglass" text="申请已收到，管理员授权后本页会自动开放批量采集。" />
        ) : (
          <>
            <CollectorPlace
              choice={choice}
              onChange={setChoice}
              fields={[
                { level: 'location', label: '学校 *' },
                { level: 'site', label: '校区（可选范围）', open: '全校' },
                { level: 'canteen', label: '食堂（可选范围）', open: '所选范围全部食堂' },
              ]}
            />
            <TextField
              multiline
              label="申请说明（可选）"
              placeholder="说明你负责的学校、预计采集食堂等"
              maxLength={500}
              value={note}
              onChangeText={setNote}
            />
            <AppButton tall label="提交申请" disabled={!location} busy={busy} onPress={submitApplication} />
          </>
        )}
      </Card>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg },
  card: { padding: spacing.xl, gap: spacing.md },
});
