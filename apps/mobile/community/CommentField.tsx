import { StyleSheet, View } from 'react-native';
import { MessageInput, type MessageInputProps } from '../shared/forms/MessageInput';
import { usePalette } from '../shared/views/ColorScheme';
import { IconButton } from '../shared/views/IconButton';
import { SpokenText } from '../shared/views/SpokenText';
import { Text } from '../shared/views/Text';

interface CommentFieldProps extends Omit<MessageInputProps, 'label' | 'sendLabel' | 'maxLength' | 'short'> {
  label?: string;
  /** Whom the words are for, such as "回复 小满", with a way out. */
  to?: { text: string; closeLabel: string; onClose: () => void };
  error?: string;
}

/** Where a comment or an answer is written. It lies in a `BottomBar` or on a card of its own. */
export function CommentField({ to, error, label = '发表评论', ...input }: CommentFieldProps) {
  const palette = usePalette();
  return (
    <View style={styles.field}>
      {to ? (
        <View style={styles.head}>
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.to}>
            {to.text}
          </Text>
          <IconButton
            icon="close"
            size={16}
            label={to.closeLabel}
            disabled={input.sending}
            onPress={to.onClose}
            style={styles.close}
          />
        </View>
      ) : null}
      {error ? (
        <SpokenText size="sm" style={[styles.error, { color: palette.danger }]}>
          {error}
        </SpokenText>
      ) : null}
      <View style={styles.row}>
        <MessageInput short label={label} sendLabel="发送评论" maxLength={500} {...input} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1 },
  head: { height: 32, marginTop: -6, flexDirection: 'row', alignItems: 'center' },
  to: { flex: 1 },
  // Its sign ends above the send button's edge.
  close: { height: 44, marginRight: -14 },
  error: { marginBottom: 6 },
  row: { flexDirection: 'row', gap: 12 },
});
