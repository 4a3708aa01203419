/**
 * Characters and neighbouring pairs of them, each as a number, since many are counted. Of a number only its size is
 * looked at: 3.2 and 3.5 mean the same.
 */
export function piecesOf(text: string) {
  const plain = ` ${text.toLowerCase()} `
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
