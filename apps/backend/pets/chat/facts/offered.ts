import { plainly, readFacts, withoutWarnings } from './facts';

/** "Whom it harms + what answers for everybody offer | what is said below them". */
const HARMFUL = readFacts(`
华法林 沙班 氯吡格雷 替格瑞洛 阿司匹林 抗凝 支架 + 布洛芬 双氯芬酸 塞来昔布 萘普生 洛索洛芬 | 布洛芬这类止疼药你别吃，和在吃的药一起容易出血；疼和发烧用对乙酰氨基酚，一次 500 毫克，隔 6 小时。
胃溃疡 肠溃疡 胃出血 消化道出血 溃疡性结肠炎 克罗恩 + 布洛芬 双氯芬酸 塞来昔布 萘普生 洛索洛芬 | 布洛芬这类止疼药会伤你的胃肠，别吃；疼和发烧用对乙酰氨基酚，一次 500 毫克，隔 6 小时。
肾病 肾炎 肾功能 肌酐 透析 尿毒症 移植 换过肾 换肾 心衰 心力衰竭 锂盐 碳酸锂 甲氨蝶呤 + 布洛芬 双氯芬酸 塞来昔布 萘普生 洛索洛芬 | 布洛芬这类止疼药你别吃，会伤肾、和你的病或药冲突；疼和发烧先用对乙酰氨基酚，一次 500 毫克，再问医生。
肝硬化 + 布洛芬 双氯芬酸 塞来昔布 萘普生 洛索洛芬 对乙酰氨基酚 | 肝硬化的人止疼药别自己吃，布洛芬容易出血、伤肾；吃哪种、多少，先打电话问医生。
有孕 孕期 怀孕 + 布洛芬 双氯芬酸 塞来昔布 萘普生 洛索洛芬 | 怀孕别吃布洛芬这类药；疼和发烧用对乙酰氨基酚，按说明书，先问产科。
前列腺增生 前列腺肥大 前列腺大 青光眼 + 氯苯那敏 伪麻黄碱 苯海拉明 | 含氯苯那敏、伪麻黄碱的药你别吃，会憋住尿、升眼压；买药先给药师看。
心衰 心力衰竭 透析 尿毒症 + 多喝水 多喝温水 补液盐 喝够水 大量喝水 | 水你还是按医生给的量喝，别跟着多喝。
`);

/** What somebody has to know besides, if an answer for everybody offers what harms them. */
export function harmOffered(answer: string, person: string) {
  const [offered, who] = [plainly(withoutWarnings(answer)), plainly(person)];
  return HARMFUL.find(({ about: [whom = [], what = []] }) => {
    const isWith = whom.some((word) => who.includes(word));
    return isWith && what.some((word) => offered.includes(word));
  })?.says;
}
