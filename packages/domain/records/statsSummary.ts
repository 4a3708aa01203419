import type { BodyMetricsSummary } from './bodyMetrics';
import type { StoredMealType } from './mealType';

export type StatsRange = 'week' | 'month';

export interface StatsSummary {
  range?: StatsRange;
  start_date?: string;
  end_date?: string;
  /** The energy need that the charts compare with. */
  tdee?: number;
  streak_days?: number;
  recorded_days?: number;
  total_calories?: number;
  /** Over the days with records. */
  avg_calories_per_day?: number;
  /** Average intake minus need; negative is a deficit. */
  cal_surplus_deficit?: number;
  total_protein?: number;
  total_carbs?: number;
  total_fat?: number;
  by_meal?: Partial<Record<StoredMealType, number>>;
  /** Oldest day first. */
  daily_calories?: { date: string; calories: number }[];
  /** Shares of the energy. */
  macro_percent?: { protein: number; carbs: number; fat: number };
  body_metrics?: Pick<
    BodyMetricsSummary,
    | 'latest_weight'
    | 'previous_weight'
    | 'weight_change'
    | 'water_daily'
    | 'water_goal_ml'
    | 'avg_daily_water_ml'
  > & { total_water_ml?: number };
  health_index?: HealthIndex;
  /** Written in the light markup of insights. */
  analysis_summary?: string;
  analysis_summary_generated_date?: string;
  /** There are newer records than the reading knows. */
  analysis_summary_needs_refresh?: boolean;
  analysis_summary_daily_limit?: number;
  analysis_summary_used_today?: number;
}

export interface HealthIndex {
  /** Anything but true hides the scores. */
  has_enough_data?: boolean;
  overall_score?: number;
  /** The score to expect once the actions are done. */
  projected_score?: number;
  overview_copy?: string;
  action_list?: string[];
  risk_cards?: HealthRiskCard[];
  custom_risk_cards?: HealthRiskCard[];
  all_risk_options?: HealthRiskOption[];
  custom_focus_meta?: CustomFocusMeta;
}

export interface HealthRiskCard {
  /** 'hypertension', 'weight', …, or 'custom:' and the id of a health focus. */
  key: string;
  title?: string;
  focus_label?: string;
  focus_id?: string;
  /** 0 to 100; 60 when missing. */
  score?: number;
  tone?: 'positive' | 'neutral' | 'warning' | 'danger';
  brief?: string;
  summary?: string;
  basis?: string;
  action?: string;
  /** Points to expect from the action. */
  delta?: number;
  is_custom?: boolean;
  needs_refresh?: boolean;
  generated_date?: string;
}

export interface HealthRiskOption {
  key: string;
  title?: string;
  short?: string;
  is_custom?: boolean;
}

export interface CustomFocusMeta {
  daily_limit?: number;
  used_today?: number;
  remaining_today?: number;
  max_focuses?: number;
}
