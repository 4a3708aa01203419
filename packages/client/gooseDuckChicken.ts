/*
 * Sends a picture of a leg to the backend for a verdict and turns the loosely formed answer into a
 * complete result. The operation checks its input, waits for `core.send` and hands what comes back
 * to `readClassification`, which gives each field a usable value. LABELS feeds both the accepted
 * species and the fallback labels, so a key added there changes what is recognised.
 */
import { clamp, normalizeNumber } from '@velmora/domain';
import type { ApiCore } from './core';
import { filledTexts, optionalText, requiredText } from './values';

const LABELS = { goose: '鹅腿', duck: '鸭腿', chicken: '鸡腿', unknown: '不确定' };

const SPECIES = Object.keys(LABELS) as (keyof typeof LABELS)[];

/** Whose leg is on the plate. */
export interface GooseDuckChickenResult {
  species: (typeof SPECIES)[number];
  label: string;
  /** 0 to 1. */
  confidence: number;
  reason: string;
  evidence: string[];
}

export interface GooseDuckChickenRoutes {
  'POST /api/analyze/goose-duck-chicken': {
    body: { image_url: string; additional_context?: string };
    answer: Partial<GooseDuckChickenResult>;
  };
}

export const gooseDuckChickenOperations = (core: ApiCore) => ({
  async classifyGooseDuckChicken(input: { imageUrl: string; additionalContext?: string }) {
    const answer = await core.send('POST /api/analyze/goose-duck-chicken', {
      body: {
        image_url: requiredText(input.imageUrl, '请先上传一张图片'),
        additional_context: optionalText(input.additionalContext),
      },
      timeoutMs: 30_000,
    });
    return readClassification(answer);
  },
});

/** The words come from a model, which doesn't always keep to the form. */
function readClassification(answer: Record<string, unknown>): GooseDuckChickenResult {
  // Null and undefined become '' here; plain `String` would turn them into the words "null" and
  // "undefined".
  const text = (value: unknown) => String(value ?? '').trim();
  const named = text(answer.species).toLowerCase();
  // The match is exact after trimming and lower-casing: ' Duck ' gives 'duck', while 'duck leg'
  // gives 'unknown'.
  const species = SPECIES.find((known) => known === named) ?? 'unknown';
  // A label in the answer goes before the one in LABELS. Blank evidence is dropped before the cut
  // to five, so it takes no place.
  return {
    species,
    label: text(answer.label) || LABELS[species],
    confidence: clamp(normalizeNumber(answer.confidence), 0, 1),
    reason: text(answer.reason),
    evidence: Array.isArray(answer.evidence) ? filledTexts(answer.evidence.map(text)).slice(0, 5) : [],
  };
}
