import { KINDS } from './kinds';

/** What everybody would be told who asks with such words. */
interface Fact {
  /** A question needs one word of each group. */
  about: string[][];
  says: string;
}

/** They hold words of other things: 蛋白质 is no egg, 咖啡色 no coffee. Or they are other words for the same. */
const FALSE_FRIENDS: Record<string, string> = {
  身高一: '个头一',
  多囊肾: '肾囊泡',
  地中海贫血: '地贫',
  再生障碍性贫血: '再障',
  溶血性贫血: '溶血',
  溃疡性结肠炎: '溃结',
  拉肚子型: '易窜型',
  腹泻型: '易窜型',
  生理期: '经期',
  不伤胃: '好消化',
  胃口小: '饭量小',
  想得睡不着: '惦记着',
  花生油: '植物油',
  椰子油: '椰油',
  葡萄糖: '糖水剂',
  杏仁: '巴旦木',
  蛋白: '白质',
  咖啡色: '褐色',
  菜单: '单子',
  水果: '鲜果',
  胃口: '食欲',
  开胃: '下饭',
  奶茶: '珍珠饮',
  烟熏: '熏制',
  油烟: '油雾',
  臭豆腐乳: '腐乳',
  臭豆腐: '臭干子',
  鱼香: '咸甜味',
  鱼腥草: '折耳根',
  消毒: '清洁',
  酸奶: '凝奶',
  豆腐乳: '腐乳',
  酒店: '宾馆',
  成狗: '得很',
  单身狗: '单身',
  设计狗: '设计师',
  程序狗: '程序员',
  审计狗: '会计',
  考研狗: '学生',
  打工狗: '上班族',
  热狗: '香肠',
  马拉松: '长跑',
  胚胎移植: '试管',
  感冒药: '伤风药',
  感冒灵: '伤风灵',
  感冒片: '伤风片',
  感冒颗粒: '伤风颗粒',
  感冒冲剂: '伤风冲剂',
  感冒胶囊: '伤风胶囊',
  海参: '海鼠',
  核桃: '核仁',
  冬瓜茶: '甜饮料',
  鱼油: '深海油',
  银杏: '公孙树',
  避孕: '节育',
  茶叶蛋: '卤蛋',
  崽崽: '宝宝',
  仔仔: '宝宝',
  囡囡: '宝宝',
  毛毛头: '宝宝',
};

const FALSE_FRIEND = new RegExp(Object.keys(FALSE_FRIENDS).join('|'), 'g');

export const plainly = (text: string) =>
  text.toLowerCase().replace(FALSE_FRIEND, (word) => FALSE_FRIENDS[word]!);

/** One a line, "words that + stand together | what is said". The first that fits is taken, so special ones stand first. */
export const readFacts = (lines: string): Fact[] =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      const [about = '', says = ''] = line.split(' | ');
      return { about: about.split(' + ').map((words) => plainly(words).split(' ')), says };
    });

/** Foods, and what is said of them to somebody. */
interface Suit {
  /** Nothing for all other foods. */
  foods?: string[];
  says: string;
}

export interface SuitsOf {
  /** One word of each group has to be told. */
  who: string[][];
  suits: Suit[];
}

const OTHER = '其他';

/** "# whom it is about", and below it the lines that hold for them. */
export const underHeadings = (text: string) =>
  text
    .trim()
    .split(/\n*^# /m)
    .slice(1)
    .map((part) => {
      const [heading = '', ...lines] = part.trim().split('\n');
      return { heading, lines };
    });

/** "# words for somebody", and below it "kinds and foods | what is said" a line. */
export const readSuits = (text: string): SuitsOf[] =>
  underHeadings(text).map(({ heading, lines }) => {
    const suits = lines.map((line) => {
      const [foods = '', says = ''] = line.split(' | ');
      const names = foods.split(' ').flatMap((food) => KINDS.get(food) ?? food);
      return { foods: foods === OTHER ? undefined : names.map(plainly), says };
    });
    return {
      who: plainly(heading)
        .split(' + ')
        .map((words) => words.split(' ')),
      suits,
    };
  });

export function factAbout(question: string, facts: Fact[]) {
  const text = plainly(question);
  return facts.find(({ about }) => about.every((words) => words.some((word) => text.includes(word))))?.says;
}

/**
 * The same, where the words of a group tell what somebody has and those after it what they ask for: 糖尿病 holds no
 * sugar, 肝硬化 nothing hard, 蚕豆病 no beans.
 */
export function cautionAbout(told: string, cautions: Fact[]) {
  const text = plainly(told);
  const isTold = ({ about }: Fact) => {
    let rest = text;
    return about.every((words) => {
      const isNamed = words.some((word) => rest.includes(word));
      rest = words.reduce((left, word) => left.replaceAll(word, '，'), rest);
      return isNamed;
    });
  };
  return cautions.find(isTold)?.says;
}

/** What is proposed when somebody may have none of what usually is. */
const INSTEAD = ['豆腐', '鸡胸肉', '牛奶', '玉米'];

/** What is warned of, or replaced, isn't offered: "溏心蛋和酒别碰", "牛奶换成豆浆"; but "别饿：早上鸡蛋加牛奶" is. */
const WARNED_OF =
  /[^，。；]*(?:别|不|少)(?:再)?[碰点吃喝要沾选拿买给放](?:了|它|太多)?(?=[，。；]|$)|(?:别|不|少|停|先问|避开|藏)(?:[^，。；：]*[吃喝碰买点放沾][^，。；：]*：[^，。；]*|[^，。；：]*)|[^，。；]*(?:[停戒]掉|先停|全停|停[一两])|[^，。；、]*(?:过敏|(?=换成|改成))/g;
export const withoutWarnings = (says: string) => says.replace(WARNED_OF, '，');

/** "蒜、香菜、醋" is told without what somebody does without, "也别吃海带、紫菜、虾皮" in full. */
const withoutListed = (says: string, mayHave: (food: string) => boolean) =>
  says.replace(/[^，。；]+/g, (clause) =>
    withoutWarnings(clause) === clause
      ? clause.replace(/(?<=、)([\u4e00-\u9fff]{1,4})、/g, (listed, food: string) =>
          mayHave(food) ? listed : '',
        )
      : clause,
  );

/** "{鱼 虾 豆腐}" stands for those of them that the person may have. */
export const withFoods = (says: string, mayHave: (food: string) => boolean) =>
  withoutListed(says, mayHave).replace(/\{(.+?)\}(选[一两]样)?/g, (_, foods: string, choice = '') => {
    const allowed = foods.split(' ').filter(mayHave);
    // Where one is left there is nothing to choose.
    const chosen = allowed.length > 1 ? choice : '';
    const last = allowed.pop() ?? INSTEAD.find(mayHave) ?? '蔬菜';
    return (allowed.length ? `${allowed.join('、')}或${last}` : last) + chosen;
  });
