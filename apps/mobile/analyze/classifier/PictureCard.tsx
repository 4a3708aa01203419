/*
 * Shows the picture to be judged, with buttons to remove or change it, or a dashed tile that asks
 * for one. It holds no state: both buttons and the tile only call back, and what is drawn follows
 * from whether a picture is passed in.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { Photo } from '../../shared/device/picker';
import { RemovePhoto } from '../../shared/photos/RemovePhoto';
import { Card } from '../../shared/views/Card';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { PICTURE_HINT } from './topic';

interface PictureCardProps {
  /**
   * Left out as long as nothing has been chosen, which brings up the empty tile.
   */
  picture?: Photo;
  /**
   * Serves both the first choice from the tile and the exchange of a picture already shown.
   */
  onChoose: () => void;
  /**
   * The card goes on showing the picture until its owner passes none.
   */
  onRemove: () => void;
}

export function PictureCard({ picture, onChoose, onRemove }: PictureCardProps) {
  const palette = usePalette();
  // Stands after usePalette, since hooks must run in the same order whether there is a picture or
  // not.
  if (!picture) return <NoPicture onChoose={onChoose} />;
  return (
    <Card style={styles.card}>
      <Image
        source={{ uri: picture.uri }}
        contentFit="cover"
        accessible
        accessibilityLabel="要识别的图片"
        style={[styles.picture, { backgroundColor: palette.soft }]}
      />
      <RemovePhoto label="移除图片" size={28} onPress={onRemove} style={styles.remove} />
      <Touchable label="换一张图片" onPress={onChoose} style={styles.change}>
        <Icon name="retry" size={16} color={palette.brandText} />
        <Text size="sm" tone="brandText">
          换一张图片
        </Text>
      </Touchable>
    </Card>
  );
}

/**
 * The whole tile is one button. The hint is written on it and also given to screen readers as its
 * accessibility hint.
 */
function NoPicture({ onChoose }: Pick<PictureCardProps, 'onChoose'>) {
  const { isDark } = useColorScheme();
  const { line, paper, disc, ink } = isDark ? night : day;
  return (
    <Card style={[styles.card, styles.empty]}>
      <Touchable
        label="上传要识别的图片"
        accessibilityHint={PICTURE_HINT}
        onPress={onChoose}
        style={[styles.tile, { borderColor: line, backgroundColor: paper }]}
      >
        <View style={[styles.plus, { backgroundColor: disc }]}>
          <Icon name="plus" size={22} color={ink} />
        </View>
        <Text strong>上传要识别的图片</Text>
        <Text size="sm" tone="textSecondary" style={styles.hint}>
          {PICTURE_HINT}
        </Text>
      </Touchable>
    </Card>
  );
}

const day = { line: '#ecc08a', paper: '#fffaf2', disc: '#fde8cd', ink: '#a8531a' };
/**
 * The paper is transparent here, so the card's own background shows through; by day the tile has a
 * tint of its own.
 */
const night = { line: '#5c4a33', paper: 'transparent', disc: '#2b2518', ink: '#f0b98a' };

/**
 * card has no bottom padding because the 44 high change button fills that place. The empty tile
 * has no such button, so empty puts the padding back and must come after card in the style list.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.md, paddingBottom: 0 },
  empty: { paddingBottom: spacing.md },
  picture: { height: 180, borderRadius: radius.md },
  remove: { top: spacing.md, right: spacing.md },
  change: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  tile: {
    minHeight: 150,
    padding: spacing.md,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  plus: {
    width: 44,
    height: 44,
    marginBottom: spacing.md,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hint: { textAlign: 'center' },
});
