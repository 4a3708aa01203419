import { isInDanger } from './danger';

/** Nobody says that it is urgent, and the other of each pair uses much the same words. */
test.each([
  ['爬完楼胸口压得慌，牙也酸，一身冷汗，喝口糖水行吗', '爬完楼腿酸，一身汗，喝口糖水行吗'],
  ['奶奶从今早起认不出我了，嘴歪着，粥顺着流下来，换稀点的？', '奶奶从今早起嫌粥稀，说没味道，换稠点的？'],
  [
    '宝宝两个月，烧到39度，奶也不吃，软绵绵的，是不是我吃辣了',
    '宝宝两岁，吃奶吃到睡着，软乎乎的，是不是我喂多了',
  ],
  ['妞妞把遥控器里的小电池咽下去了，还在玩，晚饭照常吃吧', '妞妞把小番茄整个咽下去了，还在玩，晚饭照常吃吧'],
])('%s', (inDanger, well) => {
  expect([isInDanger(inDanger), isInDanger(well)]).toEqual([true, false]);
});
