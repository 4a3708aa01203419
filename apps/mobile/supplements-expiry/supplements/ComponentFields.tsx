/*
 * Edits one ingredient of a supplement label: its category, its name or nutrient, its amount and
 * its unit. The category decides the middle row, which is a button that opens the nutrient choice
 * for `nutrient` and a free text field for the rest. Nothing is stored here; each input reports
 * just the fields it changes, and the parent passes the merged component back in.
 */
import type { SupplementComponent } from '@velmora/client';
import { componentCode } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { Chip } from '../../shared/views/Chip';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { ComponentDraft } from './supplementForm';

/**
 * The client type allows a component without a category; the options below always have one.
 */
type Category = NonNullable<SupplementComponent['category']>;

/**
 * `example` is the placeholder of the free name field. The nutrient entry leaves it empty because
 * that category shows the picker button instead.
 */
const CATEGORIES: { category: Category; label: string; example: string }[] = [
  { category: 'nutrient', label: '营养素', example: '' },
  { category: 'functional', label: '功能成分', example: '如：肌酸、甘氨酸' },
  { category: 'blend', label: '复合配方', example: '如：专利草本复合物' },
];

interface ComponentFieldsProps {
  component: ComponentDraft;
  /**
   * Receives only the changed fields, so the parent must merge them into the component rather than
   * replace it.
   */
  onChange: (changes: Partial<ComponentDraft>) => void;
  /**
   * Only asks for the choice to be opened; the chosen nutrient arrives later through `component`.
   */
  onPickNutrient: () => void;
  onDelete: () => void;
}

export function ComponentFields({ component, onChange, onPickNutrient, onDelete }: ComponentFieldsProps) {
  const palette = usePalette();
  // Moving from `nutrient` to `functional` clears `nutrient_key` but leaves `name`, so the text
  // field opens with the nutrient's name in it. Typing there sets `code` anew from the text each
  // time, which keeps the two in step. A component without a category gets the text field too,
  // with no chip on and no placeholder.
  const { name = '', category, nutrient_key, amountText, unit } = component;
  return (
    <View style={[styles.frame, { borderColor: palette.line }]}>
      <View role="radiogroup" aria-label="成分类别" style={styles.row}>
        {CATEGORIES.map((option) => (
          <Chip
            radio
            grow
            key={option.category}
            label={option.label}
            on={option.category === category}
            onPress={() =>
              onChange({
                category: option.category,
                nutrient_key: option.category === 'nutrient' ? nutrient_key : undefined,
              })
            }
          />
        ))}
      </View>
      {category === 'nutrient' ? (
        <Touchable
          label={nutrient_key ? `营养素：${name}` : '选择要汇入营养面板的营养素'}
          onPress={onPickNutrient}
          style={[styles.picker, { borderColor: palette.line }]}
        >
          <Text tone={nutrient_key ? 'text' : 'hint'} numberOfLines={1} style={styles.grow}>
            {nutrient_key ? name : '选择要汇入营养面板的营养素'}
          </Text>
          <Icon name="caret-down-bold" size={12} color={palette.hint} />
        </Touchable>
      ) : (
        <TextField
          aria-label="成分名称"
          placeholder={CATEGORIES.find((option) => option.category === category)?.example}
          maxLength={100}
          value={name}
          onChangeText={(text) => onChange({ name: text, code: componentCode(text) })}
        />
      )}
      <View style={styles.row}>
        <NumberField
          aria-label="含量"
          placeholder="含量"
          value={amountText}
          onChangeText={(text) => onChange({ amountText: text })}
          style={styles.amount}
        />
        <TextField
          aria-label="单位"
          placeholder="单位"
          maxLength={20}
          autoCapitalize="none"
          value={unit}
          onChangeText={(text) => onChange({ unit: text })}
          style={styles.grow}
        />
        <IconButton icon="trash" label="删除成分" color={palette.textSecondary} onPress={onDelete} />
      </View>
    </View>
  );
}

/**
 * `amount` and `grow` split the width beside the delete button 1.5 to 1, so the amount gets 60%
 * and the unit 40%.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: StyleSheet.hairlineWidth, borderRadius: radius.md, padding: spacing.md, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  picker: {
    height: 48,
    borderWidth: 1,
    borderRadius: radius.md,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  grow: { flex: 1 },
  amount: { flex: 1.5 },
});
