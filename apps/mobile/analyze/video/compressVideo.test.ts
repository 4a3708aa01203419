/*
 * Checks the compression loop and the rules on length and key frames without a real compressor.
 * The mock carries a size in the uri: `compress` returns the byte count as text, and `bytesIn`
 * turns it back into a number.
 */
import { videoFiles } from '../../shared/device/videoFiles';
import { compressAnalyzeVideoToLimit } from './compressVideo';
import { isVideoKeyframeCaptureComplete, lengthObstacle } from './videoModel';

jest.mock('../../shared/device/videoFiles', () => ({
  videoFiles: { compress: jest.fn(), bytesIn: async (uri: string) => Number(uri) },
}));

const MB = 1024 * 1024;

// A row gives the size, the outcome of each attempt in MB or as an error text, the expected result
// and the progress told. Attempts report one half each, which makes 17, 50 and 83; a version that
// fits adds 100. In the second row 9 MB is too big and 7 fits, so the 5 is left over.
test.each<[number, (number | string)[], number | string, number[]]>([
  [8, [], 8, []],
  [20, [9, 7, 5], 7, [17, 50, 100]],
  [20, [12, 10, 11], 10, [17, 50, 83]],
  [20, ['first', 6], 6, [17, 50, 100]],
  [20, ['first', 0, 'last'], 'last', [17, 50, 83]],
  [20, [0, 0, 0], '视频压缩失败', [17, 50, 83]],
])('a video of %d MB, compressed to %j, gives %s', async (size, given, expected, told) => {
  const outcomes = [...given];
  jest.mocked(videoFiles.compress).mockImplementation(async (_uri, _preset, onProgress) => {
    onProgress(0.5);
    const outcome = outcomes.shift()!;
    if (typeof outcome === 'string') throw new Error(outcome);
    return String(outcome * MB);
  });
  const progress: number[] = [];
  const result = await compressAnalyzeVideoToLimit({ uri: 'film', size: size * MB }, (percent) =>
    progress.push(percent),
  ).catch((error: Error) => error.message);
  expect(typeof result === 'string' ? result : result.size / MB).toBe(expected);
  expect(progress).toEqual(told);
});

test.each([
  [undefined, '视频太短'],
  [1999, '视频太短'],
  [2000, undefined],
  [12_250, undefined],
  [12_251, '视频太长'],
])('a video of %s ms is refused as %s', (duration, title) => {
  expect(lengthObstacle(duration)?.title).toBe(title);
});

test.each([
  [[1, 2, 3], true],
  [[1, 2, 3, 4, 5], true],
  [[1, 2], false],
  [[1, 2, 3, 4, 5, 6], false],
  [[1, 3, 2], false],
])('key frames %j are enough: %s', (numbers, expected) => {
  const frames = numbers.map((number) => ({ role: `video_keyframe_${number}`, image_url: 'a.jpg' }));
  expect(isVideoKeyframeCaptureComplete(frames)).toBe(expected);
});
