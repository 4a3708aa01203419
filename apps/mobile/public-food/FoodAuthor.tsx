/*
 * Shows the name of whoever shared a food, with an avatar unless the food is official. With an
 * author id the row leads to that person's page; without one it is plain text.
 */
import { useNavigation } from '@react-navigation/native';
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet } from 'react-native';
import { Avatar } from '../shared/people/Avatar';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';
import { authorName, isOfficialFood } from './publicFoodModel';

/** Who shared a food. Not everybody has a page. */
export function FoodAuthor({ food }: { food: PublicFoodItem }) {
  const navigation = useNavigation();
  const userId = food.author?.id;
  // The missing handler also decides the rest: the label becomes the bare name, the role none, and
  // the touchable is disabled.
  const onPress = userId ? () => navigation.navigate('ProfileSettings', { userId }) : undefined;
  const name = authorName(food);
  const official = isOfficialFood(food);
  return (
    <Touchable
      label={onPress ? `查看${name}的个人主页` : name}
      role={onPress ? 'button' : 'none'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.author, !onPress && styles.plain]}
    >
      {official ? null : <Avatar picture={food.author?.avatar} name={name} size={24} />}
      <Text
        size="sm"
        strong={official}
        tone={official ? 'brandText' : 'textSecondary'}
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * The name may shrink, so a long one is cut to a single line inside the width that the author gets
 * in the row.
 */
const styles = StyleSheet.create({
  author: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  // It can't be pressed, but nothing is wrong with it.
  plain: { opacity: 1 },
  name: { flexShrink: 1 },
});
