/*
 * Shows how to photograph a packet, as a row of cards that scrolls sideways and snaps from one to
 * the next. The cards come from CASES, and the constants below the component fix their size, their
 * gap and which of them is in the middle at the start. The same numbers feed the snapping, the
 * first scroll position and the styles, so they must be changed together.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import back from '../../assets/packaged/pack-back.png';
import box from '../../assets/packaged/pack-box.png';
import close from '../../assets/packaged/pack-close.png';
import front from '../../assets/packaged/pack-front.png';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, shadow, spacing } from '../../shared/views/theme';

/**
 * The order counts, because USUAL points into this list by index. Titles serve as keys, and the
 * number on a card is the length of its pictures.
 */
const CASES = [
  {
    title: '一张能拍全',
    text: '小包装或盒装侧面信息集中时，一张图拍清品名、净含量和营养表。',
    pictures: [box],
  },
  {
    title: '最常用',
    text: '正面拍品牌、品名、口味；营养表拍能量、蛋白质、脂肪、碳水和钠。',
    pictures: [front, back],
  },
  {
    title: '补拍细节',
    text: '大包装、弯曲或字体小，只补拍看不清的局部，不混入另一种商品。',
    pictures: [front, back, close],
  },
];

/** How many photos a packet needs. The usual case stands in the middle, and its neighbours look in. */
export function ShootingExamples() {
  const palette = usePalette();
  // The first position is set once the content has been measured, since a row without a width
  // can't be scrolled. It is set again whenever the content changes size, as when the window gets
  // another width, and then returns to the usual case.
  const cases = useRef<ScrollView>(null);
  // Space on either side that centres a card. The row reaches the card's edges through its
  // negative margin, so its width is the window less the page padding. With 37 beside, the second
  // card starts at 37 + 292 = 329; scrolled by 292 it stands at 37, with 37 left on its right.
  const beside = (useWindowDimensions().width - 2 * spacing.lg - CASE) / 2;
  return (
    <Card style={styles.card}>
      <CardTitle title="拍摄示例" hint="同一种商品一组照片，信息越集中越好。">
        <Badge large tone="green" label="推荐 2 张" />
      </CardTitle>
      <ScrollView
        ref={cases}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={CASE + GAP}
        decelerationRate="fast"
        onContentSizeChange={() => cases.current?.scrollTo({ x: USUAL * (CASE + GAP), animated: false })}
        contentContainerStyle={{ gap: GAP, paddingHorizontal: beside }}
        style={styles.cases}
      >
        {CASES.map(({ title, text, pictures }, index) => (
          <View
            key={title}
            style={[styles.case, { backgroundColor: index === USUAL ? palette.selected : palette.soft }]}
          >
            <View aria-hidden style={styles.pictures}>
              {pictures.map((picture, place) => (
                <View
                  key={picture}
                  style={[
                    styles.frame,
                    shadow,
                    { backgroundColor: palette.card, left: leftOf(place, pictures.length) },
                  ]}
                >
                  <Image source={picture} accessibilityLabel="" style={styles.picture} />
                </View>
              ))}
            </View>
            <View style={styles.words}>
              <View style={styles.title}>
                <Text style={styles.count}>{pictures.length}</Text>
                <Text size="sm" tone="textSecondary">
                  张
                </Text>
                <Text strong style={styles.name}>
                  {title}
                </Text>
              </View>
              <Text size="sm" tone="textSecondary">
                {text}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.warning}>
        <Icon name="warning" size={18} color={palette.warmText} />
        <Text size="sm" tone="warmText" style={styles.words}>
          请先搜索零食库。若同品牌、同品名、同规格或同净含量已经存在，就不需要重复上传。
        </Text>
      </View>
    </Card>
  );
}

/**
 * Index into CASES of the card that is highlighted and scrolled to first.
 */
const USUAL = 1;
/**
 * A snap step is this width plus the gap, 292. Leaving out the gap would shift each further card
 * by another 8.
 */
const CASE = 284;
const GAP = 8;
const WIDTH = 84;
const FRAME = 50;

/**
 * Spreads the frames over the width, overlapping where they must. One frame is centred at 17, two
 * stand at 0 and 34, three at 0, 17 and 34. A single frame needs its own case, as the general
 * formula would divide 0 by 0.
 */
const leftOf = (place: number, count: number) =>
  count === 1 ? (WIDTH - FRAME) / 2 : (place * (WIDTH - FRAME)) / (count - 1);

/**
 * Must come after the constants, which it reads as the module loads; the component reads them
 * later, when it renders.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  cases: { marginHorizontal: -spacing.xl },
  case: {
    width: CASE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.md,
    borderRadius: radius.md,
  },
  pictures: { width: WIDTH, height: FRAME },
  frame: { position: 'absolute', width: FRAME, height: FRAME, borderRadius: radius.md, padding: 2.5 },
  picture: { flex: 1, borderRadius: 10 },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'baseline' },
  count: { fontFamily: figureFont.strong, fontSize: 18, marginRight: 3 },
  name: { marginLeft: 8 },
  warning: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.lg },
});
