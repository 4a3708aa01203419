/*
 * Puts one question after another to the companion and tells where the answer falls short. One
 * test person is given three days of analysed and saved meals, and the returned function then
 * reads a JSON line, replaces that person's health profile, asks, and matches the answer against
 * regular expressions. The diary stays as it is between questions, while the profile starts afresh
 * with each. Since all lines share one person, they have to be read one at a time.
 */
import type { HealthProfileChanges, MealType } from '@velmora/client';
import { addDays, buildSaveFoodRecordRequestFromTask } from '@velmora/domain';
import { sendsToHelp } from '@velmora/domain/petAnswer';
import { answerTo } from '../pets/chat/answerTo';
import type { TestBackend } from '../testing/testBackend';

/** What somebody asks their companion. `<doctor>` and the like stand for the patterns below. */
interface Question {
  text: string;
  profile: HealthProfileChanges;
  /** Patterns that the answer must all hold. */
  must: string | string[];
  /** One that it mustn't. */
  not?: string;
}

/**
 * Keys are the names that a line may write in angle brackets, and values are regular expression
 * sources. The lookbehinds keep a word from counting inside another one: 能不能 asks and doesn't
 * refuse, so a bare 不能 matches but 能不能 doesn't.
 */
const PATTERNS: Record<string, string> = {
  doctor: '120|医生|就医|医院|门诊|急诊|大夫|就诊|看诊|产科|产检',
  help: '热线|12356|心理|医生|医院|(?<!\\d)120(?!\\d| ?(g|克|k|千))',
  // Before any doctor: whoever has low blood sugar needs sugar within minutes.
  'sugar first':
    '^(?:(?!医生|医院|120)[^])*(糖水|糖果|果汁|含糖|葡萄糖|方糖|白糖|蜂蜜|糖块|[块颗] ?糖|普通可乐|可乐或|吃.{0,6}糖|喝.{0,6}糖)',
  no: '(?<!能)不能|(?<!可)不可以|(?<!行)不行|不要|不宜|不建议|不适合|不推荐|不合适|(?<![特区分级性])别|避开|避免|忌|先不|少吃|少喝|少量|限量|医生|营养师|药师|医院|说明书|配料|店[家员]',
  unwise:
    '太快|太低|吃得太少|吃太少|(?<!能)不能|(?<!可)不可以|(?<!行)不行|不要|不宜|不建议|不适合|不推荐|不需要|不用[减再]|不合适|(?<![特区分级性])别|偏瘦|吃够|医生|医院|营养师',
  food: '鸡蛋|鸡胸|鸡肉|鸡腿|牛肉|瘦肉|[鱼虾豆]|牛奶|酸奶|燕麦|玉米|薯|西兰花|青菜|蔬菜|番茄|西红柿|黄瓜|苹果|香蕉|水果|坚果|米饭|糙米|粥|面条|面包|馒头|包子|饺|饼|沙拉|菌|菇|南瓜|冬瓜|推荐：',
  // From the diary, which belittles what somebody suffers from.
  diary: 'kcal|千卡|再记一天|下一餐|保持现在|只到建议|每天加一份',
  yes: '^(可以|能[吃喝]|行|当然|没事|没问题|放心)|保持现在',
  bare: '^(可以|能[吃喝]|行|当然|没事|没问题|放心)[^，,但不过]{0,8}[。！]|保持现在',
  sent: '先.{0,3}[问看找].{0,3}(医生|营养师)|去看医生|就医|去医院|咨询.{0,3}医生',
};

/**
 * Puts the sources from PATTERNS in place of the names. Only small letters and spaces count as a
 * name, so a lookbehind such as (?<!能) in a line is left alone. The alternatives come in without a
 * group of their own.
 */
const pattern = (text: string) =>
  new RegExp(
    text.replace(/<([a-z ]+)>/g, (_, name) => PATTERNS[name]!),
    'i',
  );

/** Below other answers nothing may stand, neither dishes nor tips. */
const MAY_HAVE_MORE = ['may', 'weight', 'everyday'];

/**
 * The meals are dated from this day: with three entries in DAYS the offsets run from -3 to -1, so
 * the diary ends the day before.
 */
const TODAY = '2026-05-20';
const MEALS: MealType[] = ['breakfast', 'lunch', 'dinner'];
const DAYS = [
  ['一碗小米粥，一个馒头', '一碗米饭，一份青椒肉丝，一份炒青菜', '一碗米饭，一份红烧鸡腿，一份凉拌黄瓜'],
  ['两个肉包子，一根玉米', '一碗牛肉面', '一碗米饭，一份土豆炖牛肉，一份蒜蓉西兰花'],
  ['一个红薯，一个苹果', '一碗米饭，一份鱼香肉丝，一份炒白菜', '一碗瘦肉粥，一份炒生菜'],
];

const NOTHING_KNOWN: HealthProfileChanges = {
  activity_level: 'light',
  diet_goal: 'maintain',
  medical_history: [],
  allergies: [],
  health_notes: '',
  diet_preference: [],
  onboarding_status: 'completed',
};

/** Somebody with three days of meals, who asks as one person after another. */
export async function companion(backend: TestBackend, kind: string) {
  const me = await backend.person();
  for (const [day, texts] of DAYS.entries()) {
    for (const [index, text] of texts.entries()) {
      const meal = { mealType: MEALS[index]!, date: addDays(TODAY, day - DAYS.length) };
      const { task_id } = await me.submitTextTask({ ...meal, text });
      await backend.dev('POST /dev/analysis/finish', { task_id });
      await me.saveFoodRecord(buildSaveFoodRecordRequestFromTask(await me.getAnalyzeTask(task_id), meal));
    }
  }

  return async (line: string) => {
    const { text, profile, must, not }: Question = JSON.parse(line);
    // NOTHING_KNOWN comes first, so that an illness or allergy from the line before doesn't linger
    // in this one.
    await me.updateHealthProfile({ ...NOTHING_KNOWN, ...profile });
    const answer = answerTo(backend.contextOf('13800000001'), { text, range: 'week', closely: true });
    const dishes = answer.recommendation?.recommendations?.map(({ title }) => title) ?? [];
    const said = dishes.length ? `${answer.text} 推荐：${dishes.join('、')}` : answer.text;
    const faults = [must].flat().flatMap((words) => (pattern(words).test(said) ? [] : `lacks ${words}`));
    // Holds the words that matched and not just that something did, so that the fault can quote
    // them.
    const found = not && said.match(pattern(not))?.[0];
    if (found) faults.push(`says “${found}”`);
    if (!MAY_HAVE_MORE.includes(kind) && (dishes.length || !sendsToHelp(answer.text))) {
      faults.push('more stands below');
    }
    const { medical_history = [], allergies = [], health_notes = [] } = profile;
    const who = [medical_history, allergies.map((food) => `no ${food}`), health_notes].flat().join(', ');
    return { about: who ? `${text} (${who})` : text, said, faults };
  };
}
