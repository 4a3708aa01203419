import { readImageAsBase64DataUrl } from './readImage';

type Native = typeof import('./viewCapture');

/** Captures at the screen's own ratio would be too coarse for a code with many squares. */
const SCALE = 3;

export const captureView: Native['captureView'] = async (view, name) => {
  const { default: html2canvas } = await import('html2canvas');
  const canvas = await html2canvas(view.current as unknown as HTMLElement, {
    scale: SCALE,
    backgroundColor: null,
    logging: false,
    onclone: shareFonts,
  });
  return { uri: canvas.toDataURL('image/png'), fileName: `${name}.png` };
};

/** The text is measured in a copy of the page, which lacks the fonts that the app has loaded. */
function shareFonts(copy: Document) {
  for (const face of document.fonts) {
    try {
      copy.fonts.add(face);
    } catch {
      // It belongs to a style sheet, which the copy has too.
    }
  }
}

/** A browser leaves out of the capture what the page may not read, so it is read beforehand. */
export const capturablePicture: Native['capturablePicture'] = (address) => readImageAsBase64DataUrl(address);
