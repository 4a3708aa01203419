/*
 * Draws the feedback categories as a two-column grid of tiles that behaves as one radio group. It
 * holds no choice itself: the parent passes the chosen category in and learns of a tap through
 * onChoose. The tiles, their texts and icons come from FEEDBACK_CATEGORIES, so a new category
 * there appears here without a change.
 */
import type { FeedbackCategory } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { FEEDBACK_CATEGORIES } from './feedbackModel';

interface CategoryCardProps {
  chosen: FeedbackCategory;
  /**
   * Called on every tap, also on the tile that is already chosen.
   */
  onChoose: (category: FeedbackCategory) => void;
}

export function CategoryCard({ chosen, onChoose }: CategoryCardProps) {
  const palette = usePalette();
  return (
    <Card style={styles.card}>
      <CardTitle title="反馈类型" />
      <View role="radiogroup" aria-label="反馈类型" style={styles.grid}>
        {FEEDBACK_CATEGORIES.map(({ value, label, description, icon }) => {
          // Marks one tile at most, as long as the values in the list differ; they also serve as
          // React keys.
          const on = value === chosen;
          // A tone name for Text, while the border and the icon take colours from the palette.
          const ink = on ? 'brandText' : 'text';
          return (
            <View key={value} style={styles.place}>
              <Touchable
                role="radio"
                aria-checked={on}
                label={label}
                accessibilityHint={description}
                onPress={() => onChoose(value)}
                style={[
                  styles.choice,
                  { borderColor: on ? palette.brand : palette.line },
                  on && { backgroundColor: palette.selected },
                ]}
              >
                <View style={styles.title}>
                  <Icon name={icon} size={18} color={on ? palette.brandText : palette.textSecondary} />
                  <Text strong tone={ink}>
                    {label}
                  </Text>
                </View>
                <Text size="xs" tone="textSecondary" style={styles.description}>
                  {description}
                </Text>
              </Touchable>
            </View>
          );
        })}
      </View>
    </Card>
  );
}

/**
 * Each place pads itself by half the gap and the grid pulls its edges out by the same half. Two
 * neighbours are thus 5 + 5 = 10 apart, and the outer tiles line up with the title at 5 - 5 = 0. A
 * real gap beside two widths of 50% would exceed the row and wrap into one column.
 */
const GAP = 10;

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  place: { width: '50%', padding: GAP / 2 },
  choice: { flex: 1, minHeight: 88, borderWidth: 1, borderRadius: radius.md, padding: spacing.md, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  description: { fontSize: 12, lineHeight: 18 },
});
