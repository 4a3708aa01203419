import type { Conditions } from '../../../body/conditions';
import { labelOf, meaningOf } from '../nutrientWords';
import type { Option } from '../optionFor';

/** What somebody wants of the thing that they choose, the more the better. */
export interface Aim {
  words: RegExp;
  says: string;
  of: (option: Option) => number;
}

const count = (words: RegExp, { name, food }: Option) =>
  `${name} ${food?.name ?? ''}`.match(new RegExp(words, 'g'))?.length ?? 0;

/** How long it keeps somebody full: what is solid, and has protein and fibre. */
const fullness = ({ food }: Option) => {
  const { protein = 0, fiber = 0, calories = 0, sugar = 0 } = food?.per100g ?? {};
  return protein * 2 + fiber * 5 + Math.min(250, calories) / 10 - sugar / 2;
};

/** Said of a question, or of who asks. */
const SOFT = /牙口|没牙|嚼不|咬不|软和|好消化|养胃|好[吞咽]|吞咽|呛咳/;

const LEAST_ENERGY = '热量最低';

const AIMS: Aim[] = [
  { words: /[顶扛抗耐管][得]?[饱饿饥]|饱肚|管饱/, says: '最顶饱', of: fullness },
  {
    words: /不(?:容易|会)?[长发]?胖|减[肥脂重]|瘦|低卡|热量|长肉|罪/,
    says: LEAST_ENERGY,
    of: ({ nutrients }) => -nutrients.calories,
  },
  { words: /蛋白|增肌|长肌肉|练完|健身/, says: '蛋白质最多', of: ({ nutrients }) => nutrients.protein },
  { words: /清淡|不[油腻]|解腻/, says: '最清爽', of: ({ nutrients }) => -nutrients.fat },
  {
    words: /便宜|省钱|实惠|没钱|穷/,
    says: '也实惠',
    of: (option) =>
      count(/蛋|豆|面|粉|粥|馒头|包子|饺|饭|饼/, option) - 2 * count(/牛|羊|虾|蟹|鱼|鳗|鹅/, option),
  },
  {
    words: /下饭/,
    says: '最下饭',
    of: (option) =>
      count(/鱼香|麻婆|红烧|回锅|宫保|小炒|剁椒|酱|辣|番茄炒/, option) - count(/清蒸|白灼|汤|沙拉/, option),
  },
  {
    words: SOFT,
    says: '最软、好消化',
    of: (option) =>
      count(/粥|蒸|豆腐|羹|鱼|软|烂|馄饨/, option) - count(/炸|排骨|烤|煎|饼|牛肉|坚果|辣|糯|年糕/, option),
  },
];

/** "补钙喝哪个" */
function nutrientWanted(question: string): Aim | undefined {
  const key = /补|缺/.test(question) ? meaningOf(question)?.key : undefined;
  if (!key) return undefined;
  return { words: /补/, says: `${labelOf(key)[0]}最多`, of: ({ nutrients }) => nutrients[key] };
}

/** Nobody is led to less who mustn't lose weight. */
export const aimIn = (question: string, { mayLoseWeight, notes, unknown }: Conditions) =>
  (SOFT.test([...notes, ...unknown].join()) ? AIMS.find(({ words }) => words === SOFT) : undefined) ??
  nutrientWanted(question) ??
  AIMS.find(({ words, says }) => words.test(question) && (mayLoseWeight || says !== LEAST_ENERGY));
