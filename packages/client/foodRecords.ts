/*
 * Saves, reads, changes and deletes food records, and builds the link under which a record is
 * shared. Meals entered by hand are first turned into a save request by the builders of
 * `manualFoodRecord`, then take the same path as any other save. The link is put together locally
 * from the share settings of `core`, without a request.
 */
import type {
  FoodRecord,
  FoodRecordDayList,
  FoodRecordSaveRequest,
} from '@velmora/domain/records/foodRecord';
import type { MealType, StoredMealType } from '@velmora/domain/records/mealType';
import type { ApiCore } from './core';
import {
  buildManualFoodRecordPayload,
  buildManualFoodRecordsPayload,
  type ManualFoodRecordInput,
  type SingleManualFoodInput,
} from './manualFoodRecord';
import { pathSegment, queryText } from './urls';
import { requiredText } from './values';

/**
 * Apart from `id` the fields of the record may be missing, so check them before use.
 */
export interface SavedFoodRecord extends Partial<FoodRecord> {
  id: string;
  /** The analysis had been recorded before; nothing was added. */
  already_saved?: boolean;
}

/** What an update leaves out stays as it is. */
export type FoodRecordChanges = Partial<
  Omit<FoodRecordSaveRequest, 'source_task_id' | 'entry_type' | 'meal_type'> & { meal_type: StoredMealType }
>;

export interface FoodRecordRoutes {
  'POST /api/food-record/save': { body: FoodRecordSaveRequest; answer: SavedFoodRecord };
  'GET /api/food-record/list': { query: { date?: string }; answer: FoodRecordDayList };
  'GET /api/food-record/{recordId}': { answer: { record: FoodRecord } };
  'PUT /api/food-record/{recordId}': { body: FoodRecordChanges; answer: { record: FoodRecord } };
  'DELETE /api/food-record/{recordId}': { answer: unknown };
  'GET /api/food-record/recommend-meal-type': {
    query: { date?: string };
    answer: { meal_type: MealType };
  };
}

export const foodRecordOperations = (core: ApiCore) => {
  // A local constant, so the manual saves below can call it without `this` and keep working when
  // the methods are copied into another object or passed around.
  const saveFoodRecord = (request: FoodRecordSaveRequest) =>
    core.send('POST /api/food-record/save', { body: request, timeoutMs: 15_000 });

  return {
    saveFoodRecord,

    // Being async turns an error thrown while the payload is built into a rejection, like a failed
    // request.
    async saveManualFoodRecords(input: ManualFoodRecordInput) {
      return saveFoodRecord(buildManualFoodRecordsPayload(input));
    },

    async saveManualFoodRecord(input: SingleManualFoodInput) {
      return saveFoodRecord(buildManualFoodRecordPayload(input));
    },

    getFoodRecordList: (date?: string) => core.send('GET /api/food-record/list', { query: { date } }),

    getFoodRecordById: (recordId: string) =>
      core.send('GET /api/food-record/{recordId}', { params: { recordId } }),

    updateFoodRecord: (recordId: string, changes: FoodRecordChanges) =>
      core.send('PUT /api/food-record/{recordId}', {
        params: { recordId },
        body: changes,
        timeoutMs: 15_000,
      }),

    async deleteFoodRecord(recordId: string) {
      // Awaited but not returned: callers learn of success or failure, not what the backend
      // answered.
      await core.send('DELETE /api/food-record/{recordId}', { params: { recordId } });
    },

    getRecommendedMealType: (date?: string) =>
      core.send('GET /api/food-record/recommend-meal-type', { query: { date: date?.trim() } }),

    /** The link to a record's public page. */
    buildFoodRecordShareUrl(recordId: string) {
      // Trimming comes before encoding, so ' a b/c ' becomes `a%20b%2Fc` and the slash cannot open
      // a further path segment. A blank id throws at once, as this method is not async.
      const id = pathSegment(requiredText(recordId, '缺少饮食记录 ID'));
      const [site] = core.shareBaseUrl.match(/^\w+:\/\/[^/]+/) ?? [core.shareBaseUrl];
      // With an empty `shareApiEnv` the link carries no query.
      return `${site}/share/food-record/${id}${queryText({ api_env: core.shareApiEnv })}`;
    },
  };
};
