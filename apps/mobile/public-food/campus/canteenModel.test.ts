/*
 * Pins down how campus dishes are priced, tagged, filtered by place and recommended, and in which
 * order a dining place may be chosen. The tables feed single dishes through the model, while the
 * later tests use small lists and compare ids, so that order counts as well.
 */
import type { PublicFoodItem } from '@velmora/client';
import { campusDishTags, campusPriceText, dishesAt, dishPhase, recommendations } from './canteenModel';
import { choose, refusalOf, type DiningChoice } from './diningChoice';

/**
 * Just an id is given by default, so each case shows every other field its result depends on.
 */
const dish = (fields: Partial<PublicFoodItem>): PublicFoodItem => ({ id: 'd', ...fields });

// An unknown type hides even a price of 9. A range without its upper bound falls back to the
// single price, and a price of 0 counts as not known.
test.each<[Partial<PublicFoodItem>, string]>([
  [{ price_type: 'unknown', price: 9 }, '价格待补充'],
  [{ price_type: 'range', price_min: 8, price_max: 12 }, '¥8-12'],
  [{ price_type: 'range', price_min: 8, price: 9 }, '¥9/份'],
  [{ price_type: 'weight', price: 26 }, '¥26/kg'],
  [{ price_type: 'combo', price: 15 }, '¥15/套餐'],
  [{ price: 12, price_unit: '元/份' }, '¥12/份'],
  [{ price: 12.5, price_unit: '元' }, '¥12.5/份'],
  [{ price: 0 }, '价格待补充'],
])('%j costs %s', (fields, text) => {
  expect(campusPriceText(dish(fields))).toBe(text);
});

// The status is trimmed and lowercased, and while it runs the figures are ignored. The dish with
// 30 g of protein for 10 yuan earns four tags and loses the last one. The limits are tested at
// their edges: 450 is low in calories, 451 is not, and 10 g for 10 yuan makes a ratio of 1, which
// has to be exceeded.
test.each<[Partial<PublicFoodItem>, string, string[]]>([
  [{ analysis_status: ' Running ', total_calories: 300 }, 'analysing', ['分析中']],
  [{ analysis_status: 'violated' }, 'failed', ['分析失败']],
  [{ analysis_status: 'done' }, 'waiting', ['营养待补充']],
  [{ items: [{ nutrients: { protein: 5 } }] } as Partial<PublicFoodItem>, 'ready', []],
  [
    { total_protein: 30, total_calories: 400, suitable_for_fat_loss: true, price: 10 },
    'ready',
    ['高蛋白', '低热量', '减脂友好'],
  ],
  [{ total_protein: 30, total_calories: 451, price: 10 }, 'ready', ['高蛋白', '蛋白划算']],
  [{ total_protein: 10, total_calories: 450, price: 10 }, 'ready', ['低热量']],
])('%j is %s, tagged %j', (fields, phase, tags) => {
  expect(dishPhase(dish(fields))).toBe(phase);
  expect(campusDishTags(dish(fields))).toEqual(tags);
});

// `2f` matches through its own field regardless of case; the second dish has no floor and matches
// through its place text.
test('a floor finds its dishes by their own field and by their place', () => {
  const dishes = [
    dish({ id: 'field', floor: '2f' }),
    dish({ id: 'place', campus_location_text: '云溪大学 · 2F · 面档' }),
    dish({ id: 'other', floor: '1F' }),
  ];
  const choice: DiningChoice = { type: 'university', floor: { id: 'f', name: '2F' } };
  expect(dishesAt(dishes, choice).map(({ id }) => id)).toEqual(['field', 'place']);
});

test('only dishes with figures are recommended, the best of each kind first', () => {
  const dishes = [
    dish({ id: 'soup', total_calories: 90, total_protein: 4, price: 2 }),
    dish({ id: 'new', analysis_status: 'pending' }),
    dish({ id: 'beef', total_calories: 600, total_protein: 40, price: 40 }),
  ];
  // Protein per yuan is 4 / 2 = 2 for the soup and 40 / 40 = 1 for the beef, so the soup leads in
  // value though it has less protein.
  const { popular, highProtein, lowCalorie, goodValue } = recommendations(dishes);
  expect([popular, highProtein, lowCalorie, goodValue].map((all) => all.map(({ id }) => id))).toEqual([
    ['soup', 'beef'],
    ['beef', 'soup'],
    ['soup', 'beef'],
    ['soup', 'beef'],
  ]);
});

test('a place is chosen from the outside in, and a window brings its floor', () => {
  const start: DiningChoice = { type: 'company' };
  const one = { id: '1', name: '一' };
  expect(refusalOf(start, 'site')).toBe('请先选择地点');
  // The canteen is there, so the first need still unmet is the floor.
  expect(refusalOf({ ...start, canteen: one }, 'window')).toBe('请先选择楼层');
  const whole = { ...start, location: one, site: one, canteen: one };
  const chosen = choose(whole, 'window', { id: 'w', name: '面档', floor: '2F' });
  expect(chosen).toMatchObject({ floor: { name: '2F' }, window: { name: '面档' } });
  // Choosing the site again drops canteen, floor and window, even though the entry is the same.
  expect(choose(chosen, 'site', one)).toEqual({ ...start, location: one, site: one });
});
