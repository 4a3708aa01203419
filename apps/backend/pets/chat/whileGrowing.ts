/** What answers tell grown-ups and nobody who is growing. */
const FOR_GROWN_UPS = [
  // "主食减到一拳头", "那顿少吃半碗饭"
  /(?:饭|主食|[粉米]面|面|馒头|粥)[^，。；]{0,6}(?:少(?!油|盐|糖|辣|放)|减)|(?:少|减)[吃盛掉]?[^，。；油盐糖]{0,3}(?:[饭]|主食)/,
  // "每天少吃三百大卡"
  /少吃[^，。；]{0,6}(?:大卡|千卡|kcal)/,
  // "功能饮料一罐封顶"
  /饮料[^，。；]{0,3}[一两]罐/,
  // "咖啡两点前喝", "喝半杯咖啡"
  /咖啡(?!因)[^，。；]{0,6}(?:减|杯|可以|能喝|点前|午前)|(?:喝|来|杯)[^，。；]{0,4}(?:咖啡(?!因)|美式|拿铁)/,
];

/** "别减饭", "早饭不能少" */
const WARNS = /别|不|没|停|戒|太/;

const SLEEP = /(睡[够满足]?) ?(?:七|7|七八|七到八|7 ?到 ?8) ?个?小时/g;

const isForAll = (clause: string) => WARNS.test(clause) || !FOR_GROWN_UPS.some((words) => words.test(clause));

/** What everybody is told, as it holds for those who are growing: they eat their fill, sleep longer and hardly have caffeine. */
export function whileGrowing(says: string) {
  const sentences = says.split('。').map((sentence) =>
    sentence
      .split(/(?<=[，；：])/)
      .filter(isForAll)
      .join('')
      .replace(/[，；：]$/, ''),
  );
  const left = sentences.filter((sentence, at) => sentence || at === sentences.length - 1).join('。');
  return (left || says).replace(SLEEP, '$1八到十小时');
}
