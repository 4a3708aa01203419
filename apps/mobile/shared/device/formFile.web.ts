type FormFile = typeof import('./formFile').formFile;

/** A browser's uploads need the bytes, which lie behind the address that the picker gave. */
export const formFile: FormFile = async (uri, name, type) => {
  const bytes = await (await fetch(uri)).blob();
  return new File([bytes], name, { type });
};
