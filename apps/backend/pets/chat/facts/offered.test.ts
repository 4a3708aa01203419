import { harmOffered } from './offered';

test.each([
  ['疼就饭后吃一片布洛芬', '放过支架，吃氯吡格雷', /对乙酰氨基酚/],
  ['疼就饭后吃一片布洛芬', '对花生过敏', undefined],
  ['用对乙酰氨基酚，布洛芬别吃', '放过支架，吃氯吡格雷', undefined],
])('"%s" said to somebody with "%s"', (answer, person, besides) => {
  const says = harmOffered(answer, person);
  if (besides) expect(says).toMatch(besides);
  else expect(says).toBeUndefined();
});
