/*
 * Lets a browser's file dialog stand in for the phone's camera and library. Both ways end in read,
 * which turns the file into an object URL and loads its metadata before handing it on.
 */
import { chooseFiles } from './fileDialog';

type Picker = typeof import('./videoPicker').videoPicker;

const accept = 'video/mp4,video/quicktime,.mp4,.mov';

export const videoPicker: Picker = {
  record: async () => read(await chooseFiles({ accept, capture: 'environment' })),
  choose: async () => read(await chooseFiles({ accept })),
};

async function read([file]: File[]) {
  // Nothing chosen gives undefined, not an error.
  if (!file) return undefined;
  const uri = URL.createObjectURL(file);
  try {
    const durationMs = await lengthOf(uri);
    return { uri, durationMs, bytes: file.size, fileName: file.name, mimeType: file.type || 'video/mp4' };
  } catch {
    // On success the URL stays valid for the caller; only a file that won't load gives it back
    // here.
    URL.revokeObjectURL(uri);
    throw new Error(`“${file.name}”不是可以播放的视频，请换一段 MP4 视频`);
  }
}

function lengthOf(uri: string) {
  return new Promise<number>((resolve, reject) => {
    const player = document.createElement('video');
    player.preload = 'metadata';
    // A browser counts in seconds.
    player.onloadedmetadata = () => resolve(Math.round(player.duration * 1000));
    player.onerror = reject;
    player.src = uri;
  });
}
