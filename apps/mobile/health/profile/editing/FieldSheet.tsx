/*
 * Holds the draft of the field being edited and saves it. When `field` changes to another one, a
 * draft is made from the profile; the editor's input is merged into it, and confirming runs it
 * through `changesOf`, which gives either a refusal to show or the changes to send.
 */
import type { HealthProfile } from '@velmora/client';
import { useState } from 'react';
import { emitHomeDashboardRefreshEvent } from '../../../shared/dashboard/homeEvents';
import { useSaving } from '../../../shared/forms/useSaving';
import { useAppDialog } from '../../../shared/overlays/DialogProvider';
import { Sheet } from '../../../shared/overlays/Sheet';
import { healthFieldLabels } from '../profileFields';
import { useProfileUpdate } from '../profileQueries';
import { EditorHead } from './EditorHead';
import { changesOf, draftOf, type EditedField, type FieldDraft } from './fieldDraft';
import { FieldEditor } from './FieldEditor';

interface FieldSheetProps {
  /** Closed without it. */
  field?: EditedField;
  profile: HealthProfile;
  onClose: () => void;
}

/** Changes one field of the profile, which is saved at once. */
export function FieldSheet({ field, profile, onClose }: FieldSheetProps) {
  const { alert } = useAppDialog();
  const update = useProfileUpdate();
  const { busy, run } = useSaving('保存健康档案失败');
  const open = (field: EditedField) => ({ field, draft: draftOf(field, profile) });
  // The field of the last render. It also goes back to undefined on closing, so opening the same
  // field again starts from a new draft.
  const [opened, setOpened] = useState(field);
  const [edited, setEdited] = useState(field && open(field));
  // State is set during rendering, so React renders again at once without showing the old field
  // first. The condition is false the second time, which ends it. A profile that changes while the
  // sheet is open does not replace the draft.
  if (field !== opened) {
    setOpened(field);
    // While it closes it still shows what was in it.
    if (field) setEdited(open(field));
  }
  if (!edited) return null;

  const label = healthFieldLabels[edited.field];
  // Merges into the latest state, so two changes in quick succession don't undo each other.
  const change = (changes: Partial<FieldDraft>) =>
    setEdited((edited) => edited && { ...edited, draft: { ...edited.draft, ...changes } });
  const save = () => {
    const result = changesOf(edited.field, edited.draft);
    if ('refusal' in result) return void alert(result.refusal.title, result.refusal.message, 'warning');
    // The order matters: if the update fails, the refresh, the closing and the success message are
    // all skipped, and the draft is kept.
    run(async () => {
      await update(result.changes);
      emitHomeDashboardRefreshEvent();
      onClose();
      alert('已保存', `${label}已更新`, 'success');
    });
  };
  return (
    <Sheet
      visible={field !== undefined}
      label={label}
      busy={busy}
      closeLabel="关闭编辑器"
      stickyChild={0}
      onClose={onClose}
    >
      <EditorHead
        title={label}
        busy={busy}
        onCancel={onClose}
        confirm={{ label: '确定', spoken: '保存修改', onPress: save }}
      />
      <FieldEditor field={edited.field} draft={edited.draft} onChange={change} />
    </Sheet>
  );
}
