/*
 * Shows the chosen photos as a grid of squares, followed by placeholders for photos still on their
 * way and by tiles for adding more. Without either kind it shows an invitation to take or pick a
 * photo instead. The photos belong to the parent; adding and removing are passed up through
 * callbacks. The size of the squares is computed from the window's width, and the shape of the
 * adding tiles from how many squares are left in the last row.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Photo } from '../../shared/device/picker';
import { ComingPhoto } from '../../shared/photos/ComingPhoto';
import { usePhotosComing } from '../../shared/photos/photosComing';
import { RemovePhoto } from '../../shared/photos/RemovePhoto';
import type { PhotoSource } from '../../shared/photos/usePhotoPicker';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { MOST_PHOTOS } from './captureModel';

/**
 * Both the size of a square and the count of free squares build on this.
 */
const IN_A_ROW = 3;

interface PhotoCardProps {
  photos: Photo[];
  onAdd: (source: PhotoSource) => void;
  onRemove: (photo: Photo) => void;
  /** Offers the camera beside the library. */
  withCamera: boolean;
  /** The photos belong together, and show it. */
  outlined: boolean;
}

export function PhotoCard({ photos, onAdd, onRemove, withCamera, outlined }: PhotoCardProps) {
  const palette = usePalette();
  const { width } = useWindowDimensions();
  // Placeholders never take more than the places left: with 3 photos and 4 on their way, min(4, 5
  // - 3) shows 2.
  const coming = Math.min(usePhotosComing(), MOST_PHOTOS - photos.length);
  const places = photos.length + coming;
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!places) return <NoPhotos onAdd={onAdd} />;

  // This has to cover all that lies between the window's edges and the squares: the card's own
  // `spacing.md` padding and the space outside it, on both sides. Change it together with the
  // padding in `photos` or the margin around the card.
  const edges = 2 * (spacing.lg + spacing.md) + 2;
  // Takes the gaps between the squares off before dividing. Rounding down matters, because a row
  // wider than the card by a fraction would wrap its last square.
  const side = Math.floor((width - edges - (IN_A_ROW - 1) * spacing.sm) / IN_A_ROW);
  // Free squares in the last row: 4 places give (3 - 1) % 3 = 2, and 2 places give 1. The outer
  // remainder turns a full row into 0 instead of 3, so with 3 places the adding tiles become
  // strips below.
  const freeSquares = (IN_A_ROW - (places % IN_A_ROW)) % IN_A_ROW;
  // The key joins address and index because `withPhotos` doesn't drop duplicates, and two equal
  // addresses alone would clash.
  return (
    <Card style={styles.photos}>
      {photos.map((photo, index) => (
        <View key={`${photo.uri} ${index}`} style={{ width: side, height: side }}>
          <Image
            source={{ uri: photo.uri }}
            contentFit="cover"
            accessible
            accessibilityLabel={`待识别食物图片 ${index + 1}`}
            style={[
              styles.photo,
              { backgroundColor: palette.soft },
              outlined && { borderWidth: 2, borderColor: palette.brand },
            ]}
          />
          <RemovePhoto
            label={`移除第 ${index + 1} 张图片`}
            size={22}
            onPress={() => onRemove(photo)}
            style={styles.remove}
          />
        </View>
      ))}
      {Array.from({ length: coming }, (_, index) => (
        <View key={`coming ${index}`} style={{ width: side, height: side }}>
          <ComingPhoto />
        </View>
      ))}
      {places < MOST_PHOTOS ? (
        <>
          <AddTile
            label="添加"
            spoken="添加食物图片"
            icon="plus"
            side={freeSquares > 0 ? side : undefined}
            onPress={() => onAdd('library')}
          />
          {withCamera ? (
            <AddTile
              label="再拍一张"
              icon="camera"
              side={freeSquares > 1 ? side : undefined}
              onPress={() => onAdd('camera')}
            />
          ) : null}
        </>
      ) : null}
    </Card>
  );
}

/**
 * `spoken` replaces the label for screen readers where the short word says too little by itself.
 */
interface AddTileProps {
  label: string;
  spoken?: string;
  icon: IconName;
  /** Of its square; without one it is a strip below the photos. */
  side?: number;
  onPress: () => void;
}

/**
 * With 2 places one square is free: the library tile fills it and the camera tile, left without
 * `side`, becomes a strip.
 */
function AddTile({ label, spoken = label, icon, side, onPress }: AddTileProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={spoken}
      onPress={onPress}
      style={[
        styles.add,
        { borderColor: palette.handle },
        side ? { width: side, height: side } : styles.addStrip,
      ]}
    >
      <Icon name={icon} size={18} color={palette.textSecondary} />
      <Text size="sm" tone="textSecondary">
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The large area opens the camera at a tap. It is hidden from screen readers and the tab order, so
 * the buttons below must go on offering both sources.
 */
function NoPhotos({ onAdd }: Pick<PhotoCardProps, 'onAdd'>) {
  const palette = usePalette();
  return (
    <Card style={styles.empty}>
      {/* Its words ask for a tap. The button below does the same for those who can't see them. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => onAdd('camera')} style={styles.invitation}>
        <View style={[styles.camera, { backgroundColor: palette.selected }]}>
          <Icon name="camera" size={28} color={palette.brandText} />
        </View>
        <Text strong style={styles.title}>
          点击拍摄/上传食物
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.hint}>
          {`相册上传最多支持 ${MOST_PHOTOS} 张，多图将作为一次识别提交`}
        </Text>
      </Pressable>
      <View style={styles.sources}>
        <AppButton
          label="拍照"
          variant="secondary"
          icon={(color) => <Icon name="camera" size={18} color={color} />}
          onPress={() => onAdd('camera')}
          style={styles.source}
        />
        <AppButton
          label="相册"
          variant="secondary"
          icon={(color) => <Icon name="image" size={18} color={color} />}
          onPress={() => onAdd('library')}
          style={styles.source}
        />
      </View>
    </Card>
  );
}

/**
 * A strip starts at 40% of the width and grows, so two of them share a row and a single one fills
 * it. The remove button reaches 5 beyond the photo's corner, so clipping the square would cut it
 * off.
 */
const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', padding: spacing.md, gap: spacing.sm },
  photo: { width: '100%', height: '100%', borderRadius: radius.md },
  remove: { top: -5, right: -5 },
  add: {
    borderRadius: radius.md,
    borderWidth: 1,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  addStrip: { flexGrow: 1, flexBasis: '40%', height: 40, flexDirection: 'row' },
  empty: { padding: spacing.xl },
  invitation: { alignItems: 'center' },
  camera: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: spacing.md },
  hint: { marginTop: 2, textAlign: 'center' },
  sources: { flexDirection: 'row', gap: spacing.md, marginTop: spacing.lg },
  source: { flex: 1 },
});
