/*
 * Shows one person found by the search, with the one thing that fits the relation: a badge for a
 * friend, a badge for a request already sent, or a button to send one. Friendship is checked
 * first, so it wins if both flags are set.
 */
import type { FoundPerson } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface FoundFriendRowProps {
  person: FoundPerson;
  /**
   * The first row has no line above it, so that lines fall between people and not over the list.
   */
  first: boolean;
  /** This person is being asked. */
  sending: boolean;
  /**
   * Set while a request to anybody in the list is running; a person without an id cannot be asked
   * either.
   */
  disabled: boolean;
  onAdd: () => void;
}

export function FoundFriendRow({ person, first, sending, disabled, onAdd }: FoundFriendRowProps) {
  const palette = usePalette();
  // A missing or blank nickname falls back to a general word, which the avatar and the spoken
  // label use too.
  const name = person.nickname?.trim() || '用户';
  return (
    <View style={styles.row}>
      <Avatar picture={person.avatar} name={name} size={48} />
      <View style={[styles.line, !first && [styles.next, { borderColor: palette.divider }]]}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {person.is_friend ? (
          <Badge label="已添加" />
        ) : person.is_pending ? (
          <Badge label="已发送" />
        ) : (
          <AppButton
            small
            label="加好友"
            spoken={`添加好友${name}`}
            busy={sending}
            disabled={disabled || !person.id}
            onPress={onAdd}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  line: { flex: 1, minWidth: 0, minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  name: { flex: 1 },
});
