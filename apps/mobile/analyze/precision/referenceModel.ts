/*
 * Keeps the reference object in two shapes and converts between them: a form of typed texts for
 * the screen, and an object with numbers for the request. buildPrecisionReferenceObject goes from
 * form to request, and referenceFormOf goes back when an earlier round is continued.
 */
import type { PrecisionReferenceObject } from '@velmora/client';
import { numberIn } from '@velmora/domain';

type ReferenceShape = NonNullable<PrecisionReferenceObject['shape']>;

/** What lies beside the food and tells its size, as it is typed; lengths in millimetres. */
export interface ReferenceForm {
  presence: PrecisionReferenceObject['presence'];
  shape: ReferenceShape;
  name: string;
  length: string;
  width: string;
  diameter: string;
  note: string;
}

/**
 * The sizes are texts because the form holds what is typed.
 */
const card = { shape: 'rectangle', name: '标准卡片', length: '85.6', width: '53.98' } as const;

export const usualReference: ReferenceForm = { presence: 'present', ...card, diameter: '', note: '' };

export const referenceShapes: readonly { key: ReferenceShape; label: string }[] = [
  { key: 'rectangle', label: '标准卡片' },
  { key: 'circle', label: '圆形餐盘' },
  { key: 'custom', label: '自定义' },
];

/** A shape brings its usual name and size along; a custom one starts from what is there. */
export function shapeFields(shape: ReferenceShape, { diameter }: ReferenceForm): Partial<ReferenceForm> {
  // Writes the card's sizes over typed ones, whereas the circle below takes 240 just when its
  // diameter is empty.
  if (shape === 'rectangle') return card;
  return shape === 'circle' ? { shape, name: '圆形餐盘', diameter: diameter || '240' } : { shape };
}

/**
 * Zero, negative numbers and text without a number give undefined, so a result can be used as a
 * divisor.
 */
export const sizeIn = (text: string) => {
  const size = numberIn(text);
  return size !== undefined && size > 0 ? size : undefined;
};

export function buildPrecisionReferenceObject(form: ReferenceForm): PrecisionReferenceObject {
  // Once absent is chosen, name, sizes and note stay out of the request even if the form still
  // holds them.
  if (form.presence === 'absent') return { presence: 'absent' };
  return {
    presence: 'present',
    kind: form.name.trim() || card.name,
    shape: form.shape,
    dimensions_mm:
      form.shape === 'circle'
        ? { diameter: sizeIn(form.diameter) }
        : { length: sizeIn(form.length), width: sizeIn(form.width) },
    placement_note: form.note.trim() || undefined,
  };
}

/** The form as it was filled in for an earlier round. */
export function referenceFormOf(given?: PrecisionReferenceObject): ReferenceForm {
  if (!given) return usualReference;
  if (given.presence === 'absent') return { ...usualReference, presence: 'absent' };
  const { length, width, diameter } = given.dimensions_mm ?? {};
  // A shape that is missing or not in the list is shown as a rectangle. Measures that were not
  // given fall back to the card's, except the diameter, which stays empty.
  const shape = referenceShapes.find(({ key }) => key === given.shape)?.key ?? 'rectangle';
  return {
    presence: 'present',
    shape,
    name: given.kind?.trim() || card.name,
    length: String(length ?? card.length),
    width: String(width ?? card.width),
    diameter: String(diameter ?? ''),
    note: given.placement_note?.trim() ?? '',
  };
}
