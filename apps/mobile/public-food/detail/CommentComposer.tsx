/*
 * A sheet for writing a comment with an optional rating, or a reply without one. The parent opens
 * it by passing a writing object and closes it by passing undefined; text and rating are held
 * here, outside the sheet, and so outlast a closing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { StarPicker } from '../../shared/views/Stars';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { ReplyTarget } from './commentsModel';

/** Open for a new comment, or for an answer to somebody. */
export interface Writing {
  /**
   * Its absence makes this a new comment, so an empty object still opens the sheet.
   */
  reply?: ReplyTarget;
}

interface CommentComposerProps {
  writing?: Writing;
  onClose: () => void;
  /**
   * Must reject when sending fails, since a resolved promise clears the text and closes the sheet.
   */
  onSend: (content: string, rating: number, reply?: ReplyTarget) => Promise<void>;
}

/** Keeps what was typed until it is sent, however often it is closed. */
export function CommentComposer({ writing, onClose, onSend }: CommentComposerProps) {
  const [text, setText] = useState('');
  // 0 stands for not rated. Opening a reply resets it during rendering, and the check for a
  // non-zero value keeps that from repeating.
  const [rating, setRating] = useState(0);
  const reply = writing?.reply;
  const { busy, run } = useSaving(reply ? '回复失败' : '评论失败');
  // Whoever answers speaks to a person and judges no food.
  if (reply && rating) setRating(0);

  const send = () =>
    run(async () => {
      // Clearing comes after the await, so a failed send leaves text and rating for another try.
      await onSend(text.trim(), rating, reply);
      setText('');
      setRating(0);
      onClose();
    });
  // Text of blanks alone keeps this button disabled, as the trimmed text decides.
  const action = reply ? '发布回复' : '发表评论';
  return (
    <Sheet
      visible={writing !== undefined}
      title={reply ? `回复 @${reply.nickname}` : '发表评论'}
      closeLabel="关闭评论弹层"
      busy={busy}
      onClose={onClose}
      footer={<AppButton tall label={action} busy={busy} disabled={!text.trim()} onPress={send} />}
    >
      {reply ? null : (
        <View style={styles.rating}>
          <Text size="sm" tone="textSecondary">
            评分（可选）
          </Text>
          <StarPicker label="评分（可选）" value={rating} onChange={setRating} />
        </View>
      )}
      <TextField
        autoFocus
        multiline
        maxLength={500}
        lines={4}
        aria-label={reply ? `回复 ${reply.nickname}` : '评论内容'}
        placeholder={reply ? `回复 @${reply.nickname}...` : '分享你的想法...'}
        editable={!busy}
        value={text}
        onChangeText={setText}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.sm,
  },
});
