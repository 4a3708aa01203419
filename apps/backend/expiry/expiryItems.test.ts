/*
 * Runs the expiry calls through the client `me`, from saving a food to recognising it on pictures,
 * and compares the answers with labels and day counts worked out by hand. `keep` saves a food some
 * days from `today`, and the tests then read it back through the list or the dashboard. The
 * backend's own day has to be the same as `today`, since urgency is counted from it.
 */
import { addDays } from '@velmora/domain';
import { backend, me } from '../testing/eachTest';

const today = '2026-05-20';
const keep = async (foodName: string, days: number) =>
  (await me.createFoodExpiryItem({ foodName, expireDate: addDays(today, days) })).item;

// The rows stand on both sides of the borders: 0 is a case of its own, 2 is the last day that
// counts as soon, and 3 is the first that is fresh.
test.each([
  [-2, 'expired', '已过期 2 天'],
  [0, 'today', '今天到期'],
  [1, 'soon', '明天到期'],
  [2, 'soon', '2 天后到期'],
  [3, 'fresh', '保鲜中'],
])('food that expires in %i days is %s', async (days, urgency, urgency_label) => {
  expect(await keep('牛奶', days)).toMatchObject({ urgency, urgency_label, days_until_expire: days });
});

test('counts and list follow what is eaten and brought back', async () => {
  const milk = await keep('牛奶', 0);
  await keep('豆腐', -1);
  await keep('鸡蛋', 9);
  // Milk ends today, tofu ended yesterday and the eggs have nine days, which gives 1, 0, 1 and 3.
  // The eggs are fresh, so they count as active but stay out of the preview.
  const counts = { today_count: 1, soon_count: 0, expired_count: 1, active_count: 3 };
  expect(await me.getFoodExpiryDashboard()).toMatchObject({
    ...counts,
    preview_items: [{ food_name: '豆腐' }, { food_name: '牛奶' }],
  });
  await me.updateFoodExpiryStatus(milk.id, 'consumed');
  expect(await me.getFoodExpiryDashboard()).toMatchObject({ ...counts, today_count: 0, active_count: 2 });
  const names = async (status?: string) =>
    (await me.listFoodExpiryItems(status)).items!.map(({ food_name }) => food_name);
  // The eaten milk comes last although it expires before the eggs, because handled food follows
  // the active.
  expect(await names()).toEqual(['豆腐', '鸡蛋', '牛奶']);
  expect(await names('consumed')).toEqual(['牛奶']);
  await me.updateFoodExpiryStatus(milk.id, 'active');
  expect(await me.getFoodExpiryDashboard()).toMatchObject(counts);
});

test('a change leaves alone what it does not name', async () => {
  const food = { foodName: '牛奶', expireDate: today, note: '开封', quantityNote: '2 盒' };
  const { item } = await me.createFoodExpiryItem(food);
  // An empty note is a value and replaces the old one, while the quantity isn't named and has to
  // stay.
  await me.updateFoodExpiryItem(item.id, { category: '饮料', note: '' });
  expect((await me.listFoodExpiryItems()).items).toMatchObject([
    { id: item.id, quantity_note: '2 盒', category: '饮料', note: '', source_type: 'manual' },
  ]);
});

test('pictures give the same food each time, and what the note names is among it', async () => {
  const upload = async (fileUri: string) => (await me.uploadAnalyzeImageFile({ fileUri })).imageUrl;
  const { items: seen = [] } = await me.recognizeFoodExpiryItems([await upload('shelf')]);
  expect(seen.length).toBeGreaterThan(0);
  expect(await me.recognizeFoodExpiryItems([await upload('shelf')])).toEqual({ items: seen });
  // Durian comes first because foods from the note are entered before those of the pictures.
  const { items: all = [] } = await me.recognizeFoodExpiryItems([await upload('shelf')], '还有榴莲');
  expect(all.map(({ food_name }) => food_name)).toEqual(['榴莲', ...seen.map(({ food_name }) => food_name)]);
  const note =
    '牛奶，昨天开封；酸奶没开；面粉一袋；吐司保质期7天，三天前买的；火腿前天开的，写着开封后五天内吃完；速冻饺子';
  // Milk keeps 3 days once open and was opened yesterday, which leaves 2. Toast has 7 days less
  // the 3 since it was bought, and ham 5 days once open less 2.
  const { items: told = [] } = await me.recognizeFoodExpiryItems([await upload('shelf')], note);
  expect(told.slice(0, 6)).toMatchObject([
    { food_name: '牛奶', suggested_days: 2 },
    { food_name: '酸奶', suggested_days: 14 },
    { food_name: '面粉', suggested_days: 180 },
    { food_name: '吐司', suggested_days: 4 },
    { food_name: '火腿', suggested_days: 3 },
    { food_name: '速冻饺子', suggested_days: 60 },
  ]);
  // Whatever has no date tells after how many days it should be eaten, and that this is a guess.
  const guesses = all.filter(({ expire_date }) => !expire_date);
  const guess = { expire_date_is_estimated: true, suggested_days: expect.any(Number) };
  expect(guesses).toEqual(guesses.map((item) => ({ ...item, ...guess })));
  await backend.dev('POST /dev/analysis/next', { kind: 'food_expiry', result: { items: [] } });
  expect(await me.recognizeFoodExpiryItems([await upload('shelf')])).toEqual({ items: [] });
});
