/** Ways of saying the commonest words of a question: "咋整", "怎么做红烧肉", "红烧肉的做法". */
const SAME_WORDS: [words: RegExp, usual: string][] = [
  [/咋个?[整弄办搞]|点算好?|哪能办/g, '怎么办'],
  [/(?:要|应该)?(?:咋(?!样)个?|如何|怎样|点样|怎么(?!样))/g, '怎么'],
  [/啥子?|撒子|么子|乜嘢/g, '什么'],
  [/几分钟|多长时间/g, '多久'],
  [/(?:能|可以)?(?:存|放|保存)(?:多久|几天)/g, '能放多久'],
  [/脑[壳阔]/g, '头'],
  [/[屙拉窜]稀/g, '拉肚子'],
  [/西红柿/g, '番茄'],
  [/马铃薯/g, '土豆'],
  [/的?做法/g, '怎么做'],
  [
    /^怎么(做|挑选?|选|保存|存放|洗|煮|蒸|炖|泡|切|炒|腌)([^，。？！才能会]{1,8}?)(?=[？?。！!呢啊]*$)/g,
    '$2怎么$1',
  ],
];

/** Who asks in the same words means the same. */
export const inUsualWords = (text: string) =>
  SAME_WORDS.reduce(
    (text, [words, usual]) => text.replace(words, usual),
    text.toLowerCase().replace(/[？?。！!～~\s]+$/, ''),
  );

/**
 * Characters and neighbouring pairs of them, each as a number, since many are counted. Of a number only its size is
 * looked at: 3.2 and 3.5 mean the same.
 */
export function piecesOf(text: string) {
  const plain = ` ${inUsualWords(text)} `
    .replace(/\d+(\.\d+)?/g, (number, fraction) =>
      fraction ? (Number(number) < 4 ? 'l' : Number(number) < 11 ? 'm' : 'h') : '0'.repeat(number.length),
    )
    .replace(/[\p{P}\p{S}\s]+/gu, ' ');
  const pieces = new Set<number>();
  for (let at = 1; at < plain.length; at++) {
    const [before, here] = [plain.charCodeAt(at - 1), plain.charCodeAt(at)];
    if (here !== SPACE) pieces.add(here);
    pieces.add(before * PAIRS + here);
  }
  return pieces;
}

const SPACE = 32;

/** Below are single characters, from here on pairs. */
export const PAIRS = 0x10000;
