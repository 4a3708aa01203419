/*
 * Asks before giving the pet a random new look, then passes the pet from the server's answer to
 * usePetChange. Success is announced only after that change has been awaited.
 */
import type { Pet } from '@velmora/client';
import { useAppDialog } from '../../shared/DialogProvider';
import { apiClient } from '../../shared/apiClient';
import { usePetChange } from '../../shared/petQueries';
import { useSaving } from '../../shared/useSaving';

export function useReroll(pet: Pet | undefined) {
  const { alert, confirm } = useAppDialog();
  const change = usePetChange();
  const { busy, run } = useSaving('随机换外观失败');

  async function reroll() {
    const wanted = await confirm({
      title: '随机换外观',
      message: '宠物名字和等级不变，只随机刷新颜色、体型、花纹和配饰。',
      confirmText: '立即更换',
      cancelText: '先看看',
    });
    // A missing pet stops the request even when the user has agreed.
    if (!wanted || !pet) return;
    await run(async () => {
      const answer = await apiClient.rerollPetAppearance();
      await change({ pet: answer.pet });
      alert('外观已更新', '伙伴名字和等级已保留。', 'success');
    });
  }
  return { rerolling: busy, reroll };
}
