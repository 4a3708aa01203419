/*
 * Draws the basic facts of a food that isn't a campus dish, from its name to its taste rating. The
 * inputs are controlled: they show what `form` holds and send back a patch with just the key that
 * changed, so whoever owns the form merges it. The switch at the foot sends the source kind
 * 'campus', upon which ShareFormPage puts DishCard in this card's place.
 */
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { usePalette } from '../../shared/views/ColorScheme';
import { StarPicker } from '../../shared/views/Stars';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { FormCard } from './FormCard';
import { FormChoice } from './FormChoice';
import type { FormPartProps } from './formPart';
import { FormSwitch } from './FormSwitch';

/**
 * The keys go into `sourceKind` as they are. `as const` keeps them as literal types, so FormChoice
 * hands `onSelect` one of the two and not just any string.
 */
const SOURCES = [
  { key: 'homemade', label: '自制' },
  { key: 'restaurant', label: '外卖/堂食' },
] as const;

/** What a food that was cooked at home or bought is called, and how it tasted. */
export function AboutCard({ form, onChange, withSwitch }: FormPartProps & { withSwitch: boolean }) {
  const palette = usePalette();
  // Whatever isn't 'homemade' counts as bought, so the choice below has a selected chip for any
  // source kind. Homemade food hides the merchant field, but this card doesn't clear
  // `merchantName`.
  const isHomemade = form.sourceKind === 'homemade';
  return (
    <FormCard required title="基础信息">
      <TextField
        label="食物名称"
        maxLength={100}
        value={form.foodName}
        onChangeText={(foodName) => onChange({ foodName })}
      />
      <TextField
        multiline
        lines={2}
        label="说明"
        maxLength={2000}
        value={form.description}
        onChangeText={(description) => onChange({ description })}
      />
      <FormChoice
        label="餐食来源"
        options={SOURCES}
        selected={isHomemade ? 'homemade' : 'restaurant'}
        onSelect={(sourceKind) => onChange({ sourceKind })}
      />
      {isHomemade ? null : (
        <TextField
          label="商家名称（可选）"
          placeholder="如：沙县小吃、肯德基等"
          maxLength={100}
          value={form.merchantName}
          onChangeText={(merchantName) => onChange({ merchantName })}
        />
      )}
      <View style={styles.rating}>
        <Text size="sm" tone="textSecondary" style={styles.label}>
          口味评分（可选）
        </Text>
        <StarPicker
          label="口味评分"
          value={form.tasteRating}
          onChange={(tasteRating) => onChange({ tasteRating })}
        />
      </View>
      {withSwitch ? (
        <View style={[styles.last, { borderColor: palette.divider }]}>
          <FormSwitch label="校园食堂菜品" on={false} onChange={() => onChange({ sourceKind: 'campus' })} />
        </View>
      ) : null}
    </FormCard>
  );
}

/**
 * The negative bottom margin of `last` equals its top padding, so the switch row takes no extra
 * height from that padding.
 */
const styles = StyleSheet.create({
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  label: { flexGrow: 1 },
  last: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: spacing.sm, marginBottom: -spacing.sm },
});
