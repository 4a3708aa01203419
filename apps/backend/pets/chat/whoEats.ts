import { ONLY_AGE } from './ages';
import { CHILD, OF_CHILD } from './childWords';

const OTHERS = `${CHILD}|[爸妈爹娘]|父亲|母亲|爷爷|奶奶|外[婆公](?!菜)|姥[姥爷]|公公|婆婆(?!丁)|老[公婆伴](?!饼)|丈夫|妻子|媳妇|岳[父母]|[男女]朋?友|朋友|同事|室友|同学|客人|邻居|闺蜜|亲戚|[他她]们?|哥|姐|弟|妹|叔|舅|姨|老人`;

/** "给我妈买了杨桃", "送同事一盒", "喂他" */
const FOR_OTHERS = new RegExp(
  `(?<![挑拨夹留])(?:给|喂|送|帮|替|请|分)(?:了|我)?[^，。我]{0,2}?(?:${OTHERS})`,
);

/** "我妈透析呢", "娃盯着我的鸭脖"; whoever brought, cooked or said something eats none of it. */
const ABOUT_OTHERS = new RegExp(
  `^(?:我|我们?家|家里?)?(?:的)?(?:${OTHERS})(?![^，。]{0,4}(?:说|让|叫|催|劝|非|给|寄|送|买|教|捎|带|做|炖|煮|熬|端|拿|订|点了|来了|冲了|结婚|摆酒|过生日))`,
);
const ABOUT_ME =
  /我(?:自己|也|想|能|可以|就|先|只|天天|每天|一天|一个人|还|今|昨|早|中午|晚上|最近|现在)|^我[吃喝来点整]|(?:给|留给)我/;

/** What a question tells of whoever asks, and what of somebody for whom they ask. */
export function eatersIn(text: string) {
  const said = { mine: [] as string[], theirs: [] as string[] };
  let who: keyof typeof said = 'mine';
  for (const clause of text.replace(/(?<=[吃喝].{1,6})(?=我[吃喝])/g, '，').split(/[，,。；;、！!？?\s]+/)) {
    if ([FOR_OTHERS, ABOUT_OTHERS, ONLY_AGE].some((words) => words.test(clause))) who = 'theirs';
    else if (ABOUT_ME.test(clause)) who = 'mine';
    said[who].push(clause);
  }
  return { mine: said.mine.join('，'), theirs: said.theirs.join('，') };
}

const OF_MOTHER = /我|本人|自己|哺乳|母乳|喂奶|亲喂|产后|月子|孕|剖/;

/** Notes of oneself, and those that go on about a child: "哺乳期，宝宝2个月，查出蚕豆病". */
export function ofChild(notes: string): [own: string, ofChild: string] {
  const own: string[] = [];
  const child: string[] = [];
  for (const note of notes.split(/[，,。；;、\s]+/)) {
    const isOfChild = !OF_MOTHER.test(note) && (OF_CHILD.test(note) || child.length > 0);
    (isOfChild ? child : own).push(note);
  }
  return [own.join('，'), child.join('，')];
}
