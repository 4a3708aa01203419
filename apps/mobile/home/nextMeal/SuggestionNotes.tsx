import { Text } from '../../shared/views/Text';

/** On what the suggestions rest, and what they don't know. */
export function SuggestionNotes({ notes }: { notes: string[] }) {
  return [...notes, '当前未使用实时位置，历史记录不表示商家今天有售。'].map((note) => (
    <Text key={note} size="xs" tone="textSecondary">
      {note}
    </Text>
  ));
}
