/*
 * Runs avoidedFood on tables of one avoided word and one dish. The first table compares the reason
 * and the name that come back, the second the ingredient that a dish holds without saying so. Rows
 * that expect undefined guard against lookalikes, such as 鱼香肉丝 for somebody who avoids seafood.
 */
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
  ['乳糖不耐受', '拿铁咖啡', '乳糖不耐受'],
  ['乳糖不耐受', '无乳糖牛奶', undefined],
  ['milk', '生椰拿铁', undefined],
  ['对虾过敏', '白灼虾', '对虾过敏或忌口'],
  ['螃蟹', '清蒸大闸蟹', '对蟹过敏或忌口'],
  ['腰果过敏', '核桃', '对坚果过敏或忌口'],
  ['严重花生过敏', '宫保鸡丁', '对花生过敏或忌口'],
  ['鸡蛋、牛奶', '拿铁', '对牛奶过敏或忌口'],
  ['虾过敏（严重）', '虾仁炒饭', '对虾过敏或忌口'],
  ['三文鱼', '清蒸鲈鱼', '对鱼过敏或忌口'],
  ['鱼', '鱼香肉丝', undefined],
  ['贝类', '蒜蓉粉丝扇贝', '对贝类过敏或忌口'],
  ['vegetarian', '生蚝', '吃素'],
  ['vegetarian', '素火腿', undefined],
  ['vegetarian', '贝贝南瓜', undefined],
  // Whatever people type is no key of an object.
  ['constructor', '米饭', undefined],
])('who avoids %s may not have %s because of %s', (word, food, because) => {
  // Rice goes first, so a row that expects another dish passes only if the search goes on past a
  // harmless name.
  const found = avoidedFood([word], ['米饭', food]);
  expect(found && [found.because, found.name]).toEqual(because && [because, food]);
});

test.each([
  ['花生', '擀面皮', '花生碎或花生酱'],
  ['虾', '沙茶牛肉面', '虾米'],
  ['虾', '地三鲜', undefined],
  ['鸡蛋', '凯撒沙拉', '蛋黄'],
  ['鸡蛋', '水果沙拉', undefined],
  ['pork', '老婆饼', '猪油'],
  // Who can't digest the sugar of milk may have what hardly holds any.
  ['乳糖不耐受', '乳清蛋白粉', '乳糖'],
  ['乳糖不耐受', '分离乳清蛋白粉', undefined],
  ['牛奶', '分离乳清蛋白粉', '牛奶蛋白'],
])('who avoids %s hears that %s hides %s', (word, dish, has) => {
  // Undefined stands for a dish that isn't found at all as well as for one whose own name gives it
  // away.
  expect(avoidedFood([word], [dish])?.has).toBe(has);
});
