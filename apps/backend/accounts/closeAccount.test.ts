/*
 * Gives one person belongings, a picture on a stranger's dish, likes, comments and messages, then
 * deletes the account and searches the raw store for the person's id, phone and nickname. The
 * helpers matter because they leave traces in what belongs to others, which removing the person's
 * own documents doesn't reach. The last part checks the opposite: shared dishes survive, with
 * pictures that still load.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { addBelongings } from '../testing/belongings';
import { TestBackend } from '../testing/testBackend';

const LOGIN = { phone: '13800000001', password: 'yinshi2026' };
const NAME = '将要离开的人';

/** Adds a picture to somebody else's dish. */
async function givePicture(backend: TestBackend, leaver: VelmoraApiClient, id: string) {
  // The test relies on the backend starting with such a dish: without one, find gives undefined
  // and reading dish.id throws.
  const { list = [] } = await leaver.listPublicFoods({ isCampusFood: true, limit: 100 });
  const dish = list.find(({ user_id, image_paths = [] }) => user_id !== id && image_paths.length < 5)!;
  const { imageUrl } = await leaver.uploadCampusFoodImageFile({ fileUri: 'dish.png' });
  await leaver.contributeCampusFoodImages(dish.id, [imageUrl]);
  return dish.id;
}

/** Leaves others with an answer on their lips. */
async function turnToOthers(leaver: VelmoraApiClient) {
  const { list: entries = [] } = await leaver.communityGetPublicFeed({ limit: 10 });
  for (const { target_id, target_type, is_mine } of entries) {
    if (is_mine) continue;
    const target = { targetId: target_id!, targetType: target_type };
    await leaver.communityLike(target.targetId, target.targetType);
    await leaver.communityAddComment({ ...target, content: '怎么做的？' });
  }
  const { list: friends = [] } = await leaver.listFriends();
  for (const friend of friends) await leaver.sendPrivateMessage(friend.id, '在吗');
}

test('after a deletion nothing in the whole store names the person', async () => {
  const backend = new TestBackend({ demo: LOGIN });
  const leaver = backend.guest();
  await leaver.loginWithPassword(LOGIN);
  const portrait = await leaver.uploadUserAvatar({
    base64Image: 'data:image/jpeg;base64,/9j/4AAQSkZJRg==',
  });
  // Set before anything is shared, so that a copy of the name made later carries the one searched
  // for.
  await leaver.updateUserProfile({ nickname: NAME, avatar: portrait.imageUrl });
  await addBelongings(backend, leaver);
  const { id } = await leaver.getUserProfile();
  const shared = await givePicture(backend, leaver, id);
  const { list: foods = [] } = await leaver.listMyPublicFoods();
  const own = foods.find(({ food_name }) => food_name === '番茄炒蛋')!.id;
  await turnToOthers(leaver);
  await leaver.deleteAccount();

  // Plain SQL over the one table sees each collection, also those that this test knows nothing of.
  const rows = backend.services.store.prepare('select * from documents').all() as object[];
  // As JSON a whole row can be searched, nested values included, and a failure prints the rows
  // that still hold a trace.
  const traces = rows
    .map((row) => JSON.stringify(row))
    .filter((row) => [id, LOGIN.phone, NAME].some((trace) => row.includes(trace)));
  expect(traces).toEqual([]);
  const status = async (address: string) => (await backend.app.inject(new URL(address).pathname)).statusCode;
  expect(await status(portrait.imageUrl)).toBe(404);

  // What others go on using is still there, with all its pictures.
  const neighbour = await backend.person('13800000008');
  // One dish is a stranger's with the leaver's picture, the other the leaver's own. closeAccount
  // gives kept pictures a new address before it empties the person's folder, so the addresses read
  // here must answer 200.
  for (const foodId of [shared, own]) {
    const { author, image_paths = [] } = await neighbour.getPublicFood(foodId);
    expect(author?.id).not.toBe(id);
    expect(image_paths.length).toBeGreaterThan(0);
    for (const address of image_paths) expect(await status(address)).toBe(200);
  }
  await backend.remove();
});
