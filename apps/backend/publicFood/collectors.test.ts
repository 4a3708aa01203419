/*
 * Runs the collector's way from application to batch against a test backend, and checks that a
 * health profile fills in the names of a school known by id. The steps of the first test build on
 * each other: the same batch is refused, then granted, then sent twice.
 */
import type { CampusCollectorBatch, CampusCollectorEntry } from '@velmora/client';
import { TestBackend } from '../testing/testBackend';

const backend = new TestBackend();
afterAll(() => backend.remove());

test('a collector adds dishes where that was granted, and each batch once', async () => {
  const me = await backend.person('13800000001');
  const { imageUrl } = await me.uploadCampusFoodImageFile({ fileUri: 'dish.png' });
  const dish: Omit<CampusCollectorEntry, 'name'> = {
    entry_type: 'dish',
    image_paths: [imageUrl],
    price_type: 'fixed',
    price: 12,
  };
  const batch: CampusCollectorBatch = {
    client_batch_key: 'collector-1',
    batch_name: '午餐',
    venue_type: 'university',
    school_id: 'yunxi',
    campus_id: 'yunxi-lake',
    canteen_id: 'yunxi-lake-1',
    organization_name: '云溪大学',
    area_name: '湖畔校区',
    canteen_name: '第一食堂',
    default_window_layout: 'unknown',
    default_service_mode: 'unknown',
    captured_at: '2026-05-20T04:00:00.000Z',
    entries: [
      { ...dish, name: '热干面', floor: '二层', window_name: '热干面窗口' },
      { ...dish, name: '番茄炒蛋' },
    ],
  };
  await me.applyCampusCollector({ school_id: 'yunxi', campus_id: 'yunxi-lake' });
  // An application alone opens nothing: it is listed as pending while `can_batch` stays false.
  expect(await me.getCampusCollectorProfile()).toMatchObject({
    can_batch: false,
    applications: [{ status: 'pending' }],
  });
  await expect(me.createCampusCollectorBatch(batch)).rejects.toThrow('授权范围');

  await backend.dev('POST /dev/campus-collectors', { phone: '13800000001' });
  // The same school but another campus. The application named 'yunxi-lake', so approval doesn't
  // reach this one.
  const elsewhere = { campus_id: 'yunxi-north', canteen_id: 'yunxi-north-1' };
  await expect(me.createCampusCollectorBatch({ ...batch, ...elsewhere })).rejects.toThrow('授权范围');
  await me.createCampusCollectorBatch(batch);
  // Sent again with the same `client_batch_key`, which must add nothing: the list below holds 2
  // dishes, not 4.
  await me.createCampusCollectorBatch(batch);
  const { list = [] } = await me.listPublicFoods({ canteenId: 'yunxi-lake-1' });
  // The order of the dishes is left open here, and the length check after it rules out extra ones.
  expect(list.map(({ food_name, price }) => [food_name, price])).toEqual(
    expect.arrayContaining([
      ['热干面', 12],
      ['番茄炒蛋', 12],
    ]),
  );
  expect(list).toHaveLength(2);
  // The batch gave no window id. It is found from the typed name, and the number at its end is the
  // window's row in the canteen's list.
  expect(list.find(({ food_name }) => food_name === '热干面')?.window_id).toBe('yunxi-lake-1-w4');
});

test('a profile that names a school by its id learns what it is called', async () => {
  const me = await backend.person('13800000002');
  const campus_dining_preference = { school_id: 'nanyu', campus_id: 'nanyu-main' };
  await me.updateHealthProfile({ is_student: true, campus_dining_preference });
  const preference = async () => (await me.getHealthProfile()).health_condition?.campus_dining_preference;
  expect(await preference()).toMatchObject({ school_name: '南屿理工大学', campus_name: '大学城校区' });
  // An empty school id clears the whole preference, the campus included.
  await me.updateHealthProfile({ campus_dining_preference: { school_id: '' } });
  expect(await preference()).toEqual({});
});
