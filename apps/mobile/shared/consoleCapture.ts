export const CONSOLE_LOG_BUFFER_LIMIT = 80;

const methods = ['log', 'info', 'warn', 'error', 'debug'] as const;

export interface CapturedLine {
  level: (typeof methods)[number];
  message: string;
  at: string;
}

let lines: CapturedLine[] = [];
let installed = false;

/** Keeps the last console messages in memory, for feedback reports that people agree to. */
export function installConsoleLogCapture() {
  if (installed) return;
  installed = true;
  for (const level of methods) {
    const write = console[level]?.bind(console);
    if (!write) continue;
    console[level] = (...values: unknown[]) => {
      const message = withoutSecrets(values.map(asText).join(' ')).slice(0, 500);
      lines = [...lines, { level, message, at: new Date().toISOString() }].slice(-CONSOLE_LOG_BUFFER_LIMIT);
      write(...values);
    };
  }
}

export function getRecentConsoleLogs(limit = CONSOLE_LOG_BUFFER_LIMIT) {
  return lines.slice(Math.max(0, lines.length - Math.max(0, Math.floor(limit))));
}

export function clearRecentConsoleLogs() {
  lines = [];
}

function asText(value: unknown): string {
  if (typeof value === 'string') return value;
  if (value instanceof Error) return value.message;
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return String(value);
  }
}

const secretNames =
  '[\\w-]*(?:token|password|passwd|secret|authorization)|(?:sms|verification|verify)[_-]?code|验证码|密码';

/** Error codes stay readable; what signs a person in, and pictures in text form, do not. */
function withoutSecrets(text: string) {
  return (
    text
      .replace(/data:[\w/+.-]*;base64,[\w+/=]*/g, 'data:…')
      .replace(/\bBearer\s+[\w.~+/=-]+/gi, '***')
      .replace(new RegExp(`((?:${secretNames})["']?\\s*[:=：]\\s*["']?)[^\\s"',;&}]+`, 'gi'), '$1***')
      .replace(/((?:验证码|密码|password|token)\s*(?:是|为|is)?\s*)(?=\S*\d)[\w.~+/=-]{4,}/gi, '$1***')
      // The body of a sign-in by SMS names its code just "code".
      .replace(/("phone"[^{}]*"code"\s*:\s*")\d{6}(")/g, '$1***$2')
      .replace(/("code"\s*:\s*")\d{6}("[^{}]*"phone")/g, '$1***$2')
  );
}
