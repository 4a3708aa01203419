/*
 * Turns an analysis task that waits for the person into one plain round, and turns the person's
 * reaction to that round into the next step. roundOf reads the task, accepting several of its
 * fields in both camelCase and snake_case, and fills the gaps, so the code after it deals with a
 * single shape. From there two paths lead on: retakeCapture builds the route parameters for taking
 * pictures again, while confirmationRequest builds the request that carries the answers, the note
 * and the reference object. Nothing is kept between calls.
 */
import type {
  AnalysisTask,
  PrecisionContinueRequest,
  PrecisionQuestionEntry,
  RetakeRequirement,
} from '@velmora/client';
import { numberIn } from '@velmora/domain';
import { toldBefore, type ToldBefore } from '../../shared/food/toldBefore';
import type { Routes } from '../../shared/navigation/routes';
import { photosOf } from '../../shared/photos/photosOf';
import { angles } from '../precision/angles';
import { buildPrecisionReferenceObject, type ReferenceForm } from '../precision/referenceModel';

const MOST_QUESTIONS = 3;
const MOST_KEY_FRAMES = 5;

export interface PrecisionQuestion {
  id: string;
  prompt: string;
  options: { value: string; label: string }[];
  allowFreeText: boolean;
}

interface PrecisionRetakeRequirement {
  role: 'top_down' | 'oblique_45' | 'video' | 'both';
  reason: string;
  guidance: string;
}

/** One round of a strict look at a meal that waits for the person. */
export interface PrecisionRound {
  sessionId: string;
  number: number;
  isVideo: boolean;
  /** Better pictures are wanted, not answers. */
  wantsRetake: boolean;
  pictures: string[];
  /**
   * May be empty, since entries without a prompt are dropped.
   */
  questions: PrecisionQuestion[];
  /**
   * Holds at least one entry, because roundOf puts in the usual requirement when the task names
   * none.
   */
  requirements: PrecisionRetakeRequirement[];
  options: NonNullable<AnalysisTask['payload']>['precision_options'];
  told: ToldBefore;
}

/**
 * Null and undefined become an empty string, so that callers can test for text with a plain truth
 * check.
 */
const textOf = (value: unknown) => String(value ?? '').trim();
/**
 * The first value that still has text after trimming; a number counts as text, so ('  ', 0) gives
 * '0'.
 */
const firstText = (...values: unknown[]) => values.map(textOf).find(Boolean) ?? '';
/**
 * Object() turns a null entry into an empty object, so reading its fields yields undefined instead
 * of throwing.
 */
const listIn = <Entry>(value: unknown) =>
  Array.isArray(value) ? value.map((entry) => Object(entry) as Entry) : [];

export function roundOf(task: AnalysisTask): PrecisionRound {
  const { payload = {}, result = {} } = task;
  const isVideo = payload.capture_protocol === 'video_keyframes_v1';
  // A missing index becomes 0 here and is raised to 1 below; 2.7 becomes 2.
  const number = Math.floor(numberIn(result.precisionRoundIndex ?? result.precision_round_index) ?? 0);
  const wantsRetake = firstText(result.precisionStatus, result.precision_status) === 'needs_retake';
  const requirements = listIn<RetakeRequirement>(result.retakeRequirements ?? result.retake_requirements);
  const options = payload.precision_options ?? {};
  return {
    sessionId: firstText(
      result.precisionSessionId,
      result.precision_session_id,
      payload.precision_session_id,
    ),
    number: Math.max(1, number),
    isVideo,
    wantsRetake,
    // Addresses that are signed anew name the same photo differently in each field.
    pictures: photosOf(task.image_paths?.length ? { image_paths: task.image_paths } : task).slice(
      0,
      isVideo ? MOST_KEY_FRAMES : angles.length,
    ),
    questions: listIn<PrecisionQuestionEntry>(result.questions)
      .slice(0, MOST_QUESTIONS)
      .flatMap(readQuestion),
    requirements: requirements.length ? requirements.map(readRequirement) : [usualRequirement(isVideo)],
    options: Object.keys(options).length ? options : undefined,
    told: toldBefore(task),
  };
}

/**
 * Returns a list of none or one, so that flatMap drops an entry without a prompt. The index counts
 * places before dropping: if the first entry has no prompt, the second is still question_2.
 */
function readQuestion(entry: PrecisionQuestionEntry, index: number): PrecisionQuestion[] {
  const prompt = firstText(entry.prompt, entry.question, entry.text);
  if (!prompt) return [];
  // A plain string serves as both value and label. In an object each of the two stands in for the
  // other, and an option left without a value is filtered out below.
  const options = (Array.isArray(entry.options) ? entry.options : []).map((option) => {
    if (typeof option === 'string') return { value: option, label: option };
    const { value, label } = Object(option) as { value?: string; label?: string };
    return { value: firstText(value, label), label: firstText(label, value) };
  });
  return [
    {
      id: firstText(entry.id, entry.question_id, entry.questionId) || `question_${index + 1}`,
      prompt,
      options: options.filter(({ value }) => value),
      allowFreeText: entry.allowFreeText !== false && entry.allow_free_text !== false,
    },
  ];
}

/**
 * A role that is not known widens to both, which asks for more pictures rather than too few.
 */
const readRequirement = ({ role, reason, guidance }: RetakeRequirement): PrecisionRetakeRequirement => ({
  role: role === 'top_down' || role === 'oblique_45' || role === 'video' ? role : 'both',
  reason: textOf(reason) || '画面信息不足',
  guidance: textOf(guidance) || '请保持食物主体完整清晰，并补足所需角度。',
});

const usualRequirement = (isVideo: boolean): PrecisionRetakeRequirement => ({
  role: isVideo ? 'video' : 'both',
  reason: '画面信息不足',
  guidance: isVideo
    ? '请保持同一餐完整入镜，并从正上方缓慢移动到约 45°。'
    : '请保持主体完整、清晰，并让两个角度有明显差异。',
});

/** The capture that takes again what was wrong, and keeps a good photo. */
export function retakeCapture(round: PrecisionRound): Routes['Analyze'] {
  // With roles ['oblique_45'] and pictures [a, b] the addresses become [a, '']. The empty one
  // holds the place, as addresses are matched to angles by position and keptAngles reads it as a
  // missing photo. One request for a video turns the whole capture into a video, and then no photo
  // is handed on.
  const roles = round.requirements.map(({ role }) => role);
  const isVideo = round.isVideo || roles.includes('video');
  const again = (role: string) => roles.includes('both') || roles.some((known) => known === role);
  return {
    precisionSessionId: round.sessionId,
    precisionCaptureMode: isVideo ? 'video' : 'photos',
    precisionImageUris: isVideo
      ? undefined
      : angles.map(({ role }, index) => (again(role) ? '' : (round.pictures[index] ?? ''))),
    precisionOptions: round.options,
    precisionRetakeRoles: roles,
    precisionTold: round.told,
  };
}

/** What the person has told so far, by question. */
export interface RoundAnswers {
  /**
   * Both records are keyed by question id, the same id that answerTo looks up.
   */
  chosen: Record<string, string>;
  typed: Record<string, string>;
  note: string;
}

/** Typed words say more than a choice. */
export const answerTo = ({ id }: PrecisionQuestion, { chosen, typed }: RoundAnswers) =>
  typed[id]?.trim() || chosen[id] || '';

/**
 * A question with neither typed words nor a choice is left out of the answers instead of being
 * sent empty, and a blank note becomes undefined.
 */
export const confirmationRequest = (
  { questions, options }: PrecisionRound,
  answers: RoundAnswers,
  reference: ReferenceForm,
  continue_with_uncertainty: boolean,
): PrecisionContinueRequest => ({
  source_type: 'image',
  additionalContext: answers.note.trim() || undefined,
  precision_options: options,
  reference_object: buildPrecisionReferenceObject(reference),
  answers: questions
    .map((question) => ({ question_id: question.id, value: answerTo(question, answers) }))
    .filter(({ value }) => value),
  continue_with_uncertainty,
});
