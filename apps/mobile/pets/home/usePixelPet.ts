/*
 * Takes a pet from consent to preview: ask, pick one photo, upload it with the name, store the
 * returned pet, then show it. Each step waits for the one before, so refusing consent means the
 * picker never opens.
 */
import type { Pet } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { picker } from '../../shared/device/picker';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePetChange } from '../../shared/pet/petQueries';

export function usePixelPet(pet: Pet | undefined, onMade: () => void) {
  const { confirm } = useAppDialog();
  const change = usePetChange();
  const { busy, run } = useSaving('生成像素分身失败');
  const [preview, setPreview] = useState<Pet>();

  async function generate(petName: string) {
    const agreed = await confirm({
      title: '生成像素分身',
      message: '请选择一张清晰的单人人像。照片会发送给 AI 图像服务处理；使用他人照片前请先获得授权。',
      confirmText: '继续选择',
      cancelText: '暂不生成',
    });
    // Without a pet nothing is made, even after consent.
    if (!agreed || !pet) return;
    await run(async () => {
      const [photo] = await picker.choosePhotos({ quality: 0.9, limit: 1 });
      // Leaving the picker without a photo ends quietly, and the caller's onMade isn't called.
      if (!photo) return;
      const { uri: fileUri, fileName, mimeType } = photo;
      const made = await apiClient.customizePetPixelAvatarFile({ fileUri, fileName, mimeType, petName });
      await change({ pet: made.pet });
      // Reached only after the upload and the change have succeeded, so a failure leaves the
      // caller's draft name alone.
      onMade();
      setPreview(made.pet);
    });
  }
  return { generating: busy, generate, preview, closePreview: () => setPreview(undefined) };
}
