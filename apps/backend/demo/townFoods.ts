/*
 * Fills the public food library with dishes from canteens, restaurants and home kitchens, and lets
 * the demo people react to them. Three generators read the town's menus and pass each dish to
 * share(), which stores it under a person at some past moment and yields the stored food. judge()
 * then goes through the foods and adds likes, collections, comments and answers. Reactions are
 * dated after the sharing and never later than the present of the person who reacts.
 */
import type { CampusFoodRevision } from '@velmora/client';
import { addDays, buildFoodRecordItemPayloadFromAnalyzeItem } from '@velmora/domain';
import { type Food, findFood, nutrientsOf } from '../food/foodTable';
import type { FoodNutrients } from '../food/nutrients';
import { collect } from '../publicFood/collected';
import { placeOf, readWindows } from '../publicFood/diningDirectory';
import { readRestaurants } from '../publicFood/locationSearch';
import { type PublicFood, publicFoods, type StoredFood, targetOf } from '../publicFood/publicFoods';
import { CITY, HOMEMADE, LOCATIONS } from '../publicFood/town';
import type { PersonalContext } from '../server/context';
import type { Random } from '../server/random';
import { addComment } from '../social/comments';
import { like } from '../social/likes';
import { Viewer } from '../social/viewer';
import type { DemoPart } from './demoData';
import { at } from './livedDays';
import { people as cast, type PersonKey } from './people';
import { FOOD_ANSWERS, FOOD_NOTES, FOOD_REMARKS, KITCHEN_NOTES } from './wordsOnFoods';

type People = Record<PersonKey | 'me', PersonalContext>;

const DAYS_BACK = 50;
/** At times when people are awake. */
const HOURS_LATER = [1, 2, 3, 24, 25, 27, 48];

/** What the town has to eat, shared and judged by the people who live there. */
export const townFoods: DemoPart = {
  name: 'town foods',
  begin({ me, others, random }) {
    const people = { ...others, me };
    // Spreading runs the generators to their end. They store a food only when asked for the next
    // one, so without this nothing would be shared.
    const shared = [
      ...canteenDishes(people, random),
      ...restaurantDishes(people, random),
      ...homemade(people, random),
    ];
    for (const food of shared) judge(people, food, random);
  },
};

function* canteenDishes(people: People, random: Random) {
  for (const location of LOCATIONS) {
    // The regulars of this location. The cast is widened because canteenOf is not declared for
    // everyone, and the account owner is not in the cast, so 'me' can share a canteen dish only
    // through the wider draw below.
    const guests = (Object.keys(cast) as PersonKey[]).filter(
      (key) => (cast[key] as { canteenOf?: string }).canteenOf === location.name,
    );
    for (const canteen of location.sites.flatMap(({ canteens }) => canteens)) {
      for (const { name, floor, menu } of readWindows(canteen)) {
        for (const { food, price } of readMenu(menu)) {
          // About 70 percent of the dishes come from regulars, the rest from anybody, which may be
          // a regular again.
          const sharer =
            people[random.pick(random.chance(0.7) ? guests : (Object.keys(people) as PersonKey[]))];
          const place = placeOf({
            school_id: location.id,
            canteen_id: canteen.id,
            floor,
            window_name: name,
          });
          yield share(sharer, random, food, {
            ...place,
            type: 'campus',
            user_notes: noteOn(food, random),
            price,
            price_type: 'fixed',
            price_unit: '份',
            availability_status: random.chance(0.94) ? 'available' : 'temporarily_unavailable',
          });
        }
      }
    }
  }
}

function* restaurantDishes(people: People, random: Random) {
  for (const { name, address, menu, ...place } of readRestaurants()) {
    for (const { food, price } of readMenu(menu)) {
      yield share(random.pick(Object.values(people)), random, food, {
        ...CITY,
        ...place,
        type: 'common',
        merchant_name: name,
        merchant_address: address,
        detail_address: address,
        price,
        user_notes: noteOn(food, random),
      });
    }
  }
}

function* homemade(people: People, random: Random) {
  for (const id of HOMEMADE.split(' ')) {
    yield share(random.pick(Object.values(people)), random, needFood(id), {
      ...CITY,
      type: 'common',
      description: random.pick(KITCHEN_NOTES),
      user_tags: ['自制'],
    });
  }
}

/**
 * A menu is a line such as 'corn 3, tomato 2', which gives two foods with the prices 3 and 2. The
 * comma needs its space, since the space alone parts an id from its price.
 */
function readMenu(menu: string) {
  return menu.split(', ').map((entry) => {
    const [id = '', price] = entry.split(' ');
    return { food: needFood(id), price: Number(price) };
  });
}

function needFood(id: string) {
  const food = findFood(id);
  // An unknown id stops the fill here, with its name in the message, before a food without
  // nutrients can be stored.
  if (!food) throw new Error(`The food table lacks ${id}`);
  return food;
}

function noteOn(food: Food, random: Random) {
  const dish = nutrientsOf(food);
  // A note without a test fits any dish. One whose test returns false stays out, because ??
  // replaces only a missing result.
  const [note] = random.pick(FOOD_NOTES.filter(([, fits]) => fits?.(dish) ?? true));
  return note;
}

/**
 * The order of the spreads decides who wins. The caller's fields replace the defaults above them,
 * but tags, review status, history and dates come afterwards and can't be overridden. Tags of the
 * caller are kept and stand before the derived ones.
 */
function share(
  person: PersonalContext,
  random: Random,
  food: Food,
  fields: Partial<PublicFood> & Pick<PublicFood, 'type'>,
) {
  // Rounding up turns 0.3 into one day and 49.2 into 50. Any draw above 0 thus lands before today,
  // where even 19:25 is already past.
  const day = addDays(person.today(), -Math.ceil(random.between(0, DAYS_BACK)));
  const sharer = at(person, day, random.pick(['08:20', '12:35', '13:05', '18:10', '19:25']));
  const created_at = sharer.now.toISOString();
  const nutrients = nutrientsOf(food);
  const isCampus = fields.type === 'campus';
  const suitsDiet = nutrients.calories <= 420 && nutrients.fat <= 16;
  const image_path = `/pictures/${food.picture}`;
  return sharer.own(publicFoods).put({
    food_name: food.name,
    image_path,
    image_paths: [image_path],
    total_calories: nutrients.calories,
    total_protein: nutrients.protein,
    total_carbs: nutrients.carbs,
    total_fat: nutrients.fat,
    items: [
      {
        ...buildFoodRecordItemPayloadFromAnalyzeItem({
          name: food.name,
          estimatedWeightGrams: food.portion.grams,
          nutrients,
        }),
        matched_food_id: food.id,
        manual_portion_label: food.portion.label,
      },
    ],
    analysis_status: 'done',
    portion_description: food.portion.label,
    taste_rating: random.pick([3, 4, 4, 5, 5]),
    suitable_for_fat_loss: suitsDiet,
    ...fields,
    user_tags: [...(fields.user_tags ?? []), ...tagsOf(nutrients, isCampus, random)],
    review_status: 'approved',
    ...(isCampus && history(sharer, random)),
    price_collected_at: fields.price ? created_at : undefined,
    created_at,
  });
}

function tagsOf({ calories, protein, fat }: FoodNutrients, isCampus: boolean, random: Random) {
  // Stricter on fat than the flag for fat loss, which allows 16: a dish with 400 kcal and 12 fat
  // suits the diet but is not tagged as light.
  const isLight = calories <= 420 && fat <= 9;
  const tags = [protein >= 25 && '高蛋白', isLight && '清淡', isCampus && random.chance(0.2) && '招牌菜'];
  return tags.filter((tag) => tag !== false);
}

/** Some prices have been put right by others since. */
function history(sharer: PersonalContext, random: Random) {
  // Versions are an hour apart: the first has the time of sharing, the second is one hour later.
  const version = (result_version: number, fields: Partial<CampusFoodRevision>): CampusFoodRevision => ({
    id: `v${result_version}`,
    result_version,
    actor_type: 'user',
    created_at: new Date(sharer.now.getTime() + (result_version - 1) * 3_600_000).toISOString(),
    ...fields,
  });
  const revisions = [version(1, { action_type: 'create' })];
  if (random.chance(0.35)) {
    const changed_fields = ['price', 'price_collected_at'];
    // Put in front, so the newest revision is first. The verification date below is read from that
    // place, and the number of revisions doubles as the content version.
    revisions.unshift(version(2, { action_type: 'update', changed_fields, reason: '用户修正校园菜品信息' }));
  }
  return {
    revisions,
    content_version: revisions.length,
    last_verified_at: revisions[0]!.created_at,
  };
}

function judge(people: People, food: StoredFood, random: Random) {
  // Drawn once per food, so that some dishes please many people and others hardly anyone. At 0.6
  // each guest likes it with a chance of 60 percent and collects or comments with 20 percent each;
  // at 0.15 it is 15 and 5.
  const charm = random.between(0, 0.6);
  const target = targetOf(food);
  // The stored food keeps only the id of its sharer. The search finds somebody because the foods
  // were shared by these same people.
  const sharer = Object.values(people).find(({ user }) => user.id === food.user_id)!;
  for (const person of Object.values(people)) {
    if (person === sharer) continue;
    // A dish shared at 12:35 with 3 hours and 20 minutes drawn is judged at 15:55. Even 19:25 with
    // 3 hours and 50 minutes ends at 23:15.
    const guest = person.at(
      new Date(
        Date.parse(food.created_at) + random.pick(HOURS_LATER) * 3_600_000 + random.between(0, 50) * 60_000,
      ),
    );
    // A dish shared yesterday may draw 48 hours, which lies ahead, so that guest leaves no
    // reaction.
    if (guest.now > person.now) continue;
    if (random.chance(charm)) like(guest, target, food.food_name);
    if (random.chance(charm / 3)) collect(guest, target);
    if (!random.chance(charm / 3)) continue;
    const [rating, content] = random.pick(FOOD_REMARKS);
    const remark = addComment(guest, new Viewer(guest), target, { content, rating });
    const later = sharer.at(new Date(guest.now.getTime() + 25 * 60_000));
    // The sharer answers 25 minutes after the remark, in about 30 percent of the cases and only if
    // that moment has passed. The answer hangs on the remark through its id.
    if (later.now > sharer.now || !random.chance(0.3)) continue;
    const answer = { content: random.pick(FOOD_ANSWERS), parent_comment_id: remark.id };
    addComment(later, new Viewer(later), target, answer);
  }
}
