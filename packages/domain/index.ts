export * from './camelCase';
export * from './clockTime';
export * from './dayKeys';
export * from './foodRecordRequest';
export * from './mealTypes';
export * from './micronutrients';
export * from './numbers';
export * from './precision';
