const technical = new RegExp(
  [
    'api error|request id|request_id|invalidparameter|while downloading|status code|image_url|task_id|task id',
    '任务编号|sqlstate|internal server error|panic|stack trace|doubao|openai|resource not found',
    'invalid character|unexpected token|beginning of value|json parse|syntaxerror|fetch failed',
    'network request failed|unknownserviceexception|cleartext|network security policy|java\\.net',
    'unable to resolve host|connectexception|sockettimeoutexception|缺少.*id',
    // What browsers say when nothing answers, or when the app itself gave up waiting.
    'failed to fetch|networkerror|load failed|aborted',
  ].join('|'),
  'i',
);

const RETRY_LATER = '请稍后重试';

/** What a person may read of a failure: its own sentence, or the fallback when it reads like a trace. */
export const userFacingErrorMessage = (error: unknown, fallback = RETRY_LATER) =>
  userFacingMessage(error instanceof Error ? error.message : error, fallback);

export function userFacingMessage(value: unknown, fallback = RETRY_LATER) {
  const text = messageText(value).trim();
  return !text || technical.test(text) ? fallback : text;
}

/** Some failures arrive as JSON inside a text. */
function messageText(value: unknown): string {
  if (typeof value !== 'string') return '';
  const text = value.trim();
  try {
    const parsed = JSON.parse(text);
    if (typeof parsed === 'object' && parsed !== null)
      return String(parsed.message || parsed.error?.message || text);
  } catch {
    // Plain words.
  }
  return text;
}
