/*
 * Draws the top card of a record: badge, meal, moment and total energy in a row, then the photos,
 * then small coloured tags. It holds no state; everything is derived from the record on each
 * render, mostly by helpers of recordModel. Each tag brings its kind, and the kind alone decides
 * its colours.
 */
import type { FoodRecord } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { photosOf } from '../shared/photos/photosOf';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text, type TextTone } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { MealBadge } from './MealBadge';
import { contextTags, momentOf, type ContextTag } from './recordModel';
import { RecordPhotos } from './RecordPhotos';

/** Which meal it is, when it was eaten, its photos and its circumstances. */
export function RecordHead({ record }: { record: FoodRecord }) {
  // Formed once because it is both drawn and spoken. The group around the figure is one accessible
  // element, so number and unit are read as a single phrase.
  const calories = amountText(record.total_calories);
  // The kind serves as React key, so there may be at most one tag of each. With no tags the whole
  // row is left out, since its padding would otherwise leave a gap.
  const tags = contextTags(record);
  // The key on RecordPhotos remounts it when another record is shown, so nothing remembered for
  // the previous photos carries over.
  return (
    <Card>
      <View style={styles.head}>
        <MealBadge mealType={record.meal_type} size={44} />
        <View style={styles.about}>
          <Text size="lg" role="heading" numberOfLines={1}>
            {getMealTypeLabel(record.meal_type)}
          </Text>
          <Text size="sm" tone="textSecondary">
            {momentOf(record)}
          </Text>
        </View>
        <View accessible role="group" aria-label={`总热量 ${calories} 千卡`}>
          <Figure value={calories} unit="kcal" size={32} />
        </View>
      </View>
      <RecordPhotos key={record.id} photos={photosOf(record)} />
      {tags.length ? (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Tag key={tag.kind} {...tag} />
          ))}
        </View>
      ) : null}
    </Card>
  );
}

/**
 * `satisfies` demands an entry for every kind of tag and checks the names as tones, so a new kind
 * doesn't compile until it has colours here. The fills are also used as keys of the palette.
 */
const tones = {
  goal: { fill: 'selected', ink: 'brandText' },
  timing: { fill: 'soft', ink: 'textSecondary' },
  mood: { fill: 'warm', ink: 'warmText' },
} satisfies Record<ContextTag['kind'], { fill: TextTone; ink: TextTone }>;

/**
 * The sign is hidden from screen readers, which get the label alone. It sits on a card-coloured
 * disc, except for a mood, whose sign stands directly on the tag.
 */
function Tag({ kind, sign, label }: ContextTag) {
  const palette = usePalette();
  const { fill, ink } = tones[kind];
  return (
    <View style={[styles.tag, { backgroundColor: palette[fill] }]}>
      <View style={[styles.sign, kind !== 'mood' && { backgroundColor: palette.card }]} aria-hidden>
        <Text size="xs" tone={ink}>
          {sign}
        </Text>
      </View>
      <Text size="xs" tone={ink}>
        {label}
      </Text>
    </View>
  );
}

/**
 * Each radius is half its height, which makes the tag a pill and the sign a circle. The left
 * padding of 4 is (24 - 16) / 2, so the disc has the same space on its left as above and below.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.lg,
  },
  about: { flex: 1 },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.sm,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.md,
    paddingBottom: 14,
  },
  tag: {
    height: 24,
    borderRadius: 12,
    paddingLeft: 4,
    paddingRight: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  sign: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
