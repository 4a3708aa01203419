/*
 * Runs the streamed pet chat through the public client with a fake transport, covering the order
 * and splitting of events, the failure codes, stopping, and the checks made before a request.
 * `ask` does the common work: it records the requests and puts everything the handlers hear into
 * one list, so that their order can be compared. The streamed responses are made from event text
 * that `inPieces` cuts into small byte chunks.
 */
import { createVelmoraApiClient, type StreamedResponse, type StreamRequest } from './index';

const client = (token: string | null = 'token-1') =>
  createVelmoraApiClient({
    baseUrl: 'http://localhost:8080/',
    adapters: {
      // The stream goes through the transport alone, so any use of the ordinary request adapter
      // fails the test.
      request: () => Promise.reject(new Error('Nothing else is asked')),
      uploadFile: () => Promise.reject(new Error('Nothing is sent')),
      tokenStorage: {
        getAccessToken: async () => token,
        setTokens: async () => {},
        clearTokens: async () => {},
      },
    },
  });

const data = (event: object) => `data: ${JSON.stringify(event)}\n\n`;
const done = data({ type: 'done', meta: { session_id: ' 7 ', range: 'week', recorded_days: 3 } });

/** Arrives in pieces of a few bytes, which cut through characters. */
function inPieces(text: string, size = 7) {
  // In UTF-8 '主' takes three bytes and '🍚' four, so a cut every seven bytes can fall inside them,
  // and each piece decoded on its own would come out garbled.
  const bytes = new TextEncoder().encode(text);
  return new ReadableStream<Uint8Array>({
    start(controller) {
      for (let at = 0; at < bytes.length; at += size) controller.enqueue(bytes.slice(at, at + size));
      controller.close();
    },
  });
}

/**
 * A rejected promise given as the response is passed on by the transport, as a lost connection
 * would be. `options` is spread last, so a test can put its own transport in place of the
 * recording one.
 */
async function ask(response: StreamedResponse | Promise<never>, options = {}) {
  const heard: unknown[] = [];
  const requests: (StreamRequest & { url: string })[] = [];
  const transport = async (url: string, request: StreamRequest) => {
    requests.push({ url, ...request });
    return response;
  };
  const meta = await client().streamGeneratePetChat(
    ' 今天吃什么 ',
    'week',
    ' 7 ',
    false,
    {
      onStart: () => heard.push('start'),
      onChunk: (text) => heard.push(text),
      onProgress: ({ label }) => heard.push({ label }),
      onDietResult: (result) => heard.push(result),
    },
    { transport, ...options },
  );
  return { meta, heard, requests };
}

const streamed = (text: string) => new Response(inPieces(text));

test('events are handed on in their order, whole, whatever the pieces in which they arrive', async () => {
  // The comment, the block without JSON, the unknown type and the chunk after `done` must leave no
  // trace, and the empty chunk nothing but the start. The CRLF block spreads its JSON over two
  // `data:` lines, one of them without a space, and its `event: error` line must not count.
  const events = [
    ': a comment\n\n',
    data({ type: 'chunk', text: '' }),
    'event: error\r\ndata: {"type":"chunk",\r\ndata:"text":"主食🍚"}\r\n\r\n',
    data({ type: 'progress', progress: { label: '正在读' } }),
    data({
      type: 'diet_result',
      diet_result: { answer: '番茄', recommendation: { campus_id: 7, recommendations: [null] } },
    }),
    'data: no JSON\n\n',
    data({ type: 'news' }),
    data({ type: 'chunk', text: '够了' }),
    done,
    data({ type: 'chunk', text: 'too late' }),
  ];
  const { meta, heard, requests } = await ask(streamed(events.join('')));
  // The numeric campus ID comes out as text, and the null recommendation is dropped.
  const dishes = { answer: '番茄', recommendation: { campus_id: '7', recommendations: [] } };
  expect(heard).toEqual(['start', '主食🍚', { label: '正在读' }, dishes, '够了']);
  expect(meta).toEqual({ session_id: '7', range: 'week', range_label: '', recorded_days: 3 });
  expect(requests).toMatchObject([
    {
      url: 'http://localhost:8080/api/pet/chat/stream',
      headers: { Authorization: 'Bearer token-1', Accept: 'text/event-stream' },
      body: JSON.stringify({
        question: '今天吃什么',
        range: 'week',
        session_id: '7',
        new_session: false,
        enable_thinking: false,
      }),
    },
  ]);
  // `trim` takes away the closing blank line, so the last event has to be recognised by the end of
  // the stream.
  expect((await ask(streamed(done.trim()))).meta.session_id).toBe('7');
});

// A record with the range 'day' counts as incomplete, since week and month are the ones accepted.
// The proxy's page has 166 characters, more than the 160 that are shown as they come, so the usual
// message replaces it.
test.each<[string, StreamedResponse, object]>([
  [
    'the stream ends early',
    streamed(data({ type: 'chunk', text: '一' })),
    { code: 'protocol', message: '流式连接提前结束' },
  ],
  [
    'the record is incomplete',
    streamed(data({ type: 'done', meta: { session_id: '7', range: 'day' } })),
    { code: 'protocol', message: '流式响应缺少完成信息' },
  ],
  [
    'the service gives up',
    streamed(data({ type: 'error', error: '小禾累了' })),
    { code: 'server', message: '小禾累了' },
  ],
  [
    'nothing is there',
    new Response('{"detail":"没有"}', { status: 404 }),
    { code: 'http', status: 404, message: '没有' },
  ],
  [
    'a proxy answers',
    new Response(`<html>${'x'.repeat(160)}`, { status: 502 }),
    { code: 'http', status: 502, message: '小禾屿分析失败' },
  ],
  ['the body can not be read', new Response(null), { code: 'unsupported' }],
])('when %s, the failure says which', async (_, response, failure) => {
  await expect(ask(response)).rejects.toMatchObject({ name: 'PetChatStreamError', ...failure });
});

test('a lost connection, a wait too long and the own wish to stop are told apart', async () => {
  await expect(ask(Promise.reject(new Error('offline')))).rejects.toMatchObject({
    code: 'transport',
    message: 'offline',
  });
  // Stays silent until it is aborted and then rejects with an error that doesn't tell why, so the
  // code has to come from what the client itself knows about the abort.
  const silence = (_: string, { signal }: StreamRequest) =>
    new Promise<never>((_resolve, reject) =>
      signal.addEventListener('abort', () => reject(new Error('gone'))),
    );
  // The 1 ms is raised to the minimum of 1000, so this case takes about a second.
  await expect(ask(streamed(''), { transport: silence, timeoutMs: 1 })).rejects.toMatchObject({
    code: 'timeout',
  });
  const stop = new AbortController();
  const asked = ask(streamed(''), { transport: silence, signal: stop.signal });
  // Stops after the call has been made, whereas the last case below starts with a signal that is
  // already aborted.
  setTimeout(() => stop.abort(), 10);
  await expect(asked).rejects.toMatchObject({ code: 'cancelled' });
  await expect(ask(streamed(done), { signal: stop.signal })).rejects.toMatchObject({ code: 'cancelled' });
});

test('nothing is sent without a question or a sign-in', async () => {
  // Both refusals come before the transport is touched, so these calls pass none.
  const handlers = { onChunk: () => {} };
  await expect(client().streamGeneratePetChat(' ', 'week', '', true, handlers)).rejects.toThrow(
    '请输入想问伙伴的问题',
  );
  await expect(client(null).streamGeneratePetChat('饿', 'week', '', true, handlers)).rejects.toThrow(
    '请先登录',
  );
});
