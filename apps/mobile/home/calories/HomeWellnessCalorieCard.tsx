/*
 * Draws the wellness form of the calorie card: a round gauge with the leading figure, and beside
 * it the energy eaten, its bar and small columns for the macros. It takes the same props as
 * `HomeCalorieCard`, so the parent can swap one for the other. The figures come from
 * `useDayIntake`, which needs `DayIntakeContext` around the card. Supplements and the part that
 * unfolds follow below.
 */
import { toTenth } from '@velmora/domain';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Circle, Svg } from '../../shared/views/drawing';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { CardSection } from '../CardSection';
import { useHomeColors, wellnessFill } from '../homeColors';
import { DaySupplements } from '../supplements/DaySupplements';
import { useDayIntake } from './dayIntake';
import type { CalorieCardProps } from './HomeCalorieCard';
import type { Macro } from './intakeModel';
import { NutritionToggleText } from './NutritionToggle';

/**
 * The gauge has a fixed width of 122, so on a narrow phone the padding and the gap give way to
 * leave room for the column beside it. The whole heading row is the button here, which is why it
 * holds `NutritionToggleText` and not a second button inside the first.
 */
export function HomeWellnessCalorieCard({ nutritionExpanded, onToggleNutrition, micros }: CalorieCardProps) {
  const narrow = useWindowDimensions().width < 380;
  return (
    <Card style={[styles.card, narrow && styles.narrowCard]}>
      <View style={[styles.day, narrow && styles.narrowDay]}>
        <Gauge />
        <Eaten />
      </View>
      <DaySupplements />
      <CardSection>
        <Touchable
          label="营养概览"
          aria-expanded={nutritionExpanded}
          onPress={onToggleNutrition}
          hitSlop={10}
          style={styles.more}
        >
          <Text strong>营养概览</Text>
          <NutritionToggleText expanded={nutritionExpanded} />
        </Touchable>
        {micros}
      </CardSection>
    </Card>
  );
}

function Eaten() {
  const { energy, macros, openTargets } = useDayIntake();
  const palette = usePalette();
  // Given to the outer text and to the nested one, so that the amount and its target keep one size
  // and line height. Five digits take 12 instead of 13 to stay on the line.
  const sumSize = { fontSize: energy.current > 9999 ? 12 : 13, lineHeight: 20 };
  return (
    <View style={styles.side}>
      <View style={styles.head}>
        <View style={styles.sum}>
          <Text size="sm" tone="textSecondary">
            已摄入
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={[styles.figure, sumSize]}>
            <Text tone={energy.over ? 'over' : 'text'} style={[styles.strong, sumSize]}>
              {Math.round(energy.current)}
            </Text>
            {` / ${Math.round(energy.target)} kcal`}
          </Text>
        </View>
        <Touchable
          label="设置营养目标"
          onPress={openTargets}
          hitSlop={10}
          style={[styles.target, { backgroundColor: palette.soft }]}
        >
          <Icon name="target" size={13} color={palette.brandText} />
          <Text size="xs" strong tone="brandText">
            目标
          </Text>
        </Touchable>
      </View>
      <Bar
        label="今日热量"
        progress={energy.progress}
        color={energy.over ? palette.over : wellnessFill}
        style={styles.bar}
      />
      <View style={styles.macros}>
        {macros.map((macro) => (
          <SmallMacro key={macro.key} macro={macro} />
        ))}
      </View>
    </View>
  );
}

/**
 * Half the stroke of 9 lies outside the radius: 56.5 + 4.5 = 61, just half of the 122 wide
 * drawing. A larger radius or a thicker stroke would be cut off at the edges.
 */
const RADIUS = 56.5;
/**
 * About 355, the full way round; the arc of three quarters is then about 266.
 */
const ROUND = 2 * Math.PI * RADIUS;
/** The bottom quarter stays open. */
const ARC = ROUND * 0.75;

/**
 * The drawing fills the whole view behind the texts, and the top padding of the view brings them
 * down into the ring. It is hidden from screen readers, as the texts already say the figure.
 */
function Gauge() {
  const { energy, leading } = useDayIntake();
  const palette = usePalette();
  const { label, value } = leading;
  // Shared by the track and the fill, so that one lies exactly on the other. A circle's stroke
  // starts at three o'clock and runs clockwise; turned by 135 degrees it starts at the lower left
  // and, 270 degrees on, ends at the lower right, with the opening centred at the bottom.
  const circle = {
    cx: 61,
    cy: 61,
    r: RADIUS,
    fill: 'none',
    strokeWidth: 9,
    strokeLinecap: 'round',
    transform: 'rotate(135 61 61)',
  } as const;
  // The fill is a single dash: a progress of 50 draws about 133 of the 266. Its gap is a full
  // round long, so the dash can't repeat within the circle.
  return (
    <View accessible style={styles.gauge}>
      <Svg width={122} height={122} viewBox="0 0 122 122" style={StyleSheet.absoluteFill} aria-hidden>
        <Circle {...circle} stroke={palette.track} strokeDasharray={[ARC, ROUND - ARC]} />
        <Circle
          {...circle}
          stroke={energy.over ? palette.over : wellnessFill}
          // With nothing eaten, a dot marks where the arc begins.
          strokeDasharray={[Math.max((ARC * energy.progress) / 100, 0.01), ROUND]}
        />
      </Svg>
      <Text size="xs" tone="textSecondary">
        {label}
      </Text>
      <Text
        numberOfLines={1}
        tone={energy.over ? 'over' : 'text'}
        style={[styles.left, value > 9999 && styles.long]}
      >
        {value}
      </Text>
      <Text size="xs" tone="textSecondary" style={styles.figure}>
        kcal
      </Text>
      <Icon name="leaf-fill" size={13} color="#8abc72" style={styles.leaf} />
    </View>
  );
}

/**
 * The target has a line of its own under the amount, so no font size has to be fitted as in
 * `HomeMacroSection`. An excess shows only in the colour of amount and bar, without a frame or a
 * hint.
 */
function SmallMacro({ macro }: { macro: Macro }) {
  const palette = usePalette();
  const { good } = useHomeColors();
  const { key, label, icon, current, target, progress, over } = macro;
  return (
    <View accessible style={styles.macro}>
      <View style={styles.macroName}>
        <Icon name={icon} size={11} color={palette[key]} />
        <Text size="xs" numberOfLines={1}>
          {label}
        </Text>
      </View>
      <Text numberOfLines={1} style={[styles.grams, { color: over ? palette.over : good }]}>
        {toTenth(current)}
      </Text>
      <Text size="xs" tone="textSecondary" numberOfLines={1} style={styles.figure}>
        {`/ ${toTenth(target)}g`}
      </Text>
      <Bar progress={progress} color={over ? palette.over : wellnessFill} label={label} style={styles.thin} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  narrowCard: { padding: spacing.lg },
  day: { flexDirection: 'row', gap: 18 },
  narrowDay: { gap: spacing.md },
  gauge: { width: 122, height: 122, alignItems: 'center', paddingTop: 24 },
  left: { fontSize: 32, lineHeight: 38, fontFamily: figureFont.strong },
  long: { fontSize: 26 },
  leaf: { marginTop: 6 },
  side: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  sum: { flex: 1 },
  figure: { fontFamily: figureFont.regular },
  strong: { fontFamily: figureFont.strong },
  target: {
    height: 26,
    paddingHorizontal: 9,
    borderRadius: 13,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  bar: { marginTop: 6 },
  macros: { flexDirection: 'row', gap: spacing.sm, marginTop: 14 },
  macro: { flex: 1 },
  macroName: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  grams: { fontSize: 15, lineHeight: 20, fontFamily: figureFont.strong },
  thin: { marginTop: 6 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
