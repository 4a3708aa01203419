import {
  parseRawHeaders,
  parseResponseText,
  recordRequestTrace,
  type ApiResponse,
  type ClientAdapters,
} from '@velmora/client';
import { API_BASE_URL } from '../config';
import { formFile } from './formFile';

/** Uploads one file. Only XMLHttpRequest tells how far it is, on phones and in browsers. */
export const uploadFile: ClientAdapters['uploadFile'] = async (options) => {
  const { url, timeoutMs = 30_000, fileName = 'food.jpg', mimeType = 'image/jpeg' } = options;
  const trace = { apiBaseUrl: API_BASE_URL, url, method: 'POST', startedAt: Date.now() };
  try {
    const form = new FormData();
    for (const [name, value] of Object.entries(options.formFields ?? {})) form.append(name, value);
    form.append(options.fieldName, await formFile(options.fileUri, fileName, mimeType), fileName);
    const answer = await send(form, { ...options, timeoutMs: timeoutMs || 30_000 });
    recordRequestTrace({ ...trace, status: answer.status, headers: answer.headers });
    return answer;
  } catch (failure) {
    recordRequestTrace({ ...trace, failure });
    throw failure;
  }
};

type UploadOptions = Parameters<typeof uploadFile>[0];

function send(
  form: FormData,
  { url, headers = {}, timeoutMs, onProgress }: UploadOptions & { timeoutMs: number },
) {
  return new Promise<ApiResponse>((resolve, reject) => {
    const transfer = new XMLHttpRequest();
    const timedOut = () => reject(new Error('文件上传超时，请稍后重试'));
    // A phone's own limit counts only while nothing moves, so an upload could go on for ever.
    const timer = setTimeout(() => {
      timedOut();
      transfer.abort();
    }, timeoutMs);
    const end = (settle: () => void) => () => {
      clearTimeout(timer);
      settle();
    };

    transfer.open('POST', url);
    // An iPhone would give up after a minute in which the backend thinks.
    transfer.timeout = timeoutMs;
    for (const [name, value] of Object.entries({ 'X-Velmora-Client': 'mobile_app', ...headers })) {
      // The transport writes this one itself, with the boundary between the parts.
      if (name.toLowerCase() !== 'content-type') transfer.setRequestHeader(name, value);
    }
    if (onProgress) {
      transfer.upload.onprogress = ({ lengthComputable, loaded, total }) => {
        if (lengthComputable && total > 0) onProgress(uploadPercent(loaded, total));
      };
    }
    transfer.onload = end(() =>
      resolve({
        status: transfer.status,
        headers: parseRawHeaders(transfer.getAllResponseHeaders() ?? ''),
        data: parseResponseText(transfer.responseText ?? ''),
      }),
    );
    transfer.onerror = end(() => reject(new Error('文件上传失败，请检查网络后重试')));
    transfer.ontimeout = end(timedOut);
    transfer.onabort = end(() => reject(new Error('文件上传已取消')));
    transfer.send(form);
  });
}

/** 100 is left to the caller, who knows whether the answer was any good. */
const uploadPercent = (loaded: number, total: number) =>
  Math.min(99, Math.max(1, Math.round((loaded / total) * 100)));
