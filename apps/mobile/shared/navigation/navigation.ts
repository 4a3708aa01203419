import { createNavigationContainerRef } from '@react-navigation/native';
import type { Routes, TabName } from './routes';

/** For code that isn't inside a screen. Ready once the first screen is laid out. */
export const navigationRef = createNavigationContainerRef<Routes>();

/** Goes back to the tabs that exist, from however deep, and shows one of them. */
export function openTab(screen: TabName) {
  navigationRef.navigate('MainTabs', { screen }, { pop: true });
}
