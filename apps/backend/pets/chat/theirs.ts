import type { Conditions, Growing } from '../../body/conditions';
import { MATTER_RULES, type HealthMatter } from '../../body/healthMatters';
import { reasonAgainst } from '../../food/avoidedFoods';
import type { Block } from './book';
import { MEDICINE } from './medicineNames';

const WITH: Record<string, HealthMatter> = {
  糖尿病: 'diabetes',
  高血压: 'hypertension',
  痛风: 'gout',
  高血脂: 'hyperlipidemia',
  脂肪肝: 'liver',
  肾病: 'kidneys',
  心衰: 'heart',
  孕期: 'expecting',
  哺乳: 'nursing',
};

/** What parents hear of small children, what teens do who ask for themselves, and what holds for both. */
const WHILE_GROWING: Record<string, Growing[]> = {
  孩子: ['child'],
  少年: ['teen'],
  未成年: ['child', 'teen'],
};

export const isOfGrowing = (who: string) => WHILE_GROWING[who] !== undefined;

/** Whether an answer that is said to such people is for somebody. With diabetes in pregnancy the sugar has to be lower. */
export function isSaidTo(who: string, { has, isThin, growing }: Conditions) {
  if (WHILE_GROWING[who]) return growing !== undefined && WHILE_GROWING[who].includes(growing);
  if (who === '偏瘦') return isThin;
  return WITH[who] !== undefined && has.has(WITH[who]) && !(who === '糖尿病' && has.has('expecting'));
}

export const matterOf = (who: string) => WITH[who];

/** All to whom an answer can be said. */
export const PEOPLE = Object.keys(WITH);

/** What is with somebody, in words like those of the questions. */
export const withThem = (conditions: Conditions) =>
  [
    ...MATTER_RULES.filter(({ matter }) => conditions.has.has(matter)).map(({ because }) =>
      because.replace(/^[有在]/, ''),
    ),
    ...conditions.unknown,
    ...conditions.notes,
    ...allergiesOf(conditions).map((food) => `对${food}过敏`),
  ].join(' ');

/** "花生", of what somebody is allergic to. */
const allergiesOf = ({ avoids }: Conditions) =>
  avoids.flatMap(({ food, because }) =>
    because ? [] : (/^对(.+?)过敏/.exec(reasonAgainst(food))?.[1] ?? []),
  );

/** "每天吃阿托伐他汀三年" */
const AROUND_IT =
  /每[天晚周]|长期|一直|现在|正?在|之?前|[去今昨前][年天]|刚|[吃服用打喝做得有][着了过]?|[一二三四五六七八九十两半几\d]+(?:多|来)?(?:年|个?月|周|天|片|次|粒|毫克|期)?|了/g;

/** Whether a block was written for people like somebody: it names their illness, medicine, allergy or time of life. */
export function isForPeopleLike(conditions: Conditions, { asks, saysWith }: Block) {
  const { has, unknown, notes } = conditions;
  const asked = asks.join('，');
  const names = [...unknown, ...notes].flatMap((note) => {
    const medicines = note.match(new RegExp(MEDICINE, 'g')) ?? [];
    const ills = unknown.includes(note) ? note.replace(AROUND_IT, '，').split('，') : [];
    return [...medicines, ...ills.flatMap((ill) => (ill.length > 3 ? threesOf(ill) : ill))];
  });
  return (
    saysWith.some(([who]) => isSaidTo(who, conditions)) ||
    allergiesOf(conditions).some((food) => asked.includes(`${food}过敏`)) ||
    (/乳糖|奶[^，。]{0,2}[就]?拉/.test(notes.join()) && asked.includes('乳糖不耐')) ||
    MATTER_RULES.some(({ matter, words }) => has.has(matter) && words.test(asked)) ||
    names.some((name) => name.length > 1 && asked.includes(name))
  );
}

const threesOf = (name: string) => [...name].slice(2).map((_, at) => name.slice(at, at + 3));
