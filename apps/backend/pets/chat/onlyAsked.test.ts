/*
 * Checks that no example in ONLY_ASKED, once passed through withoutOnlyAsked, leaves conditionsFor
 * with an illness, an avoided food or an unknown.
 */
import { conditionsFor } from '../../body/conditions';
import { ONLY_ASKED, withoutOnlyAsked } from './onlyAsked';

test.each(ONLY_ASKED.map(([, example]) => example))(
  'nobody is ill or does without a food who asks "%s"',
  (example) => {
    const { has, avoids, unknown } = conditionsFor(
      {},
      { today: '2026-05-20', asked: withoutOnlyAsked(example) },
    );
    expect({ has: [...has], avoids, unknown }).toEqual({ has: [], avoids: [], unknown: [] });
  },
);
