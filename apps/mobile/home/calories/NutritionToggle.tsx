/*
 * Offers the switch that unfolds the nutrition details, as a button or as its bare content;
 * whether it is open is kept by the caller.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';

export function NutritionToggle({ expanded, onPress }: { expanded: boolean; onPress: () => void }) {
  return (
    <Touchable label="营养概览" aria-expanded={expanded} onPress={onPress} hitSlop={11}>
      <NutritionToggleText expanded={expanded} />
    </Touchable>
  );
}

/**
 * Not pressable itself, so that a row that is already a button can hold it. Text and arrow name
 * what a press will do.
 */
export function NutritionToggleText({ expanded }: { expanded: boolean }) {
  const palette = usePalette();
  return (
    <View style={styles.text}>
      <Text size="sm" tone="textSecondary">
        {expanded ? '收起' : '展开更多'}
      </Text>
      <Icon name={expanded ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={palette.textSecondary} />
    </View>
  );
}

const styles = StyleSheet.create({ text: { flexDirection: 'row', alignItems: 'center', gap: 3 } });
