/*
 * Turns a picture and an optional clue into a judgement about a bird's leg. Bytes of a hash pick
 * the bird, the confidence and the signs to show; a clue that leaves exactly one bird overrides
 * that pick and also rules out the unsure answer.
 */
import { createHash } from 'node:crypto';
import type { GooseDuckChickenResult } from '@velmora/client';
import { toldIn } from '../food/mentions';

type Judgement = Omit<GooseDuckChickenResult, 'label'>;

const birds = [
  {
    species: 'goose',
    name: '鹅',
    reason: '整只腿又大又长，肉色深，纤维粗，更像鹅腿。',
    evidence: ['腿骨粗壮，关节明显', '毛孔大而稀', '皮下脂肪分层清楚', '肉纹粗，颜色接近牛肉'],
  },
  {
    species: 'duck',
    name: '鸭',
    reason: '骨头细直，皮下脂肪厚，肉色偏深，更像鸭腿。',
    evidence: ['腿骨末端细，关节小一圈', '表皮油亮，毛孔间距小', '皮下脂肪厚而均匀', '肉色比鸡腿深'],
  },
  {
    species: 'chicken',
    name: '鸡',
    reason: '腿形短圆，肉色浅，皮薄，更像鸡腿。',
    evidence: ['上粗下细，呈水滴形', '皮薄，毛孔细密', '肉色浅，纤维细', '关节处软骨发白'],
  },
] as const;

const unsure: Judgement = {
  species: 'unknown',
  confidence: 0.3,
  reason: '照片里看不清腿骨和表皮。换个角度拍近一点，或补充一句线索。',
  evidence: [],
};

/** Nobody looks at the picture: its bytes choose, so that the same one always gets the same answer. */
export function judgeLeg(picture: Uint8Array | string, clue = ''): Judgement {
  // Each is a byte from 0 to 255. With sure at 32 the confidence below is 0.64, at 255 it is 0.92.
  const [which = 0, sure = 0, first = 0] = createHash('sha256').update('leg').update(picture).digest();
  const denied = toldIn(clue).mentions.flatMap(({ role, name }) => (role === 'not' ? [name] : []));
  const named = birds.filter(
    ({ name }) => clue.includes(name) && !denied.some((other) => other.includes(name)),
  );
  // Whoever names one bird alone was there.
  const told = named.length === 1 ? named[0] : undefined;
  // One picture in eight is unclear, 32 of 256 values, unless the clue settles it.
  if (!told && sure < 32) return unsure;
  const { species, name, reason, evidence } = told ?? birds[which % birds.length]!;
  // Three neighbouring signs, wrapping round: from 3 of 4 they are 3, 0 and 1.
  const seen = [0, 1, 2].map((sign) => evidence[(first + sign) % evidence.length]!);
  return {
    species,
    confidence: Math.round(60 + sure / 8) / 100,
    reason,
    evidence: told ? [`线索里提到了${name}`, ...seen] : seen,
  };
}
