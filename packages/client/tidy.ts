import { numberIn, timeInChina } from '@velmora/domain';

/** How the names of figures end. The test holds them against all records. */
const FIGURES = `_100g _days _g ^amount awarded base_version bmr breakfast burned bytes calorie calories carbs change
confidence content_version count current deficit delta diameter dinner events exp expire fat fiber focuses grams height
hour index intake kcal km ^lat latitude length level limit ^lng longitude lunch max mcg mg min minutes ml ms offset order
page per_day points price progress protein rank rate rating ratio recognizing record result_version reward score seconds
servings snack step sugar target tdee today total value weight width`;

const isFigure = new RegExp(`(${FIGURES.split(/\s/).join('|')})$`, 'i');
/** All but a food's `itemId`: a correction sends it back as it came. */
const isId = /(^|_)id$|^(?!itemId$).*Id$/;
const isTime = /(_at|At|time|Time)$/;

/** Lists whose texts are shown or sent back as they were written, be they numbers or not: '5.60'. */
const areWritten = /^(indicators|options)$/;

/**
 * An answer as screens read it. The backend may leave out or null whatever isn't needed, even the whole
 * answer, and may send ids as numbers, figures as texts and times in milliseconds.
 */
export function tidy(answer: unknown, within = ''): unknown {
  if (answer === null) return {};
  if (Array.isArray(answer))
    return answer.filter((entry) => entry !== null).map((entry) => tidy(entry, within));
  if (typeof answer !== 'object') return answer;
  const fields = Object.entries(answer).map(([name, value]) => {
    if (typeof value === 'object' && value) return [name, tidy(value, name)];
    return [name, areWritten.test(within) ? (value ?? undefined) : tidyValue(name, value)];
  });
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

function tidyValue(name: string, value: unknown) {
  if (typeof value === 'number' && isId.test(name)) return String(value);
  if (typeof value === 'number' && isTime.test(name)) return timeInChina(value);
  const told = typeof value === 'string' ? tidyText(name, value) : value;
  // A favourite meal counts none of a food whose share is null, and all of one that has no share.
  return told ?? (name === 'ratio' ? null : undefined);
}

function tidyText(name: string, text: string) {
  const figure = numberIn(text);
  const isWords = figure === undefined && text.trim() !== '';
  return isWords || !isFigure.test(name) ? text : figure;
}
