/*
 * Checks the sentences below an analysed meal by sending food texts through a whole backend. Each
 * test gets a new backend and a new person, so neither profile nor diary carries over. The joined
 * texts are matched against one pattern that must appear and one that must not.
 */
import type { HealthProfileChanges, MealType, VelmoraApiClient } from '@velmora/client';
import { buildSaveFoodRecordRequestFromTask } from '@velmora/domain';
import { TestBackend } from '../testing/testBackend';

let backend: TestBackend;
let me: VelmoraApiClient;

beforeEach(async () => {
  backend = new TestBackend();
  me = await backend.person();
});
afterEach(() => backend.remove());

async function analysed(text: string, mealType: MealType = 'lunch') {
  const { task_id } = await me.submitTextTask({ text, mealType });
  await backend.dev('POST /dev/analysis/finish');
  return me.getAnalyzeTask(task_id);
}

/** All that stands below a meal. */
async function adviceOn(text: string, mealType?: MealType) {
  const { insight, pfc_ratio_comment, absorption_notes, context_advice } = (await analysed(text, mealType))
    .result!;
  // The insight stands first, so a pattern that begins with ^ also checks which warning leads.
  // Texts that are undefined join as nothing.
  return [insight, pfc_ratio_comment, absorption_notes, context_advice].join('');
}

test.each<[HealthProfileChanges, string, MealType, RegExp, RegExp]>([
  // What is above its limit comes first, and nothing praises the meal besides.
  [
    { diet_goal: 'fat_loss' },
    '白粥一碗，咸菜50克，咸鸭蛋一个',
    'breakfast',
    /^钠约 \d+ mg，主要来自「咸菜」，超过一天 2000 mg 的上限/,
    /保持这个分量/,
  ],
  [
    { diet_goal: 'maintain' },
    '油条三根，小笼包一笼',
    'breakfast',
    /^热量约是早餐目标的 2 倍，「油条」留下一半/,
    /合适|按现在的分量|补充主食|加些/,
  ],
  [{}, '米饭100克，清炒上海青200克，清蒸鲈鱼150克', 'lunch', /./, /绿叶菜/],
  // Milk is neither what one should have nor what one should add.
  [
    { allergies: ['milk'] },
    '卡布奇诺',
    'breakfast',
    /牛奶过敏.*卡布奇诺通常含牛奶/,
    /一杯牛奶|些牛奶|或牛奶/,
  ],
  [
    { allergies: ['peanut', 'egg'] },
    '口水鸡，扬州炒饭',
    'lunch',
    /口水鸡通常含花生.*扬州炒饭通常含鸡蛋/,
    /加些/,
  ],
  [{ allergies: ['乳糖不耐受'] }, '拿铁', 'afternoon_snack', /牛奶过敏.*拿铁/, /合适。/],
  [{ diet_preference: ['vegetarian'], diet_goal: 'muscle_gain' }, '米饭', 'lunch', /鸡蛋或豆腐/, /肉/],
  [{ medical_history: ['hypertension'] }, '红烧牛肉面', 'lunch', /超过你每餐 800 mg 的上限/, /合适/],
])('%j with %s for %s is told %s, not %s', async (profile, text, mealType, told, not) => {
  // The profile has to be there before the meal is analysed, since the advice is read from the
  // finished result.
  await me.updateHealthProfile(profile);
  const advice = await adviceOn(text, mealType);
  expect(advice).toMatch(told);
  expect(advice).not.toMatch(not);
});

test('a meal that grew red in the diary says so with its last dish', async () => {
  const first = await analysed('红烧牛肉面');
  await me.saveFoodRecord(buildSaveFoodRecordRequestFromTask(first, { mealType: 'lunch' }));
  // The noodles saved for lunch count toward the same meal as the wings. For dinner nothing is
  // recorded yet, so the same wings get no such words.
  expect(await adviceOn('烤鸡翅')).toContain('加上已经记录的，热量');
  expect(await adviceOn('烤鸡翅', 'dinner')).not.toContain('已经记录');
});
