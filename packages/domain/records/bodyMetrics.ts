export interface BodyMetricsSummary {
  weight_entries?: WeightEntry[];
  latest_weight?: WeightEntry;
  previous_weight?: WeightEntry;
  weight_change?: number;
  /** One value for each day with a weight. */
  weight_trend_daily?: { date: string; value: number }[];
  water_daily?: WaterDay[];
  today_water?: WaterDay;
  /** 0 and missing mean 2000. */
  water_goal_ml?: number;
  /** Over the days with water. */
  avg_daily_water_ml?: number;
  water_recorded_days?: number;
}

export interface WeightEntry {
  id?: string;
  /** kg */
  value: number;
  date: string;
  recorded_at?: string;
}

export interface WaterDay {
  date: string;
  /** ml */
  total: number;
  log_items?: WaterLog[];
  /** Old form of the drinks: bare amounts, read only without `log_items`. */
  logs?: number[];
}

export interface WaterLog {
  id?: string;
  amount_ml: number;
  recorded_at?: string;
  date?: string;
}
