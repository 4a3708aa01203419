import { FILLERS, HELPING_VERBS, NOT_HAD, PEOPLE_WORDS, SAYINGS, WORDS } from './sayings';

/** What a sentence says of a food or of an amount in it. */
export type Role = keyof typeof SAYINGS;

const longestFirst = (words: string) =>
  words
    .trim()
    .split(/\s+/)
    .sort((a, b) => b.length - a.length);

const WHO = longestFirst(PEOPLE_WORDS).join('|');

/** "我隔壁桌的小朋友", "老王"; only who gets food may be a hen. */
export const PEOPLE = new RegExp(
  `(?:旁边|隔壁|楼下|家里)?的?[我你他她咱]?们?家?的?(?:${WHO}|[小老][王李张刘陈赵周吴孙]|(?<=[喂给]了?)(?:[鸡鸭猪羊鱼鸟兔]|鸽子|兔子|仓鼠|乌龟))(?:们|俩)?(?:的?(?:${WHO}))*|[他她]们?`,
  'g',
);

/** "面是他煮的" */
const MAKERS = /(?<!给)是?P[煮做包炖烤买剥送带蒸炒寄煎切熬烧冲泡煲卤拌擀腌](?:来|回来|过来)?的/g;

/** Nor does who invites, cooks or recommends. */
const HOSTS =
  /(?<!给)P(?=说|觉得|[让叫劝请带陪教催推](?!的)|给我(?!剩))(?:说|觉得|[让叫劝请带陪教催推]荐?我?|给我)/g;

/** Who sits at the same table says nothing of the food. */
const COMPANY = /[和跟与陪带同替帮]着?P(?:[和跟与]P)*(?:一起|一块儿?)?/g;

interface Reader {
  words: RegExp;
  /** "没顾上吃" is "没吃". */
  helpers: RegExp;
  meanings: Map<string, string>;
  ways: Way[];
}

interface Way {
  line: string;
  role: Role;
  slots: string;
  before: RegExp;
  after: RegExp;
  length: number;
  /** The words that decide stand before the food. */
  isAhead: boolean;
}

let reader: Reader | undefined;

/** "米饭没吃面条" speaks of the noodles, "米饭没吃面条吃了" of the rice. */
const NOT_OF_THE_NEXT = '(?!#?[FL](?![^FL]*吃))';

const shape = (words: string, gap = '[^FL#时末]*?') =>
  words
    .replaceAll('F', '[FL]')
    .replaceAll('…', gap)
    .replaceAll('N', `(?:${NOT_HAD.replaceAll(' ', '|')})`);

function readerOf(): Reader {
  const meanings = new Map(
    WORDS.trim()
      .split('\n')
      .flatMap((line) => {
        const words = line.split(' ');
        return words.map((word): [string, string] => [word, words[0]!]);
      })
      .concat(FILLERS.split(' ').map((word) => [word, ''])),
  );

  const known = [...meanings.keys()].sort((a, b) => b.length - a.length);
  const ways = Object.entries(SAYINGS).flatMap(([role, lines]) =>
    lines
      .trim()
      .split('\n')
      .map((line): Way => {
        const [way = ''] = line.split(/\s/);
        const [, before = '', slot = '', after = ''] = /^(.*)\[(.)\](.*)$/.exec(way)!;
        return {
          line,
          role: role as Role,
          slots: { X: 'FL#', F: 'FL', U: 'F' }[slot] ?? slot,
          before: new RegExp(`${shape(before)}$`),
          after: new RegExp(
            `^${shape(after, slot === 'T' ? '[^FL时末]*?' : undefined)}${!after || /[F的]/.test(after) ? '' : NOT_OF_THE_NEXT}`,
          ),
          isAhead: before !== '',
          length: way.replace('N', 'NN').replace(/[…^$[\]]/g, '').length,
        };
      }),
  );
  const verbs = known.filter((word) => /[吃动放]/.test(meanings.get(word)!));
  return {
    helpers: new RegExp(`(没有?|不)(?:${HELPING_VERBS})+(?=${verbs.join('|')})`, 'g'),
    words: new RegExp(`${known.join('|')}|[FL#P]|.`, 'gs'),
    meanings,
    // In doubt a food was had.
    ways: ways.sort((a, b) => b.length - a.length || Number(b.role === 'had') - Number(a.role === 'had')),
  };
}

/** A clause in few words: "薯条太咸了，我一根都没动" is "F_我#没吃". */
export function inShort(clause: string) {
  reader ??= readerOf();
  const { words, helpers, meanings } = reader;
  return (
    clause
      .replace(PEOPLE, 'P')
      .replace(COMPANY, '')
      .replace(HOSTS, '')
      .replace(MAKERS, '')
      // "去珍珠"
      .replace(/去(?=[FL])/g, '不放')
      .replace(helpers, '$1')
      .replace(words, (word) => (/[FL#P]/.test(word) ? word : (meanings.get(word) ?? '_')))
      // "又偷吃两筷子"
      .replace(/又[_动]*(?:[吃动放]|(?=#))/g, '再')
      .replace(/又/g, '')
      .replace(/_+/g, '_')
      .replace(/(?<=[没不少想])动/g, '吃')
  );
}

const isSlot = (character: string) => /[FL#]/.test(character);

/** The ways of saying that decide what each slot of a clause means, and what it means for the food before it. */
export function waysIn(clause: string) {
  const said = inShort(clause);
  const wayAt = (slot: string, before: string, after: string) =>
    reader!.ways.find((way) => way.slots.includes(slot) && way.before.test(before) && way.after.test(after));
  return {
    said,
    slots: [...said].flatMap((slot, at) => {
      if (!isSlot(slot)) return [];
      // "没吃两个包子": the verb speaks of the food.
      const before = said.slice(0, at).replace(slot === '#' ? '' : /#$/, '');
      return [wayAt(slot, before, said.slice(at + 1))];
    }),
    about: /[FL]/.test(said) ? undefined : wayAt('T', '', said),
  };
}

export function rolesIn(clause: string) {
  const { said, slots, about } = waysIn(clause);
  // "没吃青菜和米饭", "青菜和米饭都没吃"
  const listed = said
    .split(/(?=[FL#])/)
    .map((words, index, all) => /^[FL](和?)[FL]/.exec(words + all[index + 1]));
  const first = /^[FL#]/.test(said) ? 0 : 1;
  const takeOver = (index: number, from: number, isAhead: boolean) => {
    const way = slots[from];
    const inList = listed[Math.min(index, from) + first];
    // "韭菜和鸡蛋馅", but not "钵仔糕红豆味"
    const isSame = way?.role === 'not' || (way?.role === 'beside' && inList?.[1]);
    if (inList && isSame && way.isAhead === isAhead) slots[index] ??= way;
  };
  for (let index = 1; index < slots.length; index++) takeOver(index, index - 1, true);
  for (let index = slots.length - 2; index >= 0; index--) takeOver(index, index + 1, false);
  return { roles: slots.map((way): Role => way?.role ?? 'had'), about: about?.role };
}
