import type { FoodRecordRoutes } from '@velmora/client';
import { withTrueNotes } from '../analysis/recordNotes';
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
    'POST /api/food-record/save': ({ body }, context) =>
      withTrueNotes(context, saveFoodRecord(context, body)),

    'GET /api/food-record/list': ({ query }, context) => ({
      records: recordsOfDay(context, optional(query.date, day) ?? context.today()),
    }),

    'GET /api/food-record/recommend-meal-type': ({ query }, context) => ({
      meal_type: recommendedMealType(context, optional(query.date, day) ?? context.today()),
    }),

    'GET /api/food-record/{recordId}': ({ params }, context) => ({
      record: context.own(stored).need(params.recordId),
    }),

    'PUT /api/food-record/{recordId}': ({ params: { recordId }, body }, context) => {
      const { items } = context.own(stored).need(recordId);
      return { record: withTrueNotes(context, updateFoodRecord(context, recordId, body), items) };
    },

    'DELETE /api/food-record/{recordId}': ({ params }, context) => deleteFoodRecord(context, params.recordId),
  },
};
