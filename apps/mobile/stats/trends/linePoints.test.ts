import { linePoints, type LineValue } from './linePoints';

test.each<[LineValue[], number[][]]>([
  [
    [60, null, 59],
    [
      [4, 10],
      [96, 84],
    ],
  ],
  // A flat line lies at the top, and the smallest change doesn't fill the plot.
  [
    [60, 60],
    [
      [4, 10],
      [96, 10],
    ],
  ],
  [
    [60.05, 60],
    [
      [4, 10],
      [96, 47],
    ],
  ],
  [[60], [[50, 10]]],
  [[null, undefined], []],
])('%j lies at %j', (values, places) => {
  const { points } = linePoints(values);
  expect(points.map(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual(places);
});
