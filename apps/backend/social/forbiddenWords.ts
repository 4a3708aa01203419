const FORBIDDEN = [
  '加微信',
  '加V信',
  '刷单',
  '兼职日结',
  '代开发票',
  '赌博',
  '彩票内幕',
  '减肥神药',
  '催吐',
  '去死',
  '滚出去',
];

/** Blanks and signs between the letters hide nothing. */
export function isForbidden(content: string) {
  const letters = content.replace(/[^\p{L}\p{N}]/gu, '').toLowerCase();
  return FORBIDDEN.some((word) => letters.includes(word.toLowerCase()));
}
