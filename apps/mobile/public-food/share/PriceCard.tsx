/*
 * Collects the price details of a campus dish, along with its portion and, in an edit, whether it
 * is served. `priceType` steers the card: it picks the hint and decides between one price field
 * and a pair of bounds. The card keeps nothing itself; each input sends a patch to the form.
 */
import { dayText } from '@velmora/domain';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { Text } from '../../shared/views/Text';
import { FormCard } from './FormCard';
import { FormChoice } from './FormChoice';
import type { FormPartProps } from './formPart';
import { CAMPUS_FOOD_AVAILABILITY_OPTIONS, PUBLIC_FOOD_PRICE_TYPES } from './shareTables';

/** A new dish is being served; only a correction says otherwise. */
export function PriceCard({ form, onChange, isEdit }: FormPartProps & { isEdit: boolean }) {
  // Choosing another type sends `priceType` alone. The single price and the two bounds are
  // separate form fields, and this card clears none of them when it hides them.
  const { priceType } = form;
  // The hint stays empty if the type isn't in the table. 'unknown' still gets a price field, with
  // a placeholder that says it may be left blank. The date passes through `dayText` on each change
  // before it is stored, so the field shows what that returns; its limit of 10 is the length of
  // YYYY-MM-DD.
  return (
    <FormCard title="价格信息（可选）">
      <FormChoice
        label="计价方式"
        options={PUBLIC_FOOD_PRICE_TYPES}
        selected={priceType}
        onSelect={(chosen) => onChange({ priceType: chosen })}
      />
      <Text size="sm" tone="textSecondary">
        {PUBLIC_FOOD_PRICE_TYPES.find(({ key }) => key === priceType)?.hint}
      </Text>
      {priceType === 'range' ? (
        <FieldGrid>
          <NumberField
            label="最低价"
            placeholder="如：8"
            value={form.priceMin}
            onChangeText={(priceMin) => onChange({ priceMin })}
          />
          <NumberField
            label="最高价"
            placeholder="如：15"
            value={form.priceMax}
            onChangeText={(priceMax) => onChange({ priceMax })}
          />
        </FieldGrid>
      ) : (
        <NumberField
          label="价格"
          placeholder={priceType === 'unknown' ? '可留空' : '如：12'}
          value={form.price}
          onChangeText={(price) => onChange({ price })}
        />
      )}
      <FieldGrid>
        <TextField
          label="价格单位"
          placeholder="如：元/份"
          maxLength={20}
          value={form.priceUnit}
          onChangeText={(priceUnit) => onChange({ priceUnit })}
        />
        <TextField
          label="采集日期"
          placeholder="YYYY-MM-DD"
          maxLength={10}
          value={form.priceCollectedAt}
          onChangeText={(text) => onChange({ priceCollectedAt: dayText(text) })}
        />
      </FieldGrid>
      <TextField
        label="份量说明（可选）"
        placeholder="如：大份、小份、约一人份"
        maxLength={100}
        value={form.portionDescription}
        onChangeText={(portionDescription) => onChange({ portionDescription })}
      />
      {isEdit ? (
        <FormChoice
          label="供应状态"
          options={CAMPUS_FOOD_AVAILABILITY_OPTIONS}
          selected={form.availability}
          onSelect={(availability) => onChange({ availability })}
        />
      ) : null}
    </FormCard>
  );
}
