/*
 * Draws one entry in a person's list: a line on kind, place and time, then a touchable body with
 * title, food or photos, nutrition figures and likes. The body opens the detail page, while the
 * report button sits outside it, so a tap there does not open the entry. What is shown comes from
 * the model helpers; the card mainly arranges it.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '../../shared/dateTexts';
import { photosOf } from '../../shared/photos/photosOf';
import { useNow } from '../../shared/useClock';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FeedEntry } from '../feedEntry';
import { feedKind } from '../feedTexts';
import { communityDetailTitle } from '../post/postModel';
import { CompactFoodCard } from './CompactFoodCard';
import { NutritionMetrics } from './NutritionMetrics';
import { compactFood, nutritionFigures } from './personModel';

interface PersonEntryCardProps {
  entry: FeedEntry;
  /** Only for entries of others. */
  onReport?: () => void;
}

export function PersonEntryCard({ entry, onReport }: PersonEntryCardProps) {
  const palette = usePalette();
  const navigation = useNavigation();
  // A missing like count is shown and spoken as 0. Without a target id the card still looks the
  // same, but a tap leads nowhere.
  const { target_id: targetId, target_type: targetType, record, like_count = 0 } = entry;
  const title = communityDetailTitle(entry);
  // If a food can stand for the meal, its card replaces the photos; otherwise up to three
  // thumbnails are shown.
  const food = compactFood(entry);
  // The second argument tells the model that the record is an exercise and not a meal.
  const figures = nutritionFigures(record, targetType === 'exercise_log');
  // Prefers the time the record is about and falls back to when it was created. In the line above
  // the title empty parts are dropped before joining, so an entry with no school or canteen reads
  // as kind · time without a stray dot.
  const when = formatDateTime(record.record_time || record.created_at, useNow());
  return (
    <View style={[styles.entry, { borderColor: palette.line }]}>
      <View style={styles.head}>
        <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.about}>
          {[feedKind(entry), record.school || record.canteen, when].filter(Boolean).join(' · ')}
        </Text>
        {onReport ? (
          <IconButton
            icon="dots-three-bold"
            label="更多动态操作"
            size={20}
            color={palette.textSecondary}
            onPress={onReport}
            style={styles.more}
          />
        ) : null}
      </View>
      <Touchable
        label={`查看动态：${title}`}
        spoken={[...figures.map(({ spoken }) => spoken), `${like_count} 个赞`].join('，')}
        onPress={() => targetId && navigation.navigate('CommunityFeedDetail', { targetId, targetType })}
        style={styles.body}
      >
        <Text strong numberOfLines={2}>
          {title}
        </Text>
        {food ? <CompactFoodCard {...food} /> : <Thumbnails pictures={photosOf(record).slice(0, 3)} />}
        <View style={styles.foot}>
          <View style={styles.about}>
            <NutritionMetrics figures={figures} />
          </View>
          <Icon name="heart" size={18} color={palette.textSecondary} />
          <Text size="sm" tone="textSecondary">
            {like_count}
          </Text>
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The address of each picture is also its key, so the list should hold no address twice. The track
 * colour fills a tile until its picture has loaded.
 */
function Thumbnails({ pictures }: { pictures: string[] }) {
  const { track } = usePalette();
  // Returning nothing keeps an empty row from adding another gap to the body.
  if (!pictures.length) return null;
  return (
    <View style={styles.pictures}>
      {pictures.map((uri) => (
        <Image
          key={uri}
          source={uri}
          contentFit="cover"
          accessibilityLabel=""
          style={[styles.picture, { backgroundColor: track }]}
        />
      ))}
    </View>
  );
}

/**
 * Three thumbnails need 3 × 88 + 2 × 6 = 276 in width. The head is 44 high to give the report
 * button room, and the body's negative top margin takes 6 of that back, so that title and line
 * stay close together.
 */
const styles = StyleSheet.create({
  entry: { borderBottomWidth: StyleSheet.hairlineWidth, paddingBottom: spacing.lg },
  head: { height: 44, marginTop: 4, flexDirection: 'row', alignItems: 'center' },
  about: { flex: 1 },
  // Its sign ends where the text ends.
  more: { marginRight: -12 },
  body: { gap: spacing.sm, marginTop: -6 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  pictures: { flexDirection: 'row', gap: 6 },
  picture: { width: 88, height: 88, borderRadius: radius.md },
});
