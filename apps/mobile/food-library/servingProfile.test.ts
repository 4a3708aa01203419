/*
 * Tests which unit, starting weight and presets a food gets from its fields or, failing these, its
 * title. Each row gives the food, the portion as text and the labels of its presets.
 */
import type { ManualFoodItem } from '@velmora/client';
import { portionText, servingProfile } from './servingProfile';

const rice = { title: '米饭', source: 'nutrition_library' };

// A preset of 0 g is dropped, so the 60 g one sets the portion. A meal without a weight counts as
// 1, too little for a text in grams. Eggs begin with 55 g even if 50 is given. A drink's 100 is
// taken for a basis and becomes 350, while 473 stays. Only the nutrition library's grams are
// rounded whole: 33.4 gives 33.
test.each<[string, ManualFoodItem, string, string[]]>([
  [
    "the backend's unit wins over the name",
    {
      ...rice,
      title: '鸡蛋汤',
      display_unit: 'serving',
      display_unit_label: '碗',
      default_weight_grams: 300,
    },
    '1碗（约300g）',
    [],
  ],
  [
    'without a weight the first preset is the portion',
    {
      display_unit: 'piece',
      serving_presets: [
        { label: '无', grams: 0 },
        { label: '一个', grams: 60 },
      ],
    },
    '1个（约60g）',
    ['一个'],
  ],
  ['a real meal', { source: 'public_library' }, '1份', ['0.5份', '1份', '1.5份', '2份']],
  ['an egg', { ...rice, title: '水煮蛋', default_weight_grams: 50 }, '1个（约55g）', ['0.5个', '1个', '2个']],
  ['a soup with an egg in it', { title: '番茄蛋汤' }, '250ml', ['250ml', '350ml', '500ml']],
  [
    'figures for 100 ml',
    { title: '冰美式咖啡', default_weight_grams: 100 },
    '350ml',
    ['350ml', '450ml', '590ml'],
  ],
  [
    'a cup of its own size',
    { title: 'Iced LATTE', default_weight_grams: 473 },
    '473ml',
    ['350ml', '450ml', '590ml'],
  ],
  ['a standard food', { ...rice, default_weight_grams: 33.4 }, '33g', []],
  ["somebody's own food", { title: '米饭', source: 'custom', default_weight_grams: 33.4 }, '33.4g', []],
])('%s', (_, food, portion, presets) => {
  const profile = servingProfile(food);
  expect(portionText(profile)).toBe(portion);
  expect(profile.servingPresets.map(({ label }) => label)).toEqual(presets);
});
