import { openSettings } from 'expo-linking';

/** Opens this app's page in the phone's settings. */
export const openAppSettings: (() => Promise<void>) | undefined = openSettings;
