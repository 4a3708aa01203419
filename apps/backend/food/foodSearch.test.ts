import { searchFoods } from './foodSearch';
import { foodsInText } from './foodsInText';
import { searchPackagedFoods } from './packagedFoods';

test.each([
  ['鸡蛋', '鸡蛋'],
  ['西红柿炒鸡蛋', '番茄炒蛋'],
  ['番茄 鸡蛋', '番茄炒蛋'],
  ['炒蛋 番茄', '番茄炒蛋'],
  ['奶', '牛奶'],
  ['拉面', '兰州牛肉面'],
  ['妈妈做的红烧肉', '红烧肉'],
  ['宫保鸡丁饭', '宫保鸡丁'],
  ['Pizza', '芝士披萨'],
])('who types %s finds %s first', (query, name) => {
  expect(searchFoods(query)[0]?.name).toBe(name);
});

test('a search that nothing answers stays empty', () => {
  expect(searchFoods('扳手')).toEqual([]);
  expect(searchFoods('  ')).toEqual([]);
  expect(searchFoods('牛肉', 3)).toHaveLength(3);
});

test.each([
  ['两个鸡蛋和一碗米饭', '鸡蛋 100, 米饭 150'],
  ['早餐吃了一杯豆浆、两根油条', '豆浆 300, 油条 120'],
  ['鸡蛋两个米饭一碗', '鸡蛋 100, 米饭 150'],
  ['200克鸡胸肉，西兰花150g', '鸡胸肉 200, 西兰花 150'],
  ['米饭，２个鸡蛋', '米饭 150, 鸡蛋 100'],
  ['三两米饭加红烧肉', '米饭 150, 红烧肉 160'],
  ['一碗半米饭', '米饭 225'],
  ['20个饺子', '饺子 440'],
  ['一斤草莓', '草莓 500'],
  ['吃了3块红烧肉', '红烧肉 80'],
  ['十二个小笼包', '小笼包 300'],
  ['三杯鸡 米饭', '三杯鸡 200, 米饭 150'],
  ['八宝粥 三明治', '八宝粥 300, 三明治 180'],
  ['一盘青椒鸡蛋面', '青椒 80, 鸡蛋面 600'],
  ['牛肉面加个卤蛋，喝了瓶可乐', '牛肉面 650, 卤蛋 50, 可乐 330'],
  ['999999公斤米饭', '米饭 10000'],
  ['没什么胃口', ''],
])('"%s" names %s', (text, foods) => {
  expect(
    foodsInText(text)
      .map(({ name, grams }) => `${name} ${grams}`)
      .join(', '),
  ).toBe(foods);
});

test('a text that can be read in many ways is read at once', () => {
  const start = performance.now();
  foodsInText(`怪${'吃了'.repeat(32)}怪`);
  expect(performance.now() - start).toBeLessThan(5000);
});

test('packaged foods are found by maker, product and kind', () => {
  const found = (text: string) => searchPackagedFoods(text).map(({ id }) => id);
  expect(found('岚牧')).toEqual(['pure-milk', 'low-fat-milk']);
  expect(found('薯片')[0]).toBe('potato-crisps');
  expect(found('螺蛳粉')).toContain('rice-noodle-pack');
  expect(found('扳手')).toEqual([]);
});
