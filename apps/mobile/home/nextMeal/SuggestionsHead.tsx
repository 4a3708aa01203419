/*
 * Heads the suggestions with the name of the meal and a reload button; the query itself stays with
 * the caller.
 */
import type { MealType } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';

interface SuggestionsHeadProps {
  mealType: MealType;
  /**
   * Disables the button, so a second reload can't be started from here while one is running.
   */
  loading: boolean;
  onReload: () => void;
}

export function SuggestionsHead({ mealType, loading, onReload }: SuggestionsHeadProps) {
  const palette = usePalette();
  return (
    <View style={styles.head}>
      <Text size="lg" role="heading" numberOfLines={1} style={styles.title}>
        {`${getMealTypeLabel(mealType)}吃什么`}
      </Text>
      <Touchable label="刷新餐食建议" disabled={loading} onPress={onReload} style={styles.reload}>
        <Icon name="refresh" size={14} color={palette.textSecondary} />
        <Text size="sm" tone="textSecondary">
          刷新
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The button is 44 high in a row of 24. Being centred, it reaches 10 beyond the row above and
 * below without making the heading taller.
 */
const styles = StyleSheet.create({
  head: { height: 24, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  reload: { height: 44, paddingLeft: 12, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
