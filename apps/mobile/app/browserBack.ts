/** Phones have a back button of their own, which the navigator and the overlay host follow. */
export const useBrowserBack = () => ({ follow: () => {} });
