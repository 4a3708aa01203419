/*
 * Shows the macros side by side, each with its amount, target and bar. The section first works out
 * what the columns must share, namely one font size and whether a line is kept for an excess, and
 * then hands both to every `MacroColumn`. One macro over its target thus changes the layout of
 * all.
 */
import { clamp, toTenth } from '@velmora/domain';
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Bar } from '../../shared/views/Bar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { colors, figureFont, radius } from '../../shared/views/theme';
import { useHomeColors } from '../homeColors';
import { useDayIntake } from './dayIntake';
import type { Macro } from './intakeModel';

/** Between the frame of what is too much and its words. */
const FRAME = 6;

export function HomeMacroSection() {
  const { macros } = useDayIntake();
  const { divider } = usePalette();
  // Otherwise the figures of the three wouldn't stand on one line.
  const someOver = macros.some(({ over }) => over);
  const { width } = useWindowDimensions();
  // The dividers' margins take 4 × 12 = 48 of the 120, or 4 × 6 = 24 of the 96, so these numbers
  // must follow the styles. At a width of 390 a column gets 90, or 98 - 12 = 86 with a frame.
  const room = (width - (someOver ? 96 : 120)) / 3 - (someOver ? 2 * FRAME : 0);
  const size = Math.min(...macros.map((macro) => fittingSize(macro, room)));
  const line = <View style={[styles.divider, someOver && styles.close, { backgroundColor: divider }]} />;
  return (
    <View style={[styles.row, someOver && styles.framed]}>
      {macros.map((macro, index) => (
        <Fragment key={macro.key}>
          {index > 0 ? line : null}
          <MacroColumn macro={macro} size={size} hintLine={someOver} />
        </Fragment>
      ))}
    </View>
  );
}

/** The figures of the three have one size, in which the longest stands beside its target. */
function fittingSize({ current, target }: Macro, room: number) {
  // Takes off the width of the target first. With a room of 70, "/ 300g" has 6 characters and
  // leaves 70 - 35.4 = 34.6. An amount of 123.4 has 4 digits, and 34.6 / 2.54 gives size 13.
  const left = room - 5.9 * `/ ${toTenth(target)}g`.length;
  const digits = String(toTenth(current)).replace('.', '').length;
  return clamp(Math.floor(left / (0.57 * digits + 0.26)), 11, 18);
}

interface MacroColumnProps {
  macro: Macro;
  size: number;
  /** Keeps a line free for what is too much. */
  hintLine: boolean;
}

/**
 * With 70g of 60g the hint reads "+10g". The other columns keep the same line empty, or their
 * figures would stand higher. The frame comes first among the children so that it lies behind the
 * words.
 */
function MacroColumn({ macro, size, hintLine }: MacroColumnProps) {
  const palette = usePalette();
  const { macroOver, macroOverLine } = useHomeColors();
  const { key, label, icon, current, target, progress, over } = macro;
  // Only the figure and the bar turn red; the icon keeps the colour of its macro.
  const color = over ? colors.homeWarningRed : palette[key];

  return (
    <View accessible style={[styles.macro, over && styles.inFrame]}>
      {over ? (
        <View style={[styles.over, { backgroundColor: macroOver, borderColor: macroOverLine }]} />
      ) : null}
      {hintLine ? (
        <Text size="xs" tone="over" style={styles.hint}>
          {over ? `+${toTenth(current - target)}g` : ''}
        </Text>
      ) : null}
      <View style={styles.title}>
        <Icon name={icon} size={14} color={palette[key]} />
        <Text size="sm" tone="textSecondary">
          {label}
        </Text>
      </View>
      <Text numberOfLines={1} style={[styles.value, { color, fontSize: size }]}>
        {toTenth(current)}
        <Text size="xs" tone="textSecondary" style={styles.goal}>{` / ${toTenth(target)}g`}</Text>
      </Text>
      <Bar progress={progress} color={color} label={label} style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 6 },
  framed: { marginTop: 14 },
  divider: { width: StyleSheet.hairlineWidth, marginHorizontal: 12 },
  close: { marginHorizontal: FRAME },
  macro: { flex: 1 },
  inFrame: { paddingHorizontal: FRAME },
  over: {
    ...StyleSheet.absoluteFill,
    marginVertical: -FRAME,
    borderRadius: radius.sm,
    borderWidth: StyleSheet.hairlineWidth,
  },
  // A browser gives an empty line no height.
  hint: { height: 16, fontFamily: figureFont.strong },
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  value: { marginTop: 3, lineHeight: 24, fontFamily: figureFont.strong },
  goal: { fontFamily: figureFont.regular },
  bar: { marginTop: 4 },
});
