/*
 * Checks that the example in each row of SAYINGS is read by that very row. An example is cut into
 * clauses, each clause is searched for ways of saying something, and the row has to be among the
 * ways found.
 */
import { clausesIn } from './clauses';
import { waysIn } from './roles';
import { SAYINGS } from './sayings';

/**
 * The rows of all groups become one flat list. Only the ends of a whole block are trimmed, so
 * spaces inside or between rows stay part of the line that is compared later.
 */
const lines = Object.values(SAYINGS).flatMap((rows) => rows.trim().split('\n'));

// Each row is a test of its own and gives it its title, so a failure shows at once which row isn't
// found.
test.each(lines)('%s', (line) => {
  // The example is the second column, cut at white space, so it can't contain a space itself. A
  // row without one gives an empty example.
  const [, example = ''] = line.split(/\s+/);
  // Of exercises, times are marked like amounts of food.
  const clauses = clausesIn(example.replace(/分钟/, '克'), (name) => name === '米饭' || name === '炒面');
  // Slots and the about of all clauses go into one list: it doesn't matter in which clause or in
  // which role the row turns up. The about may be missing, hence the `?.` below.
  const ways = clauses.flatMap(({ said }) => {
    const { slots, about } = waysIn(said);
    return [...slots, about];
  });
  // Other rows may match as well. The comparison is with the whole text of the row, not only with
  // its pattern.
  expect(ways.map((way) => way?.line)).toContain(line);
});
