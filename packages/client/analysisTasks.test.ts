/*
 * Checks how analysis tasks are submitted, continued, listed and named, using a client that
 * records its requests and gives a fixed answer. The cases centre on uneven input and on the
 * backend's different spellings.
 */
import { recordedClient } from './testing/recordedClient';

test('a submission names its task, however the backend spells it', async () => {
  const body = { meal_type: 'lunch', image_url: 'https://img/1.jpg' } as const;
  // A numeric id under the other spelling comes out as a text, with the default message beside it.
  await expect(recordedClient({ answer: { taskId: 123 } }).client.submitAnalyzeTask(body)).resolves.toEqual({
    task_id: '123',
    message: '任务已提交',
  });
  // toThrow looks for a part of the message, so the longer sentence with its advice matches too.
  await expect(recordedClient({ answer: null }).client.submitAnalyzeTask(body)).rejects.toThrow(
    '服务器未返回识别进度信息',
  );
});

test('a precision session goes on with a new task', async () => {
  const { client, requests } = recordedClient({ answer: { task_id: 't2' } });
  const round = { source_type: 'image', continue_with_uncertainty: true } as const;
  await expect(client.continuePrecisionSession(' ', round)).rejects.toThrow('缺少精准分析会话编号');
  await expect(client.continuePrecisionSession(' s1 ', round)).resolves.toMatchObject({ task_id: 't2' });
  // Only one request: the blank id was refused before sending, and ' s1 ' was trimmed on its way
  // into the path.
  expect(requests).toEqual([
    expect.objectContaining({ url: '/api/precision-sessions/s1/continue', body: round }),
  ]);
});

test('a text task needs a text or a remark', async () => {
  const { client, requests } = recordedClient({ answer: { task_id: 't1' } });
  await expect(client.submitTextTask({ text: ' ', additionalContext: ' ' })).rejects.toThrow(
    '请输入食物描述',
  );
  await client.submitTextTask({ text: ' ', additionalContext: ' 少油 ', date: '2025-12-31' });
  // The blank text is still sent, as '', because the remark alone is enough.
  expect(requests[0]?.body).toEqual({
    text: '',
    text_input: '',
    additionalContext: '少油',
    date: '2025-12-31',
  });
});

// Out of range numbers are moved to the nearest bound: 500 becomes 200, 0 becomes 1 and -3 becomes
// 0. A blank search drops out.
test.each([
  [{}, ''],
  [{ search: ' ', limit: 500, offset: -3 }, '?limit=200&offset=0'],
  [{ status: 'done', search: ' 米饭', limit: 0 }, '?status=done&search=米饭&limit=1'],
])('the task list for %j', async (query, expected) => {
  const { client, requests } = recordedClient();
  await client.listAnalyzeTasks(query);
  expect(decodeURIComponent(requests[0]!.url)).toBe(`/api/analyze/tasks${expected}`);
});

test('a task ends in the same words whichever part of the backend tells', async () => {
  // 'done' needs no translation, and a word not known here must come through unchanged.
  const states = ['completed', 'error', 'canceled', 'done', 'unheard_of'];
  const { client } = recordedClient({ answer: { tasks: states.map((status) => ({ status })) } });
  const { tasks } = await client.listAnalyzeTasks();
  expect(tasks?.map(({ status }) => status)).toEqual(['done', 'failed', 'cancelled', 'done', 'unheard_of']);
});
