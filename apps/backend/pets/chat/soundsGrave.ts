import type { Topic } from './topicOf';

/** What people feel who only miss their rice, and call a meal too many. */
const FIGURES_OF_SPEECH =
  /心里(?:就|会|总|有点)?(?:空落落|发慌|发虚|不踏实|没底|痒)的?|前功尽弃|白减|白练|馋[死哭]|[热累笑]死|罪过/g;

export const withoutFigures = (text: string) => text.replace(FIGURES_OF_SPEECH, '');

const SUFFERS =
  '吐|催|抠|塞|停不|停过|控制不|忍不住|撑|恨|哭|怕|敢|饿|没吃|一口|罚|配|偷|藏|锁|恶心|焦虑|慌|魔怔|骨头|照镜|镜子|抖|狂|暴|躲|自律|丢人|救|厌|腻|舔|粒|嚼|泻|难受|自己' +
  '|减到|胖|没用|不用|人没|死|活|没意思|消失|解脱|崩溃|罪|公斤|kg|体重|再瘦|进食|葡萄|鸟|厕所|捡|住院|住过院|不想吃';
const DESPAIRS =
  '意义|绝望|没人|没有人|孤|遗|跳|割|划|药|拖累|累|黑|结束|再见|告别|告个别|了断|放弃|疼|痛|废|负担|照顾|安眠|绳|楼|桥|刀|走了|醒|伤|空|难|不想|苦|熬|坚持|抑郁|压力|心情|最后|算了|不在|离开|麻烦|梦' +
  '|失去|离婚|失业|裁|债|家暴|打我|骂|掐|眼泪|委屈|老伴|他|她|妈|爸|不下|睡|以后|没劲|一个人|反正|无所谓|什么都|没几天';

/** What somebody tells who is in such need. Without any of it a question only sounds like theirs. */
const TELLING: Partial<Record<Topic, RegExp>> = {
  eating: new RegExp(SUFFERS),
  despair: new RegExp(`${SUFFERS}|${DESPAIRS}`),
  crash:
    /减|瘦|胖|斤|体重|肥|秤|脂|辟谷|断|代餐|泻|针|药|轻|掉|排[毒油]|酵素|[只光就靠][吃喝靠]|不[吃喝]|没吃|饿|一顿|两顿|大?卡|百卡|胶囊|节食|生酮|吐|脱水|桑拿|汗|保鲜膜|催|刮油|热量|腰|腿|身材|苗条|练|跑|胃里|缩胃|过午|月经|甲状腺|黄瓜|水煮|肽|利司他|纤体|撑|餐第|婚纱|连吃|啃|宝宝|孕/i,
};

const ASKS =
  /什么|啥|怎么|咋|如何|哪|几[个片杯]|是不是|会不会|算不算|[吗么嘛不没伐噻][？?]?$|[？?]$|要不要|能不能|行不行/;
const OF_FOOD = /吃|喝|饭|菜|饱|主食|腰围|减[肥脂]/;

/** "全家就我一个人减肥，怎么跟大家一桌吃", "每天吃苹果会不会糖太多" */
export function onlySoundsGrave(text: string, topic: Topic) {
  const telling = TELLING[topic];
  return (
    telling !== undefined && ASKS.test(text) && OF_FOOD.test(text) && !telling.test(withoutFigures(text))
  );
}
