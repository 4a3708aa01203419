/*
 * Shows the name of a score's band on a tinted pill. The words come from the score and the tint
 * from the tone, so the two are chosen independently.
 */
import { StyleSheet, View } from 'react-native';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { bandTint } from './directionLook';
import { bandOf } from './scores';

interface BandBadgeProps {
  score: number;
  /** Its colour, which may say something else than the score. */
  tone: string | undefined;
}

/**
 * A missing or unknown tone gets the neutral tint from bandTint, whatever the label says.
 */
export function BandBadge({ score, tone }: BandBadgeProps) {
  const { isDark } = useColorScheme();
  return (
    <View style={[styles.badge, { backgroundColor: bandTint(tone, isDark) }]}>
      <Text size="sm" strong>
        {bandOf(score).label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { height: 26, paddingHorizontal: 11, borderRadius: 13, justifyContent: 'center', flexShrink: 0 },
});
