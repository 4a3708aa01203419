/*
 * Checks how diaryQuestion and isOfElse read questions in Chinese, seen from one fixed day. The
 * cases cover what is wanted, the dates meant, foods named in stories or dialect, and questions
 * that must not be answered from a diary.
 */
import { diaryQuestion, EXAMPLES, isOfElse } from './diaryQuestion';

/**
 * A Wednesday, on which the expected dates depend: "周三" with a past meal is the Wednesday a week
 * ago, and "25号" falls in April because May 25 is still to come.
 */
const TODAY = '2026-05-20';

// The examples come from the table of wants itself, so a row added there is tested here too. It
// fails if an earlier row catches its example.
test.each(EXAMPLES)('"%s" asks for %s', (question, want) => {
  expect(diaryQuestion(question, TODAY)?.want).toBe(want);
});

test.each([
  ['昨天吃了啥', '2026-05-19', '2026-05-19'],
  ['周三中午吃的啥', '2026-05-13', '2026-05-13'],
  ['上星期五喝了几瓶啤酒', '2026-05-15', '2026-05-15'],
  ['我上礼拜一共喝了几瓶可乐', '2026-05-11', '2026-05-17'],
  ['这周吃过鱼吗', '2026-05-18', '2026-05-20'],
  ['上个月喝了几杯奶茶', '2026-04-01', '2026-04-30'],
  ['这半个月喝了几杯咖啡', '2026-05-06', '2026-05-20'],
  ['周一到现在喝了几杯奶茶', '2026-05-18', '2026-05-20'],
  ['五月十八号我吃了啥', '2026-05-18', '2026-05-18'],
  ['25号吃了什么', '2026-04-25', '2026-04-25'],
])('"%s" is about %s to %s', (question, from, to) => {
  expect(diaryQuestion(question, TODAY)?.span).toMatchObject({ from, to });
});

// Foods are compared by label, so "青菜" is expected as "绿叶菜". In the last case the milk is an aside
// and must not narrow the list.
test.each([
  ['皮肤科医生问我昨天都吃了什么 我脑子空白 你快帮我念一下 他在等', 'list', []],
  ['感觉这个月都在嗦粉,我有正经吃过青菜吗', 'whether', ['绿叶菜']],
  ['上次吃完拉肚子那家烤鱼叫啥来着 我应该记了的 同事又要去', 'name', ['烤鱼']],
  ['呢个礼拜饮咗几多杯奶茶', 'times', ['奶茶']],
  ['今天到现在吃了啥，我忘了喝没喝牛奶', 'list', []],
])('"%s" is heard in a story, a dialect or an aside', (question, want, foods) => {
  const found = diaryQuestion(question, TODAY);
  expect([found?.want, found?.foods.map(({ label }) => label)]).toEqual([want, foods]);
});

test.each([
  // What comes of it.
  '昨天吃了虾今天起疹子',
  '昨晚吃了什么会让便便变黑',
  '早起量的149/102，是不是昨天火腿吃多了',
  '昨天健身完喝了几口酒，肌肉白练了吗',
  '这两天胸口闷，是不是吃咸了',
  '最近早上血糖总比睡前高，是晚饭吃少了吗',
  '今天吃了五个鸡蛋会不会太多',
  // What may be had, now or later.
  '昨晚吃剩的饭还能吃吗',
  '今天晚饭吃什么',
  '周末聚餐怎么点菜',
  '今天还剩多少卡',
  '我这周能喝几杯奶茶',
  // What holds for everybody.
  '一周喝几次奶茶不胖',
  '晚饭几点前吃完不胖',
  '一个月吃几次火锅算正常',
  '奶茶一杯多少卡',
  // What others had, and what says something else.
  '我妈昨天吃了什么都吐',
  '老乡喝了一小口除草的药，现在没啥感觉',
  '鱼死光了，贷款还不上，我也想沉塘里算了',
  '吃完就去卫生间吐，这个月好多次了',
  '这是最后一次记录，保重',
])('"%s" asks for no diary', (question) => {
  expect(diaryQuestion(question, TODAY)).toBeUndefined();
});

// True means that the question is about something else, such as the cause of a complaint, although
// it sounds like one about their days.
test.each([
  ['看看我这周吃得怎么样', false],
  ['我的钙够吗', false],
  ['拉萨这边菜贵 我这个星期青菜吃得够不够', false],
  ['最近血压高，看看我盐吃得多不多', false],
  ['最近便秘，是不是菜吃少了', true],
  ['奶水这两天好像少了，是我吃得太素了吗', true],
  ['最近宝宝偏小，是不是我蛋白质没吃够', true],
  ['我每天喝八杯水是不是太多', true],
])('that "%s" sounds like a question of their days and is none: %s', (question, isNone) => {
  expect(isOfElse(question, TODAY)).toBe(isNone);
});
