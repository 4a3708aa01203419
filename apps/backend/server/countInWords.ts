/**
 * Turns a count written in digits or Chinese numerals into a number. A text with 点 is split there
 * and both sides are read by the same function; plain digits and ranges come next, then words for
 * a half, and what remains is summed character by character.
 */
const DIGITS = '一二三四五六七八九';
const SIZES: Record<string, number | undefined> = { 十: 10, 百: 100, 千: 1000, 万: 10_000 };

/** A count as people write it: "12", "3-4", "一百五". "两三" lies between two and three; "几" are a few. */
export function readCount(text: string): number {
  const [whole = '', decimals] = text.split('点');
  if (decimals) return Number(`${readCount(whole)}.${[...decimals].map(readCount).join('')}`);
  if (/^\d/.test(text)) {
    const [from = 0, to = from] = text.split(/[-~到至]/).map(Number);
    return (from + to) / 2;
  }
  const halves = ['小半', '半', '大半'].indexOf(text);
  if (halves >= 0) return [0.35, 0.5, 0.7][halves]!;
  let total = 0;
  let digits: number[] = [];
  let smallest = 1;
  const mean = () => digits.reduce((sum, value) => sum + value, 0) / digits.length;
  for (const character of text) {
    if (character === '零') {
      [digits, smallest] = [[], 1];
      continue;
    }
    const size = SIZES[character];
    // 万 multiplies the whole sum before it: "三百万" is 300 × 10,000. With nothing before it, 1 is
    // taken.
    if (size === 10_000) total = (total + (digits.length ? mean() : 0) || 1) * size;
    else if (size) total += (digits.length ? mean() : 1) * size;
    else digits.push(character === '几' ? 3 : character === '两' ? 2 : DIGITS.indexOf(character) + 1);
    if (size) [digits, smallest] = [[], size];
  }
  // "一百五" are fifty more.
  return total + (digits.length ? mean() * Math.max(1, smallest === 10 ? 1 : smallest / 10) : 0);
}
