import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { conditionsFor } from '../../body/conditions';
import { knownAnswer } from './knownAnswer';

const TODAY = '2026-05-20';
const healthy = conditionsFor({}, { today: TODAY });

/** Everybody may add to the book, and nothing else reads it through. */
test('every block of the book asks something and answers it', () => {
  const folder = join(import.meta.dirname, 'known');
  const wrong = readdirSync(folder).flatMap((file) =>
    readFileSync(join(folder, file), 'utf8')
      .trim()
      .split(/\n\n+/)
      .filter((block) => !/^(?:[^>\n<=\s][^\n]*\n)+> [^\n]{8,}(?:\n> [^:\n]{1,4}: [^\n]{8,})*$/.test(block))
      .map((block) => `${file}: ${block.slice(0, 60)}`),
  );
  expect(wrong).toEqual([]);
});

test.each([
  ['一颗鸡蛋要煮多久才全熟', /分钟/],
  ['切洋葱总流眼泪', /刀|水|冰箱/],
  ['落枕了脖子转不动', /热毛巾/],
])('a stranger who asks "%s" is understood', (question, answer) => {
  expect(knownAnswer(question, healthy).says).toMatch(answer);
});

test('what is right for most is told otherwise to those whom it would harm', () => {
  const pregnant = conditionsFor({ health_condition: { health_notes: '怀孕12周' } }, { today: TODAY });
  const thin = conditionsFor({ height: 168, weight: 46 }, { today: TODAY });
  expect(knownAnswer('溏心蛋煮几分钟', pregnant).says).toMatch(/全熟/);
  expect(knownAnswer('怎么减肥', thin).says).toMatch(/偏瘦/);
  expect(knownAnswer('怎么减肥', healthy).says).not.toMatch(/偏瘦/);
});
