/*
 * Shows the squares for the angles side by side, where the person takes, picks, replaces or
 * removes a photo. The card holds no photos itself: taps go up through onPick and onRemove with
 * the index of the angle, and the outcome comes back in photos. What it does remember is the angle
 * last tapped, because the number of photos under way does not tell which square they belong to.
 * Angle draws a single square with its texts and buttons, and leaves the index to the card.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Photo } from '../../shared/device/picker';
import { ComingPhoto } from '../../shared/photos/ComingPhoto';
import { usePhotosComing } from '../../shared/photos/photosComing';
import { RemovePhoto } from '../../shared/photos/RemovePhoto';
import type { PhotoSource } from '../../shared/photos/usePhotoPicker';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { angles, isAskedFor, type AnglePhotos } from './angles';

interface AnglesCardProps {
  photos: AnglePhotos;
  /**
   * The index is the place in angles, 0 for the one from above and 1 for the slanted one, and
   * photos is read by the same index.
   */
  onPick: (index: number, source: PhotoSource) => void;
  onRemove: (index: number) => void;
  /** The angles that an earlier round wants again; missing outside a session. */
  askedFor?: string[];
}

export function AnglesCard({ photos, onPick, onRemove, askedFor }: AnglesCardProps) {
  // Set before onPick is called, so that the right square is already known when a photo starts to
  // come. It is not reset afterwards; it has no effect while nothing is coming.
  const [picked, setPicked] = useState<number>();
  // Taken together with picked, this puts the placeholder in one square. The test of askedFor
  // against undefined below is needed as well: isAskedFor treats a missing list like an empty one
  // and would mark both angles outside a session.
  const isComing = usePhotosComing() > 0;
  return (
    <Card style={styles.card}>
      <CardTitle title="双角度照片" hint="同一餐分别拍完整俯拍和约 45° 斜拍">
        {askedFor ? <Badge label="继续会话" tone="green" /> : null}
      </CardTitle>
      <View style={styles.angles}>
        {angles.map((angle, index) => (
          <Angle
            key={angle.role}
            number={index + 1}
            angle={angle}
            photo={photos[index]}
            coming={isComing && picked === index}
            asked={askedFor !== undefined && isAskedFor(angle.role, askedFor)}
            onPick={(source) => {
              setPicked(index);
              onPick(index, source);
            }}
            onRemove={() => onRemove(index)}
          />
        ))}
      </View>
      <Text size="sm" tone="textSecondary">
        两张必须是同一餐，且不能重复使用同一图片。
      </Text>
    </Card>
  );
}

interface AngleProps {
  number: number;
  angle: (typeof angles)[number];
  /**
   * Missing while the square is empty, which also changes the button texts from retaking and
   * replacing to taking and choosing.
   */
  photo?: Photo;
  coming: boolean;
  /**
   * Stays true once the photo is there; the views below check for the photo themselves.
   */
  asked: boolean;
  onPick: (source: PhotoSource) => void;
  onRemove: () => void;
}

/**
 * The square has three states, tried in this order: a photo on its way, a photo, nothing. A coming
 * photo therefore hides the one it is about to replace.
 */
function Angle({ number, angle, photo, coming, asked, onPick, onRemove }: AngleProps) {
  const palette = usePalette();
  // The border stands out just while a wanted angle is still empty.
  const line = asked && !photo ? palette.fat : palette.handle;
  return (
    <View style={styles.angle}>
      {coming ? (
        <View style={styles.square}>
          <ComingPhoto />
        </View>
      ) : photo ? (
        <View style={styles.square}>
          <Image
            source={{ uri: photo.uri }}
            contentFit="cover"
            accessible
            accessibilityLabel={angle.spoken}
            style={[styles.photo, { backgroundColor: palette.soft }]}
          />
          <RemovePhoto label={angle.remove} size={22} onPress={onRemove} style={styles.remove} />
        </View>
      ) : (
        <View style={[styles.square, styles.missing, { borderColor: line }]}>
          <Icon name="camera" size={24} color={palette.hint} />
          {asked ? (
            <Badge label="需补拍" tone="amber" />
          ) : (
            <Text size="xs" tone="textSecondary">
              尚未选择这个角度
            </Text>
          )}
        </View>
      )}
      <Text strong numberOfLines={1} style={styles.title}>{`${number} ${angle.title}`}</Text>
      <Text size="xs" tone="textSecondary" style={styles.hint}>
        {angle.hint}
      </Text>
      <View style={styles.buttons}>
        <AppButton
          label={photo ? '重拍' : '拍照'}
          spoken={`${photo ? '重拍' : '拍照'}：${angle.title}`}
          variant="secondary"
          onPress={() => onPick('camera')}
          style={styles.button}
        />
        <AppButton
          label={photo ? '替换' : '相册'}
          spoken={`${photo ? '替换' : '相册'}：${angle.title}`}
          variant="secondary"
          onPress={() => onPick('library')}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The square keeps its aspect ratio in each of its states, so the texts below do not jump when a
 * photo arrives or goes.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  angles: { flexDirection: 'row', gap: spacing.md, marginBottom: spacing.md },
  angle: { flex: 1 },
  square: { aspectRatio: 1 },
  photo: { width: '100%', height: '100%', borderRadius: radius.md },
  missing: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
  remove: { top: -5, right: -5 },
  title: { marginTop: spacing.sm },
  // The buttons of both angles stand at one height, also where one hint takes two lines.
  hint: { flexGrow: 1 },
  buttons: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.sm },
  button: { flex: 1, paddingHorizontal: 2 },
});
