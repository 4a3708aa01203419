import { apiClient } from '../shared/apiClient';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { usePetReload } from '../shared/pet/petQueries';

interface ChoiceTexts {
  failed: string;
  done: [title: string, message: string];
}

/** Puts one of the looks on offer on the companion; `choosing` is its id meanwhile. */
export function useAppearanceChoice({ failed, done }: ChoiceTexts) {
  const { alert } = useAppDialog();
  const reload = usePetReload();
  const { busyWith, run } = useSaving<string>(failed);
  const choose = (id: string) =>
    run(async () => {
      await apiClient.selectPetAppearance(id);
      await reload();
      alert(...done, 'success');
    }, id);
  return { choosing: busyWith, choose };
}
