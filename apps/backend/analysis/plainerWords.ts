import { readCount } from '../server/countInWords';

const COUNTED = String.raw`(?=约|大概|差不多|\d|[半一二两三四五六七八九十])`;

/** What stands in two clauses or between the lines, in words that the reader knows. */
const PLAINER: [said: RegExp, plainer: string][] = [
  // "没酱怎么吃烤鸭，补20克"
  [
    /(?:没有?|缺了?)(\p{Script=Han}{1,5}?)(?:怎么|咋|哪)[^,，。]*[,，。\s]*(?:得|要|帮我|给我?)?[补加算]上?/gu,
    '漏了$1',
  ],
  // "给闺蜜挖走一大块，估计少了50克"
  [new RegExp(`([给分走掉洒倒][^,，。]*[,，。][^,，。]{0,4})少了?${COUNTED}`, 'g'), '$1去掉'],
  // "每样都少个20克"
  [new RegExp(`((?:每样|全部|各)都?)少[个了]?${COUNTED}`, 'g'), '$1去掉'],
  // "油条是两根，你少算一根" says it twice.
  [
    /([\d两三四五六七八九十]+)(\p{Script=Han})([^,，。]*[,，。\s])[^,，。]*[少多漏][算记写数认看]了?[\d一两三四五]+\2/gu,
    '$1$2$3',
  ],
  // Beside a large one.
  [
    /(?:不是大[杯份碗][,，。\s]*是?)中[杯份碗]|中[杯份碗][^,，。]*[,，。\s]*(?:不是大.|没[那这]么[大多])/g,
    '只有五分之四',
  ],
  // "醋没算，10克"
  [/没(?:有?[算记拍写]|识别)(?:进去|进来|上去?|出来|到|着)?(?=[,，。\s]|$)/g, ''],
];

/** What "酱" is with a dish. */
const SAUCES: [dish: RegExp, sauce: string][] = [
  [/烤鸭/, '甜面酱'],
  [/沙拉|生菜/, '沙拉酱'],
  [/薯条|炸鸡|鸡块|汉堡/, '番茄酱'],
  [/火锅|涮|肥牛/, '麻酱蘸料'],
  [/面包|吐司/, '果酱'],
];

export function plainer(words: string, names: string[]) {
  const text = PLAINER.reduce((text, [said, plain]) => text.replace(said, plain), words)
    // "吃了七成"
    .replace(/([一二三四五六七八九])成(?![功为熟饱])/g, (_, tenths: string) => `${readCount(tenths)}/10`);
  const sauce = SAUCES.find(([dish]) => names.some((name) => dish.test(name)))?.[1];
  const isListed = names.some((name) => /[酱料]$/.test(name));
  return sauce && !isListed
    ? text.replace(/(?<=^|[了加没漏抹蘸的有,，\s])酱(?![油菜香牛肉骨鸭])/g, sauce)
    : text;
}
