import { setStringAsync } from 'expo-clipboard';

/** Fails when the system, or the browser, keeps the clipboard from the app. */
export async function copyText(text: string) {
  if (!(await setStringAsync(text))) throw new Error('没有复制成功，请长按文字自行复制');
}
