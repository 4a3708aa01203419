/*
 * Shows the food's photos and lets the user add, remove or retry them. The add tile opens
 * PhotoSourceSheet, the source chosen there goes to the picker, and what was picked goes to
 * `photos.add`. Only the sheet's visibility is kept here; the photos belong to `sharing`.
 */
import { useState } from 'react';
import { PhotoSourceSheet } from '../../shared/photos/PhotoSourceSheet';
import { PhotoTiles } from '../../shared/photos/PhotoTiles';
import { usePhotoPicker } from '../../shared/photos/usePhotoPicker';
import { FormCard } from './FormCard';
import type { FoodSharing } from './useFoodSharing';

export function PhotosCard({ sharing: { photos, most, isCampus, busy } }: { sharing: FoodSharing }) {
  const [choosing, setChoosing] = useState(false);
  // `pick` is later given `photos.room`, the same number that the sheet's hint shows.
  const pick = usePhotoPicker({
    quality: 0.86,
    cameraRefused: '请在系统设置中允许使用相机，或从相册选择图片。',
  });
  const what = isCampus ? '菜品图片' : '食物图片';
  return (
    <FormCard required title={what} meta={`${photos.photos.length}/${most}`}>
      <PhotoTiles
        photos={photos.photos}
        most={most}
        what={what}
        addLabel="添加"
        disabled={busy}
        onAdd={() => setChoosing(true)}
        onRemove={photos.remove}
        onRetry={photos.retry}
      />
      <PhotoSourceSheet
        visible={choosing}
        title={`添加${what}`}
        camera={{ hint: '现在拍一张' }}
        library={{ hint: `还可以选择 ${photos.room} 张` }}
        onClose={() => setChoosing(false)}
        onChoose={async (source) => photos.add(await pick(source, photos.room))}
      />
    </FormCard>
  );
}
