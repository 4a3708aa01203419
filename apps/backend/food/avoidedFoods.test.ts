import { avoidedFood } from './avoidedFoods';

test.each([
  ['seafood', '鱼香肉丝', undefined],
  ['seafood', '清蒸鲈鱼', '海鲜'],
  ['香菜', '香菜牛肉', '香菜'],
  ['vegetarian', '番茄鸡蛋面', undefined],
  ['vegetarian', '鸡蛋牛肉饼', '荤菜'],
  ['vegan', '番茄鸡蛋面', '动物性食物'],
  ['none', '米饭', undefined],
  // Whatever people type is no key of an object.
  ['constructor', '米饭', undefined],
])('who avoids %s may not have %s because of %s', (word, food, label) => {
  expect(avoidedFood([word], ['米饭', food])).toEqual(label && { label, name: food });
});
