/*
 * Asks first, then requests a new look, puts the returned pet in place of the old one and reports
 * success. The caller supplies the texts and gets back the action with its busy flag.
 */
import type { Pet } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { usePetChange } from '../shared/pet/petQueries';

interface RerollTexts {
  title: string;
  message: string;
  confirmText: string;
  failed: string;
  done: [title: string, message: string];
}

/** Gives the companion a look that nobody has chosen, for those who want one. */
export function useReroll(pet: Pet | undefined, { failed, done, ...question }: RerollTexts) {
  const { alert, confirm } = useAppDialog();
  const change = usePetChange();
  const { busy, run } = useSaving(failed);

  async function reroll() {
    const wanted = await confirm({ ...question, cancelText: '先看看' });
    // Nothing is sent when the question is declined or there is no pet; the pet serves only as
    // this check.
    if (!wanted || !pet) return;
    await run(async () => {
      const answer = await apiClient.rerollPetAppearance();
      // Awaited before the alert, so success is not announced until the new pet has been handed
      // on.
      await change({ pet: answer.pet });
      alert(...done, 'success');
    });
  }
  return { rerolling: busy, reroll };
}
