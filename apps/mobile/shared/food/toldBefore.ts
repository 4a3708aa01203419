import type { AnalysisTask, PrecisionReferenceObject } from '@velmora/client';
import { ACTIVITY_TIMINGS, type ActivityTiming } from './mealContext';

/** What a person has told for a strict look at a meal, beside the pictures. */
export interface ToldBefore {
  reference?: PrecisionReferenceObject;
  note?: string;
  activityTiming?: ActivityTiming;
}

/** The next round begins with it. */
export function toldBefore({ payload = {} }: AnalysisTask): ToldBefore {
  const timing = payload.activity_timing || payload.activityTiming;
  return {
    reference: payload.reference_object,
    note: payload.additional_context || payload.additionalContext,
    activityTiming: ACTIVITY_TIMINGS.find(({ value }) => value === timing)?.value,
  };
}
