/*
 * Takes a feedback report, checks it and stores it under its sender, answering with the new id.
 * Texts, pictures and requests each have a limit, and the free-form diagnostics are measured
 * together, because their shape isn't checked.
 */
import type { FeedbackCategory, FeedbackRoutes } from '@velmora/client';
import { ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list, oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

type Body = FeedbackRoutes['POST /api/feedback']['body'];

interface Report {
  category: FeedbackCategory;
  content: string;
  contact?: string;
  page_path?: string;
  app_version?: string;
  image_urls: string[];
  /** What the app tells of itself and its last requests, as it came. */
  client_info: unknown;
  recent_requests: unknown[];
  created_at: string;
}

/** What people tell those who build the app. */
export const feedbackReports = collection<Report>('feedback_reports');

const CATEGORIES = ['bug', 'suggestion', 'experience', 'other'] as const;
const MOST_PICTURES = 4;
const MOST_REQUESTS = 50;
const MOST_DIAGNOSTICS = 200_000;

export function keepReport(context: PersonalContext, given: Unchecked<Body>) {
  const content = text(given.content, '反馈内容最多 500 字', 500);
  // `text` sets the upper limit and this line the lower one, so 5 to 500 characters pass.
  if (content.length < 5) throw refuse(400, '请至少填写 5 个字的反馈内容');
  const client_info = given.client_info ?? {};
  const recent_requests = list(given.recent_requests ?? [], (request) => request, MOST_REQUESTS);
  // Measured as JSON text, in characters and not bytes. Fifty requests may still be too long
  // together, so this limit stands beside the one on their number.
  if (JSON.stringify([client_info, recent_requests]).length > MOST_DIAGNOSTICS) {
    throw refuse(413, '诊断信息过长，请关闭后重试');
  }
  // Nothing is stored until all readers in this object have passed, so a refused picture leaves no
  // partial report.
  const { id } = context.own(feedbackReports).put({
    category: oneOf(given.category, CATEGORIES),
    content,
    contact: optional(given.contact, (value) => text(value, '联系方式最多 120 字', 120)),
    page_path: optional(given.page_path, (value) => text(value, undefined, 200)),
    app_version: optional(given.app_version, (value) => text(value, undefined, 40)),
    image_urls: list(given.image_urls ?? [], (value) => ownPicture(context, value), MOST_PICTURES),
    client_info,
    recent_requests,
    created_at: context.now.toISOString(),
  });
  return { id };
}
