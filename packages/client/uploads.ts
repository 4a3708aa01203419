import type { ApiCore, LocalFile } from './core';
import type { UploadName } from './routes';
import type { Pet } from './records/pet';
import type { TwoSpellings } from './records/twoSpellings';

type UploadedImage = TwoSpellings<{ image_url: string }> & { url?: string };

export interface UploadRoutes {
  'POST /api/upload-analyze-image-file': { upload: {}; answer: UploadedImage };
  'POST /api/campus-food-collection/images': { upload: {}; answer: UploadedImage };
  'POST /api/community/posts/upload-image': { upload: {}; answer: UploadedImage };
  'POST /api/feedback/upload-image': { upload: {}; answer: UploadedImage };
  'POST /api/pet/pixel-avatar': { upload: { name: string }; answer: { pet?: Pet } };
}

type ImageUploadName = Exclude<UploadName, 'POST /api/pet/pixel-avatar'>;

export const uploadOperations = (core: ApiCore) => {
  const imageUpload =
    (name: ImageUploadName, fileName: string, failure: string) => async (file: LocalFile) => {
      const answer = await core.upload(name, { file: named(file, fileName), fields: {}, failure });
      const imageUrl = String(answer?.imageUrl || answer?.image_url || answer?.url || '').trim();
      if (!imageUrl) throw new Error('服务器未返回图片地址');
      return { imageUrl };
    };

  return {
    /** For every picture that has no upload of its own below. */
    uploadAnalyzeImageFile: imageUpload('POST /api/upload-analyze-image-file', 'food.jpg', '上传图片失败'),
    uploadCampusFoodImageFile: imageUpload(
      'POST /api/campus-food-collection/images',
      'campus-food.jpg',
      '上传菜品照片失败',
    ),
    uploadCirclePostImageFile: imageUpload(
      'POST /api/community/posts/upload-image',
      'circle-post.jpg',
      '上传动态图片失败',
    ),
    uploadFeedbackImageFile: imageUpload(
      'POST /api/feedback/upload-image',
      'feedback.jpg',
      '上传反馈图片失败',
    ),

    async customizePetPixelAvatarFile({ petName, ...file }: LocalFile & { petName: string }) {
      const name = petName.trim();
      if (!name || [...name].length > 12) throw new Error('宠物名字需为 1–12 个字');
      return core.upload('POST /api/pet/pixel-avatar', {
        file: named(file, 'pet-avatar.jpg'),
        fields: { name },
        failure: '生成像素分身失败',
        timeoutMs: 120_000,
      });
    },
  };
};

function named(file: LocalFile, fileName: string): LocalFile {
  return {
    fileUri: file.fileUri,
    fileName: file.fileName || fileName,
    mimeType: file.mimeType || 'image/jpeg',
  };
}
