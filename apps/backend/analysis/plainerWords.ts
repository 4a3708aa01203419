import { toldIn } from '../food/mentions';
import { readCount } from '../server/countInWords';

const COUNTED = String.raw`(?=约|大概|差不多|\d|[半一二两三四五六七八九十])`;

const NUMBER = String.raw`([\d半一二两三四五六七八九十]+)`;
const PIECE = '[个只根块片串碗杯份张条颗盘瓶]';

type Way = [said: RegExp, plainer: string | ((...found: string[]) => string)];

/** What says nothing of how much was had. */
const ASIDE: Way[] = [
  // What a dish is mostly made of changes nothing: "香锅里藕片多，肉少", "一半韭菜一半白菜"
  [/[^,，。]{1,6}里[面头]?[^,，。\d没]{1,6}[多少](?:[,，\s][^,，。\d]{1,3}[多少])?(?=[,，。\s]|$)/g, ''],
  // "除了汤都吃完了，汤剩一半"
  [/除了?([^,，。]{1,5}?)[以之]?外?[都全][^,，。]*[,，]\s*(?=\1)/g, ''],
  // "浇头是茄子肉丁"
  [/(?:浇头|臊子|配菜|配料|底料)[是有][^,，。]*/g, ''],
  // "太甜，全是西米"
  [/(?<=[,，。\s])(?:里[面头])?[全净尽]是(?![冰骨刺壳皮肥汤籽])[^,，。\d]{1,5}(?=[,，。\s]|$)/g, ''],
  // "油很大"
  [/(?<=^|[,，。\s])[油盐糖辣][太很真有点是也]*[大多重](?:了|点)?(?=[,，。\s]|$)/g, ''],
  // "抹了一点点，3克"
  [/(?:一点点?|少许)[,，\s]*(?=大?约|大概|\d)/g, ''],
  // "都少一点，各减三十克"
  [/[多少]一?[些点]儿?[,，\s]+(?=[^,，。\d]{0,3}[减扣加])/g, ''],
  // "一半多点" is a half.
  [/(?<=半|分之.|成|\d)多一?[些点]儿?/g, ''],
  // "蓝莓多一点，大概80"
  [/多一?[些点]儿?[,，\s]?(?=大概|大约|约|差不多|估计|得?有|\d)/g, ''],
  // "零卡的，热量应该是0" tells no weight.
  [/(?:热量|卡路里)[^,，。]*|\d+(?:大卡|千卡|kcal)/gi, ''],
];

/** Numbers that leave something out. */
const NUMBERS: Way[] = [
  // "包子是香菇青菜的两个"
  [new RegExp(`(是[^,，。\\s]{1,8}的)(?=${NUMBER}${PIECE}|[无半少]糖)`, 'g'), '$1，'],
  // "没有两百，按150记吧"
  [/(?<=[按算记写就]|[,，])(\d{2,3})(?=[记算写])/g, '$1克'],
  // "米饭才100" is no price.
  [/(?<=[才只])(\d{2,3})(?=$|[,，。\s])/g, '$1克'],
  // "骨头称完80克，你减掉吧"
  [/(?<=\d(?:克|g))[,，\s]*[^,，。\d]{0,3}[减扣刨]掉?吧?(?=[,，。]|$)/g, ''],
  // "150是鸡胸的生重，熟了称110克"
  [/\d+(?:克|g)?是([^,，。\d]+?)的?[生干]重(?=.*熟)/g, '$1'],
  // "米饭+30", "少写50"
  [/(?:\+\s*|少[写算记估报]了?)(\d{2,3})(?:克|g)?(?=[,，。\s]|$)/g, '再加$1克'],
  // "这两个菜，每样三十克"
  [/[这那]?(?:[几两三四五六七八九\d][个道样]|[俩仨])菜/g, '菜'],
  // "我吃了五块里的两块"
  [
    /吃了?([\d一二两三四五六七八九十]+)([块个片只根串])里[面头]?的?([\d一二两三四五六七八九十]+)\2/g,
    '一共$1$2吃了$3$2',
  ],
  // "汤续了杯", "咖啡续杯了"
  [/([续添加])了?(?=[碗杯盘份勺]了?(?:一次)?(?:[,，。\s]|$))/g, '$1了一'],
  // "吃了七成", "打个八折"
  [
    /([一二两三四五六七八九])(?:成(?![功为熟饱])|折(?![扣的]))/g,
    (_, tenths = '') => `${readCount(tenths)}/10`,
  ],
  // "只吃了30%", but not "85%的巧克力"
  [/(\d+)%(?=[,，。吧\s]|$)/g, '$1/100'],
];

/** More or less than was recognised. */
const COMPARED: Way[] = [
  // "没酱怎么吃烤鸭，补20克"
  [
    /(?:没有?|缺了?)(\p{Script=Han}{1,5}?)(?:怎么|咋|哪)[^,，。]*[,，。\s]*(?:得|要|帮我|给我?)?[补加算]上?/gu,
    '漏了$1',
  ],
  // "给闺蜜挖走一大块，估计少了50克", "每样都少个20克"
  [
    new RegExp(
      `((?:[给分走掉洒倒][^,，。]*[,，。][^,，。]{0,4}|每样|全部|各)都?)少[算记]?[了个]?${COUNTED}`,
      'g',
    ),
    '$1去掉',
  ],
  // "牛排吃了两块，这只算了一块", "油条是两根，你少算一根", "这才两片，我吃了四片"
  [
    new RegExp(
      `(?:[只才就][写记算认数]|[写记算认数](?:的|成(?=..了))|这[里儿]?[才就只]有?|(?<=${NUMBER}(${PIECE})[^,，。]*[,，\\s][^,，。]{0,3})[少漏][写记算])了?(?=${NUMBER}${PIECE})`,
      'g',
    ),
    '不是',
  ],
  // "豆腐比写的多一倍"
  [/(?:比[写算记标估]的?多|翻了?|加)一倍/g, '翻倍'],
  // "米饭太多，去掉一些", "粥洒了点", "没那么多"
  [/(?:(?:[去减扣洒掉]掉?了?|少)一?[些点]儿?|没有?[这那]么[大多])(?=[,，。吧呢\s]|$)/g, '只有4/5'],
  // "比图里的少", "没看着那么多"
  [
    /比(?:图|照片|看)[^,，。\d]{0,5}[少小](?=[,，。\s]|$)|没有?(?:图|照片|看)[^,，。\d]{0,6}[多大](?=[,，。\s]|$)/g,
    '只有4/5',
  ],
  // "蓝莓多一点"
  [/多一?[些点]儿?(?=[,，。吧呢\s]|$)/g, '有1.2倍'],
  // "饭比这少三分之一", "饭少一半"
  [new RegExp(`比[^,，。]{1,3}少了?${COUNTED}|少了?(?=一半)|少(?=\\d+(?:克|g))`, 'g'), '去掉'],
];

/** Whose it was, and what became of it. */
const LEFT: Way[] = [
  // "图是两个人的饭"
  [/(?<=[个口]人的)饭(?=[,，。\s]|$)/g, '量'],
  // "薯条分给同学一些，剩一半": the rest was had.
  [/[给分][^,，。\d]{1,9}(?:一?[些点]|几[根块个口片])[,，\s]*[还就]?剩[了下]?/g, '吃了'],
  // "鸡腿是两个，一个在下面没拍到"
  [
    /[,，\s](?:有|另外?)?一([个只块碗根])[^,，。]{0,6}没[有能]?(?:拍|照|显示|识别)(?:到|出来|进去)?/g,
    '，另一$1没拍',
  ],
  // "橙汁是儿子的，剩下的归我", "橘子留着没吃，另外两样吃了"
  [
    /(?<=[,，。\s])(?:另外|其他|其余|别的|剩下)[^,，。\d]{0,4}(?:[吃喝]了|归我|(?<!不)是我的)(?=[,，。\s]|$)/g,
    '',
  ],
  // "可乐罐子是空的"
  [/(?:是|都)空的/g, '没吃'],
  // "苹果是昨天拍的", "香蕉不是今天吃的"
  [/(?:是(?:昨天|前天|昨晚|上一?[顿次])|不是(?:今天|这一?[顿餐次]))[拍吃喝记]?的(?=[,，。\s]|$)/g, '没吃'],
  // "第二碗没吃完，剩一半": the ones before it were had.
  [
    /第([二两三四五])([碗杯个份块盘张根])[^,，。\s第]{0,5}?(?:没[吃喝]完[,，\s]*)?(剩|[吃喝])[^,，。\s\d]{0,3}(?:一半|半[碗杯个份块盘张根])/g,
    (_, nth = '', unit = '') => `吃了${readCount(nth) - 1}${unit}半`,
  ],
  // "醋没算，10克", "还有一碟咸菜忘拍了"
  [/(?:没|忘了?|忘记)(?:有?[算记拍写]|识别)(?:进去|进来|上去?|出来|到|着)?了?(?=[,，。\s]|$)/g, ''],
];

/** What "酱" is with a dish. */
const SAUCES: [dish: RegExp, sauce: string][] = [
  [/烤鸭/, '甜面酱'],
  [/沙拉|生菜/, '沙拉酱'],
  [/薯条|炸鸡|鸡块|汉堡/, '番茄酱'],
  [/火锅|涮|肥牛/, '麻酱蘸料'],
  [/面包|吐司/, '果酱'],
  [/黄瓜|大葱|豆皮/, '黄豆酱'],
];

type WayOfMeal = [said: RegExp, plainer: (names: string[], ...found: string[]) => string];

/** What depends on the foods that were recognised. */
const OF_MEAL: WayOfMeal[] = [
  // "黄瓜丝是拌在面里的，别重复算", "鸡丝是凉面里的，已经算进去了"
  [
    /([^\s,，。]{2,10})里[头面]?[^,，。]{0,2}[,，\s]*(?:别|不用|不要|已经|都)[^,，。]{0,3}[算记][^,，。]*/g,
    (names, all = '') => {
      const inside = names.find((name) => all.startsWith(name) || all.startsWith(name.slice(-2)));
      return inside ? `${inside}删掉` : all;
    },
  ],
  // "莴笋和肉片各一半" tells what a dish is made of.
  [
    /(\p{Script=Han}{1,3})和(\p{Script=Han}{1,3})(?:各|大概|差不多)+一半(?:一半)?/gu,
    (names, all = '', one = '', other = '') =>
      names.some((name) => name.includes(one) && name.includes(other[0]!)) ? '' : all,
  ],
  // "鸡蛋只吃了蛋白"
  [
    /(?<=^|[\s,，。;；我蛋都就])只[吃要留]了?(?:鸡?蛋)?([白清黄])(?![菜粥饭酒米])/g,
    (names, all = '', part = '') =>
      names.some((name) => name.endsWith('蛋')) ? `${part === '黄' ? '蛋白' : '蛋黄'}没吃` : all,
  ],
  // "盖饭里的米饭"
  [/\p{Script=Han}{1,6}里[面头边]?的(?=[米白]?饭|菜)/gu, () => ''],
  // "炒面里有牛肉" speaks of the beef, "烩菜里有粉条和豆腐" of the dish.
  [
    /(\p{Script=Han}{1,6})里[面头边]?((?:还?有|没[有放加])[^,，。\s]*)/gu,
    (names, all = '', dish = '', rest = '') => {
      if (!names.some((name) => name.includes(dish) || dish.includes(name))) return all;
      return rest.startsWith('有') && toldIn(rest).mentions.length > 1 ? '' : rest;
    },
  ],
  // "加了份面", "加面了，多50克": what is added comes without another bowl.
  [
    /加了?一?[份点]?面了?(?!\p{Script=Han})(?:[,，]多了?(?=\d))?(\d+(?:克|g))?/gu,
    (names, all = '', weight = '150克') => {
      const noodles = names.find((name) => name.endsWith('面'));
      return noodles ? `${noodles}再加${weight}` : all;
    },
  ],
  // "酱没算"
  [
    /(?<=^|[了加没漏抹蘸的有,，\s])酱(?!吃的|[油菜香牛肉骨鸭])/g,
    (names, all = '') => {
      const isListed = names.some((name) => /[酱料]$/.test(name));
      const [, sauce = all] = SAUCES.find(([dish]) => names.some((name) => dish.test(name))) ?? [];
      return isListed ? all : sauce;
    },
  ],
];

export function plainer(words: string, names: string[]) {
  const text = [...ASIDE, ...NUMBERS, ...COMPARED, ...LEFT].reduce(
    // `replace` takes a text or a function, but has no type for either.
    (text, [said, plain]) => text.replace(said, plain as string),
    words,
  );
  return OF_MEAL.reduce(
    (text, [said, plain]) => text.replace(said, (...found: string[]) => plain(names, ...found)),
    text,
  );
}
