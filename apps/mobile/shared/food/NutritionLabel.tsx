/*
 * Draws an editable nutrition table: a dark band with the basis on top, and below it the other
 * figures in two columns. The parent owns the values and errors; each edit goes through
 * decimalText to the cell's onChange, and leaving a field calls its onLeave. Only the focus
 * highlight is kept here, in each Cell.
 */
import { decimalText } from '@velmora/domain';
import { useState, type Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useColorScheme, usePalette } from '../views/ColorScheme';
import { SpokenText } from '../views/SpokenText';
import { Text } from '../views/Text';
import { figureFont, radius } from '../views/theme';

/**
 * One field of the table, used for the band as well as for the grid.
 */
interface LabelCell {
  key: string;
  label: string;
  /**
   * Text rather than a number, so that a half-typed figure can stand as it is.
   */
  value: string;
  placeholder?: string;
  /** What is wrong with the value. */
  error?: string;
  onChange: (text: string) => void;
  /**
   * Called when the field loses focus, whether or not its text has changed.
   */
  onLeave: () => void;
  ref?: Ref<TextInput>;
}

interface NutritionLabelProps {
  /** The grams that all other figures are about. */
  basis: LabelCell;
  /**
   * Filled row by row, left before right. Each key must be unique and differ from 'empty', which
   * the filler place uses.
   */
  cells: LabelCell[];
}

/** Drawn like the table on the packet, so that one copies line by line. */
export function NutritionLabel({ basis, cells }: NutritionLabelProps) {
  const palette = usePalette();
  // An odd last one leaves a place that stays empty.
  const places = cells.length % 2 ? [...cells, undefined] : cells;
  // Lines are drawn only between places: from index 2 on above, and at odd indexes on the left.
  // Five cells make six places, so the filler at index 5 gets both lines and the grid stays whole.
  return (
    <View>
      <View style={[styles.frame, { borderColor: palette.text, backgroundColor: palette.card }]}>
        <View style={[styles.band, { backgroundColor: basis.error ? palette.over : palette.text }]}>
          <Text size="sm" style={[styles.bandLabel, { color: palette.card }]}>
            {basis.label}
          </Text>
          <Figure cell={basis} ink={palette.card} style={styles.bandInput} />
        </View>
        <View style={styles.cells}>
          {places.map((cell, index) => (
            <View
              key={cell?.key ?? 'empty'}
              style={[
                styles.cell,
                { borderColor: palette.line },
                index > 1 && styles.below,
                index % 2 === 1 && styles.right,
              ]}
            >
              {cell ? <Cell cell={cell} /> : null}
            </View>
          ))}
        </View>
      </View>
      {basis.error ? (
        <View style={styles.belowFrame}>
          <Problem text={basis.error} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * An error colours the cell even while it has the focus, because its style comes later in the
 * list. The message stands in the flow below the input, so the cell grows with it.
 */
function Cell({ cell }: { cell: LabelCell }) {
  const palette = usePalette();
  const [focused, setFocused] = useState(false);
  return (
    <View
      style={[
        styles.fill,
        focused && { backgroundColor: palette.selected },
        cell.error && { backgroundColor: palette.overSurface },
      ]}
    >
      <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.label}>
        {cell.label}
      </Text>
      <Figure
        cell={cell}
        ink={cell.error ? palette.over : palette.text}
        onFocusChange={setFocused}
        style={styles.input}
      />
      {cell.error ? <Problem text={cell.error} /> : null}
    </View>
  );
}

interface FigureProps {
  cell: LabelCell;
  ink: string;
  /**
   * Left out for the band, which doesn't change its look on focus.
   */
  onFocusChange?: (focused: boolean) => void;
  style: object;
}

/**
 * The text field shared by band and grid. Font scaling is off because the heights are fixed:
 * larger figures would be cut off or run into the label.
 */
function Figure({ cell, ink, onFocusChange, style }: FigureProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  return (
    <TextInput
      ref={cell.ref}
      aria-label={cell.label}
      aria-invalid={Boolean(cell.error)}
      value={cell.value}
      placeholder={cell.placeholder}
      placeholderTextColor={palette.hint}
      keyboardType="decimal-pad"
      keyboardAppearance={isDark ? 'dark' : 'light'}
      maxLength={9}
      allowFontScaling={false}
      maxFontSizeMultiplier={1}
      selectionColor={palette.brand}
      onChangeText={(text) => cell.onChange(decimalText(text))}
      onFocus={() => onFocusChange?.(true)}
      onBlur={() => {
        // The highlight goes before the parent hears of the leaving.
        onFocusChange?.(false);
        cell.onLeave();
      }}
      style={[styles.figure, { color: ink }, style]}
    />
  );
}

const Problem = ({ text }: { text: string }) => (
  <SpokenText size="xs" tone="over" style={styles.problem}>
    {text}
  </SpokenText>
);

/**
 * The label lies over the input, whose top padding of 28 keeps the figure clear of it; with 8
 * below, 28 of the 64 are left for the figure. Change these together.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1.5, borderRadius: radius.sm, overflow: 'hidden' },
  belowFrame: { marginTop: 6 },
  band: { height: 44, flexDirection: 'row', alignItems: 'center' },
  bandLabel: { paddingLeft: 12 },
  bandInput: { flex: 1, height: 44, paddingHorizontal: 12, textAlign: 'right' },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', minHeight: 64 },
  below: { borderTopWidth: 1 },
  right: { borderLeftWidth: 1 },
  fill: { flex: 1 },
  label: { position: 'absolute', top: 9, left: 12, right: 8 },
  // The whole cell takes the tap.
  input: { height: 64, paddingTop: 28, paddingBottom: 8, paddingHorizontal: 12 },
  figure: {
    width: '100%',
    minWidth: 0,
    fontFamily: figureFont.strong,
    fontSize: 18,
    // With a browser's own style the ring is drawn whatever its width.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  problem: { paddingHorizontal: 12, paddingBottom: 6 },
});
