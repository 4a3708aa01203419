/*
 * Makes up the values of a laboratory report from a hash of each picture. readPage picks one page
 * of measures and places each value above, below or within its normal range; labFindings joins the
 * pages, drops repeated measures and words the conclusions and suggestions. Advice travels with a
 * value from one to the other as the sign that it is striking, and is taken off before the
 * indicators are returned.
 */
import { createHash } from 'node:crypto';
import type { HealthReportExtract, HealthReportIndicator } from '@velmora/client';

interface Measure {
  name: string;
  unit: string;
  /** What counts as normal. */
  from: number;
  to: number;
  /**
   * Decimal places to which a value is rounded.
   */
  digits: number;
  /** What a doctor writes below a value that is too high or too low. */
  high: string;
  /**
   * A measure without this text doesn't come out too low.
   */
  low?: string;
}

/** What laboratories print on one page. */
const pages: Measure[][] = [
  [
    { name: '总胆固醇', unit: 'mmol/L', from: 3.1, to: 5.2, digits: 2, high: '少吃肥肉、内脏和油炸食品' },
    {
      name: '甘油三酯',
      unit: 'mmol/L',
      from: 0.5,
      to: 1.7,
      digits: 2,
      high: '控制甜食和酒，每周运动 150 分钟',
    },
    { name: '高密度脂蛋白', unit: 'mmol/L', from: 1.04, to: 1.9, digits: 2, high: '三个月后复查血脂' },
    {
      name: '低密度脂蛋白',
      unit: 'mmol/L',
      from: 1.6,
      to: 3.4,
      digits: 2,
      high: '用植物油代替动物油，三个月后复查血脂',
    },
  ],
  [
    {
      name: '尿酸',
      unit: 'μmol/L',
      from: 155,
      to: 357,
      digits: 0,
      high: '少喝浓汤和啤酒，三个月后复查尿酸',
    },
    {
      name: '肌酐',
      unit: 'μmol/L',
      from: 41,
      to: 81,
      digits: 0,
      high: '一个月后复查肾功能',
    },
    { name: '尿素氮', unit: 'mmol/L', from: 2.6, to: 7.5, digits: 1, high: '一个月后复查肾功能' },
  ],
  [
    { name: '空腹血糖', unit: 'mmol/L', from: 3.9, to: 6.1, digits: 1, high: '主食换一半粗粮，少喝含糖饮料' },
    { name: '糖化血红蛋白', unit: '%', from: 4, to: 6, digits: 1, high: '三个月后复查血糖' },
  ],
  [
    { name: '谷丙转氨酶', unit: 'U/L', from: 7, to: 40, digits: 0, high: '戒酒、不熬夜，一个月后复查肝功能' },
    {
      name: '谷草转氨酶',
      unit: 'U/L',
      from: 13,
      to: 35,
      digits: 0,
      high: '避免剧烈运动后立即抽血，一个月后复查',
    },
    { name: '总胆红素', unit: 'μmol/L', from: 3.4, to: 20.5, digits: 1, high: '必要时到肝胆科进一步检查' },
  ],
  [
    {
      name: '血红蛋白',
      unit: 'g/L',
      from: 115,
      to: 150,
      digits: 0,
      high: '两周后复查血常规',
      low: '查明原因，再决定怎么补铁',
    },
    {
      name: '白细胞',
      unit: '10⁹/L',
      from: 3.5,
      to: 9.5,
      digits: 1,
      high: '若有发热或咳嗽，请及时就医',
      low: '注意休息，两周后复查',
    },
    { name: '血小板', unit: '10⁹/L', from: 125, to: 350, digits: 0, high: '一个月后复查血常规' },
  ],
];

/**
 * What a report could say. Nobody reads the pictures: their bytes choose, so that the same report always
 * says the same. About one picture in thirty shows none; nothing comes back when all are like that.
 */
export function labFindings(pictures: (Uint8Array | string)[]): HealthReportExtract | undefined {
  // A Map keeps the last value set for a name, so the findings are reversed first to let the
  // earlier page win, and then turned back. flatMap also passes an index, which a second parameter
  // of readPage would receive.
  const findings = pictures.flatMap(readPage);
  // Two pages may tell the same; the first counts.
  const distinct = [
    ...new Map(findings.toReversed().map((found) => [found.name, found])).values(),
  ].toReversed();
  // Also the answer for an empty list of pictures. reportAnalysis makes a failure of it.
  if (!distinct.length) return undefined;
  // Creatinine and urea share their advice, so when both are high the Set below names it once.
  const striking = distinct.filter(({ advice }) => advice);
  return {
    indicators: distinct.map(({ advice, ...indicator }) => indicator),
    conclusions: striking.length
      ? striking.map(({ name, flag }) => `${name}${flag === '↑' ? '偏高' : '偏低'}`)
      : ['各项指标均在参考范围内'],
    suggestions: striking.length
      ? [...new Set(striking.map(({ advice }) => advice!))]
      : ['保持现在的饮食和作息，一年后复查'],
  };
}

function readPage(picture: Uint8Array | string): (HealthReportIndicator & { advice?: string })[] {
  const bytes = createHash('sha256').update('report').update(picture).digest();
  if (bytes[0]! < 8) return [];
  // The second byte picks the page: 7 % 5 = 2 gives the one with blood sugar.
  return pages[bytes[1]! % pages.length]!.map(({ name, unit, from, to, digits, high, low }, row) => {
    // Each row has two bytes of its own, row 0 bytes 2 and 3, row 1 bytes 4 and 5. The 32 bytes of
    // the hash are enough for 15 rows on a page.
    const chance = bytes[2 + row * 2]!;
    const share = bytes[3 + row * 2]! / 255;
    const span = to - from;
    const number = (value: number) => Number(value.toFixed(digits));
    // 48 of 256 values, about one in five, come out high, by 5 to 35 percent of the normal span.
    // Uric acid with its span of 202 lands between 367 and 428. The 5 percent keep a value beyond
    // the limit even after rounding.
    if (chance < 48)
      return { name, unit, value: number(to + span * (0.05 + share * 0.3)), flag: '↑', advice: high };
    // Bytes 48 to 79, one in eight, come out low. Without a text for low values they fall through
    // to the normal ones.
    if (low && chance < 80)
      return { name, unit, value: number(from - span * (0.05 + share * 0.3)), flag: '↓', advice: low };
    // Stays a tenth of the span away from both limits, so blood sugar lies between 4.1 and 5.9.
    // Neither flag nor advice is set, which marks the value as normal.
    return { name, unit, value: number(from + span * (0.1 + share * 0.8)) };
  });
}
