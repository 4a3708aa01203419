/*
 * Shows the macros side by side, each with its amount, its target and a bar, parted by hairlines.
 * The section looks at all macros first and tells each column whether to keep a line for the
 * excess, as a column can't know this of its neighbours. A column over its target turns red and
 * gets a tinted field behind it.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bar } from '../shared/Bar';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { Text } from '../shared/Text';
import { colors, figureFont, radius } from '../shared/theme';
import { useHomeColors } from './homeColors';
import { grams, type Macro } from './intakeModel';

/**
 * The dividers go before every column but the first, so three macros get two of them. An empty
 * list leaves an empty row.
 */
export function HomeMacroSection({ macros }: { macros: Macro[] }) {
  const { divider } = usePalette();
  // Otherwise the figures of the three wouldn't stand on one line.
  const someOver = macros.some(({ over }) => over);
  return (
    <View style={styles.row}>
      {macros.map((macro, index) => (
        <Fragment key={macro.key}>
          {index > 0 ? <View style={[styles.divider, { backgroundColor: divider }]} /> : null}
          <MacroColumn macro={macro} hintLine={someOver} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * `hintLine` concerns the whole row and `over` this column alone. With a current amount of 130 and
 * a target of 100, an `over` column shows the 30 too many after a plus sign.
 */
function MacroColumn({ macro, hintLine }: { macro: Macro; hintLine: boolean }) {
  const palette = usePalette();
  const { macroOver, macroOverLine } = useHomeColors();
  // `over` and `progress` come ready from the model and aren't worked out again here.
  const { key, label, icon, current, target, progress, over } = macro;
  // Colours the figure and the bar; the icon keeps the macro's own colour, so that it can still be
  // told apart when over.
  const color = over ? colors.homeWarningRed : palette[key];

  return (
    <View style={styles.macro}>
      {over ? (
        <View style={[styles.over, { backgroundColor: macroOver, borderColor: macroOverLine }]} />
      ) : null}
      {hintLine ? (
        <Text size="xs" tone="over" style={styles.hint}>
          {over ? `+${grams(current - target)}g` : ''}
        </Text>
      ) : null}
      <View style={styles.title}>
        <Icon name={icon} size={14} color={palette[key]} />
        <Text size="sm" tone="textSecondary">
          {label}
        </Text>
      </View>
      <Text numberOfLines={1} style={[styles.value, { color }]}>
        {grams(current)}
        <Text size="xs" tone="textSecondary" style={styles.goal}>{` / ${grams(target)}g`}</Text>
      </Text>
      <Bar progress={progress} color={color} label={label} style={styles.bar} />
    </View>
  );
}

/**
 * The field of `over` is taken out of the layout and reaches 6 beyond its column on each side.
 * Dividers keep 12 clear, so 6 remain between field and hairline; a larger negative margin would
 * eat into that.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 6 },
  divider: { width: StyleSheet.hairlineWidth, marginHorizontal: 12 },
  macro: { flex: 1 },
  over: {
    ...StyleSheet.absoluteFill,
    margin: -6,
    borderRadius: radius.sm,
    borderWidth: StyleSheet.hairlineWidth,
  },
  hint: { fontFamily: figureFont.strong },
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  value: { fontSize: 18, lineHeight: 24, fontFamily: figureFont.strong },
  goal: { fontFamily: figureFont.regular },
  bar: { marginTop: 7 },
});
