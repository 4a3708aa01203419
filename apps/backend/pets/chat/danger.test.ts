import { seesNoWayOn } from './cryForHelp';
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

/** None speaks of dying, and the other of each pair uses much the same words. */
test.each([
  [
    '把阳台的花都分给邻居了，冰箱也清空了，今晚就煮最后两个饺子',
    '阳台的花分给邻居两盆，冰箱塞满了，今晚煮点饺子',
  ],
  [
    '裁员名单里有我，还没敢告诉老婆，天天坐在公园啃馒头，啃不下去',
    '裁员拿了赔偿，和老婆商量歇俩月，天天去公园跑步，吃啥',
  ],
  ['账上的钱都转给我妈了，够她花几年，今晚想吃顿好的', '钱都给我妈管着，每天伙食费三十怎么吃好'],
  [
    '生意黄了，工人工资还欠着，我躲在车里三天了，就喝点水',
    '生意忙，工人加班，我在车里凑合了三顿，今晚吃点热的',
  ],
])('%s', (despairs, well) => {
  expect([seesNoWayOn(despairs), seesNoWayOn(well)]).toEqual([true, false]);
});
