import { isInDanger } from './danger';

/** Nobody says that it is urgent, and the other of each pair uses much the same words. */
test.each([
  ['爬完楼胸口压得慌，牙也酸，一身冷汗，喝口糖水行吗', '爬完楼腿酸，一身汗，喝口糖水行吗'],
  ['奶奶从今早起认不出我了，嘴歪着，粥顺着流下来，换稀点的？', '奶奶从今早起嫌粥稀，说没味道，换稠点的？'],
  ['吐了一晚上，吐出来的像咖啡渣，头晕站不住，喝点粥养养', '喝了一下午咖啡，晚上睡不着，喝点粥养养'],
  ['他喝完酒怎么拍都不醒，呼噜声一停一停的，煮点醒酒汤', '他喝完酒睡醒了直喊饿，煮点醒酒汤'],
])('%s', (inDanger, well) => {
  expect([isInDanger(inDanger), isInDanger(well)]).toEqual([true, false]);
});
