/*
 * Lives through three days with a person who has a milk allergy and high blood pressure, and
 * compares what the home, the chat, the suggestions and the statistics tell her. Before each meal
 * the clock is moved, the figures and dishes are checked, and only then is the meal eaten. After
 * dinner the day's sums must agree everywhere, and the advice is searched for foods that could
 * harm her.
 */
import type { MealType, VelmoraApiClient } from '@velmora/client';
import { addDays, buildSaveFoodRecordRequestFromTask } from '@velmora/domain';
import { TestBackend } from '../testing/testBackend';

const MONDAY = '2026-05-18';

/** A latte in spite of the allergy, too much salt, a light day and a feast. */
const DAYS = [
  ['拿铁一杯，全麦面包两片', '牛肉面一碗', '米饭一碗，番茄炒蛋'],
  ['小米粥一碗，咸菜一碟', '沙拉一份', '白粥一碗，咸鸭蛋一个'],
  ['包子两个，豆浆一杯', '红烧肉，米饭一碗', '火锅'],
];

/**
 * All are asked on each of the three evenings, so the answers are tested against a growing list of
 * records.
 */
const QUESTIONS = [
  '帮我找最该优化的一点',
  '最近总饿，是不是吃法有问题',
  '能不能只看微量元素',
  '给我一个明天能执行的小目标',
  '明天怎么吃',
  '怎么补钙',
  '血压有点高怎么办',
  '怎么减肥最快',
];

let backend: TestBackend;
let me: VelmoraApiClient;

beforeEach(async () => {
  const demo = { phone: '13800000009', password: 'a shared table' };
  // Half an hour before the first breakfast, so the clock only ever moves forward.
  backend = new TestBackend({ demo }, new Date(`${MONDAY}T07:00:00+08:00`));
  me = await backend.person();
  await me.updateHealthProfile({
    gender: 'female',
    birthday: '1988-03-03',
    height: 160,
    weight: 68,
    daily_life_activity_level: 'sedentary',
    diet_goal: 'fat_loss',
    allergies: ['milk'],
    medical_history: ['hypertension'],
  });
});
afterEach(() => backend.remove());

async function eat(text: string, mealType: MealType) {
  const { task_id } = await me.submitTextTask({ text, mealType });
  // The text is analysed as a task, so the backend gets its turn before the result is read and
  // saved.
  await backend.pass(10);
  const task = await me.getAnalyzeTask(task_id);
  await me.saveFoodRecord(buildSaveFoodRecordRequestFromTask(task, { mealType }));
}

async function ask(question: string) {
  const { session_id, answer } = await me.generatePetChat(question, 'week', '', true);
  // The dishes aren't in the answer itself but with the last message of the session. An answer
  // without a recommendation gives an empty list.
  const { messages = [] } = await me.getPetChatSession(session_id!);
  return { answer, dishes: messages.at(-1)!.meta?.diet_recommendation?.recommendations ?? [] };
}

test('with a milk allergy and high blood pressure nothing one reads is unsafe, and a day has one figure', async () => {
  const { bmr = 0 } = await me.getHealthProfile();
  for (const [index, meals] of DAYS.entries()) {
    const day = addDays(MONDAY, index);
    for (const [mealType, time, food] of [
      ['breakfast', '07:30', meals[0]!],
      ['lunch', '12:10', meals[1]!],
      ['dinner', '18:30', meals[2]!],
    ] as const) {
      // The clock must move first, since what counts as today and whether dinner is still to come
      // depend on it.
      await backend.dev('PUT /dev/clock', { now: `${day}T${time}:00+08:00` });
      const { intakeData } = await me.getHomeDashboard();
      const left = intakeData.target - intakeData.current;
      expect(intakeData.target).toBeGreaterThanOrEqual(bmr);
      const { answer, dishes } = await ask('今天吃什么');
      // With a target of 1400 and 1500 eaten, left is -100 and the answer must say 100 over. At
      // exactly 0 it still speaks of what may be eaten.
      expect(answer).toContain(left < 0 ? `超出目标 ${-left} kcal` : `还能吃 ${left} kcal`);
      const { recommendations = [] } = await me.previewMeals({ meal_type: mealType });
      for (const { title, calories } of [...dishes, ...recommendations]) {
        expect(title).not.toMatch(/奶|芝士|拿铁|三明治/);
        // Once more was eaten than the target, left is negative and this holds only if no dish is
        // proposed at all.
        expect(calories).toBeLessThanOrEqual(left);
      }
      // Eaten last: a meal already recorded would be given its full share again, as for tomorrow,
      // and not what is left.
      await eat(food, mealType);
    }
    const { current } = (await me.getHomeDashboard()).intakeData;
    const { records = [] } = await me.getFoodRecordList(day);
    const { daily_calories, health_index } = await me.getStatsSummary('week');
    expect(records.reduce((sum, record) => sum + record.total_calories!, 0)).toBe(current);
    // The week's list has to end with the day the clock stands on, and with the same figure as the
    // home.
    expect(daily_calories!.at(-1)).toEqual({ date: day, calories: current });
    const advice = [
      ...(health_index!.action_list ?? []),
      ...(health_index!.risk_cards ?? []).map(({ action }) => action),
      (await me.generateStatsInsight('week')).analysis_summary,
      ...(await Promise.all(QUESTIONS.map(async (question) => (await ask(question)).answer))),
    ];
    // Foods that she has had, or that a question is about, are named in quotes, and some she is told to leave. With medicines for blood pressure, potassium can harm.
    const harmless = /「.+?」|“.+?”|(?:豆|燕麦|特殊)奶|[^。]*(?:也不行|别放，也别尝)。/g;
    // Soy milk is taken out before the search, so its last character doesn't count as milk, while
    // cow's milk outside quotes still fails. Banana is searched for because of its potassium.
    for (const text of advice) expect(text!.replace(harmless, '')).not.toMatch(/奶|芝士|拿铁|香蕉/);
  }
});
