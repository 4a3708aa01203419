/*
 * Lists a recipe's tags as one labelled, wrapping group.
 */
import type { Recipe } from '@velmora/client';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '../shared/views/Text';
import { shownTags } from './recipeTexts';

interface RecipeTagsProps {
  recipe: Recipe;
  style?: StyleProp<ViewStyle>;
}

export function RecipeTags({ recipe, style }: RecipeTagsProps) {
  const tags = shownTags(recipe);
  // With no tags there is no group either, so the caller's style leaves no empty space behind.
  // Past this point the tags are made unique, which lets the text itself serve as the key.
  if (!tags.length) return null;
  return (
    <View role="group" aria-label="食谱标签" style={[styles.tags, style]}>
      {/* The same word may have been given twice. */}
      {[...new Set(tags)].map((tag) => (
        <Text key={tag} size="sm" tone="brandText">
          {`#${tag}`}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 } });
