/**
 * Journeys begin on the same afternoon, whenever they are run: what a day holds by then, and how the
 * weekday or the month's end looks, must not decide whether they pass. NOW tries another moment.
 */
const { NOW = '2026-12-30T14:10:00+08:00' } = process.env;
/** The day on which they take place, in China. */
export const today = new Date(NOW).toLocaleDateString('sv-SE', { timeZone: 'Asia/Shanghai' });
export const clockShift = Date.parse(NOW) - Date.now();

/** Moves all clocks of this process, or of the page that runs it before its own scripts. */
export function shiftClock(shift: number) {
  const now = Date.now.bind(Date);
  globalThis.Date = new Proxy(Date, {
    construct: (real, given, made) => Reflect.construct(real, given.length ? given : [now() + shift], made),
    get: (real, key) => (key === 'now' ? () => now() + shift : Reflect.get(real, key)),
  });
}
