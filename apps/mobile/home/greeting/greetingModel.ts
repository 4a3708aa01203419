/**
 * Greets by the device's local hour; rows must ascend: 11:00 gives 中午好.
 */
const GREETINGS: [endsAtHour: number, text: string][] = [
  [6, '夜深了'],
  [11, '早上好'],
  [14, '中午好'],
  [18, '下午好'],
  [24, '晚上好'],
];

export const greetingAt = (now = new Date()) => GREETINGS.find(([end]) => now.getHours() < end)![1];
