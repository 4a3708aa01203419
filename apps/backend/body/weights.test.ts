/*
 * Checks that weights from the health profile and from `saveWeight` are ordered together.
 */
import { TestBackend } from '../testing/testBackend';
import { latestWeight, saveWeight } from './weights';

test('the latest weight is the last saved of the latest day, corrections included', async () => {
  const backend = new TestBackend();
  const me = await backend.person();
  const inProfile = async (weight: number) => {
    // Entries of one day are ordered by their `recorded_at`, hence the step before each save.
    await backend.pass(1);
    return (await me.updateHealthProfile({ weight })).weight;
  };
  const onScale = async (value: number, date?: string) => {
    await backend.pass(1);
    const context = backend.contextOf('13800000001');
    saveWeight(context, { value, date });
    return latestWeight(context)!.value;
  };
  expect(await inProfile(60)).toBe(60);
  expect(await onScale(61)).toBe(61);
  expect(await inProfile(62)).toBe(62);
  // Saved last, but for an earlier day, so 62 stays the latest.
  expect(await onScale(70, '2026-05-01')).toBe(62);
  await backend.remove();
});
