/*
 * Gives one account records of many kinds by calling the client as a person would, with a second
 * account as counterpart. The calls build on each other: likes, comments and reports need the
 * post, and feedback and corrections need the food they are about. Some steps also rely on the
 * account's demo data, and the clock moves on by a minute at the end.
 */
import type { VelmoraApiClient } from '@velmora/client';
import type { TestBackend } from './testBackend';

const ownFood = {
  title: '自家腌菜',
  defaultWeightGrams: 50,
  totalCalories: 20,
  totalProtein: 1,
  totalCarbs: 3,
  totalFat: 0,
};

/** What the demo data lacks, so that the person has something of every kind. */
export async function addBelongings(backend: TestBackend, owner: VelmoraApiClient) {
  // Needs a phone other than the default of person(), which the owner uses.
  const stranger = await backend.person('13800000009');
  await owner.createCirclePost({ title: '便当日记', body: '三十天了' });
  // Takes the front entry of the feed as the post just written.
  const own = (await owner.communityGetFeed()).list![0]!;
  const target = { targetId: own.target_id!, targetType: own.target_type };
  await owner.communityLike(target.targetId, target.targetType);
  await stranger.communityLike(target.targetId, target.targetType);
  await owner.communityAddComment({ ...target, content: '自己顶一下' });
  await owner.communityReport({ ...target, reason: 'other' });
  const { id } = await stranger.getUserProfile();
  await owner.followUser(id, false);
  await owner.sendFriendRequest(id);
  await owner.sendPrivateMessage(id, '在吗');
  const { list: found = [] } = await owner.searchFriends('外婆');
  // Blocks somebody other than the stranger, as a block would keep the owner apart from the one
  // just followed and written to. The search has to find at least one person.
  await owner.blockUser(found[0]!.id);
  await owner.addHealthFocus('睡得更好');
  await owner.generateStatsInsight('week');
  await owner.generatePetChat('碳水是不是偏低');
  await owner.registerPushDevice('phone', { token: 'token', project_id: 'project', platform: 'android' });
  // Sends back what was just read: the saving matters here, not a change.
  await owner.saveReminderSettings((await owner.getReminderSettings()).preferences);
  const { tasks = [] } = await owner.listAnalyzeTasks();
  // No analysis is started here, so the task has to be there already.
  await owner.submitAnalysisFeedback({ source_task_id: tasks[0]!.id, comment: '不对' });
  // Shared publicly, so that the next call finds it and has an id for the feedback.
  await owner.saveCustomFood({ ...ownFood, shareToPublic: true });
  const { list: foods = [] } = await owner.listMyPublicFoods();
  await owner.submitPublicFoodFeedback(foods[0]!.id, '热量偏低');
  const snack = { productName: '蜜薯干', netWeightG: 50, sourceImageUrls: ['https://example.com/a.png'] };
  const { item } = await owner.createPackagedFood(snack);
  await owner.submitPackagedFoodCorrection({ ...snack, packagedFoodId: item.id, reasonType: 'name_wrong' });
  await owner.submitFeedback({ category: 'bug', content: '识别后一直转圈' });
  await collectDishes(backend, owner);
  // What still happens by itself would look like a breach.
  await backend.pass(60);
}

/**
 * Applies as a collector, uses the developers' control for collectors, then hands in a batch with
 * one dish. The same three ids go into the application and the batch, so both concern one canteen.
 */
async function collectDishes(backend: TestBackend, owner: VelmoraApiClient) {
  const canteen = { school_id: 'yunxi', campus_id: 'yunxi-lake', canteen_id: 'yunxi-lake-1' };
  await owner.applyCampusCollector(canteen);
  // The control goes by phone, and this is the default one of person(), so the owner must have
  // been made with it.
  await backend.dev('POST /dev/campus-collectors', { phone: '13800000001' });
  // Uploaded before the batch, whose entry refers to the picture by its address.
  const { imageUrl } = await owner.uploadCampusFoodImageFile({ fileUri: 'dish.png' });
  await owner.createCampusCollectorBatch({
    ...canteen,
    client_batch_key: 'batch',
    batch_name: '午餐',
    venue_type: 'university',
    organization_name: '云溪大学',
    area_name: '湖畔校区',
    canteen_name: '第一食堂',
    default_window_layout: 'unknown',
    default_service_mode: 'unknown',
    captured_at: '2026-05-20T04:00:00Z',
    entries: [{ entry_type: 'dish', name: '番茄炒蛋', image_paths: [imageUrl], price_type: 'unknown' }],
  });
}
