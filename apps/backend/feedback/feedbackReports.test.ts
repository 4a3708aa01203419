/*
 * Sends feedback with an uploaded picture on a backend of its own, which is removed at the end. A
 * second person who names the same picture is refused, so the list holds just the sender's report.
 */
import { TestBackend } from '../testing/testBackend';

test('a report carries the pictures of its sender, and nobody else’s', async () => {
  const backend = new TestBackend();
  const me = await backend.person();
  const stranger = await backend.person('13800000002');
  const report = { category: 'bug', content: '识别后一直转圈' } as const;
  const { imageUrl } = await me.uploadFeedbackImageFile({ fileUri: 'screen.png' });
  await expect(stranger.submitFeedback({ ...report, imageUrls: [imageUrl] })).rejects.toThrow('图片地址无效');
  await me.submitFeedback({ ...report, imageUrls: [imageUrl] });
  expect(await backend.dev('GET /dev/feedback')).toEqual([
    expect.objectContaining({ ...report, image_urls: [expect.stringMatching(/^\/uploads\/.+\.png$/)] }),
  ]);
  await backend.remove();
});
