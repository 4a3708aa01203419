import { isCalendarDay, todayKey } from '@velmora/domain';

/** The day that three fields name, unless it is none or lies in the future. */
export function validDateFromParts(year: string, month: string, day: string, today = todayKey()) {
  const date = [year.padStart(4, '0'), month.padStart(2, '0'), day.padStart(2, '0')].join('-');
  return isCalendarDay(date) && date >= '1900-01-01' && date <= today ? date : undefined;
}

const thisYear = () => new Date().getFullYear();
const isAge = (age: number) => age >= 1 && age <= 100;

/** In whole years, by the year alone. */
export function ageFromBirthday(birthday?: string | null, year = thisYear()) {
  const [born] = /^\d{4}/.exec(birthday?.trim() ?? '') ?? [];
  const age = year - Number(born);
  return isAge(age) ? String(age) : undefined;
}

/** Somebody who tells only their age is taken to be born on New Year's Day. */
export function birthdayFromAge(age: string | undefined, year = thisYear()) {
  const years = Number(age?.trim() || NaN);
  return isAge(years) ? `${year - Math.round(years)}-01-01` : undefined;
}
