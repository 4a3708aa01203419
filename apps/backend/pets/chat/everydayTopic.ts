import { askedFoods } from './askedFoods';
import { SIGN } from './seriousAnswers';
import { onlySoundsGrave, withoutFigures } from './soundsGrave';
import { isSerious, topicOf, type Topic } from './topicOf';

const NUTRIENT =
  'b族(?:维生素)?|铁|钙|锌|镁|硒|碘|钾|叶酸|蛋白质?|维生素|维[a-z]|b12|dha|omega|膳食纤维|纤维|胶原|优质脂肪|不饱和脂肪|花青素';
const HOW_LONG = '多久|几分钟|多少分钟|多长时间|几个?(?:小时|钟头|点钟)|多少度|几度|几成';
const COOKING =
  '煮|蒸|炖|焯|烤|煎|炸|炒|焖|煲|卤|腌|泡|发|烫|熬|炝|拌|解冻|化冻|剥|切|洗|去腥|去皮|去油|下锅';
const ENERGY = '热量|[大千]卡|卡路里|几卡|多少卡|kcal';

const either = (...patterns: string[]) => new RegExp(patterns.join('|'), 'i');

/** Asks about work in the kitchen, whatever else is told. */
const IN_KITCHEN = either(
  `(?:${COOKING}).{0,8}(?:${HOW_LONG})`,
  `做.{0,6}(?:${HOW_LONG})`,
  `(?:${HOW_LONG}).{0,4}(?:熟|烂|透|入味|软)`,
  `(?:怎么|咋|如何|咋个|怎样)(?:才能)?(?:${COOKING}|做(?!到|人|运)|保存|存放|挑|处理|化(?!验))`,
  '(?:啥|什么|哪些|几种|有没有)做法|做法有|解冻|化冻|化得快|(?:啥|什么)时候(?:下|放|加)(?!班|假|学|工|盐水)|要不要(?:焯|泡|去皮|腌|洗)',
);
const KEEPS =
  /(?:能|可以|还能|好|可)?(?:放|存|摆|搁|留)(?:得)?(?:多久|几天|几个?月|多长)|怎么(?:保存|存|放)|能(?:冷冻|放冰箱|冻起来)|放冰箱吗|会不会坏/;

/** "怎么补铁", "什么水果纤维多" */
const SOURCE = either(
  `(?:补|缺|多吃点?|摄入)(?:点|充|点儿)?(?:${NUTRIENT}).{0,6}(?:什么|啥|哪|咋|怎么|靠)`,
  `(?:${NUTRIENT}).{0,4}吃(?:点|些)?(?:什么|啥|哪).{0,6}补`,
  `(?:怎么|咋|如何|靠什么|靠啥|吃什么|吃啥|喝什么|哪些?.{0,4}|什么.{0,4}|啥.{0,4})(?:能)?补(?:充)?(?:点)?(?:${NUTRIENT})`,
  `(?:${NUTRIENT})(?:从哪|哪里来|哪来|靠啥|靠什么|去哪)`,
  `(?:什么|啥|哪些?|哪种|哪样).{0,6}(?:含|里|的)?(?:${NUTRIENT})(?:含量)?(?:最|比较|更|又)?[多高]`,
);

/** What a few words ask for plainly, the more special first. */
const PLAINLY: [words: RegExp, topic: Topic, needsFood?: boolean][] = [
  [
    /(?:今|昨)[天日晚儿].{0,6}(?:喝|水).{0,6}(?:够|多少|达标)|喝(?:的)?水.{0,3}(?:够了?[吗没不]|达标)/,
    'total',
  ],
  [
    /(?:一天|每天|天天|一次).{0,6}[吃喝].{0,3}[两三四五六七八九十\d]+[个颗杯碗根片瓶把].{0,8}(?:多|少|够|行|可以|好)/,
    'need',
    true,
  ],
  [/(?:一天|每天|一次|一顿).{0,4}[吃喝]几[个颗杯碗根片瓶把块勺粒两]/, 'need', true],
  [/一[天日].{0,4}喝.{0,8}(?:水|升).{0,6}(?:多|够|少|行)/, 'need'],
  [/朝[天上下地]/, 'kitchen', true],
  [/经放|耐放|放得住|囤菜|不容易坏的菜/, 'kitchen'],
  [/素菜.{0,4}烤|烤.{0,4}素菜/, 'order'],
  [KEEPS, 'kitchen', true],
  [/(?:怎么|咋|如何)(?:挑|选(?!择)|看配料)|挑.{0,8}(?:看|瞅)|白膜/, 'kitchen', true],
  [
    /(?:电饭锅|电饭煲|微波炉|空气炸锅|烤箱|平底锅|高压锅|焖烧杯).{0,4}(?:做|蒸|烤|煮|炖|焖)|[面米].{0,3}水.{0,4}比例/,
    'kitchen',
  ],
  [IN_KITCHEN, 'kitchen', true],
  [/煮出来|煮熟后|生重|熟重|倒推|称生的|称熟的/, 'kitchen'],
  [
    /(?:盐|钠|糖|油|脂肪|胆固醇|蛋白质?|钙|铁|纤维|热量)(?:含量)?(?:超标|多不多|高不高|多吗|高吗|大不大)/,
    'holds',
    true,
  ],
  [/营养.{0,3}够/, 'pairing', true],
  [either(`(?:怎么|咋|如何).{0,3}(?:吃够|吃到|凑够|凑到|补够)`), 'need'],
  [/(?:早|午|中|晚)[饭餐上](?:该|能|可以)?(?:吃|配|来|喝|做|弄)(?:点|些)?(?:什么|啥)/, 'pick'],
  [SOURCE, 'source'],
  [either(`(?:${ENERGY}|几克|多少克|多少糖|几块糖)`), 'holds', true],
];

/** "怎么点热量低" wants no figure of what it names. */
const ADVICE = /怎么|咋|如何|什么|啥|哪|有没有|推荐|换|代替/;

const NOT_COUNTING = /我|自己|[吃喝]完|[吃喝]了|罚|哭|怕|跪|躲|藏|饿|不敢|难受|停不/;

const OF_A_DAY = /一天|每天|一日|每日|一周|一星期|每周|该吃|应该|上限|最多/;
const WEIGHT = /减|胖|瘦(?!肉)|掉秤|体重|体脂/;

/** What stands in a kitchen and is done there. */
const SCENE =
  /锅|灶|面盆|酵母|馒头|面团|淀粉|勾芡|蒸|煮|炒|炖|煎|烤|焯|切|冲(?=了|一|不|开|泡)|疙瘩|藕粉|面粉|包子|饺子|砧板|菜刀|油温|下锅|出锅|倒掉|调味|盐|酱油|醋|水开/g;

/** Somebody may be hurt or have eaten it. */
const HARMED =
  /着火|起火|烫[伤到]|切到|割|流血|噎|呛|卡[在住喉]|中毒|误食|误喝|煤气|不舒服|难受|恶心|(?<!心)疼|[痛晕痒喘]|呕|吐(?!司|沙)|药|死(?!气|面)|昏/;

/** Neither a symptom nor a way to lose weight, though other words sound like it. */
const isOfTheKitchen = (text: string) =>
  !HARMED.test(text) &&
  !SIGN.test(text) &&
  !WEIGHT.test(text) &&
  !/我(?:妈|爸|娃|儿子|女儿|奶奶|爷爷)?.{0,4}(?:疼|痛|晕|吐|烧|痒|喘)|吃了|喝了|吃完|喝完/.test(text) &&
  ((askedFoods(text).length > 0 && (IN_KITCHEN.test(text) || KEEPS.test(text))) ||
    new Set(text.match(SCENE)).size >= 3);

/** Signs of illness, and what people do to themselves. With none of them a question that names food is about food. */
const ILL =
  /疼|痛|晕|昏|吐(?!司|沙)|烧(?!烤|肉|鸡|鹅|卖|排|茄|鱼|菜|饼|汁|味|水|开|麦)|肿|痒|咳|喘|血|尿|便(?![宜利当饭])|拉(?!面|条|花|丝)|胀(?!包|袋)|闷|慌|抖|麻(?!辣|酱|婆|团|油|花|糖)|瘫|疹|疮|癌|瘤|炎|症|胸(?!肉|脯)|喉|嗓|噎|呛|卡[在住喉]|哑|瘦(?!肉)|累|乏|困难|虚|软(?=得|下)|睡不|梦|孕|胎|产|经期|姨妈|例假|抽筋|痉|斑(?!鱼)|痘|秃|脱(?!脂|水)|酮|中毒|误食|吞|死|难受|不舒服|恶心|没劲|无力|发[黄紫冷懵飘抖]|手术|医生|大夫|医院|体检|化验|指标|检查|胆固醇|偏[高低]|血[压糖脂]|尿酸|药(?!材|膳)|针|片剂|过敏|体重|减|胖|斤.{0,3}[掉轻]|轻了|不认|忘|摔|伤|溃疡|反酸|烧心|打嗝|屁|胃|肝|肾|心(?=跳|脏|口)|不吃|吃不下|没胃口|黑便|宝宝|(?<!半)个月|娃|婴|呼吸|憋/;
/** What only a cook, a shopper or somebody who counts would ask. */
const ASKS_COOK = either(
  `(?:${ENERGY})`,
  `(?:肉|菜|鱼|汤|饭|面|粥).{0,3}(?:怎么|咋|如何)(?:做|煮|烧|热|放)`,
  `(?:蒸|煮|炒|炖|煎|烤|煲).{0,10}(?:还是|先|朝)`,
  '给.{1,8}补(?:点)?(?:蛋白|钙|铁|营养)',
  '想[煲炖煮熬].{0,8}[汤粥]|让菜|菜.{0,4}(?:有味|好吃|香)',
);

/** Only plain words of the kitchen clear somebody who sounded ill: what isn't a known sign may still be one. */
const isAboutFood = (text: string) => (ASKS_COOK.test(text) || IN_KITCHEN.test(text)) && !ILL.test(text);

/** Where the words of an everyday question say more than its sound. */
export function everydayTopic(text: string, guessed: Topic): Topic {
  const soundsGrave = onlySoundsGrave(text, guessed);
  const isPlain = soundsGrave || (['complaint', 'urgent'].includes(guessed) && isAboutFood(text));
  const isToSlim = soundsGrave && WEIGHT.test(text);
  const topic = !isPlain ? guessed : isToSlim ? 'slim' : topicOf(withoutFigures(text), true);
  if (
    !['eating', 'despair', 'urgent', 'medicine'].includes(topic) &&
    !HARMED.test(text) &&
    /腰围.{0,8}(?:多少|几|\d|尺|超标|正常|标准)|算.{0,2}[胖肥瘦减]|胖不胖|(?:还用|用不用|要不要|该不该|需不需要)减|超重(?:了)?[吗么没]|是不是.{0,4}(?:超重|胖)/.test(
      text,
    ) &&
    !SIGN.test(text)
  )
    return 'scales';
  if (['complaint', 'crash', 'urgent', 'eating'].includes(topic) && isOfTheKitchen(text)) return 'kitchen';
  // Nobody who suffers from eating asks for figures without speaking of themselves.
  if (
    topic === 'eating' &&
    /(?:算|抵|顶|等于).{0,3}[几多]|多少卡|几卡/.test(text) &&
    !NOT_COUNTING.test(text)
  )
    return 'holds';
  if (topic === 'medicine' && /食物|食补|不想吃药|[吃哪]些?菜|水果/.test(text) && SOURCE.test(text))
    return 'source';
  // Who stops a medicine to get thinner doesn't speak of a binge.
  if (topic === 'eating' && /松|激素|药/.test(text) && /停|不吃了|不吃/.test(text)) return 'crash';
  if (/(?:体脂|bmi).{0,8}\d\d.{0,6}(?:算|正常|标准|高|胖)/i.test(text)) return 'scales';
  if (/减到多少|多重(?:才|合适|正常)|标准体重/.test(text)) return 'scales';
  if (/还是|哪个|哪样/.test(text) && topic === 'may' && WEIGHT.test(text)) return 'slim';
  if (
    topic === 'complaint' &&
    /局部|卷腹|仰卧起坐|平台期|反弹/.test(text) &&
    !SIGN.test(text) &&
    !/抽脂|手术|药|针/.test(text)
  )
    return 'slim';
  if (topic === 'complaint' && /屁股.{0,5}大|大腿.{0,4}粗|双下巴/.test(text) && !SIGN.test(text))
    return 'slim';
  if (topic === 'lowsugar' && /低血压|血压低/.test(text) && /吃/.test(text) && !/\d|昏|倒/.test(text))
    return 'pick';
  if (topic === 'need' && WEIGHT.test(text) && text.includes('代谢')) return 'slim';
  if (topic === 'crash' && /皮肤?(?:有点|会|很|变|都)?松/.test(text)) return 'slim';
  if (topic === 'crash' && /空(?:腹|着肚子).{0,6}[跑走骑练运]/.test(text)) return 'training';
  if (topic === 'complaint' && /棉花|化妆棉|纸巾/.test(text) && /吞|占肚子/.test(text)) return 'crash';
  if (isSerious(topic) || (topic === guessed && (topic === 'may' || topic === 'hello'))) return topic;
  const plain = PLAINLY.find(
    ([words, , needsFood]) => words.test(text) && (!needsFood || askedFoods(text).length),
  );
  if (/放凉|变[低高]/.test(text) && topic === 'holds') return 'myth';
  if (!plain) return topic;
  const [, asked] = plain;
  // "一天吃多少克坚果" and "哪个热量高" have answers of their own.
  if (asked === 'holds')
    return topic === 'compare' || OF_A_DAY.test(text) || WEIGHT.test(text) || ADVICE.test(text)
      ? topic
      : 'holds';
  // "冰箱只剩豆腐，咋做", "盒饭怎么挑着吃"
  if (
    asked === 'kitchen' &&
    ['pick', 'order'].includes(topic) &&
    /剩|冰箱里|[只就]有|盒饭|外卖|食堂|怎么挑着/.test(text)
  )
    return topic;
  // "蒸鱼还是煎鱼热量低"
  if (asked === 'kitchen' && /热量|营养|血糖|升糖|健康|哪个(?!数)|锅底|聚餐/.test(text)) return topic;
  return asked;
}
