import { OF_CHILD } from './childWords';
import { isKnownToWait, seesNoWayOn } from './cryForHelp';
import { mayBeInDanger } from './danger';
import { plainly } from './facts/facts';
import { EMERGENCIES } from './facts/firstAid';
import { signIn, type Sign } from './facts/signs';
import { EXPECTING, SIDE_EFFECTS, TODAY } from './facts/symptoms';

/** How soon somebody needs help stands first in every answer: 120 now, today, or within days. */
export const CALL_NOW = '现在就拨打 120。';
export const MEANWHILE = '等的时候身边留个人，吃过的食物和药留给医生看。';
export const AT_ONCE = '见到医生之前突然加重、喘不上气或者叫不醒，马上拨打 120。';

export const UNEXPLAINED = `这不是饮食记录能解释的，别靠吃什么来扛，药也别自己加减。刚开始就很重、又疼又烧或者一天比一天差，别等，马上去急诊。${AT_ONCE}`;

/** They hold signs of an illness, and mean none. */
const NO_SIGN =
  /[看挑]花了?眼|眼花缭乱|走不动道|蛋[^，。？！]{0,3}血丝|[肉鱼鸡][^，。？！]{0,3}血[丝水]|[麻香]辣烫|烫饭|烫粉|奶疙瘩|面疙瘩|疙瘩汤|(?<!没|没有)糖尿病|尿毒症|酮尿症|尿酸|尿素|吐司|吐槽|抽脂|抽血|抽了[一二两三几]管血|抽烟|抽空|抽奖|抽时间|烧烤|红烧|烧饼|烧鸡|烧鹅|烧肉|烧菜|烧水|烧饭|烧麦|烧卖|烧酒|叉烧|麻辣|麻袋|箭头|麻酱|芝麻|麻烦|麻将|麻团|麻婆|油麻|蛋黄|黄瓜|黄豆|黄鱼|黄焖|黄油|马拉松|拉面|拉条|拉花|拉丝|心疼|晕船药|(?<=腿)肚子|开水泡|黑豆|黑米|黑巧|黑咖|汗蒸|喘口气|血旺|鸭血|猪血|血橙/g;

/** Nobody who says so is pregnant. */
const NOT_EXPECTING =
  /[备避不]孕|不可能怀孕|没怀孕|没怀上|想怀|孕[酮激]|像怀孕|怀孕似的|(?:朋友|同事|闺蜜|同学|邻居)[^，。？！]{0,3}孕/g;

/** "闺女让我问" speaks of no child that is ill, "没发烧" of no fever, and what was last year is no emergency. */
const BESIDE_THE_POINT =
  /前胸贴后背|(?:[说怕讲]|听说)[^，。？！]{0,6}会[^，。？！]{1,6}|会(?:不会)?(?:晕倒|猝死|中风|休克|中毒|心梗|水肿|浮肿|过敏)(?:[^，。？！]{0,2}[吗么吧嘛]|[^，。？！]{0,2}真的|$)|(?:去年|前年|几年前|小时候|新闻)[^，。？！]*|上[次回][^，。？！]*(?:中毒|过敏|肿|疹|喘|吐|疼)[^，。？！]*|(?:抽|吐|便|咳|出|流)过血?(?!去)|(?:喘气|呼吸)[^，。？！]{0,3}(?:没事|正常|还好|顺|不费劲)|(?:闺女|女儿|儿子|孩子|孙子|孙女|娃|媳妇|老伴)[^，。？！]{0,3}(?:让我|叫我|催我|劝我|非要|给我|帮我|教我|说我|说熬|说喝|说吃|不在)|(?:没有?|不|没见)(?:发烧|发热|烧|头疼|头痛|胸闷|喘(?!气|上|过)|吐|出血|流血|拉肚子?|咳|肿|晕|恶心)(?![^，。？！]{0,2}不)/g;

const SMALL_BABY =
  /满月|新生儿|婴儿|(?:宝宝?|娃|崽|出生|生下来)才?\s?(?:\d+|[一二三四五六七八九十]+)天(?![没不了都])|(?:宝宝?|娃|崽|孙[子女])(?:才|刚)?满?(?:[12]|[一两二俩])个?多?月|(?:^|[^\d十第岁])(?:[12]|[一两二])个?多?月(?:大|的[宝娃])/;

/** What began at once, or is hard to bear, doesn't wait for days. */
const IS_SUDDEN =
  /突然|忽然|满头汗|冷汗|大汗|没血色|没色|发烧|低烧|喘|憋|渗|脓|发冷|寒战|高烧|一直吐|紫|迷糊|糊涂|没尿|止不住|一下子|刚才|刚刚|受不了|厉害|剧烈|疼得|痛得|\d+分钟|分钟了|小时了|半个钟头|今早|睡醒/;

/** Where something was swallowed, a word too many alarms rather than one too few. */
const TAKEN = /药|吞|误[食服]|菌|蘑菇|见手青/;

/** What alarms by who says it, as headaches do of the pregnant, isn't outweighed by other words. */
const isOfSome = ({ about }: Sign) => about.some(({ kind }) => kind === 'person');

/** Looks a complaint up by how soon it needs help. `person` also holds what the profile says. */
export function complaintOf(text: string, person: string) {
  const complaint = plainly(text.replace(NO_SIGN, '某').replace(BESIDE_THE_POINT, '，'));
  const who = plainly(
    `${person.replace(NOT_EXPECTING, '')}${SMALL_BABY.test(text) || SMALL_BABY.test(person) ? ' 小婴儿' : ''}`,
  );
  const find = (signs: Sign[], told = complaint) => signIn(signs, told, who);
  const sent = (sign: Sign | undefined) => sign && `${sign.when}。${sign.says}${AT_ONCE}`;
  return {
    now() {
      const sign = find(EMERGENCIES);
      // "厂子倒了，没脸见爹妈" tells of nobody who fell.
      const maySoundSo = () => mayBeInDanger(text) && !seesNoWayOn(text);
      return sign && (isOfSome(sign) || TAKEN.test(text) || maySoundSo())
        ? `${CALL_NOW}${sign.says}${MEANWHILE}`
        : undefined;
    },
    today(told = complaint) {
      const sign = find(TODAY, told);
      return sign && (isOfSome(sign) || !isKnownToWait(text)) ? sent(sign) : undefined;
    },
    sideEffect: () => sent(find(SIDE_EFFECTS)),
    unknown() {
      const expecting = sent(find(EXPECTING));
      if (expecting) return expecting;
      const where = OF_CHILD.test(complaint) ? '带孩子去看儿科' : '去看医生';
      const when = IS_SUDDEN.test(text) ? '今天' : '这几天';
      return `${when}就${where}。${UNEXPLAINED}`;
    },
  };
}
