import type { ApiCore } from './core';
import {
  buildManualFoodRecordPayload,
  buildManualFoodRecordsPayload,
  type ManualFoodRecordInput,
  type SingleManualFoodInput,
} from './manualFoodRecord';
import type { FoodRecord, FoodRecordDayList, FoodRecordSaveRequest } from './records/foodRecord';
import type { MealType, StoredMealType } from './records/mealType';
import { pathSegment } from './urls';
import { requiredText } from './values';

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
  const saveFoodRecord = (request: FoodRecordSaveRequest) =>
    core.send('POST /api/food-record/save', { body: request, timeoutMs: 15_000 });

  return {
    saveFoodRecord,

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
      await core.send('DELETE /api/food-record/{recordId}', { params: { recordId } });
    },

    getRecommendedMealType: (date?: string) =>
      core.send('GET /api/food-record/recommend-meal-type', { query: { date: date?.trim() } }),

    /** The link to a record's public page, which asks the backend named by `api_env`. */
    buildFoodRecordShareUrl(recordId: string) {
      const id = pathSegment(requiredText(recordId, '缺少饮食记录 ID'));
      const [site] = core.shareBaseUrl.match(/^\w+:\/\/[^/]+/) ?? [core.shareBaseUrl];
      const environment = apiEnvironment(core.baseUrl);
      return `${site}/share/food-record/${id}${environment && `?api_env=${environment}`}`;
    },
  };
};

function apiEnvironment(baseUrl: string) {
  const [, host = ''] = baseUrl.toLowerCase().match(/^\w+:\/\/([^/:]+)/) ?? [];
  if (host === 'api-dev.velmora.example') return 'dev';
  return ['localhost', '127.0.0.1', '10.0.2.2'].includes(host) ? 'local' : '';
}
