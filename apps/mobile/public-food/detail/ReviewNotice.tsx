import type { PublicFoodItem } from '@velmora/client';
import { Notice } from '../../shared/views/Notice';

/** Tells a sharer why nobody else sees the food. */
export function ReviewNotice({
  food: { review_status: status, review_note: note },
}: {
  food: PublicFoodItem;
}) {
  if (status === 'pending') return <Notice title="审核中" text="通过后其他人就能看到这份食物。" />;
  if (status !== 'rejected') return null;
  return <Notice warns title="未通过审核" text={note || '请修改后重新提交。'} />;
}
