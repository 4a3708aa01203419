/*
 * Turns a revision of a canteen dish into short texts, one for what was changed and one for who
 * changed it.
 */
import type { CampusFoodRevision } from '@velmora/client';
import { CAMPUS_FOOD_FIELD_LABELS } from '../libraryTables';

const MOST_FIELDS = 4;

export function revisionSummary({ action_type, changed_fields = [] }: CampusFoodRevision) {
  if (action_type === 'create') return '创建菜品资料';
  if (action_type === 'rollback') return '管理员回滚错误更新';
  if (!changed_fields.length) return '更新菜品资料';
  // A field without a label keeps its raw name, as 'spice' does in '更新价格、spice'.
  const labels = changed_fields.map((field) => CAMPUS_FOOD_FIELD_LABELS.get(field) ?? field);
  // Four fields are listed in full; a fifth is replaced by '等'.
  return `更新${labels.slice(0, MOST_FIELDS).join('、')}${labels.length > MOST_FIELDS ? '等' : ''}`;
}

export function revisionActor({ actor_type }: CampusFoodRevision) {
  if (actor_type === 'admin') return '管理员';
  return actor_type === 'user' ? '用户共建' : '系统迁移';
}
