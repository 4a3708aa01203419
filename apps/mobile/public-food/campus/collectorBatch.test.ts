/*
 * Checks the way of a collector's batch: what holds it up, which places a scope allows, where a
 * scope starts the choice, and what is finally sent. All cases share one complete place and one
 * dish, and change just the field they are about.
 */
import { batchObstacle, choiceOfScope, collectorBatch, noTexts, scopeRefusal } from './collectorBatch';

const location = { id: 's', name: '云溪大学' };
const site = { id: 'c', name: '北校区', school_id: 's' };
const canteen = { id: 'k', name: '一食堂' };
const whole = { type: 'university', location, site, canteen } as const;
const dish = { ...noTexts, name: ' 回锅肉 ', imageUrl: '/uploads/1.jpg' };

// The number in the message counts from 1. A price of `0` passes, as it can be read as a number,
// while `.` can't.
test.each([
  [[], '请先连续拍照或多选图片'],
  [[dish, { ...dish, name: ' ' }], '请补全第 2 道菜的名称'],
  [[{ ...dish, price: '.' }], '请检查第 1 道菜的价格'],
  [[{ ...dish, price: '0' }], undefined],
])('%j is held up by %s', (dishes, refusal) => {
  expect(batchObstacle(dishes)).toBe(refusal);
});

test('a scope covers all that it does not narrow', () => {
  expect(scopeRefusal([{ school_id: 's' }], whole, 'canteen')).toBeUndefined();
  expect(scopeRefusal([{ school_id: 'x' }], { type: 'university', location }, 'location')).toBe(
    '该学校不在授权范围',
  );
  expect(scopeRefusal([{ school_id: 's', campus_id: 'x' }], { ...whole, canteen: undefined }, 'site')).toBe(
    '该校区不在授权范围',
  );
  expect(scopeRefusal([{ school_id: 's', campus_id: 'c', canteen_id: 'x' }], whole, 'canteen')).toBe(
    '该食堂不在授权范围',
  );
  // The canteen is dropped because the scope names no campus for it to lie in.
  expect(choiceOfScope({ school_id: 's', canteen_id: 'k' })).toMatchObject({
    location: { name: '已授权学校' },
    canteen: undefined,
  });
});

test('a batch says once where its dishes are served', () => {
  // 07:30 at +08:00 is 23:30 UTC on the day before, hence the 2026-05-01 in the batch name.
  const batch = collectorBatch({
    key: 'k1',
    choice: whole,
    floor: ' 2F ',
    window: '',
    note: ' ',
    dishes: [{ ...dish, price: '12.5' }, dish],
    now: new Date('2026-05-02T07:30:00+08:00'),
  });
  expect(batch).toMatchObject({ batch_name: '云溪大学-一食堂-2026-05-01', default_floor: '2F' });
  // The trip through JSON removes undefined fields, so the entries compared are what a request
  // body would hold.
  expect(JSON.parse(JSON.stringify(batch.entries))).toEqual([
    {
      entry_type: 'dish',
      name: '回锅肉',
      image_paths: ['/uploads/1.jpg'],
      floor: '2F',
      price_type: 'fixed',
      price: 12.5,
      price_unit: '元/份',
    },
    {
      entry_type: 'dish',
      name: '回锅肉',
      image_paths: ['/uploads/1.jpg'],
      floor: '2F',
      price_type: 'unknown',
    },
  ]);
});
