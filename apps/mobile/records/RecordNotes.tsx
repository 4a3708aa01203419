import type { FoodRecord } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { notesOf } from './recordModel';

/** What the analysis had to say. */
export function RecordNotes({ record }: { record: FoodRecord }) {
  const palette = usePalette();
  const notes = notesOf(record);
  if (!notes.length) return null;
  return (
    <Card style={styles.card}>
      {notes.map(({ title, icon, text }, index) => (
        <View key={title} style={[styles.note, index > 0 && [styles.next, { borderColor: palette.divider }]]}>
          <View style={styles.head}>
            <Icon name={icon} size={16} color={palette.textSecondary} />
            <Text strong role="heading">
              {title}
            </Text>
          </View>
          <Text>{text}</Text>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spacing.md, paddingHorizontal: spacing.xl, paddingVertical: 4 },
  note: { paddingVertical: spacing.lg, gap: 4 },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
