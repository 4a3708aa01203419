/** How thoroughly an analysis looks at a meal, as people can choose it. */
export const executionModeLabels = {
  fast: '快速',
  fast_web_search: '快速联网',
  standard: '普通',
  standard_web_search: '普通联网',
  strict: '精准',
  strict_separate: '精准分项',
  strict_web_search: '精准联网',
};
export type ExecutionMode = keyof typeof executionModeLabels;
