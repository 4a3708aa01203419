/*
 * Gives each meal its icon and colours. `useMealColors` turns a meal and the colour scheme into an
 * ink and a fill, also for use outside this badge, and `MealBadge` draws the icon with them on a
 * round disc of the wanted size.
 */
import type { StoredMealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { useColorScheme } from '../shared/views/ColorScheme';
import { Icon, type IconName } from '../shared/views/Icon';

interface Badge {
  icon: IconName;
  color: string;
  disc: string;
  /** Where its own colour would be too dark. */
  colorInDark?: string;
}

const snack: Badge = { icon: 'cookie', color: '#ad46ff', disc: '#f3e8ff' };
const lunch: Badge = { icon: 'bowl-steam', color: '#00c950', disc: '#dcfce7' };
const badges: Record<StoredMealType, Badge> = {
  breakfast: { icon: 'coffee', color: '#ff6900', disc: '#ffedd4' },
  morning_snack: { icon: 'cookie', color: '#7b61ff', disc: '#ede9fe' },
  lunch,
  afternoon_snack: snack,
  dinner: { icon: 'bowl-steam', color: '#2b7fff', disc: '#dbeafe' },
  evening_snack: { icon: 'cookie', color: '#5b21b6', disc: '#ede9fe', colorInDark: '#a78bfa' },
  snack,
};

/** What belongs to a meal has its ink on its disc's colour. */
export function useMealColors(mealType: StoredMealType) {
  const { isDark } = useColorScheme();
  // A meal that isn't in the table gets the look of lunch instead of failing on undefined; the
  // icon below falls back in the same way, so both must name the same meal.
  const badge = badges[mealType] ?? lunch;
  // Of the meals here `evening_snack` alone has a `colorInDark`: its #5b21b6 becomes #a78bfa in
  // the dark, and the others keep their colour.
  const ink = (isDark && badge.colorInDark) || badge.color;
  // The appended 33 is the alpha in hex, 51 of 255 or 20%, so breakfast's disc in the dark is
  // #ff690033. This works only while the inks are written with six hex digits.
  return { ink, fill: isDark ? `${ink}33` : badge.disc };
}

export function MealBadge({ mealType, size }: { mealType: StoredMealType; size: number }) {
  const { ink, fill } = useMealColors(mealType);
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.disc, round, { backgroundColor: fill }]}>
      <Icon name={(badges[mealType] ?? lunch).icon} size={size * 0.54} color={ink} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
