/*
 * Stores a report under the person who makes it, with the time and the checked words they gave.
 */
import type { CommunityRoutes } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { optional, text, type Unchecked } from '../server/readers';
import { collection } from '../server/store';

interface Report {
  /** 'food_record', 'private_message', … */
  about: string;
  target_id: string;
  reason: string;
  /**
   * Stays undefined when the person adds nothing.
   */
  extra_content?: string;
  created_at: string;
}

/** Belongs to the one who reports; whoever runs the service reads them. */
export const reports = collection<Report>('reports');

type Given = Unchecked<
  CommunityRoutes['POST /api/community/feed-targets/{targetType}/{targetId}/report']['body']
>;

/**
 * `about` and `target_id` are stored as the caller hands them over. The words are checked here: a
 * reason of up to 50 characters is required, an addition of up to 500 is optional.
 */
export function report(context: PersonalContext, about: string, target_id: string, given: Given) {
  context.own(reports).put({
    about,
    target_id,
    reason: text(given.reason, '请选择举报原因', 50),
    extra_content: optional(given.extra_content, (value) => text(value, '补充说明最多 500 字', 500)),
    created_at: context.now.toISOString(),
  });
}
