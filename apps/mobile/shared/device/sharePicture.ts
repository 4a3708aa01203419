import type { CapturedPicture } from './viewCapture';

/** Hands a PNG file to the system's share sheet, which doesn't tell whether it was dismissed. */
export async function sharePicture(title: string, { uri }: CapturedPicture): Promise<'shared' | 'saved'> {
  // Without the native part even importing the library fails.
  const { isAvailableAsync, shareAsync } = await import('expo-sharing').catch(() => {
    throw new Error('当前安装包暂不支持分享图片文件，请更新到最新版 App');
  });
  if (!(await isAvailableAsync())) throw new Error('当前运行环境暂时不支持分享图片文件');
  await shareAsync(uri, { dialogTitle: title, mimeType: 'image/png', UTI: 'public.png' });
  return 'shared';
}
