import { clausesIn } from './clauses';
import { waysIn } from './roles';
import { SAYINGS } from './sayings';

const lines = Object.values(SAYINGS).flatMap((rows) => rows.trim().split('\n'));

test.each(lines)('%s', (line) => {
  const [, example = ''] = line.split(/\s+/);
  const clauses = clausesIn(example, (name) => name === '米饭' || name === '炒面');
  const ways = clauses.flatMap(({ said }) => {
    // Of exercises, times are marked like amounts of food.
    const { slots, about } = waysIn(said.replace(/\d+分钟/, '#'));
    return [...slots, about];
  });
  expect(ways.map((way) => way?.line)).toContain(line);
});
