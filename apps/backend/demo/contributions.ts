import { standardFoods } from '../food/standardFoodReview';
import { reviews } from '../reviews/reviews';
import type { DemoPart } from './demoData';

/** What the demo account has proposed for the food table: one of each verdict, and one that waits for it. */
export const contributions: DemoPart = {
  name: 'contributions',
  begin({ me }) {
    const proposed = (daysAgo: number) => ({
      created_at: new Date(me.now.getTime() - daysAgo * 86_400_000).toISOString(),
      evidence_image_paths: [],
    });
    const foods = me.own(standardFoods);
    foods.put({
      ...proposed(21),
      canonical_name: '蒸芋头',
      kcal_per_100g: 81,
      protein_per_100g: 2.2,
      carbs_per_100g: 18.1,
      fat_per_100g: 0.2,
      source_text: '中国食物成分表',
      status: 'approved',
    });
    foods.put({
      ...proposed(9),
      canonical_name: '自制肉松',
      kcal_per_100g: 396,
      protein_per_100g: 54,
      carbs_per_100g: 7.7,
      fat_per_100g: 16,
      source_text: '自己称重估算',
      status: 'rejected',
      review_note: '来源无法核实，请补充营养标签或检测报告的照片。',
    });
    const waiting = foods.put({
      ...proposed(1),
      canonical_name: '卤鹌鹑蛋',
      kcal_per_100g: 168,
      protein_per_100g: 13.1,
      carbs_per_100g: 1.4,
      fat_per_100g: 12.2,
      source_text: '包装营养成分表',
      status: 'pending',
    });
    // Without a task that is due: it waits until a developer decides.
    me.own(reviews).put({
      kind: 'standard_food',
      subject_id: waiting.id,
      created_at: waiting.created_at,
    });
  },
};
