/*
 * Reads the chat's server data through React Query and saves which school is the usual one. The
 * stats, the latest conversation, the list of conversations and the profile lie under separate
 * keys that share one prefix. The usual school is read out of the cached profile, and a newly
 * agreed one is written back into that same entry, so its readers follow without another request.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { DietRecommendationResult, HealthProfile, PetChatRange } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useScreenQuery } from '../../shared/queries';
import { schoolName } from './dietCardModel';
import { conversationOf } from './petChatModel';

const CHAT = 'pet-chat';

/**
 * Kept apart from the hook so that usePetQuestion can fetch under the same key: an answer's clues
 * and the page then share one cache entry for each range.
 */
export const statsOptions = (range: PetChatRange) => ({
  queryKey: [CHAT, 'stats', range],
  queryFn: () => apiClient.getStatsSummary(range),
});

export const useChatStats = (range: PetChatRange) => useScreenQuery(statsOptions(range));

/** Read once for each visit: what is asked and answered here is added to it on the page. */
export const useLatestConversation = () =>
  useQuery({
    queryKey: [CHAT, 'latest'],
    // React Query doesn't accept undefined as data, so a conversation with nothing to read becomes
    // null.
    queryFn: async () => conversationOf(await apiClient.getLatestPetChatSession()) ?? null,
    staleTime: Infinity,
    gcTime: 0,
  });

export const useConversationList = (enabled: boolean) =>
  useQuery({
    queryKey: [CHAT, 'sessions'],
    queryFn: async () => (await apiClient.listPetChatSessions()).sessions ?? [],
    enabled,
  });

const PROFILE = [CHAT, 'profile'];

/** The school whose canteens come first, and how another one becomes it. */
export function useUsualSchool() {
  const client = useQueryClient();
  const { alert, confirm } = useAppDialog();
  const { run } = useSaving('保存常用学校失败');
  const profile = useScreenQuery({ queryKey: PROFILE, queryFn: () => apiClient.getHealthProfile() });
  const schoolId = profile.data?.health_condition?.campus_dining_preference?.school_id?.trim();

  const saveSchool = (result: DietRecommendationResult) =>
    run(async () => {
      const { resolved_school: school, campus_id } = result;
      // Until the profile has loaded schoolId is undefined, so a result with a school id leads to
      // the question even if that school is the usual one.
      if (!school?.id || school.id === schoolId) return;
      const agreed = await confirm({
        title: '设为常用学校',
        message: `以后没有特别说明时，优先推荐${schoolName(result)}的校园餐。`,
        cancelText: '暂不保存',
        confirmText: '确认保存',
      });
      if (!agreed) return;
      const campus_dining_preference = { school_id: school.id, campus_id: campus_id || undefined };
      await apiClient.updateHealthProfile({ campus_dining_preference });
      // Written only after the server took the change; the spreads keep the rest of the profile
      // and also work when nothing was cached.
      client.setQueryData<HealthProfile>(PROFILE, (before) => ({
        ...before,
        health_condition: { ...before?.health_condition, campus_dining_preference },
      }));
      await alert('已设为常用学校', `之后会优先推荐${schoolName(result)}的校园餐。`, 'success');
    });
  return { schoolId, saveSchool };
}
