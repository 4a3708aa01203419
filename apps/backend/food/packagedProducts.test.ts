/*
 * Takes the packaged food library through its client calls, from sending a product to review,
 * search, correction and recognition from photos. Two people share one backend, so the tests can
 * compare what a sender sees with what others see. Nothing in the background finishes by itself
 * here: backend.pass lets time go by, and the dev routes finish an analysis or settle reviews.
 * Most tests start from crisps and change only the fields that matter to them.
 */
import type { PackagedFoodInput, VelmoraApiClient } from '@velmora/client';
import { backend, me } from '../testing/eachTest';

let other: VelmoraApiClient;
beforeEach(async () => {
  other = await backend.person('13800000002');
});

const crisps: PackagedFoodInput = {
  brand: '田小禾',
  productName: '玉米薄脆',
  flavorText: '麻辣',
  barcode: '2000000000015',
  specText: '70g',
  netWeightG: 70,
  kcalPer100g: 509,
  proteinPer100g: 6.6,
  sourceImageUrls: ['https://pictures.example/crisps.png'],
};

/**
 * Keeps the order of the results, so [0] checks for the best answer and not just for a hit.
 */
const found = async (person: VelmoraApiClient, text: string) =>
  ((await person.searchManualFood(text, 30, { source: 'packaged_food' })).results ?? []).map(({ id }) => id);
const upload = async (fileUri: string) => (await me.uploadAnalyzeImageFile({ fileUri })).imageUrl;
/**
 * The analysis has to be finished before the task is read, as the task is read once and not
 * polled.
 */
const extracted = async (taskId: string) => {
  await backend.dev('POST /dev/analysis/finish');
  return (await me.getPackagedProductExtractTask(taskId)).packaged_product;
};

test('a product is found by its sender at once, by others after its review', async () => {
  const { item } = await me.createPackagedFood(crisps);
  // The texts match in different ways. Brand and name are parts of the joined name, '玉米薄脆 麻辣味' has
  // one character too many for that and needs the likeness, and the barcode has to be equal.
  for (const text of ['田小禾', '玉米薄脆', '玉米薄脆 麻辣味', '2000000000015']) {
    expect((await found(me, text))[0]).toBe(item.id);
    expect(await found(other, text)).not.toContain(item.id);
  }
  // A pending product of somebody else is reported as missing, not as forbidden.
  await expect(other.getPackagedFoodItem(item.id)).rejects.toThrow('不存在');
  await backend.pass(20);
  expect((await found(other, '玉米薄脆'))[0]).toBe(item.id);
});

// The rows take the two branches of objectionTo: the second name holds a forbidden word, while the
// first label has none and is left to faultOf.
test.each([
  ['a slipped decimal', { kcalPer100g: 5090 }, '超出合理范围'],
  ['an advertisement', { productName: '减肥神药' }, '不适合公开'],
])('%s stays with its sender', async (_, fields, note) => {
  // Sending succeeds even for these; the objection only appears with the verdict.
  const { item } = await me.createPackagedFood({ ...crisps, ...fields });
  await backend.pass(20);
  const refused = expect.stringContaining(note);
  expect(await me.getPackagedFoodItem(item.id)).toMatchObject({
    review_status: 'rejected',
    review_note: refused,
  });
  await expect(other.getPackagedFoodItem(item.id)).rejects.toThrow('不存在');
});

test('a packet is offered by the serving, and judged by 100 g', async () => {
  await me.createPackagedFood({ ...crisps, servingWeightG: 30 });
  const offered = async (text: string) =>
    (await me.searchManualFood(text, 30, { source: 'packaged_food' })).results![0];
  const food = await offered('玉米薄脆');
  // Calories are those of the serving, not of the 70 g pack: 509 × 30 / 100 = 152.7.
  expect(food).toMatchObject({ default_weight_grams: 30, portion_label: '30g', total_calories: 152.7 });
  // However much protein a whole pack has.
  expect((await offered('葱香苏打饼干'))!.nutrition_highlights).toEqual([]);
});

test('a product can have a name of its own', async () => {
  const { item } = await me.createPackagedFood({ ...crisps, displayName: '追剧小脆片' });
  const { results = [] } = await me.searchManualFood('追剧小脆片');
  // The display name replaces brand, name and flavour in the title, and the subtitle still comes
  // from specText.
  expect(results[0]).toMatchObject({ id: item.id, title: '追剧小脆片', subtitle: '70g' });
});

test('the library has a product once', async () => {
  const { item } = await me.createPackagedFood(crisps);
  const again = await me.createPackagedFood({ ...crisps, kcalPer100g: 500 });
  // Name, flavour and size agree and the record is their own, so it is rewritten under its id and
  // 500 replaces 509.
  expect(again.item).toMatchObject({ id: item.id, kcal_per_100g: 500 });
  // Another flavour, typed over the form of the first: photo and barcode are still there.
  const second = await me.createPackagedFood({
    ...crisps,
    flavorText: '原味',
    specText: '',
    netWeightG: 120,
  });
  // The equal barcode isn't enough, because sameProduct wants flavour and size to agree too. The
  // equal photo doesn't count, as the first product was typed in and not read from it.
  expect(second.item.id).not.toBe(item.id);
  expect(await me.getPackagedFoodItem(item.id)).toMatchObject({ flavor_text: '麻辣', net_weight_g: 70 });

  // Others are matched only against approved products, so the review has to be over before the
  // next person sends theirs.
  await backend.pass(20);
  const pictures = { sourceImageUrls: ['https://pictures.example/other.png'] };
  // The name differs, but barcode, flavour and size agree. The product isn't their own, so their
  // figure of 1 is dropped and 500 stays.
  const theirs = await other.createPackagedFood({
    ...crisps,
    ...pictures,
    productName: '玉米脆片',
    kcalPer100g: 1,
  });
  expect(theirs).toMatchObject({ already_saved: true, item: { id: item.id, kcal_per_100g: 500 } });
  // With no barcode, the match rests on brand, name and weight. 75 g is the second size in the row
  // of potato-crisps, hence the '-2'.
  const known = { brand: '浪小咸', productName: '原味薯片', netWeightG: 75, ...pictures };
  expect(await other.createPackagedFood(known)).toMatchObject({ item: { id: 'potato-crisps-2' } });
});

test('an approved correction changes a product for everybody; figures that it leaves alone stay', async () => {
  const id = 'potato-crisps-2';
  const before = await me.getPackagedFoodItem(id);
  const correction = {
    packagedFoodId: id,
    reasonType: 'nutrition_wrong' as const,
    brand: before.brand,
    productName: '海盐薯片',
    specText: '75g',
    netWeightG: 75,
    kcalPer100g: 530,
    calciumMgPer100g: before.calcium_mg_per_100g,
    sourceImageUrls: before.source_image_urls!,
  };
  await me.submitPackagedFoodCorrection(correction);
  await backend.dev('POST /dev/reviews', { approve: false, kind: 'packaged_correction' });
  // A rejected correction must leave the whole item as it was, not only the fields it named.
  expect(await me.getPackagedFoodItem(id)).toEqual(before);

  await me.submitPackagedFoodCorrection(correction);
  // Nor may a correction show while it waits, even to the person who sent it.
  expect(await me.getPackagedFoodItem(id)).toEqual(before);
  await backend.dev('POST /dev/reviews', { approve: true });
  // The correction names no category, so the earlier one gives way to '' through NO_WORDS.
  expect(await other.getPackagedFoodItem(id)).toMatchObject({
    product_name: '海盐薯片',
    kcal_per_100g: 530,
    calcium_mg_per_100g: before.calcium_mg_per_100g,
    package_category: '',
  });
  expect((await found(other, '海盐薯片'))[0]).toBe(id);
  // Once a size has a stored product, the search leaves out its built-in entry, so the old title
  // may not turn up under this id. Other sizes keep it.
  expect((await other.searchManualFood('原味薯片')).results).not.toContainEqual(
    expect.objectContaining({ id, title: '浪小咸 原味薯片' }),
  );
});

test('a photographed packet is taken in, and known the next time', async () => {
  const sourceImageUrls = [await upload('front.png'), await upload('back.png')];
  const extract = async () => {
    const { task_id } = await me.submitPackagedProductExtractTask({
      imageUrls: sourceImageUrls,
      recognizedNameHint: '玉米薄脆',
    });
    return extracted(task_id);
  };
  const first = await extract();
  expect(first).toMatchObject({
    product_name: '玉米薄脆',
    unit_nutrition_per_100g: { calories: 509, sodiumMg: 703 },
    auto_ingest_result: { status: 'ingested', upsert_action: 'inserted' },
  });
  expect(await found(me, '玉米薄脆')).toContain(first?.packaged_food_id);
  // The same photos lead to the product of the first run, and no second one is added.
  expect(await extract()).toMatchObject({
    packaged_food_id: first?.packaged_food_id,
    auto_ingest_result: { status: 'duplicate' },
  });
  // What the person mends in the form is the same product.
  const { item } = await me.createPackagedFood({
    ...crisps,
    barcode: '',
    productName: '玉米脆',
    sourceImageUrls,
  });
  // Neither name nor barcode agrees any more; only the shared photos tie the form to the product
  // that was read from them.
  expect(item.id).toBe(first?.packaged_food_id);
});

test.each([
  ['blocked', { missing_fields: ['净含量', '规格'] }],
  ['skipped', { upsert_action: 'skipped' }],
  ['duplicate', { upsert_action: 'duplicate' }],
])('the next recognition can end as %s', async (outcome, result) => {
  // Has to be set before the task is submitted, as it applies to the next recognition.
  await backend.dev('POST /dev/analysis/next', { kind: 'packaged_product_extract', outcome });
  const { task_id } = await me.submitPackagedProductExtractTask({ imageUrls: [await upload('front.png')] });
  expect((await extracted(task_id))?.auto_ingest_result).toMatchObject({ status: outcome, ...result });
});

test('a nutrition table is read at once or in the background, and is the same', async () => {
  const picture = await upload('table.png');
  const { nutrition } = await me.recognizePackagedNutritionLabel(picture);
  expect(nutrition?.kcal_per_100g).toBeGreaterThan(0);
  const { task_id } = await me.submitPackagedNutritionLabelTask(picture);
  // The background task hands over its result as packaged_product, which has to equal the direct
  // answer field by field.
  expect(await extracted(task_id)).toEqual(nutrition);
});

test('pictures may lie elsewhere, but not with other people', async () => {
  const theirs = (await other.uploadAnalyzeImageFile({ fileUri: 'lunch.png' })).imageUrl;
  // One picture uploaded by another person and two addresses that aren't web pages. The outside
  // https picture in crisps is accepted by the other tests.
  for (const address of [theirs, 'file:///etc/passwd', 'javascript:alert(1)']) {
    await expect(me.createPackagedFood({ ...crisps, sourceImageUrls: [address] })).rejects.toThrow(
      '图片地址无效',
    );
    // Recognition takes addresses by a separate call, so it has to refuse them as well.
    await expect(me.submitPackagedProductExtractTask({ imageUrls: [address] })).rejects.toThrow(
      '图片地址无效',
    );
  }
});
