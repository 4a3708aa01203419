/*
 * Turns the unchecked capture fields of a submission into typed ones, each of them optional.
 * Reference objects come in two forms: a single one, which may be declared absent, and a list of
 * named ones, each of which can apply to certain items. Both read their measurements through the
 * same helper, with different sides.
 */
import type {
  AnalysisReferenceObject,
  AnalyzeSubmitRequest,
  PrecisionOptions,
  PrecisionReferenceObject,
} from '@velmora/client';
import { numberIn } from '@velmora/domain';
import { flag, list, oneOf, optional, readFields, text, type Unchecked } from '../server/readers';

const short = (value: unknown) => text(value, '参考物说明过长，请精简后重试', 200);

/** What a precision capture tells beside its pictures. */
export const captureDetails = (body: Unchecked<AnalyzeSubmitRequest>) => ({
  capture_protocol: optional(body.capture_protocol, (value) =>
    oneOf(value, ['dual_angle_v1', 'video_keyframes_v1']),
  ),
  precision_options: optional(body.precision_options, (value) =>
    readFields<PrecisionOptions>(Object(value), { interactive: flag, separate: flag, web_search: flag }),
  ),
  reference_object: optional(body.reference_object, besideTheFood),
  reference_objects: optional(body.reference_objects, (value) => list(value, inThePicture, 20)),
  correction_root_task_id: optional(body.correction_root_task_id, (value) => text(value)),
});

function besideTheFood(value: unknown): PrecisionReferenceObject {
  // Object() makes an empty object of null or undefined, so reading a field can't throw and the
  // field readers decide what is accepted.
  const given = Object(value) as Record<string, unknown>;
  const presence = oneOf(given.presence, ['present', 'absent']);
  // Whatever else was sent about an absent object is dropped unread, so no shape is asked for.
  if (presence === 'absent') return { presence };
  return {
    presence,
    kind: optional(given.kind, short),
    shape: oneOf(given.shape, ['rectangle', 'circle', 'custom']),
    dimensions_mm: sizes(given.dimensions_mm, ['length', 'width', 'diameter']),
    placement_note: optional(given.placement_note, short),
  };
}

function inThePicture(value: unknown): AnalysisReferenceObject {
  const given = Object(value) as Record<string, unknown>;
  return {
    reference_type: oneOf(given.reference_type, ['preset', 'custom']),
    reference_name: short(given.reference_name),
    dimensions_mm: sizes(given.dimensions_mm, ['length', 'width', 'height']),
    placement_note: optional(given.placement_note, short),
    applies_to_items: optional(given.applies_to_items, (names) => list(names, short, 100)),
  };
}

/**
 * Keeps the sides asked for that have a size above 0 and leaves out the others without refusing
 * the request: a length of 85 with a width of 0 gives only the length. A diameter sent for an
 * object in the picture is ignored, as that caller doesn't ask for it.
 */
function sizes<Side extends string>(value: unknown, sides: Side[]) {
  const given = Object(value) as Record<Side, unknown>;
  const known = sides.map((side) => [side, numberIn(given[side])] as const);
  return Object.fromEntries(known.filter(([, size]) => size !== undefined && size > 0)) as {
    [Name in Side]?: number;
  };
}
