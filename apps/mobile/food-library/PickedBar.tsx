/*
 * Sums up the picked foods in a bar at the bottom, with one area that opens them and a button that
 * saves the meal. Counts, totals and pictures are derived from `picked` on each render, so the bar
 * holds no state. The layout gives the text priority and lets the pictures vanish when space runs
 * out.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar } from '../shared/views/BottomBar';
import { usePalette } from '../shared/views/ColorScheme';
import { Spoken } from '../shared/views/SpokenText';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { manualFoodImageUri } from './manualFood';
import { manualFoodTotals, type SelectedManualFood } from './pickedFoods';

interface PickedBarProps {
  picked: SelectedManualFood[];
  saving: boolean;
  onOpen: () => void;
  onSave: () => void;
}

/** The meal so far; a tap opens its foods. */
export function PickedBar({ picked, saving, onOpen, onSave }: PickedBarProps) {
  const palette = usePalette();
  // The totals are rounded for display here, and the resulting strings serve both the visible text
  // and the spoken one.
  const { calories, weight } = manualFoodTotals(picked);
  const energy = `${Math.round(calories)} kcal`;
  const sum = `已选 ${picked.length} 项 · ${energy}`;
  const amount = `共 ${Math.round(weight)}g`;
  // Foods without an image URI drop out before the cut, so the three are the last ones that have a
  // picture. With pictures a, b, c, d this keeps b, c, d, and the reversal below draws d, c, b.
  // Reversing changes the array in place, which is harmless to `picked` because `slice` made a new
  // one.
  const lastPictures = picked.flatMap(({ item }) => manualFoodImageUri(item) ?? []).slice(-3);
  return (
    <BottomBar>
      <Spoken text={sum} />
      <Touchable
        label={`查看已选 ${picked.length} 项食物`}
        spoken={`${energy}，${amount}`}
        onPress={onOpen}
        style={styles.meal}
      >
        <View style={styles.about}>
          <Text strong numberOfLines={1}>
            {sum}
          </Text>
          <Text size="xs" tone="textSecondary" numberOfLines={1}>
            {`${amount} · 点击调整`}
          </Text>
        </View>
        <View style={styles.pictures}>
          {lastPictures.reverse().map((uri, index) => (
            <Image
              key={index}
              source={{ uri }}
              accessibilityLabel=""
              style={[styles.picture, { borderColor: palette.sheet, backgroundColor: palette.soft }]}
            />
          ))}
        </View>
      </Touchable>
      <AppButton tall label="保存本餐" busy={saving} onPress={onSave} style={styles.save} />
    </BottomBar>
  );
}

/**
 * Row, text and pictures share this height, so pictures that wrap start right below the clipped
 * edge. Each 36 point picture overlaps its neighbour by 14, and the padding of 14 offsets the
 * first margin: three take 14 + 3 × 22 = 80 points.
 */
const HEIGHT = 48;

const styles = StyleSheet.create({
  // Pictures that find no room beside the text wrap out of sight.
  meal: {
    flex: 1,
    height: HEIGHT,
    overflow: 'hidden',
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: spacing.md,
  },
  about: { height: HEIGHT, maxWidth: '100%', justifyContent: 'center' },
  pictures: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: 14 },
  picture: { width: 36, height: 36, borderRadius: 18, borderWidth: 2, marginLeft: -14 },
  save: { width: 108 },
});
