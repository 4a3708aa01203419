/*
 * Holds each clash to its own example; one caught by an earlier entry with other words fails.
 */
import { clashOf } from './clashOf';
import { CLASHES } from './facts/clashes';

test.each(CLASHES.map((clash) => [clash.who.all.map(([word]) => word).join(' '), clash.example, clash]))(
  '%s: %s',
  (has, eats, clash) => {
    expect(clashOf({ has, eats })?.says).toBe(clash.says);
  },
);
