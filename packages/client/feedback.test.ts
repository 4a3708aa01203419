/*
 * Checks the body a feedback report turns into, and that a report too short is refused without a
 * request.
 */
import type { RequestTrace } from './requestTraces';
import { recordedClient } from './testing/recordedClient';

test('a report carries the latest requests, the first pictures and what the app says of itself', async () => {
  const { client, requests } = recordedClient();
  // Sixty numbered traces, of which the body must hold the last fifty, `/10` to `/59`.
  const traces = Array.from({ length: 60 }, (_, index) => ({ path: `/${index}` }) as RequestTrace);
  await client.submitFeedback({
    category: 'bug',
    content: ' 首页打不开 ',
    pagePath: ' ',
    clientInfo: { platform: 'web', surface: 'native' },
    recentRequests: traces,
    imageUrls: ['1', ' ', '2', '3', '4', '5'],
  });
  expect(requests[0]?.body).toEqual({
    category: 'bug',
    content: '首页打不开',
    page_path: 'app://about-feedback',
    client_info: { platform: 'web', surface: 'native' },
    recent_requests: traces.slice(10),
    image_urls: ['1', '2', '3', '4'],
  });
});

// With its two spaces the text is six long, so this passes only if trimming comes before counting.
test('four characters are no report', async () => {
  const { client, requests } = recordedClient();
  await expect(client.submitFeedback({ category: 'other', content: ' 打不开了 ' })).rejects.toThrow('5 个字');
  expect(requests).toEqual([]);
});
