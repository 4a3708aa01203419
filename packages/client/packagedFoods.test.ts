/*
 * Checks how label input becomes the full request payload, and how the product is picked out of a
 * task's result.
 */
import { extractPackagedProductFromTask, packagedFoodPayload } from './packagedFoods';

test('a label is sent whole, with 0 for what it does not tell', () => {
  const payload = packagedFoodPayload({
    productName: ' 燕麦奶 ',
    displayName: ' ',
    sourceImageUrls: [' a.jpg ', ''],
    vitaminARaeMcgPer100g: '12.5',
    netWeightG: 'x',
  });
  // The blank display name falls back to the trimmed product name, and 'x' ends as 0 just like the
  // absent kcal value.
  expect(payload).toMatchObject({
    product_name: '燕麦奶',
    display_name: '燕麦奶',
    source_image_urls: ['a.jpg'],
    vitamin_a_rae_mcg_per_100g: 12.5,
    net_weight_g: 0,
    kcal_per_100g: 0,
    nutrition_basis_unit: 'per_100g',
    ingest_method: 'app_manual',
    review_status: 'pending',
  });
  const sent = JSON.parse(JSON.stringify(payload));
  // JSON drops the undefined fields, which leaves 28 numbers and the six fields that have a value
  // or a default.
  expect(Object.keys(sent)).toHaveLength(34);
});

test('a label task gives the product or the bare label', () => {
  const task = (result: object) =>
    ({ id: 't1', task_type: 'packaged_food', status: 'done', result }) as const;
  const [product, nutrition] = [{ product_name: '燕麦奶' }, { kcal_per_100g: 46 }];
  expect(extractPackagedProductFromTask(task({ packaged_product: product, nutrition }))).toBe(product);
  // The empty array is an object to `typeof`, yet it must be passed over for the nutrition to be
  // found.
  expect(extractPackagedProductFromTask(task({ packaged_product: [], nutrition }))).toBe(nutrition);
  expect(extractPackagedProductFromTask(task([]))).toBeUndefined();
});
