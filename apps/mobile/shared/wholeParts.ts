const WORD_JOINER = '\u2060';
const UNBROKEN_SPACE = '\u00a0';
/** Chinese may end a line after any character, also inside a word or before a bracket. */
const PLACES_TO_BREAK = /[^\0-~\u00a0](?=.)|.(?=[^\0-~\u00a0])/gu;

/** Written so, the lines of '72 kcal / 1个（约50g） · 蛋白 6.7g' end between its parts, not inside one. */
export const wholeParts = (text: string) =>
  text
    .split(' · ')
    .map((part) => part.replaceAll(' ', UNBROKEN_SPACE).replace(PLACES_TO_BREAK, `$&${WORD_JOINER}`))
    .join(`${UNBROKEN_SPACE}· `);
