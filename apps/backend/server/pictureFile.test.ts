/*
 * Builds one small file of each kind, part by part, and checks what readPicture makes of it. In
 * each sample 'secret' stands in the parts that must go, while 'colours', 'last' and the turn must
 * stay. The samples are then cut at each length from 12 bytes on, and none of the cuts may throw.
 */
import { readPicture } from './pictureFile';

const latin = (content: string | Buffer) => Buffer.from(content as string, 'latin1');
const number = (value: number, bytes: 2 | 4, order: 'BE' | 'LE' = 'BE') => {
  const buffer = Buffer.alloc(bytes);
  buffer[`writeUInt${bytes === 2 ? 16 : 32}${order}`](value);
  return buffer;
};

/** A camera's notes: how it was held, and where. */
const NOTES = Buffer.concat([
  latin('II*\0\x08\0\0\0\x02\0'),
  latin('\x0f\x01\x02\0\x07\0\0\0\x26\0\0\0'),
  latin('\x12\x01\x03\0\x01\0\0\0\x06\0\0\0'),
  latin('\0\0\0\0secret\0'),
]);
/**
 * The turn from NOTES, but big-endian: the reader writes a block of its own in that order,
 * whatever order the camera used.
 */
const TURNED = latin('\x01\x12\0\x03\0\0\0\x01\0\x06');

/**
 * The length counts its own two bytes but not the marker, hence the 2 added.
 */
const jpeg = (marker: number, content: string | Buffer) =>
  Buffer.concat([Buffer.from([0xff, marker]), number(content.length + 2, 2), latin(content)]);
/**
 * The length counts the content alone; 'sum!' merely fills the place of the checksum, which
 * readPng doesn't compare.
 */
const png = (name: string, content: string | Buffer) =>
  Buffer.concat([number(content.length, 4), latin(name), Buffer.from(content), latin('sum!')]);
/**
 * Adds no padding, so content must have an even length: the 45 bytes of NOTES get one more zero
 * below.
 */
const webp = (name: string, content: string | Buffer) =>
  Buffer.concat([latin(name), number(content.length, 4, 'LE'), latin(content)]);

const size = (...sides: number[]) => sides.map((side) => number(side, 4));
const files = {
  jpg: [
    latin('\xff\xd8'),
    jpeg(0xe0, 'JFIF'),
    jpeg(0xe1, Buffer.concat([latin('Exif\0\0'), NOTES])),
    jpeg(0xe1, 'http://ns.adobe.com/xap/1.0/ secret'),
    jpeg(0xe2, 'ICC_PROFILE colours'),
    jpeg(0xfe, 'secret'),
    jpeg(0xc2, Buffer.concat([latin('\x08'), number(3000, 2), number(4000, 2)])),
    jpeg(0xda, 'scan'),
    latin('some\xff\0more\xff\xd0'),
    jpeg(0xda, 'next scan'),
    latin('last\xff\xd9 secret'),
  ],
  png: [
    latin('\x89PNG\r\n\x1a\n'),
    png('IHDR', Buffer.concat([...size(4000, 3000), latin('\x08\x02\0\0\0')])),
    png('eXIf', NOTES),
    png('iTXt', 'secret'),
    png('iCCP', 'colours'),
    png('IDAT', 'last'),
    png('IEND', ''),
    latin('secret'),
  ],
  webp: [
    latin('RIFF\0\0\0\0WEBP'),
    webp('VP8X', '\x0c\0\0\0\x9f\x0f\0\xb7\x0b\0'),
    webp('ICCP', 'colours!'),
    webp('VP8 ', 'last'),
    webp('EXIF', Buffer.concat([NOTES, latin('\0')])),
    webp('XMP ', 'secret'),
  ],
};

test.each(Object.entries(files))('a %s tells how it was held, not where', (extension, parts) => {
  const { bytes, pixels } = readPicture(extension, Buffer.concat(parts));
  const text = bytes.toString('latin1');
  expect(pixels).toBe(12_000_000);
  expect(text).toContain('colours');
  expect(text).toContain('last');
  expect(text).toContain(TURNED.toString('latin1'));
  expect(text).not.toContain('secret');
  // Another look finds nothing left to take out.
  expect(readPicture(extension, bytes).bytes).toEqual(bytes);
});

// The cuts start at 12 because readWebp writes a length into bytes 4 to 7 of the head.
test.each(Object.entries(files))('a %s that breaks off anywhere is no reason to fail', (extension, parts) => {
  const whole = Buffer.concat(parts);
  for (let length = 12; length < whole.length; length += 1) {
    expect(readPicture(extension, whole.subarray(0, length)).bytes.length).toBeGreaterThanOrEqual(2);
  }
});
