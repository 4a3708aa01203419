import type { HealthProfileChanges, VelmoraApiClient } from '@velmora/client';
import { buildSaveFoodRecordRequestFromTask } from '@velmora/domain';
import { addBelongings } from '../testing/belongings';
import { TestBackend } from '../testing/testBackend';
import { wordsIn } from '../testing/wordsIn';
import { families } from './families';

const PROFILE: HealthProfileChanges = {
  gender: 'female',
  birthday: '1990-01-01',
  height: 165,
  weight: 92,
  diet_goal: 'fat_loss',
  activity_level: 'active',
  medical_history: ['gout', 'diabetes', 'hypertension', '甲减'],
  allergies: ['peanut', '芒果'],
  diet_preference: ['vegetarian'],
  health_notes: '怀孕 20 周，对虾过敏',
};

let backend: TestBackend;
afterEach(() => backend.remove());

/** Records and shares whatever one can, as the app would. */
async function shareEverything(me: VelmoraApiClient) {
  const { id } = await me.getUserProfile();
  await me.updateUserProfile({ nickname: '小满', public_records: true, public_favorite_recipes: true });
  const { imageUrl } = await me.uploadCampusFoodImageFile({ fileUri: 'dish.png' });
  for (const text of ['爆炒猪肝，宫保鸡丁，白酒一杯', '白粥一碗，咸菜50克', '芒果蛋糕一块']) {
    const { task_id } = await me.submitTextTask({ text, mealType: 'dinner' });
    await backend.dev('POST /dev/analysis/finish');
    const task = await me.getAnalyzeTask(task_id);
    const meal = buildSaveFoodRecordRequestFromTask(task, { mealType: 'dinner' });
    await me.saveFoodRecord(meal);
    const description = task.result!.description;
    await me.createRecipe({ ...meal, recipeName: text, description, isFavorite: true });
    const food = { foodName: text, description, imagePaths: [imageUrl] };
    await me.createPublicFood(food);
    await me.createPublicFood({
      ...food,
      isCampusFood: true,
      schoolName: '云溪大学',
      canteenName: '第一食堂',
    });
  }
  await me.createExerciseLog({ exerciseDesc: '跑步30分钟', date: '2026-05-20' });
  return id;
}

/** All words that strangers and guests can get to read. */
async function wordsForOthers(profile?: HealthProfileChanges) {
  const login = { phone: '13800000001', password: 'yinshi2026' };
  backend = new TestBackend({ demo: login });
  await backend.dev('PUT /dev/company', { awake: false });
  const owner = backend.guest();
  await owner.loginWithPassword(login);
  if (profile) {
    await owner.updateHealthProfile(profile);
    const target = { calorie_target: 1850, sodium_mg_target: 1300, target_date: '2026-05-01' };
    await owner.updateDashboardTargets(target);
  }
  const id = await shareEverything(owner);
  await addBelongings(backend, owner);
  const friend = await backend.person('13800000003');
  await friend.updateUserProfile({ nickname: '阿禾' });
  await friend.sendFriendRequest(id);
  const [request] = (await owner.getFriendRequestsOverview()).received ?? [];
  await owner.respondFriendRequest(request!.id!, 'accept');

  const { access_token } = await friend.loginWithPassword({
    phone: '13800000003',
    password: 'correct horse',
  });
  const authorization = `Bearer ${access_token}`;
  const ids = latestOfEach(backend.services.store.everythingOf(id));
  const words = new Set<string>();
  for (const name of families.flatMap((family) => Object.keys(family.routes))) {
    const [method, path = ''] = name.split(' ');
    // The companion of whoever asks is one of many, by chance.
    if (method !== 'GET' || path === '/api/pet/summary') continue;
    const types = path.includes('{targetType}') ? ['food_record', 'exercise_log', 'campus_food'] : [''];
    const paths = types.flatMap((type) => {
      const typed = path.replace('{targetType}', type);
      return typed.includes('{') ? ids.map((one) => typed.replace(/\{\w+\}/, one)) : [typed];
    });
    for (const url of paths) {
      const query = { limit: '50', keyword: '猪肝', user_id: id, author_id: id, range: 'week' };
      for (const headers of [{}, { authorization }]) {
        const { status, data: answer } = await backend.send({ method, url, query, headers });
        if (status !== 200) continue;
        // Whoever has chosen no name is called by a number drawn by lot.
        for (const word of wordsIn(answer)) words.add(`${name}: ${word.replace(/用户\d+/, '用户')}`);
      }
    }
  }
  return words;
}

/** Ids of what was stored last, some of each kind. */
function latestOfEach(stored: { collection: string; document: { id: string } }[]) {
  const seen = new Map<string, number>();
  return stored.toReversed().flatMap(({ collection, document }) => {
    const count = (seen.get(collection) ?? 0) + 1;
    seen.set(collection, count);
    return count <= 3 ? [document.id] : [];
  });
}

test('whatever stands in a health profile, others read the same of its owner', async () => {
  const plain = await wordsForOthers();
  await backend.remove();
  const words = await wordsForOthers(PROFILE);
  expect([...words].filter((word) => !plain.has(word))).toEqual([]);
  expect(words).toContain('GET /api/community/public-feed: 爆炒猪肝');
}, 60_000);
