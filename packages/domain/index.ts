// All of this comes with the app's start. What only some pages need is imported by its path, as '@velmora/domain/energy'.

export * from './camelCase';
export * from './clockTime';
export * from './dayKeys';
export * from './foodRecordRequest';
export * from './mealTypes';
export * from './micronutrients';
export * from './numbers';
export * from './packageSize';
export * from './precision';
export * from './supplementNutrients';
export * from './typedText';
