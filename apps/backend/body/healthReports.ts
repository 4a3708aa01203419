/*
 * Takes report pictures in for analysis, tells how that analysis ends and finds the report that a
 * profile shows. reportSubmission checks the addresses and builds the task; later reportAnalysis
 * hands the contents to labFindings and turns its answer into done or failed. Of the two look-ups,
 * lastReport gives only results that were read, while latestReport also shows one that is running
 * or has failed.
 */
import type { HealthProfileRoutes, HealthReportExtract } from '@velmora/client';
import { isRunning } from '@velmora/domain/isRunning';
import { pictureContent } from '../analysis/pictureContent';
import { analysisTasks, type Submission, type TaskKind } from '../analysis/storedTasks';
import { picture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list, optional, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { labFindings } from './labFindings';

type Body = HealthProfileRoutes['POST /api/user/health-profile/submit-report-extraction-task']['body'];

/**
 * Ties the submission to both look-ups, which find reports by this type.
 */
const TASK_TYPE = 'health_report';
const MOST_PICTURES = 9;

export function reportSubmission(context: PersonalContext, body: Unchecked<Body>): Submission {
  const first = optional(body.imageUrl, picture);
  const all = optional(body.imageUrls, (addresses) => list(addresses, picture)) ?? [];
  // Doubles go before the pictures are counted: an imageUrl that also stands in imageUrls counts
  // once, and ten addresses with one repeated pass as nine.
  const image_paths = [...new Set([...(first ? [first] : []), ...all])];
  if (!image_paths.length) throw refuse(400, '请至少上传一张报告图片');
  if (image_paths.length > MOST_PICTURES) throw refuse(400, `一次最多识别 ${MOST_PICTURES} 张报告图片`);
  // What stands in a report is nobody else's business.
  if (!image_paths.every((address) => address.startsWith(`/uploads/${context.user.id}/`))) {
    // The slash after the id belongs to the test: without it, id 1 would match the folder of id 12
    // as well.
    throw refuse(400, '图片地址无效，请重新上传');
  }
  return { task_type: TASK_TYPE, payload: {}, image_url: image_paths[0], image_paths };
}

/** Reads what a laboratory or a doctor wrote. */
export const reportAnalysis: TaskKind = {
  refusal: '没有在图片中找到检查结果，请拍下整页报告，让文字清晰可见。',

  seconds: ({ image_paths = [] }) => 4 + image_paths.length,

  // Reads this.refusal, so it has to be called on the object and can't become an arrow function.
  outcome(task, context) {
    const result = labFindings((task.image_paths ?? []).map((address) => pictureContent(context, address)));
    if (result) return { status: 'done', result };
    return { status: 'failed', error_message: this.refusal, trace_id: task.id };
  },
};

/** What could be read last, whatever became of later ones. */
export const lastReport = (context: PersonalContext): HealthReportExtract | undefined =>
  context
    .own(analysisTasks)
    .newest({ where: { shelf: 'other', task_type: TASK_TYPE, status: 'done' }, limit: 1 })[0]?.result;

/** The newest from its start on. Once it has failed, the last one that could be read stands there again. */
export function latestReport(context: PersonalContext): HealthReportExtract | undefined {
  // The code below relies on the oldest task coming first.
  const tasks = context.own(analysisTasks).list({ where: { task_type: TASK_TYPE } });
  const newest = tasks.at(-1);
  // Done then running gives the running one, done then failed gives the done one, and failed alone
  // gives the failure.
  const task =
    newest &&
    (isRunning(newest.status) ? newest : (tasks.findLast(({ status }) => status === 'done') ?? newest));
  if (!task) return undefined;
  // A task that runs or has failed brings no result, so its lists come out empty.
  const { indicators = [], conclusions = [], suggestions = [], medical_notes = '' } = task.result ?? {};
  return {
    indicators,
    conclusions,
    suggestions,
    medical_notes,
    _image_urls: task.image_paths,
    _status: isRunning(task.status) ? 'processing' : task.status === 'done' ? 'done' : 'failed',
    _error: task.error_message ?? '',
  };
}
