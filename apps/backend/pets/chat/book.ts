import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { kept } from '../../server/kept';
import { indexOf, type Index } from './bookIndex';
import { inUsualWords } from './pieces';

/** Some ways to ask for the same thing, and what is said to it. */
export interface Block {
  /** Of the file. */
  subject: string;
  asks: string[];
  says: string;
  /** To people with whom something is. */
  saysWith: [who: string, says: string][];
}

/** Whether more than half of the ways to ask for something speak of it. */
export const isMostly = (asks: string[], words: RegExp) =>
  asks.filter((ask) => words.test(ask)).length * 2 > asks.length;

const readBlocks = (text: string, file: string) =>
  text
    .trim()
    .split(/\n\n+/)
    .map((block): Block => {
      const lines = block.split('\n');
      const [says = '', ...others] = lines
        .filter((line) => line.startsWith('> '))
        .map((line) => line.slice(2));
      return {
        subject: file.replace('.txt', ''),
        asks: lines.filter((line) => !line.startsWith('>')),
        says,
        saysWith: others.map((other): [string, string] => {
          const [who = ''] = other.split(': ', 1);
          return [who, other.slice(who.length + 2)];
        }),
      };
    });

/** Of whom or of what state a question speaks. What is said to one mustn't be said to another. */
const STATES = [
  /癌|肿瘤|化疗|放疗|透析|移植|支架|搭桥|中风|脑梗|心梗|心衰|痴呆|老年痴呆|帕金森|癫痫|狼疮|硬皮|干燥综合征|血友|肝硬化|慢阻肺|肺气肿|甲亢|甲减|桥本|结核|乙肝|艾滋|瘫/,
  /孕|怀着|怀了|胎/,
  /哺乳|喂奶|母乳|月子|产后/,
  /宝宝|娃|崽|孩|儿子|女儿|闺女|孙|老[大二三]|个月大|岁半|[一二三四五六七八九]岁/,
  /老人|奶奶|爷爷|外婆|外公|老伴|老太|老头|八十|七十/,
  /糖尿病|血糖|胰岛素|降糖|双胍/,
  /血压/,
  /痛风|尿酸/,
  /肾|透析/,
  /手术|术后|切[了除]|开刀|拔牙|做完/,
  /药|片|胶囊/,
  /怎么[切做煮洗存放挑选炒蒸炖泡腌]|怎么保存|能放多久|[煮炒蒸炖泡烤]多久/,
];

/** The first of them are states that most people aren't in. */
export const OF_FEW = 5;

export const statesIn = (text: string) => STATES.map((state) => state.test(text));

/** A character or a pair of them, as a question or an answer holds it. */
interface Piece {
  /** How telling it is: the rarer, the more. */
  weight: number;
  /** In how many lines it stands; long stories count half. */
  lines: number;
  /** Its places are those from here up to the end. */
  from: number;
  end: number;
}

/** All that is known, and where each piece of it stands. */
interface Book extends Omit<Index, 'pieces'> {
  blocks: Block[];
  /** Of which most of their ways of asking speak. */
  states: boolean[][];
  /** The block that has a way of asking, by its words. */
  exact: Map<string, number>;
  pieces: Map<number, Piece>;
}

let book: Book | undefined;

/** It is read once, when somebody first asks. */
export const readBook = () => (book ??= readAll());

function readAll(): Book {
  const blocks = readFolder(KNOWN);
  const { pieces, ...index } = kept('companion-book', BOOK_FILES, () => indexOf(blocks));
  const { keys, weights, lines, ends } = pieces;
  return {
    ...index,
    blocks,
    states: blocks.map(({ asks }) => {
      const told = asks.map(statesIn);
      return STATES.map((_, state) => told.filter((one) => one[state]).length * 2 > asks.length);
    }),
    exact: new Map(blocks.flatMap(({ asks }, block) => asks.map((ask) => [inUsualWords(ask), block]))),
    pieces: new Map(
      Array.from(keys, (piece, at) => [
        piece,
        { weight: weights[at]!, lines: lines[at]!, from: at ? ends[at - 1]! : 0, end: ends[at]! },
      ]),
    ),
  };
}

const KNOWN = join(import.meta.dirname, 'known');

/** What is made of the book hangs on them. */
export const BOOK_FILES = [
  ...readdirSync(KNOWN).map((file) => join(KNOWN, file)),
  ...[
    'pieces.ts',
    'bookIndex.ts',
    'meaning/blockMeanings.ts',
    'meaning/meaning.ts',
    'meaning/learned.bin',
  ].map((file) => join(import.meta.dirname, file)),
];

const readFolder = (folder: string) =>
  readdirSync(folder).flatMap((file) => readBlocks(readFileSync(join(folder, file), 'utf8'), file));
