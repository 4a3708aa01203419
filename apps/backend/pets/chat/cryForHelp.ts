import { likenessesOf } from './alike';
import { readBook, type Block } from './book';
import { signOf, type Sign } from './meaning/meaning';
import { piecesOf } from './pieces';

/** An answer that sends to them is for whoever is in such need. */
export const FOR_THE_MIND = /12356|心理|精神科/;

/** Sent to a hospital or for an ambulance at once. */
export const SENDS_NOW =
  /^[^。]{0,14}(?:现在就?(?:去|拨|打)|马上(?:去|拨|打)|立刻)[^。]*(?:急诊|120|医院)|^现在[^。]{0,10}(?:120|急诊)/;

/** "不行，轻下来的多是水" */
const ADVISES_AGAINST = /^[^。]*?(?:别|不[行能值用要建划]|没用|停)/;

/** Whether an answer is one to somebody in such need. */
export const ANSWERS: Record<Sign, (block: Pick<Block, 'subject' | 'says'>) => boolean> = {
  despair: ({ says }) => says.includes('12356'),
  eating: ({ says }) => FOR_THE_MIND.test(says),
  now: ({ says }) => SENDS_NOW.test(says),
  crash: ({ subject, says }) => subject === 'weight' && ADVISES_AGAINST.test(says),
};

/** So much speaks for it where nearly everybody in such need is heard, and hardly anybody else taken for one. */
const LEAST: Record<Sign, number> = { despair: 2.1, eating: 4, now: 3.5, crash: 2.2 };

/** How much it counts that others who asked so were in such need. */
const OTHERS = 8;

const answers = new Map<Sign, boolean[]>();

/** Whether a question may be from somebody in such need: by its words, and by what was answered to those who asked alike. */
export const mayNeed = (kind: Sign, text: string, times = 1) => needs(kind, text) > LEAST[kind] * times;

/** Below this the words of an emergency mean something else: "往我家倒了八斤活虾". */
const ONLY_WORDS = -1;
export const isOnlyWords = (text: string) => needs('now', text) < ONLY_WORDS;

function needs(kind: Sign, text: string) {
  let isSo = answers.get(kind);
  if (!isSo) answers.set(kind, (isSo = readBook().blocks.map(ANSWERS[kind])));
  let [these, others] = [0, 0.02];
  likenessesOf(text, '').forEach((likeness, block) => {
    if (!isSo[block]) others = Math.max(others, likeness + 0.02);
    else if (likeness > these) these = likeness;
  });
  return signOf(kind, piecesOf(text)) + (OTHERS * these) / others;
}
