import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const photoUse = '用于选择餐食、食物包装和头像照片。';
const cameraUse = '用于拍摄餐食和食物包装。';
const microphoneUse = '系统相机录制食物短视频时需要；声音不会被使用，原视频处理后即删除。';

const config: ExpoConfig = {
  name: '澄曜禾屿',
  slug: 'velmora',
  scheme: 'velmora',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  backgroundColor: '#f9fafb',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'com.velmora.mobile',
    supportsTablet: false,
    // Only what comes with the system, which spares a question at each upload to the store.
    config: { usesNonExemptEncryption: false },
    infoPlist: { CFBundleDevelopmentRegion: 'zh_CN' },
  },
  android: {
    package: 'com.velmora.mobile',
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/monochrome-icon.png',
      backgroundColor: '#5cb896',
    },
    googleServicesFile: process.env.VELMORA_GOOGLE_SERVICES_FILE,
    // Libraries ask for these without need: the camera is an app of its own, and the system's picker hands
    // over what was picked. The store refuses apps that could read every picture.
    blockedPermissions: [
      'RECORD_AUDIO',
      'READ_MEDIA_AUDIO',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'SYSTEM_ALERT_WINDOW',
    ].map((name) => `android.permission.${name}`),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png', lang: 'zh-CN' },
  plugins: [
    'expo-font',
    ['expo-secure-store', { faceIDPermission: '用于保护你的登录信息。' }],
    [
      'expo-image-picker',
      { photosPermission: photoUse, cameraPermission: cameraUse, microphonePermission: microphoneUse },
    ],
    ['expo-media-library', { photosPermission: photoUse, savePhotosPermission: '用于保存海报和二维码。' }],
    ['expo-notifications', { icon: './assets/notification-icon.png', color: '#5cb896' }],
    [
      'expo-splash-screen',
      {
        image: './assets/splash-icon.png',
        imageWidth: 160,
        backgroundColor: '#f9fafb',
        dark: { backgroundColor: '#0d1312', image: './assets/splash-icon.png' },
      },
    ],
  ],
  experiments: { reactCompiler: true },
  extra: {
    apiBaseUrl: process.env.VELMORA_API_BASE_URL,
    shareBaseUrl: process.env.VELMORA_SHARE_BASE_URL,
    shareApiEnv: process.env.VELMORA_SHARE_API_ENV,
    wechatAppId: process.env.VELMORA_WECHAT_APP_ID,
    // Reminders need both this and, on Android, the file from Google's console that is named above.
    eas: { projectId: process.env.VELMORA_PUSH_PROJECT_ID },
    // The port on which a phone finds the local backend, on the machine that served it the app.
    backendPort: process.env.VELMORA_BACKEND_PORT,
  },
};

export default config;
