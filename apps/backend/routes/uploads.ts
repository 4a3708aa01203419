/*
 * Takes uploaded pictures and videos. The plain picture routes share one handler, which stores the
 * file and answers with its address. The video and pixel pet routes await their slow work first
 * and return a function that api.ts later runs inside the store's transaction, so that function
 * must not await anything.
 */
import type { UploadRoutes } from '@velmora/client';
import { cutVideo, keepFrames } from '../analysis/videoFrames';
import { petOf } from '../pets/pet';
import { drawPixelPet, petName } from '../pets/pixelPet';
import type { PersonalContext } from '../server/context';
import type { Family } from '../server/family';
import type { Media } from '../server/media';

/** The address is all that comes of it; another request says what the picture is for. */
export const keepPicture = {
  takes: 'picture',
  answer: ({ file }: { file: Media }, context: PersonalContext) => ({ imageUrl: context.keep(file) }),
} as const;

export const uploads: Family<UploadRoutes> = {
  routes: {
    'POST /api/upload-analyze-image-file': keepPicture,
    'POST /api/upload-analyze-video-file': {
      takes: 'video',
      async slowly({ file }) {
        // Cutting needs no context. The frames are kept with the one made afterwards, when the
        // sign-in has been checked again.
        const video = await cutVideo(file);
        return (context) => keepFrames(context, video);
      },
    },
    'POST /api/campus-food-collection/images': keepPicture,
    'POST /api/community/posts/upload-image': keepPicture,
    'POST /api/feedback/upload-image': keepPicture,
    'POST /api/pet/pixel-avatar': {
      takes: 'picture',
      async slowly({ file, body }) {
        // Read before the drawing starts, so a name that petName throws on costs no drawing.
        const name = petName(body.name);
        const dress = await drawPixelPet(file.bytes);
        return (context) => {
          dress(context, name);
          return { pet: petOf(context) };
        };
      },
    },
  },
};
