/*
 * Shows the pictures of a post as tiles and lets the user add or remove them. Adding takes three
 * steps: the add tile opens a sheet, the source chosen there goes to the picker, and what the
 * picker returns goes to `pictures.add`. The pictures belong to the upload state passed in; only
 * whether the sheet is open is kept here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PhotoSourceSheet } from '../../shared/photos/PhotoSourceSheet';
import { PhotoTiles } from '../../shared/photos/PhotoTiles';
import { type PhotoSource, usePhotoPicker } from '../../shared/photos/usePhotoPicker';
import type { usePhotoUploads } from '../../shared/photos/usePhotoUploads';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { IMAGES } from './circlePostForm';

interface PicturesCardProps {
  /**
   * The same object that useCirclePost holds, so an upload started here also locks the other cards
   * and the buttons.
   */
  pictures: ReturnType<typeof usePhotoUploads>;
  locked: boolean;
}

export function PicturesCard({ pictures, locked }: PicturesCardProps) {
  const pick = usePhotoPicker({
    quality: 0.86,
    cameraRefused: '请在系统设置中允许澄曜禾屿使用相机后重试。',
  });
  // Opening the sheet picks nothing yet; the picker runs only after a source is chosen.
  const [choosing, setChoosing] = useState(false);
  const { photos, room, uploading } = pictures;
  // `room` is how many more pictures fit, the same number the sheet names, and it is passed on so
  // that the picker knows the limit.
  const add = async (source: PhotoSource) => pictures.add(await pick(source, room));
  return (
    <Card style={styles.card}>
      <CardTitle title="图片" hint={`支持相机或相册，最多 ${IMAGES} 张`}>
        <Text
          size="sm"
          tone="textSecondary"
          aria-label={`已添加 ${photos.length} 张图片，最多 ${IMAGES} 张`}
          style={styles.count}
        >
          <Text size="sm" strong>
            {photos.length}
          </Text>
          {`/${IMAGES}`}
        </Text>
      </CardTitle>
      <PhotoTiles
        photos={photos}
        most={IMAGES}
        what="动态图片"
        addLabel={uploading ? '上传中' : '添加图片'}
        disabled={locked}
        onAdd={() => setChoosing(true)}
        onRemove={pictures.remove}
      />
      <PhotoSourceSheet
        visible={choosing}
        title="添加图片"
        hint="选择拍照，或从相册一次添加多张"
        camera={{ hint: '拍下眼前这一刻' }}
        library={{ hint: `还可以添加 ${room} 张` }}
        onClose={() => setChoosing(false)}
        onChoose={add}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  count: { alignSelf: 'flex-start', lineHeight: 24 },
});
