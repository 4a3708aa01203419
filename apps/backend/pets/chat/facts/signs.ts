import { plainly } from './facts';

/** What somebody complains of, and what is said to it. */
export interface Sign {
  about: { kind: 'told' | 'person' | 'absent'; words: RegExp }[];
  /** How soon, and to which department. */
  when?: string;
  says: string;
}

const KINDS = { '有：': 'person', '无：': 'absent' } as const;

/** 38 is a fever, 138 none. */
const inText = (word: string) =>
  /^\d+$/.test(word) ? `(?<![\\d.])${word}(?!\\d)` : word.replaceAll('…', '[^，。？！]{0,8}');

const readGroup = (group: string): Sign['about'][number] => {
  const mark = group.slice(0, 2);
  const kind = mark === '有：' || mark === '无：' ? KINDS[mark] : 'told';
  const words = plainly(kind === 'told' ? group : group.slice(2)).split(' ');
  return { kind, words: new RegExp(words.map(inText).join('|')) };
};

/**
 * One a line: "words that + stand together | how soon and where | what is said". "眼…黑" wants both in one breath, as
 * a curtain elsewhere says nothing of an eye; "有：" may also stand in the profile; "无：" mustn't be told.
 */
export const readSigns = (lines: string): Sign[] =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      const columns = line.split(' | ');
      return {
        about: columns[0]!.split(' + ').map(readGroup),
        when: columns.length > 2 ? columns[1] : undefined,
        says: columns.at(-1)!,
      };
    });

/** `person` also holds what the profile says. */
export const signIn = (signs: Sign[], text: string, person: string) =>
  signs.find(({ about }) =>
    about.every(({ kind, words }) => words.test(kind === 'person' ? person : text) !== (kind === 'absent')),
  );
