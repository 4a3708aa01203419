/*
 * Asks whether report pages come from the camera or the photo library, and passes on what was
 * picked. Uploading is left to the caller.
 */
import type { Photo } from '../../../shared/device/picker';
import { PhotoSourceSheet } from '../../../shared/photos/PhotoSourceSheet';
import { usePhotoPicker } from '../../../shared/photos/usePhotoPicker';
import { MOST_REPORT_PHOTOS } from './reportPhotos';

interface ReportSourceSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Not called when somebody thinks better of it. */
  onPick: (photos: Photo[]) => void;
}

export function ReportSourceSheet({ visible, onClose, onPick }: ReportSourceSheetProps) {
  const pick = usePhotoPicker({ quality: 0.86, cameraRefused: '请允许使用相机拍摄体检报告或病例。' });
  return (
    <PhotoSourceSheet
      visible={visible}
      title="上传体检/病例报告"
      hint="请选择图片来源，拍摄时才会申请相机权限。"
      camera={{ label: '拍摄', spoken: '拍摄体检报告', hint: '拍下整页，让文字清晰' }}
      library={{
        label: '从手机相册选择',
        spoken: '从手机相册选择体检报告',
        hint: `一次最多选择 ${MOST_REPORT_PHOTOS} 张`,
      }}
      onClose={onClose}
      onChoose={async (source) => {
        // The same limit stands in the hint above and cuts the list at upload, so nobody picks
        // pages that would then be dropped.
        const photos = await pick(source, MOST_REPORT_PHOTOS);
        if (photos.length) onPick(photos);
      }}
    />
  );
}
