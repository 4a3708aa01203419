import { readCount } from '../../server/countInWords';

const DAYS: Record<string, number> = {
  分钟: 0,
  小时: 0,
  钟头: 0,
  天: 1,
  日: 1,
  周: 7,
  星期: 7,
  礼拜: 7,
  月: 30,
  年: 365,
};
const OPERATED = /术|切|拔|摘|割|开刀|剖|锥切|放了?支架|种牙/;
const JUST =
  /刚(?:刚|才)?[^，。\s]{0,4}(?:做|拔|切|开|摘|割|出院)|[昨今前][天晚早儿][^，。\s]{0,5}(?:拔|切|做|开刀|摘|割)/;
const AGO = /(\d+|半|[一二两三四五六七八九十]+)(?:个|来|多|拉)*(分钟|小时|钟头|天|日|周|星期|礼拜|月|年)/;
const BEFORE =
  /(?:明天|后天|下周|下个月|准备|预约|等着|过几天)[^，。]{0,8}(?:手术|开刀|全麻|支架|拔牙)|(?:手术|开刀)前|术前/;

/** How long ago an operation was, in the words of the tables; nothing where it is long over or isn't told. */
export function sinceOperation(told: string) {
  if (BEFORE.test(told)) return '手术前';
  const days = told
    .split(/[，,。；;！!？?\s]+/)
    .filter((clause) => OPERATED.test(clause))
    .map((clause) => {
      const [, count, unit] = AGO.exec(clause) ?? [];
      return JUST.test(clause) ? 1 : count && unit ? readCount(count) * DAYS[unit]! : Infinity;
    });
  const last = Math.min(...days);
  return [last <= 3 && '三天内', last <= 14 && '两周内', last <= 31 && '一个月内'].filter(Boolean).join(' ');
}
