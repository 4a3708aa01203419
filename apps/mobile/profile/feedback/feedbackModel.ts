import { RECENT_REQUEST_TRACE_LIMIT, type FeedbackCategory, type FeedbackReport } from '@velmora/client';
import { CONSOLE_LOG_BUFFER_LIMIT, type CapturedLine } from '../../shared/consoleCapture';
import type { IconName } from '../../shared/views/Icon';

export const FEEDBACK_CATEGORIES: {
  value: FeedbackCategory;
  label: string;
  description: string;
  icon: IconName;
}[] = [
  { value: 'bug', label: '问题反馈', description: '页面异常、识别失败、数据不对', icon: 'warning-circle' },
  { value: 'suggestion', label: '功能建议', description: '想要的新功能或体验优化', icon: 'lightbulb' },
  { value: 'experience', label: '使用体验', description: '流程、文案、交互上的感受', icon: 'smiley' },
  { value: 'other', label: '其他', description: '其他想告诉我们的内容', icon: 'chat-dots' },
];

export const FEEDBACK_IMAGE_LIMIT = 4;
export const SHORTEST_REPORT = 5;

type Diagnostics = Required<Pick<FeedbackReport, 'recentRequests'>> & { consoleLogs: CapturedLine[] };

/** The report's own account of the app; the last requests and messages only with consent. */
export const diagnosticsOf = (held?: Diagnostics): Pick<FeedbackReport, 'clientInfo' | 'recentRequests'> => ({
  clientInfo: {
    platform: 'app',
    surface: 'react-native',
    recent_request_limit: RECENT_REQUEST_TRACE_LIMIT,
    console_log_limit: CONSOLE_LOG_BUFFER_LIMIT,
    ...(held && { console_logs: held.consoleLogs }),
  },
  recentRequests: held?.recentRequests ?? [],
});

/** What is left of a text once a part of it was sent: all that was typed meanwhile. */
export const withoutSent = (text: string, sent: string) =>
  text.startsWith(sent) ? text.slice(sent.length).trimStart() : text;
