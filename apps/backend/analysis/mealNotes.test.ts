import type { HealthProfileChanges, MealType } from '@velmora/client';
import { buildSaveFoodRecordRequestFromTask } from '@velmora/domain';
import { backend, me } from '../testing/eachTest';

async function analysed(text: string, mealType: MealType = 'lunch') {
  const { task_id } = await me.submitTextTask({ text, mealType });
  await backend.dev('POST /dev/analysis/finish');
  return me.getAnalyzeTask(task_id);
}

/** All that stands below a meal. */
async function adviceOn(text: string, mealType?: MealType) {
  const { insight, pfc_ratio_comment, absorption_notes, context_advice } = (await analysed(text, mealType))
    .result!;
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
  [{}, '米饭100克，清炒青菜200克，清蒸鲈鱼150克', 'lunch', /./, /绿叶菜/],
  // Milk is neither what one should have nor what one should add.
  [{ allergies: ['milk'] }, '卡布奇诺', 'breakfast', /牛奶过敏.*卡布奇诺常含牛奶/, /一杯牛奶|些牛奶|或牛奶/],
  [{ allergies: ['peanut', 'egg'] }, '口水鸡，扬州炒饭', 'lunch', /花生.*口水鸡.*扬州炒饭常含鸡蛋/, /加些/],
  [{ allergies: ['乳糖不耐受'] }, '拿铁', 'afternoon_snack', /乳糖不耐受.*拿铁/, /合适。/],
  [{ diet_preference: ['vegetarian'], diet_goal: 'muscle_gain' }, '米饭', 'lunch', /鸡蛋或豆腐/, /肉/],
  [
    { medical_history: ['hypertension'] },
    '红烧牛肉面',
    'lunch',
    /^你有高血压，每餐的上限是钠 800 mg/,
    /合适/,
  ],
  // What an illness limits comes first, and a drink is never praised.
  [
    { medical_history: ['gout', 'diabetes'], health_notes: '在吃二甲双胍', diet_goal: 'maintain' },
    '白酒一两，花生米一碟',
    'lunch',
    /^注意：健康档案里写着有痛风，这餐有白酒/,
    /合适|按现在的分量/,
  ],
  [{ diet_goal: 'maintain' }, '红酒一杯，牛排一份', 'lunch', /酒没有安全的量/, /合适|按现在的分量/],
  [
    { medical_history: ['diabetes'] },
    '米饭两碗，红烧肉',
    'lunch',
    /^你有糖尿病，每餐的上限是碳水 75 g/,
    /补充主食/,
  ],
  // A dish that is counted as one of its parts.
  [{ allergies: ['peanut'] }, '宫保豆腐盖饭', 'lunch', /花生过敏或忌口，这餐的宫保豆腐盖饭常含花生/, /^$/],
  // Who mustn't get thinner is never told to eat less, whatever they ate and wanted.
  [
    { health_notes: '孕32周', diet_goal: 'fat_loss' },
    '红烧肉两份，米饭三碗',
    'lunch',
    /./,
    /留下|减半|高于|超出|目标|减脂|少吃/,
  ],
  [{ health_notes: '孕32周' }, '爆炒猪肝', 'lunch', /上限是维A 3000 mcg.*肝一周吃一次/, /合适/],
  // Black coffee isn't made up of anything.
  [{}, '美式咖啡一杯', 'breakfast', /./, /供能占比|补充主食/],
  // Only a doctor knows what is good for them.
  [
    { medical_history: ['尿毒症'], diet_goal: 'muscle_gain' },
    '白粥一碗，青菜',
    'lunch',
    /约含蛋白质 \d+ g、钾 \d+ mg.*「尿毒症」，合不合适以医生说的为准/,
    /偏少|可以加|增肌/,
  ],
])('%j with %s for %s is told %s, not %s', async (profile, text, mealType, told, not) => {
  await me.updateHealthProfile(profile);
  const advice = await adviceOn(text, mealType);
  expect(advice).toMatch(told);
  expect(advice).not.toMatch(not);
});

test('a meal that grew red in the diary says so with its last dish', async () => {
  const first = await analysed('红烧牛肉面');
  await me.saveFoodRecord(buildSaveFoodRecordRequestFromTask(first, { mealType: 'lunch' }));
  expect(await adviceOn('烤鸡翅')).toContain('加上已经记录的，热量');
  expect(await adviceOn('烤鸡翅', 'dinner')).not.toContain('已经记录');
});

test('a meal that is corrected keeps no verdict on what it was, and every word of one’s own', async () => {
  await me.updateHealthProfile({ diet_preference: ['vegetarian'], allergies: ['peanut'] });
  const task = await analysed('红烧肉，米饭一碗');
  const request = buildSaveFoodRecordRequestFromTask(task, { mealType: 'lunch' });
  const [meat, rice] = request.items;
  const { id, insight } = await me.saveFoodRecord(request);
  expect(insight).toContain('吃素');

  const { record } = await me.updateFoodRecord(id, { items: [{ ...meat!, name: '花生豆腐' }, rice!] });
  expect(record).toMatchObject({
    description: '花生豆腐、米饭。',
    insight: expect.stringMatching(/^(?!.*吃素).*花生过敏/),
  });
  const own = await me.updateFoodRecord(id, { items: [rice!], description: '公司食堂' });
  expect(own.record).toMatchObject({ description: '公司食堂', insight: expect.not.stringContaining('花生') });
});
