import { execFile } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';
import type { AnalyzeVideoUpload } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import type { Media } from '../server/media';
import { refuse } from '../server/refusal';

const LONGEST_SIDE = 1280;
const LONGEST_WORK_MS = 20_000;
// Compressing may add or take away a few pictures.
const SHORTEST_MS = 1900;
const LONGEST_MS = 12_500;
/** Of 4K, upright or not. */
const MOST_PIXELS = 4096 * 2304;

interface CutVideo extends Pick<AnalyzeVideoUpload, 'duration_ms' | 'width' | 'height' | 'size_bytes'> {
  frames: { bytes: Buffer; timestamp_ms: number }[];
}

/** What is to be seen in a short video, as a few pictures. The video itself is gone afterwards. */
export async function cutVideo({ bytes }: Media): Promise<CutVideo> {
  const folder = await mkdtemp(join(tmpdir(), 'velmora-video-'));
  try {
    const file = join(folder, 'video');
    await writeFile(file, bytes);
    const seen = await look(file);
    if (seen.duration_ms < SHORTEST_MS) throw refuse(422, '视频太短，请至少录制 2 秒');
    if (seen.duration_ms > LONGEST_MS) throw refuse(422, '视频最长支持 12 秒，请缩短后重试');
    if (seen.width * seen.height > MOST_PIXELS)
      throw refuse(422, '视频画面太大，请用 4K 或更低的画质重新录制');
    const frames = momentsIn(seen.duration_ms).map(async (timestamp_ms) => ({
      timestamp_ms,
      bytes: await frameAt(file, timestamp_ms),
    }));
    return { ...seen, size_bytes: bytes.length, frames: await Promise.all(frames) };
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}

export function keepFrames(context: PersonalContext, { frames, ...video }: CutVideo): AnalyzeVideoUpload {
  return {
    capture_protocol: 'video_keyframes_v1',
    video_id: randomUUID(),
    ...video,
    keyframes: frames.map(({ bytes, timestamp_ms }, index) => ({
      role: `video_keyframe_${index + 1}`,
      image_url: context.keep({ bytes, extension: 'jpg' }),
      timestamp_ms,
    })),
  };
}

/** From shortly after the start to shortly before the end, where the camera has arrived. */
function momentsIn(duration: number) {
  const count = duration < 7000 ? 3 : duration < 10_000 ? 4 : 5;
  const share = (index: number) => 0.1 + (0.82 * index) / (count - 1);
  return Array.from({ length: count }, (_, index) => Math.round(duration * share(index)));
}

async function look(file: string) {
  const { stderr } = await ffmpeg([...input(file), '-frames:v', '1', '-f', 'null', '-']);
  const report = stderr.toString();
  const [, hours, minutes, seconds] = /Duration: (\d+):(\d+):([\d.]+)/.exec(report) ?? [];
  const [, wide = 0, high = 0] = /Video: .*?, (\d{2,5})x(\d{2,5})/.exec(report) ?? [];
  const [width, height] = [Number(wide), Number(high)];
  // Newer programs tell it in other words.
  const lies = /rotate\s*:\s*(?:90|270)|rotation of -?(?:90|270)/.test(report);
  return {
    duration_ms: Math.round((Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds)) * 1000) || 0,
    ...(lies ? { width: height, height: width } : { width, height }),
  };
}

async function frameAt(file: string, ms: number) {
  const size = `scale='min(${LONGEST_SIDE},iw)':-2`;
  const picture = ['-frames:v', '1', '-vf', size, '-q:v', '3', '-c:v', 'mjpeg', '-f', 'image2pipe', '-'];
  const { stdout } = await ffmpeg(['-ss', String(ms / 1000), ...input(file), ...picture]);
  if (!stdout.length) throw UNREADABLE_VIDEO;
  return stdout;
}

/**
 * Without the format and the protocol a file could have the program read others. Each thread keeps whole pictures
 * in memory, and a few pictures need only one.
 */
const input = (file: string) => [
  '-threads',
  '1',
  '-protocol_whitelist',
  'file,pipe',
  '-f',
  'mov',
  '-i',
  file,
];

const UNREADABLE_VIDEO = refuse(415, '这段视频无法读取，请换一段 MP4 或 MOV 视频');

async function ffmpeg(options: string[]) {
  const program = await findProgram();
  const limits = { encoding: 'buffer', timeout: LONGEST_WORK_MS, maxBuffer: 20_000_000 } as const;
  return promisify(execFile)(program, ['-hide_banner', '-nostdin', ...options], limits).catch((error) => {
    if (error.killed) throw refuse(422, '这段视频处理用时过长，请缩短后重试');
    if (typeof error.code === 'string') throw unusable(`${program} can't be run (${error.code})`);
    throw UNREADABLE_VIDEO;
  });
}

/** The machine's own gets mends; the one that comes with the packages is from 2018. */
async function findProgram() {
  const places = (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, 'ffmpeg'));
  const own = places.find((place) => existsSync(place));
  if (own) return own;
  try {
    return (await import('@ffmpeg-installer/ffmpeg')).default.path;
  } catch (error) {
    throw unusable(String(error));
  }
}

function unusable(reason: string) {
  console.error(
    `Videos can't be cut: ${reason}. Make the program executable, or install the packages again.`,
  );
  return refuse(503, '视频处理程序无法运行，请改用双角度照片');
}
