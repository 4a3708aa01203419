/*
 * Checks uploads on a recorded client: what reaches the upload adapter, what is read from the
 * answer and which message a refusal carries. The answers vary in form, with an envelope,
 * camelCase names or missing parts, because the upload code has to cope with these.
 */
import { recordedClient } from './testing/recordedClient';

test('an uploaded picture gives its address', async () => {
  const { client, uploads } = recordedClient({
    answer: { code: 0, data: { image_url: ' https://img/1.jpg ' } },
  });
  await expect(
    client.uploadFeedbackImageFile({ fileUri: 'file:///1.png', mimeType: 'image/png' }),
  ).resolves.toEqual({
    imageUrl: 'https://img/1.jpg',
  });
  // The file had no name and gets the one for feedback, while its own image/png wins over the
  // default image/jpeg.
  expect(uploads[0]).toMatchObject({
    url: 'http://localhost:8080/api/feedback/upload-image',
    fileUri: 'file:///1.png',
    fieldName: 'file',
    fileName: 'feedback.jpg',
    mimeType: 'image/png',
    headers: { Authorization: 'Bearer token-1' },
    timeoutMs: 30_000,
  });
});

// Three different ends: a failed request gives the text of this upload, a success without an
// address has its own message, and a missing token asks for signing in.
test.each([
  [{ status: 500, answer: null }, '上传图片失败'],
  [{ answer: {} }, '服务器未返回图片地址'],
  [{ token: null }, '请先登录'],
])('with %j the upload says "%s"', async (situation, message) => {
  const { client } = recordedClient(situation);
  await expect(client.uploadAnalyzeImageFile({ fileUri: 'file:///1.jpg' })).rejects.toThrow(message);
});

test('a video counts once three of its key frames can be seen', async () => {
  const frame = (image_url: string | null) => ({ role: 'top_down', image_url, timestamp_ms: 800 });
  const answer = {
    captureProtocol: 'video_keyframes_v1',
    videoId: 7,
    durationMs: '4200',
    keyframes: ['1.jpg', '2.jpg', ' ', null].map(frame),
  };
  const onProgress = jest.fn();
  const video = { fileUri: 'file:///1.mp4', onProgress };
  // Four frames are listed, but the blank and the null address don't count, which leaves two.
  await expect(recordedClient({ answer }).client.uploadAnalyzeVideoFile(video)).rejects.toThrow('关键帧');
  // 100 is told only after the frames were accepted, so a refused video never looks finished.
  expect(onProgress).not.toHaveBeenCalled();

  // The third usable frame tips the balance. A new client follows, so that uploads[0] is this
  // upload and not the refused one.
  answer.keyframes.push(frame('3.jpg'));
  const { client, uploads } = recordedClient({ answer });
  // The number 7 becomes '7', the text '4200' becomes 4200, and measures that were not sent become
  // 0.
  await expect(client.uploadAnalyzeVideoFile(video)).resolves.toEqual({
    capture_protocol: 'video_keyframes_v1',
    video_id: '7',
    duration_ms: 4200,
    width: 0,
    height: 0,
    size_bytes: 0,
    keyframes: ['1.jpg', '2.jpg', '3.jpg'].map(frame),
  });
  expect(onProgress).toHaveBeenLastCalledWith(100);
  expect(uploads[0]).toMatchObject({ fileName: 'food-video.mp4', mimeType: 'video/mp4', timeoutMs: 180_000 });
});

test('a pet has a name of 1 to 12 characters, emoji counted as one', async () => {
  const { client, uploads } = recordedClient();
  const file = { fileUri: 'file:///1.jpg' };
  // Refused before anything is uploaded, so uploads[0] below belongs to the second call.
  await expect(client.customizePetPixelAvatarFile({ ...file, petName: '十'.repeat(13) })).rejects.toThrow(
    '1–12',
  );
  // Twelve of these emoji have a length of 24, as each takes two UTF-16 units; counting by length
  // would refuse the name.
  await client.customizePetPixelAvatarFile({ ...file, petName: ` ${'🐧'.repeat(12)} ` });
  expect(uploads[0]?.formFields).toEqual({ name: '🐧'.repeat(12) });
});
