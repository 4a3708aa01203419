/*
 * Checks how free notes, chosen illnesses and laboratory conclusions turn into matters, limits,
 * needs and foods to avoid. Each case goes through conditionsFor with a fixed day, since age
 * depends on it. What the code can't judge must come back as unknown in the person's own words
 * instead of vanishing.
 */
import type { HealthCondition } from '@velmora/client';
import { conditionsFor } from './conditions';
import type { HealthMatter } from './healthMatters';

const TODAY = '2026-05-20';

const conditions = (health_condition: HealthCondition, conclusions: string[] = []) =>
  conditionsFor({ health_condition }, { today: TODAY, report: { conclusions } });

test.each<[string, HealthMatter[], string[]]>([
  ['孕32周', ['expecting'], []],
  ['备孕，叶酸在吃', [], []],
  ['没有怀孕', [], []],
  ['孩子三个月，母乳喂养', ['nursing'], []],
  ['已经断奶', [], []],
  ['血压有点高', ['hypertension'], []],
  ['血压不高', [], []],
  ['肾结石取过', ['kidneyStones'], []],
  ['三高，老胃病', ['diabetes', 'hypertension', 'hyperlipidemia', 'stomach'], []],
  ['准妈妈一枚', ['expecting'], []],
  ['生完二宝半年，还在喂', ['nursing'], []],
  ['太瘦，想长胖', ['thin'], []],
  ['血压 120/80，尿酸 350', [], []],
  ['血压 85/55', [], ['血压 85/55']],
  ['在吃甲硝唑', ['antibiotic'], []],
  ['LDL 4.2', [], ['LDL 4.2']],
  ['尿酸500多', ['gout'], []],
  ['高血压，按时吃药', ['hypertension'], []],
  ['我妈有糖尿病', [], []],
  ['缺铁性贫血', ['anaemia'], []],
  ['清真', ['noPork'], []],
  ['过敏性鼻炎，阑尾手术恢复了', [], []],
  ['暂无', [], []],
  ['经常加班，一个人住', [], []],
  // Only a doctor knows.
  ['糖尿病肾病', ['kidneys', 'diabetes'], ['糖尿病肾病']],
  ['在做腹透', ['kidneys', 'dialysis'], ['在做腹透']],
  ['痛风和肺癌', ['gout', 'wasting'], ['痛风和肺癌']],
  ['地中海贫血', [], ['地中海贫血']],
  ['在吃华法林，每周健身三次', [], ['在吃华法林']],
  ['胸口不舒服', [], ['胸口不舒服']],
  ['痔疮手术第五天', [], ['痔疮手术第五天']],
])('the note "%s" means %j, and %j isn’t understood', (health_notes, has, unknown) => {
  // A set keeps the order of insertion, so the expected matters have to stand in the order in
  // which they are found.
  const found = conditions({ health_notes });
  expect([...found.has]).toEqual(has);
  expect(found.unknown).toEqual(unknown);
});

test('an illness that nobody here has heard of is one all the same', () => {
  const medical_history = ['gout', '近视', '白塞氏', '无'];
  // 无 is dropped before anything is read, and 近视 is understood as nothing that matters here.
  expect(conditions({ medical_history }).unknown).toEqual(['白塞氏']);
});

test('a laboratory tells as much as the person does, but not every value matters', () => {
  // From a report only matters marked askDoctor reach unknown, which is why 肌酐偏高 does and 白细胞偏低
  // leaves no trace.
  const { has, limits, unknown } = conditions({}, ['尿酸偏高', '肌酐偏高', '甘油三酯偏高', '白细胞偏低']);
  expect([...has]).toEqual(['gout', 'kidneys', 'hyperlipidemia']);
  expect(limits.saturatedFat).toEqual({ most: 8, because: '甘油三酯偏高' });
  expect(unknown).toEqual(['肌酐偏高']);
});

test('of two needs the safer one holds', () => {
  const { needs } = conditions({ medical_history: ['肾结石', '透析'], health_notes: '孕20周，贫血' });
  // Water takes the smallest amount asked for, so dialysis beats the stones, while iron takes the
  // largest.
  expect(needs).toMatchObject({ waterMl: 1000, ironMg: 24 });
});

test('allergies come first, then illnesses, then what somebody doesn’t like', () => {
  const { avoids } = conditions({
    allergies: ['peanut', '无'],
    medical_history: ['gout'],
    health_notes: '对虾、蟹过敏，一吃芒果就起疹子，不爱吃香菜，不吃早饭',
  });
  // gout and drinks both come from the illness 'gout', which puts them between the allergies and
  // 香菜.
  expect(avoids.map(({ food }) => food)).toEqual(['peanut', '虾、蟹', '芒果', 'gout', 'drinks', '香菜']);
});

// 52 kg at 1.70 m is an index of 18.0, below 18.5, and 70 kg is 24.2. Who was born on 2010-01-01
// is 16 on this day and still growing.
test.each([
  [{ height: 170, weight: 52 }, false],
  [{ height: 170, weight: 70 }, true],
  [{ birthday: '2010-01-01' }, false],
  [{ health_condition: { health_notes: '坐月子' } }, false],
  [{ health_condition: { medical_history: ['厌食症'] } }, false],
  [{ health_condition: { medical_history: ['diabetes'] } }, true],
])('%j may lose weight: %s', (profile, may) => {
  expect(conditionsFor(profile, { today: TODAY }).mayLoseWeight).toBe(may);
});
