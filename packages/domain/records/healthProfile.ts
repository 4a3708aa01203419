export type ActivityLevel = 'sedentary' | 'light' | 'moderate' | 'active' | 'very_active';

export interface HealthProfile {
  gender?: 'male' | 'female' | 'other';
  birthday?: string;
  /** cm */
  height?: number;
  /** kg */
  weight?: number;
  activity_level?: ActivityLevel;
  daily_life_activity_level?: ActivityLevel;
  diet_goal?: 'fat_loss' | 'muscle_gain' | 'maintain' | 'none';
  /** 'standard', 'strict' or 'fast'; older profiles carry further modes. */
  execution_mode?: string;
  /** kcal a day; computed by the backend, as `tdee` is. */
  bmr?: number;
  tdee?: number;
  onboarding_status?: 'pending' | 'completed';
  onboarding_completed?: boolean;
  /** Where an unfinished questionnaire goes on, from 1. */
  onboarding_draft_step?: number;
  health_condition?: HealthCondition;
}

/** In the three lists the single entry 'none' means none. */
export interface HealthCondition {
  /** Wins over the two levels of the profile itself. */
  daily_life_activity_level?: ActivityLevel;
  medical_history?: string[];
  diet_preference?: string[];
  allergies?: string[];
  routine_type?: string;
  routine_sleep_hour?: number;
  routine_wake_hour?: number;
  health_notes?: string;
  is_student?: boolean;
  campus_dining_preference?: CampusDiningPreference;
  report_extract?: HealthReportExtract;
}

export interface CampusDiningPreference {
  school_id?: string;
  school_name?: string;
  campus_id?: string;
  campus_name?: string;
}

/** What was read from the latest lab report. */
export interface HealthReportExtract {
  indicators?: HealthReportIndicator[];
  conclusions?: string[];
  suggestions?: string[];
  medical_notes?: string;
  _image_urls?: string[];
  /** 'processing' or 'failed'; anything else is a finished extraction. */
  _status?: string;
  _error?: string;
}

export interface HealthReportIndicator {
  name?: string;
  value?: number | string;
  unit?: string;
  /** Marks a value out of its range. */
  flag?: string;
}

/** Written flat: what is read inside `health_condition` is sent at the top level. */
export type HealthProfileChanges = Omit<
  Partial<HealthProfile> & HealthCondition,
  'health_condition' | 'bmr' | 'tdee'
> & { report_image_url?: string };

/** A health direction that the user added in their own words. */
export interface HealthFocus {
  id: string;
  label: string;
}
