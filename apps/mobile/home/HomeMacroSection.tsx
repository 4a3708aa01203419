import { StyleSheet, View } from 'react-native';
import { Bar } from '../shared/Bar';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { Text } from '../shared/Text';
import { colors, figureFont } from '../shared/theme';
import { useHomeColors } from './homeColors';
import { grams, type Macro } from './intakeModel';

export function HomeMacroSection({ macros }: { macros: Macro[] }) {
  // Otherwise the figures of the three wouldn't stand on one line.
  const someOver = macros.some(({ over }) => over);
  return (
    <View style={styles.row}>
      {macros.map((macro, index) => (
        <MacroColumn key={macro.key} macro={macro} first={index === 0} hintLine={someOver} />
      ))}
    </View>
  );
}

function MacroColumn({ macro, first, hintLine }: { macro: Macro; first: boolean; hintLine: boolean }) {
  const palette = usePalette();
  const { macroOver, macroOverLine } = useHomeColors();
  const { key, label, icon, current, target, progress, over } = macro;
  const color = over ? colors.homeWarningRed : palette[key];

  return (
    <View style={[styles.column, !first && { borderColor: palette.divider, borderLeftWidth: 0.5 }]}>
      <View style={[styles.macro, over && { backgroundColor: macroOver, borderColor: macroOverLine }]}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 6, marginHorizontal: -8 },
  column: { flex: 1 },
  macro: { marginHorizontal: 4, paddingHorizontal: 8 },
  hint: { fontFamily: figureFont.strong },
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  value: { fontSize: 18, lineHeight: 24, fontFamily: figureFont.strong },
  goal: { fontFamily: figureFont.regular },
  bar: { marginTop: 7 },
});
