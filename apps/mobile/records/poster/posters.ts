import { forgetFailedLoads, lazyScreen } from '../../shared/navigation/lazyScreen';
import { preloadQrCode } from '../../shared/views/QrCode';

export const FoodRecordPosterSheet = lazyScreen(() => import('./FoodRecordPosterSheet'));
export const DailySummaryPosterSheet = lazyScreen(() => import('./DailySummaryPosterSheet'));

/** Fetches what a poster is drawn with; after a failure one can try again. */
export async function preparePoster(poster: { preload: () => Promise<void> }) {
  forgetFailedLoads();
  await Promise.all([poster.preload(), preloadQrCode()]);
}
