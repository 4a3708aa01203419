/*
 * Asks the pet chat a question over a streamed POST and resolves with the completion record, while
 * the handlers hear text, progress and diet results as they arrive. `streamPetChat` joins the
 * caller's signal and the timeout into one abort controller and gives failures of the exchange a
 * code. Below it, `readAnswer` cuts the bytes into blocks, `readEvent` parses a block and
 * `eventHandler` dispatches it. A `done` event ends the reading; a stream that closes without one
 * is an error.
 */
import type { DietRecommendationResult } from '@velmora/domain/records/dietRecommendation';
import type { PetChatRange } from '@velmora/domain/records/petChat';
import type { ApiCore } from './core';
import { tidy } from './tidy';
import { requiredText } from './values';

type Code = 'unsupported' | 'http' | 'timeout' | 'cancelled' | 'transport' | 'server' | 'protocol';

/** Why no answer came to its end. By its code the asker tells whether to ask again in one piece. */
export class PetChatStreamError extends Error {
  override name = 'PetChatStreamError';

  constructor(
    readonly code: Code,
    message: string,
    readonly status?: number,
  ) {
    super(message);
  }
}

/** The answer is complete and stored. */
export interface PetChatStreamMeta {
  session_id: string;
  user_message_id?: string;
  assistant_message_id?: string;
  range: PetChatRange;
  range_label: string;
  recorded_days: number;
}

export interface PetChatDietResult {
  answer?: string;
  recommendation?: DietRecommendationResult;
}

export type PetChatEvent =
  | { type: 'start' }
  | { type: 'progress'; progress: { label?: string } }
  | { type: 'diet_result'; diet_result: PetChatDietResult }
  | { type: 'chunk'; text: string }
  | { type: 'error'; error?: string }
  | { type: 'done'; meta: Partial<PetChatStreamMeta> };

/** Called in the order of the events, while the answer is still being written. */
export interface PetChatStreamHandlers {
  onChunk: (text: string) => void;
  onStart?: () => void;
  onProgress?: (progress: { label?: string }) => void;
  onDietResult?: (result: PetChatDietResult) => void;
}

export interface PetChatStreamOptions {
  /** Must hand out the body while it still arrives, which not every platform's `fetch` does. */
  transport?: (url: string, request: StreamRequest) => Promise<StreamedResponse>;
  signal?: AbortSignal;
  timeoutMs?: number;
  enableThinking?: boolean;
}

export interface StreamRequest {
  method: 'POST';
  headers: Record<string, string>;
  body: string;
  signal: AbortSignal;
}

export type StreamedResponse = Pick<Response, 'status' | 'text' | 'body'>;

const FAILED = '小禾屿分析失败';
const CANCELLED = '已停止生成';
const USUAL_TIMEOUT_MS = 180_000;

export async function streamPetChat(
  core: ApiCore,
  question: string,
  range: PetChatRange,
  sessionId: string,
  newSession: boolean,
  handlers: PetChatStreamHandlers,
  { transport = globalThis.fetch, signal, timeoutMs, enableThinking }: PetChatStreamOptions,
): Promise<PetChatStreamMeta> {
  // A missing question or sign-in is a plain error without a code, thrown before the timer and the
  // listener exist, so there is nothing to clean up.
  const asked = requiredText(question, '请输入想问伙伴的问题');
  const token = await core.adapters.tokenStorage.getAccessToken();
  if (!token) throw new Error('请先登录');
  if (!transport) throw new PetChatStreamError('unsupported', '当前环境不支持流式请求');

  const own = new AbortController();
  const cancel = () => own.abort();
  // A signal that was aborted earlier doesn't fire again, so the listener alone would miss it.
  if (signal?.aborted) cancel();
  signal?.addEventListener('abort', cancel);
  // Both reasons to stop abort the same controller; this flag lets the `catch` tell them apart.
  let timedOut = false;
  // Spans the whole answer and isn't restarted by events. A `timeoutMs` of 1 is raised to 1000;
  // without one the limit is 180000.
  const timer = setTimeout(
    () => {
      timedOut = true;
      cancel();
    },
    Math.max(1000, timeoutMs ?? USUAL_TIMEOUT_MS),
  );

  try {
    if (own.signal.aborted) throw new PetChatStreamError('cancelled', CANCELLED);
    const response = await transport(core.absoluteUrl('/api/pet/chat/stream'), {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        Accept: 'text/event-stream',
        Authorization: `Bearer ${token}`,
      },
      body: JSON.stringify({
        question: asked,
        range,
        session_id: sessionId.trim(),
        new_session: newSession,
        enable_thinking: enableThinking === true,
      }),
      signal: own.signal,
    });
    if (response.status < 200 || response.status > 299) {
      // A body that can't be read counts as empty, so that the status still reaches the caller.
      const body = await response.text().catch(() => '');
      throw new PetChatStreamError('http', refusalIn(body), response.status);
    }
    if (!response.body) throw new PetChatStreamError('unsupported', '当前环境无法读取流式响应');
    // Without the `await` a failed read would bypass the `catch`, and `finally` would clear the
    // timer while the answer is still arriving.
    return await readAnswer(response.body, own.signal, handlers);
  } catch (failure) {
    // The order matters: an abort may surface as any error of the transport, so the timeout and
    // the caller's signal are consulted before the failure itself.
    if (timedOut) throw new PetChatStreamError('timeout', '小禾屿响应超时，请稍后重试');
    if (signal?.aborted) throw new PetChatStreamError('cancelled', CANCELLED);
    if (failure instanceof PetChatStreamError) throw failure;
    throw new PetChatStreamError('transport', failure instanceof Error ? failure.message : '流式连接中断');
  } finally {
    clearTimeout(timer);
    // The caller may keep its signal for further questions, and the listener would otherwise stay
    // on it.
    signal?.removeEventListener('abort', cancel);
  }
}

function refusalIn(body: string) {
  const text = body.trim();
  try {
    // `Object` turns a JSON null into an empty object, so the lookups give undefined instead of
    // throwing. A message on the top level wins over one inside `data`.
    const parsed = Object(JSON.parse(text));
    const data = Object(parsed.data);
    return String(parsed.message || parsed.detail || data.message || data.detail || FAILED);
  } catch {
    // Text that isn't JSON is shown as it came up to 160 characters; an empty or longer body gives
    // way to the usual message.
    return text && text.length <= 160 ? text : FAILED;
  }
}

async function readAnswer(
  body: ReadableStream<Uint8Array>,
  signal: AbortSignal,
  handlers: PetChatStreamHandlers,
) {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  const handle = eventHandler(handlers);
  let rest = '';
  try {
    while (true) {
      // Stops between two pieces even if the body itself doesn't react to the signal.
      if (signal.aborted) throw new PetChatStreamError('cancelled', CANCELLED);
      const { done, value } = await reader.read();
      // `stream: true` holds back the bytes of an unfinished character until the next piece brings
      // the rest; the call without arguments flushes them at the end.
      rest += done ? decoder.decode() : decoder.decode(value, { stream: true });
      // The last event may lack its blank line.
      const blocks = (done ? `${rest}\n\n` : rest).split(/\r?\n\r?\n/);
      // What follows the last blank line may be half an event, so it waits for the next piece.
      rest = blocks.pop()!;
      for (const block of blocks) {
        const meta = handle(readEvent(block));
        if (meta) return meta;
      }
      if (done) throw new PetChatStreamError('protocol', '流式连接提前结束');
    }
  } finally {
    // Ends the connection where the answer ended before it; one that has ended is left as it is.
    reader.cancel().catch(() => {});
  }
}

/** What an event holds is only known once somebody has looked. */
type Received = { type?: unknown; [field: string]: unknown };

/** Its kind stands in the data; other lines of the block say nothing. */
function readEvent(block: string): Received | undefined {
  // Drops one space after the colon and joins the lines, so JSON spread over several `data:` lines
  // parses as one. A block with no such line gives '', which fails to parse and is skipped.
  const data = block
    .split(/\r?\n/)
    .filter((line) => line.startsWith('data:'))
    .map((line) => line.slice('data:'.length).replace(/^ /, ''));
  try {
    return tidy(JSON.parse(data.join('\n'))) as Received;
  } catch {
    return undefined;
  }
}

/** Gives the completion record once it has come. */
function eventHandler({ onStart, onChunk, onProgress, onDietResult }: PetChatStreamHandlers) {
  // `onStart` is heard at most once, whether the service sends `start` or goes straight to the
  // content.
  let started = false;
  const start = () => {
    if (!started) onStart?.();
    started = true;
  };
  return (event: Received = {}): PetChatStreamMeta | undefined => {
    const { type, text, progress, diet_result } = event;
    if (type === 'start') start();
    if (type === 'chunk' && typeof text === 'string') {
      start();
      if (text) onChunk(text);
    }
    if (type === 'progress' && isObject(progress)) {
      start();
      onProgress?.(progress);
    }
    if (type === 'diet_result' && isObject(diet_result)) {
      start();
      onDietResult?.(diet_result);
    }
    if (type === 'error') throw new PetChatStreamError('server', String(event.error || FAILED));
    return type === 'done' ? readMeta(event.meta) : undefined;
  };
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function readMeta(value: unknown): PetChatStreamMeta {
  const meta = isObject(value) ? value : {};
  const text = (field: keyof PetChatStreamMeta) => String(meta[field] ?? '').trim();
  const { range } = meta;
  const session_id = text('session_id');
  // The session ID and the range are indispensable; the remaining fields have a fallback, such as
  // 0 for a day count that isn't a number.
  if (!session_id || (range !== 'week' && range !== 'month')) {
    throw new PetChatStreamError('protocol', '流式响应缺少完成信息');
  }
  return {
    session_id,
    user_message_id: text('user_message_id') || undefined,
    assistant_message_id: text('assistant_message_id') || undefined,
    range,
    range_label: text('range_label'),
    recorded_days: Number(meta.recorded_days) || 0,
  };
}
