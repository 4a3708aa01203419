import type { FoodExpiryDashboard, FoodExpiryItem } from '@velmora/client';
import { daysBetween } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { collection } from '../server/store';

/** `expire_date` is a plain day. What depends on today is added when somebody asks. */
type StoredFood = Omit<FoodExpiryItem, 'id' | 'urgency' | 'urgency_label' | 'days_until_expire'> & {
  food_name: string;
  expire_date: string;
  status: NonNullable<FoodExpiryItem['status']>;
};

export const expiryItems = collection<StoredFood>('expiry_items', { day: (item) => item.expire_date });

const SOON_DAYS = 3;

/** The food that expires first comes first. */
function expiryList(context: PersonalContext): FoodExpiryItem[] {
  const today = context.today();
  return context
    .own(expiryItems)
    .list()
    .map((item) => (item.status === 'active' ? { ...item, ...urgencyOf(item.expire_date, today) } : item));
}

export function expiryDashboard(context: PersonalContext): Required<FoodExpiryDashboard> {
  const active = expiryList(context).filter((item) => item.status === 'active');
  const count = (urgency: FoodExpiryItem['urgency']) =>
    active.filter((item) => item.urgency === urgency).length;
  return {
    today_count: count('today'),
    soon_count: count('soon'),
    expired_count: count('expired'),
    active_count: active.length,
    preview_items: active.filter((item) => item.urgency !== 'fresh').slice(0, 5),
  };
}

function urgencyOf(expireDate: string, today: string) {
  const days = daysBetween(today, expireDate);
  const [urgency, urgency_label] =
    days < 0
      ? (['expired', `已过期 ${-days} 天`] as const)
      : days === 0
        ? (['today', '今天到期'] as const)
        : ([days <= SOON_DAYS ? 'soon' : 'fresh', days === 1 ? '明天到期' : `${days} 天后到期`] as const);
  return { urgency, urgency_label, days_until_expire: days };
}
