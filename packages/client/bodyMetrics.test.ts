/*
 * Checks that the body metrics summary drops incomplete entries and keeps the complete ones.
 */
import { recordedClient } from './testing/recordedClient';

test('weights and drinks that lack their day or their figure are left out', async () => {
  const weight = { date: '2026-05-07', value: 57.3 };
  const glass = { amount_ml: 250 };
  const { client } = recordedClient({
    answer: {
      weight_entries: [weight, { date: '2026-05-08' }, { value: 60 }],
      latest_weight: { date: '2026-05-08', value: null },
      water_daily: [{ date: '2026-05-07', total: '250', log_items: [glass, { id: 7 }] }, { total: 500 }],
      today_water: { date: '2026-05-08', total: 100, logs: [100] },
    },
  });
  // `toEqual` treats a key that holds undefined as absent, so `latest_weight`, emptied because its
  // value is null, isn't listed. The total '250' comes out as the number 250.
  expect(await client.getBodyMetricsSummary()).toEqual({
    weight_entries: [weight],
    water_daily: [{ date: '2026-05-07', total: 250, log_items: [glass] }],
    today_water: { date: '2026-05-08', total: 100, logs: [100] },
  });
});
