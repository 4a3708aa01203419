import type { AnalysisTask } from '@velmora/client';
import { draftOf, typed, withDraft } from '../foodDraft';
import { itemsOfTask, type macros, type ResultItem } from '../resultModel';

/** Whoever tells a meal tells what they ate: all of it counts until they say otherwise. */
export const itemsOfText = (task: AnalysisTask) => itemsOfTask(task).map((item) => ({ ...item, ratio: 100 }));

/** What a person can overwrite of a food. */
export type CorrectableField = 'name' | (typeof macros)[number]['key'];

export const shownText = (item: ResultItem, field: CorrectableField) => draftOf(item)[field];

/** Of a number that is no number the person is told; the food stays as it was. */
export function complaintAboutText(field: CorrectableField, text: string) {
  if (field === 'name') return text.trim() ? undefined : '名称不能为空';
  return text.trim() && Number(text) >= 0 ? undefined : '请输入不小于 0 的数字';
}

/** Macros are those of the whole portion, and the energy follows them. */
export const withText = (item: ResultItem, field: CorrectableField, text: string): ResultItem =>
  field === 'name'
    ? { ...item, name: text.trim() }
    : withDraft([item], typed(draftOf(item), field, text))[0]!;
