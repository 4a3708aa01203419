/*
 * Hands the whole font table to expo-font; the browser's variant borrows this function's type.
 */
import { loadAsync } from 'expo-font';
import { appFonts } from './appFonts';

export const loadFonts = (): Promise<unknown> => loadAsync(appFonts);
