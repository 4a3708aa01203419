/*
 * Draws one entry of the feed as a card: author, words, pictures, figures, actions and the first
 * comments. The texts are worked out from the entry and its record before drawing, and parts that
 * come out empty are left out. The card changes nothing itself; taps go to `CardHandlers` together
 * with the entry, and the owner of the feed decides what opens.
 */
import type { CommunityComment } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { photosOf } from '../../shared/photos/photosOf';
import { useNow } from '../../shared/useClock';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FeedEntry } from '../feedEntry';
import { feedKind, feedTag, feedTitle, formatFeedTime } from '../feedTexts';
import { CommentPreview } from './CommentPreview';
import { FeedCardActions } from './FeedCardActions';
import { FeedFigures } from './FeedFigures';
import { FeedImageGallery } from './FeedImageGallery';

/** What can be done from a card. One object for all of them, so that an unchanged card isn't drawn again. */
export interface CardHandlers {
  onOpen: (entry: FeedEntry) => void;
  onOpenAuthor: (entry: FeedEntry) => void;
  /** Does it for whoever is signed in, and leads others there. */
  needsUser: (action: () => void) => void;
  /**
   * Without `reply` the entry itself is commented on, with it that comment is answered.
   */
  onComment: (entry: FeedEntry, reply?: CommunityComment) => void;
  /**
   * `index` counts within `images`, the same list the card has drawn.
   */
  onPreviewImages: (entry: FeedEntry, images: string[], index: number) => void;
  onManage: (entry: FeedEntry) => void;
}

interface CommunityFeedCardProps {
  entry: FeedEntry;
  handlers: CardHandlers;
  /** It is being deleted or reported. */
  busy: boolean;
}

export function CommunityFeedCard({ entry, handlers, busy }: CommunityFeedCardProps) {
  const { record, author, is_mine, target_type } = entry;
  // Own entries say "我", but the avatar below still gets the nickname first and this name only in
  // its absence.
  const name = is_mine ? '我' : author?.nickname || '食友';
  const title = feedTitle(entry);
  // Circle posts keep their words in `body`, all other kinds in `insight`. Missing words stay
  // undefined.
  const words = (target_type === 'circle_post' ? record.body : record.insight)?.trim();
  // The title may already be these words: a post "好吃" whose title is also "好吃" shows them once, as
  // the title.
  const body = words === title ? undefined : words;
  // `record_time` goes before `created_at`, which steps in when the former is missing or empty.
  const time = formatFeedTime(record.record_time || record.created_at, useNow().getTime());
  // An empty part is dropped together with its dot, so a card without a time shows just the kind.
  // The same text is spoken with the author's button.
  const about = [feedKind(entry), time].filter(Boolean).join(' · ');
  // Exercise never shows pictures, even if its record has paths. For the others the list also
  // serves as the gallery's key, so changed paths start the gallery anew.
  const images =
    target_type === 'exercise_log'
      ? []
      : photosOf({ image_paths: record.image_paths, image_path: record.image_path });
  const tag = feedTag(entry);
  // Shared by the words, the gallery and the way to all comments, so the three lead to the same
  // place.
  const open = () => handlers.onOpen(entry);
  // `busy` only fades the card here; `FeedCardActions` gets it as well and turns its buttons off.
  // Opening the entry stays possible.
  return (
    <Card role="article" style={[styles.card, busy && styles.busy]}>
      <View style={styles.head}>
        <Touchable
          label={`查看${name}的主页`}
          spoken={about}
          hitSlop={4}
          onPress={() => handlers.onOpenAuthor(entry)}
          style={styles.author}
        >
          <Avatar picture={author?.avatar} name={author?.nickname || name} size={40} />
          <View style={styles.names}>
            <Text strong numberOfLines={1}>
              {name}
            </Text>
            <Text size="xs" tone="textSecondary" numberOfLines={1}>
              {about}
            </Text>
          </View>
        </Touchable>
        {tag ? <Badge label={tag} /> : null}
      </View>

      <Touchable
        label="查看动态详情"
        spoken={[title, body].filter(Boolean).join('，')}
        onPress={open}
        style={styles.words}
      >
        {title ? <Text numberOfLines={2}>{title}</Text> : null}
        {body ? (
          <Text size="sm" tone="textSecondary" numberOfLines={3}>
            {body}
          </Text>
        ) : null}
      </Touchable>

      {images.length ? (
        <FeedImageGallery
          // Rows of the list are used again for other entries; the gallery begins at their first image.
          key={images.join('|')}
          images={images}
          circlePost={target_type === 'circle_post'}
          onOpenDetail={open}
          onPreview={(index) => handlers.onPreviewImages(entry, images, index)}
        />
      ) : null}
      <FeedFigures entry={entry} />
      <FeedCardActions entry={entry} handlers={handlers} busy={busy} />
      <CommentPreview entry={entry} onReply={(comment) => handlers.onComment(entry, comment)} onOpen={open} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.lg, paddingBottom: spacing.sm },
  busy: { opacity: 0.58 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  author: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  names: { flex: 1, minWidth: 0 },
  words: { marginTop: spacing.sm, gap: 3 },
});
