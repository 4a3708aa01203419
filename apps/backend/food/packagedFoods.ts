/*
 * Turns a text table of packaged foods into objects, finds them by id and ranks them for a search.
 * allPackagedFoods parses the table on first use and keeps the result in a module variable, which
 * lookups and searches then share. Each row points to a food from foodTable, which lends its
 * picture, its names for searching and the nutrients that the row doesn't state. Searches rank
 * whole foods, while lookups and packagedFoodItem deal with one size of a food.
 */
import type { PackagedFoodItem } from '@velmora/client';
import { likenessTo } from './foodSearch';
import { findFood, type Food } from './foodTable';
import { nutrientsBy, type FoodNutrients, type NutrientKey } from './nutrients';
import { figuresOf } from './packageLabels';

export interface PackageSize {
  id: string;
  /** As printed: '250ml', '1L', '家庭装'. */
  label: string;
  /** Missing where the package tells no content. */
  value?: number;
  /**
   * Lowercase even where the label prints 'L', as readSize converts it.
   */
  unit?: 'g' | 'kg' | 'ml' | 'l';
  /** Only where the label states grams. */
  netWeightG?: number;
  /** What the packet calls a serving. */
  servingG?: number;
}

/** What it takes to offer a package to somebody who writes down a meal. */
export interface PackageFacts {
  /**
   * May be empty when name already holds the whole title, as entryOf does for added products.
   */
  brand: string;
  name: string;
  category: string;
  picture: string;
  /** What the label states, and what it leaves out as its kin has it. */
  per100g: FoodNutrients;
}

export interface PackagedFood extends PackageFacts {
  id: string;
  ingredientsText: string;
  sizes: PackageSize[];
  /** The food it is a kind of: it shares its picture and its meals. */
  kin: Food;
}

interface PackageOfSize {
  food: PackagedFood;
  size: PackageSize;
}

/**
 * Must keep the order of the figures at the end of a table row, since they are matched by
 * position: for pure-milk, 66 is calories and 107 is calciumMg. Moving a key here without moving
 * its column gives figures to the wrong nutrients.
 */
const labelKeys: NutrientKey[] = [
  'calories',
  'protein',
  'fat',
  'carbs',
  'sugar',
  'saturatedFat',
  'fiber',
  'sodiumMg',
  'calciumMg',
  'waterMl',
];

/**
 * Products of makers that don't exist, with the figures that such labels carry.
 * id | brand | name | category | kind of | ingredients | sizes | per 100 g: kcal, protein, fat, carbohydrates, sugar, saturated fat, fibre, sodium mg, calcium mg, water
 */
const PACKAGED_FOODS = `
pure-milk | 岚牧 | 纯牛奶 | 乳品 | milk | 生牛乳 | 250ml, 1L, 家庭装 | 66 3.3 3.8 4.9 4.9 2.5 0 58 107 87.5
low-fat-milk | 岚牧 | 低脂高钙牛奶 | 乳品 | milk | 生牛乳、乳矿物盐 | 250ml, 1L | 47 3.6 1.3 5.2 5.2 0.9 0 62 125 89
plain-yogurt | 暖野 | 原味风味发酵乳 | 乳品 | yogurt | 生牛乳、白砂糖、嗜热链球菌、保加利亚乳杆菌 | 100g, 180g, 1kg | 90 2.9 3.1 12.6 12 2 0 55 100 80.5
greek-style-yogurt | 暖野 | 希腊式浓缩酸奶 | 乳品 | greek-yogurt | 生牛乳、嗜热链球菌、保加利亚乳杆菌 | 135g, 400g | 95 8 5 4.5 4.2 3.2 0 45 130 81.5
drinking-yogurt | 小鹿渡 | 乳酸菌饮品 | 乳品 | yogurt | 水、白砂糖、脱脂乳粉、乳酸菌 | 100ml, 330ml | 66 1 0 15.5 15.2 0 0 20 30 83
cheese-stick | 小鹿渡 | 儿童奶酪棒 | 乳品 | cheese | 干酪、生牛乳、白砂糖、稀奶油 | 90g, 500g | 215 7.5 13.5 15.8 14.5 9 0 260 420 61
soy-drink | 禾湾 | 低糖豆奶 | 饮品 | soy-milk | 水、大豆、白砂糖 | 250ml, 1L | 48 3 1.6 5.4 4 0.3 0.4 35 15 89.5
oat-milk | 禾湾 | 燕麦奶 | 饮品 | soy-milk | 水、燕麦、菜籽油、食用盐 | 250ml, 1L | 50 1 1.6 7.8 3.8 0.2 0.8 42 60 89
cola-drink | 气泡岛 | 可乐味汽水 | 饮品 | cola | 水、白砂糖、二氧化碳、焦糖色 | 330ml, 500ml, 2l | 42 0 0 10.6 10.6 0 0 12 0 89.3
sugar-free-soda | 气泡岛 | 无糖白桃气泡水 | 饮品 | salted-lemon-soda | 水、赤藓糖醇、二氧化碳、食用香精 | 330ml, 480ml | 2 0 0 0.6 0 0 0 16 0 99
green-tea-drink | 半山亭 | 无糖茉莉花茶 | 饮品 | tea | 水、茉莉花茶、维生素C | 500ml, 900ml | 0 0 0 0 0 0 0 10 0 99.8
lemon-tea-drink | 半山亭 | 冰柠檬红茶 | 饮品 | lemon-tea | 水、白砂糖、红茶粉、浓缩柠檬汁 | 250ml, 500ml, 1L | 37 0 0 9.2 9.1 0 0 14 0 90.7
orange-drink | 橙渡 | NFC橙汁 | 饮品 | orange-juice | 橙汁 | 300ml, 900ml | 44 0.6 0 10.2 9 0 0.2 3 10 88.8
electrolyte-drink | 橙渡 | 电解质水 | 饮品 | water | 水、食用葡萄糖、柠檬酸钠、氯化钾 | 500ml | 11 0 0 2.7 2.6 0 0 46 0 97.2
latte-drink | 鹿角巷口 | 即饮拿铁 | 饮品 | latte | 生牛乳、水、咖啡粉、白砂糖 | 280ml | 56 1.8 1.9 8 7.6 1.3 0 45 55 87.8
beef-cup-noodles | 面力山 | 红烧牛肉味杯面 | 方便食品 | instant-noodle-soup | 小麦粉、棕榈油、酱包、蔬菜包 | 85g, 120g | 450 9 19.8 59 5 9.5 2.5 1950 20 5
rice-noodle-pack | 面力山 | 柳州风味螺蛳粉 | 方便食品 | luosifen | 米粉、酸笋、腐竹、花生、辣油、汤料 | 280g, 三连包 | 218 4.6 7.2 33.5 1.5 1.4 1.2 980 18 50
self-heating-rice | 饭点见 | 自热煲仔饭 | 方便食品 | claypot-rice | 大米、腊肠、蔬菜、酱油 | 245g | 195 5.5 5.8 30.2 2 2 1 520 15 57
frozen-dumplings | 饭点见 | 白菜猪肉水饺 | 速冻食品 | cabbage-dumplings | 小麦粉、大白菜、猪肉、葱、植物油 | 500g, 1kg, 2.5kg | 215 7.5 9.8 24 1.5 3.4 1.5 460 20 57
frozen-tangyuan | 饭点见 | 黑芝麻汤圆 | 速冻食品 | tangyuan | 糯米粉、黑芝麻、白砂糖、猪油 | 200g, 455g | 320 4.8 13.2 45.5 14 4.6 1.6 25 55 35.5
eight-treasure-can | 拾谷里 | 桂圆八宝粥 | 方便食品 | eight-treasure-congee | 水、白砂糖、糯米、红豆、桂圆、花生 | 360g | 72 1.6 0.6 14.8 6.5 0.1 1.1 15 8 82.5
instant-oats | 拾谷里 | 即食燕麦片 | 谷物 | oats | 燕麦 | 35g, 600g, 1kg | 378 13 7.2 66 1.2 1.3 10 5 50 10
granola | 拾谷里 | 酸奶果粒麦片 | 谷物 | yogurt-bowl | 燕麦、酸奶果粒、草莓干、坚果、白砂糖 | 50g, 400g, 量贩装 | 430 9.5 13.5 68.5 21 5 7.5 120 70 6
sliced-toast | 麦屿 | 北海道风味吐司 | 烘焙 | toast | 小麦粉、鸡蛋、白砂糖、黄油、酵母 | 180g, 400g | 290 8.6 6.5 49.5 9 3.2 2 370 35 33.5
wheat-toast | 麦屿 | 全麦面包 | 烘焙 | whole-wheat-bread | 全麦粉、小麦粉、酵母、食用盐 | 240g, 400g | 246 11 3.2 44 3 0.7 6.5 380 50 39
mini-cakes | 麦屿 | 鲜蛋小蛋糕 | 烘焙 | chiffon-cake | 鸡蛋、小麦粉、白砂糖、植物油 | 30g, 480g | 405 7 19.5 50.5 26 4.2 0.8 210 30 21
soda-crackers | 卷云坊 | 葱香苏打饼干 | 零食 | biscuit | 小麦粉、植物油、葱、食用盐 | 100g, 400g | 470 9 19.5 64 3 8.5 2.6 640 30 4.5
potato-crisps | 浪小咸 | 原味薯片 | 零食 | potato-chips | 马铃薯、植物油、食用盐 | 40g, 75g, 135g, 分享装 | 545 6.2 34.5 52 1.5 13 3.8 480 20 2.5
seaweed-snack | 浪小咸 | 烤海苔 | 零食 | dried-seaweed | 紫菜、芝麻油、食用盐 | 4.5g, 30g | 422 31 22 36 2 3.5 22 1150 220 4
spicy-strips | 浪小咸 | 香辣面筋 | 零食 | spicy-potatoes | 小麦粉、植物油、辣椒、食用盐 | 65g, 106g | 395 9.5 19 46.5 16 3 2.6 2380 25 18
daily-nuts | 山有果 | 每日混合坚果 | 零食 | almond | 核桃仁、巴旦木、腰果、蓝莓干、蔓越莓干 | 25g, 750g | 538 14.5 37 41 20 4.5 7 60 90 4
beef-jerky | 山有果 | 风干牛肉干 | 零食 | soy-beef | 牛肉、酱油、白砂糖、香辛料 | 50g, 250g | 325 42 9.5 18 14 3.8 0 1480 25 24
dried-tofu-snack | 山有果 | 五香豆干 | 零食 | dried-tofu | 大豆、酱油、香辛料 | 95g, 500g | 215 17 12.5 8.8 4 2.1 1.5 890 250 58
ready-chicken-breast | 轻一点 | 即食鸡胸肉 | 肉制品 | chicken-breast | 鸡胸肉、食用盐、黑胡椒 | 100g | 118 23.5 1.6 2.2 1 0.5 0 520 8 70.5
protein-bar | 轻一点 | 花生味蛋白棒 | 零食 | chocolate | 大豆蛋白、花生、麦芽糖醇、可可脂 | 35g, 420g | 405 30 14.5 40 4 5.5 9 230 110 11
dark-chocolate | 可可码头 | 72%黑巧克力 | 零食 | chocolate | 可可液块、可可脂、白砂糖 | 40g, 100g | 575 8.5 43 45.5 27 26 10.5 15 60 1
fruit-jelly | 可可码头 | 蜜桔果冻 | 零食 | orange | 水、蜜桔、白砂糖、卡拉胶 | 90g, 200g | 68 0.1 0 16.8 15.5 0 0.5 45 6 82.8
ice-cream-bar | 雪团子 | 香草脆皮雪糕 | 冷饮 | ice-cream | 水、生牛乳、白砂糖、巧克力涂层 | 70g, 六支装 | 270 3.5 17.5 24.6 21 11 0.5 65 95 53.5`;

/**
 * Splits a printed size into amount and unit: '1L' gives value 1 and unit 'l', and '180g' gets
 * netWeightG 180 as well. The pattern has to cover the whole label, so words such as '家庭装' leave
 * only id and label.
 */
export function readSize(id: string, label: string): PackageSize {
  const [, amount, unit] = /^([\d.]+)(kg|g|ml|L)$/.exec(label) ?? [];
  if (!amount) return { id, label };
  const value = Number(amount);
  return {
    id,
    label,
    value,
    unit: unit!.toLowerCase() as PackageSize['unit'],
    ...(unit === 'g' && { netWeightG: value }),
  };
}

/**
 * The same array is handed to each caller, so nobody may sort or change it in place.
 */
let table: PackagedFood[] | undefined;

export function allPackagedFoods(): PackagedFood[] {
  table ??= PACKAGED_FOODS.split('\n')
    .filter(Boolean)
    .map((line) => {
      // The separator includes its spaces, so a cell that loses them runs into its neighbour and
      // shifts the rest.
      const [
        id = '',
        brand = '',
        name = '',
        category = '',
        kin = '',
        ingredientsText = '',
        sizes = '',
        label = '',
      ] = line.split(' | ');
      // A nutrient outside labelKeys gets index -1 and so undefined, and ?? then takes the figure
      // of the kin. A stated 0 stays 0, which || would replace.
      const amounts = label.split(' ').map(Number);
      // Rests on the row naming a food that findFood knows; without one, reading similar.picture
      // below would throw and no table would be built.
      const similar = findFood(kin)!;
      // Sizes are numbered from 1 in the order of the row, so the 75g of potato-crisps is
      // 'potato-crisps-2'. Corrections are stored under these ids, so a new size belongs at the
      // end of its list.
      return {
        id,
        brand,
        name,
        category,
        ingredientsText,
        sizes: sizes.split(', ').map((size, index) => readSize(`${id}-${index + 1}`, size)),
        per100g: nutrientsBy((key) => amounts[labelKeys.indexOf(key)] ?? similar.per100g[key]),
        picture: `/pictures/${similar.picture}`,
        kin: similar,
      };
    });
  return table;
}

/** By the id of one of its sizes, or by its own, which stands for the first size. */
export function findPackagedFood(id: string): PackageOfSize | undefined {
  for (const food of allPackagedFoods()) {
    // Asked for 'pure-milk', this returns the size whose id is 'pure-milk-1'. findProduct goes on
    // with that size id, and so finds a stored correction under either name.
    const size = food.id === id ? food.sizes[0] : food.sizes.find((one) => one.id === id);
    if (size) return { food, size };
  }
  return undefined;
}

/** As the app knows packaged foods. */
export function packagedFoodItem({ food, size }: PackageOfSize): PackagedFoodItem {
  // The id is that of the size, so two sizes of one food are separate items. Without a weight in
  // grams, net_weight_g is 0.
  return {
    id: size.id,
    brand: food.brand,
    product_name: food.name,
    display_name: `${food.brand} ${food.name}`,
    spec_text: size.label,
    package_category: food.category,
    ingredients_text: food.ingredientsText,
    net_weight_g: size.netWeightG ?? 0,
    nutrition_basis_unit: 'per_100g',
    review_status: 'approved',
    source_image_urls: [food.picture],
    ...figuresOf(food.per100g),
  };
}

/** How well a package answers a search, by brand, product name, category or what it is a kind of; 0 when it doesn't. */
export function packageSearch(text: string) {
  // The name below is stripped in the same way, so '岚牧 纯牛奶' matches brand and name joined without
  // a space.
  const query = text.replace(/\s+/g, '').toLowerCase();
  // Prepared once per query, as the returned function runs for each package.
  const likeness = likenessTo(query);
  return (full: string, category = '', kin: string[] = []) => {
    // Each string includes '', so without this stop an empty query would match everything.
    if (!query) return 0;
    const name = full.replace(/\s+/g, '').toLowerCase();
    // Scores above 3 and up to 4, more the larger the share of the name that the query covers:
    // '牛奶' in '岚牧纯牛奶' gives 3 + 2/5 = 3.4. That keeps it ahead of the fixed 2 and 1 below.
    if (name.includes(query)) return 3 + query.length / name.length;
    // Names of the kin have to equal the query in full; a part of one isn't enough.
    if (kin.includes(query)) return 2;
    if (category === query) return 1;
    const alike = likeness(name);
    // Resemblance is tried last, and below 0.4 it counts as no answer.
    return alike >= 0.4 ? alike : 0;
  };
}

/** Best answers first. */
export function rankedPackages(text: string) {
  const rankOf = packageSearch(text);
  // map makes a new array, so the sort leaves the shared table in its order. Equal ranks keep the
  // order of the table.
  return allPackagedFoods()
    .map((food) => ({ food, rank: rankOf(food.brand + food.name, food.category, namesOf(food.kin)) }))
    .filter(({ rank }) => rank > 0)
    .sort((a, b) => b.rank - a.rank);
}

export const namesOf = ({ name, otherNames, similarNames }: Food) => [name, ...otherNames, ...similarNames];

/**
 * The limit counts foods, not sizes, and cuts after ranking, so the best remain.
 */
export const searchPackagedFoods = (text: string, limit = 20) =>
  rankedPackages(text)
    .slice(0, limit)
    .map(({ food }) => food);
