/**
 * Derives a pet's look from its record and a seed. Recorded features are taken as they are; the
 * others are picked by hashing the seed with the field's name, so nothing has to be stored for a
 * look to stay the same. The order and length of these tables are part of that result: adding or
 * moving an entry can change existing pets.
 */
export const PET_COLORS = ['mint', 'berry', 'sunny', 'aqua', 'grape', 'peach', 'cream', 'matcha'] as const;
export const PET_SHAPES = ['round', 'bean', 'puff', 'drop'] as const;
export const PET_ANIMALS = ['cat', 'bunny', 'bear', 'fox', 'hamster'] as const;
export const PET_PATTERNS = ['pattern-0', 'pattern-1', 'pattern-2', 'pattern-3', 'pattern-4'] as const;
export const PET_ACCESSORIES = ['leaf', 'sprout', 'scarf', 'drop', 'star', 'cap', 'bow', 'halo'] as const;

interface PetFeatures {
  pet_seed?: string | null;
  name?: string | null;
  color?: string | null;
  shape?: string | null;
  pattern?: string | null;
  accessory?: string | null;
}

/** What a pet's record leaves open follows from its seed, as the animal always does. */
export function derivePetAppearance(pet?: PetFeatures | null, fallbackSeed = 'guest') {
  const seed = pet?.pet_seed || pet?.name || fallbackSeed;
  // The field's name is hashed too, so that the picks don't all rest on one number. The remainder
  // is below the table's length, so an entry is found.
  const pick = (field: string, table: readonly string[]) =>
    table[stableHash(`${seed}:${field}`) % table.length]!;
  return {
    seed,
    color: pet?.color || pick('color', PET_COLORS),
    shape: pet?.shape || pick('shape', PET_SHAPES),
    animal: pick('animal', PET_ANIMALS),
    pattern: pet?.pattern || pick('pattern', PET_PATTERNS),
    accessory: pet?.accessory || pick('accessory', PET_ACCESSORIES),
  };
}

/** The same number for the same text on every device. */
export function stableHash(text: string) {
  let hash = 0;
  // `Math.imul` multiplies in 32 bits without losing low digits, and `>>> 0` keeps the hash from
  // going negative, which would spoil the remainder used as an index. 'ab' gives 97 × 31 + 98 =
  // 3105.
  for (let at = 0; at < text.length; at++) hash = (Math.imul(hash, 31) + text.charCodeAt(at)) >>> 0;
  return hash;
}
