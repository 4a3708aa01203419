/*
 * Shows a row for typing the day of a record, with a hint worked out from that day and today. The
 * parent owns the date: typed text goes through dayText to onChange, and the field shows whatever
 * comes back as date.
 */
import { dayText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../shared/forms/TextField';
import { useToday } from '../shared/useClock';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { dayHint } from './recordDate';

/**
 * onChange runs on each edit, not when the field is left, so the parent may get an unfinished date
 * on the way to ten characters.
 */
export function DateRow({ date, onChange }: { date: string; onChange: (date: string) => void }) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <Icon name="calendar" size={18} color={palette.textSecondary} />
      <Text>记录日期</Text>
      <Text size="sm" tone="textSecondary" style={styles.hint}>
        {dayHint(date, useToday())}
      </Text>
      <TextField
        look="bare"
        aria-label="记录日期"
        placeholder="YYYY-MM-DD"
        keyboardType="numbers-and-punctuation"
        maxLength={10}
        value={date}
        onChangeText={(text) => onChange(dayText(text))}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingLeft: 4, marginBottom: -8 },
  hint: { flex: 1 },
  field: { width: 120, marginRight: -4 },
});
