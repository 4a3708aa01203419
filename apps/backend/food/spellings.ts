import { readCount } from '../server/countInWords';
import { withoutOtherNumbers } from './otherNumbers';
import { inSimplified } from './simplifiedCharacters';

/** Dialects, English words and amounts, as the rest of the reader knows them. */
export const inOneSpelling = (text: string) =>
  SPELLINGS.reduce(
    // `replace` takes a text or a function, but has no type for either.
    (all, [pattern, meant]) => all.replace(pattern, meant as string),
    withoutOtherNumbers(inSimplified(text.normalize('NFKC').toLowerCase())),
  );

function inChinese(words: string): string {
  const known = ENGLISH.get(words) ?? ENGLISH.get(words.replace(/s$/, ''));
  if (known || !words.includes(' ')) return known ?? words;
  return words.split(' ').map(inChinese).join(' ');
}

const grams = (jin: string, liang: string, tenths = '零') =>
  `${readCount(jin) * 500 + readCount(liang) * 50 + readCount(tenths) * 5}克`;

const SOME = '([\\d一两二三四五六七八九十半]+)([杯碗个盒片根勺袋瓶包块颗])';

/** Ways of writing the same, in the one that everything else reads. Add a line for another. */
const SPELLINGS: [pattern: RegExp, meant: string | ((...found: string[]) => string)][] = [
  // Cantonese
  [/食(?=[咗晒完埋])|(?<=[冇唔])食/g, '吃'],
  [/饮(?=[咗晒完埋])|(?<=[冇唔])饮/g, '喝'],
  [/(?<=[鸡鸭鹅])髀/g, '腿'],
  [/髀/g, '鸡腿'],
  [/(?<=[只个])翼/g, '鸡翅'],
  [/咗/g, '了'],
  [/唔/g, '不'],
  [/嚿/g, '块'],
  [/(?<=[\d一二两三四五六七八九十几半小大整])棵/g, '颗'],
  [/(?<=[\d一两三半个])穗/g, '根'],
  [/半打(?![开折听])/g, '六个'],
  [/一打(?![开折听扮])/g, '十二个'],
  [/(?<=[一两三四几半])房(?=榴莲|$|[\s,，。])/g, '瓣'],
  [/(?<=[畀俾给][咗了]?)个[仔女](?=$|[,，。\s饮食吃喝])/g, '儿子'],
  [/佢哋?/g, '他'],
  [/畀|俾/g, '给'],
  [/嘅/g, '的'],
  [/走(?=[冰糖青甜奶葱油炼])/g, '不放'],
  [/啲/g, '些'],
  [/呢(?=[个碗份盘杯])/g, '这'],
  [/[他她]们?[爷娘母父][子女]?[俩仨]/g, '他们'],
  [/(?<=[我咱他她们爷娘哥姐])俩人?/g, '两人'],
  [/(?<=[我咱他她们爷娘哥姐])仨人?/g, '三人'],
  [/俩/g, '两个'],
  [/仨/g, '三个'],
  [/半[拉截]/g, '半个'],
  // "掰了一半给我奶"
  [/我([奶爷姥])(?![奶爷姥茶粉油盖昔酪])/g, '我$1$1'],
  [/你一(.)我一\1地?/g, '对半'],
  [/半边/g, '半个'],
  // Often written otherwise
  [/冰(?:[其琪欺棋][淋凌林琳]|[淇激][林琳]|淇凌)/g, '冰淇淋'],
  [/巧克[里粒利]/g, '巧克力'],
  [/咖[灰非菲]|加啡/g, '咖啡'],
  [/磨菇/g, '蘑菇'],
  [/金[真珍]菇/g, '金针菇'],
  [/车[里离]子/g, '车厘子'],
  [/三名治/g, '三明治'],
  [/核挑/g, '核桃'],
  [/奶荼/g, '奶茶'],
  [/麻辣汤/g, '麻辣烫'],
  // "香蕉两跟"
  [
    /(?<=[\d一两二三四五六七八九十半])[跟快哥骗被灌](?=$|[\s,，。、])/g,
    (unit = '') => '根块个片杯罐'['跟快哥骗被灌'.indexOf(unit)]!,
  ],
  [/一对(?=\p{Script=Han}{0,4}[翅爪腿])/gu, '两个'],
  [/一块儿/g, '一起'],
  [/[茶搪瓷大]*缸子?/g, '大杯'],
  // What is seen isn't counted: "这一盘我没吃"
  [/(?<=[这那])一(?=[碗盘碟份盒杯瓶锅桌])/g, ''],
  [/(?<=只[吃喝啃](?:了|掉)?[^,，。]{0,4})那(?=[片块个只根])/g, '一'],
  [/(?<=[尝喝吃咬抿啃扒]了?)口(?![味感水])/g, '一口'],
  // An apple that is cut is no fruit cup.
  [/果切(?=[了成开好块片丁])/g, '果削'],
  // "一碗冒尖的米饭", "冒尖一碗"
  [/冒着?尖儿?的?([\d一两三四]+)(?=[碗盘勺])/g, '$1超大'],
  [/(?<=[\d一两三四])([碗盘勺])(?:堆得?)?冒着?尖儿?/g, '超大$1'],
  [/冒尖|菜码/g, ''],
  // "第二碗实在吃不下，给我爸了" takes nothing from the first.
  [/第[二三四五六][碗个块杯份片根盘][^,，。剩]*(?:没[吃喝动](?!完)|[吃喝]不[下动]|[给让])[^,，。剩]*/g, ''],
  [/剩了?[个点]?底儿?/g, '剩了1/10'],
  // "陪老丈人喝了二两"
  [/^(?!.*酒)([^汤粥水奶茶浆]*喝了?[一二两三四五六七八半]+[两斤])(?=$|[\s,，。])/g, '$1白酒'],
  // "馒头一个没吃下", "浓缩还原的橙汁"
  [/没([吃喝])下(?!去)/g, '没$1完'],
  [/没打(?=$|[\s,，。])/g, '没吃'],
  [/浓缩(?=还原|[果橙]汁)/g, ''],
  // "吃到一半发现有芝士"
  [/([吃喝])到一半/g, '$1了一半,'],
  // "点的猪脚饭来的是烧鸭饭"
  [/(?<=[点要订叫]的[^,，。]{1,8})(?:结果)?[来到]的却?是/g, ',送来的是'],
  // "掏出块剩披萨"
  [/(?<=出)([块个片根盒包碗袋瓶])(?=剩?\p{Script=Han})/gu, '一$1'],
  // Where it was, and of which kind
  [/茶水间|[一两三四][荤素](?=是)/g, ''],
  // "二两变三两"
  [/[\d一二两三四五六]+([两碗个份杯块片根])变成?了?(?=[\d一二两三四五六]+\1)/g, ''],
  // "过了遍水", "浇了红烧肉的汤"
  [
    /过了?一?[遍道下]?[凉冷冰]?水|(?<=[兑冲加]了?)\d+(?:ml|毫升|g|克)?[温热开冷凉]?水|[浇淋]了?[点些]?[^,，。]{1,6}的?(?:汤汁?|汁)(?=$|[\s,，。])|(?:[^,，。]{1,6}的)?汤汁(?=[拌泡浇])/g,
    '',
  ],
  // "早上两个，中午一个", "早晚各一杯", "早上吃一半中午吃一半"
  [
    new RegExp(
      `早上?[吃喝]?了?${SOME}[,，、\\s]*(?:中午|下午|晚上?)又?[吃喝]?了?${SOME}(?=$|[\\s,，。])`,
      'g',
    ),
    (all, first = '', unit = '', second = '', other = '') =>
      unit === other ? `${readCount(first) + readCount(second)}${unit}` : all!,
  ],
  [/早晚各一([杯碗个盒片根勺袋瓶包])/g, '两$1'],
  [/早上?[吃喝]?了?一半[,，、\s]*(?:中午|下午|晚上?)[吃喝]?了?(?:另外?)?一半/g, ''],
  // "熬了点白粥，就着咸鸭蛋吃了半碗"
  [/(?<=^|[\s,，。])就着?((?!是)\p{Script=Han}{1,5}?)(?<![多再又只])(?=[吃喝]了)/gu, '$1,'],
  // "麦片牛奶泡的"
  [/(?:[用拿]的?)?((?:纯|脱脂|热)?牛奶|酸奶|豆浆|燕麦奶)[泡冲煮拌]的(?=$|[\s,，。])/g, ',$1'],
  [/(?<=奶|豆浆)[泡冲](?=.{0,2}[麦谷燕饼])/g, ','],
  [/混[沌炖吞]/g, '馄饨'],
  // "一个小的"
  [/(?<=[一两三四五六])([个块根条碗杯份])([大小])的/g, '$2$1'],
  // "鲫鱼熬了汤"
  [/(?<=\p{Script=Han})[熬炖煲]了?(?:一?[锅碗])?汤/gu, '汤'],
  // "两个不对三个"
  [
    /[\d一两三四五六七八九十半]+[个碗块片根杯份只][,，。哦啊\s]*不对[,，。哦啊\s]*是?(?=[\d一两三四五六七八九十半])/g,
    '',
  ],
  // Who went there may have had none.
  [/(满月|百日|喜|婚|升学|谢师|[敬劝醉解])酒/g, '$1宴'],
  // "米饭又添了一回"
  [/(?<=[添续加盛][了过]?[一二两三])[回次轮]/g, '份'],
  // "180→90", "把200改成150"
  [/\d+(?:g|克)?\s*(?:→|-+>|=>|改成|改为|换成)\s*(?=\d)/g, ''],
  [/(\d+)分之(\d+)/g, '$2/$1'],
  // "三斤二两", "一两二"
  [
    /([\d一二两三四五六七八九十]+)斤([一二两三四五六七八九半])两?(?=$|[^\p{Script=Han}]|的|左右)/gu,
    (_, jin = '', liang = '') => grams(jin, liang),
  ],
  [
    /([一二三四五六七八九])两([一二三四五六七八九])(?=$|[^\p{Script=Han}])/gu,
    (_, liang = '', tenths = '') => grams('零', liang, tenths),
  ],
  // "一包分三天吃的"
  [/分([两三四五六七])[天顿](?:吃|喝)完?的?/g, (_, times = '') => `1/${readCount(times)}`],
  [/打了?对折/g, '减半'],
  [/打([一二三四五六七八九])折/g, (_, tenths = '') => `${readCount(tenths)}/10`],
  [/([一二两三四五六七八九])成(?=$|[\s,，。了吧])/g, (_, tenths = '') => `${readCount(tenths)}/10`],
  // No pots and no baskets
  [/(?<=[一二三四五六七八九半])两(?=锅贴|小笼)/g, '两的'],
  [/[a-z]+(?: [a-z]+)?/g, (words = '') => inChinese(words)],
  // "一根根挑出去" and "一粒一粒" count nothing.
  [/一([条根个片块口颗粒只])一?\1/g, ''],
  [/(?<!蛋)([白啤红黄])的(?=.{0,6}[两斤杯瓶](?!个))|(?<=[两斤杯瓶])([白啤红黄])的/g, '$1$2酒'],
  // "每人一碗", "一人半斤"
  [/(?:每个?|(?<=^|[\s,，。;；、]|[和跟与][^,，。]{1,4})一)人(?=[一二两三四五六七八九十半\d](?!半))/g, '各'],
  [/蛋白质/g, '营养'],
  // Who empties a glass at a draught has more than a mouthful.
  [/一口气|一口(?=下去|[就给]?(?:闷|干|灌|喝[完光]))/g, ''],
  // Says no more than "刚吃过".
  [/吃[完过]饭(?![菜团])/g, '吃过'],
  // "饺子就着蒜吃了二十个"
  [/(\p{Script=Han}{1,8})就着(\p{Script=Han}{1,4}?)(?=吃)/gu, '$2,$1'],
  // "绿豆汤是帮同事带的"
  [/[帮替](?=[^,，。]{1,5}[带买拿点捎取]的(?:$|[\s,，。]))/g, '给'],
  [/(?<=饭)(?:便当|套餐|盒饭)/g, ''],
  // "追剧追没了一袋薯片"
  [/(?<=[吃喝追看刷聊炫啃造])没了/g, '完了'],
  // "三百毫升多一点"
  [/(?<=克|g|毫升|ml|斤|两)(?:多|出头)一?点儿?/g, ''],
  [/个?(?:精光|底朝天|一干二净)|一[根粒滴口块片点][米饭面菜]?(?:都|也)?[不没][剩留]下?/g, '完,'],
  [/(?<=[饭菜肉汤面])量(?=[估算没是多少给])/g, ''],
  // Says how many dishes there were, not which.
  [/[一二两三四五六七八]菜一汤/g, ''],
  // What a duck is wrapped in is thin.
  [/(?<=卷了?[^,，]{0,4}[张个])饼/g, '荷叶饼'],
  [/瓶盖儿?/g, '勺'],
  // Who says so ate what there was.
  [/没(?:几|多少)[两口块片]?肉/g, ''],
  // "蒸蛋拌饭吃" is no 拌饭.
  [/拌(?=饭吃|面条|米饭)/g, '配'],
  [/(?<=拿铁|咖啡|奶茶)换成?(?=.{1,2}奶)/g, '加一点'],
  // "不是我一个人吃的", and nobody says how many they were
  [/不[是止]我一个人[吃喝]的(?=[^人口]*$)/g, '两个人吃的'],
  [/不[是止]我一个人[吃喝]的/g, ''],
  // "两人份的寿司我一个人吃了"
  [/([两二三四])个?人(?:的量|份)(?=[^,，。]*一个人)/g, '$1份'],
  // Of the water in which something was cooked nobody counts how much is left.
  [/(?<!水)剩了?[点些](?=$|[\s,，。了])/g, '剩了一点'],
  // "儿子推给我半碗馄饨，我本来那碗面没吃完"
  [/(?:本来|原来|原本)(?=的?那[碗份盘杯个])/g, ''],
  // It comes with rice, unless that is told apart.
  [/黄焖鸡(?!米?饭|块)(?=.{1,12}(?:[米白]|碗)饭)/g, '黄焖鸡块'],
  // "萝卜糕两件", "一铲子炒饭"
  [/(?<=[\d一两二三四五六七八九十几半])件/g, '个'],
  [/(?<=[\d一两二三四五六几半])(?:饭勺|锅?铲子?)/g, '大勺'],
  // A morning in a dim sum restaurant.
  [/早茶/g, '早餐'],
  // "昨晚火锅没消化，今天喝粥", but "昨天剩的排骨，今天吃了"
  [/昨[天晚](?!的|[^,，。]*[剩买做炖煮包带蒸泡发])[^,，。]*[,，。](?=.*今[天早晚])/g, ''],
  // "两个，每个都好大"
  [/每[个只片根块瓶杯碗](?=[都挺很真太好])/g, ''],
  [/每(?=[个只片根块瓶杯碗串份盒袋勺])/g, '一'],
];

const ENGLISH = new Map(
  `bagel贝果 avocado牛油果 toast吐司 bread面包 croissant可颂 sandwich三明治 burger汉堡 pizza披萨 pasta意面 salad沙拉 steak牛排 chicken鸡肉 beef牛肉 salmon三文鱼 egg鸡蛋 rice米饭 soup汤 oatmeal燕麦粥
milk牛奶 yogurt酸奶 cheese奶酪 coffee咖啡 latte拿铁 americano美式 tea茶 juice果汁 orange-juice橙汁 coke可乐 beer啤酒 wine红酒 apple苹果 banana香蕉 orange橙子 cookie饼干 cake蛋糕 tiramisu提拉米苏 ramen拉面 sushi寿司 noodles面条 fries薯条 chips薯片 donut甜甜圈 ice-cream冰淇淋 chocolate巧克力 matcha抹茶 muffin玛芬 brownie布朗尼 half半个 cup杯`
    .split(/\s+/)
    .map((pair): [string, string] => {
      const [words = ''] = /^[a-z-]+/.exec(pair)!;
      return [words.replace('-', ' '), pair.slice(words.length)];
    }),
);
