/*
 * Ranks the dishes somebody chooses among and writes the answer: which to take, how to have it and
 * what speaks against the rest. Names become options with a standing for this person and are
 * sorted best first, an order that told and noneOf rely on. What burden reckons decides only where
 * standing and aim leave two options level. If even the best is ruled out, noneOf answers instead.
 */
import type { Conditions } from '../../body/conditions';
import type { NutrientKey } from '../../food/nutrients';
import { dietFor } from '../../food/personalDiet';
import type { Choice } from './choiceIn';
import { type Aim, aimIn } from './facts/aims';
import { withFoods } from './facts/facts';
import { KINDS } from './facts/kinds';
import { kindAgainst, type Merit, MERITS, NEEDED, TOO_MUCH } from './facts/whyNot';
import { type Option, optionFor } from './optionFor';
import { Standing } from './verdicts';

const STAPLES = ['bowl', 'staple'];
/**
 * On the scale of burden: as much as 450 mg of sodium (0.3 of 1500) once a dish is past the
 * harmless part. It tips near ties, but never outweighs standing or aim.
 */
const EATEN_LATELY = 0.3;

/**
 * What suits somebody best of what they choose among: first by what is with them, then by what they want of it, then
 * by what it holds and what they ate lately.
 */
export function chosenFor(
  conditions: Conditions,
  { options: names, wanted }: Choice,
  question: string,
  lately: string[] = [],
) {
  const aim = aimIn(question, conditions);
  // Higher is better, so burden goes in negated. A dish counts as eaten when its record contains
  // the option's name: "苹果" is found in "苹果派", but not the other way round.
  const worth = (option: Option) =>
    -burden(option, conditions) -
    (lately.some((name) => name.includes(option.name)) ? EATEN_LATELY : 0) -
    // Rice comes with several dishes anyway.
    (wanted > 1 && STAPLES.includes(option.food?.course ?? '') ? 1 : 0);
  // A difference of 0 falls through to the next criterion, and what ties on all of them stays in
  // the order asked.
  const options = names
    .map((name) => optionFor(name, conditions))
    .sort(
      (one, other) =>
        other.standing - one.standing || (aim ? aim.of(other) - aim.of(one) : 0) || worth(other) - worth(one),
    );
  return told(options, wanted, conditions, aim);
}

/** What weighs on everybody; what an illness limits weighs more. */
const USUAL_LIMITS: [key: NutrientKey, most: number][] = [
  ['saturatedFat', 10],
  ['sodiumMg', 1500],
  ['sugar', 25],
];

/** Of a limit. */
const HARMLESS = 0.4;

/** Their sugar is no added one. */
const isSweetByNature = ({ food }: Option) => food?.group === 'fruit' || food?.group === 'dairy';

/**
 * The kind must be a key of KINDS, or this throws.
 */
const isOf = (kind: string, name: string) => KINDS.get(kind)!.some((one) => name.includes(one));

function neededBy({ has, notes, unknown }: Conditions) {
  // Anaemia may be known only as a flag, so its word is added for the patterns in NEEDED to find.
  const who = [...notes, ...unknown, has.has('anaemia') ? '贫血' : ''].join();
  return NEEDED.filter(([words]) => words.test(who));
}

/**
 * Lower is better, and it may fall below 0. With 1200 mg of sodium the usual share is 0.8, which
 * adds 0.4; if their own limit is 1500 as well, the doubled share of 1.6 adds another 1.2.
 */
function burden(option: Option, conditions: Conditions) {
  const { has, limits, weightGoal } = conditions;
  const { nutrients, usual } = option;
  const own = (Object.keys(limits) as NutrientKey[]).map((key) => (2 * nutrients[key]) / limits[key]!.most);
  // Only the usual sugar limit spares fruit and dairy. A sugar limit of their own, in the line
  // above, still counts them.
  const others = USUAL_LIMITS.filter(([key]) => key !== 'sugar' || !isSweetByNature(option));
  const shares = [...own, ...others.map(([key, most]) => nutrients[key] / most)];
  // Each share adds between 0 and 2, so one extreme figure can't drown all the others, and staying
  // far below a limit earns nothing.
  const sum = shares.reduce((sum, share) => sum + Math.min(2, Math.max(0, share - HARMLESS)), 0);
  const energy = weightGoal === 'fat_loss' ? nutrients.calories / 200 : 0;
  // Full credit comes at 25 g. For the kidneys protein is no merit, so it earns nothing.
  const protein = has.has('kidneys') ? 0 : 1.5 * Math.min(1, nutrients.protein / 25);
  const needed = neededBy(conditions).map(([, key, plenty]) => Math.min(1.5, nutrients[key] / plenty));
  const vegetable = option.food?.group === 'vegetable' || isOf('粗粮', option.name) ? 0.5 : 0;
  const good = needed.reduce(
    (sum, share) => sum + share,
    protein + vegetable + Math.min(0.5, nutrients.fiber / 10),
  );
  return sum + energy + (Standing.Fine - usual) - good;
}

/**
 * Expects the options sorted best first and at least two of them, since the standing of the second
 * is read unchecked.
 */
function told(options: Option[], wanted: number, conditions: Conditions, aim?: Aim) {
  const [best, next] = options as [Option, Option];
  if (best.standing <= Standing.Not) return noneOf(options, conditions);
  // May hold fewer than wanted: what is ruled out isn't recommended to fill up the number.
  const chosen = options.slice(0, wanted).filter(({ standing }) => standing > Standing.Not);
  const others = options.filter((option) => !chosen.includes(option));
  // "菠菜和西兰花" matter alike to whoever takes warfarin.
  if (best.standing === Standing.Little && options.every(({ says }) => says === best.says))
    return `哪样都可以。${best.says!.replace(/^[^，。]*[，。]/, '')}`;
  const names = chosen.map(({ name }) => name).join('、');
  // Standing is sorted before aim, so what serves the aim best may not be the best option. It then
  // gets a sentence of its own below and is kept out of whyNot.
  const [most] = aim
    ? options
        .filter(({ standing }) => standing > Standing.Not)
        .sort((one, other) => aim.of(other) - aim.of(one))
    : [];
  const isMost = most === undefined || most === best;
  const isAlone = next.standing <= Standing.Not;
  // Where the rest is ruled out there is nothing to compare with, and where another serves the aim
  // better, praising this one for it would be untrue.
  const merit = isAlone || !isMost ? '' : (aim?.says ?? meritsOf(best, others, conditions));
  const lead = best.standing === Standing.Rather ? `都不太合适，真想吃就选${names}` : `选${names}`;
  const little = best.standing === Standing.Little ? '少吃一点' : '';
  const how =
    chosen.length > 1
      ? chosen.map(({ name, how }) => `${name}${how.split(/[，；。]/, 1)[0]}`).join('，')
      : best.how;
  // Asked for only where the ingredients of the dish are listed; an empty list of allergies drops
  // the sentence.
  const allergy = best.food?.ingredients && allergyOf(conditions);
  return [
    [lead, merit, little].filter(Boolean).join('，'),
    how,
    allergy && `点的时候说清楚，${allergy}一点都不能沾`,
    // "饵块" fills more than what suits them better.
    !isMost && !chosen.includes(most) && `${aim!.says}的是${most.name}，想吃就少一点：${most.how}`,
    whyNot(
      others.filter((option) => option !== most),
      best,
      conditions,
      aim !== undefined,
    ),
  ]
    .filter(Boolean)
    .map((sentence) => `${sentence}。`)
    .join('');
}

/** Of what not even a trace may be in a dish. */
function allergyOf({ avoids, has }: Conditions) {
  // Takes what is avoided for no other stated reason, and only short Chinese names that read well
  // in the sentence; spiciness and lactose are passed over.
  const foods = avoids.flatMap(({ because, food }) =>
    !because && /^(?!辣|乳糖)[\u4e00-\u9fff]{1,4}$/.test(food) ? food : [],
  );
  return [...(has.has('noGluten') ? ['小麦'] : []), ...foods].slice(0, 3).join('、');
}

function meritsOf(best: Option, others: Option[], conditions: Conditions) {
  const { has, limits, weightGoal } = conditions;
  const isAhead = ([key, isMore, , least]: Merit) =>
    others.every(({ nutrients }) => {
      // Positive when the best is better, whether more or less of it is wanted. The lead must also
      // exceed a quarter of the larger figure: 20 against 14 passes with 6 over 5, 20 against 16
      // doesn't.
      const ahead = (best.nutrients[key] - nutrients[key]) * (isMore ? 1 : -1);
      return ahead >= least && ahead > Math.max(best.nutrients[key], nutrients[key]) / 4;
    });
  const matters = ([key]: Merit) =>
    key === 'calories' ? weightGoal === 'fat_loss' : key !== 'protein' || !has.has('kidneys');
  const needed = neededBy(conditions).map(([, key, plenty, says]): Merit => [key, true, says, plenty / 2]);
  // Merits in nutrients they have a limit for come first, as only two are told. The filter has
  // made a copy, so MERITS keeps its order.
  const usual = MERITS.filter(matters).sort(
    ([one], [other]) => Number(other in limits) - Number(one in limits),
  );
  const merits = [...needed, ...usual]
    .filter(isAhead)
    .slice(0, 2)
    .map(([, , says]) => says);
  const than = others.length === 1 ? `比${others[0]!.name}` : '';
  return merits.length ? `${than}${merits.join('、')}` : '';
}

/** Why they leave the others, each reason once. */
function whyNot(others: Option[], best: Option, conditions: Conditions, hasAim = false) {
  // Keyed by the reason, so dishes with the same fault share one clause, in the order of their
  // ranking.
  const reasons = new Map<string, string[]>();
  for (const option of others) {
    const reason = option.has ? `里有${option.has}，别点` : faultOf(option, best, conditions, hasAim);
    if (reason) reasons.set(reason, [...(reasons.get(reason) ?? []), option.name]);
  }
  return [...reasons].map(([reason, names]) => `${names.join('、')}${reason}`).join('；');
}

function faultOf(option: Option, best: Option, { has, limits }: Conditions, hasAim: boolean) {
  const { nutrients, name, food, standing, usual } = option;
  const isWorse = standing < best.standing || standing < Standing.Little;
  const kind = (isWorse || usual < best.usual) && kindAgainst(`${name} ${food?.name ?? ''}`, has);
  if (kind) return kind;
  // With an aim, a dish that stands no lower has merely served the aim less, which is no fault to
  // name.
  if (hasAim && !isWorse) return undefined;
  const share = ([key, most]: (typeof TOO_MUCH)[number]) => nutrients[key] / (limits[key]?.most ?? most);
  // A fault must be over the limit and clearly above the best too: with a limit of 1500 mg, 2000
  // mg isn't blamed beside a best of 1700, as 1.25 times that is 2125.
  const [worst] = TOO_MUCH.filter(
    (fault) =>
      share(fault) > 1 &&
      (fault[0] !== 'carbs' || 'carbs' in limits) &&
      (fault[0] !== 'sugar' || 'sugar' in limits || !isSweetByNature(option)) &&
      nutrients[fault[0]] > best.nutrients[fault[0]] * 1.25,
  ).sort((one, other) => share(other) - share(one));
  return worst?.[2] ?? (isWorse ? '不太适合你' : undefined);
}

const INSTEAD = {
  drink: '{白水 淡茶 无糖气泡水}',
  fruit: '{苹果 梨 草莓}',
  snack: '{香蕉 苹果 煮玉米}',
  meal: '{清蒸鱼 蒸蛋 白切鸡 蒸豆腐}，配青菜和米饭',
};

function noneOf(options: Option[], conditions: Conditions) {
  // One option without a known food makes this false, so a mixed or unknown choice ends up as a
  // meal.
  const isAll = (...groups: string[]) => options.every(({ food }) => food && groups.includes(food.group));
  const kind = isAll('beverage', 'dairy')
    ? 'drink'
    : isAll('fruit')
      ? 'fruit'
      : isAll('snack')
        ? 'snack'
        : 'meal';
  const [best] = options as [Option];
  // Takes the second clause of what is said, up to the full stop, as the first sentence below
  // already tells them to leave it. Without such a clause, how to have it serves as the reason.
  const [, why = best.how] = /^[^，。]*[，。]([^。]*)/.exec(best.says ?? '') ?? [];
  const because = best.has ? whyNot(options, best, conditions).replaceAll('，别点', '') : why;
  const instead = withFoods(INSTEAD[kind], (food) => !dietFor(conditions).ruledOut([food]).length);
  const first = `这几样都先别${kind === 'drink' ? '喝' : '吃'}，${because}。`;
  // A reason that already speaks of swapping gets no second suggestion.
  return because.includes('换') ? first : `${first}换成${instead}。`;
}
