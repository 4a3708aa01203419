import { cacheDirectory, moveAsync } from 'expo-file-system/legacy';
import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface CapturedPicture {
  uri: string;
  fileName: string;
}

/** Draws a view into a PNG file with that name, as sharp as the screen shows it. */
export async function captureView(view: RefObject<View | null>, name: string): Promise<CapturedPicture> {
  // Without the native part even importing the library fails.
  const { captureRef } = await import('react-native-view-shot').catch(() => {
    throw new Error('当前安装包暂不支持生成海报图片，请更新到最新版 App');
  });
  const fileName = `${name}.png`;
  const drawn = await captureRef(view, { format: 'png' });
  // It names its files by chance, and whoever gets one sees the name.
  const uri = cacheDirectory + fileName;
  await moveAsync({ from: drawn.startsWith('file://') ? drawn : `file://${drawn}`, to: uri });
  return { uri, fileName };
}

/** The address under which a captured view may show the picture. */
export const capturablePicture = async (address: string): Promise<string> => address;
