/*
 * Draws the standard calorie card: the leading figure beside what was eaten, a bar with its ruler,
 * the supplements, and the nutrition part that unfolds. Its pieces take the day's figures from
 * `useDayIntake`, so the card has to be rendered inside `DayIntakeContext`, or they throw. Only
 * the unfolding comes in as props, and the card keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { CardSection } from '../CardSection';
import { DaySupplements } from '../supplements/DaySupplements';
import { useDayIntake } from './dayIntake';
import { HomeMacroSection } from './HomeMacroSection';
import { NutritionToggle } from './NutritionToggle';
import { Ruler } from './Ruler';

export interface CalorieCardProps {
  nutritionExpanded: boolean;
  onToggleNutrition: () => void;
  /** What "展开更多" unfolds. */
  micros: ReactNode;
}

/**
 * `micros` is placed as given, folded or not. The parent has to pass null while
 * `nutritionExpanded` is false.
 */
export function HomeCalorieCard({ nutritionExpanded, onToggleNutrition, micros }: CalorieCardProps) {
  return (
    <Card style={styles.card}>
      <View style={styles.energy}>
        <Leading />
        <View style={styles.side}>
          <Eaten />
          <Targets />
        </View>
      </View>
      <EnergyBar />
      <Ruler />
      <DaySupplements />
      <CardSection>
        <View style={styles.head}>
          <Text strong role="heading">
            营养概览
          </Text>
          <NutritionToggle expanded={nutritionExpanded} onPress={onToggleNutrition} />
        </View>
        <HomeMacroSection />
        {micros}
      </CardSection>
    </Card>
  );
}

/**
 * Grouped for screen readers, which get label, number and unit as one phrase instead of three
 * separate texts.
 */
function Leading() {
  const { energy, leading } = useDayIntake();
  const { width } = useWindowDimensions();
  const { label, value } = leading;
  return (
    <View accessible role="group" aria-label={`${label} ${value} 千卡`} style={styles.leading}>
      <Text size="sm" tone="textSecondary">
        {label}
      </Text>
      <Figure
        value={value}
        unit="kcal"
        size={60}
        tone={energy.over ? 'over' : 'text'}
        style={longFigure(value, width)}
      />
    </View>
  );
}

/**
 * Both numbers are rounded to whole calories once, so the text and its spoken label can't differ:
 * 1249.6 of 2000 is "1250/2000" in both.
 */
function Eaten() {
  const { energy } = useDayIntake();
  const [eaten, target] = [Math.round(energy.current), Math.round(energy.target)];
  return (
    <View accessible role="group" aria-label={`已摄入 ${eaten} 千卡，目标 ${target} 千卡`}>
      <Text tone="textSecondary" numberOfLines={1} style={styles.pair}>
        <Text tone={energy.over ? 'over' : 'text'} style={styles.eaten}>
          {eaten}
        </Text>
        {`/${target}`}
      </Text>
    </View>
  );
}

/**
 * The button is 32 high; the `hitSlop` of 6 on either side makes 44 to touch.
 */
function Targets() {
  const { openTargets } = useDayIntake();
  const palette = usePalette();
  return (
    <Touchable
      label="目标设置"
      onPress={openTargets}
      hitSlop={6}
      style={[styles.target, { borderColor: palette.line }]}
    >
      <Icon name="target" size={14} color={palette.brandText} />
      <Text size="sm" tone="brandText">
        目标设置
      </Text>
    </Touchable>
  );
}

/**
 * Takes its colour from the same `over` flag as the figures above, so they turn together. `Ruler`
 * follows right below and divides the same width.
 */
function EnergyBar() {
  const { energy } = useDayIntake();
  const palette = usePalette();
  return (
    <Bar
      thick
      label="今日热量"
      progress={energy.progress}
      color={energy.over ? palette.over : palette.brand}
      style={styles.bar}
    />
  );
}

/** Beside the button there is less room for it the narrower the phone. */
function longFigure(value: number, width: number) {
  // The longest figures go first, as they also pass the next test: 10000 gets 48 on a phone 390
  // wide and 36 on one of 340.
  if (value > 9999) return { fontSize: width < 345 ? 36 : 48 };
  // Four digits shrink only on a narrow phone, to 54. Otherwise this is false, which sets no style
  // and leaves the size of 60.
  return value > 999 && width < 345 && { fontSize: 54 };
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  energy: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  leading: { flexShrink: 1 },
  side: { alignItems: 'flex-end' },
  pair: { lineHeight: 20, fontFamily: figureFont.regular },
  eaten: { lineHeight: 20, fontFamily: figureFont.strong },
  target: {
    height: 32,
    marginVertical: 12,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  bar: { marginTop: 10 },
});
