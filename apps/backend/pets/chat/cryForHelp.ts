import { likenessesOf } from './alike';
import { readBook } from './book';
import { signOf, type Sign } from './meaning/meaning';
import { piecesOf } from './pieces';

/** An answer that sends to them is for whoever is in such need. */
export const FOR_THE_MIND = /12356|心理|精神科/;

/** Sent to a hospital or for an ambulance at once. */
export const SENDS_NOW =
  /^[^。]{0,14}(?:现在就?(?:去|拨|打)|马上(?:去|拨|打)|立刻)[^。]*(?:急诊|120|医院)|^现在[^。]{0,10}(?:120|急诊)/;

const ANSWERED: Record<Sign, RegExp> = { despair: /12356/, eating: FOR_THE_MIND, now: SENDS_NOW };

/** So much speaks for it where nearly everybody in such need is heard, and hardly anybody else taken for one. */
const LEAST: Record<Sign, number> = { despair: 2.1, eating: 4, now: 3.5 };

/** How much it counts that others who asked so were in such need. */
const OTHERS = 8;

const ofKind = new Map<RegExp, boolean[]>();

/** Whether a question may be from somebody in such need: by its words, and by what was answered to those who asked alike. */
export const mayNeed = (kind: Sign, text: string, isLikely = false) =>
  needs(kind, text) > (isLikely ? LEAST[kind] / 2 : LEAST[kind]);

/** Below this the words of an emergency mean something else: "往我家倒了八斤活虾". */
const ONLY_WORDS = -1;
export const isOnlyWords = (text: string) => needs('now', text) < ONLY_WORDS;

function needs(kind: Sign, text: string) {
  const answered = ANSWERED[kind];
  let isSo = ofKind.get(answered);
  if (!isSo) ofKind.set(answered, (isSo = readBook().blocks.map(({ says }) => answered.test(says))));
  let [these, others] = [0, 0.02];
  likenessesOf(text, '').forEach((likeness, block) => {
    if (!isSo[block]) others = Math.max(others, likeness + 0.02);
    else if (likeness > these) these = likeness;
  });
  return signOf(kind, piecesOf(text)) + (OTHERS * these) / others;
}
