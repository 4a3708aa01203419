/*
 * Turns the category of a food into a square picture: a bundled image where the map knows the
 * name, otherwise a FoodPicture made from the name itself.
 */
import { Image } from 'expo-image';
import bread from '../../assets/expiry/bread.webp';
import cooked from '../../assets/expiry/cooked.webp';
import dairy from '../../assets/expiry/dairy.webp';
import drinks from '../../assets/expiry/drinks.webp';
import eggs from '../../assets/expiry/eggs.webp';
import frozen from '../../assets/expiry/frozen.webp';
import fruit from '../../assets/expiry/fruit.webp';
import leftovers from '../../assets/expiry/leftovers.webp';
import meat from '../../assets/expiry/meat.webp';
import seafood from '../../assets/expiry/seafood.webp';
import seasoning from '../../assets/expiry/seasoning.webp';
import snacks from '../../assets/expiry/snacks.webp';
import soy from '../../assets/expiry/soy.webp';
import staples from '../../assets/expiry/staples.webp';
import vegetables from '../../assets/expiry/vegetables.webp';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { radius } from '../../shared/views/theme';

/**
 * Looked up by the exact string, so a renamed category, or one with a space around it, no longer
 * finds its image. A new category needs both an import and an entry here.
 */
const pictures = new Map([
  ['乳制品', dairy],
  ['水果', fruit],
  ['蔬菜', vegetables],
  ['肉类', meat],
  ['海鲜', seafood],
  ['蛋类', eggs],
  ['豆制品', soy],
  ['熟食', cooked],
  ['剩菜', leftovers],
  ['主食', staples],
  ['面包', bread],
  ['零食', snacks],
  ['饮料', drinks],
  ['冷冻食品', frozen],
  ['调味品', seasoning],
]);

/** Stands for the category of a food; one of the person's own shows its first character. */
export function CategoryPicture({ category = '', size }: { category?: string; size: number }) {
  // Undefined for an unlisted category and for a missing one, which the default turns into an
  // empty string; `||` below then puts '食' in its place.
  const picture = pictures.get(category);
  // The comparison with 40 is strict: a picture of 39 gets radius.sm, one of 40 already radius.md.
  return picture === undefined ? (
    <FoodPicture name={category || '食'} size={size} />
  ) : (
    <Image
      source={picture}
      accessibilityLabel=""
      style={{ width: size, height: size, borderRadius: size < 40 ? radius.sm : radius.md }}
    />
  );
}
