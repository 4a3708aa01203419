/*
 * Lets a day be chosen, either from the strip around today or from a month that unfolds in its
 * place. The day itself belongs to useShownDay; kept here are only whether the month is open and
 * which month is leafed to. The figures of the shown day and of the week meet in dateStrip, whose
 * cells feed the strip. MonthBar sits above both views and reports back through callbacks.
 */
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { energyOf } from '../calories/intakeModel';
import { MonthCalendar } from '../lazyParts';
import { useShownDay } from '../shownDay';
import { addMonths, dateStrip, monthOf, monthTitle } from './dateModel';
import { DateStrip } from './DateStrip';
import { useWeek } from './useWeek';

export function HomeDateSelector() {
  const { today, date, day, selectDate } = useShownDay();
  const week = useWeek();
  const [open, setOpen] = useState(false);
  // The month of the shown day as of the last render, kept to notice when that day moves into
  // another month.
  const [followed, setFollowed] = useState(monthOf(date));
  // Leafing changes this one alone. It survives closing, so the calendar opens again where it was
  // left, while the closed bar names the month of the shown day.
  const [month, setMonth] = useState(followed);
  // Setting state while rendering makes React start this component over before its children are
  // drawn, so the old month doesn't flash up. The condition ends it: on the second run both months
  // are equal. Without it the rendering would loop.
  if (monthOf(date) !== followed) {
    setFollowed(monthOf(date));
    setMonth(monthOf(date));
  }

  // Until the day is loaded its energy is undefined, and dateStrip falls back to the week's
  // figures for it.
  const cells = dateStrip(today, date, day && energyOf(day.intakeData), week);
  const strip = <DateStrip cells={cells} selectedDate={date} onSelect={selectDate} />;
  return (
    <View style={styles.selector}>
      <MonthBar month={open ? month : followed} open={open} onOpen={setOpen} onTurn={setMonth} />
      {open ? (
        <Suspense fallback={strip}>
          <MonthCalendar month={month} selectedDate={date} onSelect={selectDate} />
        </Suspense>
      ) : (
        strip
      )}
    </View>
  );
}

interface MonthBarProps {
  month: string;
  open: boolean;
  onOpen: (open: boolean) => void;
  onTurn: (month: string) => void;
}

function MonthBar({ month, open, onOpen, onTurn }: MonthBarProps) {
  const palette = usePalette();
  const title = monthTitle(month);
  // The sign of months decides the side as well as the direction. addMonths carries over the year,
  // so 1 after '2026-12' gives '2027-01'.
  const turn = (label: string, icon: 'caret-left-bold' | 'caret-right-bold', months: number) => (
    <Touchable
      label={label}
      onPress={() => onTurn(addMonths(month, months))}
      style={[styles.side, months > 0 && styles.end]}
    >
      <Icon name={icon} size={16} color={palette.textSecondary} />
    </Touchable>
  );
  // Left and right are 60 wide whether open or closed, which keeps the title in the middle; hence
  // the empty View.
  return (
    <View style={styles.bar}>
      {open ? turn('上个月', 'caret-left-bold', -1) : <View style={styles.side} />}
      <Touchable
        label={open ? '收起月历' : '展开月历'}
        spoken={title}
        aria-expanded={open}
        onPress={() => onOpen(!open)}
        style={styles.month}
      >
        <Text strong>{title}</Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={palette.hint} />
      </Touchable>
      {open ? (
        turn('下个月', 'caret-right-bold', 1)
      ) : (
        <Touchable
          // The month beside it says and does the same.
          aria-hidden
          tabIndex={-1}
          onPress={() => onOpen(true)}
          style={[styles.side, styles.end]}
        >
          <Text size="sm" tone="textSecondary">
            月历
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The buttons are 44 high in a bar of 36, so they stand out by 4 above and below without taking
 * more room.
 */
const styles = StyleSheet.create({
  selector: { marginBottom: 12 },
  bar: { height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { height: 44, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 7 },
  side: { width: 60, height: 44, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
});
