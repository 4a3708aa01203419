import { apiClient } from '../shared/apiClient';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { useFoodChange } from './publicFoodQueries';

/** Asks before a food leaves the library, and takes it out of all lists once it has. */
export function useFoodDeletion(onDeleted?: () => void) {
  const { confirm } = useAppDialog();
  const change = useFoodChange();
  const { busyWith, run } = useSaving<string>('删除失败');

  async function ask(id: string) {
    const sure = await confirm({
      title: '删除上传',
      message: '删除后这条食物会从公共库下架，其他用户将无法继续查看。',
      kind: 'danger',
      confirmText: '删除',
    });
    if (!sure) return;
    await run(async () => {
      await apiClient.deletePublicFood(id);
      change(id, () => undefined);
      onDeleted?.();
    }, id);
  }
  return { deleting: busyWith, ask };
}
