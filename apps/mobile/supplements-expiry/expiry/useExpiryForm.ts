/*
 * Keeps the drafts of the expiry form and saves them, either as new records or as one update of
 * the record `itemId`. Typed edits go through `change`, which ignores them during a save. `save`
 * checks the filled drafts, sends them, announces the change, opens the leave guard and then
 * leaves the page. An error on the way skips the remaining steps, so the page stays open with what
 * is not stored yet.
 */
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { emitFoodExpiryChangedEvent } from '../../shared/dashboard/homeEvents';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import {
  canBeSaved,
  createEmptyExpiryDraft,
  expiryDraftHasInput,
  expiryItemInput,
  withRecognisedFoods,
  type ExpiryDraft,
} from './expiryDraft';

/** The cards of the form: several new foods, or the stored one that `itemId` names. */
export function useExpiryForm(initial: () => ExpiryDraft, itemId?: string) {
  const { leave } = useOwnPlace();
  const { alert } = useAppDialog();
  // `initial` runs on the first render only; a different function passed later has no effect on
  // the drafts.
  const [drafts, setDrafts] = useState(() => [initial()]);
  const [attempted, setAttempted] = useState(false);
  const { busy, run } = useSaving('保存保质期失败');
  // `save` has to call `letGo` before `leave`, because it leaves while its own run is still going
  // on.
  const letGo = useLeaveGuard({ unsaved: false, busy, title: '正在保存' });

  /** What is typed while it is being saved would be lost when the page closes. */
  const change = (next: (now: ExpiryDraft[]) => ExpiryDraft[]) => {
    if (!busy) setDrafts(next);
  };

  /** One after another. What is stored leaves the form, so that the next try sends only the rest. */
  async function create(filled: ExpiryDraft[]) {
    let stored = 0;
    try {
      for (const draft of filled) {
        await apiClient.createFoodExpiryItem({ ...expiryItemInput(draft), sourceType: draft.sourceType });
        stored += 1;
      }
    } catch (error) {
      // With nothing stored the error passes on unchanged. If the second of 3 drafts fails,
      // `stored` is 1: the first is removed and the message counts 1 saved and 2 left.
      if (!stored) throw error;
      // Drafts are matched by object identity, which holds because `change` replaces none while
      // busy. Blank cards were never in `filled` and stay.
      setDrafts((now) => now.filter((draft) => !filled.slice(0, stored).includes(draft)));
      // The throw below skips the event in `save`, so the records already stored are announced
      // here.
      emitFoodExpiryChangedEvent();
      const reason = userFacingErrorMessage(error);
      throw new Error(`已保存 ${stored} 项，其余 ${filled.length - stored} 项还在这里。${reason}`, {
        cause: error,
      });
    }
  }

  return {
    drafts,
    attempted,
    busy,
    edit: (clientId: string, changes: Partial<ExpiryDraft>) =>
      change((now) => now.map((draft) => (draft.clientId === clientId ? { ...draft, ...changes } : draft))),
    add: () => change((now) => [...now, createEmptyExpiryDraft()]),
    remove: (clientId: string) => change((now) => now.filter((draft) => draft.clientId !== clientId)),
    addRecognised: (found: ExpiryDraft[]) => setDrafts((now) => withRecognisedFoods(now, found)),
    save() {
      setAttempted(true);
      // Blank cards are left out here, so they neither block the save nor get sent.
      const filled = drafts.filter(expiryDraftHasInput);
      const [first] = filled;
      if (!first) return void alert('请至少填写 1 项食物', undefined, 'warning');
      if (!filled.every(canBeSaved)) {
        const message = '请补全食物名称、自定义分类和有效到期日期。';
        return void alert('请检查填写内容', message, 'warning');
      }
      return run(async () => {
        if (itemId) await apiClient.updateFoodExpiryItem(itemId, expiryItemInput(first));
        else await create(filled);
        emitFoodExpiryChangedEvent();
        letGo();
        leave();
        alert('已保存', itemId ? '保质期记录已更新' : `已创建 ${filled.length} 项提醒`, 'success');
      });
    },
  };
}
