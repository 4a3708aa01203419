/*
 * Makes up the looks a pet can have and describes them as offers. A health profile leads to an
 * archetype, the archetype to a taste, and the taste decides which colours, shapes and accessories
 * come first in otherwise random lists. A look keeps its archetype, so that its score can be
 * worked out later from the look alone. The animal isn't stored: it is derived from the seed
 * whenever it is needed.
 */
import type { HealthProfile, PetAppearanceCandidate, PetLook } from '@velmora/client';
import {
  derivePetAppearance,
  PET_ACCESSORIES,
  PET_ANIMALS,
  PET_COLORS,
  PET_PATTERNS,
  PET_SHAPES,
} from '@velmora/domain/petLooks';
import type { Conditions } from '../body/conditions';
import type { Random } from '../server/random';

interface Taste {
  reason: string;
  colors: string[];
  shapes: string[];
  accessories: string[];
}

/** What suits people, by what their health profile says of them. */
const TASTES: Record<string, Taste> = {
  protein_guardian: {
    reason: '你想增肌，它会认真守着蛋白质',
    colors: ['matcha', 'aqua', 'sunny'],
    shapes: ['puff', 'round'],
    accessories: ['scarf', 'sprout'],
  },
  light_lifestyle: {
    reason: '你想减脂，它陪你轻盈一点',
    colors: ['mint', 'cream', 'peach'],
    shapes: ['bean', 'round'],
    accessories: ['leaf', 'sprout'],
  },
  energetic_buddy: {
    reason: '你经常运动，它也元气满满',
    colors: ['sunny', 'aqua', 'mint'],
    shapes: ['puff', 'bean'],
    accessories: ['sprout', 'star'],
  },
  gentle_healer: {
    reason: '你的身体需要照顾，它会温柔守护',
    colors: ['cream', 'peach', 'mint'],
    shapes: ['round', 'puff'],
    accessories: ['leaf', 'halo'],
  },
  steady_caregiver: {
    reason: '你的节奏很稳，它稳稳地陪着你',
    colors: ['mint', 'aqua', 'cream'],
    shapes: ['round', 'puff'],
    accessories: ['leaf', 'sprout'],
  },
};

/**
 * The first match wins: a weight goal outranks activity, and activity outranks the need for care.
 * Somebody very active who wants to lose fat gets light_lifestyle.
 */
export function archetypeOf({ activity_level }: HealthProfile, { weightGoal, avoids, unknown }: Conditions) {
  if (weightGoal === 'muscle_gain') return 'protein_guardian';
  if (weightGoal === 'fat_loss') return 'light_lifestyle';
  if (activity_level === 'active' || activity_level === 'very_active') return 'energetic_buddy';
  // Nearly every illness forbids drinking, and no diet does.
  const needsCare = unknown.length > 0 || avoids.some(({ food }) => food === 'drinks');
  return needsCare ? 'gentle_healer' : 'steady_caregiver';
}

/** Looks that differ from each other in everything. For an archetype they begin with what suits it. */
export function newLooks(count: number, random: Random, archetype?: string): PetLook[] {
  const taste = archetype ? TASTES[archetype] : undefined;
  // A favourite's place is lowered by 1, so a draw of 0.7 becomes -0.3 and comes before another
  // value's 0.1. Among themselves, favourites and the rest stay in random order.
  const shuffled = <T>(list: readonly T[], favourites: string[] = []) =>
    list
      .map((value) => ({ value, place: random.between(0, 1) - (favourites.includes(String(value)) ? 1 : 0) }))
      .sort((one, other) => one.place - other.place)
      .map(({ value }) => value);
  const colors = shuffled(PET_COLORS, taste?.colors);
  const shapes = shuffled(PET_SHAPES, taste?.shapes);
  const patterns = shuffled(PET_PATTERNS);
  const accessories = shuffled(PET_ACCESSORIES, taste?.accessories);
  const animals = shuffled(PET_ANIMALS);
  // Look number n takes the nth value of each list, which is why no two share one; count must not
  // exceed the shortest list. With two favourite shapes and accessories, a third look can match
  // the taste in colour only.
  return Array.from({ length: count }, (_, at) => ({
    pet_seed: seedOf(animals[at]!, random),
    color: colors[at],
    shape: shapes[at],
    pattern: patterns[at],
    accessory: accessories[at],
    ...(taste && { archetype, match_reasons: [taste.reason] }),
  }));
}

/** The app tells the animal by the seed. */
function seedOf(animal: string, random: Random) {
  // Draws 32-bit seeds until one yields the wanted animal. The animal must be one that
  // derivePetAppearance can return, or the loop never ends.
  let pet_seed;
  do pet_seed = Math.floor(random.between(0, 2 ** 32)).toString(16);
  while (derivePetAppearance({ pet_seed }).animal !== animal);
  return pet_seed;
}

const NAMES: Record<string, string> = {
  cat: '喵喵',
  bunny: '兔兔',
  bear: '熊熊',
  fox: '狐狐',
  hamster: '仓仓',
};

const STYLES: Record<string, PetAppearanceCandidate['style']> = {
  'pattern-0': 'stable',
  'pattern-1': 'quirky',
  'pattern-2': 'pretty',
  'pattern-3': 'pretty',
  'pattern-4': 'quirky',
};

/** How a look is offered. What suits somebody can only be counted once they have said who they are. */
export function asCandidate(look: PetLook): PetAppearanceCandidate {
  const { animal } = derivePetAppearance(look);
  const taste = TASTES[look.archetype ?? ''];
  const suits =
    taste &&
    [
      taste.colors.includes(look.color ?? ''),
      taste.shapes.includes(look.shape ?? ''),
      taste.accessories.includes(look.accessory ?? ''),
    ].filter(Boolean).length;
  // The seed doubles as the id by which an offer is chosen. Three matches score 96, one scores 76
  // and none still 66; without a taste there is no score at all.
  return {
    ...look,
    id: look.pet_seed!,
    name: NAMES[animal],
    style: STYLES[look.pattern ?? ''],
    ...(suits !== undefined && { score: 66 + suits * 10 }),
  };
}
