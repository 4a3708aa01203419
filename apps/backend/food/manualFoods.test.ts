/*
 * Checks the manual food catalogue through the calls a signed-in person makes: search, catalogue
 * pages, saved records, custom foods and recipes. Tests first save what they need as one person,
 * then read it back through search or a category. A second person serves to show that private
 * foods stay private, and the public library is read directly from its table.
 */
import type { CustomFoodInput } from '@velmora/client';
import { publicFoods } from '../publicFood/publicFoods';
import { backend, me } from '../testing/eachTest';

const bread: CustomFoodInput = {
  title: '外婆的鸡蛋饼',
  defaultWeightGrams: 80,
  totalCalories: 196,
  totalProtein: 6,
  totalCarbs: 32,
  totalFat: 5,
};

/**
 * Missing results become an empty list, so a failed search shows up in the expectation rather than
 * as a type error here.
 */
const find = async (text: string) => (await me.searchManualFood(text)).results ?? [];

test.each([
  ['egg', { display_unit: 'piece', display_unit_label: '个', default_weight_grams: 50 }],
  ['banana', { display_unit: 'piece', display_unit_label: '根' }],
  ['milk', { display_unit: 'ml', display_unit_label: 'ml', default_weight_grams: 250 }],
  ['tomato-eggs', { display_unit: 'serving', display_unit_label: '份' }],
  ['cabbage-dumplings', { display_unit: 'serving', display_unit_label: '份', portion_label: '15 个' }],
  ['beef-noodle-soup', { display_unit: 'serving', display_unit_label: '碗' }],
  ['cooked-rice', { display_unit: 'g', display_unit_label: 'g', default_weight_grams: 150 }],
])('%s comes as people count it', async (id, unit) => {
  // Searching by id must put the food itself first, since only the first result is looked at.
  const [food] = await find(id);
  expect(food).toMatchObject({ id, ...unit });
});

test('amounts one tap away go with the unit', async () => {
  const [milk] = await find('milk');
  // The presets are half, one and two times the default of 250.
  expect(milk?.serving_presets).toEqual([
    { label: '125ml', grams: 125 },
    { label: '250ml', grams: 250 },
    { label: '500ml', grams: 500 },
  ]);
  expect((await find('egg'))[0]?.serving_presets).toContainEqual({ label: '2个', grams: 100 });
  // Foods counted in plain grams carry no presets at all.
  expect((await find('cooked-rice'))[0]?.serving_presets).toBeUndefined();
});

test('a search finds what the person has described or kept, and nobody else', async () => {
  const food = await me.saveCustomFood(bread);
  // The recipe is marked as a favourite because search takes favourites into the person's own
  // foods.
  const recipe = await me.createRecipe({
    recipeName: '鸡蛋饼套餐',
    items: [{ name: '豆浆', weight: 300, ratio: 100, intake: 300, nutrients: { calories: 90 } }],
    totalWeightGrams: 300,
    isFavorite: true,
  });
  // Both titles contain the text. Custom foods are listed ahead of favourites, which fixes the
  // order of these two.
  expect((await find('鸡蛋饼')).slice(0, 2)).toMatchObject([{ id: food.id }, { id: recipe.id }]);
  // The title does not contain the id, so this hit can only come from the comparison of ids.
  expect((await find(String(food.id)))[0]).toMatchObject({ title: bread.title, source: 'custom' });

  const other = await backend.person('13800000002');
  for (const text of ['鸡蛋饼', String(food.id)]) {
    const { results = [] } = await other.searchManualFood(text);
    // Foods of the shared table may still match for the other person, so only the two personal
    // sources must be absent.
    expect(results.filter(({ source }) => source === 'custom' || source === 'recipe')).toEqual([]);
  }
});

test('every food that the catalogue shows is found by its id', async () => {
  // Gives the recent category an entry, as an empty category would pass the loop below unchecked.
  await me.saveManualFoodRecord({ item: (await find('milk'))[0]!, mealType: 'lunch' });
  const { categories = [] } = await me.getManualFoodCatalog();
  for (const { key } of categories) {
    const { items = [] } = await me.getManualFoodCatalog(key, { pageSize: 2 });
    // The source is compared too, because ids are unique only together with it.
    for (const { id, source } of items) expect((await find(String(id)))[0]).toMatchObject({ id, source });
  }
  const [packaged] = (await me.searchManualFood('牛奶', 5, { source: 'packaged_food' })).results ?? [];
  // The full entry is compared: looking a package up by id must build the same one as searching by
  // name.
  expect((await find(String(packaged?.id)))[0]).toEqual(packaged);
});

test('two eggs of yesterday are offered as grams, one as a piece', async () => {
  const [egg] = await find('egg');
  const recent = async () => (await me.getManualFoodCatalog('recent')).items?.[0];
  // An egg is 50 g by default, so 100 g is not one piece and the entry falls back to grams.
  await me.saveManualFoodRecord({ item: egg!, weight: 100, mealType: 'lunch' });
  expect(await recent()).toMatchObject({ display_unit: 'g', default_weight_grams: 100 });
  await me.saveManualFoodRecord({ item: egg!, mealType: 'dinner' });
  // Both records merge into one entry: the later one decides the unit, while the reason counts the
  // two.
  expect(await recent()).toMatchObject({ display_unit: 'piece', recommend_reason: '最近 30 天记录过 2 次' });
});

test('a food that was recognised is offered with the picture of the table', async () => {
  const nutrients = { calories: 174, protein: 4, carbs: 39, fat: 0, fiber: 0, sugar: 0 };
  // The recorded item has a name but neither an id nor a picture, so the name is what links it to
  // the table.
  const rice = { name: '米饭', weight: 150, ratio: 100, intake: 150, nutrients };
  const totals = { total_protein: 4, total_carbs: 39, total_fat: 0, total_weight_grams: 150 };
  await me.saveFoodRecord({
    meal_type: 'lunch',
    items: [rice],
    total_calories: 174,
    entry_type: 'food_image',
    ...totals,
  });
  const [food] = (await me.getManualFoodCatalog('recent')).items ?? [];
  expect(food).toMatchObject({ title: '米饭', image_path: (await find('cooked-rice'))[0]!.image_path });
});

test('a food offered to the public library waits there for its review', async () => {
  // A function, so that each expectation reads the table afresh after the save before it.
  const submissions = () => backend.contextOf('13800000001').own(publicFoods).list();
  await me.saveCustomFood(bread);
  expect(submissions()).toEqual([]);
  const { id } = await me.saveCustomFood({ ...bread, shareToPublic: true });
  await me.saveCustomFood({ ...bread, totalCalories: 210, shareToPublic: true });
  // Sharing the same title again updates the waiting row: it keeps the first id, takes 210 in
  // place of 196, and no second row appears.
  expect(submissions()).toMatchObject([
    { id, review_status: 'pending', food_name: bread.title, total_calories: 210 },
  ]);
});
