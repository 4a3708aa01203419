export interface SleepInput {
  /** ISO date-times with an offset. */
  bedtime: string;
  wake_time: string;
  quality: '' | 'good' | 'fair' | 'poor';
  note: string;
}

/** One night, kept under the day on which the person got up. */
export interface SleepRecord extends Pick<SleepInput, 'bedtime' | 'wake_time'> {
  quality?: SleepInput['quality'];
  note?: string;
  duration_minutes?: number;
}
