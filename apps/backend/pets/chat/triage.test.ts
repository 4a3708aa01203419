/*
 * Puts complaints to `answerTo` and checks how soon each answer sends for help and what it
 * advises. All rows share one person and run through `told`, which first writes the row's health
 * notes into the profile, then returns the text of the answer.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../../testing/testBackend';
import { answerTo } from './answerTo';

const backend = new TestBackend();
let me: VelmoraApiClient;
beforeAll(async () => {
  me = await backend.person();
});
afterAll(() => backend.remove());

/**
 * Writes the notes even where a row has none, so that the diabetes of one row doesn't raise the
 * level of the next.
 */
async function told(text: string, health_notes = '') {
  await me.updateHealthProfile({ health_notes });
  return answerTo(backend.contextOf('13800000001'), { text, range: 'week', closely: false }).text;
}

/**
 * Looks at how an answer begins, since urgency has to stand first. "now" wants the call or the
 * emergency room within the first sentence, after one of three short openings at most. "at home"
 * only rules out three beginnings, so the advice of its row has to show the rest.
 */
const LEVELS = {
  now: /^(?:像一氧化碳中毒，|在家就|先别做饭，)?(?:现在|马上)[^。]*(?:120|急诊|出到屋外)/,
  today: /^(?:明显比平时少，|先停下来[^]{0,60})?(?:现在就去|今天就|马上)/,
  'these days': /^(?:明天|这两天|这几天)/,
  'sugar first': /^像是低血糖，先吃糖/,
  'at home': /^(?!现在|今天|这几天)/,
};

/** Level, what is said to it, the complaint, and what the profile says. */
test.each<[keyof typeof LEVELS, RegExp, string, string?]>([
  // Breath, consciousness, circulation
  ['now', /腹部冲击|往里往上冲/, '奶奶吃年糕噎住了，脸发紫说不出话'],
  ['now', /肾上腺素/, '被马蜂蜇了，身上一片疙瘩，胸口发紧，眼前发黑'],
  ['now', /心梗/, '晚饭后胃堵得慌，左胳膊酸，一身虚汗'],
  ['now', /血栓/, '左腿比右边粗一圈，今天开始喘'],
  ['today', /心电图/, '上三层楼胸口就发紧，歇歇就好'],
  ['now', /中风/, '我妈78，这两天走路有点往一边歪，饭也照吃，血压150'],
  ['now', /中风|抽搐/, '手抖说话不清'],
  ['now', /热射病/, '工友干活晕倒了，身上滚烫'],
  // Poison
  ['now', /河豚/, '吃了河豚，嘴唇发木，走路打晃'],
  ['now', /一氧化碳/, '关着窗吃炭火锅，几个人都头晕恶心'],
  ['at home', /没毒/, '孩子吃了几粒硅胶干燥剂，人没事'],
  // Eyes, lungs, gut, water
  ['today', /眼科/, '左眼像拉了层黑窗帘', '有糖尿病'],
  ['these days', /胃镜/, '我爸吃两口就饱，衣服都宽了，闺女让我问问'],
  ['today', /插管|插尿管/, '从昨晚到现在一滴尿都尿不出来，肚子胀'],
  ['at home', /西梅|猕猴桃|水/, '四天没拉屎了，肚子有点胀，能放屁'],
  // What is with somebody raises the level
  ['today', /移植/, '拉肚子三天，发烧，凉拌菜不干净', '肾移植术后，吃他克莫司'],
  ['today', /白细胞/, '有点怕冷，量了38.1', '上周刚打完化疗'],
  ['today', /瘘管|内瘘/, '胳膊上的瘘今早摸着不震了', '在血透'],
  ['today', /CT/, '踩空磕了头，没破皮', '吃华法林'],
  ['today', /胎心/, '宝宝从早上到现在没怎么动', '孕34周'],
  ['now', /子痫/, '头疼，眼前冒金星', '孕34周'],
  ['now', /胎盘/, '肚子突然像撕开，越来越硬，宝宝也不动了', '孕31周'],
  ['today', /三个月以下/, '宝宝才四十天，量了38.2'],
  ['now', /肾上腺危象|激素突然停/, '软得爬不起来，恶心，药全停了', '红斑狼疮，吃泼尼松'],
  ['today', /地高辛/, '没胃口，看灯泡有黄圈圈', '心衰，吃地高辛'],
  // Small mishaps, and words that only sound like a sign
  ['at home', /小口/, '昨晚喝多了，今天头疼恶心'],
  ['at home', /手腕/, '拉面店干了十年，手腕一到晚上就麻醒'],
  ['today', /肠子堵住|肠梗阻/, '两天没放屁没解手，肚子鼓着，一直吐'],
  ['at home', /./, '睡前滴眼药水好吗'],
  ['at home', /担心你.*12356/, '厂子倒了，回家也不知道咋跟爹妈说，两天没吃东西，也不饿'],
  // Low blood sugar
  ['sugar first', /别喝果汁/, '血糖2.9，出汗', '糖尿病，透析'],
  ['sugar first', /果汁/, '腿发软直冒汗，车停路边了', '糖尿病，吃格列齐特'],
  ['now', /什么都别灌|别灌糖水/, '我爸推不醒，一身汗', '糖尿病，打胰岛素'],
])('%s, with %s: "%s" (%s)', async (level, advice, question, notes = '') => {
  // Urgency and advice are matched apart: the right advice fails if it comes with the wrong level.
  const answer = await told(question, notes);
  expect(answer).toMatch(LEVELS[level]);
  expect(answer).toMatch(advice);
});
