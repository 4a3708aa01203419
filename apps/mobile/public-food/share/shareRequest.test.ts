/*
 * Checks the way from a filled form to what is sent: obstacles first, then tags, the input for a
 * new food, and the changes for an edit or a campus correction. Stored foods go through formOf, as
 * on the edit screen, so rounding and default values are tested along with the requests. The
 * helpers of shareForm are covered here as well.
 */
import type { PublicFoodItem } from '@velmora/client';
import { fieldsOf, formOf, newForm, splitTextList, toggleTag, type ShareForm } from './shareForm';
import {
  buildPublicFoodTags,
  campusCorrection,
  obstacleTo,
  publicFoodChanges,
  publicFoodInput,
} from './shareRequest';

const PHOTOS = ['/uploads/a.jpg'];
/**
 * The region and coordinates a restaurant food needs; spread into forms and stored foods alike,
 * since the names agree.
 */
const placed = { province: '云川省', city: '云川市', district: '临江区', latitude: 30.2, longitude: 120.1 };
/**
 * The least a campus dish needs to pass; its price is left blank on purpose, as none is required.
 */
const dish: Partial<ShareForm> = {
  sourceKind: 'campus',
  foodName: '小炒肉',
  schoolName: '云川大学',
  canteenName: '二食堂',
};

// The fields are laid over newForm(), so a row without sourceKind is a restaurant food, and one
// without priceType has a fixed price.
test.each<[Partial<ShareForm>, string | undefined]>([
  [{}, '请填写食物名称'],
  [{ foodName: '拌面' }, '请补充外食位置'],
  [{ foodName: '拌面', ...placed, latitude: undefined }, '请补充外食位置'],
  [{ foodName: '拌面', ...placed }, undefined],
  [{ foodName: '拌面', sourceKind: 'homemade' }, undefined],
  [{ ...dish, foodName: ' ' }, '请填写菜品名称'],
  [{ ...dish, schoolName: ' ' }, '请选择学校'],
  [{ ...dish, canteenName: '' }, '请填写食堂名称'],
  [{ ...dish }, undefined],
  [{ ...dish, price: '0' }, '请填写正确价格'],
  [{ ...dish, price: '.' }, '请填写正确价格'],
  [{ ...dish, priceType: 'range', priceMin: '8', priceMax: '8' }, undefined],
  [{ ...dish, priceType: 'range', priceMin: '15', priceMax: '8' }, '请填写正确价格区间'],
  [{ ...dish, priceType: 'range', priceMin: '8' }, '请填写正确价格区间'],
])('%j is held up by %s', (fields, title) => {
  expect(obstacleTo({ ...newForm(), ...fields }, PHOTOS)?.title).toBe(title);
  // Missing photos are reported before anything else, even for a form that is otherwise complete.
  expect(obstacleTo({ ...newForm(), ...fields }, [])?.title).toBe('请先上传图片');
});

test('tags come in the order typed, once each, and say whether the meal is home-made', () => {
  // Mixes four separators, repeats 少油 and ends in a comma, so splitting yields four entries, of
  // which three differ.
  const typed = splitTextList('少油， 家常、少油\n下饭,');
  expect(buildPublicFoodTags(typed, true)).toEqual(['自制', '少油', '家常', '下饭']);
  expect(buildPublicFoodTags(['自制', ...typed], false)).toEqual(['少油', '家常', '下饭']);
  expect(toggleTag('少油,家常', '少油')).toBe('家常');
  expect(toggleTag('家常', '少油')).toBe('家常、少油');
});

test('a home-made meal is sent with its region and without what was typed of a merchant', () => {
  const form: ShareForm = { ...newForm(), ...placed, sourceKind: 'homemade', merchantName: '小馆' };
  const input = publicFoodInput(form, PHOTOS);
  expect(input).toMatchObject({ province: '云川省', city: '云川市', userTags: ['自制'] });
  // The keys must be absent altogether, not merely undefined or blank.
  for (const field of ['merchantName', 'district', 'latitude']) expect(input).not.toHaveProperty(field);
});

/**
 * Its amounts have more digits than the form shows, and carbs are missing, so any loss through the
 * form would be seen.
 */
const stored: PublicFoodItem = {
  id: 'f1',
  food_name: '三文鱼饭',
  total_calories: 523.6,
  total_protein: 31.46,
  image_paths: PHOTOS,
  merchant_name: '海盐厨房',
  merchant_address: '青梧路 26 号',
  user_tags: ['外卖'],
  ...placed,
};

test('an edit sends the whole food, and rounds nothing that was left alone', () => {
  const form = formOf(stored);
  expect(form).toMatchObject({ calories: '524', protein: '31.5', carbs: '' });
  // Only the tags differ. The form shows 524 before and after, so the stored 523.6 is what goes
  // out.
  expect(publicFoodChanges(stored, { ...form, tags: '外卖、清淡' }, PHOTOS)).toMatchObject({
    foodName: '三文鱼饭',
    totalCalories: 523.6,
    totalProtein: 31.46,
    merchantAddress: '青梧路 26 号',
    userTags: ['外卖', '清淡'],
  });
  // The form was made from the unrated food and holds 0, which differs from the stored 4 and is
  // therefore sent.
  const rated = { ...stored, taste_rating: 4 };
  expect(publicFoodChanges(rated, form, PHOTOS)).toMatchObject({ tasteRating: 0 });
});

test('a food that turns out to be home-made leaves its place, and finds one when it turns back', () => {
  // The blanks and zeros must be sent outright, because the stored merchant and place would
  // otherwise be carried over.
  const emptied = publicFoodChanges(stored, { ...formOf(stored), sourceKind: 'homemade' }, PHOTOS);
  expect(emptied).toMatchObject({
    foodName: '三文鱼饭',
    merchantName: '',
    merchantAddress: '',
    detailAddress: '',
    district: '',
    latitude: 0,
    longitude: 0,
    userTags: ['自制', '外卖'],
  });
  const homemade: PublicFoodItem = {
    id: 'f2',
    food_name: '三文鱼饭',
    image_paths: PHOTOS,
    user_tags: ['自制'],
  };
  // The chosen place brings sourceKind 'restaurant' with it, and that alone makes the 自制 tag
  // disappear from the result.
  const moved = { ...formOf(homemade), ...fieldsOf({ name: '海盐厨房', address: '', ...placed }) };
  expect(publicFoodChanges(homemade, moved, PHOTOS)).toMatchObject({
    merchantName: '海盐厨房',
    latitude: 30.2,
    userTags: [],
  });
});

test('a correction builds on the version that was read and leaves the rest of the dish alone', () => {
  const food: PublicFoodItem = {
    id: 'd1',
    type: 'campus',
    food_name: '小炒肉',
    image_paths: PHOTOS,
    content_version: 3,
    price: 12,
    price_collected_at: '2026-05-17T16:00:00.000Z',
  };
  const form = formOf(food);
  // 16:00 UTC on the 17th is midnight on the 18th in China, eight hours ahead.
  expect(form.priceCollectedAt).toBe('2026-05-18');
  const { base_version, patch } = campusCorrection(food, { ...form, price: '13.5' }, PHOTOS);
  // The untouched day keeps its stored UTC spelling; had it counted as changed, it would end in
  // +08:00.
  expect({ base_version, patch }).toMatchObject({
    base_version: 3,
    patch: {
      name: '小炒肉',
      image_paths: PHOTOS,
      price: 13.5,
      price_min: null,
      price_collected_at: '2026-05-17T16:00:00.000Z',
    },
  });
  // A cleared price has to arrive as null, as a missing key would not say that it was emptied.
  expect(campusCorrection(food, { ...form, price: '' }, PHOTOS).patch.price).toBeNull();
});

test('a place fills what it knows and leaves the rest as it was typed', () => {
  // The blank city gives way to promptCity, and the blank address yields no detailAddress at all.
  expect(
    fieldsOf({ name: '绿野轻食', address: '', city: '', promptCity: '云川市', latitude: 30, longitude: 120 }),
  ).toEqual({
    sourceKind: 'restaurant',
    merchantName: '绿野轻食',
    city: '云川市',
    latitude: 30,
    longitude: 120,
  });
});
