import { MEDICINE } from './medicineNames';
import type { Topic } from './topicOf';

const SPORT =
  '练|跑|运动|健身|球|游|骑|操|舞|瑜伽|举|撸铁|状态|爬|登山|拳|深蹲|引体|有氧|蛋白粉|汗|增肌|肌酸|[半全]马|徒|走路|铁三|赛艇|散打|跆拳|滑|拔河|体[能测育]|提速|休息日|公里|跳绳';

/** Ways of losing weight that may harm, and people whom any way may harm. */
const HASTE =
  '药|针|肽|泻|吐|断食|辟谷|绝食|液断|断[水碳]|不[吃喝]|没吃|[只光就靠][吃喝靠]|只|一顿|[脱排]水|蒸|桑拿|保鲜膜|脂|节食|饿|快(?!走)|狠|极速' +
  '|\\d+天|[半一二两三四五六七八九十几]天|[一两]周|礼拜|星期|半?个?月[瘦减掉轻]|马上|天天|\\d\\d(?:公斤|斤)|[三四五六七八九]十|十[几多]?斤' +
  '|[1-8]\\d\\d ?(?:大?卡|千卡|kcal)|[一二两三四五六七八]百|胶囊|[糖丸粉贴营法]|酵素|醋|咖啡|茶|水煮|代餐|晕|[岁孕]|手术|胃|肠|汗|烟|虫|埋线|bmi|双胍|甲状腺|利尿|拉肚子|黄瓜|体检|[上称]秤|称重|高中|初[一二三]|身高|一米';

/** What a question must speak of to be about such a topic, however much it sounds like one. */
export const SPEAKS_OF: Partial<Record<Topic, RegExp>> = {
  medicine: new RegExp(
    `${MEDICINE.source}|[泻铁钙肝]片|[铁钙尿制]剂|冲剂|滴剂|胶囊|疫苗|针|叶酸|维生素|维[a-z]|鱼油|板蓝根|红曲|三七|保健品|蒙脱石`,
    'i',
  ),
  crash: new RegExp(HASTE, 'i'),
  lowsugar:
    /低|[抖颤汗晕昏花软虚慌针麻飘]|\d\.\d|[\d一二三四]点|迷糊|哆嗦|突突|打飘|发黑|胰岛素|发懵|饿得|饿过|降糖|low?(?![a-z])/i,
  training: new RegExp(SPORT),
  trainingEve: new RegExp(`${SPORT}|赛|考|体检`),
  scales: /重|斤|秤|称|瘦|胖|轻|减|掉|平台|曲线|bmi|身高|\d{2,3}[^\d]*今/i,
  balance: /瘦|胖|热量|缺口|消耗|摄入|减|斤|掉|轻|长肉|重|收支|赤字|裤|少吃了/,
  slim: /减|瘦|胖|重|脂|肚|腰|秤|斤|腿|反弹|轻|身材|腹肌|平台|卡|掉|零食|肥|代谢|晚饭/,
  gain: /胖|瘦|肌|壮|肉|重|块|斤|单薄|长|细|秤|脂|厚实|结实/,
  micros: /微量|维生素|矿物质|营养素|元素|[钙铁锌硒镁钾]/,
};
