/**
 * Refuses maps in a browser, and opens other apps by their web link alone.
 */
type Native = typeof import('./outsideApps');

export const openMap: Native['openMap'] = async () => {
  throw new Error('浏览器里不能导航，请在手机上打开。');
};

export const openAppOrWeb: Native['openAppOrWeb'] = async (_, webLink) => {
  window.open(webLink, '_blank', 'noopener');
};
