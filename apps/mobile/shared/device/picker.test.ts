/*
 * Drives the real picker with the photo library, the drawing and the files mocked in memory. The
 * lists record what was drawn and deleted and supply what the cache folder holds, and they live on
 * from test to test.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { picker } from './picker';

/**
 * The `mock` prefix is needed: Jest lifts `jest.mock` above these lines and lets its factories use
 * only outer variables named so.
 */
const mockDrawn: object[] = [];
const mockDeleted: string[] = [];
const mockFiles: object[] = [];
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(address: string) {
      this.uri = address;
    }
    delete = () => mockDeleted.push(this.uri);
  }
  // Instances of the mocked `File`, as `photosLeftBehind` drops entries that fail `instanceof
  // File`.
  const list = () => mockFiles.map((file) => Object.assign(new File(''), file));
  return {
    File,
    Paths: {},
    Directory: function () {
      return { exists: true, list };
    },
  };
});
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate(uri: string) {
      // One object gathers the address, the size and the save options of a drawing, so that a test
      // can compare them at once.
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
          return { saveAsync, release() {}, width: 3000, height: 4000 };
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
  ['a small photo keeps its size', 1080, 1440, {}],
  ['a wide one is made smaller by its width', 4032, 3024, { width: 2048 }],
  ['a high one by its height', 3024, 4032, { height: 2048 }],
])('%s, and becomes a JPEG in name, too', async (_what, width, height, size) => {
  mockDrawn.length = 0;
  // `bytes` is undefined here, as the mocked `File` has no size, and `toEqual` passes over that.
  expect(await choose('file:///IMG_0042.HEIC', width, height)).toEqual([
    { uri: 'file:///drawn.jpg', fileName: 'IMG_0042.jpg', mimeType: 'image/jpeg' },
  ]);
  // 4032 × 3024 exceeds 2048 and is wider than high, so only `width` is set; 1080 × 1440 stays
  // below and is not resized.
  expect(mockDrawn).toEqual([{ uri: 'file:///IMG_0042.HEIC', format: 'jpeg', compress: 0.85, ...size }]);
  expect(mockDeleted.at(-1)).toBe('file:///IMG_0042.HEIC');
});

test('what the camera wrote after the app had ended is found, unless no photo was taken', async () => {
  const leftBehind = () => picker.photosLeftBehind({ quality: 0.85, since: 1000 });
  mockFiles.push(
    { uri: 'file:///chosen-before.jpg', size: 9, lastModified: 900 },
    { uri: 'file:///given-up.jpg', size: 0, lastModified: 1300 },
  );
  // One file is older than 1000, the other is empty.
  expect(await leftBehind()).toEqual([]);
  mockFiles.push(
    { uri: 'file:///blurred.jpg', size: 9, lastModified: 1100 },
    { uri: 'file:///meal.jpg', size: 9, lastModified: 1200 },
  );
  expect(await leftBehind()).toMatchObject([{ uri: 'file:///drawn.jpg' }]);
  // 1200 beats 1100. The file is opened twice, first to measure it as 3000 × 4000, so the last
  // entry is the one that counts.
  expect(mockDrawn.at(-1)).toMatchObject({ uri: 'file:///meal.jpg', height: 2048 });
});

test('a photo that cannot be read is told in plain words', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await expect(choose('file:///broken.heic', 1, 1)).rejects.toThrow('这张图片没有读取成功，请重新选择');
});
