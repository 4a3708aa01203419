/** A food with a use-by date. */
export interface FoodExpiryItem {
  id: string;
  food_name?: string;
  category?: string;
  /** A date or a date-time. */
  expire_date?: string;
  storage_type?: FoodStorage;
  quantity_note?: string;
  note?: string;
  source_type?: string;
  status?: FoodExpiryStatus;
  /** Of active items. */
  urgency?: 'expired' | 'today' | 'soon' | 'fresh';
  urgency_label?: string;
  days_until_expire?: number;
}

export type FoodStorage = 'refrigerated' | 'room_temp' | 'frozen';
export type FoodExpiryStatus = 'active' | 'consumed' | 'discarded';

export interface FoodExpiryDashboard {
  today_count?: number;
  soon_count?: number;
  expired_count?: number;
  active_count?: number;
  preview_items?: FoodExpiryItem[];
}

/** A food seen on a picture, to be confirmed before it is saved. */
export interface ExpiryRecognitionItem extends Partial<
  Pick<
    FoodExpiryItem,
    'food_name' | 'category' | 'expire_date' | 'storage_type' | 'quantity_note' | 'note' | 'source_type'
  >
> {
  /** Days from today until it expires, for want of a date. */
  suggested_days?: number;
  expire_date_is_estimated?: boolean;
  /** From 0 to 1. */
  confidence?: number;
  recognition_basis?: string;
  /** Names of the fields above that the picture didn't tell. */
  missing_fields?: string[];
}
