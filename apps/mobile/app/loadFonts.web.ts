import { Asset } from 'expo-asset';
import { appFonts } from './appFonts';

type LoadFonts = typeof import('./loadFonts').loadFonts;

/** Asks the browser itself: the library looks every 50 ms whether a font has come, which a slow start feels. */
export const loadFonts: LoadFonts = () =>
  Promise.all(
    Object.entries(appFonts).map(async ([family, file]) => {
      const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`);
      document.fonts.add(await face.load());
    }),
  );
