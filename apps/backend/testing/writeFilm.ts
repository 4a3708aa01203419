import { execFileSync } from 'node:child_process';
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg';

/** Makes a video to upload. The file's ending says which kind. */
export function writeFilm(file: string, seconds: number, size = '320x180') {
  const picture = `testsrc=size=${size}:rate=10:duration=${seconds}`;
  const quickly = ['-pix_fmt', 'yuv420p', '-preset', 'ultrafast'];
  execFileSync(ffmpeg, ['-y', '-loglevel', 'error', '-f', 'lavfi', '-i', picture, ...quickly, file]);
}
