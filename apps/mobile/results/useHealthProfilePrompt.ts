import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { apiClient } from '../shared/apiClient';
import { keyValueStore } from '../shared/device/keyValueStore';
import { useAppDialog } from '../shared/overlays/DialogProvider';

const SHOWN = 'velmora_mobile_analysis_health_profile_prompt_shown';

/** Once on a device, whoever sees a first result is told what a health profile adds to it. */
export function useHealthProfilePrompt() {
  const navigation = useNavigation();
  const { confirm } = useAppDialog();

  const prompt = useEffectEvent(async (isHere: () => boolean) => {
    if (await keyValueStore.get(SHOWN)) return;
    const { onboarding_status, onboarding_completed } = await apiClient.getHealthProfile();
    const completed = onboarding_status ? onboarding_status === 'completed' : onboarding_completed;
    if (completed || !isHere() || !navigation.isFocused()) return;
    await keyValueStore.set(SHOWN, '1');
    if (!isHere()) return;
    const agreed = await confirm({
      title: '让分析建议更贴合你',
      kind: 'info',
      message:
        '完善健康档案后，食物分析会结合你的过敏/忌口、饮食偏好和每日消耗，给出更安全、更适合你的建议。',
      cancelText: '暂不填写',
      confirmText: '去完善',
    });
    if (agreed && isHere()) navigation.navigate('HealthProfile');
  });

  useEffect(() => {
    let here = true;
    // Nobody waits for it, so a failure is no news.
    prompt(() => here).catch(() => {});
    return () => {
      here = false;
    };
  }, []);
}
