import { randomUUID } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, rmSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { readPicture } from './pictureFile';
import { refuse } from './refusal';

/** A picture or video whose bytes have been looked at; a name or a stated type proves nothing. */
export interface Media {
  bytes: Buffer;
  extension: string;
}

export type MediaKind = 'picture' | 'video';

export const MEDIA = {
  picture: {
    mostBytes: 10 * 1024 * 1024,
    tooLarge: '图片不能超过 10 MB，请压缩后重试',
    unknown: '仅支持 JPG、PNG、GIF 或 WebP 图片',
  },
  video: {
    mostBytes: 8 * 1024 * 1024,
    tooLarge: '视频不能超过 8 MB，请缩短后重试',
    unknown: '仅支持 MP4 或 MOV 视频',
  },
} satisfies Record<MediaKind, object>;

const MOST_PIXELS = 50 * 1024 * 1024;

const SIGNATURES: Record<MediaKind, [extension: string, signature: RegExp][]> = {
  picture: [
    ['jpg', /^\xff\xd8\xff/],
    ['png', /^\x89PNG\r\n\x1a\n/],
    ['gif', /^GIF8[79]a/],
    ['webp', /^RIFF[^]{4}WEBP/],
  ],
  // QuickTime calls its first part otherwise in older files.
  video: [['mp4', /^[^]{4}(?:ftyp|moov|wide|mdat)/]],
};

export function checkMedia(kind: MediaKind, bytes: Buffer): Media {
  const { mostBytes, tooLarge, unknown } = MEDIA[kind];
  if (bytes.length > mostBytes) throw refuse(413, tooLarge);
  const start = bytes.toString('latin1', 0, 16);
  const match = SIGNATURES[kind].find(([, signature]) => signature.test(start));
  if (!match) throw refuse(415, unknown);
  const [extension] = match;
  if (kind === 'video') return { bytes, extension };
  const picture = readPicture(extension, bytes);
  // Small files may hold pictures that take gigabytes to draw.
  if (picture.pixels > MOST_PIXELS) throw refuse(413, '图片尺寸过大，请缩小后重试');
  return { bytes: picture.bytes, extension };
}

export function mediaFromDataUrl(kind: MediaKind, dataUrl: unknown) {
  const [, base64] = /^data:[\w.+/-]+;base64,([\w+/=\s]+)$/.exec(String(dataUrl)) ?? [];
  if (!base64) throw refuse(400, '图片内容无法读取，请重新选择');
  return checkMedia(kind, Buffer.from(base64, 'base64'));
}

const NOBODY = 'shared';

/** Files lie beside the database, in one folder per owner, under names that nobody can guess. */
export class MediaFolder {
  private readonly writing = new Set<Promise<void>>();

  constructor(readonly path: string) {
    mkdirSync(path, { recursive: true });
  }

  /** Gives the address under which the file is served; answers carry it with the host in front. */
  keep(owner: string, { bytes, extension }: Media) {
    const name = `${randomUUID()}.${extension}`;
    mkdirSync(join(this.path, owner), { recursive: true });
    const file = writeFile(join(this.path, owner, name), bytes).finally(() => this.writing.delete(file));
    this.writing.add(file);
    return this.folderOf(owner) + name;
  }

  /** How the addresses of all files of an owner begin. */
  folderOf(owner: string) {
    return `/uploads/${owner}/`;
  }

  /** Gives a file an address that names nobody, so that it outlives its owner's folder. */
  release(address: string) {
    const [owner, name] = address.split('/').slice(-2) as [string, string];
    const kept = join(this.path, owner, name);
    mkdirSync(join(this.path, NOBODY), { recursive: true });
    if (existsSync(kept)) copyFileSync(kept, join(this.path, NOBODY, name));
    return this.folderOf(NOBODY) + name;
  }

  /** Nobody is told the address of a file before it is there. */
  async written() {
    await Promise.all(this.writing);
  }

  removeEverythingOf(owner: string) {
    rmSync(join(this.path, owner), { recursive: true, force: true });
  }
}
