/** Browsers read out what appears under the roles `alert` and `status`. */
export const useSpoken: typeof import('./useSpoken').useSpoken = () => {};
