import type { MealType } from '@velmora/client';
import type { Nutrient } from '../nutrientWords';
import { type Clause, clausesOf, NOTHING, together } from './clauses';
import { foodAt, type Wanted } from './kindsOfFood';
import type { Span } from './times';

export type Want =
  | 'sleep'
  | 'expiry'
  | 'water'
  | 'sport'
  | 'dayOf'
  | 'change'
  | 'misnamed'
  | 'counted'
  | 'missed'
  | 'name'
  | 'last'
  | 'compare'
  | 'most'
  | 'clock'
  | 'favourite'
  | 'enough'
  | 'amount'
  | 'times'
  | 'list'
  | 'whether'
  | 'overview';

/** What is wanted | what a question for it has, of which "a/b" needs one | an example. The first that fits counts. */
const WANTS = `
sleep | sleep many/clock | 昨晚我睡了几个小时
expiry | expiry what/which/whether | 冰箱里什么快过期了
water | water many/enough/over/less/since | 昨天喝了多少水
sport | sport many/since/whether | 这周运动了几次
dayOf | belongs day/or time/meal | 凌晨两点那碗粉算昨天的还是今天的
change | change/how record/count/taken how/whether | 记录里把米饭写多了，怎么改
misnamed | taken food | 你记成皮蛋瘦肉粥了，是艇仔粥
counted | count many/no/whether/food/what | 昨天那碗麻辣拌你给我算了多少
dayOf | record day eat meal | 夜里十二点半吃的泡面记哪天
change | record where | 我的饮食记录在哪看
last | last record | 上次记录是什么时候
missed | record since/day | 有几天没记了
missed | record no passes | 这个月有没有超过五天没记录
whether | record whether/no time/food/meal | 昨晚的烧烤记上了吗
name | name food/eat | 上次那家烤鱼叫什么
last | since no food | 多久没吃鱼了
last | last/day food eat/last | 上次吃火锅是什么时候
last | last eat what | 我上一顿吃的什么
favourite | record most what | 我记录里最多的菜是啥
favourite | usual what eat | 我最常吃的是什么
compare | times day/which/over/less/most | 前天和昨天哪天蛋白质高
compare | food2 over/less/most | 最近面吃得多还是饭吃得多
most | most/which day/which/over | 这周哪天吃得最多
clock | late meal | 我最近晚饭是不是吃太晚了
clock | clock meal/eat | 早饭我一般几点吃
times | passes food | 我这个月喝酒没超过三次吧
enough | enough/less/over eat/food/nutrient/energy/time | 我最近是不是吃太多蛋了
amount | many nutrient/energy | 昨晚那顿多少蛋白质
times | many/since food/unit/meal eat/food/takeaway | 上个月我一共喝了几杯奶茶
enough | nutrient show | 看看我最近的钙
list | what/show/which eat/meal/time/record | 昨天吃了什么
whether | no/whether food/meal eat/food | 我这周吃过绿叶菜没
whether | food2 or did | 前天晚上是吃的饺子还是面条来着
amount | many eat/meal | 昨天吃了多少
`
  .trim()
  .split('\n')
  .map((line) => {
    const [want = '', classes = '', example = ''] = line.split(' | ');
    return { want: want as Want, needs: classes.split(' '), example };
  });
export const EXAMPLES = WANTS.map(({ want, example }) => [example, want] as const);

export interface DiaryQuestion {
  text: string;
  want: Want;
  /** Nothing where no time is named. */
  span?: Span;
  other?: Span;
  /** All, where none is named. */
  eatenAt?: MealType[];
  foods: Wanted[];
  nutrient?: Nutrient;
  /** "几杯" */
  unit?: string;
  /** "一般", "总是", "平均" */
  isUsual: boolean;
}

/** More of it tells of something else: in the question, beside it, and beside one that may ask for the cause of something. */
const MOST_UNKNOWN = 3;
const MOST_BESIDE = 12;
const MOST_BEFORE_CAUSE = 2;
const MAY_ASK_FOR_CAUSE: Want[] = ['enough', 'whether'];

const ASKS = 'many what day which since clock whether how where name or taken';
const OF_RECORDS = 'record count taken';
const LOOKS_AT_DAYS = `${OF_RECORDS} show judge`;
/** What makes it a question of their own past: one of each of these. */
const OF_PAST = [
  'time did | time record | time ever | time show | last | usual self | usual time | usual most | self average | record did | record how | record since | record day | record most | record where',
  'count | taken | belongs time | belongs day | no since | self ever | self did day | meal did | time enough | time over | time less',
  'expiry kept | expiry self | time energy | time nutrient | time no | time no food | times',
]
  .join(' | ')
  .split(' | ')
  .map((all) => all.split(' '));

const hasAny = ({ classes }: Pick<Clause, 'classes'>, some: string) =>
  some.split(/[ /]/).some((one) => classes.has(one));
const wantOf = (clause: Clause) =>
  WANTS.find(({ needs }) => needs.every((some) => hasAny(clause, some)))?.want;
const isOfPast = ({ classes, spans }: Clause, today: string) =>
  OF_PAST.some((all) => all.every((one) => classes.has(one))) ||
  // "周末吃什么" may mean the next one.
  spans.some(({ name, to }) => to < today && !name.startsWith('周'));

/** What a question asks of a diary, when it is known that it asks for theirs. */
export function askedOfDiary(text: string, today: string): DiaryQuestion {
  const clauses = clausesOf(text, today);
  const clause = clauses.find(wantOf) ?? clauses.reduce(together, NOTHING);
  return questionOf(text, clause, clauses, wantOf(clause));
}

/** "最近便秘，是不是菜吃少了": what somebody tells first is what they want explained, unless they ask for days of their own. */
const asksForCause = (asking: Clause[], clauses: Clause[]) =>
  !asking.some((clause) => hasAny(clause, `time ${LOOKS_AT_DAYS}`)) &&
  clauses.some((clause) => !asking.includes(clause) && (clause.unknown || hasAny(clause, 'other')));

/** "每天喝八杯水是不是太多": who says how much it is needs no records. */
const SAYS_HOW_MUCH =
  /(?:[每一]天|天天|每顿|一顿|一次)[^，。？！]{0,4}(?:\d+|[一二两三四五六七八九十半]+) ?(?:杯|个|碗|瓶|片|块|勺|根|两|斤|升|顿|m?g|ml|克|毫升|[大千]?卡|k?cal)/i;

/** "昨天吃了虾今天起疹子" sounds like a question of a diary, and tells or asks something else. */
export function isOfElse(text: string, today: string) {
  if (SAYS_HOW_MUCH.test(text)) return true;
  const clauses = clausesOf(text, today);
  const all = clauses.reduce(together, NOTHING);
  const asking = clauses.filter((clause) => hasAny(clause, `${ASKS} show judge verdict`));
  if (!asking.length) return all.unknown.length > 0 || hasAny(all, 'other');
  return (
    asking.some((clause) => hasAny(clause, 'other')) ||
    asksForCause(asking, clauses) ||
    (!hasAny(all, LOOKS_AT_DAYS) && asking.every(({ unknown }) => unknown.length > MOST_UNKNOWN))
  );
}

/** "喝了几瓶啤酒，半夜大脚趾疼醒", "水喝得特别多还是渴，人瘦了七八斤": nobody wants the bottles or glasses counted. */
const FEELS = /[疼痛肿痒渴呛晕喘]|[返反泛]酸|酸水|烧心|心慌|难受|不舒服|[瘦掉轻]了[^，。？！]{0,4}斤/;

/** What somebody wants to know of their own diary; nothing for all other questions. */
export function diaryQuestion(text: string, today: string): DiaryQuestion | undefined {
  const clauses = clausesOf(text, today);
  const all = clauses.reduce(together, NOTHING);
  if (FEELS.test(text) && !hasAny(all, OF_RECORDS)) return undefined;
  const questions = clauses.filter((clause) => hasAny(clause, ASKS));
  const asking = questions.length || !hasAny(all, 'show') ? questions : [all];
  if (!asking.length) return undefined;
  const isOfRecords =
    hasAny(all, OF_RECORDS) ||
    clauses.some((clause) => hasAny(clause, 'belongs') && hasAny(clause, 'times day or'));
  const isOther = asking.some(
    (clause) =>
      clause.unknown.length > MOST_UNKNOWN ||
      hasAny(clause, 'medicine') ||
      (hasAny(clause, 'other') && !(isOfRecords && hasAny(clause, 'record count taken belongs change'))),
  );
  if (isOther || !(isOfRecords ? clauses : asking).some((clause) => isOfPast(clause, today)))
    return undefined;
  const isAside = asking.some((clause) => !wantOf(clause) && clause.unknown);
  // "昨天喝了几口酒，白练了吗" asks for something else in the end.
  if (!isOfRecords && isAside) return undefined;
  const clause = asking.find(wantOf) ?? all;
  const want = wantOf(clause);
  if (!want) return undefined;
  const beside = clauses
    .filter((one) => !asking.includes(one))
    .reduce((sum, { unknown }) => sum + unknown.length, 0);
  const mayAskForCause = MAY_ASK_FOR_CAUSE.includes(want);
  if (beside > (mayAskForCause ? MOST_BEFORE_CAUSE : MOST_BESIDE)) return undefined;
  if (mayAskForCause && asksForCause(asking, clauses)) return undefined;
  return questionOf(text, clause, clauses, want);
}

function questionOf(text: string, clause: Clause, clauses: Clause[], want: Want = 'overview'): DiaryQuestion {
  const all = clauses.reduce(together, NOTHING);
  const [span, other] = clause.spans.length ? clause.spans : all.spans;
  const { nutrient, unit } = clause;
  const isWhole = ALL_FOODS.includes(want);
  const named = ABOUT_RECORDS.includes(want) || (!clause.foods.length && !isWhole) ? all.foods : clause.foods;
  // "这周都喝了啥"
  const drinks = isWhole && text.includes('喝') && !text.includes('吃') ? foodAt('饮品', 0) : undefined;
  const foods = named.length || !drinks ? named : [drinks];
  return {
    text,
    want,
    span,
    other,
    eatenAt: clause.eatenAt ?? all.eatenAt,
    foods,
    nutrient,
    unit,
    isUsual: hasAny(all, 'usual average'),
  };
}

/** They may name the foods in several clauses. */
const ABOUT_RECORDS: Want[] = ['change', 'misnamed', 'counted', 'dayOf'];
/** "今天吃了啥，忘了喝没喝牛奶" */
const ALL_FOODS: Want[] = ['list', 'most', 'favourite'];
