/*
 * Lists the notes that notesOf finds in a record, each with an icon, a heading and its text, in
 * one card.
 */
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
  // Without notes there is no card at all, so its top margin goes too and no empty box is left on
  // the page.
  if (!notes.length) return null;
  // Titles are the React keys, so two notes of one record must not share a title.
  return (
    <Card style={styles.card}>
      {notes.map(({ title, icon, text }) => (
        <View key={title} style={styles.note}>
          <Icon name={icon} size={18} color={palette.brandText} />
          <View style={styles.words}>
            <Text size="sm" tone="textSecondary" role="heading">
              {title}
            </Text>
            <Text>{text}</Text>
          </View>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spacing.md, padding: spacing.xl, gap: spacing.md },
  note: { flexDirection: 'row', gap: spacing.md },
  words: { flex: 1 },
});
