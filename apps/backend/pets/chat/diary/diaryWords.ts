import type { MealType } from '@velmora/client';

/** What a question about one's own diary is made of, beside times, meals, foods and nutrients. */
const WORDS = {
  many: '几多 多少 几',
  unit: '顿饭 餐饭 次数 次 回 顿 杯 瓶 罐 碗 颗 只 克 样 种 口 片 块 餐 个 斤 两 份 盘',
  eat: '吃饭 吃东西 吃 喝 食 饮 嗦 啃 炫 整 干 碰 摄入 灌 撸 涮 点 来 下肚 进肚 嘬 造',
  did: '了 咗 掉 完 来着',
  ever: '过',
  what: '什么 啥子 啥 哪些 哪几 乜嘢 乜 咩 么子 什么菜 啥菜 什么东西 啥东西',
  day: '哪几天 哪一天 哪天 哪日 几号 什么时候 啥时候 啥时 哪个时候 边日 哪几日',
  which: '哪一顿 哪顿 哪餐 哪个 哪样 哪种',
  since: '多久 多长时间 多少天 几天',
  last: '上一次 上次 上回 最近一次 最后一次 上一顿 上顿 好久 很久',
  clock: '几点钟 几点',
  no: '没有 没 未 冇 不',
  whether: '有没有 是不是 是否 吗 么 吧 嘛',
  enough: '够不够 够数 够 达标 足',
  less: '太少 偏少 少',
  over: '太多 超标 超 多 爆 过量 偏高',
  most: '最',
  average: '平均 日均 平均每天 平均一天 一天平均 每天平均',
  usual: '天天 总是 老是 老在 老 一般 平时 平常 通常 经常 最常 常',
  record: '记录 记上 记进去 记到 记 日记 录',
  count: '你记的 算进去 算进 你算 给我算 帮我算',
  taken: '记成 认成 算成 认错 当成 只记了 少记了 多记了 少算了 多算了 算多了 算少了 记多了 记少了',
  // So they speak of many things; with 你 of what the app does.
  reckon: '算了 显示 按',
  you: '你',
  belongs: '算在 算到 算是 算',
  or: '还是',
  change: '修改 更正 改 挪 补 去掉 取消',
  'change record': '删掉 删除 删 记错 写错 录错',
  verdict: '怎么样 咋样 咋个样',
  how: '怎么 咋个 咋 如何 怎样 在哪 哪里 点样',
  'how other': '怎么办 咋办',
  late: '太晚 太早',
  passes: '超过 不到',
  // Nothing in a diary of meals tells of them.
  medicine: '药',
  where: '在哪看 在哪儿看 哪里看 在哪查 怎么看 在哪里看',
  name: '叫什么 叫啥 哪家 店名 哪个店',
  show: '列出来 列 捋 整理 念 翻翻 翻 查 报 看看 汇总 总结 找 盘点 复盘',
  // Wants to hear about their days, whatever that may be.
  judge:
    '分析 点评 说说 讲讲 回顾 打分 打个分 打几分 评价 习惯 规律 比例 搭配 均衡 健康 结构 合理 吃得行不行 伙食行不行',
  energy: '热量 大卡 千卡 卡路里 卡 能量',
  nutrient:
    '蛋白质 蛋白 碳水化合物 碳水 脂肪 油水 油 糖分 糖 盐分 盐 钠 钙 铁 锌 钾 镁 膳食纤维 纤维 胆固醇 叶酸 硒 维生素 维a 维b 维c 维d 维e 维k',
  takeaway: '外卖',
  water: '喝水 白开水 温水 水',
  sport: '运动 锻炼 健身 跑步 训练 跑 练 动 燃烧 消耗 烧',
  sleep: '睡觉 睡',
  expiry: '快过期 过期 到期',
  kept: '冰箱 家里 囤',
  self: '我自己 我的 我们 我 俺 咱 自己 自个儿',
  fill: '总量 总 长肌肉 一共 总共 总计 加起来 加一起 大概 到底 正经 究竟 现在 到 为止 呢 啊 呀 哦 哈 噻 都 给 帮 一下 一 这 那 有 是 也 就 在 又 再 那家 家 还 些 好像 感觉 膳食 全面 和 跟 比 得 的 忘记 还吃了 每 把 里 上 东西 情况 饮食 数 分别 各 哪 起 连续 普通 正宗 那么 差 很 去 会儿 千 百 忘 写 掉 起 时候 时 请 麻烦 看 下 手 天 两 三',
  each: '一天 一周 一个月 每天 每周',
  // Whoever says so asks for something else.
  'whether other':
    '行不行 行不 成不 中不 得不 行吧 行吗 行么 成吗 没事吧 可不可以 管用 有用 正常 要紧 碍事 影响',
  other:
    '没吃多少 没喝多少 没多少 能 可以 该 要不要 要 想 太快 什么好 啥好 吃好 喝好 剩 余额 目标 明早 罚 秤 配 饿了 没什么 为啥 吃点 喝点 来点 做啥 还吃 缺哪 补什么 补啥 什么都 啥都 找补 每个 每隔 肌肉 长肉 记性 记住 记不 适合 合适 打算 最好 怎么回事 咋回事 会 为什么 如果 明天 以后 每次 建议 推荐 才 伤 治 疼 痛 吐 危险 坏 孩子 宝宝 奶水 奶量 母乳 儿子 女儿 老公 老婆 妈 爸 孕妇 人 胖 瘦 减 怎么做 区别 好处 便宜 贵 病 血 换 后悔 钱',
} as const;

export const CLASS_OF = new Map(
  Object.entries(WORDS).flatMap(([name, words]) => words.split(' ').map((word) => [word, name])),
);
/** "晚上" somebody may have had more than the dinner. */
const MEALS: [words: string, meals: MealType[]][] = [
  ['早饭 早餐 早点 早茶', ['breakfast']],
  ['早上 早晨 早起 清早 早 上午', ['breakfast', 'morning_snack']],
  ['中午 中饭 午饭 午餐 中餐 晌午', ['lunch']],
  ['下午茶 下午', ['afternoon_snack']],
  ['晚饭 晚餐', ['dinner']],
  ['晚上 晚', ['dinner', 'evening_snack']],
  ['夜宵 宵夜 半夜 深夜 凌晨 夜里 夜', ['evening_snack']],
];
export const MEALS_OF = new Map(
  MEALS.flatMap(([words, meals]) => words.split(' ').map((word) => [word, meals])),
);
for (const word of MEALS_OF.keys()) CLASS_OF.set(word, 'meal');
const LONGEST = Math.max(...[...CLASS_OF.keys()].map((word) => word.length));

/** The longest word that begins at a place of a text. */
export function wordAt(text: string, start: number) {
  for (let length = LONGEST; length > 0; length--) {
    const word = text.slice(start, start + length);
    if (word.length === length && CLASS_OF.has(word)) return word;
  }
  return '';
}
