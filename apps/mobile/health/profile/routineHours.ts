import type { HealthProfile } from '@velmora/client';

const twoDigits = (hour: number) => String(hour).padStart(2, '0');

/** An emptied field stands for midnight. */
export function routineHour(text: string) {
  const hour = Number(text);
  return Number.isInteger(hour) && hour >= 0 && hour <= 23 ? hour : undefined;
}

/** Sleeping and waking hour, from '23:00-07:00' as well as from '23:00 睡，07:00 起'. */
export function parseRoutineHours(text?: string | null): (number | undefined)[] {
  const groups = [...(text ?? '').matchAll(/(?:^|[^:：\d])(\d{1,2})/g)];
  return groups.map(([, hour]) => Number(hour)).filter((hour) => hour <= 23);
}

export const formatRoutineHours = (sleep: number, wake: number) =>
  `${twoDigits(sleep)}:00 睡，${twoDigits(wake)}:00 起`;

/** How profiles keep it. */
export const storedRoutine = (sleep: number, wake: number) => `${twoDigits(sleep)}:00-${twoDigits(wake)}:00`;

/** What a profile says of somebody's hours, each only if it does. */
export function routineOf({ health_condition: condition }: HealthProfile) {
  const [sleep, wake] = parseRoutineHours(condition?.routine_type);
  return {
    sleep: condition?.routine_sleep_hour ?? sleep,
    wake: condition?.routine_wake_hour ?? wake,
  };
}
