/*
 * Follows a day of the diary through the client, from meals, targets, weight and water to recipes
 * and suggestions, and checks that the pages agree on the figures. The tests start from the same
 * two foods, rice and soup, and change what they need through meal, so many expected numbers can
 * be worked out from those constants. They also count on the backend's clock standing on TODAY, in
 * the middle of the day, until a test moves it.
 */
import type { FoodRecordItemPayload, FoodRecordSaveRequest } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { foodNamed } from '../food/foodNames';
import { backend, me } from '../testing/eachTest';

const TODAY = '2026-05-20';
const YESTERDAY = addDays(TODAY, -1);

/**
 * The nutrients belong to the full 200 g. Half is eaten, so the rice counts 116 kcal, 2.6 g of
 * protein, 25.9 g of carbs and 0.3 g of fat.
 */
const rice: FoodRecordItemPayload = {
  name: '米饭',
  weight: 200,
  ratio: 50,
  intake: 100,
  nutrients: { calories: 232, protein: 5.2, carbs: 51.8, fat: 0.6 },
};

/**
 * Sodium comes under two spellings that disagree. The 800 must win over the 0, and iron under its
 * one spelling must be found as well.
 */
const soup: FoodRecordItemPayload = {
  name: '紫菜汤',
  weight: 300,
  ratio: 100,
  intake: 300,
  nutrients: { calories: 60, protein: 5, carbs: 3, fat: 3, sodium_mg: 0, sodiumMg: 800, iron_mg: 2 },
};

/** The totals are wrong on purpose: only the foods count. */
const meal = (more: Partial<FoodRecordSaveRequest> = {}): FoodRecordSaveRequest => ({
  meal_type: 'lunch',
  entry_type: 'food_image',
  items: [rice, soup],
  total_calories: 9999,
  total_protein: 0,
  total_carbs: 0,
  total_fat: 0,
  total_weight_grams: 0,
  ...more,
});

/** What the pages that count a meal say of today's energy. */
async function energyEverywhere() {
  // Five figures from three answers. The last two agree with the others only while no other day of
  // the week has a record.
  const { intakeData, meals } = await me.getHomeDashboard();
  const { records = [] } = await me.getFoodRecordList(TODAY);
  const week = await me.getStatsSummary('week');
  return [
    intakeData.current,
    meals.reduce((sum, { calorie }) => sum + calorie, 0),
    records.reduce((sum, record) => sum + record.total_calories!, 0),
    week.daily_calories?.at(-1)?.calories,
    week.total_calories,
  ];
}

const everywhere = (energy: number) => Array(5).fill(energy);

test('a meal is counted by what was eaten, on every page, through changes and deletion', async () => {
  const { id, record_time } = await me.saveFoodRecord(meal({ date: TODAY, description: '食堂' }));
  // 116 kcal of rice and 60 of soup make 176; the 9999 that was sent along is ignored.
  expect(await energyEverywhere()).toEqual(everywhere(176));

  const { intakeData, meals } = await me.getHomeDashboard(TODAY);
  expect(intakeData.macros).toMatchObject({
    protein: { current: 7.6 },
    carbs: { current: 28.9 },
    fat: { current: 3.3 },
  });
  expect(intakeData.micros).toMatchObject({
    sodiumMg: { current: 800, target: 2000, progress: 40, food_current: 800, supplement_current: 0 },
    ironMg: { current: 2 },
  });
  expect(meals).toMatchObject([{ type: 'lunch', time: '12:30', calorie: 176, primary_record_id: id }]);

  // The new list replaces the old one, so the soup is gone and the whole portion of rice counts
  // 232 kcal. Fields that aren't sent, such as the description, stay as they were.
  const { record } = await me.updateFoodRecord(id, { items: [{ ...rice, ratio: 100, intake: 200 }] });
  expect(record).toMatchObject({
    meal_type: 'lunch',
    record_time,
    description: '食堂',
    total_calories: 232,
    total_weight_grams: 200,
  });
  expect(await energyEverywhere()).toEqual(everywhere(232));

  await me.deleteFoodRecord(id);
  // The week must still end with an entry of 0 for the empty day: a missing entry would give
  // undefined here.
  expect(await energyEverywhere()).toEqual(everywhere(0));
  await expect(me.getFoodRecordById(id)).rejects.toThrow('这条饮食记录不存在或已被删除');
});

// The rows go from a picture of the whole meal, over one of its main dish, to no picture at all.
// An unknown dish gives way to rice, but still comes before pickles and water.
test.each([
  ['米饭 番茄炒蛋 海带豆腐汤', '番茄炒蛋', 'cooked-rice_tomato-eggs_kelp-tofu-soup'],
  ['米饭 酸菜鱼 榨菜', '酸菜鱼', 'pickled-fish'],
  ['米饭 外婆的秘制菜 榨菜', '米饭', 'cooked-rice'],
  ['榨菜 外婆的秘制菜 白开水', '外婆的秘制菜', undefined],
])('without a photo %s goes by %s', async (names, main, picture) => {
  const items = names.split(' ').map((name): FoodRecordItemPayload => {
    // A name that foodNamed doesn't know gets 30 g at 100 kcal per 100 g, which makes 30 kcal.
    const weight = foodNamed(name)?.portion.grams ?? 30;
    const calories = ((foodNamed(name)?.per100g.calories ?? 100) * weight) / 100;
    return {
      name,
      weight,
      ratio: 100,
      intake: weight,
      nutrients: { calories, protein: 0, carbs: 0, fat: 0 },
    };
  });
  await me.saveFoodRecord(meal({ items }));
  const [atHome] = (await me.getHomeDashboard()).meals;
  const [shared] = (await me.communityGetPublicFeed()).list!;
  expect(atHome!.name).toBe(`午餐 · ${main}等3样`);
  expect(shared!.record.items![0]!.name).toBe(main);
  // Takes the bare file name out of the path, and undefined if there is no picture, so both pages
  // can be compared with the table.
  const shown = [atHome!, shared!.record].map(({ image_path }) => image_path?.match(/([\w-]+)\.webp$/)?.[1]);
  expect(shown).toEqual([picture, picture]);
});

test('a meal written down late belongs to its own day and time', async () => {
  await me.saveFoodRecord(meal({ date: YESTERDAY, meal_type: 'dinner' }));
  await me.saveFoodRecord(meal({ meal_type: 'breakfast' }));
  const times = async (date: string) =>
    (await me.getFoodRecordList(date)).records?.map((record) => record.record_time);
  expect(await times(YESTERDAY)).toEqual([`${YESTERDAY}T18:45:00+08:00`]);
  expect(await times(TODAY)).toEqual([`${TODAY}T08:00:00+08:00`]);
  expect((await me.getStatsSummary('week')).daily_calories?.slice(-2)).toEqual([
    { date: YESTERDAY, calories: 176 },
    { date: TODAY, calories: 176 },
  ]);
  // In both cases the answer is the earliest meal without a record: yesterday has just a dinner,
  // today just a breakfast.
  expect(await me.getRecommendedMealType(YESTERDAY)).toEqual({ meal_type: 'breakfast' });
  expect(await me.getRecommendedMealType()).toEqual({ meal_type: 'lunch' });
});

test('an analysis has one record, until that is deleted', async () => {
  const first = await me.saveFoodRecord(meal({ source_task_id: 'task-1' }));
  const second = await me.saveFoodRecord(meal({ source_task_id: 'task-1', meal_type: 'dinner' }));
  expect(first.already_saved).toBeUndefined();
  // The record that exists comes back unchanged, so the dinner of the second request is dropped
  // and the meal remains a lunch.
  expect(second).toMatchObject({ id: first.id, already_saved: true, meal_type: 'lunch' });

  // Somebody else's task of that name is no reason to refuse.
  const other = await backend.person('13800000002');
  expect((await other.saveFoodRecord(meal({ source_task_id: 'task-1' }))).id).not.toBe(first.id);

  // Deleting the record frees the task, and the same meal can be saved again.
  await me.deleteFoodRecord(first.id);
  expect((await me.saveFoodRecord(meal({ source_task_id: 'task-1' }))).already_saved).toBeUndefined();
});

// The date has the right form but names a day that doesn't exist, so checking the pattern alone
// would let it through.
test.each([
  ['请至少保留一项食物', { items: [] }],
  ['「米饭」的数值过大，请检查后重试', { items: [{ ...rice, weight: 1e9 }] }],
  ['日期有误，请重新选择', { date: '2026-02-30' }],
])('a meal is refused with "%s"', async (reason, wrong) => {
  await expect(me.saveFoodRecord(meal(wrong))).rejects.toThrow(reason);
});

test('targets hold from their day on, and only sensible ones', async () => {
  const targets = { calorie_target: 1800, protein_target: 100, carbs_target: 200, fat_target: 60 };
  const micro_targets = { iron_mg_target: 20 };
  await me.updateDashboardTargets({ ...targets, micro_targets, target_date: YESTERDAY });
  const targetOn = async (date: string) => (await me.getHomeDashboard(date)).intakeData.target;
  // The day before the new targets begin keeps the 2000 that held until then; a change must not
  // reach back.
  expect(await targetOn(addDays(YESTERDAY, -1))).toBe(2000);
  expect(await targetOn(YESTERDAY)).toBe(1800);
  expect(await targetOn(TODAY)).toBe(1800);
  // Zinc wasn't sent, so it shows its own default beside the iron that was typed.
  expect(await me.getDashboardTargets()).toMatchObject({
    ...targets,
    ...micro_targets,
    zinc_mg_target: 12.5,
  });
  expect((await me.getStatsSummary('week')).tdee).toBe(1800);

  // 499 lies just below the lowest target allowed.
  await expect(
    me.updateDashboardTargets({ ...targets, calorie_target: 499, target_date: TODAY }),
  ).rejects.toThrow('热量目标需在 500-6000 kcal。');
});

test('weight, water and exercise show on the day and go again', async () => {
  await me.saveBodyWeightRecord(60.5, YESTERDAY, 'a');
  await me.saveBodyWeightRecord(60.1, TODAY, 'b');
  // The answer to the first request was lost on the way.
  await me.saveBodyWeightRecord(60.1, TODAY, 'b');
  await me.addBodyWaterLog(250, TODAY);
  await me.addBodyWaterLog(300, TODAY);
  await me.createExerciseLog({ exerciseDesc: '跑步30分钟', date: TODAY });
  await backend.pass(10);

  const body = await me.getBodyMetricsSummary();
  // If the repeated request had been stored twice, the previous weight would be 60.1 and the
  // change 0.
  expect(body).toMatchObject({
    latest_weight: { value: 60.1, date: TODAY },
    previous_weight: { value: 60.5 },
    weight_change: -0.4,
    today_water: { total: 550 },
    avg_daily_water_ml: 550,
  });
  // 9 times the energy of rest, for 60.1 kg and half an hour.
  const burned = Math.round(9 * 60.1 * 0.5);
  // 9 × 60.1 × 0.5 is 270.45, so 270 is expected here and in the log.
  expect((await me.getHomeDashboard()).exerciseBurnedKcal).toBe(burned);
  const { logs = [] } = await me.getExerciseLogs({ date: TODAY });
  expect(logs).toMatchObject([{ exercise_desc: '跑步30分钟', duration_min: 30, calories_burned: burned }]);

  await me.deleteExerciseLog(logs[0]!.id);
  await me.deleteBodyWeightRecord(body.latest_weight!.id!);
  // The first entry is the 250 ml, which leaves 300 of the 550.
  await me.deleteBodyWaterLog(body.today_water!.log_items![0]!.id!);
  expect((await me.getHomeDashboard()).exerciseBurnedKcal).toBe(0);
  expect(await me.getBodyMetricsSummary()).toMatchObject({
    latest_weight: { value: 60.5 },
    today_water: { total: 300 },
  });
  await me.resetBodyWaterLogs(TODAY);
  expect((await me.getBodyMetricsSummary()).today_water!.total).toBe(0);
});

test('the next meal comes from own records and public dishes, without what the person avoids', async () => {
  // Here 400 kcal of rice are eaten in full, and with the 60 of the soup the suggestion below must
  // show 460.
  const large = { ...rice, ratio: 100, nutrients: { calories: 400 } };
  await me.saveFoodRecord(meal({ date: YESTERDAY, items: [large, soup] }));
  // This meal is just as recent as the other but holds shrimp, so the allergy must keep it out of
  // the suggestions from the diary too.
  await me.saveFoodRecord(meal({ date: YESTERDAY, items: [large, { ...soup, name: '虾仁汤' }] }));
  await me.updateHealthProfile({ allergies: ['seafood'] });
  const neighbour = await backend.person('13800000002');
  const imagePaths = ['http://localhost/pictures/bibimbap.webp'];
  for (const foodName of ['石锅拌饭', '虾仁炒饭', '黄焖鸡米饭', '葱油拌面']) {
    await neighbour.createPublicFood({ foodName, imagePaths, totalCalories: 600 });
  }
  const canteen = { isCampusFood: true, schoolName: '云溪大学', canteenName: '第一食堂' };
  await neighbour.createPublicFood({ ...canteen, foodName: '热干面', imagePaths });
  await backend.pass(20);
  const { recommendations = [] } = await me.previewMeals({ meal_type: 'lunch' });
  expect(recommendations[0]).toMatchObject({
    source: 'food_record',
    title: '米饭、紫菜汤',
    history_date: YESTERDAY,
    calories: 460,
  });
  const dishes = recommendations.slice(1);
  // Five public dishes were added. Without the one with shrimp and the one from the canteen three
  // are left, so the count also shows that nothing else was dropped.
  expect(dishes.map(({ source }) => source)).toEqual(Array(3).fill('public_food_library'));
  for (const { title, image_path, reason } of dishes) {
    // Seafood, and a canteen that isn't open to everybody.
    expect(title).not.toMatch(/虾|热干面/);
    expect(image_path).toMatch(/^http:\/\/localhost.*\/pictures\/[\w-]+\.webp$/);
    expect(reason).toMatch(/^约占今天剩余热量的 \d+%$/);
  }
});

test('the pet asks for the meal that is due, until it is written down', async () => {
  expect((await me.getPetSummary(TODAY)).meal_prompt).toMatchObject({ meal_type: 'lunch' });
  // Yesterday has no lunch either, but a day that is over brings no prompt.
  expect((await me.getPetSummary(YESTERDAY)).meal_prompt).toBeUndefined();
  await me.saveFoodRecord(meal());
  expect((await me.getPetSummary()).meal_prompt).toBeUndefined();
  await backend.dev('PUT /dev/clock', { now: `${TODAY}T18:00:00+08:00` });
  // The lunch brought 7.6 g of protein, so 112 g still missing fit a target of about 120 g.
  expect((await me.getPetSummary()).meal_prompt?.text).toBe('今天蛋白质还差 112 克，晚餐补一补吧');
});

test('a recipe becomes a meal with the totals that it shows', async () => {
  const { id } = await me.createRecipe({ recipeName: '周三便当', items: [rice, soup], isFavorite: true });
  // The foods add up to 176 kcal, and the total typed by hand is twice that. The meal made from
  // the recipe must keep the 352, while its protein stays at 7.6 g.
  await me.updateRecipe(id, { totalCalories: 352 });
  const { record_id } = await me.useRecipe(id, 'lunch');
  expect((await me.getFoodRecordById(record_id)).record).toMatchObject({
    total_calories: 352,
    total_protein: 7.6,
    description: '周三便当',
  });
  expect((await me.listRecipes({ isFavorite: true })).recipes).toMatchObject([{ id, use_count: 1 }]);
  // New foods replace the typed total: half the rice gives 116 kcal and 100 g. The count of uses
  // survives the change.
  const { recipe } = await me.updateRecipe(id, { items: [rice] });
  expect(recipe).toMatchObject({ total_calories: 116, total_weight_grams: 100, use_count: 1 });
});

test('foods picked by hand bring the figures that the catalogue shows', async () => {
  const { results = [] } = await me.searchManualFood('番茄炒蛋');
  const [food] = results;
  expect(food).toMatchObject({ title: '番茄炒蛋', source: 'nutrition_library' });
  await me.saveManualFoodRecord({ item: food!, mealType: 'lunch' });
  const { intakeData } = await me.getHomeDashboard();
  // With 0 digits a difference below half a kilocalorie is accepted, which leaves room for
  // rounding.
  expect(intakeData.current).toBeCloseTo(food!.total_calories!, 0);
  const { items = [] } = await me.getManualFoodCatalog('recent');
  expect(items).toMatchObject([{ title: '番茄炒蛋', default_weight_grams: food!.default_weight_grams }]);
});
