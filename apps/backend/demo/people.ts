/*
 * Holds the fixed cast of the demo as plain data: profile texts, body measures, eating habits and
 * training times. fillDemoData signs up one account per key, and the diaries of others are then
 * written from the habits. Of a meal's dishes one line is picked by the day: for bento's breakfast
 * on 2026-03-01 it is the second of three, 'oatmeal, blueberry 60', eaten at 06:40. Trainings
 * follow the weekday instead, so bento has none on that Sunday. The demo account itself stands
 * apart from the cast, with profile texts but no habits.
 */
import type { HealthProfileChanges, MealType } from '@velmora/client';

/** Who somebody is, and how they live. */
export interface DemoPerson {
  /**
   * Also part of the seed for this person's diary, together with the day. Another nickname
   * therefore changes which meals are left out on days lived from then on. An account that already
   * exists keeps its old nickname, because fillDemoData passes over people it finds.
   */
  nickname: string;
  /**
   * Copied to the account at sign-up, like the nickname and the cover, so a new text shows only
   * where the person has yet to be signed up.
   */
  motto: string;
  /** At the top of their page; not everybody has chosen one. */
  cover_image?: string;
  /** What they have told the app about themselves. */
  body: Pick<
    HealthProfileChanges,
    'gender' | 'birthday' | 'height' | 'weight' | 'activity_level' | 'diet_goal'
  >;
  /**
   * Not among the fields handed over at sign-up, so it has to be read from here rather than from
   * the account. Several people share a city, and it can't serve to tell them apart: shoe, pepper,
   * books, basketball and sunflower all live in 上海. They are also the ones with a canteenOf.
   */
  city: string;
  /** The university, company or neighbourhood whose canteen they know. */
  canteenOf?: string;
  /** When they have each meal, and what they like then, as on the menu. */
  eats: Partial<Record<MealType, [time: string, ...dishes: string[]]>>;
  /** On which weekdays (Sunday is 0), when, and what. */
  trains: [weekdays: number[], time: string, exercise: string][];
  /** The share of their meals that they write down. */
  diligence: number;
}

/** Whoever the demo account can meet. The key is also the name of the portrait. */
export const people = {
  bento: {
    nickname: '阿月的便当',
    motto: '六点起床，给自己和先生带两份午饭',
    body: {
      gender: 'female',
      birthday: '1988-09-12',
      height: 162,
      weight: 54.5,
      activity_level: 'light',
      diet_goal: 'maintain',
    },
    city: '杭州',
    eats: {
      breakfast: ['06:40', 'corn, egg 50, milk', 'oatmeal, blueberry 60', 'purple-potato, egg, soy-milk'],
      lunch: [
        '12:10',
        'cooked-rice 130, pan-fried-salmon 120, asparagus-fried 150',
        'mixed-grain-rice 150, shrimp-eggs 150, garlic-broccoli 150',
        'cooked-rice 130, cola-wings 140, blanched-choy-sum 150',
        'cooked-rice 130, black-pepper-beef 150, lotus-pond-stir-fry 150',
      ],
      dinner: [
        '18:30',
        'cooked-rice 100, steamed-bass, stir-fried-greens 180',
        'cooked-rice 100, tomato-brisket 220, oyster-lettuce 160',
        'millet-congee, cucumber-eggs 180, wood-ear-salad 120',
      ],
    },
    trains: [[[2, 4], '20:00', '瑜伽40分钟']],
    diligence: 1,
  },
  shoe: {
    nickname: '大川在跑步',
    motto: '备战第三个全马，碳水一口不能少',
    cover_image: '/pictures/cover-shoe.webp',
    body: {
      gender: 'male',
      birthday: '1991-03-05',
      height: 178,
      weight: 68.2,
      activity_level: 'very_active',
      diet_goal: 'maintain',
    },
    city: '上海',
    canteenOf: '星桥科技园',
    eats: {
      breakfast: ['07:40', 'whole-wheat-bread 120, egg 100, banana, milk', 'oatmeal, banana, egg 100'],
      lunch: [
        '12:00',
        'cooked-rice 250, beef-potato-stew 250, stir-fried-greens 180',
        'lanzhou-noodles, soy-beef 80',
        'spaghetti-bolognese, vegetable-salad',
      ],
      afternoon_snack: ['16:00', 'banana, yogurt', 'sweet-potato', 'raisins, walnut'],
      dinner: [
        '19:20',
        'cooked-rice 250, pan-fried-chicken-breast, garlic-broccoli 200',
        'tomato-egg-noodles 600, egg 50',
        'cooked-rice 220, steamed-bass, shredded-potato 180',
      ],
    },
    trains: [
      [[1, 3, 5], '06:10', '跑步60分钟'],
      [[0], '06:30', '跑步150分钟'],
      [[2], '20:30', '力量训练30分钟'],
    ],
    diligence: 0.97,
  },
  moon: {
    nickname: '夜班护士小林',
    motto: '下夜班先睡觉，再好好吃早饭',
    cover_image: '/pictures/cover-moon.webp',
    body: {
      gender: 'female',
      birthday: '1995-11-23',
      height: 163,
      weight: 56.8,
      activity_level: 'active',
      diet_goal: 'fat_loss',
    },
    city: '南京',
    eats: {
      breakfast: [
        '09:10',
        'duck-blood-noodles',
        'soy-milk, vegetable-bun, tea-egg',
        'soup-dumplings 160, soy-milk',
      ],
      lunch: [
        '14:20',
        'cooked-rice 130, salted-duck 120, vinegar-cabbage 180',
        'wonton-soup, smashed-cucumber 120',
      ],
      dinner: ['19:00', 'cooked-rice 120, tomato-eggs 200, stir-fried-spinach 150', 'chicken-salad, corn'],
      evening_snack: ['21:40', 'yogurt, blueberry 60', 'oden 250', 'apple'],
    },
    trains: [[[3, 6], '17:30', '快走45分钟']],
    diligence: 0.7,
  },
  pepper: {
    nickname: '重庆胃在上海',
    motto: '想念火锅，但血脂不同意',
    body: {
      gender: 'male',
      birthday: '1989-06-30',
      height: 172,
      weight: 76.4,
      activity_level: 'sedentary',
      diet_goal: 'fat_loss',
    },
    city: '上海',
    canteenOf: '星桥科技园',
    eats: {
      breakfast: ['08:50', 'chongqing-noodles', 'pork-bun, soy-milk'],
      lunch: [
        '12:30',
        'cooked-rice 200, kung-pao-chicken 200, dry-fried-beans 150',
        'cooked-rice 200, mapo-tofu 220, stir-fried-sprouts 150',
        'spicy-hotpot-bowl',
      ],
      dinner: [
        '19:40',
        'maocai, cooked-rice 150',
        'cooked-rice 150, boiled-fish 300, smashed-cucumber 120',
        'hot-sour-noodles, plum-drink',
      ],
    },
    trains: [[[6], '15:00', '羽毛球60分钟']],
    diligence: 0.75,
  },
  herb: {
    nickname: '青禾素食',
    motto: '吃素第七年，豆腐有一百种做法',
    body: {
      gender: 'female',
      birthday: '1986-04-08',
      height: 165,
      weight: 52.3,
      activity_level: 'moderate',
      diet_goal: 'maintain',
    },
    city: '昆明',
    eats: {
      breakfast: ['07:30', 'purple-rice-congee, vegetable-bun', 'soy-milk, corn-bun 80, walnut'],
      lunch: [
        '12:00',
        'mixed-grain-rice 180, home-style-tofu 220, mushroom-greens 180',
        'quinoa-salad, mushroom-soup',
        'cooked-rice 150, braised-tofu-skin 150, di-san-xian 180',
      ],
      dinner: [
        '18:00',
        'pumpkin-congee, kelp-salad 120, edamame 100',
        'buckwheat-noodles, okra-blanched 120',
      ],
    },
    trains: [[[0, 1, 3, 5], '07:00', '瑜伽30分钟']],
    diligence: 0.9,
  },
  rabbit: {
    nickname: '糖糖妈妈',
    motto: '左手辅食，右手减脂餐',
    body: {
      gender: 'female',
      birthday: '1992-12-01',
      height: 158,
      weight: 60.1,
      activity_level: 'light',
      diet_goal: 'fat_loss',
    },
    city: '苏州',
    eats: {
      breakfast: ['07:20', 'steamed-egg, millet-congee', 'whole-wheat-bread 40, egg, milk'],
      lunch: ['11:40', 'shrimp-grain-bowl', 'cooked-rice 100, steamed-ribs 150, blanched-choy-sum 180'],
      afternoon_snack: ['15:30', 'strawberry 150', 'mandarin', 'yogurt'],
      dinner: [
        '17:50',
        'cooked-rice 80, shrimp-broccoli 200, seaweed-egg-soup',
        'tuna-salad, sweet-potato 150',
      ],
    },
    trains: [[[1, 4], '21:00', '普拉提30分钟']],
    diligence: 0.8,
  },
  muscle: {
    nickname: '阿凯吃五顿',
    motto: '增肌期第四个月，鸡蛋自由',
    body: {
      gender: 'male',
      birthday: '1997-08-17',
      height: 181,
      weight: 78.6,
      activity_level: 'active',
      diet_goal: 'muscle_gain',
    },
    city: '深圳',
    eats: {
      breakfast: ['07:50', 'egg 200, oatmeal, banana', 'scrambled-eggs 200, whole-wheat-bread 120, milk'],
      morning_snack: ['10:20', 'whey-protein, milk', 'greek-yogurt, almond'],
      lunch: [
        '12:40',
        'cooked-rice 300, pan-fried-chicken-breast 250, garlic-broccoli 200',
        'cooked-rice 300, black-pepper-beef 250, blanched-choy-sum 200',
      ],
      afternoon_snack: ['16:30', 'sweet-potato, whey-protein', 'banana, peanut-butter'],
      dinner: [
        '20:10',
        'steak 250, potato 250, vegetable-salad',
        'cooked-rice 280, beef-and-eggs 250, oyster-lettuce',
      ],
    },
    trains: [[[1, 2, 4, 5], '18:40', '力量训练70分钟']],
    diligence: 0.6,
  },
  books: {
    nickname: '小鱼还在读研',
    motto: '食堂二楼常驻，一天三十块吃得健康',
    body: {
      gender: 'female',
      birthday: '2001-02-14',
      height: 160,
      weight: 51.2,
      activity_level: 'light',
      diet_goal: 'none',
    },
    city: '上海',
    canteenOf: '云溪大学',
    eats: {
      breakfast: ['08:30', 'hot-dry-noodles 300, soy-milk', 'tofu-pudding, youtiao'],
      lunch: [
        '11:50',
        'cooked-rice 150, tomato-eggs 180, pepper-pork-strips 150',
        'cooked-rice 150, fish-fragrant-eggplant 180, hand-torn-cabbage 150',
        'braised-chicken-rice 450',
      ],
      dinner: [
        '17:40',
        'beef-rice-noodles',
        'cooked-rice 120, lotus-root-rib-soup, stir-fried-greens 150',
        'liangpi',
      ],
    },
    trains: [[[2, 5], '21:10', '慢跑25分钟']],
    diligence: 0.85,
  },
  basketball: {
    nickname: '大一新生阿哲',
    motto: '打完球再去抢最后一份鸡腿饭',
    body: {
      gender: 'male',
      birthday: '2007-05-21',
      height: 184,
      weight: 73.5,
      activity_level: 'active',
      diet_goal: 'none',
    },
    city: '上海',
    canteenOf: '南屿理工大学',
    eats: {
      breakfast: ['09:30', 'rice-rolls 250, milk', 'egg-pancake, soy-milk'],
      lunch: ['12:20', 'teriyaki-chicken-rice', 'char-siu-rice', 'pork-trotter-rice'],
      dinner: [
        '18:50',
        'claypot-rice, cola',
        'beef-chow-fun, lemon-tea',
        'cooked-rice 250, white-cut-chicken 180',
      ],
      evening_snack: ['22:10', 'instant-noodle-soup', 'lamb-skewers 100, cola'],
    },
    trains: [[[1, 3, 6], '16:40', '篮球90分钟']],
    diligence: 0.55,
  },
  penguin: {
    nickname: '企鹅先生慢慢走',
    motto: '从 98 公斤出发，不急，一步一步来',
    body: {
      gender: 'male',
      birthday: '1984-10-02',
      height: 175,
      weight: 89.7,
      activity_level: 'light',
      diet_goal: 'fat_loss',
    },
    city: '北京',
    eats: {
      breakfast: ['08:00', 'corn, egg 100, skim-milk', 'greens-congee, tea-egg, corn-bun 60'],
      lunch: [
        '12:15',
        'cooked-rice 120, soy-beef 120, vinegar-cabbage 200',
        'cabbage-dumplings 250, wood-ear-salad 120',
        'zhajiang-noodles 350',
      ],
      dinner: ['18:20', 'chicken-salad, corn', 'cooked-rice 80, steamed-bass, napa-in-broth'],
    },
    trains: [[[0, 1, 2, 3, 4, 5, 6], '19:30', '快走50分钟']],
    diligence: 0.92,
  },
  mountain: {
    nickname: '周末爬山的老陈',
    motto: '五十岁开始控糖，每天走路上下班',
    cover_image: '/pictures/cover-mountain.webp',
    body: {
      gender: 'male',
      birthday: '1974-07-19',
      height: 170,
      weight: 71.9,
      activity_level: 'moderate',
      diet_goal: 'maintain',
    },
    city: '成都',
    eats: {
      breakfast: ['07:00', 'corn-bun, egg, milk', 'buckwheat-noodles 250, egg'],
      lunch: [
        '12:00',
        'mixed-grain-rice 120, twice-cooked-pork 120, stir-fried-greens 200',
        'cooked-rice 100, mushroom-chicken 200, garlic-leaf-lettuce 180',
      ],
      dinner: [
        '18:10',
        'soy-beef 100, home-style-tofu 150, stir-fried-spinach 200',
        'cooked-rice 80, crucian-tofu-soup, smashed-cucumber',
      ],
    },
    trains: [
      [[1, 2, 3, 4, 5], '08:10', '快走40分钟'],
      [[6], '08:00', '爬山180分钟'],
    ],
    diligence: 0.8,
  },
  sunflower: {
    nickname: '外婆的菜园',
    motto: '退休教师，自己种菜自己吃',
    cover_image: '/pictures/cover-sunflower.webp',
    body: {
      gender: 'female',
      birthday: '1957-01-30',
      height: 156,
      weight: 57.4,
      activity_level: 'moderate',
      diet_goal: 'maintain',
    },
    city: '上海',
    canteenOf: '桂花里社区',
    eats: {
      breakfast: ['06:30', 'sweet-potato-congee, steamed-egg', 'rice-congee, salted-duck-egg, mantou 60'],
      lunch: [
        '11:10',
        'cooked-rice 120, loofah-edamame 180, braised-fish 120',
        'cooked-rice 120, mei-cai-pork 100, stir-fried-pumpkin 180',
      ],
      dinner: ['17:10', 'plain-noodle-soup 300, stir-fried-greens 150', 'pumpkin-congee, chive-eggs 150'],
    },
    trains: [
      [[1, 3, 5], '19:00', '广场舞60分钟'],
      [[2, 4], '07:30', '太极40分钟'],
    ],
    diligence: 0.65,
  },
} satisfies Record<string, DemoPerson>;

/**
 * Signed up with the given phone and password, and only when the store has no account at all;
 * changes here don't reach a store that is already filled. The avatar is written out because the
 * path made from the key, as for the others, doesn't apply. This account is remembered under the
 * key 'me', so nobody in people may have that key: the lookup would find the demo account and
 * never sign up the other person.
 */
export const demoUser = {
  nickname: '小满',
  motto: '好好吃饭，慢慢变好',
  avatar: '/pictures/sprout.webp',
  cover_image: '/pictures/cover-sprout.webp',
};

/**
 * The exact keys survive because people is checked with satisfies; annotating it as a Record with
 * string keys would widen this to string, and a misspelt owner of a kept meal would compile. The
 * key is also stored as the id by which a person's account is found again. Renaming one makes the
 * next start sign up a new account in an existing store, while the old account stays but no longer
 * counts among the others. The portrait file has to be renamed along with it.
 */
export type PersonKey = keyof typeof people;
