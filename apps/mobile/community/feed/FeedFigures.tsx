/*
 * Shows the figures of an entry as a row of pills with the rest as plain text, and below it the
 * place, if there is one. `feedFigures` works out all the texts; the component chooses only
 * colours and layout. To a screen reader the row is one element with a label of its own, while the
 * place is read separately.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { FeedEntry } from '../feedEntry';
import { feedFigures } from './feedFigures';

/** Energy and what belongs to it, in one line, and where a campus dish is sold. */
export function FeedFigures({ entry }: { entry: FeedEntry }) {
  const palette = usePalette();
  // May be nothing, and then neither the row nor the place is drawn.
  const figures = feedFigures(entry);
  const isExercise = entry.target_type === 'exercise_log';
  // Matches the background of the energy pill: warm for exercise, which also gets the barbell, and
  // brand colours for everything else.
  const ink = isExercise ? palette.warmText : palette.brandText;
  // The label joins price and `spoken`; without a price it begins with `spoken` and has no stray
  // comma. A figure added to the row must also get into `spoken`, or it is seen but not heard.
  return (
    <>
      {figures ? (
        <View
          accessible
          role="group"
          aria-label={[figures.price, figures.spoken].filter(Boolean).join('，')}
          style={styles.row}
        >
          {figures.price ? (
            <View style={[styles.pill, { backgroundColor: palette.soft }]}>
              <Text size="sm" strong>
                {figures.price}
              </Text>
            </View>
          ) : null}
          <View style={[styles.pill, { backgroundColor: isExercise ? palette.warm : palette.selected }]}>
            {isExercise ? <Icon name="barbell" size={15} color={ink} /> : null}
            <Text size="sm" strong style={{ color: ink }}>
              {figures.energy}
            </Text>
          </View>
          {figures.rest ? (
            <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.rest}>
              {figures.rest}
            </Text>
          ) : null}
        </View>
      ) : null}
      {figures?.place ? (
        <View style={styles.place}>
          <Icon name="map-pin" size={14} color={palette.hint} />
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.rest}>
            {figures.place}
          </Text>
        </View>
      ) : null}
    </>
  );
}

/**
 * A radius of 13 is half the height of 26, which makes the ends of the pills round. `rest` may
 * shrink, so a long text is cut to its one line instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { marginTop: spacing.md, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  pill: {
    height: 26,
    borderRadius: 13,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  rest: { flexShrink: 1 },
  place: { marginTop: spacing.sm, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
