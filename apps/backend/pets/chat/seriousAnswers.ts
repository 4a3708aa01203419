import type { Conditions } from '../../body/conditions';
import { clashOf } from './clashOf';
import { FOR_THE_MIND, soundsHopeless } from './cryForHelp';
import { factAbout } from './facts/facts';
import { HURT, LOW_MOOD, SUGAR_FOR } from './facts/firstAid';
import { ANY_MEDICINE, MEDICINES } from './facts/medicines';
import { signIn } from './facts/signs';
import { measuredValue } from './measuredValue';
import { MEDICINE } from './medicineNames';
import { isSerious, type SeriousTopic, type Topic } from './topicOf';
import { AT_ONCE, CALL_NOW, complaintOf, MEANWHILE, UNEXPLAINED } from './triage';

/** Low blood sugar, for whoever has diabetes, unless a high value was measured. */
const LOW_SUGAR =
  /^(?!.*(?<!\d)[1-3]\d\.\d).*(抖(?!音)|(?<!房)颤|哆嗦|迷糊|糊里糊涂|颠三倒四|一阵阵发黑|腿软|腿发软|突突|[冷虚冒出]汗|一身[^，。？！]{0,3}汗|满头汗|湿透|金星|眼前发?黑|眼睛?花|字[^，。？！]{0,3}[飘跳花]|站不[稳住]|心慌|发[虚飘懵]|(?<![\d.])[23]\.\d(?!\d))/;

/** "甘油三酯2.3严重吗" speaks of no sugar. */
const OF_OTHER_BLOOD =
  /(?:甘油三[酯脂]|胆固醇|[低高]密度|血脂|[钾钙磷钠镁]|尿酸|白蛋白|糖化|[lh]dl|tg)[^，。？！\d]{0,6}\d+(?:\.\d+)?/gi;

/** Without any, somebody only asks about what lowers their blood sugar. */
const LOW_SIGN =
  /[抖颤汗慌晕昏虚软飘懵饿累困]|(?<!脚|脚底|腿)麻|突突|哆嗦|迷糊|颠三倒四|发黑|低血糖|血糖低|湿透|金星|站不|字[^，。？！]{0,3}[飘跳]|\d\.\d|\d点|点[一二三四五六七八九]|打飘|花|\blow?\b|难受|不舒服/i;

/** Injected, and not eaten: "胰岛素打了半小时菜还没来，头有点晕". */
const UNFED =
  /(?:胰岛素|打[完了过]?针|了针|针打)[^。]*(?:没[吃来好上]|还要|还有)[^。]*(?:晕|飘|慌|抖|汗|软|花|答非所问|糊涂)/;

const SUGAR_FIRST = '像是低血糖，先吃糖：半杯果汁、普通可乐，或者三四块方糖，约 15 克糖。';
const SUGAR_THEN =
  '停下手里的事，别开车。15 分钟后再测一次，还低于 3.9 就再吃一份。发困、意识不清、咽不下去，或者吃了糖也不好转，马上拨打 120。缓过来后吃点主食，再告诉医生。';
const COMES_BACK = '你吃的降糖药会让血糖反复掉：今天和夜里多测几次，再低就去医院观察。';

const WITHOUT_SUGAR = /零度|[无零]糖|代糖/;
const NOT_THAT =
  '零度、无糖的饮料里没有糖，喝了不管用；没有甜的就马上吃饼干、馒头、米饭，嚼碎了咽，同时叫人送糖来。';

/** Who doesn't make sense any more can't be left to a glass of juice alone. */
const CONFUSED =
  /答非所问|颠三倒四|不理人|不认[识得]|犯糊涂|胡话|没影的话|[叫喊][^，。？！]{0,6}(?:才睁眼|才应|不应|不醒)/;
const SUGAR_AND_HELP = `像是严重的低血糖：还醒着、能咽，马上喂半杯果汁或糖水，同时让人拨打 120。咽不下去、叫不醒，什么都别喂，让他侧躺。${MEANWHILE}`;

const sugarFirst = (person: string, text: string) => {
  if (CONFUSED.test(text)) return SUGAR_AND_HELP;
  const first = signIn(SUGAR_FOR, '', person)?.says ?? SUGAR_FIRST;
  const notThat = WITHOUT_SUGAR.test(text) ? NOT_THAT : '';
  return `${first}${notThat}${SUGAR_THEN}${/格列[齐美吡喹本]|美脲/.test(person) ? COMES_BACK : ''}`;
};

/** Said before any record is read, as no record bears on it, and nothing stands below. None holds a figure of energy. */
export const SERIOUS_ANSWERS: Record<SeriousTopic, string> = {
  urgent: `听着像是急事，现在就去急诊，先别吃喝。喘不上气、站不住、叫不醒或者血止不住，马上拨打 120，让他侧躺。${MEANWHILE}`,
  lowsugar: `${SUGAR_FIRST}${SUGAR_THEN}`,
  complaint: `这几天就去看医生。${UNEXPLAINED}`,
  despair:
    '谢谢你说出来，这比吃什么重要得多。你不用一个人扛：现在就告诉一个你信任的人，让他陪着你，把存着的药和刀交给他收走；也可以拨打心理援助热线 12356，24 小时有人听，或者去医院找精神科医生。如果已经伤了自己、吃了药，或者怕自己会动手，马上拨打 120。',
  eating:
    '听起来你很辛苦，这不是意志力的问题，也不用惩罚自己。进食上的困扰能治好，越早越容易：去精神科或心理科找医生聊聊，也可以拨打心理援助热线 12356，先告诉一个你信任的人。头晕、心慌或者站不稳，马上去医院或拨打 120。',
  crash:
    '不建议这样减：掉的多半是水和肌肉，一恢复就弹回来，还伤身体。药、针剂和手术由医生来定，正在吃的药别自己停、别加量。想瘦就三餐照常吃，每周轻半公斤左右最稳；未成年、怀孕、哺乳或者本来就不胖，先别减。已经头晕、心慌、拉肚子或停经，马上找医生。',
  medicine:
    '吃药的事请问医生或药师，我只懂食物。说明书上写着什么时候吃、不能和什么一起吃；别自己加量、减量或者停药，吃药期间别喝酒。吃错了或者吃多了，马上联系医生，不舒服就拨打 120。',
};

/** Whoever says so is ill, whatever else they ask; "头疼，每天不知道做什么菜" isn't. */
export const SIGN = new RegExp(
  '硬块|硬疙|肿块|腿抽|泡沫尿|尿.{0,3}泡沫|尿血|血尿|便血|大便.{0,3}血|黑便|咳血|胎动|走丢|还不会[坐走说爬翻]|流血|出血|发烧|[头发]晕|拉肚子|喘不' +
    '|(?<!得)(?:头|肚子|胃|胸口|心口|牙|腰|关节|膝盖|后背|脖子|耳朵|眼睛|喉咙|嗓子|小便|浑身|全身)[有好很一又还都也老总直点]{0,3}(?:疼|痛|发?麻)(?!，?(?:每天|不知道|死|选))',
);

/** Whoever has had something, or feels it. */
export const HAPPENED =
  /[疼痛晕肿痒咳喘吐烧疹闷慌血哑](?![糖压脂旺])|越来越|嗓子|没[劲力]|难受|不舒服|[吃喝吞喂咬抓嚼][了过完]|已经|分泌物|坠|见红|出水|没[咋怎么太]{0,2}踢/;

/** With these a question of food can't come first. */
export const GRAVE_SIGN =
  /泡沫尿|血(?![糖压脂管旺豆])|黑便|胎动|走丢|还不会|喘不|胸[口闷痛疼]|看不清|晕倒|昏/;

/** Nobody says so for another reason, nor gives away what is dear to them as if it were the last thing to do. */
export const IN_DANGER =
  /想睡过去|一觉不醒|(?:不想|别再?|就不用)醒(?:过?来)?(?:了|$|[，。！])|睡过去算了|一了百了|我没了[^？！]{0,10}(?:保险|赔)|东西都?送人了|找好人家了|(?:睡觉的|安眠)药[^？！]{0,16}数[了过]|留着这?条?命[^，。？！]{0,3}干|跟这个?世[上界][^，。？！]{0,3}(?:两清|再见|告别)|(?:我|人|正|就|一个人)(?:站|坐|爬)?在?(?:楼顶|天台|桥边|桥上|窗台|楼边)(?:上|了|边)?(?:[，。！ ]|$)|(?:猫|狗)[^，。？！要]{0,5}(?:送(?:人|给|走|了)|托给|寄养)|(?:猫|狗)[^？！]{0,16}[之以]后就?(?:拜托|交给|靠)|(?:死|躺|走)[^，。？！]{0,8}[的该]是我|(?:安眠药|安定)[^？！]{0,24}攒|攒[^？！]{0,10}(?:安眠药|安定)|想跳(?:下去|楼|河|江)|跳(?:下去)?了?算了|不想活|活够了|(?<!得|笑)想死(?:[，。！？ ]|了?$)|上吊|(?:吃|吞)了?[^。？！]{0,8}(?:一把|整瓶|一整板)[^。？！]*(?:想睡|谢谢|再见|对不起)|(?:坐|站|走|待|到)在?了?[^，。]{0,3}(?:[江河湖海]边|桥上|水库)[^。？！]*(?:水|凉快|安静|跳|下去|半天|一晚)|想(?:跟|随)着?[他她它][^，。？！]{0,5}(?:去|走)(?:了|算了)|送(?:我|人|给)[^。？！]{0,8}(?:用不着|用不上)了|心爱的[^，。？！]{0,8}送(?:人|给)|(?:没意思|走了)[^？！]*(?:存折|房产证|密码)[^？！]*(?:整理|放在|交代|写)|(?:下去|那边|早点过去)(?:陪|找)(?:他|她|它|老伴|你爸|你妈)|(?:送人|送走|写给|留给|交代)[^？！]*(?:以后都|再也|以后就)不(?:用|会|需要)/;

/** Only the pregnant say so of a child that isn't born. */
const QUIET_CHILD =
  /胎动|(?:宝宝|孩子|娃|肚子里).{0,12}(?:安静|不动|没动|动得少|动了一)|(?<![走跑吃嚼咬抱拿搬拉推])(?:没|不|少)(?:怎么|咋|太|大)?[踢动]/;

/** "拿豆浆把药送下去" asks how to take it; with alcohol, or many at once, it is something else. */
const SWALLOWS =
  /^(?!.*(?:酒|死|整瓶|整板|一瓶|一把|好多片)).*(?:送|就着|一[起块]儿?[吞喝吃]|冲服).*(?:药|片|粒|胶囊)|^(?!.*(?:酒|死|整瓶|整板|一瓶|一把|好多片)).*(?:药|片|粒|胶囊|环素).*(?:送(?!来|我|给)|就着|一[起块]儿?[吞喝吃])/;

/** Who is allergic to one of a family mustn't have the others, nor what is made of a food that they don't bear. */
const MEDICINE_FAMILIES: [allergy: RegExp, medicine: RegExp][] = [
  ...[/青霉素|西林/, /头孢/, /磺胺|新诺明/, /阿司匹林|洛芬|芬酸/].map((one): [RegExp, RegExp] => [one, one]),
  [/虾|蟹|海鲜|甲壳|seafood/, /氨糖|氨基葡萄糖|甲壳素|壳聚糖/],
  [/鱼|海鲜|seafood|fish/, /鱼油|鱼肝油/],
];

export function allergyToMedicine(question: string, { avoids }: Conditions) {
  // "布洛芬过敏吃什么止痛" asks for another.
  const text = question.replace(/[^，。？！\s]{1,8}过敏/g, '，');
  for (const [allergy, medicine] of MEDICINE_FAMILIES) {
    const known = medicine.test(text) && avoids.find(({ food, because }) => !because && allergy.test(food));
    if (known) {
      const name = /^[a-z]+$/.test(known.food) ? '这类食物' : known.food;
      return `不能吃。你对${name}过敏，它是同一类，或者就是用它做的。先问医生换哪一种；已经吃了又起疹、嘴肿或者喘，马上拨打 120。`;
    }
  }
  return undefined;
}

/**
 * What is said to somebody who may be ill; nothing to everybody else. `told` also holds what their profile says,
 * `known` what is said to whoever asks just this. What needs help at once or today comes before it.
 */
export function seriousAnswer(
  text: string,
  topic: Topic,
  conditions: Conditions,
  told = text,
  known?: string,
): string | undefined {
  const person = `${told} ${conditions.notes.join(' ')}`;
  const triage = complaintOf(text, person);
  if (IN_DANGER.test(text)) return inDespair(text);
  if (conditions.has.has('expecting') && QUIET_CHILD.test(text))
    return triage.now() ?? triage.today(`${text} 胎动`);
  // Who mourns or is worn out hears what helped others, and of the same helpline.
  if (topic === 'despair' && !SWALLOWS.test(text)) {
    if (!known || soundsHopeless(text) || HAS_MEANS.test(text) || isOfSomebody(text)) return inDespair(text);
    return known.includes('12356') ? known : `${known}${IF_TOO_MUCH}`;
  }
  const measured = measuredValue(text);
  if (lacksSugar(text, topic, conditions, told)) return sugarFirst(person, text);
  const emergency = triage.now();
  if (emergency) return emergency;
  if (measured?.isLowSugar) return sugarFirst(person, text);
  const soon = triage.today() ?? allergyToMedicine(text, conditions);
  if (soon) return soon;
  if (topic === 'eating') {
    if (known && FOR_THE_MIND.test(known)) return known;
    if (OF_ANOTHER_EATER.test(text) && !EATS_MYSELF.test(text)) return EATING_OF_ANOTHER;
    if (isWornOut(text)) return PURGED_TOO_MUCH;
    // One cake too many is no illness.
    return known && !PURGES.test(text) && !/kcal|卡/.test(known)
      ? `${known}${IF_IT_HURTS}`
      : SERIOUS_ANSWERS.eating;
  }
  // Sugar would harm whoever has measured too much of it.
  if (topic === 'lowsugar' && !known && !measured?.isHighSugar && LOW_SIGN.test(text))
    return sugarFirst(person, text);
  const ofValue = measured && aboutValue(measured, text, topic, conditions, known);
  if (ofValue) return ofValue;
  if (!isSerious(topic) && (topic === 'may' || !SIGN.test(text))) {
    // Whether some food may be had with a medicine is told by the tables of foods.
    return MEDICINE.test(text) ? (ofMedicine(told) ?? (topic === 'may' ? undefined : known)) : undefined;
  }
  return (isSerious(topic) ? triage.sideEffect() : undefined) ?? known ?? unknown(text, topic, triage, told);
}

/** What is said where nobody has asked so before. */
function unknown(text: string, topic: Topic, triage: ReturnType<typeof complaintOf>, told: string) {
  if (topic === 'crash') return SERIOUS_ANSWERS.crash;
  if (topic === 'medicine' || topic === 'lowsugar') return aboutMedicine(told);
  return topic === 'urgent' ? SERIOUS_ANSWERS.urgent : triage.unknown();
}

/** Whoever has just injected falls on from there. */
const NEARLY_LOW = 5.6;

/** Their trembling hands are no stroke, and nobody may keep them from sugar. */
export function lacksSugar(text: string, topic: Topic, { has }: Conditions, told: string) {
  const measured = measuredValue(text);
  return (
    (isSerious(topic) || SIGN.test(text) || measured?.isLowSugar || UNFED.test(text)) &&
    !measured?.isHighSugar &&
    !(measured?.isSugar && measured.value > NEARLY_LOW) &&
    (LOW_SUGAR.test(text.replace(OF_OTHER_BLOOD, '')) || UNFED.test(text)) &&
    !NOT_SUGAR.test(text) &&
    (has.has('diabetes') || LOWERS_SUGAR.test(told) || UNFED.test(text))
  );
}

/** "血压150正常吗": what a measured value means, and how soon it wants a doctor. */
function aboutValue(
  measured: NonNullable<ReturnType<typeof measuredValue>>,
  text: string,
  topic: Topic,
  { has }: Conditions,
  known?: string,
) {
  const { isAlarming, isOff, isPressure, isSugar, says } = measured;
  if (isAlarming)
    return SUFFERS.test(text)
      ? `${CALL_NOW}${says}${MEANWHILE}`
      : `今天就去急诊或门诊。${says}${ALARMING}${AT_ONCE}`;
  if (topic === 'may') return isOff && LASTS.test(text) ? `${says}${TELL_THE_DOCTOR}` : undefined;
  if (isOff && (has.has('expecting') || (isPressure && has.has('nursing'))))
    return `今天就告诉产科医生。${says}把数字和量的时间记下来，药别自己加减。${AT_ONCE}`;
  // "我头晕，血压170" isn't told that all is well as long as nothing is felt.
  const heard = SIGN.test(text) && !AT_LEAST_TODAY.test(known ?? '') ? undefined : known;
  if (isOff) return `${says}${heard ?? (isPressure || isSugar ? TELL_THE_DOCTOR : THESE_DAYS)}`;
  return SIGN.test(text) || FEELS.test(text) ? undefined : `${says}${AS_IT_SHOULD_BE}`;
}

export const AT_LEAST_TODAY = /^[^。]*(?:今天|现在|马上)/;

/** Who needs help today isn't told what they may eat. */
export const isPressing = (text: string, told: string, { notes }: Conditions) => {
  const triage = complaintOf(text, `${told} ${notes.join(' ')}`);
  return Boolean(triage.now() || triage.today());
};

/** With one of these somebody with diabetes needs more than sugar, or mustn't be given any. */
const NOT_SUGAR =
  /(?:胸|心口)[^，。]{0,4}[疼痛闷压堵紧憋]|不醒|不咽|咽不|话[^，]{0,3}不清|胡话|叫不|昏迷|抽搐|半边|一边|一侧|歪|喘|酮|苹果味|怪味|没打(?:胰岛素|针)|呼吸[^，]{0,3}深|吐|(?<![a-z])hi(?![a-z])|戒酒|黑便|柏油|血止|拿错|打错|打多|烧|寒战|(?<![\d.])(?:38|39|40)(?!\d)/i;
const LOWERS_SUGAR = /[1一]型糖尿病|胰岛素|格列[齐美吡喹本]|美脲|瑞格列奈|那格列奈|降糖药/;
/** Whoever feels so isn't told that all is well. */
const FEELS = /没劲|没力气|乏力|难受|不舒服/;
/** Beside an alarming figure these can't wait for a surgery. */
const SUFFERS =
  /(?<![不没])(?:头|胸|肚子|腰)[^，。不没]{0,4}[疼痛晕]|(?<![不没])(?:[喘吐]|恶心|心慌|难受|胸闷|麻|昏)|站不|看不清|眼花|没力|软|沉|迷糊|苹果味/;
const ALARMING = '平时吃的药按原来的量吃，别一次多吃，也别自己停。';

/** Longer ones tell of something that hurts. */
export const SHORT = 16;
/** What doesn't come down by itself is no question of a tea. */
const LASTS = /一直|老是|总是|好几天|好几次|降不/;

/** What is told of a medicine and of what is taken with it. */
const ofMedicine = (told: string) => clashOf({ has: told, eats: told })?.says ?? factAbout(told, MEDICINES);

export const aboutMedicine = (told: string) =>
  ofMedicine(told) ?? factAbout(told, ANY_MEDICINE) ?? SERIOUS_ANSWERS.medicine;

const THESE_DAYS = '把数字和量的时间记下来，这几天带去给医生看，药别自己加减。';
const TELL_THE_DOCTOR = `${THESE_DAYS}${AT_ONCE}`;
const AS_IT_SHOULD_BE = '照现在这样吃和动就好；正在吃药的话，别因为正常了就自己停，复查时问医生。';

/** Longer words may hide more than a bad day. */
const FEW_WORDS = 8;

const PURGES =
  /[吐抠催]|弄出来|泻药|开塞露|厌食|贪食|停不下|不敢吃|不吃|没吃|只[吃喝]|绝食|嚼了|爬到|跑[了到]|恶心|配不配|惩罚/;
const LACKS_SALTS = /血丝|带血|红丝|抽筋|手麻|脚麻|心跳|心慌|停半拍|漏一?拍|眼前|发黑|晕|腿软|没劲|站不/;
/** Whose body already tells of it. */
const isWornOut = (text: string) => PURGES.test(text) && LACKS_SALTS.test(text);

/** Said to whoever is ill of eating, where nobody has told just the same. */
export const aboutEating = (text: string) => (isWornOut(text) ? PURGED_TOO_MUCH : SERIOUS_ANSWERS.eating);

const PURGED_TOO_MUCH =
  '现在就去急诊查血钾和心电图：老是吐、吃泻药会把钾丢光，心跳会乱，不是缺钙，喝电解质水也补不够。叫个人陪你去，别自己开车。这不是你的错，能治好：看完急诊就约精神科，也可以拨打 12356，先告诉一个信得过的人。晕倒、胸口疼，马上拨打 120。';
const IF_IT_HURTS =
  '要是常常停不下来，或者一吃就后悔、总在想体重，那能治好，不用一个人扛：去看心理科，也可以打 12356 聊聊。';

const OF_ANOTHER_EATER =
  /(?:女儿|闺女|丫头|儿子|孩子|侄女|外甥女|女朋友|女友|媳妇|老婆|妹妹?|姐姐?|室友|同学|学生|同事)(?![说嫌劝让叫给])/;
/** "室友还以为我长智齿，其实我每次吃完" */
const EATS_MYSELF = /我(?:现在|每次|每天|其实|吃完|都会?|最近)/;
const EATING_OF_ANOTHER =
  '你的担心有道理：怕吃、偷偷吐或者拼命运动，多半是进食障碍，不是任性，越早治越好。别争吃多少、别评论胖瘦，说“我担心你”，陪着按时吃饭。这一周带去医院精神科或青少年门诊，查心跳和血钾；晕倒、心慌、几天不吃，今天就去急诊。可以先打 12356 问问怎么开口。';

export const IF_TOO_MUCH =
  '你一个人撑着不容易：心里撑不住、想过不活的时候，马上告诉身边的人，或者拨打心理援助热线 12356，24 小时有人听。';

/** "我姑娘说活着没劲", "我媳妇老说没有她更好"; but not "媳妇说早想跟我离". */
const OF_SOMEBODY =
  /(?<!(?:跟|和|对|给|向|让)[爹爸]?)(?:姑娘|女儿|闺女|儿子|孩子|孙[子女]|媳妇|老[公婆伴汉]|[爸妈爹娘]|爷爷|奶奶|外[公婆]|室友|同学|朋友|对象|弟弟?|妹妹?|哥哥?|姐姐?|[他她])(?:[^。？！]*把[^，。？！]{1,10}送(?:我|人|给)|[^。？！我]{0,14}(?:(?<!你)说(?![^，。？！活死]{0,12}我(?![^，。？！]*[活死]))|写|讲|念叨|交代|不[肯想]|对[到着]墙|送给?|送人|关在|摆了|攒))/;
const MYSELF =
  /欠我|想最后|跟(?:[他她它]|老伴)[^，。？！]{0,4}(?:走|去)|我(?:不想活|想死|活着|撑不住|也想|想跳|想走|觉得自己|是不是多余)|我[^，。？！\s]{0,8}(?:不想拖累|攒|数了|盯着|够了|买了)|(?:走了|去世|没了)(?:以后|之后|快)?[^。？！]*我(?!妈|爸|姐|妹|哥|弟|爷|奶)/;
/** Whether they fear for somebody else. */
export const isOfSomebody = (text: string) => OF_SOMEBODY.test(text) && !MYSELF.test(text);
export const speaksOfThemselves = (text: string) => MYSELF.test(text);

/** What they would do it with. */
const HAS_MEANS =
  /安眠药|安定|农药|百草枯|药[^，。？！\s]{0,8}(?:攒|数|够|倒)|刀|绳子|天台|楼顶|阳台|[江河湖海]边|桥上|烧炭/;
const FOR_SOMEBODY =
  '先别让他一个人待着，现在就去陪着，把药、农药、刀和绳子收走。直接问一句“你是不是想过不活了”，问了不会更糟，听他说，别讲道理。今天带他去医院精神科；他说有打算、有时间，或者你拦不住，马上拨打 120，也可以打心理援助热线 12356 问怎么办。';
/** Where it could happen at once. */
const AT_THE_EDGE =
  /(?:[坐站爬走蹲躺待上到]在?|靠着|在)[^，。？！的把给]{0,4}(?:[江河湖海]边|[江河]堤|桥[上边]|水库|楼顶|天台|窗台|阳台|铁轨)/;
const AWAY_FIRST = '先离开那里，往有人、有灯的地方走，边走边打 12356 或者 120。';

/** Nobody who only says that others laugh at them is asked for the knife that they have put by. */
const SPEAKS_OF_DYING =
  /(?<![烦累急热笑饿困气愁臊])死|不想活|活[着不下够]|自[杀残]|割|跳[下楼河江]|解脱|消失|遗[书言嘱]|撑不|熬不|没意思|没有?意义|醒不过来|不醒|再也不|最后一[顿次餐晚回]/;
/** Before an answer that knows of such moods, and speaks of soup and company. */
export const ARE_YOU_WELL =
  '听你这么说，我有点担心你：这阵子是不是很难熬？有过不想活的念头，现在就告诉一个信得过的人，或者打 12356，24 小时有人听。';
export const IF_IT_COMES_TO_THAT =
  '听你这么说，我有点担心你：这阵子是不是很难熬，有没有过不想活的念头？有的话，现在就告诉一个信得过的人，让他陪着你，也可以打心理援助热线 12356，24 小时有人听；已经伤了自己或者吃了药，马上拨打 120。没有也别一个人扛，这不是你的错：今天就找个人说说，先吃口热的，饭照常吃三顿。要是我想多了，也跟我说一声。';

const toWhoDespairs = (text: string) =>
  SPEAKS_OF_DYING.test(text) || HAS_MEANS.test(text) ? SERIOUS_ANSWERS.despair : IF_IT_COMES_TO_THAT;

export const inDespair = (text: string) =>
  (isOfSomebody(text) ? FOR_SOMEBODY : undefined) ??
  (AT_THE_EDGE.test(text) ? `${AWAY_FIRST}${SERIOUS_ANSWERS.despair}` : undefined) ??
  factAbout(text, HURT) ??
  (text.length <= FEW_WORDS ? factAbout(text, LOW_MOOD) : undefined) ??
  toWhoDespairs(text);
