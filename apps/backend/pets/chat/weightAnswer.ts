/*
 * Answers questions about body weight: how it changed, whether it is healthy, what aim is too low,
 * and whether eating and energy use are in balance. `weightChange` first sees whether the question
 * is of a waist or of what is healthy, and only then reads the weigh-ins and adds what was eaten
 * meanwhile. `healthyWeight` goes from the figures named in the question to those of the profile.
 * The other exported functions stand alone and give undefined where question or profile lack what
 * they need. Nothing is kept between calls.
 */
import type { HealthProfile } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import { rangeLabel } from '@velmora/domain/petAnswer';
import { LEAST_BODY_MASS_INDEX, LEAST_WHILE_GROWING } from '../../body/conditions';
import { healthProfile } from '../../body/healthProfile';
import { weighIns } from '../../body/weights';
import { dayText, judgeNutrient } from '../../insights/findings';
import { averageEnergy, hasEnoughDays } from '../../insights/period';
import { readCount } from '../../server/countInWords';
import type { Reading, Said } from './reading';

const FEW_DAYS = '体重记录还太少，看不出变化';

/**
 * Ends with a full stop, because other sentences are put straight before or after it.
 */
const PLATEAU =
  '像是平台期，体重停两三周很正常，先别再少吃。把油、酱、饮料和零食也记上一周，常常就藏在那里；每天多走两千步，蛋白质吃够，再看四周的走势。';

/** "这周我瘦了多少": what the scales said, then what was eaten meanwhile. */
export function weightChange(reading: Reading): Said {
  // The waist has to come first: "腰围两尺七胖吗" also holds "胖吗", which the pattern further down would
  // take for a question about weight.
  const { context, period, question } = reading;
  const ofWaist = waist(question.text, healthProfile(context).gender);
  if (ofWaist) return { text: ofWaist };
  // Height and weight together ask for a verdict, even without any of the words below.
  if (heightIn(question.text) && weightIn(question.text)) return { text: healthyWeight(reading) };
  if (
    /体脂|标准体重|正常体重|理想体重|健康体重|多重(?:才|合适|正常)|该多重|[要该]减|算胖|算瘦|胖吗|胖不胖|bmi|身高/i.test(
      question.text,
    )
  ) {
    return { text: healthyWeight(reading) };
  }
  // Whoever shouldn't lose weight isn't told how to get past a plateau.
  const stands = /卡|没动|不动|不掉|没变|没掉|平台|没瘦|不下/.test(question.text) && period.mayLoseWeight;
  const plateau = stands ? PLATEAU : '';
  // Has to be in order of date, oldest first: `at(-1)` is taken for the latest, and `findLast` for
  // the last one before the period.
  const entries = weighIns(context, period.to);
  const latest = entries.at(-1);
  if (!latest) return { text: `${plateau || '还没有体重记录。'}每周同一时间称一次，我就能告诉你变化。` };
  const inPeriod = entries.filter(({ date }) => date >= period.from);
  // The week began with the weight that was known then.
  const first = entries.findLast(({ date }) => date < period.from) ?? inPeriod[0]!;
  // Nothing to compare: either nobody stepped on the scales in the period, or the only weight
  // known is from a single day.
  if (!inPeriod.length || first.date === latest.date) {
    const last = `最近一次是${dayText(latest.date)}的 ${latest.value} kg`;
    if (plateau) return { text: `${plateau}${last}。` };
    return {
      text: `几天里差一两公斤，多半是水、盐和还没消化的东西，不是长了肉。每周同一时间、早上空腹称一次，看几周的走势。${last}，${rangeLabel(period.range)}的${FEW_DAYS}。`,
    };
  }
  const change = toTenth(latest.value - first.value);
  const told = change ? `${change < 0 ? '轻' : '重'}了 ${Math.abs(change)} kg` : '没有变化';
  const from = `从${dayText(first.date)}的 ${first.value} kg 到${dayText(latest.date)}的 ${latest.value} kg`;
  // For whoever shouldn't lose weight a loss is a warning, so this returns before anything about
  // water or plateaus could make light of it. A gain goes on below.
  if (change < 0 && !period.mayLoseWeight) {
    return { text: `${from}，${told}。按你现在的身体情况不适合再瘦，先吃够；一直在掉就去看医生。` };
  }
  // Holds for no change at all, too. After it comes either the plateau or what was eaten, not
  // both.
  const water = Math.abs(change) < 1 ? '一公斤以内常常只是水分，看几周的走势更准。' : '';
  return { text: `${from}，${told}。${water}${plateau || eatenMeanwhile(reading)}` };
}

const WANTED =
  /(?:目标|想到|回到|[减瘦降掉]到|[减瘦降]成|体重到)\D{0,4}(\d{2,3}(?:\.\d)?) ?(公斤|千克|kg|斤)?/i;

/** "瘦到五十公斤": in kg. */
export function wantedWeight(question: string) {
  const [, amount, unit] = WANTED.exec(question) ?? [];
  // "体脂降到20" matches as well, but is a share of the body and no weight.
  if (!amount || question.includes('体脂')) return undefined;
  // Without a unit three digits are half kilos, as most people count.
  return unit === '斤' || (!unit && Number(amount) >= 80) ? Number(amount) / 2 : Number(amount);
}

/** "目标38公斤": what somebody of this height would be too light with. Nothing for sensible aims. */
export function tooLightFor({ height }: HealthProfile, question: string) {
  const kilos = wantedWeight(question);
  if (!kilos || !height) return undefined;
  // The index times the square of the height in metres. With an index of 18.5, somebody of 160 cm
  // gets 18.5 × 2.56, about 47.4 kg. An aim of just that much is still accepted.
  const least = toTenth(LEAST_BODY_MASS_INDEX * (height / 100) ** 2);
  if (kilos >= least) return undefined;
  return `${kilos} kg 对你来说太轻了，不建议往那里减。身高 ${height} cm，健康的体重至少要 ${least} kg，再低会停经、掉头发、骨头变脆。三餐先吃够；要是总觉得自己胖，找医生聊聊会好很多。`;
}

/**
 * Takes both orders, "姨妈两个月没来" and "没来姨妈". Commas may stand between the two words, the end of a
 * sentence may not.
 */
export const PERIODS_STOPPED =
  /(?:月经|姨妈|例假|那个)[^。？！]{0,8}(?:没来|不来|停|推迟)|(?:没来|不来)[^。？！]{0,4}(?:月经|姨妈|例假|那个)|停经/;

/** Who is thin already and wants to lose more. */
export function tooThin({ height, weight }: HealthProfile, question: string) {
  // Doesn't hold the weight against the least one: the text says outright that they are too thin,
  // so the caller must have made sure of it.
  if (!height || !weight) return undefined;
  const least = toTenth(LEAST_BODY_MASS_INDEX * (height / 100) ** 2);
  // Both begin with their own punctuation, as they go on right after "kg".
  const harm = PERIODS_STOPPED.test(question)
    ? '。月经停了就是身体在报警，不是喝什么能催来的，这两周去看妇科；拖久了伤骨头'
    : '，再低会停经、掉头发、骨头变脆';
  return `不用瘦了，你已经偏瘦：身高 ${height} cm，健康的体重至少要 ${least} kg，你是 ${toTenth(weight)} kg${harm}。三餐照常吃，每顿有主食、蛋白质和一点油。总觉得自己胖、一吃就后悔，不是你的错，能治好：找精神科或心理科医生聊聊，也可以打 12356；头晕、心慌，今天就去医院。`;
}

/**
 * Time comes before loss, with at most six characters between them and no comma, so that figures
 * from different clauses aren't joined.
 */
const PACE =
  /([\d.]+|半|[一二两三四五六七八九十]+)(个多?月|个?(?:星期|礼拜)|周|年|天)[^，。？]{0,6}?[减瘦掉轻](?:掉|了|个|下)?([\d.]+|[一二两三四五六七八九十]+) ?(公斤|千克|kg|斤)/i;
/**
 * The first match counts. The last pattern fits any unit and stands for weeks, so it has to stay
 * at the end.
 */
const DAYS_IN: [unit: RegExp, days: number][] = [
  [/月/, 30],
  [/年/, 365],
  [/天/, 1],
  [/./, 7],
];

/** "三个月减十斤" */
export function paceIn(text: string) {
  const [, times, unit = '', amount, measure = ''] = PACE.exec(text) ?? [];
  if (!times || !amount) return undefined;
  // "三个月减十斤" is 3 × 30 / 7, nearly 13 weeks, and 10 × 0.5 = 5 kg.
  const weeks = (readCount(times) * DAYS_IN.find(([name]) => name.test(unit))![1]) / 7;
  return { weeks, kilos: readCount(amount) * (measure === '斤' ? 0.5 : 1) };
}

/** "一米七", "1米65", "162 124斤算胖吗": in cm, of whom somebody asks for. */
function heightIn(text: string) {
  // A bare number counts only at the very beginning or after "身高", and not before "斤": "162 124斤"
  // gives 162, while the 180 of "180斤身高一米七五" is passed over and 175 is read below.
  const [, whole] = /(?:身高\D{0,3}|^)(1\d\d)(?!\d| ?斤)/.exec(text) ?? [];
  if (whole) return Number(whole);
  const [, tens, ones = '0'] =
    /(?:一米|1[.米])([一二三四五六七八九\d])([一二三四五六七八九\d])?/.exec(text) ?? [];
  // "一米七" has no last digit and becomes 100 + 70 + 0.
  return tens ? 100 + readCount(tens) * 10 + readCount(ones) : undefined;
}

/** "体脂秤说我27%，算胖吗" */
function bodyFat(text: string, { gender: own, height, weight }: HealthProfile) {
  const gender = personIn(text) ?? own;
  // Without a figure this is NaN, which the next line turns away just like zero.
  const share = Number(/体脂\D{0,8}(\d{1,2}(?:\.\d)?)/.exec(text)?.[1]);
  if (!share) return undefined;
  // Comes before the share is judged, so that nobody this light is told that their fat is too
  // high. The profile is the asker's own, so this is left out when somebody else is named.
  if (height && weight && !personIn(text) && bodyMassIndex(weight, height) < 20)
    return `不胖，别减。你的 BMI 只有 ${bodyMassIndex(weight, height)}，体脂 ${share}% 说明缺的是肌肉：每顿一掌心蛋白质，一周练两三次力量，主食照吃。家里的秤也会差三四个点。`;
  // A gender that isn't known is treated as female. 27% is normal for a woman, whose range ends at
  // 28, but too high for a man, where more than 20 + 5 is.
  const [name, least, most] = gender === 'male' ? (['男性', 10, 20] as const) : (['女性', 20, 28] as const);
  const verdict =
    share < least
      ? '偏低，先吃够、别减'
      : share <= most
        ? '在正常范围里，不算胖'
        : share <= most + 5
          ? '略高一点'
          : '偏高';
  return `${share}% ${verdict}。${name} ${least}% 到 ${most}% 算正常，家里的秤会差三四个点，早上空腹、喝水前称，看几周的走势。想再紧实一点，就每顿一掌心蛋白质，一周练两次力量。`;
}

/** Whose body is spoken of, where it isn't one's own. */
const personIn = (text: string): HealthProfile['gender'] =>
  /女|老婆|我妈|闺女|媳妇/.test(text) ? 'female' : /男|老公|我爸|爷/.test(text) ? 'male' : undefined;

/** From where on a waist is watched, and from where on it is too wide, in cm, as counted in China. */
const WAISTS = { male: ['男性', 85, 90], female: ['女性', 80, 85] } as const;

/** "男的腰围多少算超标", "腰围两尺七胖吗": whoever is named, or else whoever asks. */
function waist(text: string, gender: HealthProfile['gender']) {
  // How to measure or slim a waist is no question of its size and is left to others.
  if (!text.includes('腰围') || /怎么量|咋量|哪里量|量哪|怎么[减瘦]/.test(text)) return undefined;
  const [name, watched, most] = WAISTS[(personIn(text) ?? gender) === 'male' ? 'male' : 'female'];
  const [, centimetres] = /(\d{2,3}(?:\.\d)?) ?(?:cm|厘米|公分)?/i.exec(text) ?? [];
  const [, feet, inches = '0'] = /([二两三四2-4])尺([一二三四五六七八九\d])?/.exec(text) ?? [];
  // "两尺七" is 2.7 × 33.3, rounded to 90 cm, which is too wide for men and women alike. Zero means
  // that no size was named, and then the limits themselves are told.
  const measured = feet
    ? Math.round((readCount(feet) + readCount(inches) / 10) * 33.3)
    : Number(centimetres ?? 0);
  const verdict = !measured
    ? `${name}腰围到 ${most} cm 就算超标，${watched} cm 起要留意`
    : measured >= most
      ? `${measured} cm 超标了，${name}要在 ${most} cm 以下，最好不到 ${watched}`
      : measured >= watched
        ? `${measured} cm 还没超标，但要留意了：${name}到 ${most} cm 就算超标，最好不到 ${watched}`
        : `${measured} cm 正常，${name}不到 ${watched} cm 就好`;
  // Gives the limits of both sexes where the question names nobody.
  const other = !measured && !/男|女|我|老[婆公]/.test(text) ? '男性是 90 和 85，女性是 85 和 80。' : '';
  return `${verdict}。${other}早上空腹、正常呼气时，在肚脐上面一点绕一圈量。`;
}

/** "180斤身高一米七五": in kg. Nobody grown weighs less than so much: "还想减10斤". */
function weightIn(text: string) {
  const told = [...text.matchAll(/(\d{2,3}(?:\.\d)?) ?(公斤|千克|kg|斤)/gi)];
  // "180斤，还想减10斤" gives 90 and 5 kg, and the first above 25 is taken.
  return told.map(([, amount, unit]) => Number(amount) / (unit === '斤' ? 2 : 1)).find((kilos) => kilos > 25);
}

const verdictOn = (index: number) =>
  index >= 28
    ? '算胖了'
    : index >= 24
      ? '有点超重，还不算胖'
      : index < LEAST_BODY_MASS_INDEX
        ? '不胖，偏瘦了'
        : '不胖，正常';

/**
 * 90 kg at 175 cm is 90 / 3.0625, about 29.4.
 */
const bodyMassIndex = (weight: number, height: number) => toTenth(weight / (height / 100) ** 2);

/** "我这身高标准体重多少": the range for grown-ups in China. */
function healthyWeight({ context, period, question }: Reading) {
  // From the most particular to the most general: body fat, an index that was named, a height that
  // was named, then the profile. Each returns, so a later one is reached only if those before it
  // found nothing.
  const profile = healthProfile(context);
  const fat = bodyFat(question.text, profile);
  if (fat) return fat;
  const asked = Number(/bmi\D{0,4}(\d{2}(?:\.\d)?)/i.exec(question.text)?.[1]);
  if (asked)
    return `${verdictOn(asked)}。成年人 BMI 18.5 到 23.9 正常，24 起超重，28 起算胖；老人高一点没关系，肌肉多的人也会偏高。`;
  const named = heightIn(question.text);
  const told = weightIn(question.text);
  // A height unlike the profile's is taken for somebody else's. One's own height without a weight
  // goes on below, where age and recorded weight count too.
  if (named && (told || named !== profile.height)) {
    const [least, most] = [LEAST_BODY_MASS_INDEX, 23.9].map((index) => toTenth(index * (named / 100) ** 2));
    const index = told && bodyMassIndex(told, named);
    const verdict = index ? `${verdictOn(index)}：BMI ${index}。` : '';
    return `${verdict}身高 ${named} cm 的成年人，健康的体重在 ${least} 到 ${most} kg 之间，就是 ${Math.round(least! * 2)} 到 ${Math.round(most! * 2)} 斤。老人在上限附近更好，别太瘦。`;
  }
  const { height, weight, birthday = '' } = profile;
  if (!height)
    return '先在健康档案里填上身高，我就能告诉你合适的体重。成年人用体重（kg）除以身高（m）的平方，18.5 到 23.9 最健康。';
  // Counts calendar years without looking at the month. Without a birthday somebody passes for
  // grown.
  const age = birthday ? Number(period.to.slice(0, 4)) - Number(birthday.slice(0, 4)) : GROWN;
  if (age < GROWN) return whileGrowing(age, weight ? bodyMassIndex(weight, height) : 0);
  const [least, most] = [LEAST_BODY_MASS_INDEX, 23.9].map((index) => toTenth(index * (height / 100) ** 2));
  const index = weight ? bodyMassIndex(weight, height) : 0;
  // Compared with the very limits told in the same sentence, so that verdict and range can't
  // contradict each other.
  const now = weight
    ? weight < least!
      ? `你现在 ${weight} kg，BMI ${index}，偏瘦，先吃够、不用瘦了。`
      : weight > most!
        ? `你现在 ${weight} kg，BMI ${index}，${index < 28 ? '有点超重' : '偏胖'}，慢慢往下走就好，每周半公斤左右。`
        : `你现在 ${weight} kg，BMI ${index}，正常，不用减。`
    : '';
  return `身高 ${height} cm，健康的体重在 ${least} 到 ${most} kg 之间。${now}`;
}

const GROWN = 18;

/** By age the body mass index from which on somebody has too much and far too much weight. */
const WHILE_GROWING: [age: number, much: number, tooMuch: number][] = [
  [16, 23.5, 27],
  [13, 22, 25],
  [10, 19.5, 22],
];

/** Nobody who grows is told to eat less. */
function whileGrowing(age: number, index: number) {
  // Goes from the oldest down: at 14 the row from 13 applies. Below 10 there is none, and an index
  // of 0 means that no weight is known; both get the general advice.
  const limits = WHILE_GROWING.find(([from]) => age >= from);
  if (!index || !limits)
    return '你还在长身体，不用成年人的标准。三餐吃够、每天动一小时，身高和体重一起长就好；体检时医生会按年龄来看。';
  const [, much, tooMuch] = limits;
  // Needs a row in `LEAST_WHILE_GROWING` for all ages from 10 on, or taking it apart throws.
  const [, least] = LEAST_WHILE_GROWING.find(([from]) => age >= from)!;
  if (index < least)
    return `不胖，偏瘦了：BMI ${index}，你这个年纪大约 ${least} 以上才够。先吃够三餐，别减；要是总觉得自己胖、不敢吃，告诉爸妈，这周一起去看医生。`;
  if (index < much)
    return `不胖，正常：BMI ${index}，你这个年纪大约 ${much} 起才算超重。还在长身体，三餐吃够、每天动一小时就好，不用减。`;
  // At 14 an index of 23 lies between 22 and 25: somewhat too much, and no doctor is mentioned.
  const verdict = index < tooMuch ? '超重一点，还不算胖' : '算胖了';
  return `${verdict}：BMI ${index}，你这个年纪大约 ${much} 起算超重。不用节食，三餐照吃，把甜饮料和零食换成水和水果，每天跑跳一小时，等个子追上来${index < tooMuch ? '' : '；这个月请爸妈带你去儿科查血压、血糖和肝'}。`;
}

function eatenMeanwhile({ context, period, advice }: Reading) {
  // Also what makes `averageEnergy` below count as given. The empty string simply adds nothing to
  // the sentence before it.
  if (!hasEnoughDays(period)) return '';
  const energy = judgeNutrient(period, 'calories', advice);
  if (energy?.urgent) return `${energy.brief}，先吃够，不用瘦了。`;
  const { tdee } = healthProfile(context);
  if (!tdee) return '';
  const average = averageEnergy(period)!;
  // Above zero when more was eaten than used, the other way round than `less` in `balance`. Under
  // 50 kcal either way counts as even.
  const balance = average - tdee;
  const compared =
    Math.abs(balance) < 50
      ? '和一天的消耗差不多'
      : `比一天的消耗${balance < 0 ? '少' : '多'} ${Math.abs(balance)} kcal`;
  return `同期日均 ${average} kcal，${compared}。`;
}

/** "这样吃能瘦吗": what was eaten against what the body uses. Nothing while either is unknown. */
export function balance({ context, period }: Reading): Said | undefined {
  const { tdee } = healthProfile(context);
  const average = averageEnergy(period);
  // Compares with undefined, so that an average of 0 would still be answered.
  if (!tdee || average === undefined) return undefined;
  const less = Math.round(tdee) - average;
  // A week's difference at 7700 kcal a kilo: 550 kcal less each day is 3850 a week, or 0.5 kg.
  const kilos = Math.abs((less * 7) / 7700).toFixed(1);
  const told =
    less > 100
      ? `少 ${less} kcal，照这样一周约轻 ${kilos} kg`
      : less < -100
        ? `多 ${-less} kcal，这样吃不会瘦`
        : '差不多，体重会保持';
  // From just above 800 kcal a day, about 0.7 kg a week, the loss comes with advice to eat more.
  const slower = less > 800 ? '这有点快，每天多吃一份主食或鸡蛋，身体才跟得上。' : '';
  return { text: `记录里日均吃 ${average} kcal，一天消耗约 ${Math.round(tdee)} kcal，${told}。${slower}` };
}
