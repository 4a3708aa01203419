import { clamp } from '@velmora/domain';

/** Energy as a multiple of rest (MET), after the compendium of physical activities. */
const ACTIVITIES: [name: string, words: RegExp, met: number, kmPerHour?: number][] = [
  ['慢跑', /慢跑/, 7, 8],
  ['跑步', /马拉松|跑/, 9, 9.5],
  ['快走', /快走|健走/, 4.3, 6],
  ['散步', /散步|遛狗|逛街/, 3, 4],
  ['步行', /走路|步行|走/, 3.5, 5],
  ['游泳', /游泳|蛙泳|自由泳/, 7],
  ['动感单车', /动感单车/, 8.5],
  ['骑车', /骑车|骑行|单车/, 6.8, 18],
  ['跳绳', /跳绳/, 11],
  ['HIIT', /hiit|间歇|燃脂操/i, 8],
  ['爬楼', /爬楼|登楼/, 8],
  ['爬山', /爬山|登山|徒步/, 6.5],
  ['椭圆机', /椭圆机/, 5],
  ['划船', /划船/, 7],
  ['瑜伽', /瑜伽|拉伸/, 2.8],
  ['普拉提', /普拉提/, 3],
  ['太极', /太极|八段锦/, 3],
  ['广场舞', /广场舞/, 4.5],
  ['跳舞', /舞/, 5.5],
  ['羽毛球', /羽毛球/, 5.5],
  ['乒乓球', /乒乓球/, 4],
  ['篮球', /篮球/, 6.8],
  ['足球', /足球/, 7.5],
  ['网球', /网球/, 7],
  ['拳击', /拳/, 7.5],
  ['滑行运动', /滑雪|滑冰|轮滑/, 7],
  ['力量训练', /健身|力量|举铁|深蹲|卧推|撸铁/, 5],
  ['家务', /家务|打扫|拖地/, 3.3],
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
  const detailed = partsOf(breakdown);
  // What the breakdown tells in detail isn't done a second time.
  const parts = partsOf(text)
    .filter(({ activity }) => !detailed.some((detail) => detail.activity === activity))
    .concat(detailed);
  if (!parts.length) return undefined;

  const timed = parts.map(({ part, activity: [name, , met, kmPerHour] }) => {
    const kilometres = kilometresIn(part) ?? (parts.length === 1 ? description.kilometres : undefined);
    const byDistance = kilometres && kmPerHour ? (kilometres / kmPerHour) * 60 : undefined;
    return { name, met, minutes: minutesIn(part) ?? byDistance };
  });
  // The time of the whole training is shared by the parts that name none.
  const told = timed.reduce((sum, { minutes = 0 }) => sum + minutes, 0);
  const untold = timed.filter(({ minutes }) => minutes === undefined).length;
  const rest = Math.max(0, (description.minutes ?? told + untold * USUAL_MINUTES) - told);
  const share = untold ? rest / untold : 0;
  const scale = !untold && description.minutes && told ? description.minutes / told : 1;

  // 130 beats a minute are what a moderate effort takes.
  const factor = heartRate ? clamp(heartRate / 130, 0.7, 1.3) : (INTENSITIES[intensity] ?? 1);
  const done = timed
    .map(({ name, met, minutes = share }) => ({ name, met, minutes: minutes * scale }))
    .filter(({ minutes }) => minutes > 0);
  const minutes = Math.round(done.reduce((sum, part) => sum + part.minutes, 0));
  const energy = done.reduce((sum, part) => sum + part.met * factor * weight * (part.minutes / 60), 0);
  return {
    exercise_type: done.map(({ name }) => name).join('、'),
    duration_min: minutes,
    calories_burned: Math.min(5000, Math.round(energy)),
    ai_reasoning: `${done
      .map((part) => `${part.name}约 ${Math.round(part.minutes)} 分钟，强度 ${part.met} MET`)
      .join('；')}；按体重 ${weight} kg 估算${heartRate ? `，并参考平均心率 ${heartRate}` : ''}。`,
  };
}

function partsOf(text: string) {
  return text.split(/[，,。；;、\n+]|然后|接着|和/).flatMap((part) => {
    const activity = ACTIVITIES.find(([, words]) => words.test(part));
    return activity ? { part, activity } : [];
  });
}

const DIGITS = '零一二三四五六七八九十';

function amountIn(text: string) {
  return text === '半'
    ? 0.5
    : text === '两'
      ? 2
      : DIGITS.includes(text)
        ? DIGITS.indexOf(text)
        : Number(text);
}

const AMOUNT = String.raw`(\d+(?:\.\d+)?|[半一二两三四五六七八九十])`;
const HOURS = new RegExp(`${AMOUNT}\\s*个?(半)?(?:小时|钟头|h)`, 'i');
const MINUTES = /(\d+)\s*(?:分钟?|min)/i;
const KILOMETRES = new RegExp(`${AMOUNT}\\s*(?:公里|千米|km)`, 'i');

function minutesIn(text: string) {
  const [, hours, half] = HOURS.exec(text) ?? [];
  const [, minutes] = MINUTES.exec(text) ?? [];
  if (!hours && !minutes) return undefined;
  const told = (hours ? amountIn(hours) * 60 : 0) + (half ? 30 : 0) + Number(minutes ?? 0);
  return Math.min(told, MOST_MINUTES);
}

function kilometresIn(text: string) {
  const [, kilometres] = KILOMETRES.exec(text) ?? [];
  return kilometres && amountIn(kilometres);
}
