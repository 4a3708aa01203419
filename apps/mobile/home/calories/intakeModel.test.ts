/*
 * Runs energyOf and leadingEnergy as one chain, from a raw intake to label, rounded figure,
 * percentage and over flag.
 */
import { energyOf, leadingEnergy } from './intakeModel';

// 1759 - 879.5 leaves 879.5, which rounds to 880; a target of 0 is never over.
test.each([
  [{ current: 1500, target: 2000 }, '剩余可摄入', 500, 75, false],
  [{ current: 2500, target: 2000 }, '已超出', 500, 100, true],
  [{ current: 2000, target: 2000 }, '剩余可摄入', 0, 100, false],
  [{ current: 800, target: 0 }, '剩余可摄入', 0, 0, false],
  [{ current: 879.5, target: 1759 }, '剩余可摄入', 880, 50, false],
  [{}, '剩余可摄入', 0, 0, false],
])('%o leads with %s %d', (intake, label, value, progress, over) => {
  const energy = energyOf(intake);
  expect(leadingEnergy(energy)).toEqual({ label, value });
  expect(energy).toMatchObject({ progress, over });
});
