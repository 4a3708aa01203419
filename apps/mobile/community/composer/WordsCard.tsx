/*
 * Shows the title and body of a post as fields whose text lives with the parent. Each edit sends
 * back only the field that changed.
 */
import { StyleSheet } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { BODY_LENGTH, type CirclePostForm, TITLE_LENGTH } from './circlePostForm';

interface WordsCardProps extends Pick<CirclePostForm, 'title' | 'body'> {
  onChange: (changes: Partial<CirclePostForm>) => void;
  locked: boolean;
  /** Nothing can be published yet. */
  empty: boolean;
}

/**
 * The title's counter takes the text as typed, while `empty` is worked out from trimmed text:
 * three blanks read 3/120 and the hint below the body still stands. `length` counts UTF-16 units,
 * so an emoji can take two or more. An uploaded picture alone also removes the hint, as `empty`
 * covers title, body and pictures together.
 */
export const WordsCard = ({ title, body, onChange, locked, empty }: WordsCardProps) => (
  <Card style={styles.card}>
    <CardTitle title="动态内容">
      <Text size="sm" tone="textSecondary">{`${title.length}/${TITLE_LENGTH}`}</Text>
    </CardTitle>
    <TextField
      label="标题（选填）"
      aria-label="动态标题，可选"
      placeholder="给这条动态起个标题"
      returnKeyType="next"
      maxLength={TITLE_LENGTH}
      editable={!locked}
      value={title}
      onChangeText={(text) => onChange({ title: text })}
    />
    <TextField
      multiline
      counted
      lines={4}
      label="正文"
      aria-label="动态正文"
      placeholder="分享你的饮食心得、运动日常…"
      maxLength={BODY_LENGTH}
      editable={!locked}
      value={body}
      onChangeText={(text) => onChange({ body: text })}
      hint={empty ? '标题、正文或图片至少填写一项' : undefined}
      style={styles.body}
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  body: { marginTop: spacing.md },
});
