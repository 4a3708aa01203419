import type { UploadRoutes } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import type { Family } from '../server/family';
import type { Media } from '../server/media';

/** The address is all that comes of it; another request says what the picture is for. */
export const keepPicture = {
  takes: 'picture',
  answer: ({ file }: { file: Media }, context: PersonalContext) => ({ imageUrl: context.keep(file) }),
} as const;

export const uploads: Family<
  Omit<UploadRoutes, 'POST /api/pet/pixel-avatar' | 'POST /api/upload-analyze-video-file'>
> = {
  routes: {
    'POST /api/upload-analyze-image-file': keepPicture,
    'POST /api/campus-food-collection/images': keepPicture,
    'POST /api/community/posts/upload-image': keepPicture,
    'POST /api/feedback/upload-image': keepPicture,
  },
};
