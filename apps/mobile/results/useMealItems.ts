/*
 * Keeps the editable foods of an analysis beside the list as it was first found. Changes, removal,
 * sharing and drafts go through setItems with a function of the latest list, while found stays as
 * it was for comparison.
 */
import type { AnalysisTask } from '@velmora/client';
import { UNNAMED_FOOD } from '@velmora/domain';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { withDraft, type FoodDraft } from './foodDraft';
import { withSize, type PackageSize } from './packageSizes';
import { itemsOfTask, sharedAmong, type ResultItem } from './resultModel';

/** The foods of an analysis as somebody corrects them. Quick taps add up: each change starts from the latest list. */
export function useMealItems(task: AnalysisTask, itemsOf = itemsOfTask) {
  const { alert, confirm } = useAppDialog();
  // Worked out once, on the first render; a task passed in later doesn't replace it. items starts
  // as this very array.
  const [found] = useState(() => itemsOf(task));
  const [items, setItems] = useState(found);

  // Other foods keep their objects, and an id that isn't in the list changes nothing.
  const change = (id: string, next: (item: ResultItem) => ResultItem) =>
    setItems((latest) => latest.map((item) => (item.id === id ? next(item) : item)));

  return {
    items,
    found,
    change,

    chooseSize(item: ResultItem, size: PackageSize) {
      // A size with no grams, or 0, is refused. If withSize yields nothing, the food stays as it
      // is.
      if (size.grams) change(item.id, (latest) => withSize(latest, size) ?? latest);
      else {
        alert('无法使用该规格', '该包装规格缺少净含量，请选择其他规格或手动修改重量。', 'warning');
      }
    },

    async remove({ id, name }: ResultItem) {
      const agreed = await confirm({
        title: '删除食物',
        message: `确定要删除“${name.trim() || UNNAMED_FOOD}”吗？本次保存和收藏都不会再包含它。`,
        kind: 'danger',
        confirmText: '删除',
      });
      // The list may have changed while the question was open, hence the latest one and the id.
      if (agreed) setItems((latest) => latest.filter((item) => item.id !== id));
    },

    shareAmong(people: number) {
      // NaN fails both comparisons and so gets the warning as well.
      if (people >= 1 && people <= 99) setItems((latest) => sharedAmong(latest, people));
      else alert('人数无效', '请输入 1 到 99 之间的人数', 'warning');
    },

    keepDraft(draft: FoodDraft) {
      setItems((latest) => withDraft(latest, draft));
      AccessibilityInfo.announceForAccessibility('食物信息已更新');
    },
  };
}
