import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import type { Energy } from '../calories/intakeModel';
import { MonthCalendar } from '../lazyParts';
import { addMonths, dateStrip, monthOf, monthTitle } from './dateModel';
import { DateStrip } from './DateStrip';
import { useWeek } from './useWeek';

interface HomeDateSelectorProps {
  today: string;
  selectedDate: string;
  /** Of the selected day, once it is there. */
  energy?: Energy;
  onSelect: (date: string) => void;
}

export function HomeDateSelector({ today, selectedDate, energy, onSelect }: HomeDateSelectorProps) {
  const palette = usePalette();
  const week = useWeek();
  const [open, setOpen] = useState(false);
  const [followed, setFollowed] = useState(monthOf(selectedDate));
  const [month, setMonth] = useState(followed);
  if (monthOf(selectedDate) !== followed) {
    setFollowed(monthOf(selectedDate));
    setMonth(monthOf(selectedDate));
  }
  const turn = (label: string, icon: 'caret-left-bold' | 'caret-right-bold', months: number) => (
    <Touchable
      label={label}
      onPress={() => setMonth(addMonths(month, months))}
      style={[styles.side, months > 0 && styles.end]}
    >
      <Icon name={icon} size={16} color={palette.textSecondary} />
    </Touchable>
  );

  const title = monthTitle(open ? month : monthOf(selectedDate));
  const cells = dateStrip(today, selectedDate, energy, week);
  const strip = <DateStrip cells={cells} selectedDate={selectedDate} onSelect={onSelect} />;
  return (
    <View style={styles.selector}>
      <View style={styles.bar}>
        {open ? turn('上个月', 'caret-left-bold', -1) : <View style={styles.side} />}
        <Touchable
          label={open ? '收起月历' : '展开月历'}
          spoken={title}
          aria-expanded={open}
          onPress={() => setOpen(!open)}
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
            onPress={() => setOpen(true)}
            style={[styles.side, styles.end]}
          >
            <Text size="sm" tone="textSecondary">
              月历
            </Text>
          </Touchable>
        )}
      </View>
      {open ? (
        <Suspense fallback={strip}>
          <MonthCalendar month={month} selectedDate={selectedDate} onSelect={onSelect} />
        </Suspense>
      ) : (
        strip
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { marginBottom: 12 },
  bar: { height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { height: 44, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 7 },
  side: { width: 60, height: 44, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
});
