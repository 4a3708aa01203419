/*
 * Shows the picture of an exercise log together with the buttons that change it. All state lives
 * in the picture object handed in: the card reads shown and uploading from it and calls its pick
 * and remove. Without a picture the stage is left out and just the button for adding one remains.
 * During an upload the picture stays in view beneath a dark mask with a spinner.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { RemovePhoto } from '../../shared/photos/RemovePhoto';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import type { useStoredPicture } from './useStoredPicture';

interface PictureCardProps {
  /**
   * Any object of this shape fits, such as the picture of useExerciseChanges, whose remove also
   * marks the description as left.
   */
  picture: ReturnType<typeof useStoredPicture>;
  /**
   * Holds back both removing and picking. An upload holds back picking alone, so a picture can be
   * taken away while it is still on its way.
   */
  disabled: boolean;
}

export function PictureCard({ picture, disabled }: PictureCardProps) {
  const { soft } = usePalette();
  const { shown, uploading } = picture;
  return (
    <Card style={styles.card}>
      <CardTitle title="运动图片">
        <Text size="sm" tone="textSecondary">
          选填
        </Text>
      </CardTitle>
      {shown ? (
        <View style={[styles.stage, { backgroundColor: soft }]}>
          <Image source={{ uri: shown.uri }} contentFit="cover" alt="当前运动图片" style={styles.picture} />
          {uploading ? (
            <View style={styles.mask}>
              <ActivityIndicator color="#ffffff" />
            </View>
          ) : null}
          <RemovePhoto label="移除运动图片" disabled={disabled} onPress={picture.remove} />
        </View>
      ) : null}
      <AppButton
        variant="plain"
        label={uploading ? '正在上传' : shown ? '更换图片' : '从相册添加'}
        spoken={shown ? '更换运动图片' : '添加运动图片'}
        icon={(color) => <Icon name="image-plus" size={18} color={color} />}
        disabled={disabled || uploading}
        onPress={picture.pick}
      />
    </Card>
  );
}

/**
 * The stage needs its fixed height because the picture fills it with flex, and its hidden overflow
 * cuts picture and mask to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  stage: { height: 190, borderRadius: radius.md, overflow: 'hidden', marginBottom: spacing.md },
  picture: { flex: 1 },
  mask: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(15, 23, 42, 0.5)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
