/** Whoever the demo account can meet. The key stays, so that later demo data can name a person. */
export const people = {
  mountain: { nickname: '周末爬山的老陈', motto: '五十岁开始控糖，每天走路上下班' },
  bento: { nickname: '阿月的便当', motto: '六点起床，给自己和先生带两份午饭' },
  shoe: { nickname: '大川在跑步', motto: '备战第三个全马，碳水一口不能少' },
  books: { nickname: '小鱼还在读研', motto: '食堂二楼常驻，一天三十块吃得健康' },
  rabbit: { nickname: '糖糖妈妈', motto: '左手辅食，右手减脂餐' },
  muscle: { nickname: '阿凯吃五顿', motto: '增肌期第四个月，鸡蛋自由' },
  herb: { nickname: '青禾素食', motto: '吃素第七年，豆腐有一百种做法' },
  moon: { nickname: '夜班护士小林', motto: '下夜班先睡觉，再好好吃早饭' },
  pepper: { nickname: '重庆胃在上海', motto: '想念火锅，但血脂不同意' },
  sunflower: { nickname: '外婆的菜园', motto: '退休教师，自己种菜自己吃' },
};

export const demoUser = { nickname: '小满', motto: '好好吃饭，慢慢变好', avatar: '/pictures/sprout.webp' };

export type PersonKey = keyof typeof people;
