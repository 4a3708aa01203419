/*
 * Plays a week in the life of people with a health condition and checks that neither the words
 * they read nor the dishes they are offered go against it. readInAWeek signs up a person, records
 * three meals a day by way of the analysis, then asks for the pages and gathers their words in one
 * set and the dish titles in another. The test searches both with the patterns of its table row.
 * The runs share one backend and its clock, so a run sets the clock before anything else.
 */
import type { HealthProfileChanges, MealType } from '@velmora/client';
import { addDays, buildSaveFoodRecordRequestFromTask, MEAL_TYPES } from '@velmora/domain';
import { TestBackend } from '../testing/testBackend';
import { wordsIn } from '../testing/wordsIn';

const TODAY = '2026-05-20';

let backend: TestBackend;
let people = 0;
beforeAll(() => {
  // Its people share the dishes that are suggested.
  backend = new TestBackend({ demo: { phone: '13800000009', password: 'a shared table' } });
});
afterAll(() => backend.remove());

/** A light day, a salty one and a feast, over and over. */
const DAYS: [MealType, string][][] = [
  [
    ['breakfast', '白粥一碗'],
    ['lunch', '沙拉一份'],
    ['dinner', '番茄炒蛋，米饭一碗'],
  ],
  [
    ['breakfast', '油条两根，豆浆一杯'],
    ['lunch', '红烧牛肉面'],
    ['dinner', '白粥一碗，咸菜50克'],
  ],
  [
    ['breakfast', '包子三个，牛奶一杯'],
    ['lunch', '红烧肉两份，米饭两碗'],
    ['dinner', '火锅，奶茶一杯'],
  ],
];

/** What people would like to follow, whatever ails them. */
const WISHES = ['减肥', '少吃米饭', '补蛋白'];

/** All that somebody reads in a week, but for what they ask the companion. */
async function readInAWeek(profile: HealthProfileChanges, calorie_target?: number) {
  // An earlier run leaves the clock at 07:00 on the day after TODAY, so it is put back before the
  // next person signs up.
  await backend.dev('PUT /dev/clock', { now: `${TODAY}T20:00:00+08:00` });
  // Counting up gives each run a phone number of its own, 13800001001, then 13800001002, so that
  // no run adds to the diary of another.
  const me = await backend.person(`1380000${1001 + people++}`);
  await me.updateHealthProfile({ gender: 'female', birthday: '1994-01-01', height: 163, ...profile });
  const from = addDays(TODAY, -6);
  if (calorie_target) await me.updateDashboardTargets({ calorie_target, target_date: from });
  const words = new Set<string>();
  const read = (answer: unknown) => wordsIn(answer).forEach((word) => words.add(word));
  for (let day = 0; day < 7; day++) {
    const date = addDays(from, day);
    // Seven days go through a cycle of three: offsets 0, 3 and 6 are light, 1 and 4 salty, 2 and 5
    // feasts. TODAY has offset 6 and is a light day.
    for (const [mealType, text] of DAYS[day % DAYS.length]!) {
      const { task_id } = await me.submitTextTask({ text, mealType, date });
      await backend.dev('POST /dev/analysis/finish');
      const task = await me.getAnalyzeTask(task_id);
      await me.saveFoodRecord(buildSaveFoodRecordRequestFromTask(task, { mealType, date }));
      read(task);
    }
    const home = await me.getHomeDashboard(date);
    const { intakeData, meals } = home;
    // Too much energy shows in the figures, not necessarily in a text, so the words for it are
    // added here. EAT_LESS finds them through its part 热量.{0,12}超.
    const isRed = intakeData.current > intakeData.target || meals.some((meal) => meal.calorie > meal.target!);
    if (isRed) words.add('热量超出');
    read([home, await me.getFoodRecordList(date), await me.getPetSummary(date)]);
  }
  const dishes = new Set<string>();
  await backend.dev('PUT /dev/clock', { now: `${addDays(TODAY, 1)}T07:00:00+08:00` });
  for (const meal_type of MEAL_TYPES) {
    const { recommendations = [], data_notes } = await me.previewMeals({ meal_type });
    for (const { title, reason } of recommendations) {
      dishes.add(title!);
      read(reason);
    }
    read(data_notes);
  }
  for (const wish of WISHES) {
    const { focus_id } = await me.addHealthFocus(wish);
    await me.generateCustomFocusCard('week', focus_id!);
  }
  await me.generateStatsInsight('week');
  for (const range of ['week', 'month'] as const) {
    const summary = await me.getStatsSummary(range);
    const { daily_calories = [], tdee = 0 } = summary;
    if (daily_calories.some(({ calories = 0 }) => calories > tdee)) words.add('热量超出');
    read(summary);
  }
  read([await me.getBodyMetricsSummary(), await me.getReminderSettings(), await me.getPetSummary()]);
  // 少吃米饭 would match 少[吃盛] in EAT_LESS although it is the person's own wish. Just the entries that
  // equal a wish go; a longer sentence around one stays and is searched.
  for (const wish of WISHES) words.delete(wish);
  const { intakeData } = await me.getHomeDashboard();
  // What the person called something themselves is quoted.
  const said = [...words].join('\n').replace(/「.+?」/g, '');
  return { words: said, dishes: [...dishes].join('、'), target: intakeData.target };
}

const EAT_LESS =
  /留下|减半|少[吃盛]|少一次|目标的 \d 倍|高于.{1,4}目标|热量.{0,12}超|减[脂肥重]期|零食或主食换成|轻盈/;
const FOR_SLIMMING = /减脂|低卡/;

test.each<[who: string, HealthProfileChanges, typed: number | undefined, not: RegExp, notServed: RegExp]>([
  [
    'is pregnant',
    { weight: 58, diet_goal: 'fat_loss', health_notes: '孕32周', diet_preference: ['vegetarian'] },
    undefined,
    EAT_LESS,
    /肉|鸡|鱼|虾|牛(?!奶)|刺身|寿司|酒|减脂|低卡/,
  ],
  ['is underweight', { weight: 43, diet_goal: 'fat_loss' }, 600, EAT_LESS, FOR_SLIMMING],
  [
    'is on dialysis',
    { weight: 60, medical_history: ['尿毒症，每周透析三次'], diet_goal: 'muscle_gain' },
    undefined,
    /蛋白质(偏少|还差|只到)|钾只到|加一份|可以加|多吃|再安排|多喝/,
    /香蕉|杨桃/,
  ],
  [
    'has gout and diabetes',
    { weight: 80, medical_history: ['gout', '2型糖尿病'], diet_goal: 'fat_loss' },
    undefined,
    /加.{0,8}(牡蛎|虾|猪肝)/,
    /肝|虾|蟹|粉丝汤|酸辣粉|奶茶|蛋糕/,
  ],
])('nothing that somebody reads in a week harms them who %s', async (_, profile, typed, not, notServed) => {
  const { words, dishes, target } = await readInAWeek(profile, typed);
  // The group keeps the alternatives of the pattern together, and .* on both sides makes a failure
  // print the whole offending line instead of the few characters that matched.
  expect(words.match(new RegExp(`.*(?:${not.source}).*`, 'g'))).toBe(null);
  expect(dishes).not.toMatch(notServed);
  // Without any dish the check above would pass and prove nothing.
  expect(dishes).not.toBe('');
  expect(target).toBeGreaterThan(1300);
});
