/*
 * Checks when a question gets a line that sends somebody to a doctor, and when it gets an empty
 * one. All rows share one person, whose birthday is written anew before the question is put.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../../testing/testBackend';
import { toBeSeen } from './toBeSeen';

const backend = new TestBackend();
let me: VelmoraApiClient;
beforeAll(async () => {
  me = await backend.person();
});
afterAll(() => backend.remove());

/**
 * Names a doctor only in its second sentence, which `toBeSeen` doesn't look at.
 */
const CHILLI = '多半是辣椒刺激的，这几天吃淡些。血多就去看医生。';

/** Born in, the question, the answer that was found, and what comes before it. */
test.each([
  [1973, '大便带鲜血，不疼，有半个月了，是不是辣椒吃多了', CHILLI, /^过了 45 岁.*肠镜/],
  [1998, '大便带鲜血，不疼，有半个月了，是不是辣椒吃多了', CHILLI, /^$/],
  [1973, '昨天吃了红心火龙果，今天大便红红的，正常吧', CHILLI, /^$/],
  [1973, '大便带鲜血，不疼，有半个月了', '这周就去肛肠科约肠镜。先多喝水。', /^$/],
  [1947, '晚上脱袜子，小腿一按一个坑，半天起不来，是站久了吗', '站久了肿的，一夜就消。', /心内科/],
  [1947, '逛了一天街，小腿有点胀，睡一觉就好，喝点啥', '站久了肿的，一夜就消。', /^$/],
  [1960, '嗓子哑了一个多月，胖大海泡着喝没用，再换啥', '一次两三颗泡开。', /耳鼻喉科/],
  [1990, '我爸七十三，这半年吃馒头老噎，给他做点啥', '每顿有一样软的蛋白质。', /胃镜/],
])('born in %d: "%s"', async (year, question, answer, expected) => {
  await me.updateHealthProfile({ birthday: `${year}-03-03` });
  expect(toBeSeen(backend.contextOf('13800000001'), question, answer)).toMatch(expected);
});
