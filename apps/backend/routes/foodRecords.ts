import type { FoodRecordRoutes } from '@velmora/client';
import {
  deleteFoodRecord,
  foodRecords as stored,
  recommendedMealType,
  recordsOfDay,
  saveFoodRecord,
  updateFoodRecord,
} from '../records/foodRecords';
import type { Family } from '../server/family';
import { day, optional } from '../server/readers';

export const foodRecords: Family<FoodRecordRoutes> = {
  routes: {
    'POST /api/food-record/save': ({ body }, context) => saveFoodRecord(context, body),

    'GET /api/food-record/list': ({ query }, context) => ({
      records: recordsOfDay(context, optional(query.date, day) ?? context.today()),
    }),

    'GET /api/food-record/recommend-meal-type': ({ query }, context) => ({
      meal_type: recommendedMealType(context, optional(query.date, day) ?? context.today()),
    }),

    'GET /api/food-record/{recordId}': ({ params }, context) => ({
      record: context.own(stored).need(params.recordId),
    }),

    'PUT /api/food-record/{recordId}': ({ params, body }, context) => ({
      record: updateFoodRecord(context, params.recordId, body),
    }),

    'DELETE /api/food-record/{recordId}': ({ params }, context) => deleteFoodRecord(context, params.recordId),
  },
};
