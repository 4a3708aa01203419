/*
 * Runs real films through the upload and checks the pictures that come back, what is left in the
 * person's media folder and how unfit videos are refused. The films are written to a temporary
 * folder that all tests here share with one backend; both are removed at the end.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TestBackend } from '../testing/testBackend';
import { writeFilm } from '../testing/writeFilm';
import { cutVideo } from './videoFrames';

let folder: string;
let backend: TestBackend;

beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'velmora-test-'));
  backend = new TestBackend();
});
afterAll(async () => {
  await backend.remove();
  rmSync(folder, { recursive: true });
});

function film(seconds: number, extension = 'mp4', size = '320x180') {
  // Length and size are part of the name, so different films don't overwrite each other.
  const file = join(folder, `${seconds}-${size}.${extension}`);
  writeFilm(file, seconds, size);
  return readFileSync(file);
}

test('a short video becomes pictures of its own, and is not kept', async () => {
  const me = await backend.person();
  const video = async (name: string, bytes: Buffer) => {
    backend.files.set(name, bytes);
    return me.uploadAnalyzeVideoFile({ fileUri: name });
  };
  const { keyframes, ...rest } = await video('sweep', film(5, 'mov'));
  expect(rest).toMatchObject({ duration_ms: 5000, width: 320, height: 180 });
  expect(keyframes.map(({ role }) => role)).toEqual([
    'video_keyframe_1',
    'video_keyframe_2',
    'video_keyframe_3',
  ]);
  const { id } = await me.getUserProfile();
  const kept = join(backend.services.media.path, id);
  // Latin-1 turns each byte into one character, so that the pattern below can look for the first
  // bytes of a JPEG.
  const pictures = readdirSync(kept).map((name) => readFileSync(join(kept, name)).toString('latin1'));
  // Three different contents mean three different moments, and a kept video would be a fourth. The
  // longer film has to come later, as it adds pictures to the same folder.
  expect(new Set(pictures).size).toBe(3);
  for (const picture of pictures) expect(picture).toMatch(/^\xff\xd8\xff/);
  expect((await video('long', film(11))).keyframes).toHaveLength(5);

  await expect(video('short', film(1))).rejects.toThrow('视频太短');
  // This is just above the limit: 4100 × 2310 are 9,471,000 pixels, and 4096 × 2304 are 9,437,184.
  await expect(video('huge', film(2, 'mp4', '4100x2310'))).rejects.toThrow('视频画面太大');
  await expect(video('text', Buffer.from('一碗米饭'))).rejects.toThrow('仅支持 MP4 或 MOV 视频');
  await expect(video('broken', film(3).subarray(0, 500))).rejects.toThrow('这段视频无法读取');
});

test('a program that cannot be run is told to the person and to whoever looks after the machine', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const text = join(folder, 'ffmpeg');
  // The file exists but may not be executed, so the search settles on it and running it fails with
  // EACCES.
  writeFileSync(text, '');
  jest.replaceProperty(process, 'env', { ...process.env, PATH: folder });
  await expect(cutVideo({ bytes: film(3), extension: 'mp4' })).rejects.toThrow('请改用双角度照片');
  expect(complaint).toHaveBeenCalledWith(expect.stringContaining(`${text} can't be run (EACCES)`));
  complaint.mockRestore();
});
