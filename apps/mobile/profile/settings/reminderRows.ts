/*
 * Lists the switches and times of the reminder form as data, in the order in which they are drawn.
 */
import type { PushPreferences } from '@velmora/client';

/**
 * Turns each key into itself or never, then joins them into a union. A boolean preference
 * therefore can't be listed among the times, nor a text among the switches.
 */
type Keys<Value> = {
  [Key in keyof PushPreferences]: PushPreferences[Key] extends Value ? Key : never;
}[keyof PushPreferences];

export const reminderSwitches: { key: Keys<boolean>; title: string; hint: string }[] = [
  { key: 'enabled', title: '开启消息提醒', hint: '默认关闭；保存后才生效' },
  { key: 'meal_enabled', title: '用餐与餐食建议', hint: '早、中、晚餐；已记录该餐则跳过' },
  { key: 'log_enabled', title: '当天漏记提醒', hint: '当天没有饮食记录时提醒一次' },
  { key: 'expiry_enabled', title: '临期食物提醒', hint: '汇总未来两天内标注到期、尚未处理的食物' },
];

export const reminderTimes: { key: Keys<string>; label: string }[] = [
  { key: 'breakfast_time', label: '早餐' },
  { key: 'lunch_time', label: '午餐' },
  { key: 'dinner_time', label: '晚餐' },
  { key: 'log_time', label: '当天漏记' },
  { key: 'expiry_time', label: '临期检查' },
  { key: 'quiet_start', label: '免打扰开始' },
  { key: 'quiet_end', label: '免打扰结束' },
];
