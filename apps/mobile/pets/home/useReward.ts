/*
 * Claims the reward of a pet event, then passes on the changed pet and event before telling how
 * much experience was gained, +0 if the answer gives no amount.
 */
import type { PetEvent } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePetChange } from '../../shared/pet/petQueries';

export function useReward() {
  const { alert } = useAppDialog();
  const change = usePetChange();
  const { busy, run } = useSaving('领取失败');
  const claim = ({ id }: PetEvent) =>
    run(async () => {
      const { pet, event, exp_awarded = 0 } = await apiClient.claimPetEvent(id);
      // The two flags come last so that they override whatever the answer says about claiming. The
      // id comes first and fills in for an event without one.
      await change({ pet, event: { id, ...event, can_claim: false, is_claimed: true } });
      alert('领取成功', `已领取 +${exp_awarded} 经验`, 'success');
    });
  return { claiming: busy, claim };
}
