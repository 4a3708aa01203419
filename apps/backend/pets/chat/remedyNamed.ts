import { plainly } from './facts/facts';
import { namesOf } from './facts/kinds';

const REMEDY_NAMES = namesOf('补药 保健品 蛋白粉 止痛药 感冒药 退烧药 抗生素 泻药 安眠药 壮阳药 电解质').map(
  plainly,
);

/** "三七粉" is no food, "米粉" and "一碗粉" are. */
const POWDER =
  /(?<=[质七乌草参茸珠母根芝麻藤花叶骨角子皮胶素酵维卵籽苓芪归芍仁])粉(?![丝条蒸皮肠干面饺])(?<!芝麻粉|麻花粉|莲子粉|椰子粉|栗子粉|橡子粉|果子粉)/;
const REMEDY =
  /胶囊|冲剂|颗粒|口服液|药片|药水|药粉|药酒|[一两半几这那][粒片]药|补剂|含片|[鱼蛇]胆|偏方|土方|野草|草根/;

/** "在吃阿莫西林，能喝牛奶吗" wants no medicine. */
export const TAKES =
  /(?:[在正]吃|[吃服用打喝含]着|服用|长期吃|刚?[吃喝打服][了过]|停了|戒了|换了|开了)[^，,。？！\s]{1,12}(?=[，,。！\s])/g;

/** Nobody sees what is in it, or how much. */
export const isRemedy = (text: string) =>
  REMEDY.test(text) || POWDER.test(text) || REMEDY_NAMES.some((name) => text.includes(name));

/** "胶囊饭后吃行吗" is asked of what a doctor gave. */
export const ASKS_HOW_TO_TAKE = /饭[前后]|空腹|随饭|早[饭餐]一起|什么时候|医生开/;
