/*
 * Makes finished analysis tasks with fixed contents, one for a photo and one for a meal in words.
 * Both are functions, so each call gets a fresh id and time. The totals are written out and not
 * summed, so they must be changed along with the foods: in the photo sample 320 + 240 gives 560
 * calories, and 260 + 160 gives 420 grams.
 */
import type { AnalysisTask } from '@velmora/client';
import { API_BASE_URL } from '../../shared/config';

export const demoFoodImageUrl = `${API_BASE_URL}/pictures/chicken-breast.webp`;

/** A food of a sample, as a finished analysis lists it. */
const food = (name: string, grams: number, amounts: number[]) => {
  // The amounts go by position, in the order named here, and those left off the end count as 0.
  const [calories = 0, protein = 0, carbs = 0, fat = 0, fiber = 0, sugar = 0] = amounts;
  return {
    name,
    estimatedWeightGrams: grams,
    originalWeightGrams: grams,
    nutrients: { calories, protein, carbs, fat, fiber, sugar },
  };
};

/**
 * One moment serves the id and both times, so the task looks created and finished at once. The id
 * ends in milliseconds, so two calls with the same start within one millisecond share it.
 */
function finishedNow(idStart: string) {
  const now = new Date();
  return {
    id: `${idStart}${now.getTime()}`,
    user_id: 'mobile-demo-user',
    status: 'done' as const,
    created_at: now.toISOString(),
    updated_at: now.toISOString(),
  };
}

/** Lets the result of a photo be looked at without any analysis. */
export const createDemoAnalysisTask = (): AnalysisTask => ({
  ...finishedNow('mobile-demo-'),
  task_type: 'food',
  image_url: demoFoodImageUrl,
  result: {
    description: '一份鸡胸肉沙拉配米饭，保存前请按自己实际吃的比例调整。',
    insight: '蛋白质充足，碳水适中；多人分食时先按人数分摊。',
    pfc_ratio_comment: '蛋白质占比较高，适合训练日或控脂期。',
    absorption_notes: '先吃蔬菜和蛋白质，再吃主食，血糖更平稳。',
    context_advice: '示例结果仅用于预览体验，不会触发真实 AI 分析。',
    total_calories: 560,
    total_protein: 42,
    total_carbs: 58,
    total_fat: 18,
    total_weight_grams: 420,
    items: [
      {
        ...food('鸡胸肉沙拉', 260, [320, 36, 18, 12, 5, 4]),
        suggestedRatio: 50,
        suggestedRatioReason: '看起来像多人分享的大份沙拉',
        suggestedRatioSource: 'ai',
      },
      food('米饭', 160, [240, 6, 40, 6, 1, 0.5]),
    ],
  },
});

/** The same for a meal in words. */
export const createDemoTextAnalysisTask = (): AnalysisTask => ({
  ...finishedNow('mobile-demo-text-'),
  task_type: 'food_text',
  text_input: '一碗米饭、番茄炒蛋、半杯酸奶',
  payload: { source_type: 'text', additionalContext: '米饭约 200g，炒蛋用了一个鸡蛋，酸奶低糖。' },
  result: {
    description: '按描述，这餐有主食、鸡蛋和奶制品。',
    insight: '碳水偏高、蛋白质适中；减脂时可以少吃些米饭，或多加蔬菜。',
    pfc_ratio_comment: '碳水占比较高，可以用鸡蛋、酸奶或瘦肉补充蛋白质。',
    absorption_notes: '主食之前先吃蛋白质和蔬菜，血糖更平稳。',
    context_advice: '示例文字结果仅用于预览体验，不会触发真实 AI 分析。',
    total_calories: 610,
    total_protein: 24,
    total_carbs: 82,
    total_fat: 20,
    total_weight_grams: 520,
    items: [
      food('米饭', 200, [260, 5, 58, 1, 1, 0.2]),
      food('番茄炒蛋', 220, [260, 14, 12, 18, 3, 6]),
      food('低糖酸奶', 100, [90, 5, 12, 1, 0, 8]),
    ],
  },
});
