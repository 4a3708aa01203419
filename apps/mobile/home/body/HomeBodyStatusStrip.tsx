/*
 * Shows the weight, water and exercise of one day as three equal cards in a row. Weight and water
 * are worked out from the summary of `useHomeBody`, while the exercise calories and their retry
 * come from the parent. All three go through `StatusCard`, which decides between a placeholder, a
 * figure and a failed state. A press leads to `onOpen`, or to a new load where the last one
 * failed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Bone } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { colors, figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useHomeColors } from '../homeColors';
import { fixedKilos, signedKilos, waterOn, weightOn } from './bodyModel';
import { useHomeBody } from './useHomeBody';

interface HomeBodyStatusStripProps {
  date: string;
  /**
   * Undefined means not known yet and shows the placeholder; 0 is a real figure and is shown as
   * such.
   */
  exerciseKcal?: number;
  /** Given when the exercise couldn't be loaded. */
  onRetryExercise?: () => void;
  /**
   * Gets the metric of the pressed card. A card that offers a retry doesn't call it.
   */
  onOpen: (metric: 'weight' | 'water' | 'exercise') => void;
}

/** Breaks the line that doesn't fit where one would take a breath. */
const AFTER_COMMA = 58;

export function HomeBodyStatusStrip({
  date,
  exerciseKcal,
  onRetryExercise,
  onOpen,
}: HomeBodyStatusStripProps) {
  const { body, failed, reload } = useHomeBody();
  // Whether this function exists is itself the signal of failure for `StatusCard`, so it must stay
  // undefined while there is a summary to show.
  const retryBody = failed ? () => void reload() : undefined;
  const weight = weightOn(date, body);
  const water = waterOn(date, body);
  return (
    <View style={styles.strip}>
      <StatusCard
        name="体重"
        icon="weight-scale"
        color={colors.brandDark}
        hint={weight.latest ? `上次记录: ${weight.latest.date.slice(5)}` : '记录体重，追踪变化'}
        hintWidth={weight.latest ? undefined : AFTER_COMMA}
        loading={!body}
        onRetry={retryBody}
        onPress={() => onOpen('weight')}
      >
        <Weight {...weight} />
      </StatusCard>
      <StatusCard
        name="喝水"
        icon="drop"
        color={colors.blue}
        hint={`${Math.round(water.progress)}% / 目标 ${water.goal}ml`}
        loading={!body}
        onRetry={retryBody}
        onPress={() => onOpen('water')}
      >
        <StatusFigure value={Math.round(water.total)} unit="ml" />
        <Bar progress={water.progress} color={colors.blue} style={styles.bar} />
      </StatusCard>
      <StatusCard
        name="运动"
        icon="barbell"
        color={colors.warning}
        hint="点击记录运动"
        loading={exerciseKcal === undefined}
        onRetry={onRetryExercise}
        onPress={() => onOpen('exercise')}
      >
        <StatusFigure value={Math.round(exerciseKcal ?? 0)} unit="kcal" />
      </StatusCard>
    </View>
  );
}

/**
 * The change is undefined when no entry precedes the day, and then only the weight is shown. 61.2
 * after 60 gives "+1.2" in the warning tone; a loss or no change, such as "0.0", takes the good
 * colour instead.
 */
function Weight({ latest, change }: ReturnType<typeof weightOn>) {
  const { good } = useHomeColors();
  if (!latest) {
    return (
      <Text strong style={styles.missing}>
        点击记录
      </Text>
    );
  }
  return (
    <View style={styles.weight}>
      <StatusFigure value={fixedKilos(latest.value)} unit="kg" />
      {change === undefined ? null : (
        <Text size="sm" tone="over" style={[styles.change, change <= 0 && { color: good }]}>
          {signedKilos(change)}
        </Text>
      )}
    </View>
  );
}

interface StatusCardProps {
  name: string;
  icon: IconName;
  color: string;
  hint: string;
  /**
   * Narrows the hint so that it breaks into two lines, and lowers the least height of the figure
   * from 48 to 30 to make up for it. The retry text goes without this width.
   */
  hintWidth?: number;
  loading: boolean;
  /** Given when there is no figure to show, nor one on its way. */
  onRetry?: () => void;
  onPress: () => void;
  children: ReactNode;
}

/**
 * A failed first load leaves `loading` true as well, since there is still no summary. `onRetry` is
 * therefore asked first everywhere: for the press, the figure and the hint. The other way round,
 * the placeholder would stay and hide the failure.
 */
function StatusCard({
  name,
  icon,
  color,
  hint,
  hintWidth,
  loading,
  onRetry,
  onPress,
  children,
}: StatusCardProps) {
  // The longest hint fits on one line into a third of the page.
  const fontSize = useWindowDimensions().width < 380 ? 9.5 : 10.5;
  const figure = loading ? <Bone style={styles.bone} /> : children;
  return (
    <Touchable onPress={onRetry ?? onPress} style={styles.place}>
      <Card style={styles.card}>
        <View style={styles.name}>
          <View style={[styles.disc, { backgroundColor: `${color}18` }]}>
            <Icon name={icon} size={14} color={color} />
          </View>
          <Text size="sm">{name}</Text>
        </View>
        <View style={[styles.figure, hintWidth ? styles.word : null]}>
          {onRetry ? <StatusFigure value="--" /> : figure}
        </View>
        <Text
          size="xs"
          tone="textSecondary"
          style={[styles.hint, { fontSize, maxWidth: onRetry ? undefined : hintWidth }]}
        >
          {onRetry ? '未加载，点击重试' : loading ? ' ' : hint}
        </Text>
      </Card>
    </Touchable>
  );
}

/**
 * The length counts the decimal point too: "61.2" has four characters and gets size 22, "100.5"
 * has five and gets 18.
 */
const StatusFigure = ({ value, unit }: { value: string | number; unit?: string }) => (
  <Figure value={value} unit={unit} size={String(value).length > 4 ? 18 : 22} />
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.md },
  place: { flex: 1 },
  card: { flex: 1, minHeight: 121, padding: 10, paddingTop: 13 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  disc: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  figure: { minHeight: 48, marginTop: 6, flexGrow: 1 },
  // Leaves its hint the second line, so that the cards have one height whatever is known.
  word: { minHeight: 30 },
  // On a narrow phone the change takes the free line below.
  weight: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 5 },
  change: { fontFamily: figureFont.strong },
  missing: { lineHeight: 28 },
  bar: { marginTop: 4 },
  hint: { fontFamily: figureFont.regular, marginRight: -6 },
  bone: { width: '70%', height: 20, marginTop: 4 },
});
