/*
 * Lays out one month as rows of seven days, Monday first, and reports a tap on a day that can be
 * recorded. monthWeeks supplies the dates and isAllowedHomeRecordDate, asked with the current
 * time, decides which of them are open. Which month and day are shown is up to the parent, so
 * turning the page or choosing a day comes back as new props.
 */
import { StyleSheet, View } from 'react-native';
import { useNow } from '../../shared/useClock';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useHomeColors } from '../homeColors';
import { isAllowedHomeRecordDate, monthWeeks } from './dateModel';

interface MonthCalendarProps {
  /** 'YYYY-MM' */
  month: string;
  selectedDate: string;
  /**
   * Called for open days only, as the others are disabled.
   */
  onSelect: (date: string) => void;
}

export default function MonthCalendar({ month, selectedDate, onSelect }: MonthCalendarProps) {
  const palette = usePalette();
  const { daySelected, dayUnder } = useHomeColors();
  const now = useNow();

  const day = (date: string) => {
    // The strip also offers days that are closed here, such as tomorrow. So the selected day can
    // be a closed one: it keeps its highlight and full strength, but can't be tapped.
    const selected = date === selectedDate;
    // On 1 March 2026 this holds for 27 and 28 February and 1 March.
    const allowed = isAllowedHomeRecordDate(date, now);
    return (
      <Touchable
        key={date}
        label={allowed ? date : `${date}，不可选择`}
        aria-selected={selected}
        disabled={!allowed}
        onPress={() => onSelect(date)}
        style={styles.cell}
      >
        <View
          style={[
            styles.disc,
            allowed && { backgroundColor: palette.card },
            selected && { backgroundColor: dayUnder },
          ]}
        >
          {selected ? <View style={[StyleSheet.absoluteFill, { backgroundColor: daySelected }]} /> : null}
          <Text
            style={[styles.day, allowed || selected ? null : styles.closed, selected && styles.chosenDay]}
          >
            {Number(date.slice(8))}
          </Text>
        </View>
      </Touchable>
    );
  };

  // The names have to begin with Monday, as monthWeeks counts its empty cells from there.
  return (
    <View>
      <View style={styles.row}>
        {['一', '二', '三', '四', '五', '六', '日'].map((weekday) => (
          <Text key={weekday} size="xs" tone="textSecondary" style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      {monthWeeks(month).map((week, index) => (
        <View key={`${month} ${index}`} style={styles.row}>
          {Array.from({ length: 7 }, (_, column) => {
            // Undefined before the first of the month, and also past the end of a short last week.
            // February 2026 has 6 + 28 = 34 cells, so its fifth row lacks one. The empty View
            // fills that column; otherwise space-between would pull the remaining days apart.
            const date = week[column];
            return date ? day(date) : <View key={column} style={styles.cell} />;
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * Cell width and margin equal those of the strip, so the columns stay in place when one view
 * replaces the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -6 },
  weekday: { width: 44, textAlign: 'center', marginBottom: 4 },
  cell: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  day: { fontSize: 15, lineHeight: 20, fontFamily: figureFont.medium },
  closed: { opacity: 0.4 },
  chosenDay: { color: '#ffffff', fontFamily: figureFont.strong },
});
