/** Orange marks what is about exercise; actions stay green. */
export const EXERCISE_ORANGE = '#f97316';
export const exerciseSoft = (isDark: boolean) =>
  isDark ? { fill: '#402515', ink: '#fdba74' } : { fill: '#fff0e5', ink: '#c2410c' };
