const moods: Record<string, string> = {
  happy: '开心',
  focused: '专注',
  sleepy: '犯困',
  surprised: '惊喜',
  calm: '平稳',
};

const states: Record<string, string> = {
  ...moods,
  active: '活跃',
  warming: '唤醒中',
  dozing: '小憩',
  low_power: '能量偏低',
  hibernating: '休眠',
  deep_sleep: '深度休息',
};

/** A mood that this version doesn't know is named as it comes; an unknown state is not. */
export const petMoodLabel = (mood?: string | null) => `状态：${moods[mood || 'calm'] ?? mood}`;

export const petStateLabel = (state?: string | null) => states[state || 'active'] ?? states.active!;
