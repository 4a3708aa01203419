interface Called {
  /** What it is, in words that the food table knows. */
  food: string;
  /** What it often holds besides. */
  has: string[];
  /** How one has it, where it is had otherwise than that food. */
  how?: string;
}

/** Things to choose among that the food table doesn't know, or not all of: what people call them | what it is | what is often in it | how to have it. */
const CALLED = new Map(
  `
塔斯汀 华莱士 汉堡王 麦当劳 肯德基 德克士 汉堡 | 汉堡 | 芝麻 鸡蛋 牛奶 | 一个就是一顿，酱少放，饮料换白水，薯条不加
全麦 | 全麦面包
法棍 | 法棍 | 小麦
馍 | 馒头
牛奶吐司 餐包 甜面包 可颂 泡芙 甜甜圈 | 可颂 | 鸡蛋 牛奶
鱼丸 鱼豆腐 鱼饼 蟹棒 | 鱼丸 | 虾 鸡蛋
牛肉丸 贡丸 | 牛肉丸 | 鸡蛋
沙爹牛面 沙茶牛肉面 沙茶面 沙嗲牛面 | 牛肉面 | 花生 虾
拉面 兰州拉面 | 兰州牛肉面 | | 多要青菜，加一份牛肉或鸡蛋，面吃大半碗，汤留下
沙县 沙县小吃 | 蒸饺 | 花生
鱼头 鱼头锅 | 草鱼
大鹅 铁锅炖大鹅 | 鹅肉
米线 饵丝 | 米线
布朗尼 磅蛋糕 巴斯克 | 布朗尼 | 坚果 鸡蛋 牛奶
曲奇 | 曲奇 | 坚果 鸡蛋 牛奶
马芬 蓝莓马芬 | 玛芬 | 坚果 鸡蛋 牛奶
燕麦拿铁 燕麦奶拿铁 | 燕麦奶
日料 日本料理 | 寿司 | 虾 | 选熟的，烤鱼、鳗鱼饭、乌冬面都行，酱油少蘸
川菜 湘菜 | 水煮鱼 | 花生 | 挑不辣的小炒和蒸菜，菜捞出来沥沥油
粤菜 | 清蒸鲈鱼 | 虾 | 蒸的、白灼的配青菜，老火汤别喝
西餐 | 牛排 | 牛奶 | 一块牛排配沙拉，酱另放，少吃薯条
韩餐 韩料 | 拌饭 | 芝麻 | 拌饭少放酱，汤和泡菜少吃
轻食 轻食沙拉 | 鸡胸肉沙拉 | 鸡蛋
卤煮 | 溜肥肠 | | 肥肠和肺头少夹，多吃豆腐，汤别喝
番茄锅 | 番茄鸡蛋汤 | | 先下菜和豆腐，再涮肉，汤别喝
清汤锅 清水锅 | 冬瓜 | | 先下菜和豆腐，再涮肉，汤别喝
菌汤 菌汤锅 菌菇锅 | 菌菇汤 | | 先下菜和豆腐，再涮肉，煮久的汤别喝
骨汤锅 骨头汤锅 | 骨头汤 | | 先下菜和豆腐，再涮肉，汤别喝
海鲜锅 | 海鲜粥 | 虾 | 虾贝煮够五分钟，汤别喝
牛油锅 麻辣锅 红油锅 | 麻辣火锅 | 芝麻 花生 | 菜叶少涮，夹出来沥一沥油
`
    .trim()
    .split('\n')
    .flatMap((line) => {
      const [names = '', food = '', has = '', how] = line.split('|').map((part) => part.trim());
      const called = { food, has: has.split(' ').filter(Boolean), how };
      return names.split(' ').map((name): [string, Called] => [name, called]);
    }),
);

export const isCalled = (name: string) => CALLED.has(name);

export const calledBy = (name: string): Called => CALLED.get(name) ?? { food: name, has: [] };
