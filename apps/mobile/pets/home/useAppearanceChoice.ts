/*
 * Selects a look by its id, reloads the pet and only then reports success, so a rejected request
 * leads to neither reload nor dialog. The id is also handed to run.
 */
import { useAppDialog } from '../../shared/DialogProvider';
import { apiClient } from '../../shared/apiClient';
import { usePetReload } from '../../shared/petQueries';
import { useSaving } from '../../shared/useSaving';

export function useAppearanceChoice() {
  const { alert } = useAppDialog();
  const reload = usePetReload();
  const { busyWith, run } = useSaving<string>('选择外观失败');
  const choose = (id: string) =>
    run(async () => {
      await apiClient.selectPetAppearance(id);
      await reload();
      alert('宠物已选择', '成长伙伴外观已更新。', 'success');
    }, id);
  return { choosing: busyWith, choose };
}
