/*
 * Runs the insights through the client against a test backend: the index and its scores, the cards
 * for a person's own focuses, and the written readings with their daily limit. Meals are recorded
 * with chosen nutrients so that averages can be worked out by hand, and the answers are then
 * compared with exact figures and texts. Several tests change, delete or let time pass between two
 * looks, so the order of their steps matters.
 */
import { addDays } from '@velmora/domain';
import { backend, me } from '../testing/eachTest';

/**
 * Expected texts spell this day out, as in "5月20日午餐", so changing it means changing them too.
 */
const TODAY = '2026-05-20';
const YESTERDAY = addDays(TODAY, -1);
const DAY_BEFORE = addDays(TODAY, -2);

/**
 * The totals are zero on purpose of no figure: what the tests expect adds up from the nutrients of
 * the items.
 */
const totals = { total_calories: 0, total_protein: 0, total_carbs: 0, total_fat: 0, total_weight_grams: 0 };

/**
 * Weight and intake are equal, so the given nutrients count in full. Each meal brings 400 kcal
 * unless the caller overrides it, and the returned id serves to change or delete it later.
 */
async function eat(date: string, name = '米饭', nutrients: Record<string, number> = {}) {
  const item = { name, weight: 200, ratio: 100, intake: 200, nutrients: { calories: 400, ...nutrients } };
  const meal = { date, items: [item], entry_type: 'food_library', ...totals };
  return (await me.saveFoodRecord({ meal_type: 'lunch', ...meal })).id;
}

/** Figures hold on to their units. */
const plain = <T>(answer: T): T => JSON.parse(JSON.stringify(answer).replaceAll('\u00a0', ' '));

/**
 * Asks the backend anew on each call, so a value kept from before can be compared with the state
 * after a change.
 */
const index = async () => plain((await me.getStatsSummary('week')).health_index!);
const card = async (key: string) => (await index()).risk_cards!.find((known) => known.key === key)!;

test('scores come with the second recorded day, follow the days that are over, and name their figures', async () => {
  await eat(YESTERDAY, '米饭', { sodiumMg: 900 });
  expect(await index()).toMatchObject({ has_enough_data: false, risk_cards: [] });
  // The mean is now 1000 mg of sodium, within the limit of 2000.
  await eat(DAY_BEFORE, '米饭', { sodiumMg: 1100 });
  expect(await card('hypertension')).toMatchObject({ score: 100, tone: 'positive', delta: 0 });
  const before = await index();

  // Each breakfast would lower the score, each dinner raise it.
  await eat(TODAY, '薯片', { sodiumMg: 6000 });
  // Equality of the whole index shows that today's 6000 mg enter neither the scores nor the texts
  // nor the actions.
  expect(await index()).toEqual(before);

  // Yesterday now holds 900 + 6000 = 6900 mg and the day before 1100, a mean of 4000, which is
  // 100% above 2000. With sodium as the only finding, the delta is half of the missing 50 points,
  // 25.
  const salty = await eat(YESTERDAY, '方便面', { sodiumMg: 6000 });
  // The home dashboard must show the same 6900 that the card names as the highest day.
  const { sodiumMg } = (await me.getHomeDashboard(YESTERDAY)).intakeData.micros!;
  expect(sodiumMg).toMatchObject({ current: 6900 });
  expect(await card('hypertension')).toMatchObject({
    score: 50,
    tone: 'warning',
    brief: '钠日均 4000 mg，超出 100%',
    basis: expect.stringContaining('有 1 天超过，最多的是5月19日，6900 mg'),
    action: '「方便面」的汤汁和酱料留下一半。',
    delta: 25,
  });
  const after = await index();
  expect(after.overall_score).toBeLessThan(before.overall_score!);
  expect(after.projected_score).toBeGreaterThan(after.overall_score!);
  expect(after.action_list).toContain('「方便面」的汤汁和酱料留下一半。');

  await me.deleteFoodRecord(salty);
  // Deleting the salty meal must bring back every figure, so nothing derived from it may linger.
  expect(await index()).toEqual(before);
});

test('what the records don’t tell is neither alarming nor counted', async () => {
  for (const date of [YESTERDAY, DAY_BEFORE]) await eat(date, '米饭', { calories: 1900 });
  const { overall_score, overview_copy } = await index();
  expect(await card('hypertension')).toMatchObject({ score: 60, brief: '记录里还没有相关内容' });
  // The blood pressure card shows a neutral 60, yet the mean stays at 100: had the silent cards
  // been counted, they would have pulled it down.
  expect(overall_score).toBe(100);
  expect(overview_copy).toBe('各个方向都在建议范围附近，保持现在的样子就好。');
});

test('every direction has a card, and proposes nothing that the person must not eat', async () => {
  for (const date of [YESTERDAY, TODAY]) await eat(date, '米饭', { calciumMg: 100 });
  await me.updateHealthProfile({ allergies: ['milk'] });
  const { all_risk_options = [], risk_cards = [] } = await index();
  // No focus was added, so the options are just the built-in directions, and the cards must follow
  // them in the same order.
  expect(all_risk_options.length).toBeGreaterThan(5);
  expect(risk_cards.map(({ key }) => key)).toEqual(all_risk_options.map(({ key }) => key));
  // With the milk allergy on the profile, the proposal for calcium has to do without dairy.
  expect(await card('bone')).toMatchObject({ action: '每天加一份豆腐或小白菜。' });
  // These meals came without any of its nutrients, which doesn't mean that there were none.
  expect(await card('immunity')).toMatchObject({ score: 60, tone: 'neutral', basis: '' });
});

test('what an illness asks for comes before what is further off', async () => {
  for (const date of [YESTERDAY, DAY_BEFORE]) {
    await eat(date, '方便面', { calories: 1900, sodiumMg: 3000, calciumMg: 80 });
  }
  // Calcium at 80 mg a day is much further off than sodium at 3000 against 2000, so the
  // micronutrients lead by score.
  expect((await index()).overview_copy).toMatch(/^最值得先留意的是微量营养/);
  // The same meals now give another order: the diagnosis makes sodium urgent, and urgency sorts
  // before the score.
  await me.updateHealthProfile({ medical_history: ['hypertension'] });
  expect((await index()).overview_copy).toMatch(/^最值得先留意的是血压稳定：钠/);
});

test('nobody is proposed more of what they have had too much of', async () => {
  const protein = async () => (await card('protein')).action;
  for (const date of [YESTERDAY, DAY_BEFORE]) await eat(date, '米饭', { protein: 20 });
  expect(await protein()).toBe('每天加一份鸡蛋或豆腐。');
  // The yolk's cholesterol takes the egg out of the protein proposal, and milk takes its place
  // beside the tofu.
  await eat(YESTERDAY, '蛋黄', { cholesterolMg: 900 });
  expect(await protein()).toBe('每天加一份豆腐或牛奶。');
});

test('one feast doesn’t turn eating too little into eating too much', async () => {
  // Four days of 400 kcal and one of 2500 make 4100, or 820 a day over five days. The feast alone
  // must not turn the advice towards eating less.
  for (const back of [2, 3, 4, 5]) await eat(addDays(TODAY, -back));
  await eat(YESTERDAY, '火锅', { calories: 2500 });
  expect(await card('weight')).toMatchObject({
    brief: '热量日均 820 kcal，只到建议的 51%',
    action: '三餐都记全了的话，每天加一份米饭或鸡蛋。',
  });
});

test.each([
  ['控尿酸', { score: 100, brief: '高嘌呤食物出现 1 次，建议每周不超过 2 次' }],
  ['补钙', { score: 31, brief: '钙日均 250 mg，只到建议的 31%' }],
  ['少喝奶茶', { score: 67, basis: expect.stringContaining('最近一次是5月20日午餐的「珍珠奶茶」') }],
  ['低血糖', { score: 60, brief: '原因要由医生来查', action: expect.stringContaining('去看医生') }],
  ['多喝水', { score: 50, brief: '喝水日均 1000 ml，只到建议的 50%' }],
  [
    '心情更好',
    { score: 60, tone: 'neutral', summary: expect.stringContaining('没有和「心情更好」有关的内容') },
  ],
])('the card for "%s" rests on what the words name', async (label, expected) => {
  // The liver is the one purine-rich dish. Yesterday's calcium comes to 200 + 50 = 250 mg, the
  // figure in the "补钙" row, so today's 150 stay out of the average.
  await eat(YESTERDAY, '爆炒猪肝', { calciumMg: 200 });
  // Three milk teas against at most two give the 67 for "少喝奶茶". The latest was today, so counting
  // a habit includes the current day, unlike the nutrient average.
  for (const date of [YESTERDAY, TODAY, TODAY]) await eat(date, '珍珠奶茶', { calciumMg: 50 });
  await eat(TODAY, '豆腐', { calciumMg: 50 });
  // The only water recorded is today's, and it is still judged: 1000 ml is half of the goal.
  await me.addBodyWaterLog(1000, TODAY);
  const { focus_id } = await me.addHealthFocus(label);
  const option = { key: `custom:${focus_id}`, title: label, is_custom: true };
  expect((await index()).all_risk_options).toContainEqual(expect.objectContaining(option));
  expect(plain(await me.generateCustomFocusCard('week', focus_id!)).card).toMatchObject(expected);
  expect((await index()).custom_risk_cards).toMatchObject([{ ...expected, ...option, needs_refresh: false }]);
  // The card was written for the week, so the month has none until one is generated for it.
  expect((await me.getStatsSummary('month')).health_index!.custom_risk_cards).toEqual([]);
  await me.removeHealthFocus(focus_id!);
  expect((await index()).custom_risk_cards).toEqual([]);
});

test('a reading stays with its period and is out of date once a meal is changed or deleted', async () => {
  // No meal exists yet, so the reading is refused.
  await expect(me.generateStatsInsight('week')).rejects.toThrow('还没有饮食记录');
  // Six days back is the first day of the week that ends today, so it is the next to drop out.
  await eat(addDays(TODAY, -6));
  const lunch = await eat(YESTERDAY, '米饭', { sodiumMg: 3000 });
  const { analysis_summary } = plain(await me.generateStatsInsight('week'));
  expect(analysis_summary).toMatch(/^## 这一周/);
  // Only one of the two days has sodium, 3000 mg, but both count in the mean, hence 1500.
  expect(analysis_summary).toContain('| 钠 | 1500 mg | 不超过 2000 mg |');
  expect((await me.getStatsSummary('month')).analysis_summary).toBe('');

  const outdated = async () => (await me.getStatsSummary('week')).analysis_summary_needs_refresh;
  expect(await outdated()).toBe(false);
  // The first day passes out of the week, which changes nothing that was eaten.
  await backend.pass(24 * 3600);
  expect(await outdated()).toBe(false);
  const { record } = await me.getFoodRecordById(lunch);
  // Halving the ratio changes the stored items and with them the digest in the mark, though the
  // number of meals stays the same.
  await me.updateFoodRecord(lunch, { items: [{ ...record!.items![0], ratio: 50 }] as never });
  expect(await outdated()).toBe(true);
  await me.generateStatsInsight('week');
  expect(await outdated()).toBe(false);
  await me.deleteFoodRecord(lunch);
  expect(await outdated()).toBe(true);
});

test('three readings a day; what failed does not count, and the last one stays', async () => {
  await eat(TODAY);
  const failure = { kind: 'stats_reading', outcome: 'refused', message: '这次没有写成' };
  for (const used of [1, 2, 3]) {
    // Makes the next analysis fail. The attempt after it succeeds and reports exactly the number
    // of successful readings so far, so the failed one wasn't counted.
    await backend.dev('POST /dev/analysis/next', failure);
    await expect(me.generateStatsInsight('week')).rejects.toThrow('这次没有写成');
    expect(await me.generateStatsInsight('week')).toMatchObject({
      analysis_summary_used_today: used,
      analysis_summary_daily_limit: 3,
    });
  }
  // The limit is shared between ranges: three readings of the week leave none for the month.
  await expect(me.generateStatsInsight('month')).rejects.toThrow('今天的 AI 解读次数已用完');
  expect(await me.getStatsSummary('week')).toMatchObject({
    analysis_summary: expect.stringContaining('## 这一周'),
    analysis_summary_used_today: 3,
  });
  // After a day the count starts again, and the month still contains the meal.
  await backend.pass(24 * 3600);
  expect(await me.generateStatsInsight('month')).toMatchObject({ analysis_summary_used_today: 1 });
});
