/*
 * Checks the defaults and the trimming of a pet chat question, and that reading the latest
 * conversation respells its session but not its messages.
 */
import { recordedClient } from './testing/recordedClient';

test('a question is about the last week and the conversation that it names', async () => {
  const { client, requests } = recordedClient();
  await client.generatePetChat(' 今天吃什么 ');
  await client.generatePetChat('然后呢', 'month', ' 7 ', false, true);
  expect(requests.map(({ body }) => body)).toEqual([
    { question: '今天吃什么', range: 'week', session_id: '', new_session: false, enable_thinking: false },
    { question: '然后呢', range: 'month', session_id: '7', new_session: false, enable_thinking: true },
  ]);
  await expect(client.generatePetChat(' ')).rejects.toThrow('请输入想问伙伴的问题');
});

test('a conversation reads the same however it is spelt; its messages keep what they carry', async () => {
  // `waterMl` would come back as `water_ml` if the messages were respelt along with the session.
  const messages = [{ role: 'pet', meta: { clues: ['sodiumMg'], waterMl: 1 } }];
  const { client } = recordedClient({ answer: { session: { ID: 7, RangeType: 'month' }, messages } });
  expect(await client.getLatestPetChatSession()).toEqual({
    session: { id: '7', range_type: 'month' },
    messages,
  });
});
