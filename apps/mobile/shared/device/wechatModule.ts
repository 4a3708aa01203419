import { NativeModules } from 'react-native';

interface WechatModule {
  authorize?: (appId: string) => Promise<string>;
  shareWebpage?: (
    appId: string,
    webpageUrl: string,
    title: string,
    description: string,
    scene: string,
  ) => Promise<unknown>;
}

/** A build may lack the module; then signing in and sharing through WeChat say so. */
export const wechatModule: WechatModule = NativeModules.VelmoraWechatAuth ?? {};
