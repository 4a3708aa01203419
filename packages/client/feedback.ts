/*
 * Sends a user's feedback as one request, with the context needed to look into it.
 * `submitFeedback` trims the text, refuses it when too short, fills in defaults and cuts the
 * attached lists to size, so callers may pass more than is sent.
 */
import type { ApiCore } from './core';
import { RECENT_REQUEST_TRACE_LIMIT, type RequestTrace } from './requestTraces';
import { filledTexts, optionalText } from './values';

export type FeedbackCategory = 'bug' | 'suggestion' | 'experience' | 'other';

export interface FeedbackReport {
  category: FeedbackCategory;
  content: string;
  contact?: string;
  pagePath?: string;
  appVersion?: string;
  /** What the app knows about itself, for whoever looks into the report. */
  clientInfo?: Record<string, unknown>;
  recentRequests?: RequestTrace[];
  imageUrls?: string[];
}

export interface FeedbackRoutes {
  'POST /api/feedback': {
    body: {
      category: FeedbackCategory;
      content: string;
      contact?: string;
      page_path: string;
      app_version?: string;
      client_info: Record<string, unknown>;
      recent_requests: RequestTrace[];
      image_urls: string[];
    };
    answer: unknown;
  };
}

export const feedbackOperations = (core: ApiCore) => ({
  async submitFeedback(report: FeedbackReport) {
    const content = report.content.trim();
    if (content.length < 5) throw new Error('请至少填写 5 个字的反馈内容');
    // Traces are cut from the end to keep the newest; the limit must stay above 0, as `slice(-0)`
    // keeps the whole list. Blank picture addresses go before the cut to four, so they take no
    // place. `clientInfo` is spread last and may replace the platform 'app'.
    return core.send('POST /api/feedback', {
      body: {
        category: report.category,
        content,
        contact: report.contact?.trim(),
        page_path: optionalText(report.pagePath) ?? 'app://about-feedback',
        app_version: report.appVersion?.trim(),
        client_info: { platform: 'app', ...report.clientInfo },
        recent_requests: (report.recentRequests ?? []).slice(-RECENT_REQUEST_TRACE_LIMIT),
        image_urls: filledTexts(report.imageUrls).slice(0, 4),
      },
      timeoutMs: 15_000,
    });
  },
});
