/*
 * Hands sign-in and web page sharing to the native WeChat module. Either method can be missing
 * from it, so each function looks for its own before the call and throws a message in the user's
 * language.
 */
import { WECHAT_APP_ID } from './config';
import { wechatModule } from './device/wechatModule';

export const isNativeWechatShareAvailable = () => typeof wechatModule.shareWebpage === 'function';

const WECHAT_SIGN_IN_MISSING = '当前 App 包不包含微信登录组件，请安装最新正式包后重试';

export async function authorizeWithWechat() {
  if (!wechatModule.authorize) throw new Error(WECHAT_SIGN_IN_MISSING);
  // A missing answer and a blank one both end as '' and fail in the check below, so a caller gets
  // a trimmed, non-empty code or an error.
  const code = String((await wechatModule.authorize(WECHAT_APP_ID)) ?? '').trim();
  if (!code) throw new Error('微信授权未返回 code');
  return code;
}

interface SharedWebpage {
  webpageUrl: string;
  title: string;
  description: string;
  scene?: 'session' | 'timeline';
}

export async function shareWebpageToWechat({ webpageUrl, title, description, scene }: SharedWebpage) {
  if (!wechatModule.shareWebpage) throw new Error('当前 App 包不包含微信分享组件，请安装最新正式包后重试');
  const link = webpageUrl.trim();
  if (!link) throw new Error('缺少分享链接');
  await wechatModule.shareWebpage(
    WECHAT_APP_ID,
    link,
    title.trim() || 'Velmora 饮食记录',
    description.trim() || '来自 Velmora 的饮食记录',
    scene || 'session',
  );
}
