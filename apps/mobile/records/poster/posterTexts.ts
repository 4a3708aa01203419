/** Chinese characters are as wide as their size, Latin ones about half. */
const widthOf = (character: string) =>
  /[\u2e80-\uffff]|\p{Extended_Pictographic}/u.test(character) ? 1 : 0.56;

/**
 * The text with its own "…" where it is wider than so many characters of Chinese. The one that the
 * system sets isn't always part of a capture.
 */
export function cutToWidth(text: string, width: number) {
  const characters = [...text.trim()];
  const whole = characters.reduce((sum, character) => sum + widthOf(character), 0);
  if (whole <= width) return characters.join('');
  let room = width - 1;
  const kept = characters.findIndex((character) => (room -= widthOf(character)) < 0);
  return `${characters.slice(0, kept).join('').trimEnd()}…`;
}

/** Part of a file's name: whatever might mean something in a path is left out. */
export const fileNamePart = (text: string) => text.replace(/[^\w-]/g, '').slice(0, 48) || 'poster';
