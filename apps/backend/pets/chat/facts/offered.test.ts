/*
 * Checks that harmOffered speaks up only when drug and person both match.
 */
import { harmOffered } from './offered';

test('what answers for everybody offer is taken back where it would harm', () => {
  const withStent = '放过支架，吃氯吡格雷';
  expect(harmOffered('疼就饭后吃一片布洛芬', withStent)).toMatch(/对乙酰氨基酚/);
  expect(harmOffered('疼就饭后吃一片布洛芬', '爱吃辣')).toBeUndefined();
  // withoutWarnings cuts the clause "布洛芬别吃", so 布洛芬 doesn't count as offered.
  expect(harmOffered('用对乙酰氨基酚，布洛芬别吃', withStent)).toBeUndefined();
});
