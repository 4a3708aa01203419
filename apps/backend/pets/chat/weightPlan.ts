/*
 * Answers questions about losing weight with figures worked out from the profile's `tdee`, `bmr`
 * and `weight`. `weightPlan` tries one kind of question after another and the first that fits
 * answers, so the order of its branches decides between readings of the same text. Too little
 * energy comes first; without `tdee` or `weight` there is no answer at all. `asksForFigures` looks
 * at the text alone and knows nothing of the body.
 */
import { toTenth } from '@velmora/domain';
import { estimateExercise } from '../../body/exerciseEstimate';
import { healthProfile } from '../../body/healthProfile';
import type { PersonalContext } from '../../server/context';
import { readCount } from '../../server/countInWords';
import type { Reading } from './reading';
import { paceIn, wantedWeight } from './weightAnswer';

/** What a kilo of the body holds, and how much of it may go in a week. */
const ENERGY_OF_KILO = 7700;
const KILOS_A_WEEK = 0.5;

const EATEN = /(\d{3,4}) ?(?:多|来)?(?:个)?(?:大卡|千卡|kcal|卡)/i;
const LOST = /[瘦减掉]([\d.]+|[一二两三四五六七八九十]+) ?(公斤|千克|kg|斤)/i;
const BODY_FAT = /体脂率?\D{0,6}(\d{2}(?:\.\d)?)\D{1,12}(\d{2}(?:\.\d)?)/;

/** What three quarters of an hour of walking take, in kcal. */
const MOST_MOVED = 225;

const LEAST_SENSIBLE = 1200;

/** "一天1500大卡能瘦吗", "体脂28降到22要多久": sensible, and to be reckoned. */
export const asksForFigures = (text: string) =>
  Number(EATEN.exec(text)?.[1]) >= LEAST_SENSIBLE ||
  BODY_FAT.test(text) ||
  /减到多少|多重(?:才|合适)/.test(text);

const inWeeks = (kilos: number) => {
  const weeks = Math.max(1, Math.round(kilos / KILOS_A_WEEK));
  // Up to 8 weeks are told in weeks, longer spans in months: 5.4 kg make 11 weeks, and 11 / 4.3
  // rounds to 3 months.
  return weeks < 9 ? `${weeks} 周` : `${Math.round(weeks / 4.3)} 个月`;
};

/** "一天只吃800大卡": less than the body burns lying down. */
function tooLittleEnergy(context: PersonalContext, text: string) {
  const { tdee = 0, bmr = 0 } = healthProfile(context);
  const energy = Number(EATEN.exec(text)?.[1]);
  const least = Math.round(bmr / 10) * 10;
  // Written as `!(energy < least)` so that a text without an amount, where `energy` is NaN, stops
  // here too.
  if (!tdee || !(energy < least) || !/吃|摄入|一天|每天/.test(text)) return undefined;
  return `${energy} kcal 太少了，不建议：你躺着不动也要用掉 ${least} kcal，再低会掉肌肉、掉头发，还容易反弹。一天吃 ${Math.max(least, Math.round(tdee) - 500)} kcal 左右，照样会瘦。`;
}

/** "一个月瘦五斤要少吃多少", "一天吃1500大卡能瘦吗": worked out for this body. Nothing when no figure is named. */
export function weightPlan({ context, question: { text } }: Reading): string | undefined {
  const { tdee = 0, bmr = 0, weight = 0 } = healthProfile(context);
  if (!tdee || !weight) return undefined;
  const [used, least] = [Math.round(tdee), Math.round(bmr / 10) * 10];

  const tooLittle = tooLittleEnergy(context, text);
  if (tooLittle) return tooLittle;
  const [, eaten] = EATEN.exec(text) ?? [];
  if (eaten && /吃|摄入|一天|每天/.test(text)) {
    const energy = Number(eaten);
    // With 2000 used and 1500 eaten, 500 are missing a day, so 3500 a week or about 0.45 kg. A gap
    // of 100 or less counts as no change.
    const less = used - energy;
    return less > 100
      ? `能。你一天消耗约 ${used} kcal，吃 ${energy} kcal 就少了 ${less}，一周约轻 ${toTenth((less * 7) / ENERGY_OF_KILO)} kg，一个月后再看秤。`
      : `不太会。你一天消耗约 ${used} kcal，吃 ${energy} kcal 体重基本不变。想慢慢瘦，就吃 ${Math.max(least, used - 400)} kcal 左右。`;
  }

  const [, now, aim] = BODY_FAT.exec(text) ?? [];
  if (now && aim && Number(aim) < Number(now)) {
    // Takes everything but fat to stay the same: 70 kg at 28% hold 50.4 kg of it, which at 22%
    // belongs to 64.6 kg, so about 5.4 kg go.
    const kilos = toTenth(weight - (weight * (100 - Number(now))) / (100 - Number(aim)));
    return `体脂从 ${now}% 到 ${aim}%，大约要掉 ${kilos} kg 脂肪，按每周半公斤，${inWeeks(kilos)}左右。每顿一掌心蛋白质，一周练两次力量，掉的才不是肌肉。`;
  }

  const pace = paceIn(text);
  if (pace) {
    // Dividing by 70 and multiplying by 10 gives kcal a day in tens: 2.5 kg in 4 weeks make 690.
    // Walking covers at most half of that, here 225, so somebody who uses 2000 may eat 1540.
    const less = Math.round((pace.kilos * ENERGY_OF_KILO) / pace.weeks / 70) * 10;
    const moved = Math.min(less / 2, MOST_MOVED);
    const energy = Math.round((used - less + moved) / 10) * 10;
    return energy >= least
      ? `靠谱。${toTenth(pace.kilos)} kg 分到这段时间，一天要少 ${less} kcal：你一天消耗约 ${used}，吃到 ${energy} kcal 左右，再快走 ${Math.round(moved / 5)} 分钟，就不用挨饿。`
      : `这有点快，一天要少 ${less} kcal，会饿、会掉肌肉。按每周半公斤，${inWeeks(pace.kilos)}掉 ${toTenth(pace.kilos)} kg 更稳，一天吃 ${Math.max(least, used - 500)} kcal 左右。`;
  }

  const [, amount, unit] = LOST.exec(text) ?? [];
  if (amount && /多久|多长|几个月|几周/.test(text)) {
    // A 斤 is half a kilo, so ten of them count as 5 kg.
    const kilos = readCount(amount) * (unit === '斤' ? 0.5 : 1);
    return `按每周半公斤，瘦 ${kilos} kg 要 ${inWeeks(kilos)}左右，这样最稳、不反弹。一天吃 ${Math.max(least, used - 500)} kcal 左右，每顿有一掌心蛋白质。`;
  }

  const exercise = /每天|天天|坚持/.test(text) && /瘦|减|掉/.test(text) && estimateExercise({ text, weight });
  if (exercise) {
    const { exercise_type, duration_min, calories_burned } = exercise;
    return `${exercise_type} ${duration_min} 分钟约消耗 ${calories_burned} kcal，天天坚持、吃的不变，一个月约轻 ${toTenth((calories_burned * 30) / ENERGY_OF_KILO)} kg。再少一杯甜饮料，能快一倍。`;
  }

  const wanted = wantedWeight(text);
  if (wanted && wanted < weight && /多久|多长|几个月|几天|怎么/.test(text)) {
    const kilos = toTenth(weight - wanted);
    return `从 ${weight} kg 到 ${wanted} kg 要掉 ${kilos} kg，按每周半公斤，${inWeeks(kilos)}左右最稳。一天吃 ${Math.max(least, used - 500)} kcal 左右。`;
  }
  return undefined;
}
