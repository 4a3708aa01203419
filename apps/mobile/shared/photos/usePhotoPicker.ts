import { picker, type Photo, type PhotoOptions } from '../device/picker';
import { userFacingErrorMessage } from '../errorTexts';
import { useAppDialog } from '../overlays/DialogProvider';
import { expectPhotos } from './photosComing';

export type PhotoSource = 'camera' | 'library';

interface PhotoPickerOptions extends Omit<PhotoOptions, 'onChosen'> {
  /** What the person is told who doesn't let the app use the camera. */
  cameraRefused: string;
}

/** Gets photos from the camera or the library, and says itself what stood in the way. */
export function usePhotoPicker({ cameraRefused, ...wishes }: PhotoPickerOptions) {
  const { alert } = useAppDialog();
  const options: PhotoOptions = { ...wishes, onChosen: expectPhotos };
  return async (source: PhotoSource, limit = 1): Promise<Photo[]> => {
    try {
      if (source === 'library') return await picker.choosePhotos({ ...options, limit });
      if (await picker.mayUseCamera()) return await picker.takePhoto(options);
      alert('需要相机权限', cameraRefused, 'warning');
    } catch (error) {
      alert('没有取到照片', userFacingErrorMessage(error, '请稍后再试，或换一张照片。'), 'warning');
    } finally {
      expectPhotos(0);
    }
    return [];
  };
}
