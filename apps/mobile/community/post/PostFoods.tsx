/*
 * Lists the foods of a meal in a card, the first few at once and the others after a tap. A row
 * opens the food's library page when the food has a source id, and is plain text and picture
 * otherwise.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { PictureRow } from '../../shared/views/PictureRow';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { PostFoodEntry } from './postFoods';

/**
 * Both the length of the closed list and the threshold for the toggle: of 5 foods, 3 are shown and
 * the button offers the other 2.
 */
const SHOWN = 3;

/** The foods from which a meal was put together. Each leads to its page in the food library. */
export function PostFoods({ foods }: { foods: PostFoodEntry[] }) {
  const { divider, textSecondary } = usePalette();
  const [open, setOpen] = useState(false);
  // Without foods not even an empty card is left behind.
  if (!foods.length) return null;
  // Zero or negative for three foods or fewer, which hides the toggle.
  const more = foods.length - SHOWN;
  // The index is part of the row key because sourceId can be empty or occur twice.
  return (
    <Card style={styles.card}>
      {(open ? foods : foods.slice(0, SHOWN)).map((food, index) => (
        <FoodRow key={`${index}:${food.sourceId}`} food={food} />
      ))}
      {more > 0 ? (
        <View style={[styles.foot, { borderColor: divider }]}>
          <Touchable
            label={open ? '收起手工食物' : `展开其余 ${more} 项手工食物`}
            aria-expanded={open}
            onPress={() => setOpen(!open)}
            style={styles.toggle}
          >
            <Text size="sm" tone="textSecondary">
              {open ? '收起' : `展开更多（${more}）`}
            </Text>
            <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={textSecondary} />
          </Touchable>
        </View>
      ) : null}
    </Card>
  );
}

function FoodRow({ food }: { food: PostFoodEntry }) {
  const navigation = useNavigation();
  const { displayName, sourceLabel, sourceId, imageUrl, detailItem } = food;
  // Rounded before the comparison with zero, so 0.4 becomes 0 and is neither shown nor spoken.
  const calories = Math.round(food.calories);
  // filter drops an empty label and the false of missing calories, so no stray comma is read out.
  const spoken = [displayName, sourceLabel, calories > 0 && `${calories} 千卡`].filter(Boolean).join('，');
  // Without a source id onPress is undefined, as there is no library page to open.
  return (
    <PictureRow
      first
      small
      picture={imageUrl}
      title={displayName}
      text={sourceLabel}
      spoken={spoken}
      onPress={sourceId ? () => navigation.navigate('FoodLibraryDetail', { item: detailItem }) : undefined}
    >
      {calories > 0 ? <Figure value={calories} unit="kcal" size={15} /> : null}
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 6 },
  foot: { marginHorizontal: spacing.md, borderTopWidth: StyleSheet.hairlineWidth },
  toggle: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
