/*
 * Decides what a strict picture analysis tells about its session after a round. sessionOf names
 * the session and the round; sessionState adds whether the person must act, looking at the
 * pictures first and at the foods only when those will do. A later round asks for nothing once
 * payload.nothing_open is set.
 */
import type { AnalysisResult, AnalysisResultItem } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { pictureContent } from './pictureContent';
import { questionsAbout } from './precisionQuestions';
import { isDark } from './recognition';
import type { StoredTask } from './storedTasks';
import type { MealPayload, MealSubmission } from './submission';

type Meal = StoredTask & MealSubmission;

/** The rounds of a session are one line of the history, whose key names it. */
export const sessionOf = ({ payload, history_group_key }: Pick<Meal, 'payload' | 'history_group_key'>) => ({
  precision_session_id: history_group_key,
  precision_round_index: payload.precision_round ?? 1,
});

/** Where the session stands after a round: the person is asked once, and for better pictures first. */
export function sessionState(
  context: PersonalContext,
  { payload, image_paths = [], history_group_key, planned }: Meal,
  items: AnalysisResultItem[],
): AnalysisResult {
  // Other analyses have no session, so nothing is added to their result.
  if (!payload.execution_mode.startsWith('strict') || payload.source_type !== 'image') return {};
  const session = sessionOf({ payload, history_group_key });
  // A plan of 'done' ends the session without asking, so a test or developer can skip the rounds.
  if (payload.precision_options?.interactive && !payload.nothing_open && planned?.outcome !== 'done') {
    const asking = { ...session, user_action_required: true };
    const retake_requirements = poorPictures(context, payload, image_paths);
    if (retake_requirements.length) {
      return { ...asking, precision_status: 'needs_retake', retake_requirements };
    }
    const questions = questionsAbout(items);
    if (questions.length) return { ...asking, precision_status: 'needs_user_input', questions };
  }
  return { ...session, precision_status: 'completed', reference_objects: payload.reference_objects };
}

function poorPictures(context: PersonalContext, { capture_protocol }: MealPayload, paths: string[]) {
  const pictures = paths.map((path) => pictureContent(context, path));
  // Gives -1 when no picture is dark, which the checks below rely on.
  const dark = pictures.findIndex(isDark);
  if (capture_protocol === 'video_keyframes_v1') {
    const reason = `第 ${dark + 1} 帧太暗，看不清食物`;
    return dark < 0
      ? []
      : [{ role: 'video', reason, guidance: '请在明亮的地方，从正上方缓慢移动到约 45°。' }];
  }
  if (dark >= 0) {
    const guidance = '请在明亮的地方重新拍摄，让碗盘完整入镜。';
    // The first picture is the one from above; any later dark one is asked for as the slanted
    // view.
    return [{ role: dark === 0 ? 'top_down' : 'oblique_45', reason: '照片太暗，看不清食物', guidance }];
  }
  const [first, second] = pictures;
  // compare gives 0 only for equal bytes, so different pictures, or fewer than two, are left
  // alone.
  if (!first || !second || Buffer.compare(Buffer.from(first), Buffer.from(second))) return [];
  const guidance = '俯拍已经可以用了，请从约 45° 斜上方再拍一张，让碗盘边缘完整入镜。';
  return [{ role: 'oblique_45', reason: '两张照片是同一个角度，看不出食物的高度', guidance }];
}
