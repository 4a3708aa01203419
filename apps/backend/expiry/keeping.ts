/*
 * Tells how long a food usually keeps, where it is stored and under which category it is listed.
 * `AT_HOME` is a text table that is parsed once on loading into `foodsAtHome`; `keepingOf` looks
 * there first and falls back to the values for the food's group in `PLACES`. The parsed rows also
 * serve as the stock from which picture recognition draws.
 */
import type { FoodStorage } from '@velmora/client';
import type { Food, FoodGroup } from '../food/foodTable';

export interface Keeping {
  category: string;
  /** So long it usually keeps. */
  days: number;
  storage: FoodStorage;
}

/** Food as it lies in people's kitchens: id, category, days, place, and how much of it there mostly is. */
const AT_HOME = `
milk 乳制品 7 refrigerated 1盒
yogurt 乳制品 14 refrigerated 4杯
cheese 乳制品 30 refrigerated 1袋
egg 蛋类 21 refrigerated 10个
tofu 豆制品 4 refrigerated 1块
silken-tofu 豆制品 4 refrigerated 1盒
dried-tofu 豆制品 7 refrigerated 1袋
tomato 蔬菜 6 refrigerated 4个
cucumber 蔬菜 5 refrigerated 3根
lettuce 蔬菜 3 refrigerated 1棵
spinach 蔬菜 3 refrigerated 1把
broccoli 蔬菜 5 refrigerated 1颗
carrot 蔬菜 14 refrigerated 3根
shiitake 蔬菜 5 refrigerated 1盒
scallion 蔬菜 7 refrigerated 1把
garlic 蔬菜 60 room_temp 3头
ginger 蔬菜 30 room_temp 1块
potato 蔬菜 21 room_temp 4个
onion 蔬菜 30 room_temp 3个
napa-cabbage 蔬菜 7 refrigerated 1颗
apple 水果 14 refrigerated 5个
banana 水果 4 room_temp 1把
strawberry 水果 2 refrigerated 1盒
blueberry 水果 6 refrigerated 1盒
grapes 水果 5 refrigerated 1串
orange 水果 14 room_temp 6个
lean-pork 肉类 2 refrigerated 1盒
chicken-breast 肉类 60 frozen 3块
lean-beef 肉类 2 refrigerated 1盒
salmon 海鲜 30 frozen 2块
shrimp 海鲜 60 frozen 1袋
toast 面包 5 room_temp 1袋
cooked-rice 剩菜 1 refrigerated 1碗
rice 主食 180 room_temp 1袋
flour 主食 180 room_temp 1袋
dried-noodles 主食 180 room_temp 1把
oats 主食 180 room_temp 1袋
instant-noodles 主食 150 room_temp 5包
soy-milk 饮料 2 refrigerated 1瓶
pickled-mustard 其他 60 room_temp 2包
tinned-peaches 其他 365 room_temp 1罐
luncheon-meat 其他 365 room_temp 1罐
sweet-potato 主食 21 room_temp 5个
pumpkin 蔬菜 30 room_temp 1个
radish 蔬菜 14 refrigerated 2根
ice-cream 零食 90 frozen 1盒
ham-sausage 熟食 30 refrigerated 1包
bacon 熟食 30 refrigerated 1包
cured-pork 熟食 90 refrigerated 1块
cured-sausage 熟食 90 refrigerated 1袋
cream-cake 面包 2 refrigerated 1块
`;

/**
 * Values for foods without a row of their own. The `Record` type makes the compiler ask for an
 * entry when a group is added.
 */
const PLACES: Record<FoodGroup, Keeping> = {
  staple: { category: '主食', days: 2, storage: 'refrigerated' },
  protein: { category: '熟食', days: 2, storage: 'refrigerated' },
  vegetable: { category: '蔬菜', days: 4, storage: 'refrigerated' },
  fruit: { category: '水果', days: 5, storage: 'refrigerated' },
  dairy: { category: '乳制品', days: 7, storage: 'refrigerated' },
  beverage: { category: '饮料', days: 30, storage: 'room_temp' },
  soup: { category: '剩菜', days: 1, storage: 'refrigerated' },
  snack: { category: '零食', days: 30, storage: 'room_temp' },
  meal: { category: '剩菜', days: 1, storage: 'refrigerated' },
  other: { category: '调味品', days: 180, storage: 'room_temp' },
};

/**
 * `trim` drops the line breaks at both ends, which would otherwise become rows without an id.
 * Recognition picks by position and by the number of rows, so adding or moving one changes what a
 * given picture shows.
 */
export const foodsAtHome = AT_HOME.trim()
  .split('\n')
  .map((row) => {
    // One space parts the five columns, so no value may contain a space. The place is cast and not
    // checked, so it has to be spelt as `FoodStorage` has it.
    const [id = '', category = '', days, storage, quantity = ''] = row.split(' ');
    return { id, category, days: Number(days), storage: storage as FoodStorage, quantity };
  });

/**
 * A vegetable with ingredients is a cooked dish and keeps like a meal, 1 day instead of the 4 of
 * its group.
 */
export const keepingOf = (food: Food): Keeping =>
  foodsAtHome.find(({ id }) => id === food.id) ??
  PLACES[food.group === 'vegetable' && food.ingredients ? 'meal' : food.group];
