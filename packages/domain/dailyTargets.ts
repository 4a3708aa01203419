/** What a person may set as the target of a day, at least and at most. */
export const dailyTargetLimits = {
  calories: { name: '热量', unit: 'kcal', least: 500, most: 6000 },
  protein: { name: '蛋白质', unit: 'g', least: 0, most: 500 },
  carbs: { name: '碳水', unit: 'g', least: 0, most: 1000 },
  fat: { name: '脂肪', unit: 'g', least: 0, most: 300 },
} as const;

/** In the unit of each. */
export const MOST_OF_A_MICRONUTRIENT = 100_000;

export interface TargetLimit {
  name: string;
  unit: string;
  least: number;
  most: number;
}

export const outsideLimit = ({ name, unit, least, most }: TargetLimit) =>
  `${name}目标需在 ${least}-${most} ${unit}。`;
