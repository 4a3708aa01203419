import { readFacts } from './facts';

/** Where a nutrient comes from for whoever does without its usual source. */
export const SOURCES = readFacts(`
dha omega 鱼油 欧米伽 + 不爱吃鱼 不吃鱼 讨厌鱼 素 鱼过敏 怕腥 | 不吃鱼就靠核桃、亚麻籽油和奇亚籽：一天两个核桃，或者凉拌菜里放一小勺亚麻籽油。它们在身体里只有一小部分变成 DHA，想补够就选「藻油」的 DHA，一天 200 mg 左右，和鱼里的一样。
b12 + 素 蛋奶不 | 纯素的食物里几乎没有可靠的 B12，要靠补充剂：一天 2.4 微克，或者买加了 B12 的豆奶和麦片。{鸡蛋 牛奶}能吃的，每天各一份就差不多。
`);
