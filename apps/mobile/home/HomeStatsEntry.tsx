/*
 * A card in the brand colour, touchable as a whole, that leads to the diet statistics. Where it
 * leads is up to the caller: `DayCards` passes the same `openDay` that opens all meals of the day.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { colors, radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

export function HomeStatsEntry({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.disc}>
        <Icon name="chart-bar" size={20} color="#ffffff" />
      </View>
      <View style={styles.words}>
        <Text strong style={styles.white}>
          查看饮食统计
        </Text>
        <Text size="sm" style={styles.white}>
          了解您的饮食趋势和营养分析
        </Text>
      </View>
      <Icon name="caret-right-bold" size={16} color="#ffffff" />
    </Touchable>
  );
}

/**
 * Background and white are fixed and don't come from the palette, so the card looks alike in every
 * mode. The disc's radius is half its side, 20 of 40, which makes it round.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 32,
    padding: spacing.lg,
    borderRadius: radius.lg,
    backgroundColor: colors.brand,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { flex: 1 },
  white: { color: '#ffffff' },
});
