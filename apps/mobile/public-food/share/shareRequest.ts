/*
 * Checks a filled form and turns it into what the backend is sent. obstacleTo comes first, since
 * the builders don't validate. A new food goes through publicFoodInput alone. An edit builds the
 * same request twice, from the stored food and from the form, and lays only the differences over
 * the stored values; publicFoodChanges does so for common foods and campusCorrection for campus
 * dishes.
 */
import type { CampusFoodCorrection, CampusFoodPatch, PublicFoodInput, PublicFoodItem } from '@velmora/client';
import { camelCase, normalizeNumber, numberIn } from '@velmora/domain';
import { publicFoodImageList } from '../publicFoodModel';
import { formOf, splitTextList, type ShareForm } from './shareForm';
import { HOMEMADE } from './shareTables';

export interface Obstacle {
  title: string;
  message?: string;
}

/** The first thing that keeps a food from being shared. */
export function obstacleTo(form: ShareForm, photos: string[]): Obstacle | undefined {
  const isCampus = form.sourceKind === 'campus';
  // Photos and name are asked of every food, and only then does the kind decide. One obstacle is
  // reported at a time.
  if (!photos.length) {
    return {
      title: '请先上传图片',
      message: isCampus ? '请上传校园菜品图片。' : '请上传这份食物的图片。',
    };
  }
  if (!form.foodName.trim()) return { title: isCampus ? '请填写菜品名称' : '请填写食物名称' };
  if (isCampus) return campusObstacle(form);
  const { province, city, district, latitude, longitude } = form;
  // Tested with != null so that a coordinate of 0 passes; blank region names do not.
  const isPlaced =
    [province, city, district].every((part) => part.trim()) && latitude != null && longitude != null;
  return form.sourceKind === 'homemade' || isPlaced
    ? undefined
    : {
        title: '请补充外食位置',
        message: '外食/堂食需要省、市、区和经纬度；自制餐食可切换为「自制」。',
      };
}

function campusObstacle({ schoolName, canteenName, priceType, price, priceMin, priceMax }: ShareForm) {
  if (!schoolName.trim()) return { title: '请选择学校' };
  if (!canteenName.trim()) return { title: '请填写食堂名称' };
  if (priceType === 'range') {
    // A range needs both ends: 8 to 8 passes, while 15 to 8 or a missing end is refused.
    const [least, most] = [normalizeNumber(priceMin), normalizeNumber(priceMax)];
    return least > 0 && least <= most ? undefined : { title: '请填写正确价格区间' };
  }
  // A blank price is allowed, but one that is typed must be above zero, so '0' and '.' are
  // refused. This holds for each type other than range.
  return price.trim() && !(normalizeNumber(price) > 0) ? { title: '请填写正确价格' } : undefined;
}

/**
 * The homemade tag follows the source kind, not the text: typed copies are dropped and a single
 * one is put in front if it applies. formOf reads it back later to recognise the kind. The Set
 * keeps the first of any duplicates, so the typed order lasts.
 */
export function buildPublicFoodTags(tags: string[], isHomemade: boolean) {
  const others = tags.map((tag) => tag.trim()).filter((tag) => tag && tag !== HOMEMADE);
  return [...new Set(isHomemade ? [HOMEMADE, ...others] : others)];
}

/**
 * The first photo doubles as the single image, so the order of the photos matters.
 */
const withPhotos = (photos: string[]) => ({ imagePath: photos[0], imagePaths: photos });

/** Only what the form shows for this kind of food. */
export function publicFoodInput(form: ShareForm, photos: string[]): PublicFoodInput {
  const { sourceKind } = form;
  const common = {
    foodName: form.foodName,
    ...withPhotos(photos),
    suitableForFatLoss: form.suitableForFatLoss,
    userTags: buildPublicFoodTags(splitTextList(form.tags), sourceKind === 'homemade'),
    userNotes: form.notes,
  };
  if (sourceKind === 'campus') {
    // Amounts pass through numberIn here, so an unknown one can stay undefined.
    return {
      ...common,
      type: 'campus',
      isCampusFood: true,
      // A recognised meal brings them along, though a canteen's form doesn't show them.
      description: form.description || undefined,
      totalCalories: numberIn(form.calories),
      totalProtein: numberIn(form.protein),
      totalCarbs: numberIn(form.carbs),
      totalFat: numberIn(form.fat),
      schoolName: form.schoolName,
      canteenName: form.canteenName,
      floor: form.floor,
      windowName: form.windowName,
      ...priceOf(form),
      priceUnit: form.priceUnit,
      priceCollectedAt: collectedAt(form) ?? undefined,
      portionDescription: form.portionDescription,
    };
  }
  // Province and city go along for homemade meals too. Spreading false adds no keys, so the
  // merchant, district and coordinates typed before a switch to homemade are left out.
  return {
    ...common,
    type: 'common',
    isCampusFood: false,
    description: form.description,
    totalCalories: normalizeNumber(form.calories),
    totalProtein: normalizeNumber(form.protein),
    totalCarbs: normalizeNumber(form.carbs),
    totalFat: normalizeNumber(form.fat),
    tasteRating: form.tasteRating || undefined,
    province: form.province,
    city: form.city,
    ...(sourceKind === 'restaurant' && {
      merchantName: form.merchantName,
      merchantAddress: form.detailAddress,
      district: form.district,
      detailAddress: form.detailAddress,
      latitude: form.latitude,
      longitude: form.longitude,
    }),
  };
}

/**
 * Only the prices that fit the type get through. A single price typed before a switch to range
 * becomes undefined, and so do both ends after a switch back.
 */
function priceOf({ priceType, price, priceMin, priceMax }: ShareForm) {
  const isRange = priceType === 'range';
  return {
    priceType,
    price: isRange ? undefined : numberIn(price),
    priceMin: isRange ? numberIn(priceMin) : undefined,
    priceMax: isRange ? numberIn(priceMax) : undefined,
  };
}

/**
 * '2026-05-18' becomes '2026-05-18T00:00:00+08:00'. A blank day gives null, which clears the day
 * in a correction.
 */
const collectedAt = ({ priceCollectedAt: day }: ShareForm) =>
  day.trim() ? `${day.trim()}T00:00:00+08:00` : null;

/** What an edit sends: the whole food, with all that wasn't touched exactly as it is stored. */
export function publicFoodChanges(
  { items: _, ...food }: PublicFoodItem,
  form: ShareForm,
  photos: string[],
): PublicFoodInput {
  // Stored names are turned to camel case so that the changes, spread after them, replace the same
  // keys.
  const stored = Object.entries(food).map(([name, value]) => [camelCase(name), value]);
  // Both sides pass through the same form and the same rounding. A stored 523.6 reads '524' on
  // each, counts as unchanged and goes out as 523.6; typed over with 530, it goes out as 530.
  return {
    ...Object.fromEntries(stored),
    ...changed(wholeInput(formOf(food), publicFoodImageList(food)), wholeInput(form, photos)),
  };
}

/** A meal cooked at home has no merchant and stands nowhere: 0, 0 is no place. */
const wholeInput = (form: ShareForm, photos: string[]): PublicFoodInput => ({
  ...(form.sourceKind === 'homemade' && {
    merchantName: '',
    merchantAddress: '',
    district: '',
    detailAddress: '',
    latitude: 0,
    longitude: 0,
  }),
  ...publicFoodInput(form, photos),
  // 0 takes a rating back.
  ...(form.sourceKind !== 'campus' && { tasteRating: form.tasteRating }),
});

export function campusCorrection(
  food: PublicFoodItem,
  form: ShareForm,
  photos: string[],
): CampusFoodCorrection {
  // Without a stored day formOf fills in today, which would equal an untouched form and never be
  // sent. Setting the earlier side to null makes the day on show count as a change.
  const before = campusPatch(formOf(food), publicFoodImageList(food));
  return {
    base_version: food.content_version || 1,
    patch: {
      ...storedPatch(food),
      ...changed(
        food.price_collected_at ? before : { ...before, price_collected_at: null },
        campusPatch(form, photos),
      ),
    },
    evidence_image_paths: photos,
    reason: '用户修正校园菜品信息',
  };
}

/**
 * The base a correction is laid over. The ids have no field in campusPatch, so they go out as they
 * are stored.
 */
const storedPatch = (dish: PublicFoodItem): CampusFoodPatch => ({
  name: dish.food_name,
  description: dish.description,
  image_paths: publicFoodImageList(dish),
  school_id: dish.school_id,
  campus_id: dish.campus_id,
  canteen_id: dish.canteen_id,
  window_id: dish.window_id ?? null,
  floor: dish.floor,
  window_name: dish.window_name,
  price_type: dish.price_type,
  price: dish.price ?? null,
  price_min: dish.price_min ?? null,
  price_max: dish.price_max ?? null,
  price_unit: dish.price_unit,
  price_collected_at: dish.price_collected_at ?? null,
  portion_description: dish.portion_description,
  availability_status: dish.availability_status,
});

/**
 * Emptied prices become null instead of undefined, because JSON drops undefined keys and the
 * clearing would be lost.
 */
function campusPatch(form: ShareForm, photos: string[]): CampusFoodPatch {
  const { priceType, price, priceMin, priceMax } = priceOf(form);
  return {
    name: form.foodName.trim(),
    image_paths: photos,
    floor: form.floor.trim(),
    window_name: form.windowName.trim(),
    price_type: priceType,
    price: price ?? null,
    price_min: priceMin ?? null,
    price_max: priceMax ?? null,
    price_unit: form.priceUnit.trim(),
    price_collected_at: collectedAt(form),
    portion_description: form.portionDescription.trim(),
    availability_status: form.availability,
  };
}

/**
 * Compares as JSON, so photo and tag lists are equal by content and order, not by identity. Only
 * keys of the later side are looked at: a field that vanished goes unnoticed, which is why
 * wholeInput spells out blanks for a homemade meal.
 */
function changed<Fields extends object>(before: Fields, after: Fields) {
  const fresh = Object.entries(after).filter(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(before[key as keyof Fields]),
  );
  return Object.fromEntries(fresh) as Partial<Fields>;
}
