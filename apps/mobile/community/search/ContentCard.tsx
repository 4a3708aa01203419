/*
 * Draws one found entry as a card: author, kind and time, up to three lines of text and up to
 * three pictures, with like and comment buttons below. The texts come from hitTexts. Opening the
 * entry is left to onPress, which both the main area and the comment button call, while liking
 * goes through LikeButton.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { photosOf } from '../../shared/photos/photosOf';
import { useNow } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FeedEntry } from '../feedEntry';
import { LikeButton } from '../LikeButton';
import { hitKind, hitText, hitTime } from './hitTexts';

interface ContentCardProps {
  entry: FeedEntry;
  /**
   * Handed on to LikeButton only; opening the entry doesn't pass through it.
   */
  needsUser: (action: () => void) => void;
  onPress: () => void;
}

/** A found entry, shorter than in the feed. */
export function ContentCard({ entry, needsUser, onPress }: ContentCardProps) {
  const palette = usePalette();
  const { author, record, comment_count = 0 } = entry;
  // Without any words of its own an entry gets its kind as text, so this is empty only when the
  // chosen text is nothing but spaces. The text line is then left out.
  const text = hitText(entry);
  // A nickname made of spaces is trimmed to nothing and replaced too, which ?? wouldn't do.
  const name = author?.nickname?.trim() || '用户';
  // Only these two fields are handed over, whatever else the record holds. The paths also serve as
  // keys of the pictures below, so they have to differ from each other.
  const images = photosOf({ image_paths: record.image_paths, image_path: record.image_path });
  // The buttons stand beside the main touch area and not within it, so that a tap on the heart
  // doesn't open the entry as well.
  return (
    <Card style={styles.card}>
      <Touchable label={`${name}：${text}`} onPress={onPress} style={styles.main}>
        <View style={styles.author}>
          <Avatar picture={author?.avatar} name={name} size={40} />
          <View style={styles.names}>
            <Text strong numberOfLines={1}>
              {name}
            </Text>
            <Text size="xs" tone="textSecondary" numberOfLines={1}>
              {[hitKind(entry), hitTime(entry, useNow())].filter(Boolean).join(' · ')}
            </Text>
          </View>
        </View>
        {text ? <Text numberOfLines={3}>{text}</Text> : null}
        {images.length ? (
          <View style={styles.pictures}>
            {images.slice(0, 3).map((uri) => (
              <Image
                key={uri}
                source={uri}
                contentFit="cover"
                accessibilityLabel=""
                style={[images.length > 1 ? styles.square : styles.wide, { backgroundColor: palette.track }]}
              />
            ))}
          </View>
        ) : null}
      </Touchable>
      <View style={styles.actions}>
        <LikeButton entry={entry} needsUser={needsUser} />
        <Touchable label={`评论，当前${comment_count}条`} onPress={onPress} style={styles.comments}>
          <Icon name="chat" size={20} color={palette.textSecondary} />
          <Text size="sm" tone="textSecondary">
            {comment_count}
          </Text>
        </Touchable>
      </View>
    </Card>
  );
}

/**
 * Three squares take 96% of the row, and the two gaps of 6 have to fit into the rest: in a row 320
 * wide, 3 * 102.4 + 12 makes 319.2. A larger share or gap would push the third picture over the
 * edge. A single picture takes the full width at a fixed height instead.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.lg, paddingBottom: 4 },
  main: { gap: 10 },
  author: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  names: { flex: 1, minWidth: 0 },
  pictures: { flexDirection: 'row', gap: 6 },
  wide: { flex: 1, height: 180, borderRadius: radius.md },
  // A third of the card, also when there are only two.
  square: { width: '32%', aspectRatio: 1, borderRadius: radius.md },
  actions: { height: 44, marginTop: 4, flexDirection: 'row', gap: 20 },
  comments: { minWidth: 44, flexDirection: 'row', alignItems: 'center', gap: 7 },
});
