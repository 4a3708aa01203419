import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import counter from '../../assets/campus/canteen-counter.webp';
import { AppButton } from '../../shared/views/AppButton';
import { Text } from '../../shared/views/Text';
import { palettes, radius, spacing } from '../../shared/views/theme';

/** Its words lie on the picture, and so keep their light colours in the dark. */
export function CanteenBanner({ onAdd }: { onAdd: () => void }) {
  return (
    <View style={styles.banner}>
      <Image
        source={counter}
        contentFit="cover"
        contentPosition="bottom"
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.row}>
        <View style={styles.words}>
          <Text size="xs" strong style={styles.kicker}>
            禾屿校园活动
          </Text>
          <Text size="lg" role="heading" style={styles.ink}>
            禾屿校园食堂计划
          </Text>
        </View>
        <AppButton label="补充菜品" onPress={onAdd} />
      </View>
      {/* As wide as it can be: below its second line lie the dishes. */}
      <Text size="sm" numberOfLines={2} style={styles.text}>
        按你所在省份选择高校，一起补全食堂菜品价格、位置和营养信息
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The picture's own measure.
  banner: { aspectRatio: 895 / 620, borderRadius: radius.lg, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingTop: 10,
    paddingHorizontal: spacing.lg,
  },
  words: { flex: 1 },
  kicker: { color: palettes.light.brandText },
  ink: { color: palettes.light.text },
  text: { color: '#4b5a53', paddingHorizontal: spacing.lg },
});
