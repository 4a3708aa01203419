/*
 * Checks what reaches the phone's gallery, with the media library and the file system mocked:
 * which address is added, and that a refusal adds nothing.
 */
import { copyAsync } from 'expo-file-system/legacy';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { saveToGallery } from './gallery';

jest.mock('expo-media-library', () => ({
  Asset: { create: jest.fn() },
  requestPermissionsAsync: jest.fn(),
}));
jest.mock('expo-file-system/legacy', () => ({ cacheDirectory: 'file:///cache/', copyAsync: jest.fn() }));

const allow = (granted: boolean) =>
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted } as never);

// Clears the recorded calls; otherwise the last test would still see the pictures added by the
// first.
beforeEach(() => jest.clearAllMocks());

test('only files can be added, so a picture built into the app is copied first', async () => {
  allow(true);
  expect(await saveToGallery('file:///poster.png', 'poster.png')).toBe(true);
  expect(Asset.create).toHaveBeenLastCalledWith('file:///poster.png');
  // This name is no file address, so the picture is copied into the cache as qr.jpg and the copy
  // is added.
  expect(await saveToGallery('assets_community_qr', 'qr.jpg')).toBe(true);
  expect(copyAsync).toHaveBeenCalledWith({ from: 'assets_community_qr', to: 'file:///cache/qr.jpg' });
  expect(Asset.create).toHaveBeenLastCalledWith('file:///cache/qr.jpg');
});

test('nothing is added without permission', async () => {
  allow(false);
  expect(await saveToGallery('file:///poster.png', 'poster.png')).toBe(false);
  expect(Asset.create).not.toHaveBeenCalled();
});
