/*
 * Checks which questions choiceIn takes as a choice among foods and how it names the options. The
 * first table expects a list, the second undefined.
 */
import { choiceIn } from './choiceIn';

// A lone piece is split into its foods, as 饵丝饵块米线 is; with several pieces each stays whole, so
// 汉堡薯条 is one option against 披萨. Places such as 高铁盒饭 are blanked out first, and a piece with 吃了
// offers nothing.
test.each([
  ['公司楼下就三家 麻辣烫 黄焖鸡 塔斯汀 今天吃哪个', '麻辣烫 黄焖鸡 塔斯汀'],
  ['沙爹牛面 叉烧炒蛋饭 鲜虾云吞 拣边个 快', '沙爹牛面 叉烧炒蛋饭 鲜虾云吞'],
  ['高铁盒饭 红烧牛腩 鸡腿 梅菜扣肉 点哪个 快收摊了', '红烧牛腩 鸡腿 梅菜扣肉'],
  ['饵丝饵块米线哪个顶饱', '饵丝 饵块 米线'],
  ['胆摘了半拉月了,这一桌子熘肉段锅包肉酱肘子,哪个能动筷', '熘肉段 锅包肉 酱肘子'],
  ['二选一：炸鸡 or 烤串', '炸鸡 烤串'],
  ['A 螺蛳粉 B 黄焖鸡 C 轻食沙拉 帮我选', '螺蛳粉 黄焖鸡 轻食沙拉'],
  ['汉堡薯条还是披萨，今天放纵一顿', '汉堡薯条 披萨'],
  ['沙县点啥好，蒸饺、拌面、鸭腿饭', '蒸饺 拌面 鸭腿饭'],
  ['虾皮和牛奶哪个适合我', '虾皮 牛奶'],
  ['黄焖鸡 兰州拉面 哪个不胖', '黄焖鸡 兰州拉面'],
  ['喝粥好还是吃面好', '粥 面'],
  ['咸鱼茄子煲 白切鸡 辣子鸡 揀邊個好啲', '咸鱼茄子煲 白切鸡 辣子鸡'],
  ['大排档 炒田螺 烤茄子 我能点啥', '炒田螺 烤茄子'],
  ['中午吃了牛肉面，晚上饺子和馄饨吃哪个', '饺子 馄饨'],
])('"%s" chooses among %s', (question, options) => {
  expect(choiceIn(question)?.options.join(' ')).toBe(options);
});

// 哪个热量高 asks for a fact about the foods, so asksOfThem turns it away; 可以吃吗 has no word of choosing
// to look for a list beside.
test.each([
  ['may they', '豆腐和虾可以吃吗'],
  ['together', '牛奶和鸡蛋能一起吃吗'],
  ['a figure', '米饭和馒头哪个热量高'],
  ['what they hold', '米粉 凉皮 荞麦面 哪个里头没有小麦'],
  ['what may hide in them', '今晚吃潮汕牛肉锅，虾滑、沙茶酱哪些会有花生'],
  ['how they taste', '鸡胸肉和鸡腿肉，煮熟了哪个更柴'],
  ['what harms more', '白酒、啤酒、红酒，哪种最伤肝'],
  ['whether they may', '芒果味的软糖能吃嘛 里面是香精'],
  ['something else than the usual', '早饭吃啥子好嘛，天天稀饭馒头'],
  ['how to cook', '排骨是焯水还是直接炖'],
  ['what to cook with', '做红烧肉用冰糖还是白糖'],
  ['the order', '豆角和土豆哪个先下锅'],
  ['how to keep', '香蕉、苹果、橙子哪个不能放冰箱'],
  ['when', '牛奶早上喝还是晚上喝好'],
  ['a part', '鸡腿哪个部位最嫩'],
  ['what was to blame', '孩子起疹子，是芒果还是牛奶的问题'],
  ['what it is', '玉米算菜还是算饭'],
  ['their diary', '我昨天吃的是面条还是米饭来着'],
  ['what to make of it', '冰箱里有土豆、青椒、鸡蛋，能做什么菜'],
  ['a medicine', '阿司匹林和鱼油哪个饭前吃'],
  ['a complaint', '先是馒头，现在面条也卡，一个多月了，喝点什么能顺下去'],
  ['whether to have it at all', '面条坨了还能吃吗，还是倒掉'],
])('who asks for %s doesn’t choose: "%s"', (_, question) => {
  expect(choiceIn(question)).toBeUndefined();
});
