/*
 * Draws the bar under the chat: a switch for slower, closer thinking, a strip of ready-made
 * questions and the text field with its button. It holds no state of its own; the values come in
 * as props and each change goes back through a callback. Picking a question replaces the whole
 * draft by way of onChange and sends nothing, so it can still be edited. While an answer is being
 * written, the switch and the questions are disabled and the button stops instead of sending, but
 * the field still takes text for the next question.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { KeyboardSpace } from '../../shared/forms/KeyboardSpace';
import { MessageInput } from '../../shared/forms/MessageInput';
import { Toggle } from '../../shared/forms/Toggle';
import { BottomBar } from '../../shared/views/BottomBar';
import { Chip } from '../../shared/views/Chip';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { quickQuestions } from './petChatModel';
import { SendButton } from './SendButton';

/**
 * Whoever uses the bar must pass the changed `value` and `closely` back in, or typing and
 * switching have no effect.
 */
interface QuestionBarProps {
  value: string;
  onChange: (text: string) => void;
  closely: boolean;
  onCloselyChange: (closely: boolean) => void;
  /** There is something to go on asking about. */
  answered: boolean;
  answering: boolean;
  /**
   * Reached from the button and also handed to the field, which doesn't go through the button's
   * disabled state. The receiver therefore has to refuse blank drafts and questions asked during
   * an answer.
   */
  onSend: () => void;
  onStop: () => void;
}

/** Where questions are written, or picked and changed before they are sent. */
export function QuestionBar({
  value,
  onChange,
  closely,
  onCloselyChange,
  answered,
  answering,
  onSend,
  onStop,
}: QuestionBarProps) {
  const palette = usePalette();
  // Blanks alone don't count: a draft of three spaces leaves the send button disabled.
  const ready = Boolean(value.trim());
  return (
    <>
      <BottomBar>
        <View style={styles.column}>
          <View style={styles.thinking}>
            <Icon name="brain" size={18} color={palette.textSecondary} />
            <Text size="sm">深度思考</Text>
            <Text size="sm" tone="textSecondary" style={styles.note}>
              更细致，回复会更慢
            </Text>
            <Toggle label="深度思考开关" on={closely} disabled={answering} onChange={onCloselyChange} />
          </View>
          <ScrollView
            // Other questions begin with the first again.
            key={String(answered)}
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={styles.questions}
            contentContainerStyle={styles.questionRow}
          >
            {quickQuestions(answered).map((question) => (
              <Chip key={question} label={question} disabled={answering} onPress={() => onChange(question)} />
            ))}
          </ScrollView>
          <View style={styles.field}>
            <MessageInput
              keySends
              shortHint
              label="想问伙伴的问题"
              placeholder={
                answered
                  ? '继续问它：微量元素、餐次、明天怎么吃...'
                  : '问它：训练状态、饥饿感、碳水、减脂卡住...'
              }
              maxLength={500}
              value={value}
              onChange={onChange}
              onSend={onSend}
              button={
                answering ? (
                  <SendButton stops onPress={onStop} />
                ) : (
                  <SendButton disabled={!ready} onPress={onSend} />
                )
              }
            />
          </View>
        </View>
      </BottomBar>
      <KeyboardSpace />
    </>
  );
}

/**
 * The strip of questions reaches spacing.lg further out on both sides than the rows around it, and
 * its content is padded by the same amount. The first chip thus lines up with the other rows, yet
 * chips scroll on beyond them; change one value and the other must follow. A ScrollView would
 * otherwise grow to fill spare room, hence the flexGrow of 0.
 */
const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 0 },
  thinking: { height: 32, flexDirection: 'row', alignItems: 'center', gap: 6 },
  note: { flex: 1 },
  questions: { flexGrow: 0, marginHorizontal: -spacing.lg, marginVertical: 2 },
  questionRow: { gap: spacing.sm, paddingHorizontal: spacing.lg, paddingVertical: 6 },
  field: { flexDirection: 'row', gap: spacing.sm },
});
