import type { Block } from './book';
import { meaningsOf } from './meaning/blockMeanings';
import { eachPiece, isSingle } from './pieces';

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

/** Where each piece of the book stands, in plain numbers. */
export interface Index {
  /** Each piece, how telling it is, in how many lines it stands (long stories count half), and up to where its places go. */
  pieces: { keys: Int32Array; weights: Float64Array; lines: Float32Array; ends: Uint32Array };
  /** Side by side, by piece: the block, and how much the piece says there. */
  places: { block: Uint16Array; worth: Float32Array };
  lengths: Float64Array;
  /** Where each block points, side by side. */
  meanings: Float32Array;
}

export function indexOf(blocks: Block[]): Index {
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
  const next = new Uint32Array(numbers.size);
  const weights = new Float64Array(numbers.size);
  const upTo = new Uint32Array(numbers.size);
  let end = 0;
  for (const [piece, number] of numbers) {
    weights[number] = (isSingle(piece) ? 1.8 : 1) * Math.log(1 + notes.lines / lines[number]!) ** 0.7;
    next[number] = end;
    upTo[number] = end += spread[number]!;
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
  const keys = Int32Array.from(numbers.keys());
  return {
    pieces: { keys, weights, lines: Float32Array.from(lines), ends: upTo },
    places,
    lengths,
    meanings: meaningsOf([...keys], found, notes.times, ends),
  };
}
