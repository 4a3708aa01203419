/** What people do with the thing that they choose. */
const TAKES = '[选挑拣吃喝饮食买点打来整拿带叫要炖煮炒蒸做涮]';
const WHICH = '[哪边](?:一?[个样种款家道份碗杯锅盘只条包盒瓶桶块串根笼]|俩|[两几二三]|些)';

/** "点哪个", "拣边个", "二选一", "咋打": asked of a list, they want one of it. */
const TAKES_ONE =
  `${TAKES}${WHICH}|${TAKES}谁|[二两三四五]选一|[选挑拣来](?:一|两|俩)?[个样]|` +
  `(?:帮|替|让|叫|听|喊|给)[我你]?[^，。？！]{0,3}[选挑拣定决]|[咋怎](?:么|样)?[选挑打点]|纠结`;

/** What makes something the one to have, said after "which": "哪个顶饱", "哪个我能吃". All else is a question about them. */
const RIGHT = `
好 强 行 稳 合适 适合 能 可以 敢 该 推荐
健康 清淡 清爽 养胃 舒服 解馋 解腻 解渴 下饭
便宜 实惠 划算 省钱
不胖 不长胖 不会胖 不容易胖 不长膘 不长肉 减肥 减脂
顶饱 顶饿 扛饿 抗饿 耐饿 经饿 管饱 饱肚
`
  .trim()
  .split(/\s/)
  .join('|');
/** "哪样给孩子喝好", "哪个对胃好" */
const RIGHT_FOR = '[对给当][^，。？！\\s]{1,5}[好行]';
const MORE = '(?:更|最|比较|稍微|相对|会|就|要|是|对?我|现在|今[天晚])*';
const ENDS = '[呢呀啊嘛吧哦？?！!，。\\s]|$';

export const ASKS_WHICH = new RegExp(`${TAKES_ONE}|${WHICH}(?:${MORE}(?:${RIGHT}|${RIGHT_FOR})|${ENDS})`);
/** "羊肉串 烤肠 点啥" chooses among what stands right before it; "能吃嘛" asks whether. */
export const ASKS_WHAT = new RegExp(`(?<![没不]有?)${TAKES}点?(?:[啥甚][子个]?|什么|(?<![能以得].)嘛)`);
export const EITHER = /还是|或者|(?<![a-z])(?:or|vs)(?![a-z])/i;

export const asksWhich = (question: string) => EITHER.test(question) || ASKS_WHICH.test(question);

const ANY_WHICH = new RegExp(WHICH);
/** "米粉、凉皮哪个里头没有小麦" wants to know something of them, and none to eat. */
export const asksOfThem = (question: string) => ANY_WHICH.test(question) && !ASKS_WHICH.test(question);
