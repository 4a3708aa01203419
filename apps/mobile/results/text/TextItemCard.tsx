/*
 * Shows one food as a card and hands each correction to the parent; it keeps no state of its own.
 * Weight and share go out through onChange as changes to the item, while name and macros only ask
 * for an editor through onEdit. The figures are worked out from item on each render, so a
 * correction shows once the parent passes the new item down.
 */
import { toTenth } from '@velmora/domain';
import { eatenGrams } from '@velmora/domain/eatenFood';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { PortionWeight } from '../PortionWeight';
import { eatenNutrients, macros, type ResultItem } from '../resultModel';
import { Slider } from '../Slider';
import type { CorrectableField } from './toldFoods';

interface TextItemCardProps {
  item: ResultItem;
  /**
   * Takes a function rather than a finished item, so two quick changes can build on each other
   * instead of the second undoing the first.
   */
  onChange: (change: (item: ResultItem) => ResultItem) => void;
  /**
   * Carries the field alone; the parent has to know which food the card stands for.
   */
  onEdit: (field: CorrectableField) => void;
}

/** One food that was told: what it adds to the meal, and the controls that correct it. */
export function TextItemCard({ item, onChange, onEdit }: TextItemCardProps) {
  const palette = usePalette();
  const { name, ratio } = item;
  // A lookup by nutrient key, used for the calories and for each macro below.
  const eaten = eatenNutrients(item);
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Touchable
          label={`修改食物名称，当前为${name || '未填写'}`}
          accessibilityHint="双击打开名称编辑"
          onPress={() => onEdit('name')}
          style={styles.name}
        >
          <Icon name="pencil" size={18} color={palette.textSecondary} />
          <Text size="lg" numberOfLines={2} style={styles.words}>
            {name || '未填写食物名称'}
          </Text>
        </Touchable>
        <Figure value={Math.round(eaten('calories'))} unit="kcal" />
      </View>
      <View style={styles.row}>
        <Text>估算重量</Text>
        <PortionWeight item={item} onChange={onChange} />
      </View>
      <View style={styles.row}>
        <Text>实际摄入比例</Text>
        <Figure value={ratio} unit={`% · ${Math.round(eatenGrams(item))}g`} size={18} />
      </View>
      <View style={styles.share}>
        <Slider
          label={`${name}实际摄入比例`}
          value={ratio}
          onChange={(percent) => onChange((latest) => ({ ...latest, ratio: percent }))}
        />
      </View>
      <View style={styles.macros}>
        {macros.map(({ key, label }) => {
          // The tile shows what was eaten, but the editor behind it takes the amount in the whole
          // portion, so with a share under 100 the two numbers can differ. Rounding to a tenth
          // touches only the display, not the item.
          const grams = toTenth(eaten(key));
          return (
            <Touchable
              key={key}
              label={`修改${name}${label}，当前摄入 ${grams} 克`}
              accessibilityHint="双击输入识别总量"
              onPress={() => onEdit(key)}
              style={[styles.macro, { backgroundColor: palette.soft }]}
            >
              <View style={styles.macroName}>
                <Text size="xs" tone="textSecondary">
                  {label}
                </Text>
                <Icon name="pencil" size={14} color={palette.hint} />
              </View>
              <Figure value={grams} unit="g" size={15} />
            </Touchable>
          );
        })}
      </View>
    </Card>
  );
}

/**
 * The three rows share one style, and its minimum of 48 keeps a short row from shrinking. The
 * slider's negative top margin pulls it up towards the share row it belongs to.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.xl, paddingTop: spacing.sm, paddingBottom: spacing.xl },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
  },
  name: { flex: 1, minHeight: 48, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
  // The knob stays within the card's column.
  share: { marginTop: -spacing.lg, paddingHorizontal: 10 },
  macros: { flexDirection: 'row', gap: spacing.sm },
  macro: { flex: 1, paddingHorizontal: spacing.md, paddingVertical: spacing.sm, borderRadius: radius.md },
  macroName: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
