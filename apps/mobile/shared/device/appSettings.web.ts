type Native = typeof import('./appSettings');

/** A browser page can't open the browser's settings. */
export const openAppSettings: Native['openAppSettings'] = undefined;
