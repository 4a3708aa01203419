import type { FoodNutrients } from '../food/nutrients';

/** What people write beside a dish that they share, and of which dishes it's true. */
export const FOOD_NOTES: [note: string, fits?: (dish: FoodNutrients) => boolean][] = [
  ['分量足，一个人吃刚好。', ({ calories }) => calories > 400],
  ['出餐快，排队一般不超过五分钟。'],
  ['味道很稳定，连着吃几天也不腻。'],
  ['口味偏重的话，可以提前跟师傅说。', ({ sodiumMg }) => sodiumMg > 900],
  ['比想象中少油，吃完不犯困。', ({ calories, fat }) => calories > 250 && fat < 12],
  ['饭点前十分钟到，基本不用等位。'],
  ['照着这份记录，热量心里有数。'],
  ['食材看得出新鲜，师傅也很热情。'],
  ['朋友推荐来的，没有踩雷。'],
];

export const KITCHEN_NOTES = [
  '周末在家做的，二十分钟就能上桌。',
  '少油少盐版，家里老人孩子都爱吃。',
  '前一晚备好料，早上热一热就能带走。',
  '照着这个量做，一个人吃刚好。',
];

/** Stars with words that fit them. */
export const FOOD_REMARKS: [rating: number | undefined, content: string][] = [
  [5, '每周必吃，从来没失望过'],
  [5, '分量和味道都在线，推荐'],
  [5, '吃完很满足，下次还来'],
  [4, '味道不错，就是饭点人有点多'],
  [4, '性价比很高，再少放点油就完美了'],
  [4, '比外卖踏实多了'],
  [3, '中规中矩，赶时间可以吃'],
  [3, '这次等得有点久，味道还行'],
  [undefined, '求问晚上还有吗？'],
  [undefined, '照着记录了一份，热量和我估的差不多'],
  [undefined, '已收藏，明天中午去试试'],
];

/** What a sharer answers to any of them. */
export const FOOD_ANSWERS = [
  '避开饭点去会更快。',
  '我也常吃，一起打卡呀。',
  '谢谢反馈，下次我也留意一下。',
  '热量已经记在上面啦。',
];
