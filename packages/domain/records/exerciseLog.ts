export interface ExerciseLog {
  id: string;
  exercise_desc?: string;
  /** Shown when there is no description. */
  exercise_type?: string;
  calories_burned?: number;
  duration_min?: number;
  /** How the estimate was reached. */
  ai_reasoning?: string;
  image_url?: string;
  /** The day; the three after it stand in, in this order. */
  recorded_on?: string;
  date?: string;
  recorded_at?: string;
  created_at?: string;
}

export interface ExerciseLogList {
  logs?: ExerciseLog[];
  total_calories?: number;
  count?: number;
}
