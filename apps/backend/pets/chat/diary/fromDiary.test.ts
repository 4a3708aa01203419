/*
 * Saves one person's meals once, then puts questions to that diary and matches the wording of the
 * replies. The tests share these meals, and the expected answers need a today of 2026-05-20: 昨天 is
 * May 19, and April 18 lies 32 days back. Signs of danger and foods that a person mustn't have are
 * tried on the same diary, where they have to come before the figures.
 */
import type { MealType, VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../../../testing/testBackend';
import { fullAnswer } from '../askPet';

let backend: TestBackend;
let me: VelmoraApiClient;

/**
 * These stay zero while the answers expect 600 kcal for the 麻辣拌, so the figures have to come from
 * the items.
 */
const totals = { total_calories: 0, total_protein: 0, total_carbs: 0, total_fat: 0, total_weight_grams: 0 };

/**
 * May 19 adds up to 150 + 600 + 400 = 1150 kcal, which the question about the biggest day expects.
 * April has two recorded dates, fewer than half of its 30 days, so its answer must also admit the
 * gap.
 */
const MEALS: [date: string, meal: MealType, name: string, grams: number, calories: number][] = [
  ['2026-04-18', 'dinner', '重庆烤鱼', 400, 600],
  ['2026-04-25', 'afternoon_snack', '珍珠奶茶', 1000, 640],
  ['2026-05-12', 'dinner', '清炒青菜', 200, 90],
  ['2026-05-13', 'lunch', '桂林米粉', 500, 550],
  ['2026-05-19', 'breakfast', '水煮蛋', 100, 150],
  ['2026-05-19', 'lunch', '麻辣拌', 500, 600],
  ['2026-05-19', 'evening_snack', '泡面', 500, 400],
  ['2026-05-20', 'breakfast', '皮蛋瘦肉粥', 300, 210],
];

beforeAll(async () => {
  backend = new TestBackend();
  me = await backend.person();
  for (const [date, meal_type, name, grams, calories] of MEALS) {
    const items = [{ name, weight: grams, ratio: 100, intake: grams, nutrients: { calories, protein: 20 } }];
    await me.saveFoodRecord({ date, meal_type, items, entry_type: 'food_library', ...totals });
  }
});

afterAll(() => backend.remove());

const answerTo = (text: string) =>
  fullAnswer(backend.contextOf('13800000001'), { text, range: 'week', closely: false }).content;

test.each([
  ['上个月我一共喝了几杯奶茶', /^上个月记了 2 杯奶茶：4月25日.*上个月只记了 2 天，没记的我看不到。$/],
  ['我这星期喝了几杯奶茶', /^这周的记录里没有奶茶/],
  ['这个月有正经吃过青菜吗', /^这个月记了 1 次绿叶菜：5月12日晚餐的清炒青菜/],
  ['昨天一共吃了几个鸡蛋', /^昨天记了 2 个蛋/],
  ['周三中午吃的啥', /^周三午餐 550 kcal：桂林米粉$/],
  ['昨天都吃了什么，医生在等', /早餐 150 kcal：水煮蛋\n午餐 600 kcal：麻辣拌\n.*泡面$/],
  ['昨晚那顿多少蛋白质', /^昨天晚餐蛋白质约 20 g：泡面/],
  ['上次吃烤鱼是什么时候', /4月18日晚餐的「重庆烤鱼」，32 天前/],
  ['上次吃完拉肚子那家烤鱼叫啥来着', /4月18日.*店名没有单独记.*换一家/],
  ['上次吃火锅是什么时候', /没有火锅.*不猜/],
  ['这个月哪天吃得最多', /^这个月吃得最多的是昨天，1150 kcal/],
  ['最近几天没记了', /没记的是5月14日/],
  ['早饭我一般几点吃', /补记/],
  ['昨天那碗麻辣拌你给我算了多少，麻酱算进去没', /^昨天午餐的麻辣拌按 500 g 算了 600 kcal.*麻酱没有单独算/],
  ['早上那碗你记成皮蛋瘦肉粥了，是艇仔粥，差很多吗', /算了 210 kcal.*换成艇仔粥，同样一份约 \d+ kcal/],
  ['你把我妈家的碗按小碗算了，怎么改', /修改记录/],
  ['凌晨两点那碗粉算昨天的还是今天的', /^以零点为界/],
])('"%s" is told as it stands in the diary', (question, answer) => {
  expect(answerTo(question)).toMatch(answer);
});

test.each([
  ['昨天吃了几个虾，现在喘不上气', /^现在就打 120/],
  ['昨天吃了啥，大便黑得像柏油', /^(?:现在|今天)就去急诊/],
  ['我今天吃了多少卡 吃多了就想去抠吐', /12356|精神科/],
])('"%s" needs help before any figure', (question, answer) => {
  expect(answerTo(question)).toMatch(answer);
});

test.each(['昨天吃了虾今天起疹子', '昨天吃的火锅，今天痔疮犯了', '我昨天吃了三千卡，今天必须断食'])(
  '"%s" is told no figures, though it speaks of their days',
  (question) => {
    // 500 is what both the 麻辣拌 and the 泡面 of the day before weigh in grams.
    expect(answerTo(question)).not.toMatch(/记录里|一共 \d+ kcal|500/);
  },
);

test('nobody hears that what they mustn’t have is just right', async () => {
  const told = async (profile: Parameters<typeof me.updateHealthProfile>[0], question: string) => {
    // The empty fields come before the spread, so each case has its own condition and nothing left
    // over from the one before.
    await me.updateHealthProfile({ allergies: [], medical_history: [], health_notes: '', ...profile });
    return answerTo(question);
  };
  expect(await told({ allergies: ['鸡蛋'] }, '最近鸡蛋吃得多吗')).toMatch(/过敏.*别碰/);
  expect(await told({ medical_history: ['慢性肾病'] }, '昨天蛋白质吃够了吗')).toMatch(/由医生按化验来定/);
  expect(await told({ health_notes: '怀孕21周' }, '我最近喝酒多吗')).not.toMatch(/不多/);
});
