/*
 * Counts a picture's pixels and takes the private notes out of its bytes without decoding the
 * image. The extension picks a reader, which walks the file part by part, collects the slices to
 * keep and joins them at the end. Camera notes go through onlyTurn: either a fresh block with
 * nothing but the orientation takes their place, or they are dropped. Reading the result again
 * gives the same bytes, since that block is built the same way each time.
 */
import { crc32 } from 'node:zlib';

/** What a picture's file says of itself, read without drawing it. */
interface PictureFile {
  /** Without what tells where, when and with what it was taken. What can't be read stays as it is. */
  bytes: Buffer;
  /**
   * Width times height, or 0 when no size was found.
   */
  pixels: number;
}

export function readPicture(extension: string, bytes: Buffer): PictureFile {
  if (extension === 'jpg') return readJpeg(bytes);
  if (extension === 'png') return readPng(bytes);
  if (extension === 'webp') return readWebp(bytes);
  // Any other extension is read as GIF, with its sides at bytes 6 and 8, and its bytes go back
  // unchanged.
  return { bytes, pixels: bytes.length < 10 ? 0 : bytes.readUInt16LE(6) * bytes.readUInt16LE(8) };
}

const EXIF = Buffer.from('Exif\0\0', 'latin1');

function readJpeg(bytes: Buffer): PictureFile {
  const kept = [bytes.subarray(0, 2)];
  let pixels = 0;
  let at = 2;
  // Stops at the first place that doesn't look like a marker; the rest is then appended unread
  // after the loop.
  while (at + 4 <= bytes.length && bytes[at] === 0xff) {
    const marker = bytes[at + 1]!;
    // A marker may be preceded by extra 0xff bytes. They are passed over and not kept.
    if (marker === 0xff) {
      at += 1;
      continue;
    }
    // What follows the end is another picture or a film, with a place of its own.
    if (marker === 0xd9) return { bytes: Buffer.concat([...kept, bytes.subarray(at, at + 2)]), pixels };
    // The length includes its own two bytes but not the marker: a length of 6 ends the part at `at
    // + 8` and leaves 4 bytes of content. Even a length of 0 moves on by 2, so the loop can't
    // stand still.
    const end = at + 2 + bytes.readUInt16BE(at + 2);
    const content = bytes.subarray(at + 4, end);
    // The start-of-frame markers lie in this range, but 0xc4, 0xc8 and 0xcc among them don't start
    // a frame. Height and width follow one byte of precision.
    const isSize = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isSize && content.length >= 5)
      pixels = Math.max(pixels, content.readUInt16BE(1) * content.readUInt16BE(3));

    const isExif = marker === 0xe1 && content.indexOf(EXIF) === 0;
    const turn = isExif && onlyTurn(content.subarray(EXIF.length));
    // The length is 2 + 6 + 26 = 34, so its high byte can stay 0. Without a turn, isDrawn drops
    // the part, as 0xe1 is a note.
    if (turn) kept.push(Buffer.from([0xff, 0xe1, 0, 2 + EXIF.length + turn.length]), EXIF, turn);
    else if (isDrawn(marker, content)) kept.push(bytes.subarray(at, end));
    // The picture itself follows the start of its scan, up to the next marker.
    at = marker === 0xda ? endOfScan(bytes, end) : end;
    // Empty except after the start of a scan, where `at` has moved past `end`.
    kept.push(bytes.subarray(end, at));
  }
  return { bytes: Buffer.concat([...kept, bytes.subarray(at)]), pixels };
}

/** Of the parts for notes only those count that say how colours are meant. */
function isDrawn(marker: number, content: Buffer) {
  const isNote = (marker >= 0xe0 && marker <= 0xef) || marker === 0xfe;
  return !isNote || marker === 0xe0 || marker === 0xee || content.indexOf('ICC_PROFILE') === 0;
}

/**
 * Within a scan, 0xff followed by 0 is data and 0xd0 to 0xd7 are restart marks, so neither ends
 * it. A lone 0xff at the very end counts as data too.
 */
function endOfScan(bytes: Buffer, begin: number) {
  for (let at = bytes.indexOf(0xff, begin); at >= 0; at = bytes.indexOf(0xff, at + 1)) {
    const next = bytes[at + 1] ?? 0;
    if (next !== 0 && next !== 0xff && (next < 0xd0 || next > 0xd7)) return at;
  }
  return bytes.length;
}

function readPng(bytes: Buffer): PictureFile {
  const kept = [bytes.subarray(0, 8)];
  let pixels = 0;
  for (let at = 8; ;) {
    // Length, name and checksum take 12 bytes besides the content: 13 bytes of IHDR at 8 end at
    // 33. With fewer than 12 bytes left, `end` lies past the file, and the next line keeps the
    // remainder as it is.
    const end = at + 12 + (at + 12 <= bytes.length ? bytes.readUInt32BE(at) : 0);
    if (end > bytes.length) return { bytes: Buffer.concat([...kept, bytes.subarray(at)]), pixels };
    const name = bytes.toString('latin1', at + 4, at + 8);
    const content = bytes.subarray(at + 8, end - 4);
    if (name === 'IHDR' && content.length >= 8) pixels = content.readUInt32BE(0) * content.readUInt32BE(4);
    const turn = name === 'eXIf' && onlyTurn(content);
    if (turn) kept.push(pngPart(name, turn));
    else if (!/^(?:eXIf|[tiz]TXt|tIME)$/.test(name)) kept.push(bytes.subarray(at, end));
    // Returns without the remainder, so whatever follows the last part is dropped.
    if (name === 'IEND') return { bytes: Buffer.concat(kept), pixels };
    at = end;
  }
}

/**
 * The checksum covers name and content but not the length, and must be worked out anew because the
 * content has changed.
 */
function pngPart(name: string, content: Buffer) {
  const [length, checksum] = [Buffer.alloc(4), Buffer.alloc(4)];
  const named = Buffer.concat([Buffer.from(name, 'latin1'), content]);
  length.writeUInt32BE(content.length);
  checksum.writeUInt32BE(crc32(named));
  return Buffer.concat([length, named, checksum]);
}

function readWebp(bytes: Buffer): PictureFile {
  const kept = [bytes.subarray(0, 12)];
  let pixels = 0;
  // The head that announces the notes comes before them, so its flags can only be set after the
  // loop.
  let hasTurn = false;
  let at = 12;
  while (at + 8 <= bytes.length) {
    const name = bytes.toString('latin1', at, at + 4);
    const size = bytes.readUInt32LE(at + 4);
    // Parts of odd size are followed by a padding byte that the size doesn't count: 5 bytes of
    // content take 8 + 5 + 1.
    const end = at + 8 + size + (size % 2);
    const content = bytes.subarray(at + 8, at + 8 + size);
    pixels = Math.max(pixels, webpPixels(name, content));
    const turn = name === 'EXIF' && onlyTurn(content);
    if (turn) {
      hasTurn = true;
      // The block has 26 bytes: few enough for one byte of the size, and even, so it needs no
      // padding.
      kept.push(Buffer.from(`EXIF${String.fromCharCode(turn.length)}\0\0\0`, 'latin1'), turn);
    } else if (name !== 'EXIF' && name !== 'XMP ') kept.push(bytes.subarray(at, end));
    at = end;
  }
  const whole = Buffer.concat(kept);
  // The size in the head leaves out its own first 8 bytes and must shrink with the parts removed.
  // Buffer.concat has made a copy, so the caller's bytes stay untouched.
  whole.writeUInt32LE(whole.length - 8, 4);
  // The head of the extended form says which notes follow.
  if (whole.toString('latin1', 12, 16) === 'VP8X')
    whole[20] = (whole[20]! & ~0b1100) | (hasTurn ? 0b1000 : 0);
  return { bytes: whole, pixels };
}

function webpPixels(name: string, content: Buffer) {
  // Each form below reads no further than byte 9.
  if (content.length < 10) return 0;
  // Sides are stored less one, in three bytes each: 0x0f9f is 3999 and means 4000.
  if (name === 'VP8X') return (1 + content.readUIntLE(4, 3)) * (1 + content.readUIntLE(7, 3));
  if (name === 'VP8 ') return (content.readUInt16LE(6) & 0x3fff) * (content.readUInt16LE(8) & 0x3fff);
  if (name !== 'VP8L') return 0;
  // Two sides of 14 bits each, less one, packed together after a signature byte.
  const sides = content.readUInt32LE(1);
  return (1 + (sides & 0x3fff)) * (1 + ((sides >>> 14) & 0x3fff));
}

/** Of a camera's notes the one without which the picture lies on its side, if it does. */
function onlyTurn(notes: Buffer) {
  if (notes.length < 8) return undefined;
  const order = notes[0] === 0x49 ? 'LE' : 'BE';
  // Gives 0 past the end, so broken offsets or counts lead to "no turn" instead of an exception.
  const short = (at: number) => (at + 2 <= notes.length ? notes[`readUInt16${order}`](at) : 0);
  const table = notes[`readUInt32${order}`](4);
  const entries = Array.from({ length: short(table) }, (_, index) => table + 2 + 12 * index);
  // Each entry has 12 bytes, with its value 8 bytes in. With the table at 8 and two entries at 10
  // and 22, a turn in the second is read at 30. If none matches, the read falls past the end and
  // gives 0.
  const turn = short((entries.find((entry) => short(entry) === 0x0112) ?? notes.length) + 8);
  // 1 means upright, so only 2 to 8 need to be kept.
  if (turn < 2 || turn > 8) return undefined;
  return Buffer.from([
    ...[0x4d, 0x4d, 0, 0x2a, 0, 0, 0, 8],
    ...[0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, turn, 0, 0],
    ...[0, 0, 0, 0],
  ]);
}
