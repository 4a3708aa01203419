/*
 * Finds a health reading in a sentence and tells whether it lies below, within or above the usual
 * range. The table of measures is compiled once into two patterns per label, one for a number
 * after the name and one for a bare 高 or 低. Each measure gives at most one reading, in table
 * order; the weightiest is then picked, and the bare word counts only where no number does.
 */
import { readCount } from '../../server/countInWords';

interface Measure {
  words: RegExp;
  /**
   * Must be unique, as FOUND is keyed by it; its ending, 压 or 血糖, decides isPressure and isSugar.
   */
  label: string;
  /**
   * Both bounds still count as usual: 139 is normal for 高压, 140 is 偏高.
   */
  least: number;
  most: number;
  /** From here on it can't wait. */
  alarming: number;
  /** Nor below this. */
  alarmingLow?: number;
}

/** As reports for grown-ups print them. */
const MEASURES: Measure[] = [
  { words: /血压|高压|收缩压/, label: '高压', least: 90, most: 139, alarming: 180, alarmingLow: 80 },
  { words: /血压\D{0,6}\d{2,3} ?\/|低压|舒张压/, label: '低压', least: 60, most: 89, alarming: 120 },
  { words: /糖化/, label: '糖化血红蛋白', least: 4, most: 6.4, alarming: 15 },
  { words: /[饭餐]后(?:.*血糖)?/, label: '饭后血糖', least: 3.9, most: 7.8, alarming: 16.7 },
  { words: /血糖仪[^\d。？]{0,12}/, label: '血糖', least: 3.9, most: 11.1, alarming: 16.7 },
  { words: /(?<![饭餐]后.*)(?:血糖|空腹)/, label: '空腹血糖', least: 3.9, most: 6.1, alarming: 16.7 },
  { words: /尿酸/, label: '尿酸', least: 150, most: 420, alarming: 1000 },
  { words: /低密度/, label: '低密度胆固醇', least: 0.5, most: 3.4, alarming: 20 },
  { words: /甘油三酯/, label: '甘油三酯', least: 0.3, most: 1.7, alarming: 11.3 },
  { words: /(?<!密度(?:脂蛋白)?)胆固醇/, label: '总胆固醇', least: 2, most: 5.2, alarming: 20 },
  { words: /血?钾/, label: '血钾', least: 3.5, most: 5.3, alarming: 6, alarmingLow: 2.8 },
  { words: /血小板/, label: '血小板', least: 125, most: 350, alarming: 1000, alarmingLow: 30 },
  { words: /血红蛋白|血色素/, label: '血红蛋白', least: 115, most: 175, alarming: 250, alarmingLow: 60 },
  { words: /肌酐/, label: '肌酐', least: 40, most: 110, alarming: 700 },
  { words: /转氨酶/, label: '转氨酶', least: 5, most: 40, alarming: 500 },
  { words: /心率/, label: '心率', least: 50, most: 100, alarming: 140, alarmingLow: 40 },
];

/**
 * This must stay the first capturing group of the value pattern, as valuesIn reads found[1]; so
 * groups in a measure's words must not capture.
 */
const NUMBER =
  '(\\d+(?:\\.\\d+)?|[一二两三四五六七八九]百[一二三四五六七八九十]*|[一二两三四五六七八九十]+点[一二三四五六七八九])';
/** Amounts of food stand beside a value's name, too. */
const NO_VALUE =
  /^ ?(?:克|g|毫克|mg|毫升|ml|片|粒|个|点|天|次|年|岁|周|月|号|斤|公斤|小时|分钟|杯|顿|口|两|碗)/i;

const FOUND = new Map(
  MEASURES.map(({ words, label }) => [
    label,
    {
      value: new RegExp(`(?:${words.source})[^\\d，。？]{0,6}?${NUMBER}`),
      side: new RegExp(`(?:${words.source})[偏有点太很又老总是还]{0,3}([高低])`),
    },
  ]),
);

/** "165/100" can be nothing else. */
const PRESSURE = /(?<!血压\D{0,6}|\d)(?=\d{2,3} ?\/ ?\d{2,3}(?!\d))/g;

/**
 * "165/100" becomes "血压165/100": 高压 reads 165, and 低压, whose words run past the slash, reads 100.
 * A value above three times the alarming one is dropped as no reading of this measure, so 血钾 ends
 * at 18.
 */
function valuesIn(told: string) {
  const text = told.replace(PRESSURE, '血压');
  return MEASURES.flatMap(({ label, least, most, alarming, alarmingLow = 0 }) => {
    const found = FOUND.get(label)!.value.exec(text);
    const value = found ? readCount(found[1]!) : 0;
    if (!found || !value || value > alarming * 3) return [];
    if (NO_VALUE.test(text.slice(found.index + found[0].length))) return [];
    const verdict = value > most ? '偏高' : value < least ? '偏低' : '在正常范围';
    return {
      isOff: value < least || value > most,
      isHigh: value > most,
      value,
      isAlarming: value >= alarming || value < alarmingLow,
      label,
      isPressure: label.endsWith('压'),
      isSugar: label.endsWith('血糖'),
      isLowSugar: value < least && label.endsWith('血糖'),
      isHighSugar: value > most && label.endsWith('血糖'),
      says: `${label} ${value} ${verdict}，通常是 ${least} 到 ${most}。`,
    };
  });
}

/** "血压150", "空腹6.8": what is usual, of the value that matters most. */
export function measuredValue(text: string) {
  // Low sugar goes before anything alarming: "血压190，空腹3.5" answers with the 3.5. With nothing off,
  // the first in table order is taken.
  const values = valuesIn(text);
  return (
    values.find(({ isLowSugar }) => isLowSugar) ??
    values.find(({ isAlarming }) => isAlarming) ??
    values.find(({ isOff }) => isOff) ??
    values[0]
  );
}

/** "血钾低", "血压 180": which value somebody tells of, and on which side it lies. */
export function sideTold(text: string) {
  const measured = measuredValue(text);
  if (measured) return measured;
  // Table order decides here too: "血压高" comes back as 高压, with value undefined since no number was
  // told.
  for (const [label, { side }] of FOUND) {
    const found = side.exec(text);
    if (found)
      return { label, isOff: true, isHigh: found[1] === '高', isAlarming: undefined, value: undefined };
  }
  return undefined;
}
