/*
 * Draws a tappable pill for each cell it is given and keeps no state of its own. The chosen date
 * comes in as selectedDate and a tap goes out through onSelect, so the highlight moves only once
 * the parent hands the new date back. What is known of a day arrives ready in its cell; Day turns
 * it into colours, a mark for too much and words for a screen reader.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { colors, figureFont } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useHomeColors } from '../homeColors';
import type { DateCell } from './dateModel';

interface DateStripProps {
  cells: DateCell[];
  /**
   * Compared as text with each cell's date, so both need the same 'YYYY-MM-DD' form. A date
   * outside the cells leaves the strip without a highlight.
   */
  selectedDate: string;
  onSelect: (date: string) => void;
}

export function DateStrip({ cells, selectedDate, onSelect }: DateStripProps) {
  return (
    <View style={styles.strip}>
      {cells.map((cell) => (
        <Day key={cell.date} cell={cell} selected={cell.date === selectedDate} onSelect={onSelect} />
      ))}
    </View>
  );
}

interface DayProps {
  cell: DateCell;
  selected: boolean;
  onSelect: (date: string) => void;
}

/** A component of its own, so that a tap draws two days anew and not all seven. */
function Day({ cell, selected, onSelect }: DayProps) {
  const { date, weekday, day, recorded, over } = cell;
  const palette = usePalette();
  const { daySelected, dayUnder } = useHomeColors();
  // The order matters: a day that is over is recorded as well, and has to turn red before the
  // brand colour is considered. Unknown days and days without a meal both get the plain card
  // colour.
  const disc = over ? colors.homeWarningRed : recorded ? colors.brand : palette.card;
  const white = selected || recorded;
  // Three cases, not two: while it is undefined nothing is said, since "暂无" would claim that the
  // day is empty.
  const spoken = recorded === undefined ? '' : `，${recorded ? '已有' : '暂无'}饮食记录`;
  return (
    <Touchable
      label={`${date}，${weekday}${spoken}`}
      spoken={over ? '超出目标' : undefined}
      aria-selected={selected}
      onPress={() => onSelect(date)}
      style={[styles.cell, selected && { backgroundColor: dayUnder }]}
    >
      {selected ? <View style={[styles.selected, { backgroundColor: daySelected }]} /> : null}
      <Text size="xs" tone="textSecondary" strong={selected} style={selected && styles.white}>
        {weekday}
      </Text>
      <View style={[styles.disc, !selected && { backgroundColor: disc }]}>
        <Text style={[selected ? styles.chosenDay : styles.day, white && styles.white]}>{day}</Text>
        {/* Red and green are equally light, and the same to many eyes. */}
        {over ? (
          <View style={[styles.over, { backgroundColor: palette.card }]}>
            <Icon name="caret-up-bold" size={8} color={colors.homeWarningRed} />
          </View>
        ) : null}
      </View>
    </Touchable>
  );
}

/**
 * A disc of 32 in a cell of 44 leaves 6 on each side, which is the strip's negative margin. The
 * mark for too much reaches out by the same 6, just up to where the cell cuts off its content.
 */
const styles = StyleSheet.create({
  // The outer discs end where the cards end.
  strip: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -6 },
  cell: { width: 44, height: 64, borderRadius: 22, alignItems: 'center', paddingTop: 5, overflow: 'hidden' },
  selected: StyleSheet.absoluteFill,
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    marginTop: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  over: {
    position: 'absolute',
    right: -6,
    top: -5,
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
  day: { fontSize: 15, lineHeight: 20, fontFamily: figureFont.medium },
  chosenDay: { fontSize: 18, lineHeight: 24, fontFamily: figureFont.boldDigits },
  white: { color: '#ffffff' },
});
