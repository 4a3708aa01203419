/*
 * Turns a recognised food or a package into one item of an analysis result, with its weight, its
 * nutrients and where they come from. A mentioned food counts as looked up or as estimated,
 * depending on the engine; estimates are rounded, and some foods get a suggested share with a
 * reason. A package is either settled on its first size or offered with its sizes as candidates.
 * Both ways fill the same fields for weight and nutrients.
 */
import type { AnalysisResultItem, PackagedCandidate } from '@velmora/client';
import { foodsInText, type MentionedFood } from '../food/foodsInText';
import { nutrientsOf } from '../food/foodTable';
import { nutrientsBy, nutrientsFor, type FoodNutrients, type NutrientKey } from '../food/nutrients';
import type { PackagedFood, PackageSize } from '../food/packagedFoods';
import type { MealSubmission } from './submission';

type Item = AnalysisResultItem & { nutrients: FoodNutrients; estimatedWeightGrams: number };

export function itemOfFood(
  { food, name, grams, isCounted }: MentionedFood,
  submission: MealSubmission,
): Item {
  const { analysis_engine: engine, suggest_ratio_enabled, additional_context } = submission.payload;
  const known = [food.name, ...food.otherNames].includes(name);
  // With `ai_then_db_exact` only a name that equals the food's own or one of its other names is
  // looked up; a looser mention stays an estimate and carries no `matched_food_id`.
  const looksUp = engine === 'db_candidates_ai' || (engine === 'ai_then_db_exact' && known);
  const nutrients = nutrientsOf(food, grams);
  // Whoever writes a meal or an amount down writes what they ate.
  const share =
    suggest_ratio_enabled &&
    !isCounted &&
    submission.task_type === 'food' &&
    suggestedShare({ food, name, grams }, additional_context);
  // Spreading a false or undefined value adds nothing, so optional fields are absent rather than
  // empty. The gross weight is worked back from the edible part: 120 g at 80 percent were 150 g.
  return {
    name,
    estimatedWeightGrams: grams,
    originalWeightGrams: grams,
    waterMl: nutrients.waterMl,
    nutrients: looksUp ? nutrients : estimated(nutrients),
    nutrition_source: looksUp ? '标准食物库' : 'AI 估算',
    nutrition_source_category: looksUp ? 'database' : 'ai',
    ...(looksUp && { matched_food_id: food.id }),
    ...(food.ediblePercent && {
      gross_weight_grams: Math.round((grams / food.ediblePercent) * 100),
      edible_portion_ratio: food.ediblePercent,
      edible_portion_reason: food.edibleReason,
      edible_portion_source: '标准食物库',
    }),
    ...(share && {
      suggested_ratio: share.percent,
      suggested_ratio_reason: share.reason,
      suggested_ratio_source: 'ai',
    }),
  };
}

const MACROS: NutrientKey[] = ['calories', 'protein', 'carbs', 'fat', 'waterMl'];

/** An estimate knows two digits of a vitamin at best. */
function estimated(nutrients: FoodNutrients) {
  // Two significant digits, not two decimals: 12.34 becomes 12 and 0.0567 becomes 0.057. The
  // macros stay exact.
  return nutrientsBy((key) =>
    MACROS.includes(key) ? nutrients[key] : Number(nutrients[key].toPrecision(2)),
  );
}

function suggestedShare({ food, name, grams }: MentionedFood, note = '') {
  const { course, group, per100g } = food;
  const halved = note.split(/[，,。；;\n]/).find((clause) => /一半|两个?人/.test(clause));
  // A clause that names this food holds for it, and one that names no food holds for each food of
  // the meal. A clause that names only other foods is passed over, and the checks below decide.
  // Just the first clause that speaks of a half or of two people is looked at.
  if (halved && (halved.includes(name) || !foodsInText(halved).length)) {
    return { percent: 50, reason: `按补充说明“${halved.trim()}”估算` };
  }
  const isSoup = course === 'bowl' && group === 'staple' && per100g.waterMl > 75 && !food.name.endsWith('饭');
  // Most of the energy is in what people do eat.
  if (isSoup) return { percent: 90, reason: '面汤通常不会喝完' };
  if (course === 'main' && grams >= 300) return { percent: 50, reason: '整盘分量较大，按两人分食估算' };
  // The limit is for the eaten weight: at 450 kcal per 100 g, 80 g make 360 and are suggested as
  // half, while 60 g make 270 and get no suggestion.
  if (course === 'treat' && (per100g.calories * grams) / 100 > 300) {
    return { percent: 50, reason: '热量较高，多数人会分次吃完' };
  }
  return undefined;
}

/** A package whose size can't be read waits for the person to choose one. */
export function itemOfPackage(packaged: PackagedFood, { payload }: MealSubmission): Item {
  const [first, ...others] = packaged.sizes;
  const looksUp = payload.execution_mode.endsWith('web_search');
  // A web search settles on the first size even where there are several. Without it, several sizes
  // leave the match open, with lower confidence and no `packaged_food_id`.
  const settled = looksUp || !others.length;
  const grams = gramsIn(first!) ?? packaged.kin.portion.grams;
  const nutrients = nutrientsFor(packaged.per100g, grams);
  return {
    name: `${packaged.brand}${packaged.name}`,
    estimatedWeightGrams: grams,
    originalWeightGrams: grams,
    waterMl: nutrients.waterMl,
    nutrients,
    nutrition_source: '包装食品库',
    nutrition_source_category: 'packaged',
    package_match_confidence: settled ? 0.95 : 0.72,
    package_match_status: settled ? 'matched' : 'multiple_candidates',
    package_weight_applied: settled,
    package_weight_source: settled ? 'packaged_food_library' : 'usual_size',
    package_weight_reason: settled
      ? `${looksUp ? '联网核对到' : '只有一种'}包装规格 ${first!.label}`
      : '图片未读到净含量，按最常见的规格估算',
    ...(settled && { packaged_food_id: first!.id }),
    packaged_candidates: packaged.sizes.map((size) => candidate(packaged, size)),
  };
}

function candidate(packaged: PackagedFood, size: PackageSize): PackagedCandidate {
  const name = `${packaged.brand} ${packaged.name}`;
  return {
    packaged_food_id: size.id,
    // Such a size has only its name to be told by.
    display_name: size.value ? name : `${name} ${size.label}`,
    ...(size.value && {
      net_content_label: size.label,
      net_content_value: size.value,
      net_content_unit: size.unit,
    }),
    ...(size.netWeightG && { net_weight_g: size.netWeightG }),
    unit_nutrition_per_100g: packaged.per100g,
  };
}

function gramsIn({ value, unit }: PackageSize) {
  // A millilitre counts as a gram, so 1.5 l become 1500 and 330 ml stay 330. A size without a
  // value gives nothing, and `itemOfPackage` then takes the usual portion.
  return value && (unit === 'kg' || unit === 'l' ? value * 1000 : value);
}
