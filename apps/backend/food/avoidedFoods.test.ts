import { avoidedFood } from './avoidedFoods';

test.each([
  ['seafood', '鱼香肉丝', undefined],
  ['seafood', '清蒸鲈鱼', '对海鲜过敏或忌口'],
  ['香菜', '香菜牛肉', '对香菜过敏或忌口'],
  ['vegetarian', '番茄鸡蛋面', undefined],
  ['vegetarian', '鸡蛋牛肉饼', '吃素'],
  ['vegan', '番茄鸡蛋面', '吃纯素'],
  ['none', '米饭', undefined],
  // As people put it.
  ['乳糖不耐受', '拿铁咖啡', '对牛奶过敏或忌口'],
  ['milk', '生椰拿铁', undefined],
  ['对虾过敏', '白灼虾', '对虾过敏或忌口'],
  ['螃蟹', '清蒸大闸蟹', '对蟹过敏或忌口'],
  ['腰果过敏', '核桃', '对坚果过敏或忌口'],
  ['gout', '猪肝', '有痛风'],
  ['gout', '清蒸鲈鱼', undefined],
  // Whatever people type is no key of an object.
  ['constructor', '米饭', undefined],
])('who avoids %s may not have %s because of %s', (word, food, because) => {
  expect(avoidedFood([word], ['米饭', food])).toEqual(because && { because, name: food });
});
