/**
 * What only later screens share is no part of the start (see tools/webExport.mjs): it is fetched
 * with the first of them. All screens that are loaded when needed pass through this function.
 */
export function fetchSharedCodeFirst() {
  const page = globalThis as unknown as { __loadBundleAsync?: (path: string) => Promise<void> };
  const load = page.__loadBundleAsync;
  const shared = document.querySelector('link#shared-code')?.getAttribute('href');

  if (load && shared) {
    // Loading something a second time costs nothing: the loader remembers.
    page.__loadBundleAsync = (path) => load(shared).then(() => load(path));
  }
}
