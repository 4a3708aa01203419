/*
 * Puts together the card of one food: its name with edit and delete, the reference values, the
 * package sizes if needed, the nutrients eaten and the controls for weight and share. The item
 * belongs to the parent; figures are derived from it on each render, and changes travel back as
 * functions through onChange or as plain calls for size, edit and removal. The one thing
 * remembered here is whether the food was waiting for a package size when the card first appeared.
 */
import { toTenth, UNNAMED_FOOD } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Icon } from '../shared/views/Icon';
import { IconButton } from '../shared/views/IconButton';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { EatenShare } from './EatenShare';
import { MoreNutrients } from './MoreNutrients';
import { PackageChoice } from './PackageChoice';
import type { PackageSize } from './packageSizes';
import { PortionWeight } from './PortionWeight';
import {
  eatenNutrients,
  ediblePartNote,
  macros,
  nutrientsOf,
  waitsForSize,
  type ResultItem,
} from './resultModel';

interface ResultItemCardProps {
  item: ResultItem;
  /**
   * Takes a function from the old item to the new one. Apply it to the newest item, so that a
   * change of weight and one of share shortly after each other both survive.
   */
  onChange: (change: (item: ResultItem) => ResultItem) => void;
  onChooseSize: (size: PackageSize) => void;
  onEdit: () => void;
  onRemove: () => void;
}

/** One food: what it adds to the meal, and the controls that change it. */
export function ResultItemCard({ item, onChange, onChooseSize, onEdit, onRemove }: ResultItemCardProps) {
  const palette = usePalette();
  const { name } = item;
  // A lookup by nutrient key, shared by the strip below and MoreNutrients, so both show the same
  // portion.
  const eaten = eatenNutrients(item);
  const note = ediblePartNote(item);
  // Rounded before the length is tested, so the test sees what is shown: 9999.6 becomes 10000 and
  // gets the smaller type.
  const calories = Math.round(eaten('calories'));
  // A package whose size is open doesn't count yet, and mustn't look as if it did.
  const open = waitsForSize(item);
  // Has no setter on purpose of its use: it keeps the value of the first render. The list must
  // therefore give each food a stable key, or one food would inherit the answer of another.
  const [wasOpen] = useState(open);
  // A weight given by hand ends the waiting, yet the choice stays in place with its quieter words,
  // because wasOpen is still true. Once the status is matched it goes. A card that first appears
  // without waiting doesn't show the choice.
  const choosesSize = wasOpen && item.provenance.package_match_status !== 'matched';
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Touchable
          label={`编辑${name || UNNAMED_FOOD}`}
          accessibilityHint="双击修改名称、重量和营养"
          onPress={onEdit}
          style={styles.title}
        >
          <Text strong numberOfLines={2} style={styles.name}>
            {name || UNNAMED_FOOD}
          </Text>
          <Icon name="pencil" size={15} color={palette.textSecondary} />
          <Text size="sm" tone="textSecondary" style={styles.edit}>
            编辑
          </Text>
        </Touchable>
        <IconButton
          icon="trash"
          color={palette.over}
          label={`删除${name || '食物'}`}
          onPress={onRemove}
          style={styles.remove}
        />
      </View>
      <Basis item={item} />
      {note ? (
        <View style={[styles.note, { backgroundColor: palette.soft }]}>
          <Text size="sm" tone="textSecondary">
            {note}
          </Text>
        </View>
      ) : null}
      {choosesSize ? <PackageChoice item={item} onChoose={onChooseSize} /> : null}

      <View style={[styles.strip, open && styles.uncounted]}>
        <View style={styles.energy}>
          <Text size="xs" tone="textSecondary">
            热量
          </Text>
          <Figure value={calories} unit="kcal" size={22} style={calories > 9999 && styles.long} />
        </View>
        {macros.map(({ key, label }) => (
          <View key={key} style={styles.macro}>
            <Text size="xs" tone="textSecondary">
              {label}
            </Text>
            <Figure
              value={toTenth(eaten(key))}
              unit="g"
              size={18}
              tone={key}
              style={[styles.macroFigure, eaten(key) >= 1000 && styles.long]}
            />
          </View>
        ))}
      </View>
      <MoreNutrients name={name} eaten={eaten} />

      <View style={[styles.weight, { borderColor: palette.divider }]}>
        <Text>估算重量</Text>
        <PortionWeight item={item} onChange={onChange} />
      </View>
      <View style={open && styles.uncounted}>
        <EatenShare item={item} onChange={(ratio) => onChange((latest) => ({ ...latest, ratio }))} />
      </View>
    </Card>
  );
}

/** What the figures below are worked out from. */
function Basis({ item }: { item: ResultItem }) {
  // Asks for the nutrients of 100 g, whatever the portion weighs, and counts a missing one as 0.
  // Only the energy is rounded here; the grams are printed as they come.
  const { calories = 0, protein = 0, carbs = 0, fat = 0 } = nutrientsOf(item, 100);
  // Each amount becomes a Text of its own, so the row wraps between them. The dot is added to the
  // amount before it and ends a line rather than starting one, and the last has none. The
  // surrounding accessible view lets a screen reader treat the pieces as one.
  const per100g = [
    `每100g参考：${Math.round(calories)} kcal`,
    `蛋白 ${protein}g`,
    `碳水 ${carbs}g`,
    `脂肪 ${fat}g`,
  ];
  return (
    <View>
      <Text size="xs" tone="textSecondary">{`当前整份营养（约 ${Math.round(item.weight)}g）`}</Text>
      {/* On a narrow phone the line may break between two amounts, but not inside one. */}
      <View accessible style={styles.per100g}>
        {per100g.map((amount, index) => (
          <Text key={amount} size="xs" tone="textSecondary">
            {index < per100g.length - 1 ? `${amount} · ` : amount}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * With a flexBasis of 0 the strip is divided by flexGrow alone: beside three macros the energy
 * gets 1.24 / 4.24, about 29%, and each macro about 24%. The long style shrinks figures from 10000
 * kcal or 1000 g on, so that they fit these columns.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.xl, paddingTop: 4, paddingBottom: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginRight: -17 },
  title: { flexShrink: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, marginRight: 4, marginVertical: 8 },
  edit: { flexShrink: 0 },
  remove: { width: 48, height: 48 },
  per100g: { flexDirection: 'row', flexWrap: 'wrap' },
  note: { marginTop: spacing.sm, paddingHorizontal: spacing.md, paddingVertical: 8, borderRadius: radius.md },
  strip: { marginTop: 10, flexDirection: 'row' },
  uncounted: { opacity: 0.45 },
  energy: { flexGrow: 1.24, flexBasis: 0 },
  macro: { flexGrow: 1, flexBasis: 0 },
  macroFigure: { lineHeight: 28 },
  long: { fontSize: 15 },
  weight: {
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
