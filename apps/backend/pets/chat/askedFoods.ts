import { foodsInText } from '../../food/foodsInText';
import { nutrientsOf, type Food } from '../../food/foodTable';
import type { FoodNutrients } from '../../food/nutrients';
import { namedInside } from '../../food/phrases';

/** Holds a food's name and means none: 蛋白质 is no egg, 下午茶 no tea. */
const NO_FOOD =
  /(?:像|跟)[^，。？！\s]{0,4}(?:啤酒|可乐|酱油|浓?茶|洗肉水|豆腐渣)(?:一样|似的)?|(?<!鸡)蛋白质?(?!粉|棒)|油[花水腻]|[太又别]油(?!条|菜|豆|麦)|银杏|啤酒(?:瓶盖?|肚|盖子?)|蚕豆病|(?:漂白|洗衣|痱子|爽身|去污|石膏|蒙脱石|牙)粉|[肠胃]镜|电解质[粉水]?|(?<=[七乌草参珠根])粉|[喂断下催挤吐呛溢]奶(?!酪)|奶奶|[早中午晚夜年剩]饭|下午茶|[里外方前后下上表]面|[长掉]肉|肌肉|[温开白冷热喝淡]水|水果(?![杯捞沙茶罐])|水肿|涮火锅|孜然味?|椒盐|[控少低无戒升血]糖|糖[尿分]|[少限控低无含减]盐|盐分|[点做炒配买青蔬素]菜|酒店|[喜寿]酒|满月酒|升学酒|酒席|瓶盖|涮锅|摸鱼|鱼腥|下[酒饭](?!菜)|[没无忘]?料酒/g;

export const withoutFalseNames = (text: string) => text.replace(NO_FOOD, '，');

/** "鸡蛋里有几克蛋白质" asks for grams and tells none. */
const ASKED_AMOUNT = /一([颗个口片块杯])接一\1|(?:几|多少) ?(?:毫?克|m?g|[大千]?卡|[斤两碗个])/gi;

/** "一大盆，一百克才几卡" */
const OF_100_GRAMS = /(?:一百|(?<!\d)100|每百) ?(?:克|g)/i;

/** "猪肉大葱的包子" is one food. */
const FILLED_WITH = /[\u4e00-\u9fff]{2}(?:[\u4e00-\u9fff]{2})?馅?的(?=包子|饺子|馄饨|馅饼)/;

/** Kinds, of which no figure says anything. */
const KINDS = new Set('水 饭 菜 肉 糖 盐 汤 零食 饮料 青菜 时蔬 海鲜'.split(' '));

export interface Asked {
  food: Food;
  /** As the question calls it. */
  name: string;
  grams: number;
  /** "1 碗（150 g）" */
  portion: string;
  nutrients: FoodNutrients;
}

/** "牛肉面 二细" is one bowl. */
const CUT_OF_NOODLES = /(?<=面.*)(?:[二三]细|毛细|韭叶|[大二]宽)/g;

/** The foods that a question names, in its amounts or else in the usual ones. */
export function askedFoods(question: string): Asked[] {
  // "两碗饭" is rice.
  const plain = withoutFalseNames(question.replace(/碗饭/g, '碗米饭').replace(CUT_OF_NOODLES, '')).replace(
    FILLED_WITH,
    '',
  );
  const named = namedInside(plain).filter(({ name }) => !KINDS.has(name));
  const told = new Map(
    foodsInText(
      question
        .replace(/碗饭/g, '碗米饭')
        .replace(ASKED_AMOUNT, '')
        .replace(/干(?=[红大]枣)/, ''),
    ).map(({ food, grams }) => [food, grams]),
  );
  return [...new Map(named.map((one) => [one.food, one])).values()].map(({ food, name }) => {
    const grams = OF_100_GRAMS.test(question) ? 100 : (told.get(food) ?? food.portion.grams);
    const portion = grams === food.portion.grams ? `${food.portion.label}（${grams} g）` : `${grams} g `;
    return { food, name, grams, portion, nutrients: nutrientsOf(food, grams) };
  });
}

/** "牛奶 1 杯（250 g）"; what is counted as a near relative is called what it is. */
export const withPortion = ({ food, name, portion }: Asked) =>
  food.similarNames.includes(name) && name.length > 1
    ? `${name}（按${food.name}估算）${portion}`
    : `${food.name} ${portion}`;
