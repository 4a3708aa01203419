export * from './camelCase';
export * from './dayKeys';
export * from './foodRecordRequest';
export * from './mealTypes';
export * from './numbers';
export * from './precision';
