/*
 * Runs estimateExercise over sentences as people write them and checks the names and minutes it
 * finds, then the energy. Each row gives the text, further fields of the description, the expected
 * names and the expected minutes. The energy test keeps to one hour of swimming and changes one
 * input at a time.
 */
import { estimateExercise, type ExerciseDescription } from './exerciseEstimate';

// In the row with 50 minutes and a breakdown of 20 and 15, swimming is named without a time and
// gets the remaining 15. Where the breakdown uses up all 30 minutes, nothing is left for swimming
// and it drops out.
test.each<[string, Partial<ExerciseDescription>, string | undefined, number | undefined]>([
  ['瑜伽1小时', {}, '瑜伽', 60],
  ['HIIT20分钟', {}, 'HIIT', 20],
  ['骑行1个半小时', {}, '骑车', 90],
  ['跑步30分钟，然后拉伸10分钟', {}, '跑步、拉伸', 40],
  ['跑步，45分钟', {}, '跑步', 45],
  ['5公里，三十分钟，慢跑', {}, '慢跑', 30],
  ['跑步，力量训练，一共60分钟', {}, '跑步、力量训练', 60],
  ['慢跑40分钟，配速6分30秒', {}, '慢跑', 40],
  ['跑步机快走半小时，没跑步', {}, '快走', 30],
  ['走了一万步', {}, '步行', 78],
  ['打羽毛球2小时，中间休息30分钟', {}, '羽毛球', 120],
  ['跑步30分钟没停', {}, '跑步', 30],
  ['骑共享单车回家，骑了两个多小时', {}, '通勤骑车', 120],
  ['5公里，配速六分半', {}, '跑步', 33],
  ['游泳十个来回，五十米池', {}, '游泳', 27],
  ['锻炼了40分钟', {}, '运动', 40],
  ['从七点跳广场舞到八点半', {}, '广场舞', 90],
  ['八段锦两遍，一遍12分钟', {}, '太极', 24],
  ['爬山三个小时，上山两小时下山一小时', {}, '爬山', 180],
  ['瑜伽60分钟，最后10分钟是冥想', {}, '瑜伽', 60],
  ['快走加慢跑共50分钟', {}, '快走、慢跑', 50],
  ['本来想跑一小时，跑了40分钟', {}, '跑步', 40],
  ['跳绳1100个，俯卧撑3组每组20个', {}, '跳绳、力量训练', 15],
  ['深蹲4组每组15个，组间休息1分钟', {}, '力量训练', 8],
  ['平板支撑1分钟x4', {}, '核心训练', 4],
  ['打了两场羽毛球，每场四十分钟', {}, '羽毛球', 80],
  ['撸铁一个半小时，其中有氧20分钟', {}, '力量训练', 90],
  ['健身房两小时，实际练了一个小时', {}, '力量训练', 60],
  ['骑车上下班，单程20分钟，来回都骑了', {}, '通勤骑车', 40],
  ['练腿50分钟，明天下楼梯要倒着走了', {}, '力量训练', 50],
  ['上山两个半小时，下山一个半小时', {}, '爬山', 240],
  ['跑了40分钟，前20分钟慢跑，后20分钟快走', {}, '慢跑、快走', 40],
  ['跳操两个视频，一个10分钟一个20分钟', {}, '健身操', 30],
  // Half an hour is what most people mean.
  ['打羽毛球', {}, '羽毛球', 30],
  // The time of the training is for all of it.
  ['跑步和力量训练', { minutes: 50 }, '跑步、力量训练', 50],
  ['跑步', { kilometres: 9.5 }, '跑步', 60],
  // A breakdown tells more of the same training.
  ['跑步和游泳', { breakdown: '跑步 20 分钟\n力量训练 15 分钟', minutes: 50 }, '游泳、跑步、力量训练', 50],
  ['晚上的训练', { breakdown: '跑步 30 分钟' }, '跑步', 30],
  ['跑步和游泳', { breakdown: '跑步 30 分钟', minutes: 30 }, '跑步', 30],
  ['跑步99999小时', {}, '跑步', 1440],
  ['睡了一下午', {}, undefined, undefined],
])('%s %o', (text, more, type, minutes) => {
  const estimate = estimateExercise({ text, weight: 60, ...more });
  // The optional chaining lets the row about sleep, which names no exercise, compare as two
  // undefined values.
  expect([estimate?.exercise_type, estimate?.duration_min]).toEqual([type, minutes]);
});

test('energy follows weight, effort and pulse', () => {
  const energy = (more: Partial<ExerciseDescription>) =>
    estimateExercise({ text: '游泳1小时', weight: 60, ...more })?.calories_burned;
  // 348 is 5.8 MET × 60 kg × 1 hour. A low effort takes 0.8 of it, a pulse of 156 gives 156 / 130
  // = 1.2, and energy told in the text replaces the estimate.
  expect([
    energy({}),
    energy({ weight: 80 }),
    energy({ intensity: 'low' }),
    energy({ heartRate: 156 }),
    energy({ text: '游泳1小时，消耗380大卡' }),
  ]).toEqual([348, 464, 278, 418, 380]);
});
