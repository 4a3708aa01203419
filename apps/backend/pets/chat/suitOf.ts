import type { Conditions } from '../../body/conditions';
import { inOneSpelling } from '../../food/spellings';
import { ageTold, NAMES_OF_GROWING } from './ages';
import { askedFoods, type Asked } from './askedFoods';
import { beforeAnaesthetic } from './beforeAnaesthetic';
import { clashOf } from './clashOf';
import { CAUTIONS } from './facts/cautions';
import { cautionAbout, plainly, type SuitsOf } from './facts/facts';
import { KINDS, namesOf } from './facts/kinds';
import { REMEDIES, REMEDY_UNKNOWN } from './facts/remedies';
import { SUITS, WHILE_ILL } from './facts/suits';
import { MEDICINE } from './medicineNames';
import { ASKS_HOW_TO_TAKE, isRemedy, TAKES } from './remedyNamed';
import { sinceOperation } from './sinceOperation';
import { eatersIn } from './whoEats';

/** 2 is a yes, 1 only so much, 0 better not. */
const leniency = (says: string) =>
  /^(?:可以|煮熟了就可以)/.test(says) ? 2 : /^(?:少|偶尔|别(?:突然|敞开|天天|常))/.test(says) ? 1 : 0;

/** Of several things that are with somebody each has its say, and the strictest holds. */
const strictest = (said: (string | undefined)[]) =>
  said.filter((says) => says !== undefined).sort((one, other) => leniency(one) - leniency(other))[0];

const NAMES = [...KINDS.values()].flat().map(plainly);
const isOf =
  (names: string[]) =>
  ({ food, name }: Asked) =>
    !food.similarNames.includes(name) && names.some((known) => name.includes(known));

/** What nearly everybody eats every day, and what even the gravely ill are given. */
export const isPlain = isOf(namesOf('主食 粗粮 蔬菜 水果 蛋类 奶类 豆制品 白肉 红肉 鱼'));
export const isStaple = isOf(namesOf('主食 蔬菜'));

/** "肾功能查过是好的", "三年前剖腹产" */
const WELL =
  /[^，。？！\s]{1,8}(?:正常|是好的|都好|没毛病)|(?:[去前]年|年前)[^，。？！\s]{0,4}(?:阑尾|剖[腹宫]产|疝气|扁桃体|骨折)[^，。？！\s]*|[^，。？！\s]{0,4}(?:阑尾|剖[腹宫]产|疝气|扁桃体|骨折)[^，。？！\s\d]{0,6}?[\d两二三四五六七八九十]+年前?/g;

/** "吃特比萘芬" names a medicine, whichever it is; "吃得清淡" and "吃素" don't. */
const isMedicine = (note: string) =>
  MEDICINE.test(note) ||
  (/^(?:正?在|长期|每[天晚]|一直)?(?:吃|服用?)(?!饭|得|东西|素|辣|完|多|少|外卖|食堂|快|夜|零食|甜|早|晚|不)[^，\s]{3,}$/.test(
    note,
  ) &&
    askedFoods(note).length === 0);

const holds = (text: string, words: string[]) => words.some((word) => text.includes(word));

/** What the food's own card has thought of. */
const ON_CARDS =
  '糖尿病 血脂 脂肪肝 高血压 痛风 有肾病 心衰 在孕期 在哺乳期 一到三岁 四到五岁 四到十二岁 中学生'.split(' ');
const isOnCards = ({ who }: SuitsOf) => ON_CARDS.some((person) => who[0]!.includes(person));

/**
 * What is said of the foods in a question to somebody with all that is with them: `named` where a table names their
 * kind, `whileIll` for whoever has or takes anything, `refusal` a no to a remedy, or to all food before an operation,
 * `other` for ordinary food that none of their tables names.
 */
export function suitOf(
  question: string,
  { has, notes, unknown, growing }: Conditions,
  told: string,
  hasCard = false,
) {
  const person = plainly(
    [told, ...notes, ageTold(question, notes) || (growing ? NAMES_OF_GROWING[growing] : '')].join(' '),
  ).replace(WELL, '，');
  const isAbout = ({ who }: SuitsOf) => who.every((words) => holds(person, words));
  const theirs = SUITS.filter((table) => isAbout(table) && !(hasCard && isOnCards(table)));
  // Of what is equally strict, what is known of them tells more than what a question mentions.
  const profile = plainly(notes.join(' '));
  theirs.sort((one, other) => Number(holds(profile, other.who[0]!)) - Number(holds(profile, one.who[0]!)));
  // As it stands, and with "半斤白的" called by its name.
  const asked = plainly(`${question} ${inOneSpelling(question)}`);
  // "甲状腺素和豆浆": what they have or take isn't what they ask for.
  const without = (tables: SuitsOf[], text = asked) =>
    tables
      .flatMap(({ who }) => who[0]!)
      .sort((one, other) => other.length - one.length)
      .reduce((rest, word) => rest.replaceAll(word, '，'), text);
  const foods = askedFoods(without(theirs, question)).filter(
    ({ food, name }) => !food.similarNames.includes(name),
  );
  const wanted = theirs
    .flatMap(({ who }) => who[0]!.filter((word) => profile.includes(word)))
    .reduce((rest, word) => rest.replaceAll(word, '，'), asked.replace(TAKES, '，'));
  const wantsRemedy = isRemedy(wanted);
  const names = foods.map(({ food }) => plainly(food.name)).join(' ');
  const of = (tables: SuitsOf[], text = asked) =>
    strictest(
      tables.map((table) => {
        const rest = `${without([table], text)} ${wantsRemedy ? '' : names}`;
        return table.suits.find((suit) => suit.foods && holds(rest, suit.foods))?.says;
      }),
    );
  const isFood =
    foods.length > 0 || /吃饭|吃东西|进食|喝水|[早午晚]饭|早餐/.test(asked) || holds(without(theirs), NAMES);
  // "布洛芬能吃吗" isn't said by somebody who takes it.
  const isTold = ({ who }: SuitsOf) =>
    who[0]!.some((word) => person.includes(word) && !(isRemedy(word) && wanted.includes(word)));
  const isIll =
    theirs.some(isTold) ||
    notes.some(isMedicine) ||
    unknown.length > 0 ||
    has.has('medicine') ||
    has.has('antibiotic');
  const harm = beforeAnaesthetic(person, asked) ?? of(REMEDIES.filter(isAbout), wanted);
  const whileIll = ASKS_HOW_TO_TAKE.test(question)
    ? undefined
    : (of(WHILE_ILL, wanted) ?? (wantsRemedy && !hasCard ? REMEDY_UNKNOWN : undefined));
  // What helps others may harm whoever has something of which no rule speaks.
  const lasting = plainly(`${told.slice(question.length)} ${profile}`);
  const isKnown = (illness: string) => theirs.some(({ who }) => holds(plainly(illness), who[0]!));
  const isSilent = (table: SuitsOf) => holds(lasting, table.who[0]!) && !of([table], wanted);
  const isRisky = wantsRemedy && (!unknown.every(isKnown) || theirs.some(isSilent));
  const clash = clashOf({
    has: `${person} ${sinceOperation(person)}`,
    eats: eatersIn(question).mine || question,
  });
  const named =
    harm ??
    strictest([clash?.says, cautionAbout(told, CAUTIONS), of(theirs), isRisky ? whileIll : undefined]);
  const verdict = named ?? (isIll ? whileIll : undefined);
  return {
    named,
    whileIll,
    isIll,
    refusal: (wantsRemedy || harm) && verdict && leniency(verdict) === 0 ? verdict : undefined,
    other:
      isFood && !wantsRemedy
        ? strictest(theirs.map(({ suits }) => suits.find((suit) => !suit.foods)?.says))
        : undefined,
  };
}
