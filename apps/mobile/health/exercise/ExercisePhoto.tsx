/*
 * Shows the photo attached to an exercise that hasn't been sent yet, with the state of its upload
 * in words. The held photo alone decides what appears: a spinner while there is progress, a retry
 * link after a failure, and the remove button in each state.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { HeldPhoto } from '../../shared/photos/usePhotoUploads';
import { usePalette } from '../../shared/views/ColorScheme';
import { IconButton } from '../../shared/views/IconButton';
import { SpokenText } from '../../shared/views/SpokenText';
import { TextLink } from '../../shared/views/TextLink';
import { radius, spacing } from '../../shared/views/theme';

interface ExercisePhotoProps {
  photo: HeldPhoto;
  onRetry: () => void;
  onRemove: () => void;
}

export function ExercisePhoto({ photo, onRetry, onRemove }: ExercisePhotoProps) {
  const { soft } = usePalette();
  // Compared with undefined because a progress of 0 is already an upload. In the text a failure
  // comes before this, so a failed photo never reads as uploading.
  const uploading = photo.progress !== undefined;
  return (
    <View style={[styles.row, { backgroundColor: soft }]}>
      <Image source={{ uri: photo.uri }} contentFit="cover" alt="运动图片" style={styles.picture} />
      <SpokenText size="sm" tone={photo.failed ? 'over' : 'textSecondary'} role="status" style={styles.text}>
        {photo.failed ? '没有传上去' : uploading ? '正在上传…' : '已添加图片'}
      </SpokenText>
      {uploading ? <ActivityIndicator size="small" /> : null}
      {photo.failed ? <TextLink label="重试" onPress={onRetry} /> : null}
      <IconButton icon="close" label="移除运动图片" onPress={onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radius.md,
  },
  picture: { width: 56, height: 56, borderRadius: radius.sm },
  text: { flex: 1 },
});
