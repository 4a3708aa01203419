import { createHash } from 'node:crypto';
import { dayOf } from '../records/foodRecords';
import type { Period } from './period';

/** One for each record that a text rests on: its day, and a digest of what was eaten. */
export const marksOf = ({ records }: Period) =>
  records.map((record) => {
    const eaten = JSON.stringify([record.meal_type, record.items]);
    return `${dayOf(record)} ${createHash('sha1').update(eaten).digest('base64').slice(0, 12)}`;
  });

/** Whether a meal was added, changed or deleted since. Days that have merely passed out of the period change nothing. */
export function haveChanged(known: string[], period: Period) {
  const still = known.filter((mark) => mark >= period.from);
  return still.join() !== marksOf(period).join();
}
