import { collection } from '../server/store';

/** `record_time` begins with the day to which the meal counts. */
export const foodRecords = collection<{ record_time: string }>('food_records', (record) =>
  record.record_time.slice(0, 10),
);
