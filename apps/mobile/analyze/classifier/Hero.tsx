/*
 * Introduces the goose, duck or chicken question with a short text and the three birds side by
 * side, in brown ink on the warm wash.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Bird } from './Bird';
import { TOPIC } from './topic';
import { useWarmWash, WarmInk } from './WarmInk';

export function Hero() {
  const wash = useWarmWash();
  return (
    <WarmInk>
      <LinearGradient colors={wash} style={styles.hero}>
        <Text size="sm" strong tone="brandText">{`${TOPIC}热点识别`}</Text>
        <Text size="xl" role="heading">
          鹅腿、鸭腿，还是鸡腿？
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.words}>
          上传一张图片，禾屿会用专项识别流程，只围绕鹅 / 鸭 / 鸡做判断。
        </Text>
        <View style={styles.birds}>
          <Bird species="goose" style={styles.bird} />
          <Bird species="duck" style={[styles.bird, styles.lower]} />
          <Bird species="chicken" style={[styles.bird, styles.lower]} />
        </View>
      </LinearGradient>
    </WarmInk>
  );
}

/**
 * The row of birds is 90 high, while each bird is a square up to 112 wide. At that width the goose
 * runs 22 past the bottom and the two lower ones 34, and the hero's hidden overflow cuts them off.
 * Aligning them to the top keeps their heads in view.
 */
const styles = StyleSheet.create({
  hero: {
    paddingTop: spacing.lg,
    paddingHorizontal: spacing.xl,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  words: { marginTop: 4, maxWidth: 240 },
  birds: {
    height: 90,
    marginTop: spacing.lg,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  bird: { flex: 1, maxWidth: 112 },
  lower: { marginTop: 12 },
});
