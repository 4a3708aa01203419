/*
 * Words the question asked before a food is sent. For an edit only the noun changes with the
 * source, while a new food has a text of its own per source.
 */
import type { FoodSource } from '../../shared/food/foodSharing';
import type { AppDialogOptions } from '../../shared/overlays/dialogs';

const newFood: Record<FoodSource, string> = {
  campus: '确定发布这份校园食堂菜品吗？提交后会显示在校园食堂分区。',
  homemade: '确定将这份自制餐食提交到公共食物库吗？审核通过后其他用户即可查看。',
  restaurant: '确定要将该食物分享到公共食物库吗？提交后需经系统审核，通过后其他用户可查看。',
};

export const submitQuestion = (source: FoodSource, isEdit: boolean): AppDialogOptions =>
  isEdit
    ? {
        title: '确认保存',
        message: `确定保存对这份${source === 'campus' ? '校园食堂菜品' : '食物'}的修改吗？`,
        confirmText: '保存',
      }
    : { title: '确认提交', message: newFood[source], confirmText: '确定提交' };
