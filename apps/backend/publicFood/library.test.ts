/*
 * Runs the food library from the client's side: `me` shares foods and `other` looks at, corrects
 * and rates them. Reviews and analyses need time, so the tests move the backend's clock with
 * backend.pass or force an outcome through the dev routes. Restaurant dishes wait for approval,
 * whereas canteen dishes are visible at once.
 */
import type { PublicFoodQuery, VelmoraApiClient } from '@velmora/client';
import { backend, me } from '../testing/eachTest';

let other: VelmoraApiClient;
beforeEach(async () => {
  other = await backend.person('13800000002');
});

const picture = async () => (await me.uploadCampusFoodImageFile({ fileUri: 'dish.png' })).imageUrl;
/**
 * Lists names alone, so that an expectation shows both which foods are found and in what order.
 */
const names = async (client: VelmoraApiClient, query?: PublicFoodQuery) =>
  (await client.listPublicFoods(query)).list?.map(({ food_name }) => food_name);

const noodles = { foodName: '葱油拌面', merchantName: '老巷小馆', totalCalories: 600, city: '上海市' };
/**
 * The leading blank in the school's name is deliberate input: the dish must still be found at its
 * window.
 */
const canteen = { isCampusFood: true, schoolName: ' 云溪大学', canteenName: '第一食堂' };

test('a restaurant dish is for its sharer alone until it is approved, and after each edit', async () => {
  const imagePaths = [await picture()];
  const { id } = await me.createPublicFood({ ...noodles, imagePaths, latitude: 31.2, longitude: 121.5 });
  expect(await names(other)).toEqual([]);
  await expect(other.getPublicFood(id)).rejects.toThrow('不存在或已下架');
  expect((await me.listMyPublicFoods()).list).toMatchObject([{ id, review_status: 'pending' }]);

  // A diary may be private; what is shared here is for all.
  await me.updateUserProfile({ public_records: false });
  await backend.pass(20);
  // The search term is part of the dish's name, not of the merchant's, and still finds it through
  // merchantName.
  expect(await names(other, { merchantName: '葱油', hasLocation: true })).toEqual(['葱油拌面']);

  await expect(other.updatePublicFood(id, { foodName: '假面' })).rejects.toThrow('不存在或已下架');
  // An empty text takes the merchant away, and 0, 0 takes the place away. The edit also sends the
  // food back to review, which the next step refuses.
  await me.updatePublicFood(id, { merchantName: '', latitude: 0, longitude: 0 });
  await backend.dev('POST /dev/reviews', { approve: false, note: '照片不清晰' });
  // The calories weren't part of the edit, so they must still be 600.
  const refused = { review_status: 'rejected', review_note: '照片不清晰', total_calories: 600 };
  const mine = await me.getPublicFood(id);
  expect(mine).toMatchObject(refused);
  expect(mine).not.toHaveProperty('latitude');
  expect(mine).not.toHaveProperty('merchant_name');
  expect(await names(other)).toEqual([]);
});

test('what is forbidden never gets out', async () => {
  // Sharing succeeds here although the note is forbidden, because the refusal comes with the
  // review.
  await me.createPublicFood({ ...noodles, userNotes: '想兼职日结加我', imagePaths: [await picture()] });
  await backend.pass(20);
  expect((await me.listMyPublicFoods()).list).toMatchObject([{ review_status: 'rejected' }]);

  // What is seen at once is refused at once.
  const dish = { ...canteen, foodName: '热干面', imagePaths: [await picture()] };
  const refusal = '不适合公开的词语';
  await expect(me.createPublicFood({ ...dish, windowName: '加微信领券' })).rejects.toThrow(refusal);
  const { id } = await me.createPublicFood(dish);
  // Both the patch and the reason given for it are checked, so each gets its own attempt below.
  const correct = (patch: object, reason?: string) =>
    other.correctCampusFood(id, { base_version: 1, patch, reason });
  await expect(correct({ name: '减肥神药' })).rejects.toThrow(refusal);
  await expect(correct({ price: 8 }, '想兼职日结加我')).rejects.toThrow(refusal);
});

test('a canteen dish is found at its window at once, by the names that people typed, and analysed soon', async () => {
  const { id } = await me.createPublicFood({
    ...canteen,
    foodName: '番茄炒蛋盖饭',
    floor: '1楼',
    windowName: '盖浇饭',
    imagePaths: [await picture()],
  });
  // The dish was typed as 1楼 and 盖浇饭, while the directory says 一层 and 盖浇饭窗口. It must land at the
  // first window of the first canteen all the same, and take over the directory's name for the
  // floor.
  const windowId = 'yunxi-lake-1-w1';
  expect(await names(other, { windowId, hasLocation: true })).toEqual(['番茄炒蛋盖饭']);
  expect(await other.getPublicFood(id)).toMatchObject({ analysis_status: 'pending', floor: '一层' });
  // An analysis of a dish takes 5 seconds, so 6 are enough for it to end.
  await backend.pass(6);
  const { total_calories, items, analysis_status } = await other.getPublicFood(id);
  expect({ analysis_status, parts: items?.length }).toEqual({ analysis_status: 'done', parts: 1 });
  expect(total_calories).toBeGreaterThan(300);
});

test('an analysis can fail, and a corrected name starts another', async () => {
  // Set before the dish is created, because creating it starts the analysis.
  await backend.dev('POST /dev/analysis/next', { kind: 'campus_food', outcome: 'failed' });
  const { id } = await me.createPublicFood({ ...canteen, foodName: '面', imagePaths: [await picture()] });
  await backend.pass(6);
  expect(await other.getPublicFood(id)).toMatchObject({ analysis_status: 'failed' });
  await other.correctCampusFood(id, { base_version: 1, patch: { name: '热干面' } });
  await backend.pass(6);
  expect(await me.getPublicFood(id)).toMatchObject({ analysis_status: 'done', food_name: '热干面' });
});

test('anybody corrects a canteen dish, but only what stands there now', async () => {
  const imagePaths = [await picture()];
  const dish = { ...canteen, foodName: '热干面', windowName: '盖浇饭窗口', price: 9, imagePaths };
  const { id } = await me.createPublicFood(dish);
  const before = await other.getPublicFood(id);
  // The patch sends the old window_id along with a new window name. The name must win: 热干面窗口 is
  // the fourth window of this canteen, hence w4 below, although the directory has it on 二层 and the
  // patch says 三层.
  const patch = { price: 8, window_id: before.window_id, window_name: '热干面窗口', floor: '三层' };
  await other.correctCampusFood(id, { base_version: 1, patch, reason: '涨价了' });
  // Version 1 is out of date since the correction above made version 2, so this one must be
  // refused rather than overwrite it.
  await expect(me.correctCampusFood(id, { base_version: 1, patch: { price: 10 } })).rejects.toThrow(
    '刚刚被其他人更新过',
  );
  expect(await me.getPublicFood(id)).toMatchObject({
    price: 8,
    content_version: 2,
    window_id: 'yunxi-lake-1-w4',
  });
  // The directory may not know yet that a window has moved.
  expect(await me.getPublicFood(id)).toMatchObject({ floor: '三层' });
  // What stood there already makes no version.
  await me.correctCampusFood(id, { base_version: 2, patch: { price: 8 } });
  const { items = [], total } = await me.getCampusFoodRevisions(id);
  // One revision stands for the sharing and one for the price of 8. Neither the refused correction
  // nor the repeated price adds any.
  expect(total).toBe(2);
  expect(items[0]).toMatchObject({
    result_version: 2,
    changed_fields: ['window_id', 'floor', 'window_name', 'price'],
    reason: '涨价了',
  });

  const more = (await other.uploadCampusFoodImageFile({ fileUri: 'other.png' })).imageUrl;
  expect(await other.contributeCampusFoodImages(id, [more])).toEqual({ accepted: true });
  // The same file uploaded by somebody else must not count as a new picture.
  const again = (await me.uploadCampusFoodImageFile({ fileUri: 'other.png' })).imageUrl;
  expect(await me.contributeCampusFoodImages(id, [again, more])).toEqual({ accepted: false });
  await expect(other.deletePublicFood(id)).rejects.toThrow('不存在或已下架');
});

test('ratings count, answers carry none, and a food takes all that was said of it along', async () => {
  const { id } = await me.createPublicFood({ ...canteen, foodName: '热干面', imagePaths: [await picture()] });
  const { comment } = await other.addPublicFoodComment(id, '好吃', 4);
  // The sharer's 5 belongs to an answer, so the average below stays 4 instead of 4.5, while both
  // remarks count as comments.
  await me.addPublicFoodComment(id, '谢谢', 5, { parentCommentId: comment.id });
  await other.publicFoodCollect(id, false);
  // Repeated on purpose: collecting twice must leave a count of 1.
  await other.publicFoodCollect(id, false);
  expect(await other.getPublicFood(id)).toMatchObject({
    avg_rating: 4,
    comment_count: 2,
    collected: true,
    collection_count: 1,
  });
  const { list = [] } = await me.listPublicFoodComments(id);
  expect(list).toMatchObject([{ rating: 4, replies: [{ content: '谢谢' }] }]);
  expect(list[0]!.replies![0]).not.toHaveProperty('rating');

  await me.deletePublicFood(id);
  expect((await other.listCollectedPublicFoods()).list).toEqual([]);
});
