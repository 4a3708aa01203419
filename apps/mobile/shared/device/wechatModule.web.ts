import { AppAlert } from '../overlays/dialogs';
import { keyValueStore } from './keyValueStore';
import { newUuid } from './uuid';

type WechatModule = typeof import('./wechatModule').wechatModule;

const IDENTITY = 'wechat_stand_in_identity';

/**
 * Stands in for WeChat in a browser: whoever uses it is one WeChat person, the same each time.
 * Only the local backend takes its codes.
 */
export const wechatModule: WechatModule = {
  async authorize() {
    let identity = await keyValueStore.get(IDENTITY);
    if (!identity) {
      identity = newUuid();
      await keyValueStore.set(IDENTITY, identity);
    }
    return `wechat-stand-in:${identity}`;
  },
  async shareWebpage(_appId, webpageUrl, title) {
    await navigator.clipboard.writeText(`${title} ${webpageUrl}`);
    AppAlert.alert('浏览器里没有微信', '标题和链接已复制，可以自己粘贴到微信里。');
  },
};
