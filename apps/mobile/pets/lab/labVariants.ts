/*
 * Builds the list of looks the lab shows and decides which of them pass the filters. labVariants
 * gathers the companion's look, its candidates and generated samples; each goes through
 * makePetLabVariant, which fills gaps and derives style, strengths, risks, animal and mood.
 * Duplicates are then dropped. passes works on the finished variants, with archetypeMatch
 * supplying the archetype part. There is no randomness of its own: gaps are filled by position and
 * the rest goes by hashes and tables.
 */
import type { Pet, PetLook } from '@velmora/client';
import {
  derivePetAppearance,
  PET_ACCESSORIES,
  PET_COLORS,
  PET_PATTERNS,
  PET_SHAPES,
  stableHash,
} from '@velmora/domain/petLooks';
import {
  ARCHETYPES,
  LAB_MOODS,
  petAnimalLabel,
  petColorLabel,
  petPatternLabel,
  petShapeLabel,
} from './labLabels';

/** One look as the lab judges it. */
export interface PetLabVariant {
  /**
   * 'current' for the companion's look, the given id for a candidate, 'sample-…' for a sample. The
   * screen lets a look be chosen only if its id is among the candidates.
   */
  id: string;
  name?: string;
  color: string;
  shape: string;
  pattern: string;
  accessory: string;
  archetype?: string;
  /**
   * A given number is kept unchecked, so the range is up to whoever supplies it.
   */
  score: number;
  displayStyle: DisplayStyle;
  sourceLabel: string;
  strengths: string[];
  riskReasons: string[];
  animal: string;
  mood: string;
}

export type DisplayStyle = 'pretty' | 'quirky' | 'risky';

export const styleNames: Record<DisplayStyle, string> = {
  pretty: '高亲和',
  quirky: '有特色',
  risky: '需收敛',
};

type LookToJudge = PetLook & { id: string; name?: string; score?: number };

/** What a look leaves open is filled by the index, so that samples differ. */
export function makePetLabVariant(look: LookToJudge, index: number): PetLabVariant {
  const { id, name, archetype, match_reasons, pet_seed = '' } = look;
  // A missing score becomes 72 to 95, which is never risky; only a given score can fall below 68.
  // A given 0 is kept.
  const score = typeof look.score === 'number' ? look.score : 72 + ((index * 7) % 24);
  const displayStyle = score >= 88 ? 'pretty' : score >= 68 ? 'quirky' : 'risky';
  const shape = look.shape || at(PET_SHAPES, index);
  // Derived from the look as it was given, before the gaps in it are filled.
  const { animal } = derivePetAppearance(look);
  return {
    id,
    name,
    color: look.color || at(PET_COLORS, index),
    shape,
    pattern: look.pattern || at(PET_PATTERNS, index),
    accessory: look.accessory || at(PET_ACCESSORIES, index),
    archetype,
    score,
    displayStyle,
    sourceLabel: styleNames[displayStyle],
    strengths: match_reasons?.slice(0, 2) ?? [
      `${petColorLabel(look.color)}色更贴近当前伙伴气质`,
      `${petShapeLabel(shape)}和${petAnimalLabel(animal)}组合稳定`,
    ],
    riskReasons: displayStyle === 'risky' ? ['颜色或配饰需要收敛，避免太刺眼'] : [],
    animal,
    mood: at(LAB_MOODS, stableHash(`${pet_seed}:${name ?? ''}:mood`)),
  };
}

/**
 * Wraps around the table: index 9 in a table of four gives entry 1. The table must not be empty
 * and the index must be a whole number from 0 up, else the result is undefined in spite of the
 * type.
 */
const at = <T>(table: readonly T[], index: number) => table[index % table.length]!;

/** The companion's own look, those on offer, and a sample of every colour in every shape. */
export function labVariants(pet: Pet | undefined) {
  const { pet_seed, color, shape, pattern, accessory, archetype, match_reasons } = pet ?? {};
  const own = { pet_seed, color, shape, pattern, accessory, archetype, match_reasons };
  // Order decides twice: the first of two equal looks survives below, and the sample rows take the
  // first that fit. Candidates count from 10, so the first without a score gets 94.
  const variants = [
    ...(pet
      ? [makePetLabVariant({ id: 'current', ...own, name: pet.name || '当前伙伴', score: 90 }, 0)]
      : []),
    ...(pet?.selection_candidates ?? []).map((look, index) => makePetLabVariant(look, index + 10)),
    ...PET_COLORS.flatMap((sampleColor, row) =>
      PET_SHAPES.map((sampleShape, column) => {
        // Numbers the samples row by row: with four shapes, the third colour in the second shape
        // is 2 * 4 + 1 = 9.
        const n = row * PET_SHAPES.length + column;
        return sample(`${sampleColor}-${sampleShape}-${n}`, pet_seed || 'guest', sampleColor, sampleShape, n);
      }),
    ),
  ];
  // Two looks are the same if features, animal and name agree; id, score and archetype don't
  // count. A Map keeps the order of insertion, so the companion's look stays in front.
  const seen = new Map<string, PetLabVariant>();
  for (const variant of variants) {
    const key = [
      variant.color,
      variant.shape,
      variant.animal,
      variant.pattern,
      variant.accessory,
      variant.name,
    ];
    if (!seen.has(key.join('-'))) seen.set(key.join('-'), variant);
  }
  return [...seen.values()];
}

/**
 * Pattern and accessory start one and two places further on than n. Scores run 62, 69, 76, 83, 90
 * and start again, since n * 7 % 35 repeats every five; with five archetypes, each one therefore
 * always meets the same score.
 */
function sample(key: string, seed: string, color: string, shape: string, n: number) {
  const pattern = at(PET_PATTERNS, n + 1);
  return makePetLabVariant(
    {
      id: `sample-${key}`,
      pet_seed: `${seed}-${key}`,
      name: petColorLabel(color) + petShapeLabel(shape),
      color,
      shape,
      pattern,
      accessory: at(PET_ACCESSORIES, n + 2),
      archetype: at(ARCHETYPES, n).key,
      score: 62 + ((n * 7) % 35),
      match_reasons: [
        `${petColorLabel(color)}色让外观更有辨识度`,
        `${petPatternLabel(pattern)}适合做样本对照`,
      ],
    },
    n + 1,
  );
}

export const ALL = 'all';

/**
 * Apart from quality and archetype, each key must also be a field of PetLabVariant, as passes
 * compares the two by name. A feature added here is filtered without further code there.
 */
export const noFilters = {
  quality: ALL,
  archetype: ALL,
  color: ALL,
  shape: ALL,
  animal: ALL,
  pattern: ALL,
  accessory: ALL,
};
export type LabFilters = typeof noFilters;

const LEAST_MATCH = 6;

/** From 0 to 8; nothing while no archetype is chosen. */
export function archetypeMatch({ id, archetype }: PetLabVariant, wanted: string) {
  if (wanted === ALL) return undefined;
  // The remainder is 0 to 6, so a look of another archetype never reaches 8. It depends on the id
  // and the wanted archetype alone and thus stays the same between renders.
  return archetype === wanted ? 8 : stableHash(`${id}:${wanted}`) % 7;
}

/**
 * Every filter must agree. With no archetype chosen the match is undefined and is replaced by the
 * least that passes; otherwise 8 passes, and of the hashed values only 6.
 */
export const passes = (variant: PetLabVariant, { quality, archetype, ...features }: LabFilters) =>
  (quality === ALL || variant.displayStyle === quality) &&
  (archetypeMatch(variant, archetype) ?? LEAST_MATCH) >= LEAST_MATCH &&
  (Object.keys(features) as (keyof typeof features)[]).every(
    (feature) => features[feature] === ALL || variant[feature] === features[feature],
  );
