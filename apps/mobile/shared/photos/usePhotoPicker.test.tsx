/*
 * Runs the photo picker hook with a mocked device and dialog. Both tests expect a refusal or a
 * failure to end in an empty list and a warning, not in a rejected promise.
 */
import { renderHook } from '@testing-library/react-native';
import { picker } from '../device/picker';
import { usePhotoPicker } from './usePhotoPicker';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name begins with `mock`.
 */
const mockAlert = jest.fn();
jest.mock('../overlays/DialogProvider', () => ({ useAppDialog: () => ({ alert: mockAlert }) }));
jest.mock('../device/picker', () => ({
  picker: { mayUseCamera: jest.fn(), takePhoto: jest.fn(), choosePhotos: jest.fn() },
}));

const { mayUseCamera, takePhoto, choosePhotos } = jest.mocked(picker);
const usePick = () => usePhotoPicker({ quality: 0.85, cameraRefused: '请允许使用相机拍摄食物图片。' });

test('who refuses the camera is told what it is for, and can still use the library', async () => {
  mayUseCamera.mockResolvedValue(false);
  choosePhotos.mockResolvedValue([{ uri: 'file:///1.jpg' }]);
  const { result: pick } = renderHook(usePick);
  await expect(pick.current('camera')).resolves.toEqual([]);
  expect(takePhoto).not.toHaveBeenCalled();
  expect(mockAlert).toHaveBeenCalledWith('需要相机权限', '请允许使用相机拍摄食物图片。', 'warning');
  await expect(pick.current('library', 3)).resolves.toHaveLength(1);
});

test('a camera that fails to open leaves the screen as it was', async () => {
  mayUseCamera.mockResolvedValue(true);
  // The error's own text must not reach the person; the alert below has the general advice
  // instead.
  takePhoto.mockRejectedValue(new Error('stack trace: no camera'));
  const { result: pick } = renderHook(usePick);
  await expect(pick.current('camera')).resolves.toEqual([]);
  expect(mockAlert).toHaveBeenLastCalledWith('没有取到照片', '请稍后再试，或换一张照片。', 'warning');
});
