/*
 * Holds the preset reference objects and turns loose input, from an earlier task or from the form,
 * into well-formed ones. Both ways share sizesIn, but they differ in strictness: an object read
 * from a task may come without sizes, while a typed one needs at least one.
 */
import type { AnalysisReferenceObject, AnalysisTask } from '@velmora/client';
import { numberIn } from '@velmora/domain';
import { textIn } from '../resultModel';

/** Objects that most people have at hand. */
export const referencePresets: AnalysisReferenceObject[] = [
  {
    reference_type: 'preset',
    reference_name: '银行卡',
    dimensions_mm: { length: 85.6, width: 54, height: 0.76 },
  },
  {
    reference_type: 'preset',
    reference_name: '一元硬币',
    dimensions_mm: { length: 25, width: 25, height: 1.85 },
  },
];

const SIDES = ['length', 'width', 'height'] as const;

/** Those that were told with earlier rounds; what can't be read is left out. */
export function referencesOfTask({ payload, result }: AnalysisTask): AnalysisReferenceObject[] {
  // The result is consulted only when the payload has null or nothing here; an empty list in the
  // payload counts as an answer.
  const given: unknown = payload?.reference_objects ?? result?.reference_objects;
  return (Array.isArray(given) ? given : []).flatMap((entry) => {
    // Object(null) is an empty object, so a null entry yields undefined fields instead of
    // throwing, and the check of the name then drops it.
    const { reference_type, reference_name, dimensions_mm, placement_note, applies_to_items } = Object(
      entry,
    ) as Partial<AnalysisReferenceObject>;
    const name = textIn(reference_name);
    if (!name || (reference_type !== 'custom' && reference_type !== 'preset')) return [];
    // Entries that aren't words are left out one by one; if none remain, the field becomes
    // undefined below.
    const foods = Array.isArray(applies_to_items)
      ? applies_to_items.flatMap((food) => textIn(food) ?? [])
      : [];
    return {
      reference_type,
      reference_name: name,
      dimensions_mm: dimensions_mm ? sizesIn(dimensions_mm) : undefined,
      placement_note: textIn(placement_note),
      applies_to_items: foods.length ? foods : undefined,
    };
  });
}

function sizesIn(given: { [Side in (typeof SIDES)[number]]?: unknown }) {
  const sizes = SIDES.map((side) => [side, numberIn(given[side])] as const);
  // A size that can't be read or isn't above zero loses its key: length '0' with width '7.5' gives
  // { width: 7.5 }.
  return Object.fromEntries(sizes.filter(([, size]) => size !== undefined && size > 0));
}

/**
 * For a name that is already there the same array comes back, so React sees an unchanged state.
 */
export const withReference = (known: AnalysisReferenceObject[], added: AnalysisReferenceObject) =>
  known.some(({ reference_name }) => reference_name === added.reference_name) ? known : [...known, added];

/** As it is typed. */
export const newReference = { name: '', length: '', width: '', height: '', note: '' };

/** Without a name and one size it tells nothing. */
export function customReference({
  name,
  note,
  ...sizes
}: typeof newReference): AnalysisReferenceObject | undefined {
  const dimensions_mm = sizesIn(sizes);
  if (!name.trim() || !Object.keys(dimensions_mm).length) return undefined;
  return {
    reference_type: 'custom',
    reference_name: name.trim(),
    dimensions_mm,
    placement_note: note.trim() || undefined,
  };
}
