import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { eachPiece, inUsualWords, isSingle } from './pieces';

/** Some ways to ask for the same thing, and what is said to it. */
export interface Block {
  /** Of the file. */
  subject: string;
  asks: string[];
  says: string;
  /** To people with whom something is. */
  saysWith: [who: string, says: string][];
}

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
export const OF_FEW = 4;

export const statesIn = (text: string) => STATES.map((state) => state.test(text));

/** A character or a pair of them, as a question or an answer holds it. */
interface Piece {
  /** How telling it is: the rarer, the more. */
  weight: number;
  /** In how many lines it stands, and in which one last. */
  lines: number;
  line: number;
  /** Its places are those from here up to the end. */
  from: number;
  end: number;
}

/** All that is known, and where each piece of it stands. */
export interface Book {
  blocks: Block[];
  /** Of which most of their ways of asking speak. */
  states: boolean[][];
  /** The block that has a way of asking, by its words. */
  exact: Map<string, number>;
  pieces: Map<number, Piece>;
  /** Side by side, by piece: the block, and how much the piece says there. */
  places: { block: Uint16Array; worth: Float32Array };
  lengths: Float64Array;
}

let book: Book | undefined;

/** It is read once, when somebody first asks. There are a million places, hence the plain numbers. */
export const readBook = () => (book ??= index(readFolder(join(import.meta.dirname, 'known'))));

const readFolder = (folder: string) =>
  readdirSync(folder).flatMap((file) => readBlocks(readFileSync(join(folder, file), 'utf8'), file));

/** What stands around a question in a long story says less of it. */
const STORY = 24;
const OF_STORY = 0.5;

function index(blocks: Block[]): Book {
  const pieces = new Map<number, Piece>();
  const found: { piece: Piece[]; block: number[]; times: number[] } = { piece: [], block: [], times: [] };
  let line = 0;
  let share = 1;
  blocks.forEach(({ asks, says }, block) => {
    const count = (key: number) => {
      let piece = pieces.get(key);
      if (!piece)
        pieces.set(key, (piece = { weight: isSingle(key) ? 1.8 : 1, lines: 0, line: -1, from: -1, end: 0 }));
      if (piece.line === line) return;
      piece.line = line;
      piece.lines++;
      // Until all are found, `from` is its latest place.
      if (found.block[piece.from] === block) found.times[piece.from]! += share;
      else {
        piece.from = found.times.length;
        piece.end++;
        found.piece.push(piece);
        found.block.push(block);
        found.times.push(share);
      }
    };
    for (const text of [...asks, says]) {
      share = text.length > STORY && text !== says ? OF_STORY : 1;
      eachPiece(text, count);
      line++;
    }
  });
  let end = 0;
  for (const piece of pieces.values()) {
    piece.weight *= Math.log(1 + line / piece.lines) ** 0.7;
    piece.from = piece.end = end += piece.end;
  }
  const places = { block: new Uint16Array(end), worth: new Float32Array(end) };
  const squares = new Float64Array(blocks.length);
  found.piece.forEach((piece, at) => {
    const block = found.block[at]!;
    const worth = Math.log(1 + found.times[at]!) * piece.weight;
    const place = --piece.from;
    places.block[place] = block;
    places.worth[place] = worth;
    squares[block]! += worth ** 2;
  });
  return {
    blocks,
    states: blocks.map(({ asks }) => {
      const told = asks.map(statesIn);
      return STATES.map((_, state) => told.filter((one) => one[state]).length * 2 > asks.length);
    }),
    exact: new Map(blocks.flatMap(({ asks }, block) => asks.map((ask) => [inUsualWords(ask), block]))),
    pieces,
    places,
    lengths: squares.map(Math.sqrt),
  };
}
