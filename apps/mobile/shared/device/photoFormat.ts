/** In pixels. Some phones' browsers draw no larger picture, and the backend takes no larger file than it makes. */
export const LONGEST_SIDE = 4096;

export const jpegName = (name: string) => name.replace(/(\.\w+)?$/, '.jpg');
