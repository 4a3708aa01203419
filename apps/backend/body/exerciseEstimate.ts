import { clamp } from '@velmora/domain';
import { readCount } from '../analysis/countInWords';
import { rolesIn } from '../food/roles';

interface Activity {
  name: string;
  words: RegExp;
  /** Energy as a multiple of rest, after the compendium of physical activities. */
  met: number;
  kmPerHour?: number;
  /** How many one does in a minute, rests included. */
  perMinute?: number;
}

/** The surer word comes first: who walks on a treadmill doesn't run. */
const ACTIVITIES: Activity[] = [
  { name: '快走', words: /快走|健走|暴走/, met: 4.3, kmPerHour: 6 },
  { name: '慢跑', words: /慢跑/, met: 7, kmPerHour: 8 },
  { name: '跑步', words: /马拉松|[半全]马|冲刺|跑(?!车)/, met: 9, kmPerHour: 9.5 },
  { name: '散步', words: /散.{0,3}步|遛狗|遛弯|逛街/, met: 3, kmPerHour: 4 },
  { name: '徒步', words: /徒步/, met: 5.3, kmPerHour: 4 },
  { name: '步行', words: /走|步行|[\d万千百]步|步数/, met: 3.5, kmPerHour: 5 },
  { name: '游泳', words: /游泳|[蛙蝶仰]泳|自由泳|游了/, met: 7, kmPerHour: 2.2 },
  { name: '动感单车', words: /动感单车/, met: 8.5 },
  { name: '骑车', words: /骑(?!马)|单车/, met: 6.8, kmPerHour: 18 },
  { name: '跳绳', words: /跳绳/, met: 11, perMinute: 110 },
  { name: 'HIIT', words: /hiit|tabata|(?<!中)间歇|燃脂|波比|开合跳/i, met: 8, perMinute: 20 },
  { name: '爬楼', words: /爬楼|登楼|楼梯|爬坡/, met: 8, perMinute: 3 },
  { name: '爬山', words: /爬[^楼坡]{0,2}山|登山/, met: 6.5, kmPerHour: 3 },
  { name: '椭圆机', words: /椭圆机/, met: 5 },
  { name: '划船', words: /划船|皮划艇|桨板|划水/, met: 7 },
  { name: '瑜伽', words: /瑜伽|冥想|站桩|气功/, met: 2.8 },
  { name: '拉伸', words: /拉伸|放松|拉筋|压腿|泡沫轴/, met: 2.5 },
  { name: '热身', words: /热身/, met: 3 },
  { name: '普拉提', words: /普拉提/, met: 3 },
  { name: '太极', words: /太极|八段锦|五禽戏/, met: 3 },
  { name: '广场舞', words: /广场舞/, met: 4.5 },
  { name: '健身操', words: /[跳健身有氧美板击]操|有氧|团课|帕梅拉|健身环|蹦床/, met: 6 },
  { name: '跳舞', words: /舞|尊巴|拉丁|芭蕾/, met: 5.5 },
  { name: '羽毛球', words: /羽毛球/, met: 5.5 },
  { name: '乒乓球', words: /乒乓/, met: 4 },
  { name: '篮球', words: /篮球|打球|橄榄球|匹克球|壁球/, met: 6.8 },
  { name: '足球', words: /足球|踢球/, met: 7.5 },
  { name: '网球', words: /网球/, met: 7 },
  { name: '排球', words: /排球|棒球|保龄球|台球|门球|毽子/, met: 4 },
  { name: '高尔夫', words: /高尔夫/, met: 4.8 },
  { name: '飞盘', words: /飞盘/, met: 6 },
  { name: '攀岩', words: /攀岩|抱石/, met: 6.5 },
  { name: '骑马', words: /骑马/, met: 5.5 },
  { name: '拳击', words: /拳|搏击|散打|跆拳道|柔道|空手道|武术/, met: 7.5 },
  { name: '滑行运动', words: /滑雪|[滑溜]冰|轮滑|滑板|单板|冲浪/, met: 6 },
  {
    name: '力量训练',
    words:
      /健身|力量|体能|私教|军训|crossfit|战绳|硬拉|臀桥|高抬腿|举铁|撸铁|深蹲|卧推|俯卧撑|仰卧起坐|卷腹|平板|引体|壶铃|哑铃|核心|练[背胸肩腿臀腹]/,
    met: 5,
    perMinute: 12,
  },
  { name: '家务', words: /家务|打扫|拖地|收拾|大扫除|擦窗|洗车|搬家|搬砖|农活|种地|锄地/, met: 3.3 },
  { name: '带娃', words: /带娃|带孩子|抱娃|陪(?:孩子|娃)玩/, met: 3 },
  { name: '呼啦圈', words: /呼啦圈/, met: 4 },
];

const INTENSITIES: Record<string, number> = { low: 0.8, moderate: 1, high: 1.2 };

const USUAL_MINUTES = 30;
const MOST_MINUTES = 24 * 60;

export interface ExerciseDescription {
  text: string;
  /** The training split into activities. */
  breakdown?: string;
  /** kg */
  weight: number;
  minutes?: number;
  intensity?: string;
  kilometres?: number;
  heartRate?: number;
}

/** What an exercise took, or undefined when the words name none. */
export function estimateExercise(description: ExerciseDescription) {
  const { text, breakdown = '', weight, intensity = 'moderate', heartRate } = description;
  const detailed = partsOf(breakdown).parts;
  const { parts: named, total } = partsOf(text);
  // What the breakdown tells in detail isn't done a second time.
  const parts = named
    .filter(({ activity }) => !detailed.some((detail) => detail.activity === activity))
    .concat(detailed);
  if (!parts.length) return undefined;

  const timed = parts.map(({ words, activity }) => {
    const kilometres = kilometresIn(words) ?? (parts.length === 1 ? description.kilometres : undefined);
    const { name, met } = activity;
    return { name, met, minutes: minutesIn(words) ?? minutesFor(activity, words, kilometres) };
  });
  // The time of the whole training is shared by the parts that name none.
  const told = timed.reduce((sum, { minutes = 0 }) => sum + minutes, 0);
  const untold = timed.filter(({ minutes }) => minutes === undefined).length;
  const whole = description.minutes ?? total;
  const rest = Math.max(0, (whole ?? told + untold * USUAL_MINUTES) - told);
  const share = untold ? rest / untold : 0;
  const scale = !untold && whole && told ? whole / told : 1;

  // 130 beats a minute are what a moderate effort takes.
  const factor = heartRate ? clamp(heartRate / 130, 0.7, 1.3) : (INTENSITIES[intensity] ?? 1);
  // Press-ups and planks are one training.
  const done = [...new Set(timed.map(({ name }) => name))]
    .map((name) => {
      const parts = timed.filter((part) => part.name === name);
      const { met } = parts[0]!;
      return { name, met, minutes: scale * parts.reduce((sum, { minutes = share }) => sum + minutes, 0) };
    })
    .filter(({ minutes }) => minutes > 0);
  const minutes = Math.round(done.reduce((sum, part) => sum + part.minutes, 0));
  const energy = done.reduce((sum, part) => sum + part.met * factor * weight * (part.minutes / 60), 0);
  // A watch that was worn knows better.
  const measured = countIn(text, ENERGY);
  const basis = measured
    ? `消耗按你写的 ${measured} kcal`
    : `按体重 ${weight} kg 估算${heartRate ? `，并参考平均心率 ${heartRate}` : ''}`;
  return {
    exercise_type: done.map(({ name }) => name).join('、'),
    duration_min: minutes,
    calories_burned: Math.min(5000, Math.round(measured ?? energy)),
    ai_reasoning: `${done
      .map((part) => `${part.name}约 ${Math.round(part.minutes)} 分钟，强度 ${part.met} MET`)
      .join('；')}；${basis}。`,
  };
}

interface Part {
  words: string;
  activity: Activity;
}

/** "跑步，45分钟" is one part: what names no activity says more of the one beside it. */
function partsOf(text: string) {
  const parts: Part[] = [];
  let total: number | undefined;
  let waiting = '';
  for (const told of text
    .normalize('NFKC')
    .replaceAll('俩', '两个')
    .split(/[,。;、\n+]|然后|接着|和|以及|还有|外加|加(?!速)|[又再]/)) {
    const activity = ACTIVITIES.find(({ words }) => words.test(told));
    const piece = withoutRests(told, activity);
    if (piece === undefined) continue;
    if (activity) {
      // "撸铁一小时，主要练背" is one training.
      const before = parts.at(-1);
      const isOne = before?.activity === activity && !(MEASURED.test(before.words) && MEASURED.test(piece));
      if (isOne) before!.words += ` ${piece}`;
      else parts.push({ words: waiting + piece, activity });
      waiting = '';
    } else if (/共|合计|总计|全程|加起来/.test(piece)) total = minutesIn(piece) ?? total;
    else if (parts.length) parts.at(-1)!.words += ` ${piece}`;
    else waiting += `${piece} `;
  }
  return { parts, total };
}

const MEASURED = /\d|[一二两三四五六七八九十半][^\d]?[小分刻组个公里米步]/;

/** What is said of the activity and its times, read like what is said of food; nothing where it wasn't done. */
function withoutRests(piece: string, activity?: Activity) {
  const times = [...piece.matchAll(TIMES_SPENT)].map(([time]) => time);
  const [done] = (activity && new RegExp(activity.words.source, 'i').exec(piece)) ?? [];
  const marked = piece.replace(TIMES_SPENT, '#');
  const words = done ? marked.replace(done, 'F') : marked;
  const roles = rolesIn(words);
  const slots = [...words].filter((character) => character === 'F' || character === '#');
  if (roles[slots.indexOf('F')] === 'not') return undefined;
  const beside = slots.flatMap((slot, index) =>
    slot === '#' ? [roles[index] === 'beside' || roles[index] === 'not'] : [],
  );
  return times.reduce((all, time, index) => (beside[index] ? all.replace(time, '') : all), piece);
}

const COUNT = String.raw`(\d+(?:\.\d+)?|[半一二两三四五六七八九十百]+)`;
const after = (unit: string) => new RegExp(`${COUNT}\\s*${unit}`, 'i');

const TIME = after('(?:多|来)?个?(半)?(小时|钟头?|h|分钟?|min|刻钟)(半)?');
const MINUTES_IN: Record<string, number> = { 小时: 60, 钟头: 60, 钟: 60, h: 60, 刻钟: 15 };
const KILOMETRES = after('(?:公里|千米|km)');
const METRES = after('(?:米|m(?!in))');
const STEPS =
  /(?:步数\D{0,3}(\d+)())|(?:(\d+(?:\.\d+)?|[一二两三四五六七八九十]+)([万千]?)(?:[一二两三四五六七八九]千)?多?步)/;
const ENERGY = /(?:消耗|燃烧)\D{0,4}(\d+)\s*(?:千卡|大卡|kcal|卡)/i;
const TIMES = after('(?:个|下|次|层)');
const ROUNDS = after('组');

const TIMES_SPENT = new RegExp(TIME, 'gi');

const countIn = (text: string, pattern: RegExp) => {
  const count = pattern.exec(text)?.[1];
  return count === undefined ? undefined : readCount(count);
};

/** People say so when they mean a while. */
const WHILES: [words: RegExp, minutes: number][] = [
  [/一场|一节课|一堂课/, 60],
  [/半天|一(?:个)?(?:上午|下午|晚上)/, 120],
  [/一(?:整)?天/, 240],
];

function minutesIn(given: string) {
  // A pace has minutes, too.
  const text = given.replace(/配速\S*|每公里\S*/g, '');
  const times = [...text.matchAll(TIMES_SPENT)];
  if (!times.length) return WHILES.find(([words]) => words.test(text))?.[1];
  const minutes = times.reduce((sum, [, count = '', half, unit = '', more]) => {
    const one = MINUTES_IN[unit.toLowerCase()] ?? 1;
    return sum + (readCount(count) + (half || more ? 0.5 : 0)) * one;
  }, 0);
  // "每组一分钟"
  const rounds = /每[组次个]/.test(text) ? (countIn(text, ROUNDS) ?? 1) : /各/.test(text) ? 2 : 1;
  return Math.min(minutes * rounds, MOST_MINUTES);
}

function kilometresIn(text: string) {
  const kilometres = countIn(text, KILOMETRES);
  if (kilometres !== undefined) return kilometres;
  const metres = countIn(text, METRES);
  if (metres !== undefined) return metres / 1000;
  const [, counted, , told, unit] = STEPS.exec(text) ?? [];
  const steps = counted ? Number(counted) : told && readCount(told) * ({ 万: 10_000, 千: 1000 }[unit!] ?? 1);
  return steps ? steps * 0.00065 : undefined;
}

/** By the distance or the number of repetitions. */
function minutesFor({ kmPerHour, perMinute }: Activity, words: string, kilometres?: number) {
  if (kilometres && kmPerHour) return (kilometres / kmPerHour) * 60;
  const times = countIn(words, TIMES);
  const rounds = countIn(words, ROUNDS);
  if (!perMinute || (!times && !rounds)) return undefined;
  return Math.max(1, ((times ?? 12) * (rounds ?? 1)) / perMinute);
}
