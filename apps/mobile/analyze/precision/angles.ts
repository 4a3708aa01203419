import type { Photo } from '../../shared/device/picker';

/** The two photos that show how high the food is. */
export const angles = [
  {
    role: 'top_down',
    title: '完整俯拍',
    hint: '看清全部食物和占比',
    spoken: '完整俯拍照片',
    remove: '移除俯拍照片',
  },
  {
    role: 'oblique_45',
    title: '约 45° 斜拍',
    hint: '看清高度、容器边缘和遮挡',
    spoken: '45度斜拍照片',
    remove: '移除45度斜拍照片',
  },
] as const;

/** Each time a photo is chosen it comes under another address. */
export const isSamePhoto = (one: Photo, other: Photo) =>
  one.uri === other.uri ||
  (one.bytes !== undefined && one.bytes === other.bytes && one.fileName === other.fileName);

export type AnglePhotos = [above?: Photo, aside?: Photo];

export const noAngles: AnglePhotos = [undefined, undefined];

export const withAngle = ([above, aside]: AnglePhotos, index: number, photo?: Photo): AnglePhotos =>
  index === 0 ? [photo, aside] : [above, photo];

/** Those that an earlier round could use; it leaves an empty address for the others. */
export const keptAngles = (uris: string[] = []): AnglePhotos => {
  const [above, aside] = angles.map((_, index) => {
    const uri = uris[index]?.trim();
    return uri ? { uri } : undefined;
  });
  return [above, aside];
};

/** Whether the earlier round asks for this angle again; one that names nothing wants both. */
export const isAskedFor = (role: string, asked: string[] = []) =>
  !asked.length || asked.some((known) => known === role || known === 'both' || known === 'video');
