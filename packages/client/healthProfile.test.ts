/*
 * Checks which pictures a report task is sent with, by reading the request bodies the recording
 * client has kept.
 */
import { recordedClient } from './testing/recordedClient';

test('a report is read from at least one picture, the first being its cover', async () => {
  const { client, requests } = recordedClient({ answer: { taskId: 't1' } });
  await expect(client.submitReportExtractionTask({ imageUrls: [' '] })).rejects.toThrow('请至少上传一张');
  await client.submitReportExtractionTask({ imageUrls: [' ', ' 1.jpg', '2.jpg'] });
  await client.submitReportExtractionTask({ imageUrl: '3.jpg' });
  // The refused call left no request behind, so two bodies are expected for three calls.
  expect(requests.map(({ body }) => body)).toEqual([
    { imageUrl: '1.jpg', imageUrls: ['1.jpg', '2.jpg'] },
    { imageUrl: '3.jpg', imageUrls: [] },
  ]);
});
