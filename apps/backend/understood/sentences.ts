/*
 * Has the backend read what people write about meals, photos, exercise and stored food, and
 * compares the outcome with what each line expects. The kind picks one of the readers, and each of
 * them brings its answer into the same shape, so that a single check and a single wording serve
 * them all. One person and one uploaded picture are shared by all lines of a kind.
 */
import type { AnalysisTask, AnalyzeSubmitRequest } from '@velmora/client';
import { daysBetween } from '@velmora/domain';
import { correctionItems } from '../testing/correctionItems';
import type { TestBackend } from '../testing/testBackend';

/**
 * Both ends count as within.
 */
type Range = [least: number, most: number];

/** What somebody writes, and what is to be understood of it. */
interface Sentence {
  /** The foods in the photo that it is about. */
  seen?: string;
  text: string;
  /** Foods by any of their names, and their grams; of those that expire, the days they keep. */
  has?: [names: string, ...Range][];
  not?: string[];
  energy?: Range;
  minutes?: Range;
}

/**
 * The amount is in grams for meals, notes and corrections, and in days for expiry. Energy and
 * minutes stay undefined where a reader has none to give.
 */
interface Understood {
  foods: { name: string; amount: number }[];
  energy?: number;
  minutes?: number;
}

const TODAY = '2026-05-20';

/** A name that still has the words around it, such as "整了盘地三鲜", or a picture. */
const UNCLEAN = /[我了]|自己|馋|晌午|^[碗盘瓶]|里$|\p{Extended_Pictographic}/u;

/** Somebody who writes what they ate, did or keep. */
export async function sentences(backend: TestBackend, kind: string) {
  const me = await backend.person();
  const { imageUrl } = await me.uploadAnalyzeImageFile({ fileUri: 'lunch' });

  // Tasks are finished through the backend's dev route and then fetched again, because submitting
  // hands back no more than an id here.
  async function finished(task_id: string) {
    await backend.dev('POST /dev/analysis/finish', { task_id });
    return me.getAnalyzeTask(task_id);
  }

  async function analysed(more: Partial<AnalyzeSubmitRequest>) {
    const { task_id } = await me.submitAnalyzeTask({ image_url: imageUrl, meal_type: 'lunch', ...more });
    return finished(task_id);
  }

  // The keys are the kinds that the caller passes in, and an unknown kind fails at the first line
  // that is read.
  const readers: Record<string, (text: string, seen: string) => Promise<Understood>> = {
    async meal(text) {
      const { task_id } = await me.submitTextTask({ text, mealType: 'lunch' });
      return foodsOf(await finished(task_id));
    },
    // Foods that are planned would replace the note; the food table's own pictures are known.
    async note(text, seen) {
      // Each food in the list, parted by a comma and a space, is looked up for its best single
      // hit. A food that isn't found, or has no picture, makes the line fail with an exception and
      // not with a fault.
      const found = await Promise.all(seen.split(', ').map((food) => me.searchManualFood(food, 1)));
      const image_urls = found.map(({ results = [] }) => results[0]!.image_path!);
      return foodsOf(await analysed({ image_url: image_urls[0], image_urls, additionalContext: text }));
    },
    // Takes two analyses. The first is made to see the given foods and must be finished before the
    // second, which sends its result, its id and its items back along with the correction.
    async correction(text, seen) {
      await backend.dev('POST /dev/analysis/next', { foods: seen });
      const first = await analysed({});
      return foodsOf(
        await analysed({
          previousResult: first.result,
          additionalContext: text,
          correction_source_task_id: first.id,
          correctionItems: correctionItems(first),
        }),
      );
    },
    async exercise(text) {
      const { task_id } = await me.createExerciseLog({ exerciseDesc: text, date: TODAY });
      await finished(task_id!);
      const { logs = [] } = await me.getExerciseLogs({ date: TODAY });
      // Earlier lines leave their exercise on the same day, so the entry is found by its exact
      // text. If none matches, minutes and energy are undefined, and any range expected for them
      // becomes a fault.
      const log = logs.find(({ exercise_desc }) => exercise_desc === text);
      return { foods: [], minutes: log?.duration_min, energy: log?.calories_burned };
    },
    async expiry(text) {
      const { items = [] } = await me.recognizeFoodExpiryItems([imageUrl], text);
      const foods = items.map(({ food_name = '', expire_date, suggested_days = 0 }) => ({
        name: food_name,
        amount: expire_date ? daysBetween(TODAY, expire_date) : suggested_days,
      }));
      return { foods };
    },
  };

  return async (line: string) => {
    const sentence: Sentence = JSON.parse(line);
    const { text, seen = '' } = sentence;
    const understood = await readers[kind]!(text, seen);
    const about = seen ? `${text} (${seen})` : text;
    return { about, said: told(understood), faults: faultsOf(sentence, understood) };
  };
}

/**
 * A task without a result gives no foods and an energy of 0, and an item without calories adds
 * nothing to the sum.
 */
const foodsOf = ({ result }: AnalysisTask): Understood => {
  const items = result?.items ?? [];
  return {
    foods: items.map(({ name = '', estimatedWeightGrams = 0 }) => ({ name, amount: estimatedWeightGrams })),
    energy: Math.round(items.reduce((sum, { nutrients }) => sum + (nutrients?.calories ?? 0), 0)),
  };
};

const isWithin = (value: number | undefined, [least, most]: Range) =>
  value !== undefined && value >= least && value <= most;

function faultsOf({ has = [], not = [], energy, minutes }: Sentence, understood: Understood) {
  const { foods } = understood;
  // Names are alternatives parted by a bar, and a part of the food's name is enough: "米饭|面" finds
  // both 白米饭 and 牛肉面.
  const amounts = (names: string) =>
    foods
      .filter(({ name }) => names.split('|').some((part) => name.includes(part)))
      .map(({ amount }) => amount);
  const faults: string[] = [];
  for (const [names, ...range] of has) {
    const found = amounts(names);
    // The range may fit the sum or any single food. With 100 to 200 expected, two finds of 80 pass
    // through their sum of 160, and finds of 150 and 90 pass through the 150 although they make
    // 240.
    const all = found.reduce((sum, amount) => sum + amount, 0);
    if (!found.length) faults.push(`no ${names}`);
    else if (![all, ...found].some((amount) => isWithin(amount, range))) {
      faults.push(`${names} ${all}, not ${range.join('–')}`);
    }
  }
  for (const name of not) if (amounts(name).length) faults.push(`${name} shouldn't be there`);
  for (const { name } of foods) if (UNCLEAN.test(name)) faults.push(`“${name}” is no name`);
  // A range that is expected but has no value to go with it counts as a fault, since isWithin
  // refuses undefined.
  if (minutes && !isWithin(understood.minutes, minutes)) faults.push(`not ${minutes.join('–')} min`);
  if (energy && !isWithin(understood.energy, energy)) faults.push(`not ${energy.join('–')} kcal`);
  return faults;
}

const told = ({ foods, minutes, energy }: Understood) =>
  [
    ...foods.map(({ name, amount }) => `${name} ${amount}`),
    ...(minutes === undefined ? [] : [`${minutes} min`]),
    ...(energy === undefined ? [] : [`${energy} kcal`]),
  ].join('、');
