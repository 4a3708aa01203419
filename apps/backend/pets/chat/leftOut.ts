import { namedInside } from '../../food/phrases';

/** How somebody eats, in their own words, and the groups of foods that go with it. */
const WAYS_TO_EAT: [words: RegExp, without: string[]][] = [
  [/[纯全]素|(?:[蛋奶].{0,2}){2}(?:也|都)?(?:不|没)[碰吃沾要]/, ['vegan']],
  [/吃素|食素|素食(?!汉堡|肉|火锅|店|餐|自助|品)|吃斋|不沾荤|不吃荤|不吃肉|信佛|来个素的/, ['vegetarian']],
  [/回民|回族|清真|穆斯林/, ['pork', 'alcohol']],
];

/** "不爱吃鱼", "牛奶一喝就窜", "鸡胸吃腻了" */
const REFUSED =
  /讨厌|(?<!能|[吃喝碰])不(?:太|大|怎么)?(?:爱|喜欢|想|能|敢)?[吃喝碰沾]|[吃喝]不[了惯下得来]|吃(?:腻|厌|怕|吐|伤|够了)|过敏|不耐受|受不了|戒了|[吃喝].{0,2}就.{0,3}[窜胀拉吐痒]|别(?:放|给我)|除了/;

/** "孩子不喝牛奶怎么办" asks about milk, "不吃油行吗" and "不能吃油吗" about oil, and "吃不下饭" isn't said of rice. */
const NOT_REFUSED =
  /(?:孩子?|[他她])他?(?:爹|爸|妈)[^，。？！\s]{0,2}对?[^，。？！\s]{1,4}过敏|^(?:我家|我)?[^，。？我]{0,4}(?:孩|宝|娃|儿子|女儿|老人|爸|妈)[^，。？]{0,4}不[^，。？]{0,2}[吃喝][^，。？]{1,4}(?:怎么办|咋办)?[？?]?$|(?:孩子?|宝宝|娃|儿子|女儿|孙[子女])[^，。？]{0,4}不[^，。？]{0,2}[吃喝][^，。？]{1,4}(?=[，, ][^，。？]{1,12}(?:行|可以)[吗不么])|不吃[^，。？]{1,4}(?:行不?行?|可以|好|健康)[吗么]?[？?]?$|不能[吃喝碰][^，。？]{1,8}吗[？?]?$|不[肯爱想]?吃[早午晚]?饭|吃不[下进]饭/g;

/** A question without what only sounds as if they did without something. */
export const ofThemselves = (question: string) => question.replace(NOT_REFUSED, '');

/** What a question itself rules out, as groups and names of foods. */
export const leftOutBy = (question: string) => [
  ...WAYS_TO_EAT.flatMap(([words, without]) => (words.test(question) ? without : [])),
  ...question
    .replace(/(?<!鸡)蛋白质?/g, '')
    .replace(/牛羊肉?/g, '牛肉、羊肉')
    .split(/[，,。；;！!？?\s]|只|但|可以|就想|的人|怎么|咋/)
    .filter((clause) => REFUSED.test(clause))
    .flatMap((clause) => namedInside(clause).map(({ name }) => name)),
];

const DOES_WITHOUT =
  /讨厌|不(?:太|大|怎么)?(?:爱|喜欢|能|敢)[吃喝碰]|过敏|不耐受|[吃喝].{0,2}就.{0,3}[窜胀拉吐痒]/;

/** What somebody is allergic to, who is "对鸡蛋过敏或忌口". */
export const allergen = (because: string) => /^对(.+?)过敏/.exec(because)?.[1];

/** "不放鸡蛋能做蛋糕吗": what they are allergic to isn't in it. */
export function isMadeWithout(question: string, because: string) {
  const food = allergen(because);
  return (
    food !== undefined &&
    new RegExp(`(?:不[放加要带用含]|没[有放加用]?|无|去掉?)(?:${food}|${food.at(-1)})`).test(question)
  );
}

/** "讨厌胡萝卜，护眼还能吃什么" asks for what is good for the eyes. */
export function besideLeftOut(question: string) {
  const rest = question
    .split(/(?<=[，,。；;！!？?\s])/)
    .filter((clause) => !DOES_WITHOUT.test(clause))
    .join('');
  return /什么|啥|哪|怎么|点.{1,6}的|主意|推荐/.test(rest) ? rest : question;
}
