import { forgetFailedLoads, lazyScreen } from '../../shared/navigation/lazyScreen';
import { preloadQrCode } from '../../shared/views/QrCode';

export const FoodRecordPosterModal = lazyScreen(() => import('./FoodRecordPosterModal'));
export const DailySummaryPosterModal = lazyScreen(() => import('./DailySummaryPosterModal'));

/** Fetches what a poster is drawn with; after a failure one can try again. */
export async function preparePoster(poster: { preload: () => Promise<void> }) {
  forgetFailedLoads();
  await Promise.all([poster.preload(), preloadQrCode()]);
}
