/** All texts that people can read in an answer, and the words that stand for states and kinds. */
export function wordsIn(value: unknown): string[] {
  if (typeof value === 'string') return /\p{Script=Han}|^[a-z_]+$/u.test(value) ? [value] : [];
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(wordsIn) : [];
}
