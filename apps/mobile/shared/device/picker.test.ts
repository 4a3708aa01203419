import { launchImageLibraryAsync } from 'expo-image-picker';
import { picker } from './picker';

const mockDrawn: object[] = [];
const mockDeleted: string[] = [];
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  File: function (uri: string) {
    return { delete: () => mockDeleted.push(uri) };
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate(uri: string) {
      const drawn = { uri };
      mockDrawn.push(drawn);
      const saveAsync = async (options: object) => {
        Object.assign(drawn, options);
        return { uri: 'file:///drawn.jpg' };
      };
      return {
        resize: (size: object) => Object.assign(drawn, size),
        renderAsync: async () => {
          if (uri.includes('broken')) throw new Error('Loading bitmap failed');
          return { saveAsync, release() {} };
        },
        release() {},
      };
    },
  },
}));

const choose = (uri: string, width: number, height: number) => {
  const asset = { uri, width, height, fileName: 'IMG_0042.HEIC', mimeType: 'image/heic' };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  return picker.choosePhotos({ quality: 0.85, limit: 1 });
};

test.each([
  ['a small photo keeps its size', 3024, 4032, {}],
  ['a wide one is made smaller by its width', 8064, 6048, { width: 4096 }],
  ['a high one by its height', 6048, 8064, { height: 4096 }],
])('%s, and becomes a JPEG in name, too', async (_what, width, height, size) => {
  mockDrawn.length = 0;
  expect(await choose('file:///IMG_0042.HEIC', width, height)).toEqual([
    { uri: 'file:///drawn.jpg', fileName: 'IMG_0042.jpg', mimeType: 'image/jpeg' },
  ]);
  expect(mockDrawn).toEqual([{ uri: 'file:///IMG_0042.HEIC', format: 'jpeg', compress: 0.85, ...size }]);
  expect(mockDeleted.at(-1)).toBe('file:///IMG_0042.HEIC');
});

test('a photo that cannot be read is told in plain words', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await expect(choose('file:///broken.heic', 1, 1)).rejects.toThrow('这张图片没有读取成功，请重新选择');
});
