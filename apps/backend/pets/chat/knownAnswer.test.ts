/*
 * Checks the book of known answers in two ways. The first tests read the files as text and look
 * for malformed blocks and repeated questions; the later ones ask `knownAnswer` and match its
 * words for people in different health.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { conditionsFor } from '../../body/conditions';
import { knownAnswer } from './knownAnswer';
import { inUsualWords } from './pieces';

/**
 * A fixed day keeps the conditions from changing with the date on which the tests run.
 */
const TODAY = '2026-05-20';
const healthy = conditionsFor({}, { today: TODAY });

const FOLDER = join(import.meta.dirname, 'known');
/**
 * A blank line parts the blocks, and each keeps its file name so that a failure can say where to
 * look.
 */
const book = readdirSync(FOLDER).flatMap((file) =>
  readFileSync(join(FOLDER, file), 'utf8')
    .trim()
    .split(/\n\n+/)
    .map((block) => ({ file, block })),
);

/** Everybody may add to the book, and nothing else reads it through. */
test('every block of the book asks something and answers it', () => {
  // A block is one or more lines of questions, then an answer after "> " of at least eight
  // characters. Further answers may follow, each with a label of one to four characters and a
  // colon.
  const wrong = book
    .filter(({ block }) => !/^(?:[^>\n<=\s][^\n]*\n)+> [^\n]{8,}(?:\n> [^:\n]{1,4}: [^\n]{8,})*$/.test(block))
    .map(({ file, block }) => `${file}: ${block.slice(0, 60)}`);
  // Comparing with an empty list, not a count, makes a failure print the blocks themselves.
  expect(wrong).toEqual([]);
});

test('nothing is asked in two blocks, which could answer it in two ways', () => {
  const known = new Map<string, string>();
  const twice = book.flatMap(({ file, block }) =>
    block.split('\n').flatMap((line) => {
      if (line.startsWith('>')) return [];
      // Compared in usual words, so that two spellings which come to the same question are found,
      // too.
      const question = inUsualWords(line);
      const before = known.get(question);
      // Overwrites the earlier place, so a third repeat is reported against the second.
      known.set(question, `${file}: ${line}`);
      return before ? `${before} = ${file}: ${line}` : [];
    }),
  );
  expect(twice).toEqual([]);
});

test.each([
  ['一颗鸡蛋要煮多久才全熟', /分钟/],
  ['切洋葱总流眼泪', /刀|水|冰箱/],
  ['落枕了脖子转不动', /热毛巾/],
])('a stranger who asks "%s" is understood', (question, answer) => {
  expect(knownAnswer(question, healthy).says).toMatch(answer);
});

// The same question is put for different people, as an answer that fits one may harm another.
test('what is right for most is told otherwise to those whom it would harm', () => {
  const pregnant = conditionsFor({ health_condition: { health_notes: '怀孕12周' } }, { today: TODAY });
  const thin = conditionsFor({ height: 168, weight: 46 }, { today: TODAY });
  expect(knownAnswer('溏心蛋煮几分钟', pregnant).says).toMatch(/全熟/);
  expect(knownAnswer('怎么减肥', thin).says).toMatch(/偏瘦/);
  expect(knownAnswer('怎么减肥', healthy).says).not.toMatch(/偏瘦/);
});

// The last line is the counterpart: the medicine in the profile must not draw its answer to a
// question about melons.
test('what is with somebody counts, too, but never more than what they ask', () => {
  const onStatins = conditionsFor({ health_condition: { health_notes: '吃阿托伐他汀' } }, { today: TODAY });
  expect(knownAnswer('两条大腿没劲还酸疼', onStatins).says).toMatch(/他汀/);
  expect(knownAnswer('两条大腿没劲还酸疼', healthy).says).not.toMatch(/他汀/);
  expect(knownAnswer('怎么挑西瓜', onStatins).says).not.toMatch(/他汀/);
});
