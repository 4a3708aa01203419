/*
 * Heads a post with the author's picture and name, the kind of post, its time and a tag if it has
 * one. Picture and words both lead to the author's profile.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '../../shared/dateTexts';
import { Avatar } from '../../shared/people/Avatar';
import { useNow } from '../../shared/useClock';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FeedEntry } from '../feedEntry';
import { feedKind } from '../feedTexts';
import { Tag } from '../Tag';
import { postTag } from './postModel';

/** Who shared it, what and when. */
export function PostHead({ post }: { post: FeedEntry }) {
  const navigation = useNavigation();
  const { author, is_mine, record } = post;
  // The viewer's own post says 我 whatever the nickname. For others a missing or empty nickname
  // becomes 食友.
  const name = is_mine ? '我' : author?.nickname || '食友';
  const userId = author?.id;
  // Stays undefined without an author id, which disables the touch on the words and gives the
  // avatar nothing to call.
  const openAuthor = userId ? () => navigation.navigate('ProfileSettings', { userId }) : undefined;
  // The time of the record itself goes first, and the creation time steps in when it is missing.
  const time = formatDateTime(record.record_time || record.created_at, useNow());
  const tag = postTag(post);
  return (
    <View style={styles.row}>
      <Avatar onGreen size={40} picture={author?.avatar} name={name} onPress={openAuthor} />
      <Touchable
        label={`查看${name}的主页`}
        // The picture beside it says and does the same.
        aria-hidden
        tabIndex={-1}
        disabled={!openAuthor}
        onPress={openAuthor}
        style={styles.words}
      >
        <Text strong numberOfLines={1}>
          {name}
        </Text>
        <Text size="sm" tone="textSecondary" numberOfLines={1}>
          {[feedKind(post), time].filter(Boolean).join(' · ')}
        </Text>
      </Touchable>
      {tag ? <Tag label={tag} /> : null}
    </View>
  );
}

/**
 * The words take the width that avatar and tag leave, and each of their two lines is cut off there
 * instead of wrapping.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, minWidth: 0 },
});
