/*
 * Offers three ways of working out a meal's nutrients as cards that behave like one radio group.
 * It holds no choice of its own: selected comes in, a tap sends the card's value out through
 * onSelect, and the mark moves once the parent passes the new value back. Window width alone
 * decides between cards side by side and cards stacked.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { NutritionEngine } from '../../shared/food/nutritionEngines';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

/**
 * The order here is the order on screen. Each value is both the React key and what onSelect hands
 * over, so no two entries may share one.
 */
const engines: { value: NutritionEngine; label: string; description: string; icon: IconName }[] = [
  { value: 'ai_direct', label: 'AI估算', description: '速度最快，完整理解描述', icon: 'sparkle' },
  { value: 'ai_then_db_exact', label: '标准库校准', description: '命中标准食物时更稳定', icon: 'database' },
  { value: 'db_candidates_ai', label: '数据库候选', description: 'AI复核候选，微量更细', icon: 'history' },
];

interface EngineCardsProps {
  selected: NutritionEngine;
  onSelect: (engine: NutritionEngine) => void;
}

/** Where the nutrients of a meal told in words come from. */
export function EngineCards({ selected, onSelect }: EngineCardsProps) {
  const palette = usePalette();
  // Below 390 the cards stack: 389 gives a column, 390 a row. The hook renders again when the
  // window changes, so turning the device can switch the layout.
  const narrow = useWindowDimensions().width < 390;
  return (
    <View role="radiogroup" aria-label="营养计算方式" style={!narrow && styles.row}>
      {engines.map(({ value, label, description, icon }) => {
        const on = value === selected;
        return (
          <Touchable
            key={value}
            role="radio"
            aria-checked={on}
            label={`${label}，${description}`}
            onPress={() => onSelect(value)}
            style={[
              styles.card,
              narrow ? styles.wide : styles.narrow,
              on
                ? { backgroundColor: palette.selected, borderColor: palette.brand }
                : { backgroundColor: palette.card, borderColor: palette.line },
            ]}
          >
            <Icon name={icon} size={22} color={on ? palette.brandText : palette.textSecondary} />
            <View style={narrow && styles.words}>
              <Text size="sm" strong tone={on ? 'brandText' : 'text'}>
                {label}
              </Text>
              <Text size="xs" tone="textSecondary">
                {description}
              </Text>
            </View>
            {on ? (
              <Icon
                name="check-circle-fill"
                size={20}
                color={palette.brand}
                style={!narrow && styles.corner}
              />
            ) : null}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Here narrow and wide describe the card, not the screen: a narrow screen gets the wide card, with
 * icon, words and check in one line. In a narrow card the check sits in the corner, outside the
 * layout.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  card: { borderWidth: 1, borderRadius: radius.md, padding: spacing.md },
  narrow: { flex: 1, minHeight: 110, gap: spacing.sm },
  wide: { minHeight: 60, marginBottom: spacing.sm, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  corner: { position: 'absolute', top: 10, right: 10 },
});
