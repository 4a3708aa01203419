/*
 * Turns raw report and task data into what the screens show, without any state or requests. Two
 * things are told apart: the report stored in the profile, which yields one of four states, and a
 * report handed in just now, which yields news until and after its task ends.
 */
import type { AnalysisTask, HealthReportExtract, HealthReportIndicator } from '@velmora/client';
import { hasFailed } from '@velmora/domain/hasFailed';
import { userFacingMessage } from '../../../shared/errorTexts';

type Report = HealthReportExtract | null | undefined;

const hasContent = ({ indicators, conclusions, suggestions, medical_notes }: HealthReportExtract) =>
  Boolean(indicators?.length || conclusions?.length || suggestions?.length || medical_notes);

/** An extraction that has said nothing yet still runs. */
export function reportState(report: Report) {
  if (!report) return 'none';
  // The explicit status goes first, so leftover content can't make a failed or running report look
  // finished.
  if (report._status === 'failed') return 'failed';
  if (report._status === 'processing') return 'running';
  if (hasContent(report)) return 'done';
  return report._image_urls?.length ? 'running' : 'none';
}

/** How the card's row tells it. */
export const reportTexts = {
  failed: '识别失败，请重试',
  running: '后台识别中…',
  done: '查看结果',
};

type Task = Pick<AnalysisTask, 'status' | 'error_message'>;

export interface HandedIn {
  taskId: string;
  urls: string[];
  /** What the person was told then. */
  told: string;
  since: number;
  /** Missing while it is being read. */
  end?: Task | 'overdue';
}

export const hasEnded = ({ status }: Task) => status === 'done' || hasFailed(status);

export function reportNews({ told, end }: HandedIn) {
  if (!end) return told;
  if (end === 'overdue') return '报告识别尚未完成，可稍后下拉刷新查看结果。';
  if (end.status === 'done') return '报告识别完成，结果已刷新。';
  return userFacingMessage(end.error_message, '报告识别没有成功，可以重新上传或重试。');
}

/**
 * An overdue reading is a plain string and not bad news, since it may still finish; a missing end
 * isn't either.
 */
export const isBadNews = ({ end }: HandedIn) => typeof end === 'object' && end.status !== 'done';

export const indicatorName = ({ name }: HealthReportIndicator, index: number) => name || `指标 ${index + 1}`;

/**
 * Empty parts are dropped before joining, so no double spaces appear: 0 with 'g' and no flag gives
 * '0 g'.
 */
export const indicatorValue = ({ value, unit, flag }: HealthReportIndicator) =>
  [value ?? '--', unit, flag].filter((part) => part != null && part !== '').join(' ');

/** Stands there while the backend reads. */
export const runningReport = (urls: string[]): HealthReportExtract => ({
  indicators: [],
  conclusions: [],
  suggestions: [],
  medical_notes: '',
  _image_urls: urls,
  _status: 'processing',
  _error: '',
});
