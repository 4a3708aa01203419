/*
 * Lays out the form with which a packet is added to the library, over a bar with a save button.
 * One call of usePackagedFood holds the form, and its state goes to the pictures, product and
 * nutrition cards, so an entry made in one is seen by the others. Fields report typed text through
 * change, number fields also report when they are left, and problems come back through problemOf.
 * The cards keep no values of their own; what the nutrition card remembers is whether it is
 * unfolded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import front from '../../assets/packaged/pack-front.png';
import { NutritionLabel } from '../../shared/food/NutritionLabel';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { FormScroll } from '../../shared/forms/FormScroll';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import type { ScreenProps } from '../../shared/navigation/routes';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { FURTHER_NUTRIENTS, USUAL_NUTRIENTS } from './labelFields';
import { LibrarySearchCard } from './LibrarySearchCard';
import { TEXT_FIELDS, type FormNumber } from './packagedForm';
import { PackageHead } from './PackageHead';
import { PackagePicturesCard } from './PackagePicturesCard';
import { ShootingExamples } from './ShootingExamples';
import { usePackagedFood, type PackagedFoodState } from './usePackagedFood';

/** Brings a packet into the library that isn't there yet. */
export default function PackagedFoodEditScreen({ route }: ScreenProps<'PackagedFoodEdit'>) {
  // Params are optional: the task page comes here with a taskId to continue from a recognised
  // packet, or without params for a fresh upload. The hook must be called here and not in the
  // cards, or each card would edit a form of its own.
  const state = usePackagedFood(route.params?.taskId?.trim());
  // In the bar a problem takes precedence over the ready text. Saving is blocked until ready and
  // while any job runs, but the button shows itself busy for 'save' alone, so a running
  // recognition disables it without a spinner.
  const { ready, firstProblem, busyWith } = state;
  return (
    <>
      <FormScroll contentContainerStyle={styles.page}>
        <PackageHead
          kicker="零食上传"
          title="预包装零食补库"
          picture={front}
          text="一组商品最多 3 张图。先查重，再上传正面、营养表和必要细节，识别后核对入库。"
        />
        <ShootingExamples />
        <LibrarySearchCard />
        <PackagePicturesCard state={state} />
        <ProductCard state={state} />
        <NutritionCard state={state} />
      </FormScroll>
      <BottomBar>
        <View style={styles.grow}>
          <Text strong numberOfLines={1}>
            保存到包装食品库
          </Text>
          <Text size="xs" tone={firstProblem ? 'over' : 'textSecondary'} numberOfLines={1}>
            {firstProblem ?? (ready ? '信息已满足基础入库要求' : '需商品名、图片和净含量')}
          </Text>
        </View>
        <AppButton
          tall
          label="保存"
          disabled={!ready || busyWith !== undefined}
          busy={ready && busyWith === 'save'}
          onPress={state.save}
          style={styles.save}
        />
      </BottomBar>
    </>
  );
}

/**
 * The const assertion keeps the keys as literals, which lets them index the form and be passed to
 * problemOf and leave.
 */
const weights = [
  { key: 'netWeightG', label: '净含量 g' },
  { key: 'servingWeightG', label: '每份重量 g' },
] as const;

/**
 * Text fields are cut off by maxLength and show no error here. The two weights do show one, and
 * call leave on blur so that the hook learns that the user is done with the field.
 */
function ProductCard({ state: { form, change, leave, problemOf } }: { state: PackagedFoodState }) {
  return (
    <Card style={styles.card}>
      <CardTitle title="商品信息" hint="识别回填后仍需人工核对净含量和规格。" />
      <FieldGrid>
        {TEXT_FIELDS.map(({ key, label, placeholder }) => (
          <TextField
            key={key}
            label={label}
            placeholder={placeholder}
            maxLength={100}
            value={form[key]}
            onChangeText={(text) => change({ [key]: text })}
          />
        ))}
        {weights.map(({ key, label }) => (
          <NumberField
            key={key}
            label={label}
            value={form[key]}
            error={problemOf(key)}
            onChangeText={(text) => change({ [key]: text })}
            onBlur={() => leave(key)}
          />
        ))}
      </FieldGrid>
      <TextField
        multiline
        label="配料表"
        placeholder="可从包装上摘录，也可留给 OCR 回填"
        maxLength={2000}
        value={form.ingredientsText}
        onChangeText={(ingredientsText) => change({ ingredientsText })}
        style={styles.ingredients}
      />
    </Card>
  );
}

/**
 * The badge repeats the basis as typed, so '35' shows 35g, and a blank basis shows 100g.
 */
function NutritionCard({ state: { form, change, leave, problemOf } }: { state: PackagedFoodState }) {
  const [more, setMore] = useState(false);
  // Builds what NutritionLabel needs for one number, basis and nutrients alike, so that they all
  // take the same path through change, problemOf and leave.
  const cell = (key: FormNumber, label: string) => ({
    key,
    label,
    value: form[key],
    error: problemOf(key),
    // The patch holds just this key, as in { calories: '175' }, and the value stays text while it
    // is being typed.
    onChange: (text: string) => change({ [key]: text }),
    onLeave: () => leave(key),
  });
  // Folding the list hides the further nutrients but doesn't clear them, since their values live
  // in the form and not in this card.
  const shown = more ? [...USUAL_NUTRIENTS, ...FURTHER_NUTRIENTS] : USUAL_NUTRIENTS;
  return (
    <Card style={styles.card}>
      <CardTitle title="营养成分" hint="默认按每 100g 填写；包装写每份时，把基准改成对应克数。">
        <Badge large label={`${form.nutritionBasis || 100}g`} />
      </CardTitle>
      <NutritionLabel
        basis={cell('nutritionBasis', '营养基准 g')}
        cells={shown.map(({ key, label, unit }) => cell(key, `${label} ${unit}`))}
      />
      <AppButton
        variant="ghost"
        label={more ? '收起更多营养素' : '填写更多营养素'}
        onPress={() => setMore(!more)}
        style={styles.more}
      />
    </Card>
  );
}

/**
 * The page ends with bottomBarRoom because the bar stands outside the scroll view, and the last
 * card must be able to scroll clear of it.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  card: { padding: spacing.xl },
  grow: { flex: 1, justifyContent: 'center' },
  save: { width: 120 },
  ingredients: { marginTop: spacing.md },
  more: { marginTop: spacing.sm, marginBottom: -spacing.sm },
});
