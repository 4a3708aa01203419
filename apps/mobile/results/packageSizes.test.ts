/*
 * Checks how package candidates are read as sizes and what choosing one does to a food. Each case
 * builds a 250 g milk whose size is still open, reads its candidates with packageSizes and, where
 * a size is chosen, applies it with withSize.
 */
import { packageSizes, withSize } from './packageSizes';
import { itemsOfTask, totalsOf, waitsForSize } from './resultModel';

/**
 * The match status has capitals and spaces around it on purpose: the milk must still be seen as
 * waiting for a size.
 */
const packaged = (...packaged_candidates: object[]) =>
  itemsOfTask({
    id: 't1',
    task_type: 'food',
    status: 'done',
    result: {
      items: [
        {
          name: '牛奶',
          estimatedWeightGrams: 250,
          nutrients: { calories: 165, waterMl: 220 },
          packageMatchStatus: ' Packaged_Needs_Confirmation ',
          packagedCandidates: packaged_candidates as Record<string, unknown>[],
        },
      ],
    },
  })[0]!;

// A printed label wins over value and unit, but "<nil>" counts as missing. For the grams a net
// weight wins, so 1 kg with 980 g counts as 980; a net weight of 0 is ignored.
test.each([
  [{ net_content_label: '250ml', net_content_value: 250, net_content_unit: 'ml' }, '250ml', 250],
  [{ netContentLabel: '<nil>', netContentValue: '500', netContentUnit: 'ml' }, '500ml', 500],
  [{ net_content_value: 1.5, net_content_unit: 'L' }, '1.5L', 1500],
  [{ net_content_value: 1, net_content_unit: 'kg', net_weight_g: 980 }, '1kg', 980],
  [{ net_weight_g: 250 }, '250g', 250],
  [{ display_name: '家庭装', net_weight_g: 0 }, undefined, undefined],
])('the size %j reads "%s" and counts as %s g', (candidate, content, grams) => {
  expect(packageSizes(packaged(candidate))[0]).toMatchObject({ content, grams });
});

test('a chosen size settles weight, values and name', () => {
  const milk = packaged({
    id: 7,
    display_name: '岚牧 纯牛奶',
    net_weight_g: 500,
    unit_nutrition_per_100g: { protein: 10, carbs: 20, fat: 5, calciumMg: 100 },
  });
  // While the size is open, the milk adds nothing to the totals.
  expect([waitsForSize(milk), totalsOf([milk]).total_calories]).toEqual([true, 0]);

  // Label values are per 100 g, so 500 g takes them five times: calcium 100 becomes 500, and
  // energy 165 becomes 825. Water scales from the analysis instead: 220 × 500 / 250 = 440.
  const settled = withSize(milk, packageSizes(milk)[0]!)!;
  expect(settled).toMatchObject({
    name: '岚牧 纯牛奶',
    weight: 500,
    baseWeight: 500,
    baseNutrients: { calciumMg: 500, waterMl: 440 },
    provenance: { packaged_food_id: '7', package_weight_applied: true },
  });
  expect(waitsForSize(settled)).toBe(false);
  // Without energy on the label it follows from what is in it.
  expect(totalsOf([settled])).toEqual({
    total_calories: 825,
    total_protein: 50,
    total_carbs: 100,
    total_fat: 25,
    total_weight_grams: 500,
  });
});

test('a size without content is refused, and at most four are offered', () => {
  const milk = packaged({ name: '家庭装' }, {}, {}, {}, {});
  expect(packageSizes(milk)).toHaveLength(4);
  expect(withSize(milk, packageSizes(milk)[0]!)).toBeUndefined();
});
