/*
 * Checks how answerQuestion recovers when the stream fails: by taking the stored answer, by asking
 * again in one piece, or by passing the failure on. The API client is mocked throughout, and
 * `breaks` makes its stream say some words and then throw. Before each test the mocks are reset to
 * an answer in one piece that succeeds and a lookup by id that fails, so a test sets up just what
 * differs.
 */
import type { PetChatSessionDetail } from '@velmora/client';
import { PetChatStreamError } from '@velmora/client/petChatStream';
import { apiClient } from '../../shared/apiClient';
import { answerQuestion, recoverPersistedPetAnswer } from './answerQuestion';

// An empty module stands in so that expo/fetch isn't loaded under Jest; the mocked client makes no
// use of the transport.
jest.mock('./mobilePetChatStreamFetch', () => ({}));
jest.mock('../../shared/apiClient', () => ({
  apiClient: {
    streamGeneratePetChat: jest.fn(),
    generatePetChat: jest.fn(),
    getPetChatSession: jest.fn(),
    getLatestPetChatSession: jest.fn(),
  },
}));

const client = jest.mocked(apiClient);

const exchange = (question: string, answer: string): PetChatSessionDetail => ({
  session: { id: '7' },
  messages: [
    { role: 'user', content: question },
    { role: 'assistant', content: answer },
  ],
});

/** The stream says some words, then fails. */
function breaks(failure: Error, words = '') {
  // Words arrive through onChunk before the throw, as in a stream that breaks off midway. Without
  // words onChunk isn't called at all, and no stored answer is looked for after the failure.
  client.streamGeneratePetChat.mockImplementation(async (_question, _range, _session, _new, handlers) => {
    if (words) handlers.onChunk(words);
    throw failure;
  });
}

const broken = new PetChatStreamError('transport', 'gone');
/**
 * Shared by the tests and not aborted by them, since a signal can't be reset; the test about
 * stopping brings its own.
 */
const stop = new AbortController();
/**
 * The empty sessionId stands for a new conversation, so broken words are looked up through
 * getLatestPetChatSession and not by id.
 */
const ask = (signal = stop.signal, show: Parameters<typeof answerQuestion>[2] = () => {}) =>
  answerQuestion({ text: '饿', range: 'week', sessionId: '', closely: false }, signal, show);

// resetAllMocks also drops the implementations, so the defaults have to be set again each time.
beforeEach(() => {
  jest.resetAllMocks();
  client.generatePetChat.mockResolvedValue({ session_id: '8', answer: '再问一次的答案' });
  client.getPetChatSession.mockRejectedValue(new Error('offline'));
});

// The stored answer must begin with the streamed words, compared without outer blanks: '\n先吃 '
// becomes '先吃', which '先吃饱再说。' starts with.
test('words that broke off go on with the stored answer, without a second question', async () => {
  // Services begin and end with blanks as they like.
  breaks(broken, '\n先吃 ');
  client.getLatestPetChatSession.mockResolvedValue(exchange('饿', '先吃饱再说。'));
  expect(await ask()).toMatchObject({ text: '先吃饱再说。', sessionId: '7' });
  expect(client.generatePetChat).not.toHaveBeenCalled();
});

// The lookup for dishes can take a while, so the text has to be on show before it begins.
test('an answer in one piece is shown before its dishes are looked up', async () => {
  breaks(broken);
  const shown: unknown[] = [];
  client.getPetChatSession.mockImplementation(async () => {
    shown.push('looked up');
    return { messages: [] };
  });
  await ask(stop.signal, ({ text }) => shown.push(text));
  expect(shown).toEqual(['再问一次的答案', 'looked up']);
});

// In the first case the stored answer would fit, but without streamed words nothing proves that it
// belongs to this attempt. In the others the beginning or the last question differs.
test.each([
  ['nothing was said', '', exchange('饿', '先吃饱再说。')],
  ['the stored answer is an older one', '先吃', exchange('饿', '昨天的答案')],
  ['another question came after it', '先吃', exchange('然后呢', '先吃饱再说。')],
])('when %s, it is asked in one piece', async (_, words, stored) => {
  breaks(broken, words);
  client.getLatestPetChatSession.mockResolvedValue(stored);
  expect(await ask()).toMatchObject({ text: '再问一次的答案', sessionId: '8' });
});

// Of the HTTP failures, 404 leads to a second attempt, while 500 and 429 reach the caller. toBe
// demands the very same error object, not a wrapped one.
test.each([
  [new Error('请先登录'), true],
  [new PetChatStreamError('timeout', ''), true],
  [new PetChatStreamError('protocol', ''), true],
  [new PetChatStreamError('http', '', 404), true],
  [new PetChatStreamError('http', '', 500), false],
  [new PetChatStreamError('http', '', 429), false],
  [new PetChatStreamError('server', ''), false],
])('%o: asked in one piece? %s', async (failure, again) => {
  breaks(failure);
  if (again) await expect(ask()).resolves.toMatchObject({ text: '再问一次的答案' });
  else await expect(ask()).rejects.toBe(failure);
});

// The abort comes during the lookup, after the check in the catch block, so only the second check
// before generatePetChat can prevent another question.
test('whoever stops while the stored answer is looked for is not answered behind their back', async () => {
  const stopped = new AbortController();
  breaks(broken, '先吃');
  client.getLatestPetChatSession.mockImplementation(async () => {
    stopped.abort();
    return { messages: [] };
  });
  await expect(ask(stopped.signal)).rejects.toMatchObject({ code: 'cancelled' });
  expect(client.generatePetChat).not.toHaveBeenCalled();
});

// The last question is at index 2 and its blank answer at index 3. The good answer at index 1 must
// not be used, though its question reads the same. An empty beginning fits any text, so it is the
// check for blank text that decides.
test('an empty answer is none, though an earlier copy of the question has one', () => {
  const { messages = [] } = exchange('饿', '先吃饱再说。');
  const twice = { messages: [...messages, ...exchange('饿', ' ').messages!] };
  expect(recoverPersistedPetAnswer(twice, '饿', '')).toBeUndefined();
});
