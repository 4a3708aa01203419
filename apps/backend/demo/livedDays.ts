import { addDays } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { collection } from '../server/store';

export interface DemoEvent {
  /** 'HH:mm' */
  time: string;
  happen(context: PersonalContext): void;
}

/** Until when each person has lived, to the minute, under their id. */
const livedUntil = collection<{ at: string }>('demo_lived_until');

/** What happens to a person on a day, as far as it has passed and wasn't lived at an earlier start. */
export function liveDay(person: PersonalContext, day: string, eventsOf: (date: string) => DemoEvent[]) {
  const until = person.own(livedUntil).get(person.user.id)?.at;
  const startOfDay = at(person, day, '00:00').now.toISOString();
  // The day of the last start ended when the backend stopped.
  const unfinished = until && until < startOfDay ? [addDays(day, -1)] : [];
  for (const date of [...unfinished, day]) {
    for (const { time, happen } of eventsOf(date)) {
      const moment = at(person, date, time);
      if (moment.now <= person.now && moment.now.toISOString() > (until ?? '')) happen(moment);
    }
  }
  const endOfDay = at(person, addDays(day, 1), '00:00').now;
  const lived = endOfDay < person.now ? endOfDay : person.now;
  person.own(livedUntil).put({ id: person.user.id, at: lived.toISOString() });
}

/** The person at a moment in China. */
export function at(person: PersonalContext, day: string, time: string) {
  return person.at(new Date(`${day}T${time}:00+08:00`));
}
