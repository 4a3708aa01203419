import type {
  DietRecommendationResult,
  PetChatDietResult,
  PetChatRange,
  PetChatSessionDetail,
} from '@velmora/client';
import { PetChatStreamError } from '@velmora/client/petChatStream';
import { apiClient } from '../../shared/apiClient';
import { mobilePetChatStreamFetch } from './mobilePetChatStreamFetch';
import { mapHistoryMessage, type PetChatBubble } from './petChatModel';

export interface PetQuestion {
  text: string;
  range: PetChatRange;
  /** The conversation that it continues; empty for a new one. */
  sessionId: string;
  closely: boolean;
}

export interface PetAnswer {
  text: string;
  sessionId?: string;
  recommendation?: DietRecommendationResult;
}

const NO_WORDS = '我看完了，但这次没有生成足够明确的结论。可以先多记录几餐再试。';

/**
 * Shows the answer while it is being written. Where the stream breaks off, or there is none, the whole
 * answer comes in one piece.
 */
export async function answerQuestion(
  question: PetQuestion,
  signal: AbortSignal,
  show: (part: Partial<PetChatBubble>) => void,
): Promise<PetAnswer> {
  const { text, range, sessionId, closely } = question;
  let streamed = '';
  let diet: PetChatDietResult = {};
  try {
    const { session_id } = await apiClient.streamGeneratePetChat(
      text,
      range,
      sessionId,
      !sessionId,
      {
        onProgress({ label }) {
          if (label && !streamed) show({ text: label });
        },
        onDietResult(result) {
          diet = result;
          show({ recommendation: result.recommendation });
        },
        onChunk(piece) {
          streamed += piece;
          show({ text: streamed });
        },
      },
      { transport: mobilePetChatStreamFetch, signal, timeoutMs: 180_000, enableThinking: closely },
    );
    return {
      text: [streamed, diet.answer].find((words) => words?.trim()) ?? NO_WORDS,
      sessionId: session_id,
      recommendation: diet.recommendation,
    };
  } catch (error) {
    if (signal.aborted || !shouldFallbackFromStream(error)) throw error;
  }

  const stored = streamed.trim() ? await storedAnswer(question, streamed) : undefined;
  if (stored) return stored;
  // Whoever has stopped meanwhile must not be answered behind their back.
  if (signal.aborted) throw new PetChatStreamError('cancelled', '已停止生成');
  const { answer, session_id = '' } = await apiClient.generatePetChat(
    text,
    range,
    sessionId,
    !sessionId,
    closely,
  );
  if (!signal.aborted && answer) show({ text: answer });
  // The dishes of such an answer stand in the conversation only.
  const whole = answer ? await storedAnswer({ ...question, sessionId: session_id }, answer) : undefined;
  return whole ?? { text: answer || NO_WORDS, sessionId: session_id, recommendation: diet.recommendation };
}

/** Other refusals would be the same for the question in one piece. */
function shouldFallbackFromStream(error: unknown) {
  if (!(error instanceof PetChatStreamError)) return true;
  const { code, status = 0 } = error;
  return code === 'http' ? [404, 405, 501].includes(status) : code !== 'server' && code !== 'cancelled';
}

async function storedAnswer({ text, sessionId }: PetQuestion, begun: string) {
  try {
    const detail = await (sessionId
      ? apiClient.getPetChatSession(sessionId)
      : apiClient.getLatestPetChatSession());
    return recoverPersistedPetAnswer(detail, text, begun);
  } catch {
    return undefined;
  }
}

/** The answer to the last question that was stored, if it is this one and goes on where the words broke off. */
export function recoverPersistedPetAnswer(
  { session, messages = [] }: PetChatSessionDetail,
  question: string,
  begun: string,
): PetAnswer | undefined {
  const asked = messages.findLastIndex(({ role }) => role === 'user');
  const answer = messages[asked + 1];
  if (messages[asked]?.content?.trim() !== question.trim() || !answer) return undefined;
  const { text, recommendation } = mapHistoryMessage(answer);
  return text.trim() && text.trim().startsWith(begun.trim())
    ? { text, recommendation, sessionId: session?.id || undefined }
    : undefined;
}
