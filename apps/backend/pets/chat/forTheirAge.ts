import { isMostly } from './book';
import { OF_CHILD } from './childWords';
import type { Told } from './knownAnswer';
import { isOfAnother } from './questionMeant';
import type { Reading } from './reading';

/** Said of none but small children: "三岁以下", "剪碎". */
const OF_SMALL = /[半一两二三四五]岁|个月|辅食|小学生|儿保|[压剪切]碎|剪短|切成?小[块丁]|他自己/;

/** What thinks of those who are growing. */
export const OF_GROWING = /还在长|长个|长身体|长高|没成年|学生/;

/** Whether an answer is for somebody of such an age, or for a child of theirs. */
export function isForTheirAge({ conditions: { growing }, question: { text } }: Reading) {
  const isOfThemselves = !OF_CHILD.test(text) && !isOfAnother(text);
  return (says: string, { isTheirs, asks }: Pick<Told, 'isTheirs' | 'asks'>) => {
    // "孩子可以吃火锅吗" of a son of 15 isn't told to cut it small.
    if (growing === 'teen' && OF_SMALL.test(says) && isMostly(asks, OF_CHILD)) return false;
    // Grown-ups who ask for themselves aren't told what parents are.
    const isOfParents = !growing && isOfThemselves && isMostly(asks, OF_CHILD);
    return isTheirs || OF_GROWING.test(says) || !isOfParents;
  };
}
