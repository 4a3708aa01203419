/*
 * Tests supplements from the cabinet to the dashboards, the catalogue and label recognition, all
 * through the client and a running backend. eachTest replaces backend and me before each test, so
 * they may be read only inside tests and the helpers these call. Most cases vary one valid
 * supplement and look at what the dashboards or lists then say.
 */
import type { SupplementInput } from '@velmora/client';
import { backend, me } from '../testing/eachTest';

/**
 * Has to be the day on which TestBackend sets its clock, as intakes are stored under the backend's
 * own day.
 */
const today = '2026-05-20';

/**
 * Valid as it stands, so a test that changes one field knows what caused the outcome. A serving
 * holds 100 mg.
 */
const vitaminC: SupplementInput = {
  name: '维生素 C',
  brand: '',
  image_url: null,
  image_urls: [],
  default_servings: 0.5,
  serving_label: '1片',
  schedule_enabled: true,
  schedule_time: '08:00',
  schedule_days: [],
  components: [
    { code: '', name: '维生素C', category: 'nutrient', amount: 100, unit: 'mg', nutrient_key: 'vitaminCMg' },
  ],
  label_confirmed: true,
  status: 'active',
};

/**
 * A function, since the numbers must be fetched again after each change.
 */
const microsOfToday = async () => (await me.getHomeDashboard(today)).intakeData.micros;

test('an intake counts for card and nutrients, once however often it is sent, until it is deleted', async () => {
  const { id } = await me.createSupplement(vitaminC);
  const intake = { servings: 0.5, idempotency_key: 'one tap' };
  const { id: intakeId } = await me.recordSupplementIntake(id, intake);
  // The same key stands for a tap that was sent twice: the first record comes back and the
  // dashboard below still lists one.
  expect((await me.recordSupplementIntake(id, intake)).id).toBe(intakeId);
  expect(await me.getSupplementDashboard()).toMatchObject({
    planned_count: 1,
    completed_count: 1,
    supplements: [{ id }],
    intakes: [{ id: intakeId, servings: 0.5 }],
  });
  // Half a serving of 100 mg.
  expect(await microsOfToday()).toMatchObject({ vitaminCMg: { supplement_current: 50 } });

  await me.deleteSupplementIntake(intakeId);
  expect(await me.getSupplementDashboard()).toMatchObject({ completed_count: 0, intakes: [] });
  // The nutrient stays in the answer with 0 and doesn't vanish.
  expect(await microsOfToday()).toMatchObject({ vitaminCMg: { supplement_current: 0 } });
});

// The same unit, a larger one, international units at 0.025 mcg each (400 × 0.025 = 10), and
// drops, whose weight nobody knows: these are accepted but count as nothing.
test.each([
  [100, 'mg', 'vitaminCMg', 100],
  [0.1, '克', 'vitaminCMg', 100],
  [400, 'IU', 'vitaminDMcg', 10],
  [1, '滴', 'vitaminDMcg', 0],
])('%d %s of %s counts as %d', async (amount, unit, nutrient_key, counted) => {
  const component = { name: '成分', category: 'nutrient', amount, unit, nutrient_key } as const;
  const { id } = await me.createSupplement({ ...vitaminC, components: [component] });
  // Without servings one whole serving counts, not the default of 0.5, so the expected numbers are
  // those of the full amount.
  await me.recordSupplementIntake(id);
  expect(await microsOfToday()).toMatchObject({ [nutrient_key]: { supplement_current: counted } });
});

test('a new supplement was in no plan of the days before', async () => {
  await me.createSupplement(vitaminC);
  const plannedOn = async (date: string) =>
    (await me.getHomeDashboard(date)).supplementSummary?.planned_count;
  // The supplement gets the clock's day as added_on, which is later than the 19th and equal to the
  // 20th.
  expect([await plannedOn('2026-05-19'), await plannedOn(today)]).toEqual([0, 1]);
});

test("a change keeps a supplement's id", async () => {
  const { id } = await me.createSupplement({ ...vitaminC, name: '维C' });
  // A change sends the whole supplement again; the new name shows that it replaced the old fields.
  await me.updateSupplement(id, { ...vitaminC, schedule_enabled: false, schedule_time: null });
  expect(await me.listSupplements()).toMatchObject([{ id, name: '维生素 C', schedule_enabled: false }]);
});

// Each case spoils a single field, so the message must come from that field's check. The values
// are typed as unknown because some of them are wrong on purpose.
test.each<[Partial<Record<keyof SupplementInput, unknown>>, string]>([
  [{ label_confirmed: false }, '请先核对标签成分'],
  [{ default_servings: 0 }, '每次服用份数应大于 0 且不超过 100。'],
  [{ schedule_time: '24:00' }, '请使用 24 小时格式，例如 08:00。'],
  [{ components: [] }, '请至少填写一项有效成分'],
])('%o is refused', async (fields, message) => {
  await expect(me.createSupplement({ ...vitaminC, ...fields } as SupplementInput)).rejects.toThrow(message);
});

test('the catalogue is found by name and ingredient, however they are written', async () => {
  const all = await me.listSupplementCatalog();
  expect(new Set(all.map(({ category }) => category))).toEqual(
    new Set(['vitamin', 'mineral', 'sports', 'wellness']),
  );
  const names = async (words: string) => (await me.listSupplementCatalog(words)).map(({ name }) => name);
  // Only the first two are compared, since others follow, such as "铁与维生素 C".
  expect((await names('维c')).slice(0, 2)).toEqual(['维生素 C', '维生素 C 泡腾片']);
  // The fish oil stands earlier in the table but has DHA only as an ingredient, so it comes
  // second.
  expect(await names('dha')).toEqual(['藻油 DHA', '深海鱼油']);
  expect(await names('没有这种')).toEqual([]);
});

test('the same labels give the same supplement, in either order; a plan has nothing found', async () => {
  // The test backend makes the file's content out of this name, so equal names are equal pictures.
  const upload = async (fileUri: string) => (await me.uploadAnalyzeImageFile({ fileUri })).imageUrl;
  const [front, back] = [await upload('front'), await upload('back')];
  const found = await me.recognizeSupplementLabel([front, back]);
  expect(found.components!.length).toBeGreaterThan(0);
  // Uploaded anew and the other way round: the result may depend on the pictures' bytes but not on
  // their order.
  expect(await me.recognizeSupplementLabel([await upload('back'), await upload('front')])).toEqual(found);
  // Sets the outcome of the next recognition, which then replaces the one chosen by the bytes.
  await backend.dev('POST /dev/analysis/next', { kind: 'supplement_label', result: { components: [] } });
  expect((await me.recognizeSupplementLabel([front])).components).toEqual([]);
});
