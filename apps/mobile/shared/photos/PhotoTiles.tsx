/*
 * Draws a form's photos as square tiles, followed by placeholders for photos that are chosen but
 * not there yet, and an add tile while there is room. The photos belong to the parent: adding,
 * removing and retrying are only reported through callbacks, and the tiles follow from the list
 * that comes back. The only state here is which photo is previewed. The number of placeholders
 * comes from a store shared with the picker.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Icon } from '../views/Icon';
import { Text } from '../views/Text';
import { radius } from '../views/theme';
import { Touchable } from '../views/Touchable';
import { ComingPhoto } from './ComingPhoto';
import { PhotoPreview } from './PhotoPreview';
import { usePhotosComing } from './photosComing';
import { RemovePhoto } from './RemovePhoto';
import type { HeldPhoto } from './usePhotoUploads';

interface PhotoTilesProps {
  photos: HeldPhoto[];
  /**
   * The limit for held photos and placeholders together; the add tile disappears when it is
   * reached.
   */
  most: number;
  /** What a screen reader calls them: "移除第 1 张证据图片". */
  what?: string;
  /**
   * Doesn't follow `what`, unlike the spoken default: with `what` as "证据图片", "添加图片" is shown and
   * "添加证据图片" is spoken.
   */
  addLabel?: string;
  /** What a screen reader says for it. */
  addSpoken?: string;
  addHint?: string;
  /** Nothing can be added or removed while the form is being sent. */
  disabled?: boolean;
  onAdd: () => void;
  /**
   * Can't come from a photo with `fixed`, which carries that word in place of the cross.
   */
  onRemove: (photo: HeldPhoto) => void;
  /** Only for photos that are uploaded from here. */
  onRetry?: (photo: HeldPhoto) => void;
}

/** The photos of a form in squares, three in a row, with a place for the next one. */
export function PhotoTiles({
  photos,
  most,
  what = '图片',
  addLabel = '添加图片',
  addSpoken = `添加${what}`,
  addHint = '可以拍照或从相册选择',
  disabled,
  onAdd,
  onRemove,
  onRetry,
}: PhotoTilesProps) {
  const palette = usePalette();
  // An index into `photos`, counted from 0; undefined while the preview is closed.
  const [previewed, setPreviewed] = useState<number>();
  // Placeholders take only the places that are free: with a limit of 9, 7 photos held and 4
  // coming, 2 are drawn and the add tile is gone. Should more than the limit be held, this is
  // negative, which `Array.from` treats as an empty list, and the sum below equals the limit, so
  // there is no add tile either.
  const coming = Math.min(usePhotosComing(), most - photos.length);
  return (
    <View style={styles.tiles}>
      {photos.map((photo, index) => {
        // Spoken numbers count from 1, while the preview is opened with the index from 0.
        const name = `第 ${index + 1} 张${what}`;
        // 0 counts as uploading, so this compares with undefined. A photo at 0 shows that it is
        // waiting; from 1 on it shows its percentage.
        const uploading = photo.progress !== undefined;
        // A tap retries a failed photo and previews any other, even one still uploading. While the
        // form is disabled only the retry is blocked, so the other photos can still be looked at.
        // Without `onRetry`, tapping a failed photo does nothing.
        return (
          <View key={photo.id} style={styles.place}>
            <Touchable
              label={photo.failed ? `${name}上传失败，重试` : `预览${name}`}
              spoken={uploading ? '正在上传' : undefined}
              aria-busy={uploading}
              disabled={photo.failed && disabled}
              onPress={() => (photo.failed ? onRetry?.(photo) : setPreviewed(index))}
              style={[styles.square, { backgroundColor: palette.soft }]}
            >
              <Image
                source={{ uri: photo.uri }}
                contentFit="cover"
                accessibilityLabel=""
                style={styles.fill}
              />
              {uploading ? (
                <View style={[styles.fill, styles.mask]}>
                  <ActivityIndicator size="small" color="#ffffff" />
                  <Text size="xs" style={styles.onMask}>
                    {photo.progress ? `${photo.progress}%` : '等待上传'}
                  </Text>
                </View>
              ) : null}
              {photo.failed ? (
                <View style={[styles.fill, styles.mask]}>
                  <Icon name="retry" size={20} color="#ffffff" />
                  <Text size="xs" style={styles.onMask}>
                    点按重试
                  </Text>
                </View>
              ) : null}
            </Touchable>
            {photo.fixed ? (
              <View style={styles.word}>
                <Text size="xs" style={styles.onMask}>
                  {photo.fixed}
                </Text>
              </View>
            ) : (
              <RemovePhoto label={`移除${name}`} disabled={disabled} onPress={() => onRemove(photo)} />
            )}
          </View>
        );
      })}
      {Array.from({ length: coming }, (_, index) => (
        <View key={`coming ${index}`} style={styles.place}>
          <ComingPhoto />
        </View>
      ))}
      {photos.length + coming < most ? (
        <View style={styles.place}>
          <Touchable
            label={addSpoken}
            accessibilityHint={addHint}
            disabled={disabled}
            onPress={onAdd}
            style={[
              styles.square,
              styles.add,
              { backgroundColor: palette.soft, borderColor: palette.handle },
            ]}
          >
            <Icon name="image-plus" size={22} color={palette.textSecondary} />
            <Text size="sm" tone="textSecondary">
              {addLabel}
            </Text>
          </Touchable>
        </View>
      ) : null}
      <PhotoPreview
        withEnds
        photos={photos.map(({ uri }) => uri)}
        start={previewed}
        onClose={() => setPreviewed(undefined)}
        label={(number) => `第 ${number} 张${what}`}
      />
    </View>
  );
}

/**
 * Each place has half of this as padding, so two neighbours make 4 + 4 = 8 between their squares.
 * The negative margin of the same half takes the padding back at the outer edges.
 */
const GAP = 8;

/**
 * The word on a fixed photo lies over the tile but lets touches through, so the preview also opens
 * from there.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  place: { width: '33.33%', aspectRatio: 1, padding: GAP / 2 },
  square: { flex: 1, borderRadius: radius.md, overflow: 'hidden' },
  fill: StyleSheet.absoluteFill,
  mask: { backgroundColor: 'rgba(15, 23, 42, 0.5)', alignItems: 'center', justifyContent: 'center', gap: 4 },
  onMask: { color: '#ffffff' },
  word: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 8,
    justifyContent: 'center',
    backgroundColor: 'rgba(71, 82, 78, 0.82)',
    pointerEvents: 'none',
  },
  add: { borderWidth: 1, borderStyle: 'dashed', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
