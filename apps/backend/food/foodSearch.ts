import { allFoods, type Food } from './foodTable';
import { inSimplified } from './simplifiedCharacters';

function piecesOf(text: string) {
  const characters = [...text];
  return new Set([...characters, ...characters.slice(1).map((next, index) => characters[index] + next)]);
}

const piecesOfNames = new Map<string, Set<string>>();

/**
 * Compares names of the food table with a text: the share of single characters and of neighbouring
 * pairs that they have in common, 0 to 1.
 */
export function likenessTo(text: string) {
  const wanted = piecesOf(text);
  return (name: string) => {
    const pieces = piecesOfNames.get(name) ?? piecesOf(name);
    piecesOfNames.set(name, pieces);
    let common = 0;
    for (const piece of pieces) if (wanted.has(piece)) common++;
    return (2 * common) / (pieces.size + wanted.size);
  };
}

function rankOfName(name: string, query: string, likeness: (name: string) => number) {
  if (name === query) return 100;
  const spare = name.length - query.length;
  // The last word of a Chinese name tells what it is.
  if (name.endsWith(query)) return 81 - spare;
  if (name.startsWith(query)) return 80 - spare;
  if (name.includes(query)) return 70 - spare;
  // Somebody typed more than the name: "妈妈做的红烧肉".
  if (name.length > 1 && query.includes(name)) return 50 + name.length;
  const alike = likeness(name);
  return alike >= 0.4 ? alike * 50 : 0;
}

/** How well a food answers a query; 0 when it doesn't. */
function rankOf(food: Food, query: string, words: string[], likeness: (name: string) => number) {
  const names = [food.name, ...food.otherNames, ...food.similarNames];
  const best = Math.max(
    rankOfName(food.name, query, likeness),
    ...food.otherNames.map((name) => rankOfName(name, query, likeness) - 3),
    ...food.similarNames.map((name) => rankOfName(name, query, likeness) - 6),
    words.length > 1 && names.some((name) => words.every((word) => name.includes(word)))
      ? 70 - food.name.length
      : 0,
  );
  // Of two equal answers the one that is eaten as it is comes first.
  return best > 0 && food.meals.length > 0 ? best + 2 : best;
}

/** Best answers first. Words apart from each other may stand anywhere in a food's name. */
export function searchFoods(text: string, limit = 20): Food[] {
  const words = inSimplified(text.trim().toLowerCase()).split(/\s+/).filter(Boolean);
  const query = words.join('');
  if (!query) return [];
  const likeness = likenessTo(query);
  return allFoods()
    .map((food) => ({ food, rank: rankOf(food, query, words, likeness) }))
    .filter(({ rank }) => rank > 0)
    .sort((a, b) => b.rank - a.rank)
    .slice(0, limit)
    .map(({ food }) => food);
}
