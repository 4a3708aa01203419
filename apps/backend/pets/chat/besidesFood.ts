import { askedFoods } from './askedFoods';
import { readBook } from './book';
import { piecesOf } from './pieces';

/** What everybody says who asks whether they may have a food, how much of it, how often and when. The card of the food thinks of all that. */
const USUAL = `
可不可以 能不能 行不行 可以 能 会 得 行 不 没关系 没事 要紧 吗 么 嘛 呢 吧 啊 呀 哦 哈
今天 今晚 明天 现在 早上 早饭 中午 午饭 晚上 晚饭 睡前 夜里 天天 每 经常 偶尔 天 周 日 月 年 次 顿
吃 喝 食 想 要 馋 饿 再 来 我们 我 这 那 是 有 没 在 把 给 上 的 了 就 还 也 都 很 太
几 多少 多 少 一 二 两 三 四 五 六 七 八 九 十 半 俩 个 颗 口 块 片 根 杯 碗 瓶 只 条 串 盘 份 点 些
`
  .trim()
  .split(/\s/);
const IS_USUAL = new RegExp([...USUAL].sort((one, other) => other.length - one.length).join('|'), 'g');

/** "蛋糕掉地上一秒捡起来能吃吗": that it fell to the ground. */
export function besidesFood(question: string) {
  const names = askedFoods(question).map(({ name }) => name);
  return names
    .reduce((rest, name) => rest.replaceAll(name, '，'), question)
    .replace(IS_USUAL, '，')
    .replace(/[\p{P}\s]+/gu, ' ')
    .trim();
}

const HALF = 0.5;

/** Whether an answer has heard of most of what is told besides the food, the rarer words counting more, and speaks of food. */
export function hasHeardOf(question: string, asks: string[]) {
  const told = besidesFood(question);
  if (told.length < 2) return false;
  const foods = askedFoods(question).map(({ name }) => name);
  const ofFood = asks.filter((ask) => /[吃喝]/.test(ask) || foods.some((food) => ask.includes(food)));
  if (ofFood.length * 2 < asks.length) return false;
  const { pieces } = readBook();
  const heard = new Set(asks.flatMap((ask) => [...piecesOf(ask)]));
  let [all, known] = [0, 0];
  for (const piece of piecesOf(told)) {
    const worth = (pieces.get(piece)?.weight ?? 1) ** 2;
    all += worth;
    if (heard.has(piece)) known += worth;
  }
  return known > HALF * all;
}
