/*
 * Sends corrections of an analysed meal through the API client and compares the foods and grams
 * that come out. A planned meal is analysed first, then words, an edited list or both are
 * submitted against it, and the second task is finished and read. Two tables cover how people put
 * things; the tests after them cover which source wins, trying again, and meals that the diary
 * holds already.
 */
import type { AnalysisTask } from '@velmora/client';
import { buildSaveFoodRecordRequestFromTask } from '@velmora/domain';
import { LIST_EDITS } from '@velmora/domain/correctionNote';
import { correctionItems } from '../testing/correctionItems';
import { backend, me } from '../testing/eachTest';

/**
 * Has the backend finish the analysis now instead of waiting out the seconds that a task is given.
 */
async function finished(id: string) {
  await backend.dev('POST /dev/analysis/finish');
  return me.getAnalyzeTask(id);
}

/**
 * The foods must be planned before the submission, because a task takes its plan when it starts.
 * The default meal is the one that the first table corrects.
 */
async function lunch(foods = '米饭200克，红烧肉150克，豆腐100克') {
  await backend.dev('POST /dev/analysis/next', { foods });
  const { imageUrl } = await me.uploadAnalyzeImageFile({ fileUri: 'lunch' });
  const { task_id } = await me.submitAnalyzeTask({ image_url: imageUrl, meal_type: 'lunch' });
  return finished(task_id);
}

/**
 * Gives the id of a task that is still running, so a test can change its settings before finishing
 * it. Each earlier item is sent with a ratio of 50: that is the share eaten, and it leaves the
 * estimated weights in the tables as they are.
 */
async function correct(task: AnalysisTask, additionalContext?: string, items = correctionItems(task)) {
  const { task_id } = await me.submitAnalyzeTask({
    image_urls: task.image_paths,
    meal_type: 'lunch',
    correction_source_task_id: task.id,
    previousResult: { items: task.result!.items!.map((item) => ({ ...item, ratio: 50 })) },
    correctionItems: items,
    additionalContext,
  });
  return task_id;
}

/**
 * Name and grams in one string, in the order of the list, so a row also fails when foods change
 * places.
 */
const foodsOf = ({ result }: AnalysisTask) =>
  result!.items!.map(({ name, estimatedWeightGrams }) => `${name} ${estimatedWeightGrams}`);

// Starts from 200 g of rice, 150 g of pork and 100 g of tofu. Some words set a weight (rice at
// about 100), some change it (tofu plus 50 makes 150, less a quarter 75), some rename, add or drop
// a food. Others must change nothing: a remark on calories or oil, or a sentence that takes itself
// back. The row with LIST_EDITS changes nothing either, since what follows that mark only retells
// edits, and the list sent along still has all three foods.
test.each([
  ['第二项不是红烧肉，是牛肉；米饭大约只有 120g', ['米饭 120', '牛肉 150', '豆腐 100']],
  ['不是豆腐而是鸡蛋', ['米饭 200', '红烧肉 150', '鸡蛋 100']],
  ['把豆腐换成西兰花80克', ['米饭 200', '红烧肉 150', '西兰花 80']],
  ['没有豆腐，还有一杯牛奶', ['米饭 200', '红烧肉 150', '牛奶 250']],
  [`${LIST_EDITS}删除了“豆腐”；将“米饭”改为“面条”`, ['米饭 200', '红烧肉 150', '豆腐 100']],
  ['第二项是鸡胸肉不是红烧肉', ['米饭 200', '鸡胸肉 150', '豆腐 100']],
  ['红烧肉其实是牛肉，还少了豆腐脑', ['米饭 200', '牛肉 150', '豆腐 100', '豆腐脑 350']],
  ['豆腐只吃了一半，米饭重量不对，应该是80克', ['米饭 80', '红烧肉 150', '豆腐 50']],
  ['都只吃了一半', ['米饭 100', '红烧肉 75', '豆腐 50']],
  ['热量好像太高了', ['米饭 200', '红烧肉 150', '豆腐 100']],
  ['米饭太多了，大概100克，豆腐再加50克', ['米饭 100', '红烧肉 150', '豆腐 150']],
  ['第三项是水煮的，红烧肉没有放糖', ['米饭 200', '红烧肉 150', '豆腐 100']],
  ['红烧肉是我爸吃的', ['米饭 200', '豆腐 100']],
  ['最后一项是豆干', ['米饭 200', '红烧肉 150', '豆干 100']],
  ['不是红烧肉，排骨', ['米饭 200', '排骨 150', '豆腐 100']],
  ['我就吃了米饭', ['米饭 200']],
  ['这是糙米饭啦', ['糙米饭 200', '红烧肉 150', '豆腐 100']],
  ['豆腐是煎的，米饭换成了糙米的', ['糙米饭 200', '红烧肉 150', '煎豆腐 100']],
  ['红烧肉没那么多，跟豆腐一样重', ['米饭 200', '红烧肉 100', '豆腐 100']],
  ['把米饭改成90g，豆腐去掉四分之一', ['米饭 90', '红烧肉 150', '豆腐 75']],
  ['骨头没吃，红烧肉扣三十克', ['米饭 200', '红烧肉 120', '豆腐 100']],
  ['三样都估少了，每样加二十克', ['米饭 220', '红烧肉 170', '豆腐 120']],
  ['本来想说米饭剩了一半，那是老伴的碗。那就不用改', ['米饭 200', '红烧肉 150', '豆腐 100']],
  ['油太大了', ['米饭 200', '红烧肉 150', '豆腐 100']],
])('after "%s" the meal is %j', async (words, foods) => {
  const meal = await lunch();
  expect(foodsOf(await finished(await correct(meal, words)))).toEqual(foods);
});

// Each row brings its own meal. Shares are taken of the right foods only: with three people
// sharing the dishes but not the rice, 240 g becomes 80, 150 becomes 50, and the rice stays at
// 150. Two foods of 200 and 100 g said to weigh 150 together keep their proportion, 200 × 150 /
// 300 = 100 and 50. When weights are called swapped they change places, unless the sentence gives
// new ones, which then win.
test.each([
  // What weighs, but isn't eaten.
  ['牛肉面400克', '面和肉吃完，汤全剩下了', ['牛肉面 300']],
  ['牛肉面400克', '汤没喝，算350克吧', ['牛肉面 350']],
  ['牛肉面400克，紫菜蛋花汤200克', '汤没喝', ['牛肉面 400']],
  ['可乐500克', '里头一半是冰块', ['可乐 250']],
  ['糖醋排骨200克', '骨头得有80克', ['糖醋排骨 120']],
  ['香蕉200克', '带皮称的', ['香蕉 118']],
  ['香蕉200克，苹果200克', '香蕉带皮称的，吃了一半', ['香蕉 100', '苹果 200']],
  ['红烧肉200克，米饭150克', '肥的都挑给老公了', ['红烧肉 120', '米饭 150']],
  ['黄焖鸡米饭500克', '米饭另加了一碗', ['黄焖鸡米饭 500', '米饭 150']],
  // Parts of one dish.
  ['鸡腿饭400克', '饭剩了一半，鸡腿吃完了', ['鸡腿饭 300']],
  ['青椒炒肉150克', '肉都挑给孩子了，我吃的青椒', ['青椒 75']],
  ['土豆炖牛肉250克', '炖的是羊肉', ['土豆炖羊肉 250']],
  ['番茄牛腩250克', '是番茄鸡块', ['番茄鸡块 250']],
  ['炒面350克', '炒面里有牛肉，大概50克', ['炒面 350', '牛肉 50']],
  ['羊肉泡馍600克', '这个是牛肉的', ['牛肉泡馍 600']],
  // Another food stands for its like, unless it came on top.
  ['热狗150克，咖啡250克', '咖啡认错了，我喝的热巧克力', ['热狗 150', '热巧克力 250']],
  ['酸奶200克，蓝莓50克', '蓝莓用完了，放的草莓', ['酸奶 200', '草莓 50']],
  ['牛肉汉堡200克，薯条100克', '我点的鸡腿堡', ['鸡腿堡 200', '薯条 100']],
  ['热狗150克，咖啡250克', '还喝了杯热巧克力', ['热狗 150', '咖啡 250', '热巧克力 300']],
  ['鸡蛋50克，全麦面包70克', '面包涂了花生酱的', ['鸡蛋 50', '全麦面包 70', '花生酱 15']],
  ['炸春卷100克，绿豆粥300克', '春卷是烤箱烤的不是炸的', ['烤春卷 100', '绿豆粥 300']],
  ['杂粮煎饼250克', '就普通煎饼，不是杂粮的', ['煎饼 250']],
  ['咖啡300克，面包50克', '咖啡不是黑咖啡，加了奶和糖', ['咖啡 300', '面包 50', '奶 38', '糖 5']],
  // Amounts that name no food.
  ['油条50克，豆浆300克', '不是一根，是两根', ['油条 100', '豆浆 300']],
  ['鸡翅200克，米饭150克', '去了骨头大概一百二', ['鸡翅 120', '米饭 150']],
  // One food against another.
  ['米饭200克，麻婆豆腐300克', '豆腐是米饭的一半', ['米饭 200', '麻婆豆腐 100']],
  ['米饭150克，回锅肉250克', '重量反了', ['米饭 250', '回锅肉 150']],
  ['米饭150克，回锅肉250克', '重量写反了，米饭220，回锅肉180', ['米饭 220', '回锅肉 180']],
  ['炒白菜150克，煎鱼120克', '白菜是菠菜，鱼是带鱼', ['菠菜 150', '带鱼 120']],
  ['米饭180克，回锅肉200克', '除了米饭，别的都是四个人一起吃的', ['米饭 180', '回锅肉 50']],
  ['米饭200克，糖醋里脊150克', '里脊不是糖醋的，是椒盐的', ['米饭 200', '椒盐里脊 150']],
  ['可乐330克', '零卡的，热量应该是0', ['零卡可乐 330']],
  // Told in two clauses, or by what was there before.
  ['炸鸡200克', '我吃了五块里的两块', ['炸鸡 80']],
  ['鸡胸肉150克', '150是鸡胸的生重，熟了称110克', ['鸡胸肉 110']],
  ['煎牛排100克', '牛排吃了两块，这只算了一块', ['煎牛排 200']],
  ['米饭200克，红烧肉150克', '红烧肉分了我妹一小半，差不多去掉60克', ['米饭 200', '红烧肉 90']],
  ['烤鸭150克', '没酱怎么吃烤鸭，补20克', ['烤鸭 150', '甜面酱 20']],
  ['油条60克', '油条是两根，你少算一根', ['油条 120']],
  ['米饭200克，青菜100克', '刚上桌拍的，我吃了七成', ['米饭 140', '青菜 70']],
  ['排骨400克，米饭150克', '连骨头称的400，光肉大概220', ['排骨 220', '米饭 150']],
  ['青菜150克，土豆丝150克', '这两个菜，每样三十克顶天了', ['青菜 30', '土豆丝 30']],
  ['米饭200克，红烧肉150克', '老公说他吃了一半的肉', ['米饭 200', '红烧肉 75']],
  ['包子200克', '儿子抢走我一个包子，本来两个', ['包子 100']],
  ['油条100克', '油条两根不是一根', ['油条 200']],
  ['米饭200克，豆腐100克', '两样加一起也就150克', ['米饭 100', '豆腐 50']],
  [
    '红烧排骨240克，炒豆角150克，米饭150克',
    '三口人一起吃的菜，饭是我自己的',
    ['红烧排骨 80', '炒豆角 50', '米饭 150'],
  ],
  ['米饭200克', '米饭没吃，哦不对，吃了半碗', ['米饭 100']],
  ['牛肉面500克，馄饨400克', '我吃的是馄饨，另外两碗不是我的', ['馄饨 400']],
  ['牛肉面500克，馄饨400克', '我的是左边那碗面', ['牛肉面 500']],
  ['米饭150克，麻婆豆腐200克', '米饭+30，豆腐多算了50', ['米饭 180', '麻婆豆腐 150']],
  ['牛肉面500克', '牛肉就三片，加了份面', ['牛肉面 650']],
  ['水煮肉片250克', '水煮鱼啦，不是肉片', ['水煮鱼 250']],
  ['米饭200克，黑椒牛柳180克，蒜蓉西兰花120克', '我只吃了牛柳和西兰花', ['黑椒牛柳 180', '蒜蓉西兰花 120']],
  ['麻辣香锅500克', '香锅里藕片多，肉少，最多250', ['麻辣香锅 250']],
  ['排骨汤350克', '排骨吃了三块，汤没喝', ['排骨 75']],
  ['汉堡220克', '汉堡只吃了肉饼，面包没吃', ['汉堡 110']],
  ['牛肉面500克，牛肉面500克', '其中一碗是我妈的', ['牛肉面 500']],
  ['鸡蛋100克', '两个蛋，其中一个没吃蛋黄', ['鸡蛋 83']],
  ['米饭200克，红烧肉150克', '整体打个八折吧', ['米饭 160', '红烧肉 120']],
  ['白粥600克', '第二碗没吃完，剩一半', ['白粥 450']],
  ['清蒸鱼300克', '鱼三百是带骨头带头的，吃进去的肉大概一半', ['清蒸鱼 150']],
  ['炸酱面400克，黄瓜50克', '黄瓜丝是拌在面里的，别重复算', ['炸酱面 400']],
  ['可乐330克', '不是可乐是酵素', ['酵素 330']],
  ['鸡蛋100克，米饭100克', '鸡蛋只吃了蛋白', ['鸡蛋白 65', '米饭 100']],
  ['豆花米线400克', '豆花100克，米线250克', ['豆花米线 350']],
  ['薯条120克，可乐400克', '薯条分给同学了一些，剩一半', ['薯条 60', '可乐 400']],
])('%s, of which is told "%s", is %j', async (meal, words, foods) => {
  // Some results combine two rules. Of 100 g for two eggs, one eaten without its yolk, 50 g stay
  // whole and the other 50 count at 65%, as in the row about egg white: 82.5, rounded to 83. Of
  // 600 g of porridge in two bowls, half of the second is left, so 300 + 150 = 450.
  expect(foodsOf(await finished(await correct(await lunch(meal), words)))).toEqual(foods);
});

// Here the list and the note disagree in length and detail, and the first attempt fails, so the
// edits have to survive in the stored submission for the retry to find them.
test('the list decides over names, weights, shares and what is gone, also when it is tried again', async () => {
  const meal = await lunch();
  // The tofu is left out of what is sent, and that alone deletes it; rice gets a new weight and
  // pork a new name.
  const [rice, pork] = correctionItems(meal, {
    0: { weight: 100, weightEdited: true },
    1: { name: '牛肉', nameEdited: true },
  });
  // Over 2000 characters, most of them retold edits: a note of this length must neither be refused
  // nor change the outcome.
  const note = `${'这一段话很长。'.repeat(60)}\n${LIST_EDITS}${'删除了“豆腐”；'.repeat(200)}`;
  await backend.dev('POST /dev/analysis/next', { outcome: 'failed' });
  const failed = await finished(await correct(meal, note, [rice!, pork!]));
  // Both can be opened: the result that stands, and the look that can be repeated.
  expect((await me.listAnalyzeTasks()).tasks!.map(({ id }) => id)).toEqual([failed.id, meal.id]);

  // The planned failure was used up by the first attempt, so this one runs through.
  const { task_id } = await me.retryAnalyzeTask(failed.id);
  const corrected = await finished(task_id);
  expect(foodsOf(corrected)).toEqual(['米饭 100', '牛肉 150']);
  const beef = corrected.result!.items![1]!;
  // A renamed food gets nutrients of its own; keeping those of the pork would leave the old
  // calories under a new name.
  expect(beef.nutrients!.calories).not.toBe(pork!.calorie);
  // Half of 100 + 150 g: the ratio of 50 sent with the earlier result still holds after the retry.
  expect(corrected.result!.total_weight_grams).toBe(125);
  // The retry takes the place of both the failed task and the first analysis, as all three are
  // looks at one meal.
  expect((await me.listAnalyzeTasks()).tasks!.map(({ id }) => id)).toEqual([task_id]);
});

describe('a meal that is in the diary already', () => {
  let recordId: string;
  let corrected: string;

  // Leaves a recorded meal and a correction of it that is still running, so each test decides what
  // happens before it ends.
  beforeEach(async () => {
    const meal = await lunch('米饭200克，红烧肉150克');
    const request = buildSaveFoodRecordRequestFromTask(meal, { mealType: 'lunch' });
    recordId = (await me.saveFoodRecord({ ...request, eating_mood: 'happy' })).id;
    corrected = await correct(meal, '不是红烧肉，是牛肉');
  });

  test('counts as unrecorded after a correction; saving it changes its one record', async () => {
    const task = await finished(corrected);
    expect(task.is_recorded).toBe(false);
    // The insight must not add the recorded meal to the corrected one, as that would count the
    // same lunch twice.
    expect(task.result!.insight).not.toContain('加上已经记录的');
    const request = buildSaveFoodRecordRequestFromTask(task, { mealType: 'lunch' });
    expect((await me.saveFoodRecord(request)).already_saved).toBeUndefined();
    // Still one record under the old id. The mood wasn't part of the second request, so it has to
    // come from the record that was there.
    expect((await me.getFoodRecordList()).records).toMatchObject([
      { id: recordId, eating_mood: 'happy', items: [{ name: '米饭' }, { name: '牛肉' }] },
    ]);
  });

  test('is changed by itself too, with the shares that were told', async () => {
    // Asked for while the correction runs, so the recording happens when the task finishes, and it
    // must change the existing record instead of adding a second.
    await me.setAnalyzeTaskAutoRecord(corrected, true);
    expect(await finished(corrected)).toMatchObject({ is_recorded: true, record_id: recordId });
    // The 50 for the rice was told only with the earlier result, so it has passed through the
    // correction into the diary.
    expect((await me.getFoodRecordList()).records).toMatchObject([
      { id: recordId, items: [{ name: '米饭', ratio: 50 }, { name: '牛肉' }] },
    ]);
  });
});
