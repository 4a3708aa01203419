/** Ways of saying the commonest words of a question: "咋整", "怎么做红烧肉", "红烧肉的做法". */
const SAME_WORDS: [words: RegExp, usual: string][] = [
  [/咋个?[整弄办搞]|点算好?|哪能办/g, '怎么办'],
  [/(?:要|应该)?(?:咋(?!样)个?|如何|怎样|点样|怎么(?!样))/g, '怎么'],
  [/啥子?|撒子|么子|乜嘢/g, '什么'],
  [/几分钟|多长时间/g, '多久'],
  [/(?:能|可以)?(?:存|放|保存)(?:多久|几天)/g, '能放多久'],
  [/脑[壳阔]/g, '头'],
  [/[屙拉窜]稀/g, '拉肚子'],
  [/老[大二三](?=[\d一两二三四五六七八九十]+(?:个月|岁))/g, '孩子'],
  [/西红柿/g, '番茄'],
  [/马铃薯/g, '土豆'],
  [/的?做法/g, '怎么做'],
  [
    /^怎么(做|挑选?|选|保存|存放|洗|煮|蒸|炖|泡|切|炒|腌)([^，。？！才能会]{1,8}?)(?=[？?。！!呢啊]*$)/g,
    '$2怎么$1',
  ],
];

/** Words that mean the same to whoever asks, the usual one first. */
const SYNONYMS = `
大便 屎 粑粑 便便 臭臭
拉肚子 拉稀 腹泻 跑肚 闹肚子 泻肚 拉水
孩子 娃儿 娃娃 小娃 小孩 宝宝 宝贝 小朋友 崽崽 孙子 孙女 孙仔 儿子 女儿 闺女 丫头 娃 崽 细路 小宝 大宝 二宝
妈 娘 母亲 老妈 妈妈
爸 爹 父亲 老爸 爸爸
老人 奶奶 爷爷 外婆 外公 姥姥 姥爷 老头子 老婆子 老太太 老爷子 婆婆 公公
疼 痛
月经 例假 大姨妈 姨妈 生理期 经期
发烧 发热 高烧
肚子 肚皮 腹部
怀孕 怀着 有喜
喂奶 哺乳
头晕 头昏 眩晕 晕乎
恶心 想吐 反胃 作呕
心慌 心悸
没劲 没力气 乏力 无力
睡不着 失眠
总是 老是 一直 成天
减肥 减脂 减重 瘦身
嘴 嘴巴 嘴里 口腔
嗓子 喉咙 咽喉
痒 刺挠
不舒服 难受 不得劲
没事 不要紧 没关系
红薯 地瓜 番薯 红苕 白薯
玉米 苞米 苞谷 棒子
土豆 洋芋
小龙虾 麻小 麻辣小龙虾
白酒 白的 烧酒
冰箱 冰柜 冷柜
`
  .trim()
  .split('\n')
  .map((line) => line.split(' '));
const USUAL = new Map(SYNONYMS.flatMap(([usual = '', ...others]) => others.map((word) => [word, usual])));
const HAS_SYNONYM = new RegExp(
  [...USUAL.keys()].sort((one, other) => other.length - one.length).join('|'),
  'g',
);

/** Who asks in the same words means the same. */
export const inUsualWords = (text: string) =>
  SAME_WORDS.reduce(
    (text, [words, usual]) => text.replace(words, usual),
    text.toLowerCase().replace(/[？?。！!～~\s]+$/, ''),
  ).replace(HAS_SYNONYM, (word) => USUAL.get(word)!);

/**
 * Characters and neighbouring pairs of them, each as a number, since many are counted. Of a number only its size is
 * looked at: 3.2 and 3.5 mean the same. Some come several times.
 */
export function eachPiece(text: string, visit: (piece: number) => void) {
  const plain = ` ${inUsualWords(text)} `
    .replace(/\d+(\.\d+)?/g, (number, fraction) =>
      fraction ? (Number(number) < 4 ? 'l' : Number(number) < 11 ? 'm' : 'h') : '0'.repeat(number.length),
    )
    .replace(/[\p{P}\p{S}\s]+/gu, ' ');
  let before = SPACE;
  for (let at = 1; at < plain.length; at++) {
    const here = plain.charCodeAt(at);
    if (here !== SPACE) visit(here);
    visit((before << 16) | here);
    before = here;
  }
}

export function piecesOf(text: string) {
  const pieces = new Set<number>();
  eachPiece(text, (piece) => pieces.add(piece));
  return pieces;
}

const SPACE = 32;

/** Whether it is a single character, no pair. */
export const isSingle = (piece: number) => piece >>> 16 === 0;
