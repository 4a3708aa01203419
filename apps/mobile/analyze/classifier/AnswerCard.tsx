/*
 * Shows the species found in a picture, how sure the finding is, and why. The head, with label,
 * confidence and bird, stands on the warm wash in brown ink; the reasons below keep the card's
 * usual colours. That lower part is left out when there is neither a reason nor evidence.
 */
import type { GooseDuckChickenResult } from '@velmora/client';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSpoken } from '../../shared/device/useSpoken';
import { Card } from '../../shared/views/Card';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Bird } from './Bird';
import { useWarmWash, WarmInk } from './WarmInk';

/**
 * Further signs are cut off without a note: of five, the first three are shown.
 */
const MOST_SIGNS = 3;

export function AnswerCard({ answer }: { answer: GooseDuckChickenResult }) {
  // Read outside WarmInk, so palette.soft behind the signs is that of the surrounding page.
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const wash = useWarmWash();
  const { species, label, confidence, reason, evidence } = answer;
  // The confidence is a fraction of one: 0.876 gives 88%.
  const sure = `置信度 ${Math.round(confidence * 100)}%`;
  useSpoken(`识别结果：${label}，${sure}`);
  return (
    <Card role="status" style={[styles.card, !isDark && styles.warm]}>
      <WarmInk>
        <LinearGradient colors={wash} style={styles.head}>
          <View style={styles.words}>
            <Text size="sm" strong tone="brandText">
              识别结果
            </Text>
            <Text strong numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
              {label}
            </Text>
            <Text size="sm" tone="textSecondary">
              {sure}
            </Text>
          </View>
          <Bird species={species} style={styles.bird} />
        </LinearGradient>
      </WarmInk>
      {reason || evidence.length ? (
        <View style={styles.reasons}>
          {reason ? <Text>{reason}</Text> : null}
          {evidence.length ? (
            <View style={[styles.signs, { backgroundColor: palette.soft }]}>
              {evidence.slice(0, MOST_SIGNS).map((sign) => (
                <Text key={sign} size="sm" tone="textSecondary">{`- ${sign}`}</Text>
              ))}
            </View>
          ) : null}
        </View>
      ) : null}
    </Card>
  );
}

/**
 * The bird is a square of 132 that starts 20 down, and its negative bottom margin keeps it from
 * stretching the head. In a head of the minimum height, 132, it reaches to 152, and overflow hides
 * the last 20.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  warm: { borderColor: '#f3d3a8' },
  head: {
    minHeight: 132,
    paddingLeft: spacing.xl,
    paddingRight: spacing.lg,
    flexDirection: 'row',
    overflow: 'hidden',
  },
  words: { flex: 1, paddingVertical: spacing.lg },
  label: { fontSize: 38, lineHeight: 50 },
  bird: { width: 132, marginTop: 20, marginBottom: -30 },
  reasons: { padding: spacing.xl, gap: spacing.lg },
  signs: { paddingHorizontal: 14, paddingVertical: spacing.md, borderRadius: radius.md, gap: 2 },
});
