/*
 * Derives what the page of a post shows from its entry: pictures, title, body, tag and nutrition.
 * The functions lean on each other so that nothing is told twice: postBody compares its words with
 * the title, and wordsOf asks postNutrition whether the reasoning of an exercise is already shown
 * there. Missing or blank texts come out as undefined, so a caller can leave that part away.
 */
import { normalizeNumber, toTenth, toWhole } from '@velmora/domain';
import { photosOf } from '../../shared/photos/photosOf';
import type { FeedEntry } from '../feedEntry';
import { feedTag, feedTitle } from '../feedTexts';

const MOST_PICTURES = 9;

export const postPictures = ({ record }: FeedEntry) => photosOf(record).slice(0, MOST_PICTURES);

export function communityDetailTitle(post: FeedEntry) {
  const title = feedTitle(post);
  return post.target_type === 'exercise_log' ? withoutRepeats(title) : title;
}

/** An exercise may be told twice: by whoever did it and by what the analysis made of it. */
function withoutRepeats(told: string) {
  // The shortest run of two or more characters that fills the whole text by repetition is kept:
  // '跑步30分钟跑步30分钟' gives '跑步30分钟'. Without a match the text stays as told.
  const [, text = told] = /^(.{2,}?)(?:\s*\1)+$/.exec(told) ?? [];
  const pieces = text
    .split(/[，,。；;\n]+/)
    .map((piece) => piece.trim())
    .filter(Boolean);
  // With one piece the text is returned untouched, so its own punctuation survives; several are
  // joined anew, each once, in the order of their first mention.
  return pieces.length > 1 ? [...new Set(pieces)].join('，') : text;
}

export function postBody(post: FeedEntry) {
  const body = wordsOf(post)?.trim();
  return body && body !== communityDetailTitle(post) ? body : undefined;
}

function wordsOf(post: FeedEntry) {
  const { target_type, record } = post;
  if (target_type === 'circle_post') return record.body;
  if (target_type !== 'exercise_log') return record.insight;
  // Beside the energy it stands already.
  return postNutrition(post) ? undefined : record.ai_reasoning;
}

export function postTag(post: FeedEntry) {
  const { school, canteen } = post.record;
  const place = [school, canteen].map((part) => part?.trim()).filter(Boolean);
  // A dish with neither school nor canteen has an empty place, which falls through to the general
  // tag.
  return (post.target_type === 'campus_food' && place.join(' · ')) || feedTag(post)?.trim();
}

/** What is known of its energy and nutrients; nothing when that is nothing. */
export function postNutrition({ target_type, record }: FeedEntry) {
  const amount = (key: Amount) => normalizeNumber(record[key]);
  // One amount above zero is enough for the card, whichever it is.
  if (!AMOUNTS.some((key) => amount(key) > 0)) return undefined;
  if (target_type === 'exercise_log') {
    const minutes = toWhole(record.duration_min);
    // Burned calories of 0 count as unknown, and the total stands in for them.
    return {
      calories: Math.round(amount('calories_burned') || amount('total_calories')),
      unit: 'kcal 消耗',
      parts: [
        minutes ? `${minutes} 分钟` : '',
        record.ai_reasoning?.trim() || 'AI 已根据运动内容估算消耗',
      ].filter(Boolean),
    };
  }
  const [protein, carbs, fat] = [amount('total_protein'), amount('total_carbs'), amount('total_fat')];
  // These are rounded before they are filtered, so 0.4 mg of sodium becomes 0 and is left out
  // instead of being shown as '0mg'.
  const more = [
    ['膳食纤维', toTenth(amount('fiber')), 'g'],
    ['糖分', toTenth(amount('sugar')), 'g'],
    ['钠', Math.round(amount('sodium_mg')), 'mg'],
    ['重量', Math.round(amount('total_weight_grams')), 'g'],
  ] as const;
  return {
    calories: Math.round(amount('total_calories')),
    unit: 'kcal',
    parts: [
      `蛋白质 ${Math.round(protein)}g`,
      `碳水 ${Math.round(carbs)}g`,
      `脂肪 ${Math.round(fat)}g`,
      ...more.filter(([, known]) => known > 0).map(([label, known, unit]) => `${label} ${known}${unit}`),
    ],
    split: { protein, carbs, fat },
  };
}

/**
 * An amount that postNutrition is to read has to be listed here: the type Amount is made from this
 * list, and the list also decides whether there is a card at all.
 */
const AMOUNTS = [
  'total_calories',
  'calories_burned',
  'total_protein',
  'total_carbs',
  'total_fat',
  'fiber',
  'sugar',
  'sodium_mg',
  'total_weight_grams',
] as const satisfies (keyof FeedEntry['record'])[];
type Amount = (typeof AMOUNTS)[number];
