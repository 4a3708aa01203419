/** In pixels: the small print of a label can still be read, and a feed's photos don't fill a phone's memory. */
export const longestSide = (square?: boolean) => (square ? 512 : 2048);

export const jpegName = (name: string) => name.replace(/(\.\w+)?$/, '.jpg');
