/*
 * Turns a food into a call to the map app or a delivery search, and passes a rejected call on to
 * tellFailure with a message for the user.
 */
import type { PublicFoodItem } from '@velmora/client';
import { openAppOrWeb, openMap } from '../../shared/device/outsideApps';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { hasValidFoodCoordinates } from '../foodMap';
import { publicFoodMapPlace, publicFoodTitle } from '../publicFoodModel';

/** The delivery service: its app and its web pages. */
const DELIVERY_APP = 'imeituan://www.meituan.com';
const DELIVERY_WEB = 'https://www.meituan.com';

/** The ways from a food of the map to a plate of it. */
export function useMapLinks() {
  const tellFailure = useTellFailure();
  return {
    async navigateToMapFood(food: PublicFoodItem) {
      // Without usable coordinates it ends here, with no message.
      if (!hasValidFoodCoordinates(food)) return;
      const place = { latitude: Number(food.latitude), longitude: Number(food.longitude) };
      await openMap({ ...place, name: publicFoodMapPlace(food) }).catch((error) =>
        tellFailure('无法打开系统地图', error),
      );
    },

    async searchMapFoodDelivery(food: PublicFoodItem) {
      // Empty parts are dropped, so no stray space is searched for. Encoding follows the joining,
      // since a "/" or "&" in a name would otherwise change the address.
      const words = [publicFoodMapPlace(food), publicFoodTitle(food)].filter(Boolean).join(' ');
      const text = encodeURIComponent(words);
      await openAppOrWeb(`${DELIVERY_APP}/search?q=${text}`, `${DELIVERY_WEB}/s/${text}/`).catch((error) =>
        tellFailure('无法打开外卖搜索', error),
      );
    },
  };
}
