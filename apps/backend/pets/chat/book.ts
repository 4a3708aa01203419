import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { meaningsOf } from './meaning/blockMeanings';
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
  /** In how many lines it stands; long stories count half. */
  lines: number;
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
  /** Where each block points, side by side. */
  meanings: Float32Array;
}

let book: Book | undefined;

/** It is read once, when somebody first asks. There are a million places, hence the plain numbers. */
export const readBook = () => (book ??= index(readFolder(join(import.meta.dirname, 'known'))));

const readFolder = (folder: string) =>
  readdirSync(folder).flatMap((file) => readBlocks(readFileSync(join(folder, file), 'utf8'), file));

/** What stands around a question in a long story says less of it. */
const STORY = 24;
const OF_STORY = 0.5;

/** More different pieces than stand in any one block. */
const ROOM = 2 ** 13;

/** Notes the pieces of a block as they come. There are millions in all, of which Maps would take seconds. */
class Notes {
  /** Side by side, block after block, and how often each stands there. */
  readonly pieces: Int32Array;
  readonly times: Float32Array;
  size = 0;
  lines = 0;
  private readonly keys = new Int32Array(ROOM);
  private readonly blocks = new Int32Array(ROOM);
  private readonly places = new Int32Array(ROOM);
  private readonly latest = new Int32Array(ROOM);
  private readonly line = new Int32Array(ROOM);

  constructor(most: number) {
    this.pieces = new Int32Array(most);
    this.times = new Float32Array(most);
  }

  /** The block's number is above 0. */
  add(text: string, share: number, block: number) {
    const { keys, blocks, places, latest, line } = this;
    let length = 0;
    eachPiece(text, (piece) => (line[length++] = piece));
    this.lines++;
    for (let at = 0; at < length; at++) {
      const piece = line[at]!;
      let slot = Math.imul(piece, 0x9e3779b1) >>> 19;
      while (blocks[slot] === block && keys[slot] !== piece) slot = (slot + 1) % ROOM;
      if (blocks[slot] !== block) {
        blocks[slot] = block;
        keys[slot] = piece;
        latest[slot] = 0;
        places[slot] = this.size;
        this.pieces[this.size++] = piece;
      }
      if (latest[slot] === this.lines) continue;
      latest[slot] = this.lines;
      this.times[places[slot]!]! += share;
    }
  }
}

function index(blocks: Block[]): Book {
  // At each character two pieces begin at most.
  const notes = new Notes(
    2 * blocks.reduce((sum, { asks, says }) => sum + asks.join('  ').length + says.length + 4, 0),
  );
  const ends = blocks.map(({ asks, says }, block) => {
    for (const ask of asks) notes.add(ask, ask.length > STORY ? OF_STORY : 1, block + 1);
    notes.add(says, 1, block + 1);
    return notes.size;
  });
  // From here on each piece has a number.
  const found = notes.pieces.subarray(0, notes.size);
  const numbers = new Map<number, number>();
  const spread: number[] = [];
  const lines: number[] = [];
  found.forEach((piece, at) => {
    let number = numbers.get(piece);
    if (number === undefined) {
      numbers.set(piece, (number = numbers.size));
      spread.push(0);
      lines.push(0);
    }
    found[at] = number;
    spread[number]!++;
    lines[number]! += notes.times[at]!;
  });
  const pieces = new Map<number, Piece>();
  const next = new Uint32Array(numbers.size);
  const weights = new Float64Array(numbers.size);
  let end = 0;
  for (const [piece, number] of numbers) {
    const weight = (isSingle(piece) ? 1.8 : 1) * Math.log(1 + notes.lines / lines[number]!) ** 0.7;
    weights[number] = weight;
    next[number] = end;
    pieces.set(piece, { weight, lines: lines[number]!, from: end, end: (end += spread[number]!) });
  }
  const places = { block: new Uint16Array(end), worth: new Float32Array(end) };
  const lengths = new Float64Array(blocks.length);
  let at = 0;
  ends.forEach((end, block) => {
    let square = 0;
    for (; at < end; at++) {
      const number = found[at]!;
      // From now on how much it says there.
      notes.times[at] = Math.log(1 + notes.times[at]!);
      const worth = notes.times[at]! * weights[number]!;
      const place = next[number]!++;
      places.block[place] = block;
      places.worth[place] = worth;
      square += worth ** 2;
    }
    lengths[block] = Math.sqrt(square);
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
    lengths,
    meanings: meaningsOf([...numbers.keys()], found, notes.times, ends),
  };
}
