/*
 * Holds the demo town as plain data: dining locations with their sites and canteens, restaurants,
 * and dishes made at home. Windows and restaurants are written as text tables, one row to a line
 * with columns split by " | ", and dishes as a key, a blank and a price, joined by commas.
 * searchPlaces reads the places from here and numbers them in the order they stand, restaurants
 * first, so a restaurant added to the table shifts the poi ids of all canteens.
 */
import type { DiningLocationType } from '@velmora/client';

/**
 * A campus or other part of a location. Its address and position serve all its canteens: 第一食堂 and
 * 桃李食堂 both appear at 青梧路 220 号 and at the same point on the map.
 */
interface TownSite {
  /**
   * Extends the id of its location, as yunxi-lake does yunxi.
   */
  id: string;
  /**
   * Shown in brackets after the address in search results, as in 青梧路 220 号（湖畔校区）, so a search for
   * the campus finds its canteens too.
   */
  name: string;
  address: string;
  /** Latitude and longitude. */
  at: [number, number];
  /**
   * Their order counts in the search, where poi ids follow it.
   */
  canteens: TownCanteen[];
}

/**
 * A canteen with its windows as a text table. The table starts with a line break, so whoever
 * splits it into rows has to trim it first. The floor is repeated in each row, and a price belongs
 * to the window and not to the dish: braised-chicken-rice costs 17 at one canteen and 16 at
 * another.
 */
export interface TownCanteen {
  /**
   * Window ids build on this one: the library tests expect yunxi-lake-1-w1 for the first row of
   * yunxi-lake-1 and yunxi-lake-1-w4 for its fourth. Putting a row in between would therefore move
   * the ids of the windows after it, so new ones belong at the end.
   */
  id: string;
  /**
   * Without the location's name, because searchPlaces puts that in front: 云溪大学 and 第一食堂 become
   * 云溪大学第一食堂.
   */
  name: string;
  /** floor | window | what it serves, as in the food table, with its price in yuan */
  windows: string;
}

/**
 * The top of the tree: a university, company or community that owns one or more sites.
 */
interface TownLocation {
  id: string;
  /**
   * Becomes the first part of a canteen's name in search results, so typing the owner finds all
   * its canteens.
   */
  name: string;
  type: DiningLocationType;
  /**
   * Kept here and not with the site, so all sites of a location share it; 湖畔校区 and 北校区 both count
   * as 杨浦区. It is searched along with name and address.
   */
  district: string;
  sites: TownSite[];
}

/**
 * Spread into each place that searchPlaces finds, with the city also given as promptCity. The
 * tables themselves name no city, so all their places lie in this one.
 */
export const CITY = { province: '上海市', city: '上海市' };

/** Where people of the demo data study, work and live, and what they are served there. */
export const LOCATIONS: TownLocation[] = [
  {
    id: 'yunxi',
    name: '云溪大学',
    type: 'university',
    district: '杨浦区',
    sites: [
      {
        id: 'yunxi-lake',
        name: '湖畔校区',
        address: '青梧路 220 号',
        at: [31.30312, 121.49847],
        canteens: [
          {
            id: 'yunxi-lake-1',
            name: '第一食堂',
            windows: `
一层 | 盖浇饭窗口 | tomato-egg-topped-rice 10, beef-topped-rice 15, shredded-pork-topped-rice 13
一层 | 家常小炒窗口 | pepper-pork-strips 9, mapo-tofu 6, shredded-potato 4, garlic-broccoli 5
一层 | 粥点窗口 | millet-congee 2, vegetable-bun 2, tea-egg 2, tofu-pudding 3
二层 | 热干面窗口 | hot-dry-noodles 8, beef-rice-noodles 14
二层 | 12号窗口 | teriyaki-chicken-rice 16, curry-chicken-rice 15, gyudon 17`,
          },
          {
            id: 'yunxi-lake-2',
            name: '桃李食堂',
            windows: `
一层 | 黄焖鸡窗口 | braised-chicken-rice 17, braised-pork-rice 15, steamed-egg 4
一层 | 轻食窗口 | chicken-salad 16, shrimp-grain-bowl 19, tuna-salad 17
二层 | 麻辣烫窗口 | spicy-hotpot-bowl 18, maocai 17, hot-sour-noodles 11`,
          },
        ],
      },
      {
        id: 'yunxi-north',
        name: '北校区',
        address: '临江街 301 号',
        at: [31.31184, 121.51233],
        canteens: [
          {
            id: 'yunxi-north-1',
            name: '北苑食堂',
            windows: `
一层 | 面食窗口 | tomato-egg-noodles 9, knife-cut-noodles 12, zhajiang-noodles 11
一层 | 水饺窗口 | cabbage-dumplings 12, chive-egg-dumplings 11, wonton-soup 10
二层 | 清真窗口 | lanzhou-noodles 13, big-plate-chicken 22, pilaf 18`,
          },
        ],
      },
    ],
  },
  {
    id: 'nanyu',
    name: '南屿理工大学',
    type: 'university',
    district: '徐汇区',
    sites: [
      {
        id: 'nanyu-main',
        name: '大学城校区',
        address: '南屿路 88 号',
        at: [31.27563, 121.48921],
        canteens: [
          {
            id: 'nanyu-main-1',
            name: '第二饭堂',
            windows: `
一层 | 烧腊窗口 | char-siu-rice 16, roast-duck-rice 18, white-cut-chicken 15
一层 | 鸡腿饭窗口 | orleans-chicken-leg 9, pork-trotter-rice 17
二层 | 炒粉窗口 | beef-chow-fun 14, fried-rice-noodles 11, egg-fried-rice 9
二层 | 糖水窗口 | mung-bean-soup 4, white-fungus-soup 5, red-bean-soup 4`,
          },
          {
            id: 'nanyu-main-2',
            name: '风味餐厅',
            windows: `
一层 | 煲仔饭窗口 | claypot-rice 18, steamed-ribs 14, braised-chicken-rice 16
一层 | 石锅拌饭窗口 | bibimbap 17, tteokbokki 12, grilled-meat-rice 16
二层 | 自选窗口 | tomato-eggs 5, kung-pao-chicken 9, stir-fried-greens 3, home-style-tofu 6`,
          },
        ],
      },
    ],
  },
  {
    id: 'star-bridge',
    name: '星桥科技园',
    type: 'company',
    district: '浦东新区',
    sites: [
      {
        id: 'star-bridge-east',
        name: '东区',
        address: '星桥路 500 号',
        at: [31.27914, 121.53418],
        canteens: [
          {
            id: 'star-bridge-east-1',
            name: 'A 座员工食堂',
            windows: `
B1 | 健康餐窗口 | pan-fried-chicken-breast 18, steamed-bass 26, quinoa-salad 24, mixed-grain-rice 3, shrimp-grain-bowl 26
B1 | 川湘窗口 | twice-cooked-pork 16, boiled-fish 22, hunan-pork 17
一层 | 面档 | beef-noodle-soup 22, dandan-noodles 16, wonton-soup 14
一层 | 咖啡角 | latte 12, whole-wheat-sandwich 18, yogurt-bowl 16`,
          },
        ],
      },
    ],
  },
  {
    id: 'osmanthus',
    name: '桂花里社区',
    type: 'community',
    district: '杨浦区',
    sites: [
      {
        id: 'osmanthus-south',
        name: '南园',
        address: '桂花里 12 号',
        at: [31.29121, 121.52607],
        canteens: [
          {
            id: 'osmanthus-south-1',
            name: '长者食堂',
            windows: `
一层 | 软烂窗口 | steamed-egg 4, lion-head 9, stir-fried-pumpkin 5, napa-in-broth 6
一层 | 汤面窗口 | plain-noodle-soup 7, pork-noodle-soup 10, chicken-noodle-soup 11
一层 | 炖汤窗口 | winter-melon-rib-soup 9, crucian-tofu-soup 11, corn-rib-soup 10
一层 | 早点窗口 | rice-congee 2, pork-bun 3, soy-milk 2, flower-roll 2`,
          },
        ],
      },
    ],
  },
];

/** name | address | district | latitude longitude | dishes with their prices */
export const RESTAURANTS = `
阿禾砂锅档 | 青梧路 18 号 | 杨浦区 | 31.29745 121.50931 | claypot-rice 26, steamed-ribs 32, mushroom-chicken 34
老巷小馆 | 临江街 9 号 | 杨浦区 | 31.31241 121.49012 | tomato-brisket-rice 28, mapo-tofu 18, pepper-pork-strips 26
绿野轻食 | 青梧路 66 号 | 杨浦区 | 31.30498 121.50738 | shrimp-grain-bowl 36, tofu-grain-bowl 30, quinoa-salad 34, poke-bowl 46
渝巷小面 | 临江街 47 号 | 杨浦区 | 31.31302 121.50141 | chongqing-noodles 16, hot-sour-noodles 14, red-oil-wonton 18
秦川面庄 | 槐树街 21 号 | 杨浦区 | 31.31067 121.52319 | lanzhou-noodles 18, biangbiang-noodles 20, roujiamo 12
海盐寿司 | 星桥路 128 号 | 浦东新区 | 31.28402 121.54011 | sushi 42, udon 32, rice-ball 12, pan-fried-salmon 58
蒸鲜居 | 临江街 156 号 | 杨浦区 | 31.31388 121.53406 | steamed-bass 58, garlic-scallops 48, boiled-shrimp 52
糯米团早点铺 | 桂花里 3 号 | 杨浦区 | 31.29644 121.51894 | ci-fan 8, soup-dumplings 22, tofu-pudding 6
四季饺子馆 | 槐树街 88 号 | 杨浦区 | 31.30421 121.53022 | cabbage-dumplings 24, shrimp-dumplings-boiled 32, smashed-cucumber 12
粤来茶餐厅 | 南屿路 35 号 | 徐汇区 | 31.28215 121.48103 | beef-chow-fun 30, har-gow 26, wonton-noodles 28
椒香川菜 | 星桥路 77 号 | 浦东新区 | 31.27203 121.52486 | boiled-fish 68, kung-pao-chicken 36, dry-fried-beans 26
小炉火锅 | 南屿路 160 号 | 徐汇区 | 31.27118 121.50177 | spicy-hotpot 88, mutton-hotpot 98
首尔灶台 | 青梧路 143 号 | 杨浦区 | 31.29012 121.49934 | bibimbap 32, gimbap 20, tteokbokki 28
南洋厨房 | 梧桐弄 6 号 | 徐汇区 | 31.28934 121.48514 | hainan-chicken-rice 34, curry-beef-rice 36, pineapple-fried-rice 30
麦田汉堡 | 星桥路 9 号 | 浦东新区 | 31.28473 121.51702 | beef-burger 38, chicken-wrap 28, french-fries 14, chicken-burger 32
滇味米线 | 梧桐弄 31 号 | 徐汇区 | 31.28307 121.49376 | crossing-bridge-noodles 28, beef-rice-noodles 24
湘里人家 | 南屿路 212 号 | 徐汇区 | 31.27036 121.51302 | hunan-pork 42, chili-fish-head 68, hand-torn-cabbage 22
金陵鸭铺 | 槐树街 5 号 | 杨浦区 | 31.29785 121.53987 | duck-blood-noodles 18, salted-duck 38
素心斋 | 梧桐弄 58 号 | 徐汇区 | 31.29716 121.48262 | mushroom-tofu-rice 28, vegetable-noodles 22, home-style-tofu 28, mushroom-greens 22
慢慢咖啡 | 星桥路 31 号 | 浦东新区 | 31.27831 121.50983 | whole-wheat-sandwich 32, latte 24, yogurt-bowl 30`;

/** Made at home: they have no place. */
export const HOMEMADE = `cola-wings tomato-brisket shrimp-broccoli oatmeal pumpkin-congee beef-and-eggs loofah-edamame century-egg-tofu`;
