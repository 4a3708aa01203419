type VideoFiles = typeof import('./videoFiles').videoFiles;

export const videoFiles: VideoFiles = {
  bytesIn: async (uri) => (await (await fetch(uri)).blob()).size,
  // A browser can't; what is too large stays so.
  compress: async (uri) => uri,
};
