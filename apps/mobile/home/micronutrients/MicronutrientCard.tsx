/*
 * Draws one nutrient of the grid: its name, today's amount, the target and a bar towards it.
 * Whether supplements contribute decides the rest. Without them the card is a plain view with a
 * bar in the nutrient's own colour; with them it becomes a button with a badge, and the bar is
 * split by source.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { micronutrientColors } from '../../shared/food/micronutrientColors';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { nutrientAmount, sourceShares, type MicronutrientAmount } from './micronutrientsModel';
import { SourceBar } from './SourceBar';
import { sourceColors } from './sourceColors';

interface MicronutrientCardProps {
  amount: MicronutrientAmount;
  onOpenSources: () => void;
}

/** One that supplements add to opens on a tap and tells how much of it they are. */
export function MicronutrientCard({ amount, onOpenSources }: MicronutrientCardProps) {
  const { isDark } = useColorScheme();
  const narrow = useWindowDimensions().width < 345;
  const { key, label, unit, current, food, supplement, target, progress } = amount;
  const color = micronutrientColors[key];
  const value = nutrientAmount(current);
  // Two hex digits are appended as opacity, so the colours must be of the form `#rrggbb`. `33` is
  // 20%, and the dark scheme's `18` is a little stronger than the light one's `10`.
  const look = [
    styles.card,
    narrow && styles.close,
    { borderColor: `${color}33`, backgroundColor: `${color}${isDark ? '18' : '10'}` },
  ];

  // Values longer than four characters get the smaller font: `12.5` stays large, `120.5` shrinks.
  // Without a target there is nothing to measure against, so only the unit is shown and the bar is
  // left out.
  const content = (
    <>
      <Text size="xs" numberOfLines={1}>
        {label}
      </Text>
      <Text numberOfLines={1} style={[styles.value, value.length > 4 && styles.long, { color }]}>
        {value}
      </Text>
      <Text size="xs" tone="textSecondary" numberOfLines={1} style={[styles.target, narrow && styles.small]}>
        {target > 0 ? `/${nutrientAmount(target)}${unit}` : unit}
      </Text>
      {target > 0 ? (
        <SourceBar
          {...(supplement > 0 ? sourceShares(amount, current, progress) : { food: progress, supplement: 0 })}
          color={supplement > 0 ? undefined : color}
          style={styles.bar}
        />
      ) : null}
    </>
  );
  // Without supplements there are no sources to compare, so the card can't be pressed and
  // `onOpenSources` stays unused.
  if (supplement <= 0) return <View style={look}>{content}</View>;
  return (
    <Touchable
      testID={`home-micro-${key}`}
      label={`${label}今日合计${value}${unit}，食物${nutrientAmount(food)}${unit}，补剂${nutrientAmount(supplement)}${unit}`}
      accessibilityHint="打开营养素来源详情"
      onPress={onOpenSources}
      style={look}
    >
      {content}
      <View style={styles.badge}>
        <Text style={styles.sign}>补</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 78, padding: 7, borderRadius: radius.md, borderWidth: 1 },
  close: { paddingHorizontal: 5 },
  value: { fontSize: 18, lineHeight: 22, fontFamily: figureFont.strong },
  long: { fontSize: 14 },
  target: { fontFamily: figureFont.regular },
  small: { fontSize: 10 },
  bar: { marginTop: 4 },
  badge: {
    position: 'absolute',
    top: 7,
    right: 7,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: sourceColors.supplement,
  },
  sign: { color: '#ffffff', fontSize: 10, lineHeight: 14 },
});
