import { askedFoods } from './askedFoods';

/** "能去涮两口毛肚吗", "一起叠着吃可以哈？" */
export const MAY_I =
  /(?:可以|[能行中成得好]|没啥?事|没问题|没关系|要紧|碍事|没毛病)[^，。？！]{0,12}(?:[吗没么吧伐噻嘛哈啵呗哇冇咩嘞]|不(?![^呀哈啊嘛呢噻哦嘞，。？！?!~～…\s]))(?=[，。？！?!～~…\s]|.{0,4}$)|[吃喝]不[吃喝]|行不行|可不可以|能不能|[得中][不唔][得中]|食唔食得|[吃食喝]得(?:唔|不|未)|可以[？?]/;
/** "芹菜汁能顶降压药不" asks for no celery. */
const WHICH = /(?:顶|替|代替)[^，。？]{0,4}药|(?<!没)(?:什么|啥)|哪[些个种样]|怎么[吃做办弄]/;
export const asksWhether = (text: string) =>
  MAY_I.test(text) && !WHICH.test(text) && !WAY_OF_EATING.test(text);

/** "晚饭只吃黄瓜行吗" asks for no cucumber. */
const WAY_OF_EATING =
  /(?:只|光|就)[吃喝](?!一?[点口块个半])[^，。？！]{1,8}(?:行|可以|能瘦|减)|(?:当|代替|顶)(?:一?顿|[早午晚]饭|正餐|主食)|不吃(?:主食|[早午晚]饭)/;

export const WISH =
  /开始[吃喝]|[想馋].{0,4}[吃喝]|走一个|走起|[整吃喝尝来](?:不|没)[整吃喝尝来]|[吃喝尝来整][一两几半]?[块口个片颗杯碗根串勺盘点](?:[？?吗么吧]|$)|必须安排|安排上|^那?.{1,6}呢(?:[，？]|$)/;

const ASKS_MORE =
  /什么|啥|哪|推荐|怎么|咋|如何|选|换|几|多[少久稀稠大厚]|区别|还是|[管没有]用|做法|热量|大卡|记录/;
export const isWish = (text: string) => !ASKS_MORE.test(text) && askedFoods(text).length > 0;

/** "想吃榴莲", "蒸鱼可以？" */
export const wishesFor = (text: string) => asksWhether(text) || (WISH.test(text) && isWish(text));

/** "鱼肝油一天几粒" */
const HOW_MUCH = /[吃喝](?:几|多少)|[一每][天次顿周][^，。？！]{0,4}(?:几|多少)/;

/** Whether, and how much: all that the card of a food tells. */
export const asksToHave = (text: string) => wishesFor(text) || HOW_MUCH.test(text);
