interface Pictured {
  image_url?: string | null;
  image_path?: string | null;
  image_paths?: string[] | null;
  /** What meals of the home call theirs. */
  images?: string[] | null;
}

/**
 * The photos of a record, a meal or an analysis, each once; the first stands for it. The same photo
 * may be named in several fields.
 */
export function photosOf({ image_url, images, image_paths, image_path }: Pictured) {
  const given = [image_url, images, image_paths, image_path].flat() as unknown[];
  const named = given.map((uri) => (typeof uri === 'string' ? uri.trim() : '')).filter(Boolean);
  return [...new Set(named)];
}
