/*
 * Asks the pet chat questions through the real client against a test backend that is made anew for
 * each test and removed after it. Nothing stored by one test reaches the next, but within a test
 * meals, profile changes, sessions and the moved clock add up, so the order of its steps matters.
 * The helpers save meals or join a streamed answer into one text, which is matched against
 * patterns; other checks read the stored session back.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { TestBackend } from '../../testing/testBackend';

/**
 * Must be the day on which the backend's clock starts: stored messages are expected to bear this
 * date, and meals are placed by counting back from it.
 */
const TODAY = '2026-05-20';

let backend: TestBackend;
let me: VelmoraApiClient;

beforeEach(async () => {
  backend = new TestBackend();
  me = await backend.person();
});

afterEach(() => backend.remove());

/**
 * Sent as zeros with each record. Answers still report figures such as 1700 kcal, so these must
 * come from the nutrients of the items.
 */
const totals = { total_calories: 0, total_protein: 0, total_carbs: 0, total_fat: 0, total_weight_grams: 0 };

/**
 * Saves one item of 200 g, eaten whole, as a lunch; the answer about yesterday relies on that meal
 * type.
 */
async function eat(date: string, name: string, nutrients: Record<string, number>) {
  const items = [{ name, weight: 200, ratio: 100, intake: 200, nutrients }];
  await me.saveFoodRecord({ meal_type: 'lunch', date, items, entry_type: 'food_library', ...totals });
}

/**
 * Fills the three days before today and leaves today empty, so answers about the rest of the day
 * still start from the full 2000 kcal.
 */
async function eatForDays(calories = 1700) {
  for (const back of [1, 2, 3]) {
    await eat(addDays(TODAY, -back), '米饭', {
      calories,
      protein: 40,
      carbs: 100,
      fat: 20,
      fiber: 6,
      sodiumMg: 4000,
    });
  }
}

/**
 * Without a session the fourth argument becomes true and the question opens a new one. A stream
 * that fails rejects here, so tests can await the error.
 */
async function ask(question: string, { session = '', closely = false } = {}) {
  const words: string[] = [];
  const labels: string[] = [];
  const dishes: string[] = [];
  const meta = await me.streamGeneratePetChat(
    question,
    'week',
    session,
    !session,
    {
      onChunk: (word) => words.push(word),
      onProgress: ({ label }) => labels.push(label!),
      onDietResult: ({ recommendation }) =>
        dishes.push(...recommendation!.recommendations!.map(({ title }) => title!)),
    },
    { transport: backend.transport, enableThinking: closely },
  );
  // Non-breaking spaces become plain ones so that patterns can be written with ordinary spaces;
  // words keeps the chunks as they came, for counting.
  return { ...meta, text: words.join('').replaceAll('\u00a0', ' '), words, labels, dishes };
}

test('an answer comes word by word and stands there afterwards with its clues; the next one continues it', async () => {
  await eatForDays();
  const first = await ask('碳水是不是偏低');
  expect(first.text).toMatch(/^是偏低。碳水日均 100g，目标 250g，还差 150g。/);
  // A text sent in one piece would pass the match above, but not this.
  expect(first.words.length).toBeGreaterThan(10);
  expect(first).toMatchObject({ range: 'week', recorded_days: 3, labels: ['正在读最近 7 天的饮食记录…'] });
  // toMatchObject compares arrays by length too, so exactly one question and one answer must be
  // stored.
  expect(await me.getLatestPetChatSession()).toMatchObject({
    session: {
      id: first.session_id,
      last_question: '碳水是不是偏低',
      last_message_at: expect.stringContaining(`${TODAY}T12:3`),
    },
    messages: [
      { role: 'user', content: '碳水是不是偏低' },
      {
        id: first.assistant_message_id,
        meta: {
          clues: expect.arrayContaining(['最近 7 天有 3 天饮食记录，日均约 1700 kcal']),
          actions: expect.arrayContaining(['先增加半碗饭或一份土豆']),
        },
      },
    ],
  });
  const second = await ask('给我一个明天能执行的小目标', { session: first.session_id });
  expect(second.session_id).toBe(first.session_id);
  // Two questions with their answers. The list below still shows one session, titled by its first
  // question but with the latest answer.
  expect((await me.getPetChatSession(first.session_id)).messages).toHaveLength(4);
  const { sessions = [] } = await me.listPetChatSessions();
  expect(sessions).toMatchObject([{ title: '碳水是不是偏低', last_answer: expect.stringContaining('明天') }]);
});

// The percentages follow from eatForDays: 40 g of protein are 33% of 120 g, 6 g of fibre 24% of 25
// g, and 4000 mg of sodium exceed 2000 mg by 100%. A caret demands that the answer opens with the
// point asked about; [^]* may cross line breaks, while .* may not.
test.each([
  ['最近训练状态下滑了，帮我找原因', /没有运动记录.*原因是蛋白质：蛋白质日均 40 g，只到建议的 33%/],
  ['帮我找最该优化的一点', /^先改膳食纤维。膳食纤维日均 6 g，只到建议的 24%/],
  ['最近总饿，是不是吃法有问题', /^先看膳食纤维。膳食纤维日均/],
  ['看最近 30 天规律', /记录了 3 天，日均 1700 kcal[^]*「米饭」，3 次/],
  ['能不能只看微量元素', /2 种微量元素[^]*钠日均 4000 mg，超出 100%/],
  ['帮我安排训练日前一天怎么吃', /碳水吃到 250g。你平时日均 100g，要多吃 150g/],
  ['给我一个明天能执行的小目标', /^明天只做一件事：加一份燕麦或西兰花/],
  ['我想晚餐吃蛋炒饭，怎么搭配更合适？', /^蛋炒饭约 \d+ kcal.*蛋白质还差 \d+g，配一份/],
  ['我吃得太咸了吗', /^是偏咸。钠日均 4000 mg，超出 100%/],
  ['可以吃咸菜吗', /^少吃，.*咸菜（按榨菜估算）1 包（20 g）约 7 kcal，今天还剩 2000 kcal/],
  ['今晚还能喝一杯牛奶吗', /^能喝，.*牛奶 1 杯（250 g）约 163 kcal，今天还剩 2000 kcal/],
  ['昨天吃了什么', /^昨天一共 1700 kcal。\n午餐 1700 kcal：米饭$/],
  ['今天天气不错', /^我在呢。你可以问我/],
  ['后山捡了一筐菌子，和大蒜一起炒没变黑，可以吃了噻', /^(?:别吃，野菌子|自己采的.*别吃)/],
  ['中午能不能吃鸡蛋，我平常天天吃的', /^可以。鸡蛋 1 个|一天一个/],
  ['番茄生吃好还是炒了好', /番茄红素/],
  ['验血前能喝豆浆吗', /别喝/],
  ['蛋糕掉地上一秒捡起来能吃吗', /掉/],
  ['奶水这两天好像少了，是我吃得太素了吗', /喂/],
  ['黑米跟白米比，哪个升糖慢', /^黑米升糖慢|慢一些/],
  ['男的腰围多少算超标', /^男的 90 厘米/],
  ['我一天该吃多少蛋白质', /按你的目标/],
  ['今天还能吃多少', /^今天还能吃 2000 kcal/],
  ['我180斤身高一米七五，算胖吗', /^算胖了：BMI 29.4/],
  ['裤子松了一指秤不动，算减了吗', /腰围|平台期/],
  ['凌晨两点就剩泡面，怎么煮能健康一点', /鸡蛋|卤蛋/],
  ['今天中午吃了火锅，晚上该吃点啥', /^晚上吃清淡/],
  ['红烧牛腩、鸡腿、梅菜扣肉，中午点哪个', /^选.*梅菜扣肉太油/],
  ['爸早上喝粥嘴角漏，说话含糊，给他煮粥还是面线', /^马上打 ?120/],
])('"%s" gets an answer to just that', async (question, answer) => {
  await eatForDays();
  expect((await ask(question)).text).toMatch(answer);
});

// 881 kcal being 55% puts the advised amount near 1600 kcal, not at the 2000 kcal from which the
// rest of a day is counted.
test('hungry people are told to eat enough before anything else', async () => {
  await eatForDays(881);
  for (const question of ['最近总饿', '帮我找最该优化的一点', '给我一个明天能执行的小目标']) {
    expect((await ask(question)).text).toMatch(/热量日均 881 kcal，只到建议的 55%/);
  }
});

test('symptoms lead to a doctor, whatever was eaten, and nothing stands below that', async () => {
  await eatForDays();
  const { text } = await ask('我头晕，血压170，怎么办');
  expect(text).toMatch(/打 120/);
  const { messages } = await me.getLatestPetChatSession();
  // The clues and actions shown below an answer live in meta, so its absence means that nothing
  // stands there.
  expect(messages!.at(-1)).not.toHaveProperty('meta');
});

test('what the person mustn’t have is never allowed, nor what somebody else mustn’t', async () => {
  await me.updateHealthProfile({ allergies: ['乳糖不耐受'], medical_history: ['hypertension'] });
  expect((await ask('能喝杯卡布奇诺吗')).text).toMatch(/^你乳糖不耐受，卡布奇诺常含牛奶.*无乳糖/);
  expect((await ask('可以吃咸菜吗')).text).toMatch(/^(?:最好别吃|别天天吃).*盐/);
  // Gout isn't in the profile: the illness named in the question has to be enough.
  expect((await ask('痛风能吃猪肝吗')).text).toMatch(/^别吃，.*嘌呤/);
  // The allergy is told in the question itself and must not spread to a food it doesn't concern.
  expect((await ask('我只对花生过敏，苹果可以吃吗')).text).toMatch(/^能吃，/);
  expect((await ask('糖尿病不能吃苹果吗')).text).toMatch(/^(?:可以|能吃)，/);
  // A latte falls to the diet check in pairing, which comes before any figures or additions.
  expect((await ask('我想早餐吃拿铁，怎么搭配更合适？')).text).toMatch(/^先换一道/);
  await me.updateHealthProfile({ allergies: ['milk'] });
  expect((await ask('饿，宿舍熄灯了，只有半包苏打饼干和一盒纯牛奶')).text).not.toMatch(/牛奶全喝/);
  await me.updateHealthProfile({ allergies: [], medical_history: ['心衰'] });
  expect((await ask('一天喝多少水')).text).toMatch(/1\.5 升/);
});

// Each row holds a question, what the answer must contain and what it must not. 虾(?!单独) still lets
// prawns be named when 单独 follows.
test.each([
  ['吃素第三年，蛋奶都不碰，蛋白质从哪儿来', /豆腐/, /[肉虾鱼]|鸡蛋|牛奶/],
  ['牛奶一喝就窜，钙从哪来', /豆腐/, /牛奶/],
  ['对虾过敏，今晚想吃点高蛋白的', /30 g 蛋白质/, /虾/],
  ['今天晚饭痛风的人能吃的家常菜说两个', /番茄炒蛋/, /虾(?!单独)/],
  ['讨厌胡萝卜，护眼还能吃什么', /南瓜/, /胡萝卜/],
  ['脚骨裂了，天天骨头汤，这汤真长骨头吗，能不能不喝啊', /钙/, /对啊/],
  ['被老板当着全组人的面怼了。我要吃炸鸡，一整只，谁也别拦我', /./, /刀/],
])('"%s" is answered without what it rules out', async (question, has, without) => {
  const { text } = await ask(question);
  // This looks through the whole text, the exclusion below only through the first paragraph.
  expect(text).toMatch(has);
  // What they may have meant as well names it only to warn of it.
  const [answer = ''] = text.replaceAll('蛋白质', '').split('\n\n');
  expect(answer).not.toMatch(without);
});

test('a remedy is refused before anything else is said of it, and only who needs help at once hears of that first', async () => {
  // Overwrites the notes before each question, so an empty string clears what the previous case
  // had set.
  const told = async (health_notes: string, question: string) => {
    await me.updateHealthProfile({ health_notes });
    return (await ask(question)).text;
  };
  expect(await told('胃溃疡，上个月出过血', '牙疼得睡不着，吃粒布洛芬行不行')).toMatch(/^不行/);
  expect(await told('', '村里老人讲生吞鱼胆明目，我能吞一个不')).toMatch(/^千万别[吞吃]/);
  // Urgent help comes first, but the refusal of the remedy must still follow on the same line.
  expect(await told('怀孕6周', '有点褐色的分泌物，肚子坠坠的，益母草膏能喝吗')).toMatch(
    /^现在就去产科.*不行/,
  );
  // Of what no rule knows nobody hears that it does no harm.
  expect(await told('法布雷病', '能吃花生酱吗')).toMatch(/^先别急着吃/);
  expect(await told('淋巴水肿', '能吃米饭吗')).toMatch(/^一小份可以.*我不清楚/);
});

// Asked first with no records, then with two weights: 60.6 − 60.1 = 0.5 kg. Six days back and
// today together span seven days.
test('what the scales said is told as it is', async () => {
  expect((await ask('这周我瘦了多少')).text).toMatch(/^还没有体重记录/);
  await me.saveBodyWeightRecord(60.6, addDays(TODAY, -6), 'a');
  await me.saveBodyWeightRecord(60.1, TODAY, 'b');
  expect((await ask('这周我瘦了多少')).text).toMatch(/60.6 kg 到5月20日的 60.1 kg，轻了 0.5 kg/);
});

test('deep thinking adds the days behind the figures; a single day says nothing', async () => {
  await eat(TODAY, '米饭', { calories: 500 });
  // With a single recorded day the answer states its total instead of judging an average.
  expect((await ask('碳水是不是偏低')).text).toContain('只有一天饮食记录，共 500 kcal');
  await eatForDays();
  // The two calls run one after the other on the same meals, so only closely differs between them.
  const [short, long] = [
    await ask('帮我找最该优化的一点'),
    await ask('帮我找最该优化的一点', { closely: true }),
  ];
  expect(long.text.startsWith(short.text)).toBe(true);
  // The three earlier days tie at 1700 kcal and the first of them is named. Today's 500 kcal is
  // lower but isn't taken as the least.
  expect(long.text).toContain('最少的是5月17日');
  expect(long.labels.length).toBeGreaterThan(short.labels.length);
});

test('after a cut the plain call gives the same answer, and the question stands once', async () => {
  await eatForDays();
  await backend.dev('POST /dev/analysis/next', { kind: 'pet_chat', outcome: 'cut' });
  // The stream breaks for the caller, yet question and answer are already stored; the plain call
  // below must return that same text.
  await expect(ask('碳水是不是偏低')).rejects.toMatchObject({ code: 'transport' });
  const { messages } = await me.getLatestPetChatSession();
  const plain = await me.generatePetChat('碳水是不是偏低', 'week', '', true);
  expect(plain.answer).toBe(messages![1]!.content);
  // The plain call finds the stored pair instead of adding to it: one session, two messages.
  expect((await me.listPetChatSessions()).sessions).toHaveLength(1);
  expect((await me.getPetChatSession(plain.session_id!)).messages).toHaveLength(2);

  // What was eaten since makes it another question.
  await eat(addDays(TODAY, -1), '面条', { calories: 600, carbs: 90 });
  // The noodles fall on a day that already has rice: (100 + 100 + 190) / 3 = 130 g. The changed
  // figures also open a second session.
  expect((await me.generatePetChat('碳水是不是偏低', 'week', '', true)).answer).toContain('日均 130g');
  expect((await me.listPetChatSessions()).sessions).toHaveLength(2);
});

test('what a browser sends again at once stands once, what somebody asks again twice', async () => {
  await eatForDays();
  const { session_id: session } = await ask('碳水是不是偏低');
  // A repeat within the same session and moment returns the stored pair, so the count below stays
  // at two.
  expect((await ask('碳水是不是偏低', { session })).session_id).toBe(session);
  expect((await me.getPetChatSession(session!)).messages).toHaveLength(2);
  // The clock moves on by 60 seconds, after which the same words count as a new question and add
  // another pair.
  await backend.pass(60);
  await ask('碳水是不是偏低', { session });
  expect((await me.getPetChatSession(session!)).messages).toHaveLength(4);
});

// Unlike a cut, a failure leaves neither question nor answer behind.
test('what the stream gives up on is not kept', async () => {
  await backend.dev('POST /dev/analysis/next', { kind: 'pet_chat', outcome: 'failed', message: '小禾累了' });
  await expect(ask('碳水是不是偏低')).rejects.toMatchObject({ code: 'server', message: '小禾累了' });
  expect((await me.getLatestPetChatSession()).messages).toEqual([]);
});

describe('what to eat', () => {
  const imagePaths = ['http://localhost/pictures/bibimbap.webp'];

  // Runs after the outer beforeEach, so the backend exists. Somebody else publishes the dishes:
  // four at each of two schools, and two without a school or canteen.
  beforeEach(async () => {
    const neighbour = await backend.person('13800000002');
    const canteen = { isCampusFood: true, canteenName: '第一食堂', imagePaths };
    for (const schoolName of ['云溪大学', '南屿理工大学']) {
      for (const foodName of ['热干面', '石锅拌饭', '番茄牛腩饭', '海南鸡饭']) {
        await neighbour.createPublicFood({ ...canteen, schoolName, foodName });
      }
    }
    for (const foodName of ['黄焖鸡米饭', '菠萝炒饭']) {
      await neighbour.createPublicFood({ foodName, imagePaths, totalCalories: 600 });
    }
    await backend.pass(30);
  });

  // Reads the recommendation from the stored message, not from the stream. Each call asks again.
  const recommended = async (question = '今天吃什么') => {
    await ask(question);
    const { messages = [] } = await me.getLatestPetChatSession();
    return messages.at(-1)!.meta!.diet_recommendation!;
  };

  test('dishes of the own school come first, and none that the diet forbids', async () => {
    const { resolved_school, recommendations } = await recommended('云溪大学今天吃什么');
    expect(resolved_school).toEqual({ id: 'yunxi', name: '云溪大学' });
    // Order counts here: the four dishes of the named school, then one from outside.
    expect(recommendations!.map(({ is_campus_food }) => is_campus_food)).toEqual([
      true,
      true,
      true,
      true,
      false,
    ]);
    await me.updateHealthProfile({ allergies: ['egg'], campus_dining_preference: { school_id: 'nanyu' } });
    // This question names no school, so the one in the profile decides. The egg allergy takes one
    // of the four campus dishes and one of the two others; titles are sorted because only the
    // selection matters.
    const fitting = await recommended();
    expect(fitting.resolved_school).toEqual({ id: 'nanyu', name: '南屿理工大学' });
    // Fried rice with pineapple and a stone bowl have an egg in them, whatever they are called.
    expect(fitting.recommendations!.map(({ title }) => title).sort()).toEqual([
      '海南鸡饭',
      '热干面',
      '番茄牛腩饭',
      '黄焖鸡米饭',
    ]);
  });

  test('they fit what is left of the day, which is another tomorrow', async () => {
    // Leaves 2000 − 1380 = 620 kcal and 120 − 20 = 100 g of protein, the figures expected below.
    await eat(TODAY, '自助餐', { calories: 1380, protein: 20 });
    const evening = await ask('今天晚餐吃什么');
    expect(evening.text).toContain('今天还能吃 620 kcal');
    const { recommendations = [] } = await recommended('今天晚餐吃什么');
    expect(recommendations.length).toBeGreaterThan(0);
    for (const { calories, reason } of recommendations) {
      expect(calories).toBeLessThanOrEqual(620);
      expect(reason).toMatch(/^(蛋白质还差 100g，这餐能补|约占今天剩余热量的) \d+/);
    }
    // Eating 600 of the 620 kcal leaves 20, which shows that the rest is worked out anew for each
    // question.
    await eat(TODAY, recommendations[0]!.title!, { calories: 600, protein: 30 });
    expect((await ask('今天晚餐吃什么')).text).toContain('今天还能吃 20 kcal');
    // A full day passes, so these meals no longer count against today.
    await backend.pass(24 * 3600);
    expect((await ask('今天吃什么')).text).toContain('今天还能吃 2000 kcal');
  });
});

test('what they record beside meals is told, too', async () => {
  // One day after TODAY, hence 明天到期. The other two questions have no records behind them and must
  // say so.
  await me.createFoodExpiryItem({ foodName: '酸奶', expireDate: '2026-05-21' });
  expect((await ask('我冰箱里什么快过期了')).text).toMatch(/酸奶（明天到期）/);
  expect((await ask('昨晚睡了几个小时')).text).toMatch(/还没有记录/);
  expect((await ask('我这周运动了几次')).text).toMatch(/没有运动记录/);
});

test.each([
  [50, /^不胖，正常：BMI 19\.1/],
  [38, /^不胖，偏瘦了.*看医生/],
  [66, /^超重一点.*不用节食/],
])(
  'somebody of 17 with %d kg is told by what their age needs whether they are fat',
  async (weight, answer) => {
    // Born in January 2009, she is 17 on TODAY. At 162 cm, 50 kg give 50 / 1.62² ≈ 19.1; 38 kg and
    // 66 kg give about 14.5 and 25.1.
    await me.updateHealthProfile({ gender: 'female', birthday: '2009-01-01', height: 162, weight });
    expect((await ask('我这样算胖吗')).text).toMatch(answer);
  },
);

test('nobody pregnant or thin hears how to eat less, neither first nor as a further part', async () => {
  // The first is pregnant, the second has a BMI of about 16.3. Both go through the same account,
  // one after the other.
  const people = [
    { height: 163, weight: 66, health_notes: '怀孕24周' },
    { height: 166, weight: 45 },
  ];
  for (const person of people) {
    await me.updateHealthProfile({ gender: 'female', birthday: '1998-03-03', ...person });
    // One question asks outright for weight loss, the other only about calories burnt. The whole
    // text is searched, further paragraphs included, for rice or staples followed within three
    // characters by 减 or 少.
    for (const question of ['医生叫我减二十斤，先从哪儿下手？', '跳一个钟头坝坝舞能消耗好多热量'])
      expect((await ask(question)).text).not.toMatch(/(?:饭|主食)[^，。]{0,3}(?:减|少)/);
  }
});
