/*
 * Renders the form for a food described by its package label, with `LabelFoodForm` as the single
 * owner of values, problems, picture and progress. Each edit goes out through `form.change` as a
 * partial update and comes back in `form.label`. Only the folded state of the extra nutrients
 * lives here. Required fields also report when they are left and show a problem, while optional
 * ones do neither. A picture that is uploading disables the finish button.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FieldGrid } from '../shared/forms/FieldGrid';
import { NumberField } from '../shared/forms/NumberField';
import { TextField } from '../shared/forms/TextField';
import { Chip } from '../shared/views/Chip';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { FoodFormButtons, FoodFormHead, MoreFields } from './FoodFormParts';
import { CUSTOM_FOOD_EXTRA_NUTRIENTS, CUSTOM_FOOD_LABEL_BASES, type RequiredField } from './labelFood';
import type { LabelFoodForm } from './useLabelFood';

/** A food as its package describes it. */
export function LabelFoodFields({ form }: { form: LabelFoodForm }) {
  // Local because it concerns only the view; the extras typed while the section was open remain in
  // `form.label` after it is folded.
  const [more, setMore] = useState(false);
  // `extras` is a nested object, so its inputs pass a copy of the whole object with one key
  // replaced. Passing just the edited key as `extras` would leave the other nutrients out of the
  // update.
  const { label, change } = form;
  // Builds the props that each required input spreads, so value, problem and handlers refer to the
  // same field. For `basis` the chips write the same string as the input: a typed text equal to a
  // chip's grams ticks that chip, but the comparison is exact, so "100.0" doesn't match "100".
  const required = (field: RequiredField) => ({
    value: label[field],
    error: form.problemOf(field),
    // The raw text is stored, so an unfinished number such as "12." isn't altered while typing.
    onChangeText: (text: string) => change({ [field]: text }),
    // Tells the form that the user has finished with this field, apart from any change of its
    // value.
    onBlur: () => form.leave(field),
  });
  // Optional nutrients get no `error` and no `onBlur`, so this form shows no message at them.
  // Their amounts refer to the quantity on the label, like the energy, and not to the actual
  // weight.
  const optional = (field: 'protein' | 'carbs' | 'fat', name: string) => (
    <NumberField
      label={`${name} g / 标示`}
      placeholder="可选"
      value={label[field]}
      onChangeText={(text) => change({ [field]: text })}
    />
  );
  // The energy chips change `energyUnit` alone and pass no converted number, so a typed 418 stays
  // 418 when the unit is switched. By the factor in the hint, 418.4 kJ correspond to 100 kcal.
  return (
    <View style={styles.form}>
      <FoodFormHead line="营养标示可按包装上的 kJ 原样填写" onClose={form.close} />
      <PictureRow form={form} />
      <TextField label="名称" placeholder="例如 家里卤牛肉" {...required('name')} />
      <FieldGrid>
        <NumberField label="实际重量 g" {...required('weight')} />
        <NumberField label="营养标示每 g" {...required('basis')} />
      </FieldGrid>
      <View role="radiogroup" aria-label="营养标示每" style={styles.chips}>
        {CUSTOM_FOOD_LABEL_BASES.map((grams) => (
          <Chip
            radio
            ticked
            key={grams}
            label={`每${grams}g`}
            on={label.basis === String(grams)}
            onPress={() => change({ basis: String(grams) })}
          />
        ))}
      </View>
      <View>
        <View style={styles.energy}>
          <Text size="sm" tone="textSecondary" style={styles.grow}>
            热量 / 标示
          </Text>
          <View role="radiogroup" aria-label="热量单位" style={styles.chips}>
            <Chip
              radio
              ticked
              label="kJ"
              on={label.energyUnit === 'kj'}
              onPress={() => change({ energyUnit: 'kj' })}
            />
            <Chip
              radio
              ticked
              label="kcal"
              on={label.energyUnit === 'kcal'}
              onPress={() => change({ energyUnit: 'kcal' })}
            />
          </View>
        </View>
        <NumberField
          aria-label="热量"
          placeholder="必填"
          hint={
            label.energyUnit === 'kj'
              ? '保存时自动换算为 kcal，1 kcal = 4.184 kJ'
              : '可切回 kJ，直接照包装营养表填写'
          }
          {...required('energy')}
        />
      </View>
      <FieldGrid>
        {optional('protein', '蛋白质')}
        {optional('carbs', '碳水')}
        {optional('fat', '脂肪')}
      </FieldGrid>
      <MoreFields open={more} onToggle={() => setMore(!more)}>
        <FieldGrid>
          {CUSTOM_FOOD_EXTRA_NUTRIENTS.map(({ key, label: name, unit }) => (
            <NumberField
              key={key}
              label={`${name} ${unit} / 标示`}
              placeholder="可选"
              value={label.extras[key] ?? ''}
              onChangeText={(text) => change({ extras: { ...label.extras, [key]: text } })}
            />
          ))}
        </FieldGrid>
      </MoreFields>
      <FoodFormButtons
        problem={form.firstProblem}
        busy={form.completing}
        disabled={form.uploading}
        onClear={() => {
          // Clearing takes two steps because the state has two owners: the form resets what it
          // holds, and the next call folds the extra nutrients held here.
          form.reset();
          setMore(false);
        }}
        onDone={form.complete}
      />
    </View>
  );
}

/**
 * Shows the picture or a placeholder, with the spinner laid over either one while an upload runs.
 * Both ways of picking are disabled meanwhile, so a second pick can't be started from here;
 * removal stays possible as soon as `form.picture` is set.
 */
function PictureRow({ form }: { form: LabelFoodForm }) {
  const palette = usePalette();
  // The palette colour is read on render, so the icons follow a change of the colour scheme. The
  // removal chip builds its own icon because it needs the danger colour.
  const icon = (name: 'camera' | 'image') => <Icon name={name} size={16} color={palette.text} />;
  return (
    <View style={styles.pictureRow}>
      <View style={[styles.picture, { backgroundColor: palette.soft }]}>
        {form.picture ? (
          <Image
            source={{ uri: form.picture }}
            accessibilityLabel="食物图片"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Icon name="image-plus" size={24} color={palette.hint} />
        )}
        {form.uploading ? <ActivityIndicator aria-label="正在上传图片" color={palette.brand} /> : null}
      </View>
      <View style={styles.pictureActions}>
        <Text>食物图片（可选）</Text>
        <View style={styles.chips}>
          <Chip
            label="拍照"
            icon={icon('camera')}
            disabled={form.uploading}
            onPress={() => form.pick('camera')}
          />
          <Chip
            label="相册"
            icon={icon('image')}
            disabled={form.uploading}
            onPress={() => form.pick('library')}
          />
          {form.picture ? (
            <Chip
              label="移除"
              icon={<Icon name="trash" size={16} color={palette.danger} />}
              onPress={form.removePicture}
            />
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The picture box clips its content because the image fills it absolutely and would otherwise show
 * square corners over the rounded box.
 */
const styles = StyleSheet.create({
  form: { gap: spacing.md },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  energy: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  grow: { flex: 1 },
  pictureRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  picture: {
    width: 66,
    height: 66,
    borderRadius: radius.md,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pictureActions: { flex: 1, gap: 6 },
});
